namespace Fenggu.Game;

/// <summary>A class of foal: its price in grain, and how many of a hundred grow into a horse of each grade.</summary>
public sealed record MaJuTypeDetail(MaType type, int value, int[] Odds)
{
    public static readonly Rare[] Grades = [Rare.凡品, Rare.上品, Rare.珍品, Rare.逸品];

    public static readonly MaJuTypeDetail[] All =
        [new(MaType.下等马, 1000, [60, 34, 5, 1]), new(MaType.中等马, 2000, [20, 40, 35, 5]), new(MaType.上等马, 4000, [0, 10, 50, 40])];

    public bool IsUnlock => Stable.Building.f_params_str.Contains($"{type}");

    /// <summary>Why such a foal can't be taken in; none when it can.</summary>
    public string? Refusal => !IsUnlock ? "马舍等级不足" : CangKu.Qty_LiangShi < value ? "粮食不足" : null;

    /// <param name="roll">0 to 99.</param>
    public Rare GradeAt(int roll) => Grades.Where((_, index) => roll < Odds[..(index + 1)].Sum()).First();
}
