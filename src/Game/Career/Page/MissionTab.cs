namespace Fenggu.Game;

/// <summary>任务: the mission in hand or where to get one, and beneath it what else is worth doing now.</summary>
sealed class MissionTab : VBox
{
    readonly Well MissionNode = new(16) { Padding = (40, 28) };
    readonly VBox memos = new(10) { Margin = (0, 0, 24, 0) };
    readonly Section pastimes = new("余暇可为");
    readonly PowersTab duties = PowersTab.Foremost();

    public MissionTab() : base(gap: 20)
    {
        pastimes.Add(duties);
        Add(MissionNode, new Section("当务之急") { new ScrollView { Grow = 1, Children = { memos } } }.Grown(), pastimes);
    }

    static M_S_MissionII? Current => GameMissionII.Taken;

    static string Home => ZhuJue.City?.ShowName() ?? "";

    public static void GoToRenWu()
    {
        if (Current is not { f_isfinish: false } mission) TargetLocation.SetCityTarget(ZhuJue.I.f_suoshu, "官署");
        else if (mission.f_map_point is { } place) TargetLocation.SetMapPointTarget(place);
        else if (mission.f_city_point is { } point) TargetLocation.SetCityTarget(point.f_city, point.f_sheshi);
    }

    public void Show()
    {
        MissionNode.DestroyChildren();
        if (Current is { } mission) ShowMission(mission);
        else ShowNone();
        memos.DestroyChildren();
        memos.Add(GameJiYaoManager.OpenEntries.Where(memo => memo.f_type != "任务").Select(Slip));
        pastimes.Active = memos.Children.Count <= (Current == null ? 2 : 1);
        duties.ShowZhiQuan();
        if (memos.Children.Count == 0) memos.Add(new Text("别无要事。得闲时不妨读书、访友，或出外走走。", color: Theme.Faded));
    }

    static JiYaoOption Slip(M_S_JiYao memo) => new(memo, MemoRoutes.LeadsToFactionTab(memo) ? null : () => { });

    static Text Heading(string title) => new(title, 60, Theme.Oxblood) { Face = FontFace.Brush, Wrap = false };

    static GameButton Go(string caption) => GameButton.Primary(caption, GoToRenWu);

    static string Description(M_S_MissionII mission) =>
        mission.IsDone() ? $"已完成任务，返回{Home}官署向主事汇报，领取任务奖励。"
        : mission.f_isfinish ? $"{ServiceMemos.Gathered(mission)}，返回{Home}官署交给主事。"
        : ServiceMemos.Tally(mission) is { } tally ? $"{mission.f_desc}({tally})"
        : mission.f_desc;

    static string Route(M_S_MissionII mission) =>
        (mission.f_map_point?.f_pos ?? M_G_City.GetEntity(mission.f_city_point?.f_city)?.f_pos) is { } place
            ? DutyTexts.DaysTo(place)
            : "—";

    void ShowNone()
    {
        var edicts = Option.I.f_zhengling;
        var office = Life.MingCi(Home + "官署");
        var hint = edicts < 1 ? "（今年的政令已全部用完）"
            : ZhuJue.I.f_shenfen.isNormal() ? $"（于{office}的{"主事".Colored(Ink.Name)}处领取任务）"
            : $"（前往{office}的{"政厅".Colored(Ink.Name)}处理政务）";
        var standing = edicts < 1 ? "公务已了" : ZhuJue.I.f_shenfen.isNormal() ? "尚无差事在身" : "政务待理";
        var words = new VBox(8) { Heading(standing), new Text(hint), new Field("剩余政令", Math.Max(0, edicts)) };
        var NoMissionButton = Go("前往官署").With(go => go.Active = edicts >= 1);
        GameTutor.RegisterListener(NoMissionButton.Caption, NoMissionButton);
        MissionNode.Add(new HBox(36) { new Picture(PictureFolder.MapPoints.PathOf("政厅"), 200, 200), words.Grown(), NoMissionButton });
    }

    void ShowMission(M_S_MissionII mission)
    {
        mission.CheckGoods();
        var isDone = mission.f_isfinish;
        var isOrdinary = !mission.IsHandIn();
        var title = mission.f_showname + (isDone && isOrdinary ? " <color=#AB4848><size=44>(已完成)</size></color>" : "");
        var terms = new VBox(6)
        {
            new Field("耗时", isDone ? "—" : (isOrdinary ? DayWords.Of(mission.f_days) : "—") + DayWords.YearLeft),
            new Field("路程", isDone ? "—" : Route(mission)),
        };
        if (!isDone && mission.Provenance() is { } origin) terms.Add(new Field("来处", origin));
        if (mission.f_mission is { f_level: not MissionLevel.下级 } kind)
            terms.Add(new Field(kind.f_level == MissionLevel.上级 ? "必要武将" : "协力武将", $"{kind.f_duiyouqty}人"));
        MissionNode.Add(
            new HBox(24) { Heading(title), new Spacer(), new Stars(mission.f_stars, mission.f_stars) },
            new HBox(28) { new Picture(MissionBrief.Emblem(mission), 110, 110), new Text(Description(mission)).Grown() },
            new Divider(),
            new HBox(24) { terms.Grown(), Go(isDone ? "回官署复命" : "动身前往").With(go => go.Active = isDone || isOrdinary) });
    }
}
