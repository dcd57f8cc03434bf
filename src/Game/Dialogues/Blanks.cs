namespace Fenggu.Game;

/// <summary>The blanks `[var=NAME]` in the lines of events, lessons and quizzes.</summary>
static class Blanks
{
    /// <summary>Puts the values in. A blank whose name nobody has set stays as it is written.</summary>
    public static string Fill(string line, IEnumerable<KeyValuePair<string, object>> values) =>
        values.Aggregate(line, (text, value) => text.Replace($"[var={value.Key}]", Spoken(value.Value)));

    static string Spoken(object value) => value switch
    {
        M_S_WuJiang person => person.IsPlayer() ? "你" : person.FullName(),
        M_G_BaoWu item => item.f_showname,
        M_G_BingZhong troops => troops.f_showname,
        _ => $"{value}",
    };
}
