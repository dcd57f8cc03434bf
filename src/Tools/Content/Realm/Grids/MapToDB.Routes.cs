namespace Fenggu.Tools;

sealed partial class MapToDB
{
    public const int MostLegs = 14;

    /// <summary>Finds the route with the fewest road cells from every city to every other.</summary>
    public static void CreateCityBesePath()
    {
        DeleteAll(M_CityBestPath.All);
        foreach (var city in M_G_City.All) NextCityPath(city, city, [city], [], 0);
    }

    /// <summary>Tries every leg on from the city a route has reached, and searches on from the routes that this improved.</summary>
    public static void NextCityPath(M_G_City startpoint, M_G_City nextCity, List<M_G_City> cityPath, List<M_CityPath> ppaths, int length)
    {
        // A route that another branch improved meanwhile may have more legs than this branch has cities.
        if (ppaths.Count >= MostLegs) return;
        var improved = new List<M_CityBestPath>();
        foreach (var leg in M_CityPath.By_startpoint(nextCity))
            if (leg.f_endpoint is { } end && !cityPath.Contains(end))
                if (Improve(startpoint, end, [.. ppaths, leg], length + leg.f_path.Count) is { } route) improved.Add(route);
        if (cityPath.Count >= MostLegs) return;
        foreach (var route in improved)
            NextCityPath(startpoint, route.f_endpoint, [.. cityPath, route.f_endpoint], route.f_path, route.f_length);
    }

    /// <summary>Logs every pair of cities that has not exactly one route.</summary>
    public static void CheckCityBestPath()
    {
        foreach (var (start, end, count) in RouteGaps())
            Log.Warning(start == end ? $"{LogText(start.f_pos)}:{count}" : $"{LogText(start.f_pos)}/{LogText(end.f_pos)}:{count}");
    }

    public static IEnumerable<(M_G_City Start, M_G_City End, int Count)> RouteGaps() =>
        from start in M_G_City.All
        let routes = M_CityBestPath.By_startpoint(start)
        from end in M_G_City.All
        let count = routes.Count(route => route.f_endpoint == end)
        where count != (start == end ? 0 : 1)
        select (start, end, count);

    /// <summary>Stores a route unless one as short is known.</summary>
    static M_CityBestPath? Improve(M_G_City start, M_G_City end, List<M_CityPath> legs, int length)
    {
        var route = M_CityBestPath.Between(start, end);
        if (route?.f_length <= length) return null;
        route ??= NewRoute(start, end);
        route.f_path = legs;
        route.f_length = length;
        return route;
    }

    static M_CityBestPath NewRoute(M_G_City start, M_G_City end)
    {
        var route = M_CityBestPath.NewEntity();
        route.f_name = ID.create();
        route.f_startpoint = start;
        route.f_endpoint = end;
        return route;
    }
}
