namespace Fenggu.Game;

/// <summary>A mission at a point of the world map, whose quiz ends in failure, success or great success.</summary>
public abstract class FieldMission : PlacedMission
{
    public const int Success = 1, GreatSuccess = 2;

    /// <summary>The soldiers the player needs to stand any chance; 0 where troops don't decide.</summary>
    public virtual int TroopStep => 0;

    protected static bool IsAtWar => Home.f_fangzhen is FangZhen.攻城略地 or FangZhen.领土守备;

    /// <summary>What a perfect run earns on top.</summary>
    protected abstract int Bonus { get; }

    protected abstract string FailureText { get; }

    /// <summary>The city near which it lies; none when there is nothing to aim at.</summary>
    protected virtual M_S_City? Target => Home;

    public override M_S_MissionII? Create(M_G_MissionII template)
    {
        if (ZhuJue.City == null || Runs(template) < 1) return null;
        var mission = NewRow(template, Runs(template));
        CreateMission(mission);
        return mission.IsDeleted ? null : mission;
    }

    public override MissionDifficult GetMissionDifficult(M_S_MissionII mission) => ByTroops(TroopStep);

    public override (int Least, int Most) GetPay(M_S_MissionII mission) =>
        (mission.f_mission.f_gongxian_min, mission.f_mission.f_gongxian_max + Bonus);

    public override MissionResultInfo GetResult(M_S_MissionII mission)
    {
        var bonus = mission.f_plus == 1 ? Bonus : 0;
        if (mission.f_result == GreatSuccess) return Result(mission, mission.f_mission.f_gongxian_max, bonus, Succeed(mission, true));
        if (mission.f_result == Success) return Result(mission, mission.f_mission.f_gongxian_min, bonus, Succeed(mission, false));
        var failure = Result(mission, 0, bonus, FailureText);
        failure.state = MissionState.失败;
        return failure;
    }

    /// <summary>Without a target or a free cell there is no mission.</summary>
    protected sealed override void CreateMission(M_S_MissionII mission)
    {
        if (Target is not { f_city: { } city } target || RandomMapPoint(city, mission.f_showname) is not { } point)
        {
            mission.Delete();
            return;
        }
        mission.f_desc = Describe(Life.MingCi($"{city.f_showname}{point.f_pos.GetFangWei(city.f_pos)}郊城外"));
        mission.f_map_point = point;
        mission.f_targetcity = target;
        mission.f_param_int = [0];
        mission.f_qas = [];
        mission.f_progress = 0;
        mission.f_currentround = 0;
        mission.f_plus = 0;
    }

    /// <summary>How often it can be done this year. A city at war has time for such work only once.</summary>
    protected virtual int Runs(M_G_MissionII template) => IsAtWar ? 1 : template.f_maxtimes;

    protected abstract string Describe(string place);

    /// <summary>Changes the world, and says how.</summary>
    protected abstract string Succeed(M_S_MissionII mission, bool isGreat);

    protected static void AddGrain(M_S_City city) => city.f_liangcao += Mathf.RoundToInt(city.LiangCaoIn() * 0.12f);

    protected static void AddFunds(M_S_City city) => city.f_zijin += Mathf.RoundToInt(city.ZiJinIn() * 0.1f);

    protected static void Train(M_S_City city, bool isGreat) => city.GetBuQus().AddExp(isGreat ? 10000 : 7000, autoUpgrade: true);
}
