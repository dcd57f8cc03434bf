namespace Fenggu.Game;

/// <summary>What an upgrade takes against what there is, side by side.</summary>
public sealed class CostRow : HBox
{
    public CostRow() : base(gap: 12)
    {
        Background = Art.Well;
        Height = 110;
        Padding = (28, 0);
    }

    public void Show(List<BuildCost> costs)
    {
        DestroyChildren();
        foreach (var cost in costs)
        {
            var needed = cost.IsShort ? $"<color=#A60000>{cost.Needed}</color>" : $"{cost.Needed}";
            Add(new Picture(BuildCost.IconOf(cost.Name), 68, 68),
                new Text($"需{cost.ShownName} {needed} / {cost.Owned}", 36) { Wrap = false, ShrinkToFit = true, Grow = 1 });
        }
    }
}
