using System.Numerics;

namespace Fenggu.Game;

// Where on the world map a mission may lie.
public partial class MissionIIPlus
{
    const float Nearest = 3, Farthest = 6, BattlefieldRoom = 3, PointRoom = 2;

    static readonly Vector2[] CityCells = [new(0, 0), new(1, 1), new(1, 0), new(0, 1)];

    /// <summary>附近: the city itself, then those of its faction at the other end of its roads.</summary>
    public static List<M_S_City> GetFuJinCities(M_S_City city) =>
    [
        city,
        .. M_CityPath.FindEntities(road => road.f_startpoint == city.f_city)
            .Select(road => M_S_City.FindEntity(other => other.f_city == road.f_endpoint && other.f_shili == city.f_shili))
            .OfType<M_S_City>(),
    ];

    public static bool IsNearCity(Vector2 cell, M_G_City city) => Distance(cell, city) is >= Nearest and <= Farthest;

    public static bool NotNextToCity(Vector2 cell) => M_G_City.All.All(city => Distance(cell, city) >= Nearest);

    /// <summary>The points of other missions are no obstacle.</summary>
    public static bool NoOtherMapPoint(Vector2 cell) => M_S_MapPoint.All.All(point => point.f_type == MapPointType.任务
        || Vector2.Distance(cell, point.f_pos) > (point.f_type == MapPointType.战场 ? BattlefieldRoom : PointRoom));

    /// <summary>A cell of open land around the city, if any is free.</summary>
    public virtual Vector2? RandomPos(M_G_City city) => RandomA.Pick(M_MapTile.FindEntities(tile =>
        tile.f_tile_type == TileType.大地图_其他 && IsNearCity(tile.f_v2xy, city) && NoOtherMapPoint(tile.f_v2xy)
        && NotNextToCity(tile.f_v2xy)))?.f_v2xy;

    /// <summary>A new point, hidden until its mission is accepted; none where no cell is free.</summary>
    public M_S_MapPoint? RandomMapPoint(M_G_City city, string showname) => RandomPos(city) is not { } cell
        ? null
        : M_S_MapPoint.NewEntity(point =>
        {
            point.f_name = ID.create();
            point.f_showname = showname;
            point.f_type = MapPointType.任务;
            point.f_ishide = true;
            point.f_pos = cell;
            point.f_city = city;
        });

    /// <summary>To the nearest of the four cells that the city covers.</summary>
    static float Distance(Vector2 cell, M_G_City city)
    {
        var least = float.MaxValue;
        foreach (var offset in CityCells) least = Math.Min(least, Vector2.Distance(cell, city.f_pos + offset));
        return least;
    }
}
