namespace Fenggu.Game;

/// <summary>Small services: texts and lists that may be absent, and a free place on the map near a city.</summary>
public static class Util
{
    /// <summary>The sign before a quantity.</summary>
    public const string ChengHao = "×";

    const int NearestToCity = 3, FarthestFromCity = 8;

    public static string NotNull(string? str) => str ?? "";

    public static List<T> Add<T>(List<T>? list, T value)
    {
        list ??= [];
        list.Add(value);
        return list;
    }

    public static bool Contains<T>(List<T>? list, T value) => list?.Contains(value) ?? false;

    /// <summary>An open cell near the city, clear of all cities and markers; none when the land is full.</summary>
    public static Vector2? RandomPos(M_G_City city)
    {
        var free = M_MapTile.FindEntities(tile =>
            tile.f_tile_type == TileType.大地图_其他 && IsNearCity(city, tile) && NoOtherMapPoint(M_S_MapPoint.All, tile)
            && NotNextToCity(M_G_City.All, tile));
        return RandomA.Pick(free)?.f_v2xy;
    }

    public static bool IsNearCity(M_G_City city, M_MapTile tile) =>
        city.DistanceTo(tile.f_v2xy) is >= NearestToCity and <= FarthestFromCity;

    public static bool NotNextToCity(IEnumerable<M_G_City> cities, M_MapTile tile) =>
        cities.All(city => city.DistanceTo(tile.f_v2xy) >= NearestToCity);

    public static bool NoOtherMapPoint(IEnumerable<M_S_MapPoint> mapPoints, M_MapTile tile) =>
        mapPoints.All(point => Vector2.Distance(point.f_pos, tile.f_v2xy) > (point.f_type == MapPointType.战场 ? 3 : 2));
}
