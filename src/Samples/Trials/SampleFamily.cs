namespace Fenggu.Samples;

/// <summary>Gives the player what years of play would: a friend, a spouse, children of any age. For samples, tests and the robot.</summary>
public static class SampleFamily
{
    /// <summary>An officer of the player's own faction, the best fighter among them.</summary>
    public static M_S_WuJiang Friend(int closeness)
    {
        var friend = ZhuJue.ShiLi!.Officers().Where(person => !person.IsPlayer() && !person.IsRuler()).MaxBy(person => person.f_r_wuyi)!;
        friend.f_qinmi = closeness;
        return friend;
    }

    public static void Marry()
    {
        var matchmaker = Friend(Marriage.Closeness);
        Marriage.Wed(JiaZu.RandomDuiXiang(matchmaker), matchmaker);
    }

    public static M_S_JiaZu Child(int age, int raisings = 0)
    {
        if (JiaZu.PeiOu == null) Marry();
        var member = JiaZu.RandomZiSi();
        var child = member.f_chengyuan;
        (child.f_xing, child.f_ming, child.f_zi) = XingMing.RandomName(child.f_sex, ZhuJue.I.f_xing, JiaZu.CountChildren(child.f_sex));
        Age(member, age);
        member.f_peiyang_times = raisings;
        return member;
    }

    public static M_S_WuJiang Heir(int age = 20)
    {
        var member = Child(age);
        JiaZu.YuanFu(member);
        return member.f_chengyuan;
    }

    public static void Age(M_S_JiaZu member, int age)
    {
        var child = member.f_chengyuan;
        child.f_old = age;
        child.f_chusheng = Option.I.f_nian - age;
        M_S_ChildAttribute.By_child(child).ForEach(GrowingUp.SetChildCurrent);
    }

    public static M_S_BaoWu Item(ItemType kind, Rare rare) =>
        ShengChenUtil.CreateBaoWu(M_G_BaoWu.FindEntity(row => row.f_itemtype == kind && row.f_rare == rare)!, ZhuJue.I, NeedCaiLiao: false);
}
