namespace Fenggu.Tools;

/// <summary>Builds all tables of the world map from its layout.</summary>
sealed class BuildWorldMap : IContentStep
{
    public BuildStage Stage => BuildStage.Map;

    public void Run(ContentBuild build)
    {
        var map = new MapToDB(build.WorldMap());
        map.CreateMapTile(MapType.大地图);
        map.CreateMapSubTile(MapType.大地图);
        MapToDB.CreateCityPath();
        DropDeadEnds(build);
        SetBattlegrounds(build);
        MapToDB.CreateCityBesePath();
        MapToDB.CreateNearestRoad();
    }

    static void DropDeadEnds(ContentBuild build)
    {
        foreach (var leg in M_CityPath.FindEntities(leg => leg.f_endpoint == null))
        {
            build.ErrorOnMap(leg.f_path[^1], $"is the dead end of a road from {leg.f_startpoint.f_name}");
            leg.Delete();
        }
    }

    static void SetBattlegrounds(ContentBuild build)
    {
        var roads = Road.ReadAll(build);
        foreach (var leg in M_CityPath.All)
            if (roads.Select(road => road.GroundOf(leg)).FirstOrDefault(found => found != null) is { } ground) leg.f_battleground = ground;
            else build.Error(Road.File, $"no battlefield for the road from {leg.f_startpoint.f_name} to {leg.f_endpoint!.f_name}");
    }
}
