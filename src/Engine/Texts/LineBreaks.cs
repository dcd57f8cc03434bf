namespace Fenggu.Engine;

/// <summary>
/// Where a line of Chinese may end: not before closing punctuation, not after opening, not inside a word or number,
/// and not between a number and what it counts.
/// </summary>
static class LineBreaks
{
    const string NeverFirst = "。，、；：？！…—·～％．］」』）》〉】〕”’.,;:?!%)]} ";
    const string NeverLast = "［「『（《〈【〔“‘([{";
    const string Stops = "。，、；：？！";
    const string BlankBehind = "。，、；：］」』）》〉】〕", BlankBefore = "［「『（《〈【〔";

    public static bool IsAllowed(int before, int after) =>
        !IsIn(NeverFirst, after) && !IsIn(NeverLast, before)
        && !(IsWordPart(before) && IsWordPart(after)) && !(IsDigit(before) && IsIdeograph(after));

    public static bool IsStop(int codePoint) => IsIn(Stops, codePoint);

    /// <summary>Two marks in a row share the blank half of a square, or a gap would tear the sentence apart.</summary>
    public static bool IsTight(int before, int after) =>
        IsIn(BlankBehind, before) && IsIn(BlankBehind + BlankBefore, after) || IsIn(BlankBefore, before) && IsIn(BlankBefore, after);

    static bool IsIn(string set, int codePoint) => codePoint <= char.MaxValue && set.Contains((char)codePoint);

    static bool IsDigit(int codePoint) => codePoint is >= '0' and <= '9';

    static bool IsIdeograph(int codePoint) => codePoint is >= 0x4E00 and <= 0x9FFF;

    static bool IsWordPart(int codePoint) =>
        codePoint < 0x80 && (char.IsAsciiLetterOrDigit((char)codePoint) || codePoint is '.' or '+' or '-' or '/');
}
