namespace Fenggu.Game;

/// <summary>An order of the faction's, which no city offers: it can't fail, and is paid in gold.</summary>
public abstract class OrderRunner<T> : MissionRunner<T> where T : class, new()
{
    const int Gold = 200;

    public override int GetCityMissionPercent(M_S_City city, M_G_Mission mission) => throw NoCityMission();

    public override void SetMapPoint() => throw NoCityMission();

    public override void Create(M_S_City city, M_G_Mission mission) => throw NoCityMission();

    public virtual M_S_Mission Create(M_G_Mission mission)
    {
        var isChained = mission.f_liansuo != "";
        Init(MissionPlus.NewMission(mission, isChained ? ChainedTitle(mission) : mission.f_name));
        _Mission.f_map_point = NewPoint(mission.f_name);
        _Mission.f_map_point.f_lastday = mission.f_lastday;
        _Mission.f_reward = _Plus.GetReward(isChained, _Mission.f_random);
        return _Mission;
    }

    public override MissionInfo Info() => new() { day = Template.f_lastday, helpQty = _Plus.GetHelpQty() };

    public void Finish()
    {
        Option.DayPass(Template.f_lastday, DaySeconds);
        ZhuJue.f_gold += Gold;
        Complete(isDeleteMission: true);
        DB.Save();
        GameResult.ShowResult("破坏城墙", "耐久度下降500。");
    }

    static NotSupportedException NoCityMission() => new($"{typeof(T).Name} runs no city missions.");

    static string ChainedTitle(M_G_Mission mission) => ZhuJue.City?.f_fangzhen switch
    {
        FangZhen.充实内政 => "内·" + mission.f_name,
        FangZhen.充实军备 => "军·" + mission.f_name,
        _ => "",
    };
}

/// <summary>目标任务: an order that is carried out on the spot.</summary>
public sealed class MuBiaoMission : OrderRunner<MuBiaoMission>
{
    protected override string OpeningKey => MissionTalk.FinishKey;

    protected override void Begin() => Finish();
}

/// <summary>跑腿任务: an order that is carried out in another city, on entering it.</summary>
public sealed class PaoTuiMission : OrderRunner<PaoTuiMission>
{
    const int RoutesBelow = 31;

    protected override string OpeningKey => MissionTalk.StartKey;

    public static string RandomCity() =>
        RandomA.One(M_CityBestPath.FindEntities(route => route.f_length < RoutesBelow)).f_endpoint.f_name;

    public override M_S_Mission Create(M_G_Mission mission)
    {
        base.Create(mission).f_param_str = [RandomCity()];
        return _Mission;
    }

    public void StartPaoTui() => CamaraManager.GoOnErrand(_Mission.f_param_str[0], Later(PaoTuiBack));

    public void PaoTuiBack() => TalkAfterwards(isWin: true, Finish);

    protected override void Begin() => StartPaoTui();
}
