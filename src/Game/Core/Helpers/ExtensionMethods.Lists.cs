namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    public static JiJie NextSeason(this JiJie season) => season is >= JiJie.春 and < JiJie.冬 ? season + 1 : JiJie.春;

    public static List<T> Copy<T>(this List<T> list) => [.. list];

    public static bool IsIntersect<T>(this IEnumerable<T> a, IEnumerable<T> b) => a.Any(b.Contains);

    /// <summary>The elements in random order. The list given is left empty.</summary>
    public static List<T> RandomSequence<T>(this List<T> list) => RandomA.TakeAll(list);
}
