namespace Fenggu.Game;

/// <summary>A battle in open country, five armies a side at most: the player's and his companions' against those made up for it.</summary>
public sealed class Skirmish
{
    public const int Places = 5;
    const int OwnRow = 0, FoesRow = 8;

    static readonly int[] FoesColumns = [2, 1, 3, 0, 4], OwnColumns = [2, 3, 1, 0, 4];

    static readonly BattleGroundType[] Grounds =
        [BattleGroundType.野一般, BattleGroundType.野平原, BattleGroundType.野水战, BattleGroundType.野密林];

    readonly TempField field;

    /// <param name="ground">Any open country when none is named.</param>
    public Skirmish(M_S_MapPoint point, BattleGroundType? ground = null) => field = new(point, ground ?? RandomA.One(Grounds));

    public static ZhenXing RandomZhenXing() => RandomA.One(Enum.GetValues<ZhenXing>());

    /// <summary>An army of soldiers who exist only on this field, of any troop type of a level.</summary>
    public void AddFoe(int place, M_S_WuJiang leader, int soldiers, int troopLevel, int morale = 100)
    {
        var formation = RandomZhenXing();
        if (RandomA.Pick(M_G_BingZhong.FindEntities(type => type.f_lv == troopLevel)) is { } troops)
            field.AddArmy(ArmyType.敌军, isAttacker: false, leader, formation, troops, soldiers, (FoesColumns[place], FoesRow), morale);
    }

    /// <summary>The player, or a companion, with his own units.</summary>
    public void AddOwn(int place, M_S_WuJiang leader, ZhenXing formation) =>
        field.AddRetinue(leader, formation, (OwnColumns[place], OwnRow));

    /// <summary>The side that destroys the other wins; when the rounds are over, the player has lost.</summary>
    public void Begin(int rounds, Action<FightOutcome> then) =>
        SideTrip.Battle(field.Point, rounds, [BattleShengLiTiaoJian.全歼], then);
}
