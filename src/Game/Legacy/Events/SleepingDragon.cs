using static Fenggu.Game.Annals;

namespace Fenggu.Game;

/// <summary>徐庶 is lured away, unless the player talks him round, and recommends 诸葛亮.</summary>
public sealed class LS_ZouMaJianZhuGe() : DebatedEvent(eventName, Backdrops.WillowBank, "长亭一别肝肠断 匹马重回荐卧龙", opponent: "徐庶")
{
    public const string eventName = "走马荐诸葛";

    protected override string Outcome => IsWon
        ? $"曹操为削弱刘备势力，设计要将{Named("徐庶")}赚至许都。临行之际{Named("徐庶")}被你话语打动，决定留下继续辅助刘备，并举荐了{Named("诸葛亮")}。"
        : $"曹操为削弱刘备势力，得其贤才为已所用，设计将{Named("徐庶")}赚至许都，徐庶临走时向刘备举荐了{Named("诸葛亮")}。";

    public static bool FuHeTiaoJian() =>
        YearIs(207, 210) && Option.I.f_jijie == JiJie.夏 && Serve("刘备", "徐庶") && CottageVisit.CanBeSought
        && Stand("曹操") && Holds("曹操", "许昌");

    public static void SeasonStart()
    {
        if (ServesLiuBei && FuHeTiaoJian()) Open(eventName, withMarker: true);
    }

    public static void SeasonFinish()
    {
        if (Waits(eventName) && FuHeTiaoJian()) Open(eventName);
        TakeItsCourse(eventName, () =>
        {
            XuShuChange();
            WarReports.Add("曹操为削弱刘备势力，得其贤才为已所用，设计将[em1]徐庶[/em1]赚至许都,刘备痛失军师。");
        });
    }

    public override void select2()
    {
        XuShuChange();
        base.select2();
    }

    public static void XuShuChange()
    {
        if (Person("徐庶") is not { } adviser) return;
        Enlist(adviser, "曹操", "许昌");
        LiKaiBattle(adviser);
    }
}

/// <summary>One of 刘备's three rides to the cottage. Each has its season; for a player of another house it passes unseen.</summary>
/// <param name="report">The war report; the result says the same in its own marks.</param>
public abstract class CottageVisit(string eventName, string backdrop, string couplet, string report, int contribution)
    : PlayedEvent(eventName, backdrop, couplet, contribution)
{
    /// <summary>刘备 sits in 新野, and 诸葛亮 still serves nobody.</summary>
    public static bool CanBeSought => Alive("刘备") && Serve("", "诸葛亮") && Stand("刘备") && Holds("刘备", "新野");

    protected override string Outcome => report.Replace("[em1]", "<color=#015200>").Replace("[/em1]", "</color>");

    protected static bool IsDue(int firstYear, int lastYear, JiJie season, string after) =>
        YearIs(firstYear, lastYear) && Option.I.f_jijie == season && IsOver(after) && CanBeSought;

    /// <summary>A ride in vain is reported only to a player who missed it.</summary>
    protected static void RideInVain(string name, bool isDue, string report)
    {
        if (Waits(name) && isDue) Close(name);
        else TakeItsCourse(name, () => WarReports.Add(report));
    }
}

/// <summary>In autumn the master is out.</summary>
public sealed class LS_SanGuMaoLu1() : CottageVisit(eventName, Backdrops.AutumnGeese, "柴门半掩秋山静 只见闲云不见人", Report, contribution: 20)
{
    public const string eventName = "初顾茅庐";

    const string Report = "[em1]刘备[/em1]带上礼物，亲自前往卧龙岗拜见[em1]诸葛孔明[/em1]先生，然孔明先生外出闲游，不得相见。";

    public static bool FuHeTiaoJian() => IsDue(207, 210, JiJie.秋, after: "走马荐诸葛");

    public static void SeasonStart()
    {
        if (ServesLiuBei && FuHeTiaoJian()) Open(eventName, withMarker: true);
    }

    public static void SeasonFinish() => RideInVain(eventName, FuHeTiaoJian(), Report);
}

/// <summary>In winter only his brother is at home.</summary>
public sealed class LS_SanGuMaoLu2() : CottageVisit(eventName, Backdrops.SnowyRoad, "一天风雪寻高士 半纸殷勤寄草堂", Report, contribution: 30)
{
    public const string eventName = "再顾茅庐";

    const string Report = "[em1]刘备[/em1]冒着大雪再次前往卧龙岗拜见[em1]诸葛孔明[/em1]先生，却又逢孔明外出，两番不遇。";

    public static bool FuHeTiaoJian() => IsDue(207, 210, JiJie.冬, after: "初顾茅庐");

    public static void SeasonStart()
    {
        if (ServesLiuBei && FuHeTiaoJian()) Open(eventName, withMarker: true);
    }

    public static void SeasonFinish() => RideInVain(eventName, FuHeTiaoJian(), Report);
}

/// <summary>In spring he comes down from his hill, with his wife and his brother.</summary>
public sealed class LS_SanGuMaoLu3() : CottageVisit(eventName, Backdrops.PineOnPeak, "草堂春睡日迟迟 未出隆中鼎已分", Report, contribution: 50)
{
    public const string eventName = "三顾茅庐";

    static readonly (string Name, GuanJie Grade)[] Household = [("诸葛亮", GuanJie.七品), ("黄月英", GuanJie.九品), ("诸葛均", GuanJie.九品)];

    const string Report = "[em1]刘备[/em1]三顾茅庐，[em1]孔明[/em1]终被刘备的一片至诚所打动，决定出山相助刘备。";

    public static bool FuHeTiaoJian() => IsDue(208, 211, JiJie.春, after: "再顾茅庐");

    public static void SeasonStart()
    {
        if (ServesLiuBei && FuHeTiaoJian()) Open(eventName, withMarker: true);
    }

    /// <summary>The world hears of it even when it never opened.</summary>
    public static void SeasonFinish()
    {
        if (Waits(eventName) && FuHeTiaoJian()) Open(eventName);
        TakeItsCourse(eventName, () =>
        {
            WarReports.Add(Report);
            ZhuGeChange();
        });
    }

    public static void ZhuGeChange()
    {
        foreach (var (name, grade) in Household)
        {
            if (Person(name) is not { } person) continue;
            Enlist(person, "刘备", "新野");
            person.f_isdengchang = true;
            person.f_shenfen = ShenFen.一般;
            person.TakeGrade(grade);
            LiKaiBattle(person);
            person.CreateChuShiZhuangBei();
            GuanZhi.RandomGuanZhi(person);
        }
    }

    protected override void ChangeWorld() => ZhuGeChange();
}
