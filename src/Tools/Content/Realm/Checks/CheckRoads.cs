namespace Fenggu.Tools;

/// <summary>Every place of the world map can be reached from every other, and every road leads to a siege ground.</summary>
sealed class CheckRoads : IContentCheck
{
    /// <summary>Route lengths below which the wanted-criminal duty and the errands draw their cities.</summary>
    const int WantedReach = 50, ErrandReach = 31;

    public static IEnumerable<M_MapTile> CellsWithoutRoad() =>
        M_MapTile.All.Where(cell => cell.f_tile_type == TileType.大地图_其他 && M_NearestRoad.FirstBy_startpoint(cell) == null);

    public void Check(ContentBuild build)
    {
        foreach (var cell in CellsWithoutRoad()) build.ErrorOnMap(cell.f_v2xy, "reaches no road");
        var travelled = M_CityPath.All.SelectMany(leg => leg.f_path).ToHashSet();
        foreach (var cell in M_MapTile.All.Where(cell => cell.f_tile_type == TileType.大地图_路 && !travelled.Contains(cell.f_v2xy)))
            build.ErrorOnMap(cell.f_v2xy, "is a road that joins no cities");
        foreach (var road in Road.ReadAll(build)) Check(build, road);
        CheckRoutes(build);
    }

    static void Check(ContentBuild build, Road road)
    {
        var legs = M_CityPath.All.Count(leg => road.GroundOf(leg) != null);
        if (legs != 2) build.Error(road.Place, $"has {legs} legs on the map instead of one each way: run ./dev draw-map");
        if (!road.AtFrom.IsAroundCity() || !road.AtTo.IsAroundCity()) build.Error(road.Place, "a siege needs a battlefield with a city");
    }

    static void CheckRoutes(ContentBuild build)
    {
        foreach (var (start, end, count) in MapToDB.RouteGaps())
            build.Error(start, $"has {count} routes of at most {MapToDB.MostLegs} legs to {end.f_name}");
        foreach (var city in M_G_City.All)
            build.Expect(city, M_CityBestPath.By_startpoint(city).Any(route => route.f_length < WantedReach), "is too far from all cities");
        build.ExpectSome<M_CityBestPath>($"a route below {ErrandReach} cells", route => route.f_length < ErrandReach);
    }
}
