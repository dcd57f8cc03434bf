namespace Fenggu.Engine;

/// <summary>Where a line of Chinese may end: not before closing punctuation, not after opening, not inside a word or number.</summary>
static class LineBreaks
{
    const string NeverFirst = "。，、；：？！…—·～％．］」』）》〉】〕”’.,;:?!%)]} ";
    const string NeverLast = "［「『（《〈【〔“‘([{";

    public static bool IsAllowed(int before, int after) =>
        !IsIn(NeverFirst, after) && !IsIn(NeverLast, before) && !(IsWordPart(before) && IsWordPart(after));

    static bool IsIn(string set, int codePoint) => codePoint <= char.MaxValue && set.Contains((char)codePoint);

    static bool IsWordPart(int codePoint) =>
        codePoint < 0x80 && (char.IsAsciiLetterOrDigit((char)codePoint) || codePoint is '.' or '+' or '-' or '/');
}
