using System.Text;

namespace Fenggu.Game;

/// <summary>What a name typed by the player must be like.</summary>
public static class PlayerNames
{
    const int LongestPart = 2;
    const string Improper = "含有不宜入名的字词。";

    /// <summary>Why the name can't be had; null when it can.</summary>
    public static string? Objection(string xing, string ming, string zi) =>
        Objection("姓", xing, isZi: false) ?? Objection("名", ming, isZi: false) ?? Objection("字", zi, isZi: true)
        ?? (zb_check.isBan(xing + ming) || zb_check.isBan(xing + zi) ? "连起来读，" + Improper : null);

    static string? Objection(string part, string text, bool isZi)
    {
        if (text == "") return isZi ? null : $"「{part}」还没有填写。";
        if (!text.EnumerateRunes().All(Rune.IsLetter)) return $"「{part}」只能用文字，不能有空格、数字或符号。";
        if (text.EnumerateRunes().Count() > LongestPart) return $"「{part}」最多两个字。";
        return zb_check.isBan(text) ? $"「{part}」{Improper}" : null;
    }
}
