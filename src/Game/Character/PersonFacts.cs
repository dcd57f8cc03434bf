namespace Fenggu.Game;

/// <summary>What the pages of persons say about them.</summary>
public static class PersonFacts
{
    /// <summary>Rulers and free men have no grade, salary, loyalty or marks.</summary>
    public static bool HoldsGrade(this M_S_WuJiang person) => person.f_shenfen is not (ShenFen.君主 or ShenFen.在野);

    /// <summary>His office; the standing where he has none.</summary>
    public static string OfficeText(this M_S_WuJiang person) => person.f_shenfen switch
    {
        ShenFen.君主 => "君主",
        ShenFen.太守 => new[] { person.f_guanzhi, $"{person.GetSuoShuCity()?.ShowName()}太守" }.Join(" · "),
        _ => person.f_guanzhi == "" ? $"{person.f_shenfen}" : person.f_guanzhi,
    };

    /// <summary>The kinds of gift he likes.</summary>
    public static IEnumerable<ItemType> Likes(this M_S_WuJiang person)
    {
        if (person.f_l_baowu) yield return ItemType.宝物;
        if (person.f_l_yueqi) yield return ItemType.乐器;
        if (person.f_l_jiu) yield return ItemType.美酒;
    }

    /// <summary>The player's and the townsmen's rows hold the highest 评价 for the rules' sake. It is no verdict, and isn't shown.</summary>
    public static WuJiang_Rare? ShownRank(this M_S_WuJiang person) =>
        person.f_npctype is NPCType.主角 or NPCType.NPC ? null : person.f_rare;

    /// <summary>The lowest grade of gift that pleases him.</summary>
    public static Rare LeastGift(M_S_WuJiang person) => person.f_rare switch
    {
        WuJiang_Rare.乙 => Rare.上品,
        WuJiang_Rare.甲 => Rare.珍品,
        WuJiang_Rare.绝 => Rare.逸品,
        _ => Rare.凡品,
    };

    /// <summary>The skills and formations that a child has learned and that have come to light.</summary>
    public static List<M_S_ChildSkill> ShownChildSkills(this M_S_WuJiang child) =>
        M_S_ChildSkill.By_child(child).FindAll(row => row.f_islearn && row.f_isshow);

    public static bool ShowsSkill(this M_S_WuJiang person, M_G_Skill skill, bool isChild) =>
        isChild ? person.ShownChildSkills().Exists(row => row.f_skill == skill) : person.HasSkill(skill);

    public static AbilityFigure Figure(this M_S_WuJiang person, M_G_Attribute ability, bool isChild = false) =>
        isChild ? AbilityFigure.OfChild(person, ability) : AbilityFigure.Of(person.GetNengLi().Get(ability.f_dbname));
}
