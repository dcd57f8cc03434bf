using System.Text;

namespace Fenggu.Game;

/// <summary>What a name typed by the player must be like.</summary>
public static class PlayerNames
{
    const int LongestPart = 2;
    const string LettersWithoutShape = "\u115F\u1160\u3164\uFFA0";
    const string Improper = "含有不宜入名的字词。";

    /// <summary>Why the name can't be had; null when it can.</summary>
    public static string? Objection(string xing, string ming, string zi) =>
        IsBan(xing, isZi: false, out var fault) ? "「姓」" + fault
        : IsBan(ming, isZi: false, out fault) ? "「名」" + fault
        : IsBan(zi, isZi: true, out fault) ? "「字」" + fault
        : zb_check.isBan(xing + ming) || zb_check.isBan(xing + zi) ? "连起来读，" + Improper
        : null;

    /// <summary>Whether one part of a name is refused. Only the courtesy name may be left out.</summary>
    static bool IsBan(string text, bool isZi, out string? fault)
    {
        fault = text == "" ? isZi ? null : "还没有填写。"
            : !text.EnumerateRunes().All(Rune.IsLetter) || text.Any(LettersWithoutShape.Contains) ? "只能用文字，不能有空格、数字或符号。"
            : text.EnumerateRunes().Count() > LongestPart ? "最多两个字。"
            : zb_check.isBan(text) ? Improper
            : null;
        return fault != null;
    }
}
