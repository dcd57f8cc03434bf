namespace Fenggu.Samples;

/// <summary>The windows of the missions, for an officer of high grade with troops and colleagues.</summary>
public static class MissionSamples
{
    const string Bandits = "剿灭山贼", Rising = "镇压叛乱";

    /// <summary>Gives the player all it takes to be handed any mission.</summary>
    public static void Equip()
    {
        HeadStart.Give(Standing.Officer);
        ZhuJue.I.TakeGrade(GuanJie.二品);
        M_S_FuDiSheShi.Require("武官_冶兵坊").f_lv = 1;
        M_S_BuQu.Create(ZhuJue.I, M_G_BingZhong.Basic(BingZhongType.步兵)!, 2000);
        var colleagues = M_S_WuJiang.All.Where(person => person.f_npctype == NPCType.武将 && person.f_shili == ZhuJue.I.f_shili);
        foreach (var colleague in colleagues.Where(person => person.isDengChang() && person.f_shenfen.isNormal()).Take(6))
        {
            colleague.f_isteammate = true;
            colleague.f_helptimes = 1;
        }
    }

    static M_S_MissionII Offer(string template)
    {
        MapSamples.Open(() =>
        {
            Equip();
            GameMissionII.RandomMission();
            Option.I.f_zhengling = 3;
            ZhuJue.I.f_niangongxian = 420;
        });
        return M_S_MissionII.FindEntity(mission => mission.f_mission.f_name == template)!;
    }

    static M_S_MissionII Take(string template)
    {
        var mission = Offer(template);
        MissionOffice.Take(mission);
        GameResult.End();
        return mission;
    }

    [Sample("missions/board")]
    static void Board()
    {
        var mission = Offer(Rising);
        GameWindow.ShowLingQuMissionWindow().ShowMissionDetails(mission);
    }

    [Sample("missions/board-first-year")]
    static void FirstBoard()
    {
        QuickLife.Start();
        SampleGame.Play();
        GameWindow.ShowLingQuMissionWindow();
    }

    [Sample("missions/registrar", Seconds = 3)]
    static void Registrar()
    {
        Take("筹集");
        GameDialogue.StartConversation(new D_ZhuBu(MissionOffice.Registrar!));
    }

    [Sample("missions/preview")]
    static void Preview()
    {
        var point = Take(Bandits).f_map_point!;
        CamaraManager.ShowMap();
        CamaraManager.ShowMapPoint(point);
    }

    [Sample("missions/prepare")]
    static void Prepare()
    {
        var mission = Take(Bandits);
        GameWindow.ShowMissionPrepareWindow().init(mission);
    }

    [Sample("missions/companions")]
    static void Companions()
    {
        var mission = Take(Rising);
        var window = GameWindow.ShowMissionWuJiangSelectWindow();
        window.init(mission);
        window.SelectWuJiang(MissionCompanions.Available()[1]);
    }

    [Sample("missions/quiz")]
    static void Quiz() => MissionCompanions.SetOut(Take(Rising), MissionCompanions.Available()[..2]);

    [Sample("missions/quiz-coins", Seconds = 2.1f)]
    static void Coins()
    {
        Quiz();
        new Driver().All<MissionSelectionOption>().First(option => option.GetAnswer().hint.Contains("胜算")).OnClick();
    }

    [Sample("missions/quiz-outcome", Seconds = 6)]
    static void Outcome() => Coins();

    [Sample("missions/quiz-fullest")]
    static void Fullest() => ShowPage(M_G_MissionIIQA.All.Where(step => step is { f_type: QAType.问题, f_event_index: 0 })
        .MaxBy(page => (page.Next().Count(answer => answer.f_pre_dealtype == QADealType.无), page.f_dialogue.Length))!);

    /// <summary>The first page of a chain, as a full party meets it.</summary>
    public static void ShowPage(M_G_MissionIIQA first)
    {
        if (GameMissionII.Taken == null) Take(Rising).f_duiyous = MissionCompanions.Available()[..2];
        var mission = GameMissionII.Taken!;
        var template = M_G_MissionII.Require(first.f_mission);
        mission.f_mission = template;
        mission.f_currentround = 1;
        mission.f_progress = 0;
        var page = new MissionIIPlus.QA { title = template.f_showname, max = template.f_qaround };
        new QA_Common(mission, first).GetQA(page);
        GameWindow.ShowMissionSelectionWindow().init(page);
    }

    [Sample("missions/result")]
    static void Result()
    {
        var mission = Take(Bandits);
        mission.f_result = FieldMission.GreatSuccess;
        mission.f_plus = 1;
        mission.MissionObject().Finish();
    }

    [Sample("missions/report", Seconds = 4)]
    static void Report()
    {
        Take(Bandits).f_isfinish = true;
        GameDialogue.StartConversation(new D_TiJiaoRenWu());
        GameDialogue.Advance();
    }

    [Sample("missions/hand-in-material")]
    static void Material() => GameMissionII.MissionStart(Take("筹集"));

    [Sample("missions/hand-in-item")]
    static void Item()
    {
        var mission = Take("锻造");
        foreach (var kind in mission.Blueprint()!.f_chanchu) ShengChenUtil.CreateBaoWu(kind, ZhuJue.I, NeedCaiLiao: false);
        GameMissionII.MissionStart(mission);
    }
}
