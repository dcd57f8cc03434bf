namespace Fenggu.Game;

/// <summary>Copying and deleting a person or an item together with the rows that belong to it.</summary>
public static class Belongings
{
    /// <summary>A stranger of no faction who fights like this person: same abilities and equipment, most of the skills.</summary>
    public static M_S_WuJiang Double(M_S_WuJiang person)
    {
        var copy = StrangerLike(person);
        foreach (var item in person.Items().Where(item => item.f_zhuangbeizhong).Reverse())
        {
            var twin = item.Duplicate();
            twin.f_name = ID.create();
            twin.f_wujiang = copy;
            if (item.f_baowu is { f_isunique: true } famous) twin.TakeCommonForm(famous);
        }
        person.CopyNengLiTo(copy);
        person.CopyMostSkillsTo(copy);
        return copy;
    }

    /// <returns>The new row; none when he has no sub-abilities.</returns>
    public static M_S_NengLi? CopyNengLiTo(this M_S_WuJiang person, M_S_WuJiang copy)
    {
        if (person.NengLiRow()?.Duplicate() is not { } twin) return null;
        twin.f_name = ID.create();
        twin.f_wujiang = copy;
        return twin;
    }

    /// <summary>Each skill with nine chances in ten.</summary>
    public static void CopyMostSkillsTo(this M_S_WuJiang person, M_S_WuJiang copy)
    {
        foreach (var skill in person.Skills())
            if (RandomA.Range(0, 100) < 90) M_S_Skill.Create(copy, skill.f_skill, skill.f_islearn);
    }

    /// <summary>Deletes him with his items, skills and sub-abilities. The items' bonus lines stay and belong to nobody.</summary>
    public static void Delete(M_S_WuJiang person)
    {
        person.Items().ForEach(item => item.Delete());
        person.Skills().ForEach(skill => skill.Delete());
        person.NengLiRow()?.Delete();
        person.Delete();
    }

    /// <summary>Deletes the item with its bonus lines.</summary>
    public static void Delete(M_S_BaoWu item)
    {
        M_S_BaoWuDetail.By_baowu(item).ForEach(line => line.Delete());
        item.Delete();
    }

    /// <summary>There is only one of a famous thing: a stranger has a common one of its kind and grade, which serves him as well.</summary>
    static void TakeCommonForm(this M_S_BaoWu twin, M_G_BaoWu famous)
    {
        var common = M_G_BaoWu.FindEntity(kind => !kind.f_isunique && kind.f_itemtype == famous.f_itemtype && kind.f_rare == famous.f_rare);
        if (common is null) return;
        twin.f_baowu = common;
        twin.f_showname = common.f_showname;
        twin.f_desc = common.f_desc;
    }

    static M_S_WuJiang StrangerLike(M_S_WuJiang person)
    {
        var copy = person.Duplicate();
        var name = XingMing.RandomName(Sex.男);
        copy.f_name = ID.create();
        copy.f_xing = name.xing;
        copy.f_ming = name.ming;
        copy.f_zi = "";
        copy.f_sex = Sex.男;
        copy.f_suoshu = "";
        copy.f_suozai = "";
        copy.f_shili = "";
        copy.f_isdengchang = true;
        copy.f_npctype = NPCType.NPC;
        copy.f_isteammate = false;
        return copy;
    }
}
