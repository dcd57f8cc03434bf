namespace Fenggu.Game;

/// <summary>The battle of an older mission: the player's soldiers against five equal armies, on the mission's map point.</summary>
static class MissionBattle
{
    const int EnemyArmies = 5, EnemyRow = 8, Rounds = 15, FullMorale = 100;

    /// <summary>敌军: the soldiers of each enemy army, by level.</summary>
    static readonly int[] _DiJunQty = [300, 1200, 2500];

    /// <summary>The room in the drill hall from which the levels 1 and 2 apply.</summary>
    static readonly int[] HallSizes = [6000, 12500];

    static readonly (int X, int Y) OwnCell = (2, 0);

    public static int EnemyTotal(int level) => EnemyArmies * _DiJunQty[level];

    /// <summary>In the player's own city the enemy grows with his drill hall.</summary>
    public static int LevelIn(M_S_City city) => city == ZhuJue.City && M_S_FuDiSheShi.GetEntity("演武堂")?.f_params_int is [var room, ..]
        ? HallSizes.Count(size => room >= size)
        : 0;

    public static bool IsMustered(M_S_Mission mission) => M_S_Army.By_zhanchang(mission.f_map_point).Count > 0;

    /// <summary>Puts the armies on the field, as yet without soldiers.</summary>
    public static void Muster(M_S_Mission mission, BattleGroundType ground, M_S_WuJiang commander, string enemyName)
    {
        var field = new TempField(mission.f_map_point!, ground);
        var footmen = M_G_BingZhong.Basic(BingZhongType.步兵)!;
        for (var column = 0; column < EnemyArmies; column++)
            field.AddArmy(ArmyType.敌军, isAttacker: false, commander, Skirmish.RandomZhenXing(), footmen, 0, (column, EnemyRow))
                .f_showname = enemyName;
        field.AddArmy(ArmyType.自军, isAttacker: true, ZhuJue.I, Option.I.f_zhujuezhenxing, footmen, 0, OwnCell);
    }

    /// <summary>Before every fight: the enemy has as many soldiers as there is work left, the player all he has now.</summary>
    public static void Fill(M_S_Mission mission, int level)
    {
        foreach (var army in M_S_Army.By_zhanchang(mission.f_map_point))
        {
            var isEnemy = army.f_armytype == ArmyType.敌军;
            Resize(army, isEnemy ? Mathf.RoundToInt((1 - mission.f_percent) * _DiJunQty[level]) : ZhuJue.I.f_bingli);
            army.f_shiqi = isEnemy ? FullMorale : ZhuJue.I.f_shiqi;
            army.f_dead = 0;
            army.f_kill = 0;
        }
        BattleManager.Init(Rounds, [BattleShengLiTiaoJian.全歼]);
    }

    /// <summary>An army fights with its unit, which must be as large as itself.</summary>
    public static void Resize(M_S_Army army, int soldiers)
    {
        army.f_binngli = soldiers;
        foreach (var unit in army.f_buqus)
        {
            unit.f_qty = soldiers;
            unit.f_maxqty = soldiers;
        }
    }
}
