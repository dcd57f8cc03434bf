namespace Fenggu.Game;

/// <summary>Where a new marker may stand on the map: on open land in a ring round a city, clear of all cities and other markers.</summary>
public static class FreePlaces
{
    const int FromCities = 3, FromBattlefields = 3, FromMarkers = 2;

    /// <summary>None when the ring is full.</summary>
    /// <param name="besideMissions">Whether the markers of missions are no obstacle.</param>
    public static Vector2? Draw(M_G_City city, int nearest, int farthest, bool besideMissions = false)
    {
        var markers = M_S_MapPoint.FindEntities(marker => !besideMissions || marker.f_type != MapPointType.任务);
        bool IsFree(Vector2 cell) => IsInRing(city, nearest, farthest, cell) && IsClearOf(markers, cell) && IsClearOf(M_G_City.All, cell);
        return RandomA.Pick(M_MapTile.FindEntities(tile => tile.f_tile_type == TileType.大地图_其他 && IsFree(tile.f_v2xy)))?.f_v2xy;
    }

    public static bool IsInRing(M_G_City city, int nearest, int farthest, Vector2 cell)
    {
        var distance = city.DistanceTo(cell);
        return distance >= nearest && distance <= farthest;
    }

    public static bool IsClearOf(IEnumerable<M_G_City> cities, Vector2 cell) => cities.All(city => city.DistanceTo(cell) >= FromCities);

    public static bool IsClearOf(IEnumerable<M_S_MapPoint> markers, Vector2 cell) => markers.All(marker =>
        Vector2.Distance(marker.f_pos, cell) > (marker.f_type == MapPointType.战场 ? FromBattlefields : FromMarkers));
}
