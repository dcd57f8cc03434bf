namespace Fenggu.Game;

/// <summary>兵种比例: a city's `f_bingzhongbili`, four tenths that sum to 10: 步兵, 骑兵, 弓兵 and its special troops.</summary>
public static class TroopMix
{
    public const int Total = 10;
    const int SpecialEntry = 3;

    /// <summary>The kinds that have a share of their own, in the order of their entries.</summary>
    public static IReadOnlyList<BingZhongType> BasicKinds { get; } = [BingZhongType.步兵, BingZhongType.骑兵, BingZhongType.弓兵];

    /// <summary>The tenths of a basic kind; horse archers have none.</summary>
    public static int ShareOf(this List<int> mix, BingZhongType type) => BasicKinds.Contains(type) ? mix.ElementAtOrDefault((int)type) : 0;

    public static int SpecialShare(this List<int> mix) => mix.ElementAtOrDefault(SpecialEntry);

    public static List<int> Of(int infantry, int cavalry, int archers, int special) => [infantry, cavalry, archers, special];

    public static bool IsValid(List<int> mix) => mix.Count == SpecialEntry + 1 && mix.Sum() == Total && mix.All(share => share >= 0);
}
