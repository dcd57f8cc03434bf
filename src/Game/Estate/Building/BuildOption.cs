namespace Fenggu.Game;

/// <summary>One cost of a level: its picture, what there is and what it takes.</summary>
public sealed class BuildOption : HBox
{
    public BuildOption(BuildCost cost) : base(gap: 14) =>
        Add(new Picture(cost.Material?.IconSprite() ?? PictureFolder.Icons.PathOf(cost.Name), 68, 68),
            new Text($"{cost.ShownName} {cost.Figures}", 38) { Wrap = false, ShrinkToFit = true, Grow = 1 });
}
