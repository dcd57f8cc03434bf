using static Fenggu.Game.BattleGroundTileType;

namespace Fenggu.Game;

/// <summary>The ground of a battle and who stands where on it. Fallen armies stand nowhere.</summary>
public sealed class BattleGrid
{
    public const string MainCityName = "主城", OutworkName = "支城";

    readonly Dictionary<BattleCell, M_BattleTile> tiles;

    public BattleGrid(M_S_MapPoint field)
    {
        groundType = Enum.TryParse<BattleGroundType>(field.f_param.FirstOrDefault(), out var named) ? named : BattleGroundType.野一般;
        tiles = M_BattleTile.FindEntities(tile => tile.f_ground_type == groundType).ToDictionary(BattleCell.Of);
        _Armies = M_S_Army.By_zhanchang(field).ConvertAll(row => new Army(row, groundType));
    }

    public BattleGroundType groundType { get; }

    /// <summary>Every army and wall, the fallen too.</summary>
    public List<Army> _Armies { get; }

    /// <summary>Standing or fallen.</summary>
    public Army? MainCity => _Armies.Find(army => army.IsWall && army.armyName == MainCityName);

    public Army? StandingOutwork => _Armies.Find(army => army is { IsWall: true, IsAlive: true, armyName: OutworkName });

    public M_BattleTile this[BattleCell cell] => tiles[cell];

    /// <summary>Armies are struck from one or two cells away, walls only from next to them.</summary>
    public static bool isInAttackArea(BattleCell attackerpos, Army defender) =>
        defender.IsAlive && attackerpos.GetDistance(defender.Cell) < (defender.IsWall ? 2 : 3);

    public static AttackType GetAttackType(BattleCell attacker, BattleCell defender) =>
        attacker.GetDistance(defender) == 1 ? AttackType.近战 : AttackType.弓箭;

    public Army? CellToArmy(BattleCell cell) => _Armies.Find(army => army.Cell == cell && army.IsInField);

    public Army? CellToCity(BattleCell cell) => _Armies.Find(army => army.Cell == cell && army.IsWall && army.IsAlive);

    /// <summary>The terrain that counts in a fight: a fallen city is flat ground.</summary>
    public BattleGroundTileType Footing(BattleCell cell) =>
        this[cell].f_tile_type is 主城 or 支城 && _Armies.Find(army => army.IsWall && army.Cell == cell) is { IsAlive: false }
            ? 平地
            : this[cell].f_tile_type;

    /// <summary>The armies of a side that stand next to a cell.</summary>
    public List<Army> Beside(BattleCell cell, bool isAttacker) =>
        _Armies.FindAll(army => army.IsInField && army.isAttacker == isAttacker && army.Cell.GetDistance(cell) == 1);

    /// <summary>Armies bar everybody's way, standing walls only the attackers'.</summary>
    public bool ContainArmy(BattleCell cell, Army mover) => CellToArmy(cell) != null || mover.isAttacker && CellToCity(cell) != null;

    public bool ContainEnemy(BattleCell cell, bool isAttacker) => CellToArmy(cell) is { } army && army.isAttacker != isAttacker;

    public bool NextToEnemy(BattleCell cell, bool isAttacker) =>
        this[cell].f_neighbors.Exists(step => step.f_endpoint is { } next && ContainEnemy(BattleCell.Of(next), isAttacker));

    public int GetXingDongCost(M_BattleSubTile step, Army army)
    {
        var cost = ZhenXingManager.StepCost(army.ZhenXing, step.f_type);
        if (step.f_type is 道路 or 平地 && army.Has("神速")) cost -= 2;
        if (army.Has("踏破") && NextToEnemy(BattleCell.Of(step.f_startpoint!), army.isAttacker)) cost += 5;
        return cost;
    }

    /// <summary>The attacks that an army could make from a cell, one for each cell that holds an opponent in range.</summary>
    public IEnumerable<ActionSelection> AttacksFrom(BattleCell from, Army army) => _Armies
        .Where(other => other.Opposes(army) && isInAttackArea(from, other))
        .Select(other => other.Cell).Distinct()
        .Select(cell => new ActionSelection(from, CellToArmy(cell), CellToCity(cell), GetAttackType(from, cell)));

    public ActionSelection? AttackOn(BattleCell target, BattleCell from, Army army) =>
        AttacksFrom(from, army).FirstOrDefault(attack => attack.Struck!.Cell == target);

    /// <summary>Where the player may put his armies: attackers in the first three rows, defenders on and around standing walls.</summary>
    public List<BattleCell> DeploymentCells()
    {
        const int lastAttackerRow = 2;
        var isAttacking = _Armies.Find(army => army.armyType == ArmyType.自军)?.isAttacker == true;
        bool IsByWall(BattleCell cell) =>
            _Armies.Exists(wall => wall.IsWall && wall.IsAlive && wall.Cell - cell is { X: >= -1 and <= 1, Y: >= -1 and <= 1 });
        return
        [
            .. BattleCell.All.Where(cell => this[cell].f_tile_type != 障碍 && CellToArmy(cell) is null or { armyType: ArmyType.自军 })
                .Where(cell => isAttacking ? cell.Y <= lastAttackerRow : IsByWall(cell)),
        ];
    }
}
