namespace Fenggu.Game;

// Where a marker may stand: on open ground in a ring round a city, clear of all cities and other markers.
public static partial class GameEvent
{
    const int Nearest = 4, Farthest = 8;

    /// <summary>None when the ring is full.</summary>
    public static Vector2? RandomPos(M_G_City? city) => RandomA.Pick(FreeTiles(city))?.f_v2xy;

    /// <summary>Round the player's home city.</summary>
    public static Vector2? RandomPos() => RandomPos(M_G_City.GetEntity(ZhuJue.I.f_suoshu));

    /// <summary>Round the city he is in.</summary>
    public static Vector2? RandomPosByPos() => RandomPos(M_G_City.GetEntity(Option.I.f_city));

    public static bool IsNearCity(M_G_City city, M_MapTile tile) => city.DistanceTo(tile.f_v2xy) is >= Nearest and <= Farthest;

    static List<M_MapTile> FreeTiles(M_G_City? city) => city == null ? [] : M_MapTile.FindEntities(tile =>
        tile.f_tile_type == TileType.大地图_其他 && IsNearCity(city, tile)
        && Util.NoOtherMapPoint(M_S_MapPoint.All, tile) && Util.NotNextToCity(M_G_City.All, tile));
}
