namespace Fenggu.Game;

/// <summary>What is written on a faction's flags.</summary>
public static class FactionMarks
{
    /// <summary>The state title, or the first character of the ruler's name.</summary>
    public static string Mark(this M_S_ShiLi faction) =>
        faction.f_guohao != "" ? faction.f_guohao : FirstOf(faction.GetJunZhu()?.f_xing ?? "");

    /// <summary>The last character of the ruler's name where another faction flies the same mark; else empty.</summary>
    public static string Distinction(this M_S_ShiLi faction)
    {
        var mark = faction.Mark();
        var isShared = M_S_ShiLi.All.Any(other => other != faction && !other.f_isfinished && other.Mark() == mark);
        return isShared && faction.f_guohao == "" ? string.Concat((faction.GetJunZhu()?.f_ming ?? "").EnumerateRunes().TakeLast(1)) : "";
    }

    static string FirstOf(string name) => string.Concat(name.EnumerateRunes().Take(1));
}
