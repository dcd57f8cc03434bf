namespace Fenggu.Game;

/// <summary>Work that keeps the peace, so that the city prospers.</summary>
public abstract class PeaceWork(Talent talent, int weight = 80, int importance = 60) : MissionWork(talent, importance)
{
    public override int GetCityMissionPercent(M_S_City city) => weight;

    protected override string Effect(Attempt attempt)
    {
        var gain = Talent.IsFought ? attempt.Amount : Math.Max(1, attempt.Amount);
        attempt.City.f_fanrongdu += gain;
        return Report(attempt.City, "繁荣度增加了", gain);
    }
}

/// <summary>治安: walks the rounds.</summary>
public sealed class Msn_ZhiAn() : PeaceWork(new(MissionAttr.内政, "警备"), weight: 70, importance: 50);

/// <summary>驱逐: argues a troublemaker out of town.</summary>
public sealed class Msn_QuZhu() : PeaceWork(new(MissionAttr.文才))
{
    protected override List<int> Levels(M_S_City city, M_G_Mission template) => [GradeLevel(city, template)];

    protected override string Waiting(M_S_Mission mission) => $"与{OpponentName(mission)}辩论中...";
}

/// <summary>抓拿: arrests a criminal.</summary>
public sealed class Msn_ZhuaNa() : PeaceWork(new(MissionAttr.武艺))
{
    protected override List<int> Levels(M_S_City city, M_G_Mission template) => [GradeLevel(city, template)];

    protected override string Waiting(M_S_Mission mission) => $"与{OpponentName(mission)}搏斗中...";
}

/// <summary>剿灭: wipes out a band. The player's grade decides who they are, his drill hall how many.</summary>
public sealed class Msn_JIaoMie() : PeaceWork(new(MissionAttr.军事))
{
    /// <summary>Where each of the template's bands lives.</summary>
    static readonly BattleGroundType[][] Haunts =
        [[BattleGroundType.野一般, BattleGroundType.野平原], [BattleGroundType.野密林], [BattleGroundType.野水战]];

    public override void PrepareBattle(M_S_Mission mission)
    {
        if (!MissionBattle.IsMustered(mission))
        {
            var chief = M_S_WuJiang.Require(OpponentName(mission));
            chief.f_r_junshi = mission.f_mission.f_nenglivalue[0];
            MissionBattle.Muster(mission, RandomA.Pick(Haunts[mission.f_param_int[0]]), chief, OpponentName(mission));
        }
        MissionBattle.Fill(mission, Level(mission));
    }

    protected override List<int> Levels(M_S_City city, M_G_Mission template) =>
        [city == ZhuJue.City ? GradeLevel(city, template) : 0, MissionBattle.LevelIn(city)];

    protected override string Waiting(M_S_Mission mission) => $"与{OpponentName(mission)}交战中...";
}
