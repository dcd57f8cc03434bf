using System.Text;

namespace Fenggu.Game;

/// <summary>What a name typed by the player must be like.</summary>
public static class PlayerNames
{
    const int LongestPart = 2;
    const string LettersWithoutShape = "\u115F\u1160\u3164\uFFA0";
    const string Improper = "含有不宜入名的字词。";

    /// <summary>Why the name can't be had; null when it can.</summary>
    public static string? Objection(string xing, string ming, string zi)
    {
        if (IsBan(xing, isZi: false)) return "「姓」" + Fault(xing);
        if (IsBan(ming, isZi: false)) return "「名」" + Fault(ming);
        if (IsBan(zi, isZi: true)) return "「字」" + Fault(zi);
        return zb_check.isBan(xing + ming) || zb_check.isBan(xing + zi) ? "连起来读，" + Improper : null;
    }

    /// <summary>Whether one part of a name is refused. Only the courtesy name may be left out.</summary>
    static bool IsBan(string text, bool isZi) => !(isZi && text == "") && Fault(text) != null;

    static string? Fault(string text)
    {
        if (text == "") return "还没有填写。";
        if (!text.EnumerateRunes().All(Rune.IsLetter) || text.Any(LettersWithoutShape.Contains)) return "只能用文字，不能有空格、数字或符号。";
        if (text.EnumerateRunes().Count() > LongestPart) return "最多两个字。";
        return zb_check.isBan(text) ? Improper : null;
    }
}
