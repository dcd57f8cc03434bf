using static Fenggu.Game.Annals;

namespace Fenggu.Game;

/// <summary>曹操 hunts 刘备 to the river, and comes face to face with 孙权.</summary>
public sealed class LS_DangYangZhiZhan() : LSEventCommon(eventName)
{
    public const string eventName = "当阳之战";

    public static bool FuHeTiaoJian() =>
        YearIs(208, 211) && IsOver("刘表逝世") && Alive("刘备") && Serve("刘备", "诸葛亮") && Stand("刘备", "曹操", "孙权") && Holds("刘备", "江夏");

    public static void eventChange() => Relate("曹操", "孙权", 20);

    public static void SeasonStart()
    {
        if (!FuHeTiaoJian()) return;
        Open(eventName);
        Besiege(eventName, new("襄阳", "曹操", 500000), new("江夏", "刘备", 1000));
    }

    public static void SeasonFinish() => TakeItsCourse(eventName, () =>
    {
        eventChange();
        WarReports.Add("在曹操大军的威逼下，刘备败走汉津，进入江夏。曹操乘胜以大军八十三万集聚长江北岸，虎视江东六郡。");
        Siege(eventName)?.Delete();
    });
}

/// <summary>赵云 brings the heir out of the rout, and wins a famous sword on the way.</summary>
public sealed class LS_DanQiJiuZhu() : PlayedEvent(eventName, Backdrops.FieldOfArmies, "长坂坡前尘蔽日 银枪怀里抱婴还", contribution: 30)
{
    public const string eventName = "单骑救主";

    protected override string Outcome => $"因糜夫人和阿斗失散于乱军之中，{Named("赵云")}单枪匹马，在曹军中七进七出，最终成功将幼主阿斗救出重围。";

    public static bool FuHeTiaoJian() => Runs(LS_DangYangZhiZhan.eventName) && Serve("刘备", "赵云") && Serve("曹操", "夏侯恩");

    public static void SeasonStart()
    {
        if (FuHeTiaoJian()) Open(eventName, withMarker: ServesLiuBei);
    }

    public static void SeasonFinish() => TakeItsCourse(eventName, EventChange);

    public static void EventChange()
    {
        if (Person("夏侯恩") is not { } bearer) return;
        if (M_S_BaoWu.By_wujiang(bearer).Find(item => item.f_baowu.f_name == "青釭剑") is { } sword)
        {
            sword.f_wujiang = Person("赵云");
            sword.f_zhuangbeizhong = false;
        }
        bearer.f_isdead = true;
    }

    protected override void ChangeWorld() => EventChange();

    protected override void OpenNext() => LS_JuShuiDuanQiao.InitEvent();
}

/// <summary>张飞 holds the bridge with his voice.</summary>
public sealed class LS_JuShuiDuanQiao() : PlayedEvent(eventName, Backdrops.Frontier, "横矛立马桥头吼 百万曹兵不敢前", contribution: 20)
{
    public const string eventName = "拒水断桥";

    protected override string Outcome => $"{Named("张飞")}在当阳桥为刘备断后，一声猛喝，吓得曹军心胆俱裂，不敢接近，令刘备终得以逃脱。";

    public static bool FuHeTiaoJian() => Runs(LS_DangYangZhiZhan.eventName) && Serve("刘备", "张飞") && Serve("曹操", "曹仁");

    public static void InitEvent()
    {
        if (FuHeTiaoJian()) Open(eventName, withMarker: true);
    }

    public static void SeasonStart() { }

    public static void SeasonFinish()
    {
        if (Runs(eventName) || IsOver(LS_DangYangZhiZhan.eventName)) Close(eventName);
    }
}
