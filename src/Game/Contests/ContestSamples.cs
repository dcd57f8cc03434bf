namespace Fenggu.Game;

/// <summary>The contests with sample data.</summary>
public static class ContestSamples
{
    /// <summary>Opens the duel scene between two generals of the first scenario.</summary>
    public static Driver Duel(string champion = "关羽", string opponent = "吕布") =>
        Meet(() => SideTrip.Duel(Person(champion), Person(opponent), isQieCuo: false, () => { }));

    public static Driver Debate() => Meet(() => SideTrip.Debate(Person("荀彧"), Person("王朗"), () => { }));

    /// <summary>Past the opening to the set-up window, with all the arguments that can be had.</summary>
    public static Driver SetUp(this Driver player)
    {
        player.Press(Key.Escape);
        player.Advance(2);
        while (player.Clickables().Exists(offer => offer.Caption == "追加论点")) player.Click("追加论点");
        return player;
    }

    [Sample("contests/duel-face-off")]
    static void DuelFaceOff() => Duel();

    [Sample("contests/duel-words", Seconds = 3.6f)]
    static void DuelWords() => Duel("张飞", "赵云");

    [Sample("contests/duel-set-up")]
    static void DuelSetUp() => Duel().SetUp();

    [Sample("contests/duel-clash", Seconds = 2.25f)]
    static void DuelClash() => Duel().SetUp().Click("开始");

    [Sample("contests/duel-won", Seconds = 2)]
    static void DuelWon() => Finish(Duel("关羽", "华雄"));

    [Sample("contests/duel-lost", Seconds = 2)]
    static void DuelLost() => Finish(Meet(() =>
    {
        Person("赵云").f_tili = 1;
        SideTrip.Duel(Person("赵云"), Person("吕布"), isQieCuo: true, () => { });
    }));

    [Sample("contests/debate-words", Seconds = 3.6f)]
    static void DebateWords() => Debate();

    [Sample("contests/debate-set-up")]
    static void DebateSetUp() => Debate().SetUp().Click("撤销");

    [Sample("contests/debate-exchange", Seconds = 6.25f)]
    static void DebateExchange() => Debate().SetUp().Click("开始");

    [Sample("contests/debate-verdict")]
    static void DebateVerdict() => Finish(Debate());

    static M_S_WuJiang Person(string name) => M_S_WuJiang.GetEntity(name)!;

    static Driver Meet(Action go)
    {
        QuickLife.Start();
        go();
        var player = new Driver();
        player.Advance(0.1f);
        return player;
    }

    static void Finish(Driver player)
    {
        player.SetUp().Click("开始");
        player.Click("跳过");
    }
}
