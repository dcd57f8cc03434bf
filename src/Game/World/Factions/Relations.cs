namespace Fenggu.Game;

/// <summary>How the factions stand to each other, asked by their names.</summary>
public static class Relations
{
    public const int Neutral = 50;

    /// <summary>The friendliness of one faction toward another; none where either has no row, as a city without owner.</summary>
    public static int? Friendliness(string faction, string toward) =>
        From(faction).FirstOrDefault(relation => relation.f_shili2?.f_name == toward)?.f_youhao;

    public static bool IsHostile(string faction, string toward) => Friendliness(faction, toward) < Neutral;

    public static bool IsFriendly(string faction, string toward) => Friendliness(faction, toward) >= Neutral;

    /// <summary>The standing faction that this one hates most, the only one it attacks; empty when it is hostile to none.</summary>
    public static string Rival(string faction) => From(faction)
        .Where(relation => relation is { f_youhao: < Neutral, f_shili2.f_isfinished: false })
        .MinBy(relation => relation.f_youhao)?.f_shili2!.f_name ?? "";

    /// <summary>前线: the cities that touch a hostile faction.</summary>
    public static List<M_S_City> Front(List<M_S_City> cities) =>
        cities.FindAll(city => city.Neighbours().Any(other => IsHostile(city.f_shili, other.f_shili)));

    /// <summary>边关: the cities that touch another faction which is not hostile.</summary>
    public static List<M_S_City> Borderland(List<M_S_City> cities) =>
        cities.FindAll(city => city.Neighbours().Any(other => IsFriendly(city.f_shili, other.f_shili)));

    static IReadOnlyList<M_S_ShiLiGuanXi> From(string faction) =>
        M_S_ShiLi.GetEntity(faction) is { } row ? M_S_ShiLiGuanXi.By_shili1(row) : [];
}
