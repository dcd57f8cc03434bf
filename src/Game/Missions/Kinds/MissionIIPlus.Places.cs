namespace Fenggu.Game;

// Where on the world map a mission may lie.
public partial class MissionIIPlus
{
    const int Nearest = 3, Farthest = 6;

    /// <summary>附近: the city itself, then those of its faction at the other end of its roads.</summary>
    public static List<M_S_City> GetFuJinCities(M_S_City city) =>
    [
        city,
        .. M_CityPath.FindEntities(road => road.f_startpoint == city.f_city)
            .Select(road => M_S_City.FindEntity(other => other.f_city == road.f_endpoint && other.f_shili == city.f_shili))
            .OfType<M_S_City>(),
    ];

    public static bool IsNearCity(Vector2 cell, M_G_City city) => FreePlaces.IsInRing(city, Nearest, Farthest, cell);

    public static bool NotNextToCity(Vector2 cell) => FreePlaces.IsClearOf(M_G_City.All, cell);

    public static bool NoOtherMapPoint(Vector2 cell) =>
        FreePlaces.IsClearOf(M_S_MapPoint.FindEntities(point => point.f_type != MapPointType.任务), cell);

    /// <summary>A cell of open land around the city, if any is free. The points of other missions are no obstacle.</summary>
    public virtual Vector2? RandomPos(M_G_City city) => FreePlaces.Draw(city, Nearest, Farthest, besideMissions: true);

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
}
