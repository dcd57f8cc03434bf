namespace Fenggu.Game;

/// <summary>What a travel request does with the route it has found.</summary>
public enum GoToType { AsOption, MustMove, NoMove }

// A wish to go somewhere becomes an entry, a preview or a journey. Without a map, and during a journey, nothing happens.
public sealed partial class CamaraManager
{
    static CamaraManager? Idle => instance is { IsMoving: false } map ? map : null;

    public static void GoToPoint(M_S_MapPoint point) => Idle?.Request(point.f_pos, () => EnterPoint(point), () => ShowPoint(point, null));

    public static void GoToCity(string cityname) =>
        Idle?.Request(PosOf(cityname), () => EnterCity(cityname), () => ShowCity(cityname, null));

    /// <summary>For a point chosen from a list: it is previewed whatever the quick-move option says.</summary>
    public static void ShowMapPoint(M_S_MapPoint point)
    {
        if (Idle is not { } map) return;
        map.camera.LookAt(MapSheet.PlaceOf(point.f_pos));
        if (map.zhujuepos == point.f_pos) EnterPoint(point);
        else ShowPoint(point, null);
    }

    /// <summary>A journey that a commission forces: no preview.</summary>
    public static void GoTiCityImmediate(string cityName)
    {
        if (Idle is not { } map) return;
        if (map.zhujuepos == PosOf(cityName)) EnterCity(cityName);
        else map.GoTo(PosOf(cityName), GoToType.MustMove, (_, _) => EnterCity(cityName));
    }

    public static void GoToPoint(M_S_MapPoint point, MapPath path) => Idle?.Move(path, point.f_pos, (_, _) => EnterPoint(point));

    public static void GoToCity(string cityName, MapPath path) => Idle?.Move(path, PosOf(cityName), (_, _) => EnterCity(cityName));

    public static void ShowPoint(M_S_MapPoint point, MapPath? path)
    {
        instance?._CurrentMapPointName = point.f_name;
        instance?.ShowPointer(point.f_pos, isCity: false);
        GameMapPoint.ShowPoint(point, path);
    }

    public static void ShowCity(string cityName, MapPath? path)
    {
        instance?.HidePointer();
        instance?.ShowPointer(PosOf(cityName), isCity: true);
        GameWindow.ShowZsCityWindow().init(cityName, path);
    }

    /// <param name="action">Hears whether the route was walked, and the route.</param>
    public void GoTo(Vector2 target, GoToType gotoType, Action<bool, MapPath> action)
    {
        var path = BigMapMove.findPath(zhujuepos, target);
        if (path.path.Count == 0) return;
        if (gotoType == GoToType.MustMove || gotoType == GoToType.AsOption && Option.I.f_quickmove) Move(path, target, action);
        else action(false, path);
    }

    public void GoTo(Vector2 target, Action<bool, MapPath> action) => GoTo(target, GoToType.AsOption, action);

    static Vector2 PosOf(string cityName) => M_G_City.Require(cityName).f_pos;

    void Request(Vector2 target, Action enter, Action preview)
    {
        if (zhujuepos == target) enter();
        else if (Option.I.f_quickmove) GoTo(target, (_, _) => enter());
        else
        {
            camera.LookAt(MapSheet.PlaceOf(target));
            preview();
        }
    }
}
