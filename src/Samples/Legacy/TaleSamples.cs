namespace Fenggu.Samples;

/// <summary>The story, the older events and the quests, each opened by hand, since play opens none. All can be played on.</summary>
public static class TaleSamples
{
    /// <summary>A life in the year 207, on the map.</summary>
    public static void Live(string faction = "刘备")
    {
        QuickLife.Start("赤壁之战", faction: faction);
        Option.I.f_gamestarted = true;
        Option.I.f_city = "";
    }

    /// <summary>Earns the chapter that waits.</summary>
    public static M_S_ZhuXian EarnChapter()
    {
        while (Option.I.f_zhuxian_status == ZhuXianZhuangTai.等待中) GameZhuXian.ProgressUp(RenShengMuBiao.天下无双);
        return M_S_ZhuXian.FindEntity(step => step.f_status == LiShiEventStatus.发生中)!;
    }

    /// <summary>Ends a season for the older events and starts the next.</summary>
    public static void NextSeason()
    {
        foreach (var row in M_S_LiShiEvent.All) row.SeasonFinish();
        var life = Option.I;
        if (life.f_jijie == JiJie.冬) life.f_nian++;
        life.f_jijie = life.f_jijie == JiJie.冬 ? JiJie.春 : life.f_jijie + 1;
        life.f_day = (int)life.f_jijie * GameDay.DaysInSeason;
        foreach (var row in M_S_LiShiEvent.All) row.SeasonStart();
    }

    /// <summary>Lets history take its course until the event runs.</summary>
    public static M_S_LiShiEvent AwaitEvent(string name)
    {
        const int lastYear = 211;
        while (!Annals.Runs(name) && Option.I.f_nian <= lastYear) NextSeason();
        return M_S_LiShiEvent.Require(name);
    }

    /// <summary>Starts the talk of an older event, which entering its marker doesn't.</summary>
    public static void PlayEvent(M_S_LiShiEvent row) => GameDialogue.StartConversation(row.EventObject()!);

    /// <summary>Puts both quests on the board, and gives the player companions.</summary>
    public static void OfferQuests(params string[] companions)
    {
        InitJuBen.AddFarmTask();
        InitJuBen.AddWallTask();
        foreach (var companion in companions.Select(name => M_S_WuJiang.Require(name)))
        {
            companion.f_isteammate = true;
            companion.f_teammate_type = TeammateType.同僚;
        }
    }

    [Sample("legacy/story-preview")]
    static void StoryPreview()
    {
        Live();
        SampleGame.Play();
        CamaraManager.ShowMapPoint(EarnChapter().f_mappoint!);
    }

    [Sample("legacy/story", Seconds = 3)]
    static void Story() => Chapter(1, linesRead: 0);

    [Sample("legacy/story-finale", Seconds = 3)]
    static void Finale() => Chapter(5, linesRead: 1);

    [Sample("legacy/event", Seconds = 3)]
    static void Farewell()
    {
        Live();
        Watch(AwaitEvent("走马荐诸葛"), linesRead: 5);
    }

    [Sample("legacy/event-red-cliffs", Seconds = 3)]
    static void RedCliffs()
    {
        Live();
        Watch(AwaitEvent("舌战群儒"), linesRead: 0);
    }

    [Sample("legacy/event-result", Seconds = 3)]
    static void Result()
    {
        Live();
        Watch(AwaitEvent("单骑救主"), linesRead: 20);
    }

    [Sample("legacy/event-fire", Seconds = 4)]
    static void Fire()
    {
        Live();
        AwaitEvent("赤壁之战");
        LS_HuoShaoChiBi.InitEvent();
        Watch(M_S_LiShiEvent.Require(LS_HuoShaoChiBi.eventName), linesRead: 8);
        GameDialogue.Choose(0);
    }

    [Sample("legacy/quest-page")]
    static void QuestPage()
    {
        Live();
        OfferQuests("赵云");
        SampleGame.Play();
        ShiLiPageOld.Open();
    }

    [Sample("legacy/quest-cities")]
    static void Cities() => Tab("城池");

    [Sample("legacy/quest-fellows")]
    static void Fellows() => Tab("同城武将");

    [Sample("legacy/quest-board")]
    static void Board()
    {
        QuestPage();
        var page = (ShiLiPageOld)GamePage.Current!;
        page.renwuButton();
        page.renwunode.SelectRenWu(M_S_RenWu.All[0]);
    }

    [Sample("legacy/quest-work")]
    static void Work()
    {
        Live();
        OfferQuests("赵云", "简雍", "孙乾", "张飞");
        M_S_WuJiang.Require("张飞").f_tili = 12;
        var quest = M_S_RenWu.All[0];
        GameQuest.AcceptQuest(quest);
        Option.I.f_city = quest.f_targetcity;
        Option.I.f_sheshi = quest.f_targetsheshi;
        SampleGame.Play();
        Meetings.Address(M_S_WuJiang.Require(quest.f_param_str1));
    }

    [Sample("legacy/quest-talk", Seconds = 3)]
    static void Talk()
    {
        Work();
        ((WorkWindow)GameWindow.Top!).zhixing();
        Read(4);
    }

    static void Tab(string caption)
    {
        Live("孙权");
        SampleGame.Play();
        ShiLiPageOld.Open();
        var player = new Driver();
        player.Settle();
        player.Click(caption);
    }

    static void Chapter(int number, int linesRead)
    {
        Live();
        Option.I.f_zhuxian_step = number;
        var point = EarnChapter().f_mappoint!;
        SampleGame.Play();
        GameMapPoint.EnterPoint(point);
        Read(linesRead);
    }

    static void Watch(M_S_LiShiEvent row, int linesRead)
    {
        SampleGame.Play();
        PlayEvent(row);
        Read(linesRead);
    }

    static void Read(int lines)
    {
        for (var line = 0; line < lines; line++) GameDialogue.Advance();
    }
}
