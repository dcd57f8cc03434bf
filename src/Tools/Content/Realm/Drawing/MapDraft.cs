using System.Text;

namespace Fenggu.Tools;

/// <summary>Draws the cells of the world map from the geography, the cities and the roads' waypoints.</summary>
sealed class MapDraft
{
    /// <summary>Open ground further than this from every road is left out: nothing is ever placed there.</summary>
    const int Reach = 10;

    readonly Geography land;
    readonly Dictionary<Vector2, char> signs;

    public MapDraft(Geography land, IEnumerable<M_G_City> cities)
    {
        this.land = land;
        signs = WorldLayout.Positions.ToDictionary(cell => cell, cell => Ground(Geography.CentreOf(cell)));
        foreach (var cell in cities.SelectMany(city => city.Cells)) signs[cell] = WorldLayout.City;
    }

    /// <summary>Lays a road that shares no cell with another. False when there is no way.</summary>
    public bool Lay(Road road)
    {
        var guide = new Curve([road.From.f_pos + Vector2.One, .. road.Via, road.To.f_pos + Vector2.One]);
        if (FindWay(road, guide) is not { } way) return false;
        for (var i = 1; i < way.Count - 1; i++) signs[way[i]] = WorldLayout.RoadPiece(way[i - 1] - way[i], way[i + 1] - way[i]);
        return true;
    }

    /// <summary>The text of the layout file.</summary>
    public string Finish()
    {
        var reached = WithinReach();
        var text = new StringBuilder("# Drawn by ./dev draw-map from geography.txt, M_G_City.csv and roads.csv. The top line is y = 95.\n")
            .Append("# ■ city   ─│┘ road   · open ground   ~ water   ^ mountains and wilds\n");
        for (var y = WorldLayout.Height - 1; y >= 0; y--)
        {
            var row = Enumerable.Range(0, WorldLayout.Width).Select(x => new Vector2(x, y));
            text.AppendJoin("",
                row.Select(cell => signs[cell] == WorldLayout.Open && !reached.Contains(cell) ? TileLayout.Wild : signs[cell]));
            text.Append('\n');
        }
        return text.ToString();
    }

    char Ground(Vector2 point) =>
        land.IsSeaOrLake(point) || land.NeedsFerry(point) ? TileLayout.Water : land.IsWild(point) ? TileLayout.Wild : WorldLayout.Open;

    /// <summary>The cheapest way, from a cell of the one city to a cell of the other.</summary>
    List<Vector2>? FindWay(Road road, Curve guide)
    {
        var cameFrom = new Dictionary<Vector2, Vector2?>();
        var open = new PriorityQueue<(Vector2 Cell, Vector2? From), float>(road.From.Cells.Select(cell => ((cell, (Vector2?)null), 0f)));
        while (open.TryDequeue(out var step, out var cost))
        {
            if (!cameFrom.TryAdd(step.Cell, step.From)) continue;
            if (road.To.Cells.Contains(step.Cell)) return Trace(step.Cell, cameFrom);
            foreach (var next in Around(step.Cell))
                if (road.To.Cells.Contains(next)) open.Enqueue((next, step.Cell), cost);
                else if (!cameFrom.ContainsKey(next) && CanPave(next)) open.Enqueue((next, step.Cell), cost + CostOf(next, guide));
        }
        return null;
    }

    static List<Vector2> Trace(Vector2 end, Dictionary<Vector2, Vector2?> cameFrom)
    {
        List<Vector2> way = [end];
        while (cameFrom[way[^1]] is { } before) way.Add(before);
        return way;
    }

    bool CanPave(Vector2 cell) =>
        signs[cell] is WorldLayout.Open or TileLayout.Wild
        || (signs[cell] == TileLayout.Water && land.HasFerry(Geography.CentreOf(cell)) && !land.IsSeaOrLake(Geography.CentreOf(cell)));

    /// <summary>A road keeps to its waypoints, and a little away from other roads and from the beds of rivers.</summary>
    float CostOf(Vector2 cell, Curve guide)
    {
        var centre = Geography.CentreOf(cell);
        var astray = guide.DistanceTo(centre);
        return 1 + 6 * astray * astray + 1.5f * Around(cell).Count(IsRoad) + (land.Is(LandformKind.River, centre) ? 1 : 0);
    }

    HashSet<Vector2> WithinReach()
    {
        var reached = signs.Keys.Where(cell => IsRoad(cell) || signs[cell] == WorldLayout.City).ToHashSet();
        var frontier = reached.ToList();
        for (var steps = 0; steps < Reach; steps++)
            frontier = [.. frontier.SelectMany(Around).Where(cell => signs[cell] == WorldLayout.Open && reached.Add(cell))];
        return reached;
    }

    bool IsRoad(Vector2 cell) => WorldLayout.RoadPieces.Contains(signs[cell]);

    IEnumerable<Vector2> Around(Vector2 cell) =>
        GridCell.Directions.Select(direction => cell + direction.Offset()).Where(signs.ContainsKey);
}
