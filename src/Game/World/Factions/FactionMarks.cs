namespace Fenggu.Game;

/// <summary>What is written on a faction's flags.</summary>
public static class FactionMarks
{
    const int LongestDistinction = 2;

    /// <summary>The state title, or the first character of the ruler's name.</summary>
    public static string Mark(this M_S_ShiLi faction) =>
        faction.f_guohao != "" ? faction.f_guohao : string.Concat((faction.GetJunZhu()?.f_xing ?? "").EnumerateRunes().Take(1));

    /// <summary>The rest of the ruler's name where another faction flies the same mark; else empty.</summary>
    public static string Distinction(this M_S_ShiLi faction)
    {
        var mark = faction.Mark();
        if (faction.f_guohao != "" || faction.GetJunZhu() is not { } ruler) return "";
        var isShared = M_S_ShiLi.All.Any(other => other != faction && !other.f_isfinished && other.Mark() == mark);
        return isShared ? string.Concat(ruler.FullName().EnumerateRunes().Skip(1).TakeLast(LongestDistinction)) : "";
    }
}
