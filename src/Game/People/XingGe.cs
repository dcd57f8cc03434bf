namespace Fenggu.Game;

/// <summary>性格: the traits of character, in eight pairs of opposites.</summary>
public static class XingGe
{
    public static readonly IReadOnlyList<IReadOnlyList<string>> xinggeLists =
    [
        ["鲁莽", "谨慎"], ["刚烈", "冷静"], ["忠义", "反骨"], ["野心", "淡泊"],
        ["贪婪", "慷慨"], ["高傲", "谦逊"], ["仁慈", "暴戾"], ["直率", "多疑"],
    ];

    /// <summary>The opposite of each trait.</summary>
    public static readonly IReadOnlyDictionary<string, string> xinggeDics =
        xinggeLists.SelectMany(pair => new[] { (pair[0], pair[1]), (pair[1], pair[0]) }).ToDictionary();

    /// <summary>Whether the person has the opposite of this trait.</summary>
    public static bool isNegative(string xingge, M_S_WuJiang person) =>
        xinggeDics.TryGetValue(xingge, out var opposite) && person.f_xingges.Contains(opposite);

    /// <summary>相性: how well two persons agree: one up for a shared trait, one down for an opposed one.</summary>
    public static int XiangXing(M_S_WuJiang a, M_S_WuJiang b) =>
        a.f_xingges.Sum(trait => b.f_xingges.Contains(trait) ? 1 : isNegative(trait, b) ? -1 : 0);

    /// <summary>Two or three traits of different pairs.</summary>
    public static List<string> randomXingGe()
    {
        var pairs = xinggeLists.ToList();
        return [.. Enumerable.Range(0, RandomA.Range(2, 4)).Select(_ => RandomA.Take(pairs)[RandomA.Range(0, 2)])];
    }
}
