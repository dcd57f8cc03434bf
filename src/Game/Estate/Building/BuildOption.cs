namespace Fenggu.Game;

/// <summary>One cost of a level: its picture, what there is and what it takes.</summary>
public sealed class BuildOption : HBox
{
    public BuildOption(BuildCost cost) : base(gap: 14) =>
        Add(new Picture(cost.Material?.IconSprite() ?? BuildCost.IconOf(cost.Name), 68, 68),
            new Text($"{cost.ShownName} {cost.Figures}", 38) { Wrap = false, ShrinkToFit = true, Grow = 1 });

    /// <summary>Says which of the two figures is which.</summary>
    public static Text Legend() => new("现有/所需", Theme.Small, Theme.Faded) { Wrap = false };
}
