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

    /// <summary>An open cell near the city, if any is free.</summary>
    public static Vector2? RandomPos(M_G_City city) => FreePlaces.Draw(city, NearestToCity, FarthestFromCity);

    public static bool IsNearCity(M_G_City city, M_MapTile tile) =>
        FreePlaces.IsInRing(city, NearestToCity, FarthestFromCity, tile.f_v2xy);

    public static bool NotNextToCity(IEnumerable<M_G_City> cities, M_MapTile tile) => FreePlaces.IsClearOf(cities, tile.f_v2xy);

    public static bool NoOtherMapPoint(IEnumerable<M_S_MapPoint> mapPoints, M_MapTile tile) => FreePlaces.IsClearOf(mapPoints, tile.f_v2xy);
}
