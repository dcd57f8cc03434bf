namespace Fenggu.Game;

/// <summary>The weapon, writings and mount with which a general enters play.</summary>
public static class StartingEquipment
{
    /// <summary>What he owns serves if it is good enough.</summary>
    public static void Give(M_S_WuJiang person)
    {
        var weaponGrade = GradeFor(person.f_r_wuyi);
        if (EquipBestOwned(person, kind => kind.IsWuQi(), weaponGrade) == null && weaponGrade > Rare.下品)
            NewWeapon(person, weaponGrade);

        var bookGrade = GradeFor(person.f_r_wencai);
        if (EquipBestOwned(person, kind => kind == ItemType.文集, bookGrade) == null && bookGrade > Rare.下品)
            NewWritings(person, bookGrade);

        var mountGrade = GradeFor(person.f_rare);
        if (EquipBestOwned(person, kind => kind == ItemType.骏马, mountGrade) is { } mount) mount.f_params_int = [1];
        else if (mountGrade > Rare.下品) NewMount(person, mountGrade);
    }

    /// <summary>A new weapon of the grade, equipped.</summary>
    public static M_S_BaoWu? NewWeapon(M_S_WuJiang person, Rare grade) => CreateEquipped(person, grade, kind => kind.IsWuQi());

    /// <summary>A new horse of the grade, equipped.</summary>
    public static M_S_BaoWu? NewMount(M_S_WuJiang person, Rare grade) => CreateEquipped(person, grade, kind => kind == ItemType.骏马);

    /// <summary>The person's own collected writings, of the grade, equipped and named after him.</summary>
    public static M_S_BaoWu? NewWritings(M_S_WuJiang person, Rare grade)
    {
        if (CreateEquipped(person, grade, kind => kind == ItemType.文集) is not { } book) return null;
        var author = RandomA.Range(0, 2) == 1 || person.f_zi == "" ? person.FullName() : person.f_xing + person.f_zi;
        var ending = RandomA.Range(0, 2) == 1 ? "文集" : "集";
        book.f_showname = $"《{author}{ending}》";
        book.f_desc = $"收录了{person.FullName()}创作的诗词和文章。";
        return book;
    }

    /// <summary>The grade of equipment that fits a rating.</summary>
    public static Rare GradeFor(int rating) => rating switch
    {
        >= 100 => Rare.逸品,
        >= 94 => Rare.珍品,
        >= 80 => Rare.上品,
        >= 60 => Rare.凡品,
        _ => Rare.下品,
    };

    /// <summary>The grade of mount that fits a general's rank.</summary>
    public static Rare GradeFor(WuJiang_Rare rank) => rank switch
    {
        WuJiang_Rare.绝 => Rare.珍品,
        WuJiang_Rare.甲 => Rare.上品,
        WuJiang_Rare.乙 => Rare.凡品,
        _ => Rare.下品,
    };

    static M_S_BaoWu? EquipBestOwned(M_S_WuJiang person, Func<ItemType, bool> fitsSlot, Rare leastGrade)
    {
        var best = M_S_BaoWu.By_wujiang(person).Where(item => fitsSlot(item.f_baowu.f_itemtype)).MaxBy(item => item.Worth());
        if (best == null || best.f_baowu.f_rare < leastGrade) return null;
        best.f_zhuangbeizhong = true;
        return best;
    }

    static M_S_BaoWu? CreateEquipped(M_S_WuJiang person, Rare grade, Func<ItemType, bool> fitsSlot)
    {
        var templates = M_G_BaoWu.FindEntities(row => !row.f_isunique && row.f_rare == grade && fitsSlot(row.f_itemtype));
        if (RandomA.Pick(templates) is not { } chosen) return null;
        var item = ShengChenUtil.CreateBaoWu(chosen, person, NeedCaiLiao: false);
        item.f_zhuangbeizhong = true;
        return item;
    }
}
