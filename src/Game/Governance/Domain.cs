namespace Fenggu.Game;

/// <summary>治下: the cities under the player, and those that he can attack from them.</summary>
public static class Domain
{
    /// <summary>The city he sits in. The hall works on it, whichever hall he has entered.</summary>
    public static M_S_City Home => ZhuJue.City!;

    /// <summary>A governor has the cities that he governs; anybody else those of his faction.</summary>
    public static List<M_S_City> Cities() => ZhuJue.I.f_shenfen == ShenFen.太守 ? Governed() : OfFaction();

    public static List<M_S_City> Governed() => M_S_City.FindEntities(city => city.IsGovernedByPlayer());

    public static List<M_S_City> OfFaction() => M_S_City.FindEntities(city => city.f_shili == ZhuJue.I.f_shili);

    public static List<M_S_City> Elsewhere(this IEnumerable<M_S_City> cities) => [.. cities.Where(city => city != ZhuJue.City)];

    /// <summary>The cities at peace and of another owner that lie next to any of his, not only next to the attacker.</summary>
    public static List<M_S_City> Targets(M_S_City attacker)
    {
        var own = Cities().Select(city => city.f_city).ToHashSet();
        var neighbours = M_CityPath.All.Where(leg => own.Contains(leg.f_startpoint))
            .Select(leg => M_S_City.GetEntity(leg.f_endpoint!.f_name)).OfType<M_S_City>();
        return [.. neighbours.Distinct().Where(city => city.f_shili != attacker.f_shili && city.f_status == CityStatus.平常)];
    }

    /// <summary>The city that this one is to attack at the year end, if any.</summary>
    public static M_S_City? Objective(this M_S_City city) =>
        city.f_fangzhen == FangZhen.攻城略地 ? M_S_City.GetEntity(city.f_fangzhentarget) : null;
}
