namespace Fenggu.Game;

/// <summary>
/// 大地图 path search: short trips off the roads go cell by cell, all others are put together from the known roads.
/// It only reads the grid and keeps its working state to itself, so searches may run side by side on any thread.
/// </summary>
public sealed partial class BigMapMove
{
    const float CrossCountryBelow = 30;
    const int MostCrossCountryPoints = 28;

    M_G_City? startCity, endCity;

    public static MapPath findPath(Vector2 startpoint, Vector2 endpoint) => new BigMapMove().findPath2(startpoint, endpoint);

    public static float GetDistance(Vector2 vector1, Vector2 vector2) => Math.Abs(vector1.X - vector2.X) + Math.Abs(vector1.Y - vector2.Y);

    public MapPath findPath2(Vector2 startpoint, Vector2 endpoint)
    {
        var startTile = TileFacing(startpoint, endpoint, out startCity);
        var endTile = TileFacing(endpoint, startpoint, out endCity);
        if (startTile == null || endTile == null) return new([], startpoint);

        var isShortAndOffRoad = (IsOpen(startTile) || IsOpen(endTile)) && GetDistance(startpoint, endpoint) < CrossCountryBelow;
        var direct = isShortAndOffRoad && CrossCountry(startTile, endTile) is { } cells ? new MapPath(cells, startpoint) : null;
        if (direct?.path.Count <= MostCrossCountryPoints) return direct;

        var byRoad = MapPath.GetBestPath(RoadCandidates(startTile, endTile), startpoint);
        if (direct != null) byRoad.weight = Math.Min(byRoad.weight, direct.weight);
        return byRoad;
    }

    static bool IsOpen(M_MapTile tile) => tile.f_tile_type == TileType.大地图_其他;

    /// <summary>The cell at a point; in a city, that one of its four which is nearest to the other end of the trip.</summary>
    static M_MapTile? TileFacing(Vector2 point, Vector2 otherEnd, out M_G_City? city)
    {
        var tile = M_MapTile.At(point);
        city = tile?.f_tile_type == TileType.大地图_城 ? M_G_City.At(point) : null;
        return city == null ? tile : M_MapTile.At(city.Cells.Prepend(point).MinBy(cell => GetDistance(cell, otherEnd)));
    }

    /// <summary>Breadth first, every step counting the same.</summary>
    List<Vector2>? CrossCountry(M_MapTile start, M_MapTile end)
    {
        Dictionary<M_MapTile, M_MapTile> parents = new() { [start] = start };
        Queue<M_MapTile> frontier = new([start]);
        while (frontier.TryDequeue(out var tile))
        {
            foreach (var side in tile.f_neighbors)
            {
                if (side.f_endpoint is not { } next || !parents.TryAdd(next, tile)) continue;
                if (next == end) return Retrace(parents, start, end);
                frontier.Enqueue(next);
            }
        }
        return null;
    }

    List<Vector2> Retrace(Dictionary<M_MapTile, M_MapTile> parents, M_MapTile start, M_MapTile end)
    {
        List<Vector2> countPath = endCity == null ? [] : [endCity.Centre()];
        for (var tile = end; tile != start; tile = parents[tile]) countPath.Add(tile.f_v2xy);
        if (startCity != null) countPath.Add(start.f_v2xy);
        countPath.Reverse();
        return countPath;
    }
}
