namespace Fenggu.Tools;

/// <summary>The layout of the world map agrees with the cities and with the geography that is painted over it.</summary>
sealed class CheckWorldLayout : IContentCheck
{
    /// <summary>Closer cities would leave no ground between them for missions and camps.</summary>
    const int CityDistance = 8;

    /// <summary>Cells for the markers near one city, which keep apart from each other.</summary>
    const int PlacesNearCity = 20;

    public void Check(ContentBuild build)
    {
        var signs = WorldLayout.Palette + TileLayout.Water + TileLayout.Wild;
        foreach (var (line, fault) in build.WorldMap().Faults(WorldLayout.Width, WorldLayout.Height, signs))
            build.Error(new Place(WorldLayout.File, line), fault);
        CheckCities(build);
        if (build.Land() is { } land) CheckGeography(build, land);
    }

    static void CheckCities(ContentBuild build)
    {
        var anchors = MapToDB.CityAnchors();
        var free = Cells(TileType.大地图_其他).Where(cell => M_G_City.All.All(city => city.DistanceTo(cell) >= 3)).ToList();
        foreach (var city in M_G_City.All)
        {
            build.Expect(city, anchors.Contains(city.f_pos), "is not on the map at its pos: run ./dev draw-map");
            build.Expect(city, free.Count(cell => city.DistanceTo(cell) is >= 4 and <= 6) >= PlacesNearCity, "lacks open ground around it");
            foreach (var other in M_G_City.All.Take(city.Index))
                build.Expect(city, Vector2.Distance(city.f_pos, other.f_pos) >= CityDistance, $"lies too close to {other.f_name}");
        }
        foreach (var cell in Cells(TileType.大地图_城).Except(M_G_City.All.SelectMany(city => city.Cells)))
            build.ErrorOnMap(cell, "is a city cell of no city");
    }

    static void CheckGeography(ContentBuild build, Geography land)
    {
        foreach (var cell in M_MapTile.All)
        {
            var centre = Geography.CentreOf(cell.f_v2xy);
            var isRoad = cell.f_tile_type == TileType.大地图_路;
            if (land.IsSeaOrLake(centre) || (land.NeedsFerry(centre) && !(isRoad && land.HasFerry(centre))))
                build.ErrorOnMap(cell.f_v2xy, "lies in the water");
            else if (!isRoad && land.IsWild(centre)) build.ErrorOnMap(cell.f_v2xy, "lies in the wilds");
        }
        var roads = Cells(TileType.大地图_路).Select(Geography.CentreOf).ToList();
        foreach (var place in land.All(LandformKind.Pass).Concat(land.All(LandformKind.Ferry)))
            if (!roads.Any(road => Vector2.Distance(road, place.Position) <= 1))
                build.Error(Geography.File, $"「{place.Name}」 lies on no road");
    }

    static IEnumerable<Vector2> Cells(TileType type) => M_MapTile.All.Where(cell => cell.f_tile_type == type).Select(cell => cell.f_v2xy);
}
