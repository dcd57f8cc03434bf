namespace Fenggu.Game;

/// <summary>访客: who comes to the council hall, and what receiving or refusing him does.</summary>
public static class Visits
{
    public const string Call = "拜访", Gift = "送礼", Oath = "结拜";
    const string Courtesy = "知书达礼";
    const int CallsFrom = 5, GivesFrom = 80, Snub = 2, HastyAnswerPercent = 60;

    /// <summary>Those of the player's faction who know him well enough to call.</summary>
    public static List<M_S_WuJiang> Callers(List<M_S_WuJiang> excepts) =>
        Acquainted(CallsFrom, excepts).FindAll(person => person.f_shili == ZhuJue.I.f_shili);

    public static List<M_S_WuJiang> Givers(List<M_S_WuJiang> excepts) => Acquainted(GivesFrom, excepts);

    public static M_S_FangKe Add(string matter, M_S_WuJiang? visitor)
    {
        var visit = M_S_FangKe.NewEntity();
        visit.f_name = ID.create();
        visit.f_shijian = matter;
        visit.f_wujiang = visitor;
        return visit;
    }

    /// <summary>Struck off is who has died since the year began, or whose question now has another answer.</summary>
    public static List<M_S_FangKe> Waiting()
    {
        M_S_FangKe.ForEachEntity(visit => visit.Delete(), visit => visit.f_wujiang is not { f_isdead: false } || VisitorQuestion.IsOutdated(visit));
        return [.. M_S_FangKe.All];
    }

    public static M_G_BaoWu PresentOf(M_S_FangKe visit) => M_G_BaoWu.Require(visit.f_param_str[0]);

    /// <summary>A visit that went well: a call paid, a present taken, a question rightly answered.</summary>
    public static void Receive(M_S_FangKe visit)
    {
        GameResult.Begin();
        Welcome(visit, SpouseHelp.Announce(Courtesy));
        visit.Delete();
    }

    /// <summary>Without a word exchanged; a question is then answered by luck, unless a well-read spouse helps.</summary>
    public static void ReceiveAll()
    {
        GameResult.Begin(hold: true);
        var isHelped = SpouseHelp.Announce(Courtesy);
        var anyPleased = false;
        foreach (var visit in Enumerable.Reverse(Waiting()))
        {
            var goesWell = visit.f_shijian is Call or Gift || isHelped || RandomA.Percent(HastyAnswerPercent);
            if (goesWell) Welcome(visit, isHelped);
            anyPleased |= goesWell;
            visit.Delete();
        }
        if (anyPleased) SE.OK2.Play();
    }

    public static void Refuse(List<M_S_FangKe> visits)
    {
        GameResult.Begin();
        foreach (var visit in Enumerable.Reverse(visits))
        {
            visit.f_wujiang!.f_qinmi -= Snub;
            GameResult.Append($"与{visit.f_wujiang.FullName()}的关系变得稍微有点疏远了", ResultType.BAD);
            visit.Delete();
        }
    }

    static void Welcome(M_S_FangKe visit, bool isHelped)
    {
        var (plain, helped) = visit.f_shijian switch { Call => (4, 6), Gift => (5, 8), _ => (10, 15) };
        Closeness.Raise(visit.f_wujiang!, isHelped ? helped : plain);
        GameResult.Append($"与{visit.f_wujiang!.FullName()}的关系更加亲密了", ResultType.GOOD);
        if (visit.f_shijian != Gift) return;
        var present = ShengChenUtil.CreateBaoWu(PresentOf(visit), ZhuJue.I, NeedCaiLiao: false);
        GameResult.Append($"获得了「{present.f_showname}」", ResultType.GOOD);
    }

    static List<M_S_WuJiang> Acquainted(int closeness, List<M_S_WuJiang> excepts) => M_S_WuJiang.FindEntities(person =>
        person.f_npctype == NPCType.武将 && person.isDengChang() && person.f_qinmi >= closeness && !excepts.Contains(person));
}
