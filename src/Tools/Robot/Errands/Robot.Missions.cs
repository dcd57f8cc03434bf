namespace Fenggu.Tools;

// Faction missions: taken from the registrar, played where they lie, and reported.
sealed partial class Robot
{
    const string Office = "官署";

    /// <summary>The templates of the missions that it has played to their result.</summary>
    public SortedSet<string> MissionsPlayed { get; } = new(StringComparer.Ordinal);

    static bool CanWork => !IsOutOfTime && !ZhuJue.f_isshengbing && ZhuJue.I.f_shenfen.isNormal();

    [Errand(Weight = 4)]
    void DoMission()
    {
        if (!IsOutOfTime && ZhuJue.f_tili < 70) Rest();
        if (!CanWork) return;
        if (GameMissionII.Taken == null) TakeMission();
        if (!CanWork || GameMissionII.Taken is not { } mission) return;
        if (mission.Blueprint() is { } blueprint && !mission.IsDone()) ForgeToOrder(blueprint);
        if (!CanWork || GameMissionII.Taken != mission) return;
        mission.CheckGoods();
        var isFeasible = mission.IsHandIn() ? mission.f_isfinish : mission.f_iscurrent || LingQuMissionWindow.Shortage(mission) == null;
        var kind = mission.f_mission.f_name;
        var runs = mission.f_times;
        bool IsOver() => !CanWork || GameMissionII.Taken != mission;
        if (!isFeasible) Pursue("give a mission up", IsOver, () => Confirm("放弃任务") ?? Choice("放弃任务") ?? TowardsRegistrar());
        else Pursue($"carry out {mission.f_showname}", IsOver, () => Button("汇报任务") ?? TowardsEndOf(mission));
        if (mission.f_times < runs || mission.IsDone()) MissionsPlayed.Add(kind);
    }

    /// <summary>One who has come far is lent the grade, the men and the war that a kind of mission needs which he hasn't played yet.</summary>
    [Errand]
    void DoNewMission()
    {
        if (!IsOutOfTime && ZhuJue.f_isshengbing) Rest();
        if (orders.Standing != Standing.Officer || !CanWork) return;
        var template = dice.Pick(M_G_MissionII.FindEntities(kind => !MissionsPlayed.Contains(kind.f_name)));
        if (template?.f_type == MissionIIType.生产 && !HasAfforded(Workshop.Name)) return;
        if (template != null && GameMissionII.Taken == null) Borrow("what it takes for " + template.f_name, () => MakeReadyFor(template));
        DoMission();
    }

    static void MakeReadyFor(M_G_MissionII template)
    {
        if (ZhuJue.I.f_guanjie < template.f_guanjie) ZhuJue.I.TakeGrade(template.f_guanjie);
        Option.I.f_zhengling = Math.Max(1, Option.I.f_zhengling);
        if (ZhuJue.I.GetBuQus().GetTotalBingLi() == 0) GiveFollowers();
        foreach (var colleague in ZhuJue.ShiLi!.Officers().Where(person => person.f_isteammate)) colleague.f_helptimes = 1;
        if (MissionIIPlus.GetInstance(template) is WarMission && BattleSamples.DeclareSiege(attacking: false) != null)
            ZhuJue.City!.f_fangzhen = FangZhen.领土守备;
        if (!MissionOffice.Offers.Exists(offer => offer.f_mission == template)) template.MissionObject().Create(template);
        MainUI.UpdateAll();
    }

    void ForgeToOrder(M_S_ShengChanTuZhi blueprint) => ToilIn<ShengChanPage>(Workshop.Name, "forge " + blueprint.f_showname,
        () => MissionGoods.Products(blueprint).Count > 0 || blueprint.f_qty < 1 || !Workshop.CanForge(blueprint),
        () => Button("生产") ?? Any<ShengChanOption>(card => Says(card, blueprint.f_showname)) ?? PageTab("全部"));

    /// <summary>Any answer will do. The bonus is taken, and a finished mission reported.</summary>
    [Detour]
    bool AnswerQuiz()
    {
        var step = Any<MissionSelectionOption>() ?? Button("汇报任务") ?? Any<GameButton>(button => button.Caption.StartsWith("赏画吟诗"));
        if (step is not { } click) return false;
        Hand.Click(click);
        Glance();
        if (Button("掷币") is { } hurry && dice.Range(0, 2) == 0) Hand.Click(hurry);
        return true;
    }

    /// <summary>It prefers kinds of mission that it hasn't played.</summary>
    void TakeMission()
    {
        var open = MissionOffice.Offers.FindAll(offer => LingQuMissionWindow.Shortage(offer) == null);
        var wanted = open.OrderBy(_ => dice.Next()).MinBy(offer => MissionsPlayed.Contains(offer.f_mission.f_name));
        if (Option.I.f_zhengling < 1 || wanted?.f_mission == null) return;
        Pursue($"take {wanted.f_showname}", () => !CanWork || wanted.IsDeleted || GameMissionII.Taken != null, () =>
        {
            if (GameWindow.Top is not LingQuMissionWindow board) return Choice("领取任务") ?? TowardsRegistrar();
            if (board.isCurrent(wanted.f_name)) return Button("领取");
            if (Any<LingQuMissionOption>(row => row.Mission!.f_mission.f_level == wanted.f_mission.f_level) is not { } row)
                return Button($"{wanted.f_mission.f_level}");
            if (Any<LingQuMissionOption>(option => option.Mission == wanted) is { } found) return found;
            Hand.Wheel(row.Node, dice.Pick([-5, 5]));
            Study();
            return Any<LingQuMissionOption>();
        });
    }

    Clickable? TowardsEndOf(M_S_MissionII mission) => GameWindow.Top switch
    {
        MissionPrepareWindow => Button("进行任务"),
        MissionWuJiangSelectWindow party =>
            party.CanConfirm && dice.Range(0, 3) > 0 ? Button("确定") : Any<MissionWujiangSelectOption>(row => !row.IsMarked) ?? Button("确定"),
        TiJiaoCaiLiaoWindow or TiJiaoBaoWuWindow => Button("确定") ?? Any<CommonBaoWuOption>(),
        ZsMissionWindow => Button("前往"),
        _ when mission.IsHandIn() || mission.IsDone() => Choice("提交") ?? TowardsRegistrar(),
        _ when mission.f_city_point is { } point =>
            Any<CityPointButton>(button => Driver.CaptionOf(button).Contains(point.f_showname) && Option.I.f_city == point.f_city)
            ?? TowardsHome(point.f_sheshi),
        _ => Confirm("天数不足") ?? NextLine() ?? Any<MuDiDIPoint>(entry => Says(entry, mission.f_showname))
            ?? Button("目的地", "出城", "离开") ?? Tab("地图"),
    };

    Clickable? TowardsRegistrar() =>
        Any<SheShiNPC>(person => Option.I.f_city == ZhuJue.I.f_suoshu && Says(person, "主簿")) ?? TowardsHome(Office);

    Clickable? TowardsHome(string facility)
    {
        if (NextLine() is { } line) return line;
        if (Option.I.f_city == ZhuJue.I.f_suoshu) return Any<SheShiButton>(door => door.SheShiName == facility) ?? Button("离开") ?? Tab("地图");
        return ToCity(ZhuJue.I.f_suoshu);
    }

    static bool Says(Node node, string words) => node.ActiveDescendants().OfType<Text>().Any(text => text.PlainText.Contains(words));

    Clickable? Choice(string beginning) =>
        Any<Button>(button => button.Ancestor<GameDialogue>() != null && Driver.CaptionOf(button).StartsWith(beginning));

    Clickable? NextLine() => GameDialogue.Running is { Choices.Count: 0 } ? Button("继续") : null;
}
