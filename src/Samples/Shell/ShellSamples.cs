namespace Fenggu.Samples;

/// <summary>The title, the HUD and their windows with sample data.</summary>
static class ShellSamples
{
    [Sample("shell/title")]
    static void Title()
    {
        Talents.Points = 500;
        SampleGame.Title().CheckTianFu();
    }

    [Sample("shell/loading")]
    static Node Loading() => new GameLoading().With(screen =>
    {
        screen.StartProgress("加载中");
        screen.AddProgress(0.5f, "加载存档");
    });

    [Sample("shell/error-panel")]
    static Node ErrorPanel() => new OutLog(Stage.Current).With(panel => panel.HandleLog(
        "System.InvalidOperationException: No life is being played.\n   at Fenggu.Game.Option.get_I()\n   at Fenggu.Game.DB.Save()"));

    [Sample("shell/interlude", Seconds = 3.5f)]
    static Node ShortVerse() => new Interlude(Verse.All[0], () => { });

    [Sample("shell/interlude-long-verse", Seconds = 3.5f)]
    static Node LongVerse() => new Interlude(Verse.All.MaxBy(verse => verse.Lines[0].Length)!, () => { });

    [Sample("shell/slots")]
    static void Slots()
    {
        foreach (var slot in (int[])[0, 1, 3])
        {
            Live(slot, years: 9 * slot);
            DB.Save();
        }
        DataFolder.Current.Write(new DataFile(DB.GetCunDang(3).savepath, [1, 2, 3]));
        SampleGame.Title().StartGame();
    }

    [Sample("shell/reset")]
    static void Reset() => OnTitle(new ResetSaveWindow()).OK();

    [Sample("shell/notice")]
    static void Notice()
    {
        SampleGame.Title();
        TestStart.ShowShiLingWidnow();
    }

    [Sample("shell/consent")]
    static void Consent() => OnTitle(new IOSZhiYinPage());

    [Sample("shell/agreement")]
    static void Agreement() => OnTitle(new XieYi()).ShowXieYi();

    [Sample("shell/privacy")]
    static void Privacy() => OnTitle(new XieYi()).ShowYinSi();

    [Sample("shell/settlement", Seconds = 0)]
    static void Settlement() => Settle();

    [Sample("shell/settlement-points")]
    static void SettlementPoints() => Settle().JieSuan();

    [Sample("shell/past-lives")]
    static void PastLives() => Remember(7);

    [Sample("shell/past-lives-none")]
    static void NoPastLives() => Remember(0);

    [Sample("shell/past-life", Seconds = 2)]
    static void PastLife() => Remember(2).selectLife(HistoryManager.LoadList().list[1]);

    [Sample("shell/hud")]
    static void Hud()
    {
        SampleGame.Play();
        Option.f_day = 115;
        ZhuJue.f_tili = 64;
        ZhuJue.f_niangongxian = 130;
    }

    [Sample("shell/hud-ruler")]
    static void RulersHud()
    {
        SampleGame.Play();
        MainUI.testJunZhu();
        ZhuJue.I.f_xing = "司马";
        ZhuJue.I.f_ming = "长风";
        ZhuJue.I.f_isshengbing = true;
        Option.I.f_day = 359;
        Option.I.f_jijie = JiJie.冬;
        ZhuJue.f_tili = 21;
        ZhuJue.f_gold = 1234567;
        MainUI.UpdateAll();
    }

    [Sample("shell/hud-offer")]
    static void Offer()
    {
        SampleGame.Play();
        HudOffers.ZijinAds();
    }

    [Sample("shell/options")]
    static void Options()
    {
        SampleGame.Play();
        GamePage.ShowOption();
    }

    [Sample("shell/developer")]
    static void Developer()
    {
        SampleGame.Play();
        GameWindow.ShowWindow(new GM());
    }

    [Sample("shell/store-prompt")]
    static void StorePrompt() => OnTitle(new VelmorWindow());

    [Sample("shell/rating")]
    static void Rating() => OnTitle(new IOSRankWindow());

    [Sample("shell/interlude-waiting")]
    static void Waiting()
    {
        SampleGame.Title();
        AdsText.Show();
    }

    static T OnTitle<T>(T window) where T : Node
    {
        SampleGame.Title();
        return TestStart.ShowPage(window);
    }

    static GameOverPage Settle()
    {
        Live(0, years: 30);
        return OnTitle(new GameOverPage()).With(page => page.Init(null));
    }

    static HistoryLifePage Remember(int lives)
    {
        for (var i = 0; i < lives; i++)
        {
            Live(i, years: 20 + i * 17 % 40);
            HistoryManager.AddLife(Life.GetGuanZhi(ZhuJue.I), (3.3f + i * 2.7f) % 10);
        }
        return OnTitle(new HistoryLifePage());
    }

    /// <summary>A life of which some years have passed, each with a line in the chronicle and some achievements.</summary>
    static void Live(int slot, int years)
    {
        string[] deeds = [$"今年勤于职守，被记「{Life.Good("功")}」一次。", "在比武大会上连胜三阵，名动一方。", $"随军攻克{Life.MingCi("濮阳")}，身先士卒。"];
        WallClock.Fixed = WallClock.Now.AddDays(1);
        var player = QuickLife.Start(seed: (ulong)slot + 1, role: M_G_ZhuJue.All[slot % M_G_ZhuJue.CountEntities].f_name);
        Option.I.f_slotid = slot;
        for (var year = 0; year < years; year++)
        {
            Option.I.f_nian++;
            player.f_old++;
            Option.I.f_day = year % 4 * 90 + 41;
            Option.I.f_jijie = (JiJie)(year % 4);
            Life.Add(Life.MingCi(player.FullName()) + deeds[year % deeds.Length]);
        }
        foreach (var row in M_S_ChengJiu.All) row.f_isfinished = row.f_lv < years / 8;
    }
}
