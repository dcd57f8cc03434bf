namespace Fenggu.Game;

/// <summary>The cells that an army can get to with its action points, and the best way to each.</summary>
public sealed class Reach
{
    readonly Dictionary<BattleCell, (BattleCell From, int PointsLeft)> best = [];
    readonly BattleCell start;

    public Reach(BattleGrid grid, Army army)
    {
        start = army.Cell;
        for (List<BattleCell> frontier = [start]; frontier.Count > 0;)
        {
            List<BattleCell> next = [];
            foreach (var from in frontier)
                foreach (var step in grid[from].f_neighbors)
                {
                    if (step.f_endpoint is null || step.f_type == BattleGroundTileType.障碍) continue;
                    var to = BattleCell.Of(step.f_endpoint);
                    if (to == start || grid.ContainArmy(to, army)) continue;
                    var left = (from == start ? army.XingDongLi : best[from].PointsLeft) - grid.GetXingDongCost(step, army);
                    if (left < best.GetValueOrDefault(to).PointsLeft) continue;
                    best[to] = (from, left);
                    if (!next.Contains(to)) next.Add(to);
                }
            frontier = next;
        }
    }

    /// <summary>Without the cell it stands on.</summary>
    public IEnumerable<BattleCell> Cells => BattleCell.All.Where(Contains);

    public bool Contains(BattleCell cell) => best.ContainsKey(cell);

    /// <summary>Every cell to walk through, the goal last; empty for the cell it stands on.</summary>
    public List<BattleCell> PathTo(BattleCell goal)
    {
        List<BattleCell> path = [];
        for (var cell = goal; cell != start; cell = best[cell].From) path.Insert(0, cell);
        return path;
    }
}
