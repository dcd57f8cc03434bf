namespace Fenggu.Tools;

sealed partial class MapToDB
{
    /// <summary>Traces every road that leaves a city. A road that leads nowhere leaves a leg without an end.</summary>
    public static void CreateCityPath()
    {
        DeleteAll(M_CityPath.All);
        foreach (var city in M_G_City.All)
            foreach (var exit in ExitsOf(city))
            {
                var first = exit.f_endpoint!;
                Log.Info("1:" + LogText(first.f_v2xy));
                FindNextPath(NewLeg(city, exit.f_startpoint!.f_v2xy, [first.f_v2xy]), first);
            }
    }

    /// <summary>The first way on from a cell carries the leg on; every further one starts a leg that repeats the road so far.</summary>
    public static void FindNextPath(M_CityPath cityPath, M_MapTile tile)
    {
        var soFar = cityPath.f_path.ToList();
        var ways = 0;
        foreach (var side in tile.f_neighbors.Where(side => LeadsOn(cityPath, side)))
        {
            ways++;
            var leg = ways == 1 ? cityPath : NewLeg(cityPath.f_startpoint!, cityPath.f_citystartpoint, [.. soFar]);
            var next = side.f_endpoint!;
            if (side.f_type == TileNeighborType.city) EndLeg(leg, next.f_v2xy);
            else ExtendLeg(leg, next);
        }
    }

    static bool LeadsOn(M_CityPath leg, M_MapSubTile side) => side.f_type switch
    {
        TileNeighborType.city => !leg.f_startpoint!.Claims(side.f_endpoint!.f_v2xy),
        TileNeighborType.road => !leg.f_path.Contains(side.f_endpoint!.f_v2xy),
        _ => false,
    };

    static void ExtendLeg(M_CityPath leg, M_MapTile next)
    {
        leg.f_path.Add(next.f_v2xy);
        Log.Info("2:" + LogText(next.f_v2xy));
        FindNextPath(leg, next);
    }

    static void EndLeg(M_CityPath leg, Vector2 cityCell)
    {
        leg.f_cityendpoint = cityCell;
        leg.f_endpoint = M_G_City.At(cityCell);
        Log.Info("3:" + LogText(cityCell));
    }

    static IEnumerable<M_MapSubTile> ExitsOf(M_G_City city) =>
        city.Cells.Select(M_MapTile.At).Where(cell => cell?.f_tile_type == TileType.大地图_城)
            .SelectMany(cell => cell!.f_neighbors).Where(side => side.f_type == TileNeighborType.road);

    static M_CityPath NewLeg(M_G_City start, Vector2 cityCell, List<Vector2> path)
    {
        var leg = M_CityPath.NewEntity();
        leg.f_name = ID.create();
        leg.f_startpoint = start;
        leg.f_citystartpoint = cityCell;
        leg.f_path = path;
        return leg;
    }

    static string LogText(Vector2 position) => FormattableString.Invariant($"({position.X:0.0}, {position.Y:0.0})");
}
