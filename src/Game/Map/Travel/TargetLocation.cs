namespace Fenggu.Game;

/// <summary>The one place that a list has sent the player to: a map point, or a facility that opens when he gets to its city.</summary>
public static class TargetLocation
{
    sealed class Pending
    {
        public string? City, SheShi;
    }

    public static string? City => State.City;

    public static string? SheShi => State.SheShi;

    public static bool HasTarget => City != null;

    static Pending State => Session.State<Pending>();

    public static bool IsHasTarget() => HasTarget;

    public static void SetCityTarget(string city, string sheshi)
    {
        State.City = city;
        State.SheShi = sheshi;
        if (Option.I.f_city == city) OpenFacility(M_G_City.Require(city), sheshi);
        else FromTheMap(() => CamaraManager.GoToCity(city));
    }

    public static void SetMapPointTarget(M_S_MapPoint mapPoint)
    {
        Forget();
        FromTheMap(() => CamaraManager.ShowMapPoint(mapPoint));
    }

    /// <summary>The facility to open now that the city's view is shown. Any other city ends the target.</summary>
    public static string? EnterCity()
    {
        if (City != Option.I.f_city) Forget();
        return SheShi;
    }

    public static void EnterSheShi() => Forget();

    public static void EnterPoint() => Forget();

    static void Forget()
    {
        State.City = null;
        State.SheShi = null;
    }

    static void OpenFacility(M_G_City city, string sheshi)
    {
        MainUI.SetToggle(MainUI.DiTuTab);
        var option = Option.I;
        if (option.f_sheshi == sheshi) return;
        var leftAnother = option.f_sheshi != "";
        option.f_sheshi = "";
        if (leftAnother) CityManager.ShowMap();
        CityManager.SheShiClick(M_G_SheShi.Of(city.f_citytype, sheshi));
    }

    static void FromTheMap(Action request)
    {
        void Go()
        {
            request();
            MainUI.SetToggle(MainUI.DiTuTab);
        }
        if (Option.I.f_city == "") Go();
        else
        {
            Option.I.f_city = "";
            Option.I.f_sheshi = "";
            GameController.LoadMap(Go);
        }
    }
}
