using static Fenggu.Game.AttackType;

namespace Fenggu.Game;

/// <summary>One thing an army may do in its turn: where it ends its move, and the army and wall it then strikes, if any.</summary>
public sealed record ActionSelection(BattleCell movePos, Army? targetArmy = null, Army? cityArmy = null, AttackType attackType = 待命)
{
    /// <summary>Whom the blow is aimed at.</summary>
    public Army? Struck => targetArmy ?? cityArmy;
}

/// <summary>The computer's choice for one army: the first of all its possible actions by a strict order, without any chance.</summary>
public sealed class Tactics(BattleGrid grid, Army army, List<BattleShengLiTiaoJian> victories)
{
    const float WeakenedBelow = 0.15f;
    const int FirstDefendersRow = 5;

    static readonly AttackType[] Archery = [弓箭, 近战, 待命], Melee = [近战, 弓箭, 待命], Weakened = [弓箭, 待命, 近战];

    readonly AttackType[] liked = GetArmyLikeAttackTypeList(army, grid[army.Cell].f_tile_type);
    readonly Army? mainCity = grid.MainCity;

    /// <summary>The wall that a defender makes for: the main city, else a standing outwork, unless somebody else mans it.</summary>
    readonly Army? post = new[] { grid.MainCity, grid.StandingOutwork }
        .FirstOrDefault(wall => wall != null && (grid.CellToArmy(wall.Cell) ?? army) == army);

    readonly Army? weakest = grid._Armies.Where(other => other.IsAlive && other.Opposes(army))
        .OrderBy(other => other.ShiBing).ThenBy(other => other.Cell.GetDistance(army.Cell)).FirstOrDefault();

    public static AttackType[] GetArmyLikeAttackTypeList(Army army, BattleGroundTileType terrain)
    {
        if (army.MaxShiBing * WeakenedBelow > army.ShiBing) return Weakened;
        var shoots = (army.ZhenXing, terrain) switch
        {
            (ZhenXing.雁形阵, _) => true,
            (ZhenXing.锥形阵 or ZhenXing.箕形阵, _) => false,
            (_, BattleGroundTileType.主城 or BattleGroundTileType.支城) => army.Sht_City >= army.Att_City,
            (_, BattleGroundTileType.水) => army.Sht_Water >= army.Att_Water,
            _ => army.Sht_Ground >= army.Att_Ground,
        };
        return shoots ? Archery : Melee;
    }

    /// <summary>Of equally good actions the first is taken, so an army stays where moving gains nothing.</summary>
    public ActionSelection Choose(Reach reach)
    {
        var compare = GetComparison();
        return reach.Cells.Prepend(army.Cell)
            .SelectMany(cell => grid.AttacksFrom(cell, army).Prepend(new(cell)))
            .Aggregate((best, next) => compare(next, best) < 0 ? next : best);
    }

    Comparison<ActionSelection> GetComparison()
    {
        var isEnemy = army.armyType == ArmyType.敌军;
        if (victories.Contains(BattleShengLiTiaoJian.攻陷)) return isEnemy ? DefenderComparison : AttackerComparison;
        if (victories.Contains(BattleShengLiTiaoJian.坚守)) return isEnemy ? AttackerComparison : DefenderComparison;
        return victories.Contains(BattleShengLiTiaoJian.全歼) ? XiaoMieComparison : AttackerComparison;
    }

    int AttackerComparison(ActionSelection a, ActionSelection b) => ByRank(a, b, action => (
        !Storms(action, BattleGrid.MainCityName), !Storms(action, BattleGrid.OutworkName), Liking(action),
        action is not { targetArmy: not null, cityArmy: null }, Prey(action), action.targetArmy is null ? Advance(action) : default));

    int DefenderComparison(ActionSelection a, ActionSelection b) => ByRank(a, b, action => (
        post?.Cell.GetDistance(action.movePos) ?? 0, action.movePos.Y < FirstDefendersRow, Liking(action), Prey(action), Effort(action)));

    int XiaoMieComparison(ActionSelection a, ActionSelection b) => ByRank(a, b, action => (
        Liking(action), Prey(action), action.targetArmy is null ? weakest?.Cell.GetDistance(action.movePos) ?? 0 : 0));

    /// <summary>The smaller rank comes first, and false is smaller than true.</summary>
    static int ByRank<T>(ActionSelection a, ActionSelection b, Func<ActionSelection, T> rank) where T : IComparable<T> =>
        rank(a).CompareTo(rank(b));

    static bool Storms(ActionSelection action, string wall) => action.targetArmy is null && action.cityArmy?.armyName == wall;

    /// <summary>The weakest target first, no target last.</summary>
    static int Prey(ActionSelection action) => action.targetArmy?.ShiBing ?? int.MaxValue;

    int Liking(ActionSelection action) => Array.IndexOf(liked, action.attackType);

    (int, int) Advance(ActionSelection action) =>
        mainCity is null ? Effort(action) : (mainCity.Cell.GetDistance(action.movePos), Math.Abs(mainCity.Cell.Y - action.movePos.Y));

    (int, int) Effort(ActionSelection action) => (army.Cell.GetDistance(action.movePos), Math.Abs(army.Cell.X - action.movePos.X));
}
