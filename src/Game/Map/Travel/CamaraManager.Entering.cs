namespace Fenggu.Game;

// Going into a city or a map point.
public sealed partial class CamaraManager
{
    static readonly PerLife<Action<string>> errand = new();

    /// <summary>Runs once, with the name of the next city that is entered, whichever it is.</summary>
    public static Action<string>? EnterCityAction { get => errand.Value; set => errand.Value = value; }

    /// <summary>Sets out for a city with something to do on entering it. Another city, or a journey that doesn't begin, voids it.</summary>
    public static void GoOnErrand(string destination, Action arrive)
    {
        if (Idle is not { } map) return;
        map.SetZhuJuePos();
        EnterCityAction = entered =>
        {
            if (entered == destination) arrive();
        };
        GoTiCityImmediate(destination);
        var isAtGate = map.zhujuepos == PosOf(destination);
        if (!map.IsMoving && !isAtGate) EnterCityAction = null;
    }

    /// <summary>At the gate of a hostile city the guard stands in the way.</summary>
    public static void EnterCity(string cityname)
    {
        instance?.HidePointer();
        var city = M_S_City.Require(cityname);
        if (Relations.IsHostile(ZhuJue.I.f_shili, city.f_shili)) GameDialogue.StartConversation(new D_MenWei(city));
        else ConfirmEnterCity(cityname);
    }

    public static void ConfirmEnterCity(string cityname)
    {
        Option.I.f_city = cityname;
        if (EnterCityAction is { } arrive) Guard.Run(cityname, arrive);
        EnterCityAction = null;
        DB.Save();
        GameController.LoadCity();
    }

    public static void EnterPoint(M_S_MapPoint point)
    {
        instance?.HidePointer();
        GameMapPoint.EnterPoint(point);
    }
}
