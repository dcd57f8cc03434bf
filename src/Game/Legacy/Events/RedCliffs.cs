using static Fenggu.Game.Annals;

namespace Fenggu.Game;

/// <summary>The frame of the Red Cliffs: while it runs, its episodes open one another.</summary>
public sealed class LS_ChiBiZhiZhan() : LSEventCommon(eventName)
{
    public const string eventName = "赤壁之战";

    /// <summary>The three houses face each other across the river.</summary>
    public static bool IsStageSet =>
        YearIs(208, 211) && Alive("刘备") && Serve("刘备", "诸葛亮") && Serve("孙权", "周瑜") && Stand("刘备", "曹操", "孙权")
        && Holds("刘备", "江夏") && Holds("曹操", "江陵") && Holds("孙权", "柴桑");

    public static bool FuHeTiaoJian() => IsOver(LS_DangYangZhiZhan.eventName) && IsStageSet && Serve("孙权", "黄盖");

    public static void eventChange()
    {
        LS_QunYingHui.EventChange();
        LS_HuoShaoChiBi.EventChange();
    }

    /// <summary>The fire was played, so its episodes have changed the world already.</summary>
    public static void Finish() => TakeItsCourse(eventName, () => Siege(eventName)?.Delete());

    public static void SeasonStart()
    {
        if (!FuHeTiaoJian()) return;
        Open(eventName);
        Besiege(eventName, new("江陵", "曹操", 830000), new(ZhuJue.I.f_shili == "刘备" ? "江夏" : "柴桑", "周瑜", 120000));
    }

    public static void SeasonFinish() => TakeItsCourse(eventName, () =>
    {
        eventChange();
        WarReports.Add("[em1]周瑜[/em1]采纳部将[em1]黄盖[/em1]的建议，采用火攻之计，设计诈降，火烧赤壁，大破曹军。");
        Siege(eventName)?.Delete();
    });
}

/// <summary>诸葛亮 silences the counsellors of 吴; the last word with 孙权 may be the player's.</summary>
public sealed class LS_SheZhanQunRu() : DebatedEvent(eventName, Backdrops.AudienceHall, "一叶扁舟来夏口 三寸之舌定江东", opponent: "孙权")
{
    public const string eventName = "舌战群儒";

    protected override string Outcome => $"东吴的谋士一个接一个地向{Named("诸葛亮")}发难,都被诸葛亮反驳得有口难辩,"
        + (IsWon ? $"最终{Named("孙权")}在你的言辞之下决心联刘抗曹。" : $"终于令{Named("孙权")}下定决心联刘抗曹。");

    public static bool FuHeTiaoJian() => Runs(LS_ChiBiZhiZhan.eventName) && LS_ChiBiZhiZhan.IsStageSet;

    public static void SeasonStart()
    {
        if (FuHeTiaoJian()) Open(eventName, withMarker: ServesLiuBei);
    }

    public static void SeasonFinish() => TakeItsCourse(eventName, () =>
    {
        EventChange();
        WarReports.Add("为了连吴抗曹，[em1]诸葛亮[/em1]出使东吴，将主张降曹自保的孙权谋士一一驳倒，成功说服[em1]孙权[/em1]对抗曹操。");
    });

    public static void EventChange() => Relate("刘备", "孙权", 85);

    protected override void ChangeWorld() => EventChange();

    protected override void OpenNext() => LS_QunYingHui.InitEvent();
}

/// <summary>An episode for both allies that only the one before it opens.</summary>
public abstract class AlliedEpisode(string eventName, string backdrop, string couplet, int contribution)
    : PlayedEvent(eventName, backdrop, couplet, contribution)
{
    protected static bool IsWarOn => Runs(LS_ChiBiZhiZhan.eventName);

    protected static bool ServesAnAlly => ZhuJue.I.f_shili is "刘备" or "孙权";

    public static void SeasonStart() { }
}

/// <summary>A stolen letter costs 曹操 his two admirals.</summary>
public sealed class LS_QunYingHui() : AlliedEpisode(eventName, Backdrops.MoonAndMagpies, "故人把盏周郎醉 一纸偷归二将亡", contribution: 20)
{
    public const string eventName = "群英会";

    protected override string Outcome => $"曹操谋士{Named("蒋干")}欲凭同窗之谊劝降{Named("周瑜")}，却反被周瑜利用设下反间计，"
        + $"令{Named("曹操")}杀掉水军都督{Named("蔡瑁")}、{Named("张允")}。";

    public static bool FuHeTiaoJian() => IsWarOn && Serve("曹操", "蒋干", "蔡瑁", "张允") && Serve("孙权", "周瑜");

    public static void InitEvent()
    {
        if (FuHeTiaoJian()) Open(eventName, withMarker: ServesAnAlly);
    }

    public static void SeasonFinish() => TakeItsCourse(eventName);

    public static void EventChange()
    {
        foreach (var admiral in new[] { Person("蔡瑁"), Person("张允") }.OfType<M_S_WuJiang>())
        {
            LiKaiBattle(admiral);
            admiral.f_isdead = true;
        }
    }

    protected override void ChangeWorld() => EventChange();

    protected override void OpenNext() => LS_CaoChuanJieJian.InitEvent();
}

/// <summary>A hundred thousand arrows in three days.</summary>
public sealed class LS_CaoChuanJieJian() : AlliedEpisode(eventName, Backdrops.RiverPass, "大雾垂江迷远近 轻舟载得万翎归", contribution: 40)
{
    public const string eventName = "草船借箭";

    protected override string Outcome => $"在{Named("周瑜")}的刁难下，{Named("诸葛亮")}立下军令状，在三日之内赶制十万支箭。"
        + "诸葛亮利用大雾天气，成功用二十条草船从曹操处“借”到了十万支箭。";

    public static bool FuHeTiaoJian() => IsWarOn && Serve("刘备", "诸葛亮") && Serve("孙权", "周瑜", "鲁肃");

    public static void InitEvent()
    {
        if (FuHeTiaoJian()) Open(eventName, withMarker: ServesAnAlly);
    }

    public static void SeasonFinish() => TakeItsCourse(eventName);

    protected override void ChangeWorld() => Option.DayPass(3, 0.5f);

    protected override void OpenNext() => LS_KuRouJi.InitEvent();
}

/// <summary>黄盖 is flogged so that his desertion will be believed.</summary>
public sealed class LS_KuRouJi() : AlliedEpisode(eventName, Backdrops.FieldOfArmies, "五十脊杖皮肉绽 一封降表骨铮铮", contribution: 20)
{
    public const string eventName = "苦肉计";

    protected override string Outcome => $"{Named("周瑜")}与{Named("黄盖")}上演苦肉计，一个愿打，一个愿挨，最终成功骗取了曹操的信任。";

    public static bool FuHeTiaoJian() => IsWarOn && Serve("孙权", "黄盖", "周瑜", "甘宁", "鲁肃", "阚泽");

    public static void InitEvent()
    {
        if (FuHeTiaoJian()) Open(eventName, withMarker: ServesAnAlly);
    }

    public static void SeasonFinish() => TakeItsCourse(eventName);

    protected override void OpenNext() => LS_LianHuanJi.InitEvent();
}

/// <summary>庞统 has the northern fleet chained together.</summary>
public sealed class LS_LianHuanJi() : AlliedEpisode(eventName, Backdrops.SeaCliffs, "铁锁连舟平似陆 凤雏一语胜千军", contribution: 20)
{
    public const string eventName = "连环计";

    protected override string Outcome => $"为了让{Named("曹操")}的战船着火不会四散逃开，{Named("庞统")}献上连环之计，令曹操的船只用锁链锁住，连成一片。";

    public static bool FuHeTiaoJian() => IsWarOn && Alive("庞统") && !Serve("曹操", "庞统");

    public static void InitEvent()
    {
        if (FuHeTiaoJian()) Open(eventName, withMarker: ServesAnAlly);
    }

    public static void SeasonFinish() => TakeItsCourse(eventName);

    protected override void OpenNext() => LS_HuoShaoChiBi.InitEvent();
}

/// <summary>关羽 lets the beaten 曹操 pass.</summary>
public sealed class LS_YiShiCaoCao() : AlliedEpisode(eventName, Backdrops.PineOnPeak, "华容道上残兵泣 偃月刀前旧义深", contribution: 20)
{
    public const string eventName = "义释曹操";

    protected override string Outcome => $"{Named("曹操")}败走华容道，{Named("关羽")}念及旧日恩义，甘冒军法，放了他一条生路。";

    public static bool FuHeTiaoJian() => Serve("曹操", "徐晃", "张郃", "程昱") && Serve("刘备", "关羽", "张飞", "赵云");

    public static void InitEvent()
    {
        if (FuHeTiaoJian()) Open(eventName, withMarker: ServesAnAlly);
    }

    public static void SeasonFinish() => TakeItsCourse(eventName);
}
