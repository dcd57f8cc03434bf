namespace Fenggu.Game;

// Routes by road: from either end of the trip to a junction, and between the junctions along one leg or from city to city.
public sealed partial class BigMapMove
{
    static readonly Vector2[] Gates = [new(0, 0), new(1, 0), new(0, 1), new(1, 1)];

    /// <summary>A way between an end of the trip and a junction, which is a road cell or a city.</summary>
    sealed record PathOption(List<Vector2> path, M_MapTile? midPoint = null, M_G_City? midCity = null);

    /// <summary>Steps on to a cell of the same city; a diagonal step becomes two straight ones.</summary>
    public static void AddMiddle(List<Vector2> path, Vector2 lastPoint, Vector2 nextPoint)
    {
        var steps = GetDistance(Vector2.Truncate(lastPoint), Vector2.Truncate(nextPoint));
        if (steps == 2) path.Add(new(lastPoint.X, nextPoint.Y));
        if (steps > 0) path.Add(nextPoint);
    }

    List<List<Vector2>> RoadCandidates(M_MapTile start, M_MapTile end)
    {
        var starts = startCity == null
            ? WaysOut(start)
            : [.. Gates.Select(gate => new PathOption([startCity.f_pos + gate], midCity: startCity))];
        var ends = endCity == null
            ? WaysOut(end).ConvertAll(way => way with { path = [.. Enumerable.Reverse(way.path), end.f_v2xy] })
            : [.. Gates.Select(gate => new PathOption([endCity.f_pos + gate, endCity.Centre()], midCity: endCity))];

        List<List<Vector2>> Joined(Func<PathOption, PathOption, List<Vector2>?> join) =>
            [.. starts.SelectMany(first => ends.Select(last => join(first, last))).OfType<List<Vector2>>()];

        return Joined(AlongOneLeg) is { Count: > 0 } onOneRoad ? onOneRoad : Joined(ThroughCities);
    }

    /// <summary>From a cell outside the cities onto the nearest roads, and along them to the cities at their ends.</summary>
    static List<PathOption> WaysOut(M_MapTile tile) => IsOpen(tile)
        ? [.. M_NearestRoad.By_startpoint(tile).SelectMany(way => WaysFrom(way.f_endpoint!, way.f_path))]
        : [.. WaysFrom(tile, [])];

    static IEnumerable<PathOption> WaysFrom(M_MapTile junction, List<Vector2> approach)
    {
        if (junction.f_tile_type == TileType.大地图_城) yield return new(approach, midCity: M_G_City.At(junction.f_v2xy));
        if (junction.f_tile_type != TileType.大地图_路) yield break;
        yield return new(approach, midPoint: junction);
        foreach (var leg in M_CityPath.All)
        {
            var place = leg.f_path.IndexOf(junction.f_v2xy);
            if (place >= 0) yield return new([.. approach, .. leg.f_path[(place + 1)..], leg.f_cityendpoint], midCity: leg.f_endpoint);
        }
    }

    static List<Vector2>? AlongOneLeg(PathOption first, PathOption last)
    {
        if (first.midPoint == null || last.midPoint == null) return null;
        foreach (var leg in M_CityPath.All)
        {
            var on = leg.f_path.IndexOf(first.midPoint.f_v2xy);
            var off = leg.f_path.IndexOf(last.midPoint.f_v2xy);
            if (on >= 0 && off >= on) return [.. first.path, .. leg.f_path.Take(off).Skip(on + 1), .. last.path];
        }
        return null;
    }

    static List<Vector2>? ThroughCities(PathOption first, PathOption last)
    {
        if (first.midCity == null || last.midCity == null) return null;
        var legs = first.midCity == last.midCity ? [] : M_CityBestPath.Between(first.midCity, last.midCity)?.f_path;
        if (legs == null) return null;
        List<Vector2> route = [.. first.path];
        foreach (var leg in legs)
        {
            AddMiddle(route, route[^1], leg.f_citystartpoint);
            route.AddRange([.. leg.f_path, leg.f_cityendpoint]);
        }
        AddMiddle(route, route[^1], last.path[0]);
        return [.. route, .. last.path.Skip(1)];
    }
}
