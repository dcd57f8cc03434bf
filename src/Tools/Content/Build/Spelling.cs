using System.Text;

namespace Fenggu.Tools;

/// <summary>Finds what an author probably meant.</summary>
static class Spelling
{
    /// <summary>This encoding orders the common characters by their pinyin.</summary>
    static readonly Encoding BySound = CodePagesEncodingProvider.Instance.GetEncoding("gb2312")!;

    /// <summary>
    /// The known word that is fewest edits away, if at least half of the word can stay. Of several, the one that sounds most like it:
    /// most slips are an input method's wrong pick.
    /// </summary>
    public static string? Nearest(string word, IEnumerable<string> known) =>
        known.Where(other => Distance(word, other) * 2 <= Math.Max(word.Length, other.Length))
            .MinBy(other => (Distance(word, other), word.Zip(other, (a, b) => Math.Abs(Sound(a) - Sound(b))).Sum()));

    static int Sound(char letter) => BySound.GetBytes([letter]).Aggregate(0, (code, part) => code * 256 + part);

    static int Distance(string a, string b)
    {
        var costs = Enumerable.Range(0, b.Length + 1).ToArray();
        foreach (var letter in a)
        {
            var diagonal = costs[0];
            costs[0]++;
            for (var j = 1; j <= b.Length; j++)
                (diagonal, costs[j]) = (costs[j], Math.Min(Math.Min(costs[j], costs[j - 1]) + 1, diagonal + (letter == b[j - 1] ? 0 : 1)));
        }
        return costs[^1];
    }
}
