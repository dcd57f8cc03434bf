namespace Fenggu.Tools;

// Faction missions: taken from the registrar, played where they lie, and reported.
public sealed partial class Robot
{
    const string Office = "官署";

    /// <summary>The templates of the missions it has set out to take.</summary>
    public HashSet<string> MissionsTried { get; } = [];

    static bool CanWork => !IsOutOfTime && !ZhuJue.f_isshengbing && ZhuJue.I.f_shenfen.isNormal();

    [Errand(Weight = 4)]
    void DoMission()
    {
        if (!IsOutOfTime && ZhuJue.f_tili < 70) Rest();
        if (!CanWork) return;
        if (GameMissionII.Taken == null) TakeMission();
        if (!CanWork || GameMissionII.Taken is not { } mission) return;
        mission.CheckGoods();
        var isFeasible = mission.IsHandIn() ? mission.f_isfinish : mission.f_iscurrent || LingQuMissionWindow.Shortage(mission) == null;
        bool IsOver() => !CanWork || GameMissionII.Taken != mission;
        if (!isFeasible) Pursue("give a mission up", IsOver, () => Confirm("放弃任务") ?? Choice("放弃任务") ?? TowardsRegistrar());
        else Pursue($"carry out {mission.f_showname}", IsOver, () => Button("汇报任务") ?? TowardsEndOf(mission));
    }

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

    /// <summary>It prefers kinds of mission that it hasn't tried.</summary>
    void TakeMission()
    {
        var open = MissionOffice.Offers.FindAll(offer => LingQuMissionWindow.Shortage(offer) == null);
        if (Option.I.f_zhengling < 1 || open.OrderBy(_ => dice.Next()).MinBy(offer => MissionsTried.Contains(offer.f_mission!.f_name)) is not { } wanted)
            return;
        MissionsTried.Add(wanted.f_mission!.f_name);
        Pursue($"take {wanted.f_showname}", () => !CanWork || wanted.IsDeleted || GameMissionII.Taken != null, () =>
        {
            if (GameWindow.Top is not LingQuMissionWindow board) return Choice("领取任务") ?? TowardsRegistrar();
            if (board.isCurrent(wanted.f_name)) return Button("领取");
            if (Any<LingQuMissionOption>(row => row.Mission!.f_mission!.f_level == wanted.f_mission.f_level) is not { } row)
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
        if (GameWindow.Top is ZsCityWindow) return Button("前往");
        return Any<SuoLuoCity>(city => city.CityName == ZhuJue.I.f_suoshu) ?? Button("目的地", "出城", "离开") ?? Tab("地图");
    }

    static bool Says(Node node, string words) => node.ActiveDescendants().OfType<Text>().Any(text => text.PlainText.Contains(words));

    Clickable? Choice(string beginning) =>
        Any<Button>(button => button.Ancestor<GameDialogue>() != null && Driver.CaptionOf(button).StartsWith(beginning));

    Clickable? NextLine() => GameDialogue.Running is { Choices.Count: 0 } ? Button("继续") : null;
}
