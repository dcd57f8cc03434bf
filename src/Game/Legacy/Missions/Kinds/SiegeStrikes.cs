namespace Fenggu.Game;

/// <summary>奇袭: a raid on the enemy's camp, fought as a battle.</summary>
public sealed class Msn_QiXi() : SiegeWork(new(MissionAttr.军事), weight: 75, importance: 60)
{
    static readonly BattleGroundType[] Grounds = [BattleGroundType.野一般, BattleGroundType.野平原, BattleGroundType.野密林];

    /// <summary>The first opponent always leads; the level only names his armies.</summary>
    public override void PrepareBattle(M_S_Mission mission)
    {
        if (!MissionBattle.IsMustered(mission))
        {
            var ground = RandomA.Pick(Grounds);
            var leader = M_S_WuJiang.Require(mission.f_mission.f_duishous[0]);
            var command = mission.f_mission.f_cakao_nengli[Level(mission)];
            leader.f_r_junshi = RandomA.Range((int)command.X, (int)command.Y);
            MissionBattle.Muster(mission, ground, leader, OpponentName(mission));
        }
        MissionBattle.Fill(mission, Level(mission));
    }

    protected override List<int> Levels(M_S_City city, M_G_Mission template) => [MissionBattle.LevelIn(city)];

    protected override string Waiting(M_S_Mission mission) => "与敌军交战中...";

    protected override string Support(PendingSiege siege, Attempt attempt) =>
        siege.Tell($"敌方的兵力减少了{Marked(siege.CutSoldiers(attempt.Amount))}。");
}

/// <summary>行刺: an attempt on one enemy general, as he really is, fought as a duel.</summary>
public sealed class Msn_XingCi() : SiegeWork(new(MissionAttr.武艺), weight: 85, importance: 80)
{
    /// <summary>Plain generals first, and among equals the one whose 武艺 is nearer to the value.</summary>
    public static int SortDuiShou(M_S_WuJiang x, M_S_WuJiang y, int value)
    {
        (bool, int) Key(M_S_WuJiang general) => (general.f_shenfen != ShenFen.一般, Math.Abs(general.f_r_wuyi - value));
        return Key(x).CompareTo(Key(y));
    }

    public override MissionDifficult GetMissionDifficult(M_S_Mission mission) =>
        Grade(WorkingStrength(ZhuJue.I), WorkingStrength(Cast(mission)));

    public override M_S_Mission? Create(M_S_City city, M_G_Mission template)
    {
        var fittest = Comparer<M_S_WuJiang>.Create((x, y) => SortDuiShou(x, y, template.f_nenglivalue[0]));
        if (SiegeOf(city)?.Enemies.Min(fittest) is not { } target) return null;
        target.f_tili = FullStamina;
        var mission = base.Create(city, template)!;
        mission.f_param_str = [target.f_name];
        return Name(mission, "武将", target.FullName());
    }

    protected override bool IsCalledFor(M_S_City city, PendingSiege siege) =>
        city == ZhuJue.City && siege.Enemies.Count > FewGenerals && siege.Enemies.Exists(general => general.f_shenfen == ShenFen.一般);

    protected override M_S_WuJiang Cast(M_S_Mission mission) => M_S_WuJiang.Require(mission.f_param_str[0]);

    protected override float Reference(M_S_Mission mission) => Prowess.Expected(Cast(mission).f_r_wuyi);

    protected override float WorkingStrength(M_S_WuJiang person) => Talent.Strength(person, isExact: true);

    protected override string Waiting(M_S_Mission mission) => "一击不得手，继续寻找机会...";

    protected override string Support(PendingSiege siege, Attempt attempt)
    {
        var target = Cast(attempt.Mission);
        siege.Remove(target);
        target.f_isshengbing = true;
        return siege.Tell($"敌军将领{Marked(target.FullName())}重伤脱离了战场。");
    }
}
