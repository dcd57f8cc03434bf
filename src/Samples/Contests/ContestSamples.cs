namespace Fenggu.Samples;

/// <summary>The contests with sample data.</summary>
public static class ContestSamples
{
    /// <summary>Opens the duel scene between two generals of the first scenario.</summary>
    public static Driver Duel(string champion = "关羽", string opponent = "吕布") =>
        Meet(() => SideTrip.Duel(Person(champion), Person(opponent), isQieCuo: false, _ => { }));

    public static Driver Debate() => Meet(() => SideTrip.Debate(Person("荀彧"), Person("王朗"), _ => { }));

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
        SideTrip.Duel(Person("赵云"), Person("吕布"), isQieCuo: true, _ => { });
    }));

    [Sample("contests/debate-words", Seconds = 3.6f)]
    static void DebateWords() => Debate();

    [Sample("contests/debate-set-up")]
    static void DebateSetUp() => Debate().SetUp().Click("撤销");

    [Sample("contests/debate-exchange", Seconds = 6.25f)]
    static void DebateExchange() => Debate().SetUp().Click("开始");

    [Sample("contests/debate-verdict")]
    static void DebateVerdict() => Finish(Debate());

    /// <summary>The groom's window in the game scene, for a player with five horses.</summary>
    public static Driver RaceEntry()
    {
        QuickLife.Start();
        SampleGame.Play();
        foreach (var breed in new[] { "黄骠马", "滇池驹", "并州黑骊", "乌孙西极马", "汗血马" })
            ShengChenUtil.CreateBaoWu(M_G_BaoWu.Require(breed), ZhuJue.I, NeedCaiLiao: false);
        ZhuJue.f_gold += SaiMaWindow.GoldLv[^1];
        GameWindow.ShowSaiMaWindow().init(SaiMaLv.中级);
        return new();
    }

    public static Driver FillPlaces(this Driver player)
    {
        foreach (var horse in HorseRace.PlayersHorses.TakeLast(HorseRace.Rounds)) player.Find<SaiMaWindow>().SelectOption(horse);
        return player;
    }

    public static Driver Race()
    {
        var player = RaceEntry().FillPlaces();
        player.Click("开赛");
        return player;
    }

    [Sample("contests/race-entry")]
    static void RaceEntryWindow() => RaceEntry().Find<SaiMaWindow>().SelectOption(HorseRace.PlayersHorses[0]);

    [Sample("contests/race-full-stable")]
    static void FullStable()
    {
        QuickLife.Start();
        SampleScene.Open();
        var horses = M_G_BaoWu.FindEntities(kind => kind.f_itemtype == ItemType.骏马)
            .ConvertAll(breed => ShengChenUtil.CreateBaoWu(breed, null, NeedCaiLiao: false));
        GameWindow.ShowSaiMa2Window().init(horses[..HorseRace.Rounds], horses[HorseRace.Rounds..], _ => { });
    }

    [Sample("contests/race-lent-horses")]
    static void LentHorses()
    {
        QuickLife.Start();
        SampleScene.Open();
        static List<M_S_BaoWu> Horses() =>
            HorseRace.DrawRivalBreeds(SaiMaLv.初级).ConvertAll(breed => ShengChenUtil.CreateBaoWu(breed, null, NeedCaiLiao: false));
        GameWindow.ShowSaiMa2Window().init(Horses(), Horses(), _ => { });
    }

    [Sample("contests/race-start", Seconds = 0.5f)]
    static void RaceStart() => Race();

    [Sample("contests/race-run", Seconds = 6)]
    static void RaceRun() => Race();

    [Sample("contests/race-result")]
    static void RaceResult() => Race().Click("跳过");

    [Sample("contests/tournament-cities")]
    static void TournamentCities()
    {
        Arena();
        GameWindow.ShowBiWuListWindow();
    }

    [Sample("contests/tournament-entry")]
    static void TournamentEntry() => WuGuanManager.Prepare(Arena());

    [Sample("contests/tournament-talk", Seconds = 3)]
    static void TournamentTalk() => Tournament.Start(Arena());

    [Sample("contests/tournament-prizes")]
    static void TournamentPrizes()
    {
        var arena = Arena();
        GameWindow.ShowBiWuRewardWindow().init(arena, qty: 3, Rare.逸品, lunShu: 4);
        new Driver().Click("图纸");
    }

    static M_S_CityPoint Arena()
    {
        QuickLife.Start();
        HeadStart.Give(Standing.Officer);
        using (SideTrip.StandIn(_ => FightResult.Win)) SampleGame.Play();
        return CityPoints.OfDuty(WuGuanManager._比武)[0];
    }

    static M_S_WuJiang Person(string name) => M_S_WuJiang.Require(name);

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
