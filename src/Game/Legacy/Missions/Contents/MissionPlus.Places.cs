namespace Fenggu.Game;

// Where on the world map a mission may lie.
public partial class MissionPlus
{
    const float Nearest = 3, Farthest = 8, BattlefieldRoom = 3, PointRoom = 2;

    public static bool NotNextToCity(IEnumerable<M_G_City> cities, M_MapTile tile) =>
        cities.All(city => MissionIIPlus.Distance(tile.f_v2xy, city) >= Nearest);

    public static bool IsNearCity(M_G_City city, M_MapTile tile) => MissionIIPlus.Distance(tile.f_v2xy, city) is >= Nearest and <= Farthest;

    public static bool NoOtherMapPoint(IEnumerable<M_S_MapPoint> mapPoints, M_MapTile tile) => mapPoints.All(point =>
        Vector2.Distance(tile.f_v2xy, point.f_pos) > (point.f_type == MapPointType.战场 ? BattlefieldRoom : PointRoom));

    /// <summary>A cell of open land around the mission's scene, if any is free.</summary>
    public virtual Vector2? RandomPos(M_S_Mission mission) => Scene(mission)?.f_city is not { } centre
        ? null
        : RandomA.Pick(M_MapTile.FindEntities(tile => tile.f_tile_type == TileType.大地图_其他 && IsNearCity(centre, tile)
            && NoOtherMapPoint(M_S_MapPoint.All, tile) && NotNextToCity(M_G_City.All, tile)))?.f_v2xy;

    /// <summary>The city at which the mission takes place.</summary>
    protected virtual M_S_City? Scene(M_S_Mission mission) => ZhuJue.City;
}
