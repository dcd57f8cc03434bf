namespace Fenggu.Game;

/// <summary>How a city measures up to its neighbours.</summary>
public static class CityStrength
{
    /// <summary>城市战力: soldiers by morale, and for a defender the walls.</summary>
    public static int Of(M_S_City city, bool isDefender) => Mathf.RoundToInt(PlainStrength(city, isDefender));

    /// <summary>The strength weighed by the city's generals: the best five in full, ten more by a fifth.</summary>
    public static int Led(M_S_City city, bool isDefender)
    {
        const int inFull = 5, most = 15, ofNobody = 60;
        var ratings = city.GetWuJiangs().Select(general => general.f_r_junshi).OrderDescending().ToList();
        var leadership = 0f;
        for (var place = 0; place < Math.Clamp(ratings.Count, inFull, most); place++)
            leadership += place >= ratings.Count ? ofNobody : place < inFull ? ratings[place] : 0.2f * ratings[place];
        return Mathf.RoundToInt(leadership / 500 * PlainStrength(city, isDefender));
    }

    /// <summary>受到威胁: a hostile neighbour is clearly stronger.</summary>
    public static bool IsThreatened(M_S_City city) =>
        HostileNeighbours(city).Any(other => 0.8f * Of(other, false) > Of(city, true));

    /// <summary>准备进攻: a hostile neighbour is within reach.</summary>
    public static bool HasPrey(M_S_City city) =>
        HostileNeighbours(city).Any(other => 0.8f * Of(other, true) < Of(city, false));

    static float PlainStrength(M_S_City city, bool isDefender) =>
        city.Soldiers() * city.f_shiqi / 100f + (isDefender ? city.f_naijiu * 1.6f * 3f : 0);

    static IEnumerable<M_S_City> HostileNeighbours(M_S_City city) =>
        city.Neighbours().Where(other => Relations.IsHostile(city.f_shili, other.f_shili));
}
