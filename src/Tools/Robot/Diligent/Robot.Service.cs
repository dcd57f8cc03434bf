namespace Fenggu.Tools;

// The diligent robot's work for its lord while it is an officer: the missions that promise most.
sealed partial class Robot
{
    const int Rested = 100, FreshEnough = 90;

    /// <summary>His hopes of a plain success and of the best one, by what the board says of a mission.</summary>
    static readonly (float Plain, float Best)[] Hopes = [(0.4f, 0), (0.6f, 0.1f), (0.35f, 0.5f), (0.2f, 0.8f)];

    void Serve()
    {
        if (WuGuanManager.IsOpen(WuGuanManager._募兵) && ZhuJue.I.GetBuQus().Count == 0 && IsFit()) RaiseTroops();
        while (Option.I.f_zhengling > 0 && IsFit() && CanWork && BestMission() is { } mission)
        {
            Take(mission);
            if (GameMissionII.Taken != mission) return;
            Story.NoteMission();
            if (mission.Blueprint() is { } blueprint && IsFit()) ForgeToOrder(blueprint);
            ComeFree();
            if (mission.Blueprint() is { } ordered && MissionGoods.Products(ordered) is []) return;
            while (GameMissionII.Taken == mission && IsFit(Rested)) CarryOut(mission);
            if (IsLiving) RefillTroops();
        }
    }

    static M_S_MissionII? BestMission()
    {
        static bool IsFeasible(M_S_MissionII mission) => LingQuMissionWindow.Shortage(mission) == null
            && (mission.Material() is not { } material || CangKu.GetCaiLiaoQty(material.f_name) >= mission.f_param_int[0])
            && (mission.Blueprint() is not { } blueprint || Mansion.LevelOf(Workshop.Name) > 0 && blueprint.f_day < DaysLeft);
        return MissionOffice.Offers.Where(IsFeasible).MaxBy(ExpectedPay);
    }

    /// <summary>A mission of the lowest level cannot fail.</summary>
    static float ExpectedPay(M_S_MissionII mission)
    {
        var info = GameMissionII.GetMissionInfo(mission);
        var (least, most) = info.pay;
        if (mission.Material() is { } material)
            return least * Math.Min(2f, (float)CangKu.GetCaiLiaoQty(material.f_name) / mission.f_param_int[0]);
        if (mission.Blueprint() is { } blueprint) return least + Workshop.FinePercent(blueprint.f_rare) / 100f * (most - least);
        var (plain, best) = Hopes[(int)(info.difficult ?? MissionDifficult.游刃有余)];
        return mission.f_mission.f_level == MissionLevel.下级 ? least + best * (most - least) : plain * least + best * most;
    }

    void Take(M_S_MissionII wanted) => Pursue($"take {wanted.f_showname}", () => !CanWork || GameMissionII.Taken != null, () =>
    {
        if (GameWindow.Top is not LingQuMissionWindow board) return Choice("领取任务") ?? TowardsRegistrar();
        if (board.isCurrent(wanted.f_name)) return Button("领取");
        return Seek<LingQuMissionOption>(row => row.Mission == wanted) ?? Button($"{wanted.f_mission.f_level}");
    });

    void CarryOut(M_S_MissionII mission)
    {
        bool IsWeary() => GameWindow.Top is MissionPrepareWindow && ZhuJue.f_tili < FreshEnough && DaysLeft > XiuXiWindow.Days;
        bool IsOver() => GameMissionII.Taken != mission || IsWeary() || !CanWork && GameDialogue.Running == null && Tab("地图") != null;
        Pursue($"carry out {mission.f_showname}", IsOver, () => GameWindow.Top switch
        {
            MissionWuJiangSelectWindow => TowardsParty(mission),
            TiJiaoCaiLiaoWindow when TryClick(() => Button("最大")) => Button("确定"),
            _ => Button("汇报任务") ?? TowardsEndOf(mission),
        });
    }

    Clickable? TowardsParty(M_S_MissionII mission) => MissionCompanions.Available()
        .OrderByDescending(person => person.f_r_junshi + person.f_r_wuyi).Take(mission.f_mission.f_duiyouqty)
        .FirstOrDefault(person => !person.f_isselected) is { } next ? Row(next) : Button("确定");
}
