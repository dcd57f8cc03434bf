namespace Fenggu.Game;

/// <summary>What an upgrade takes against what there is, side by side.</summary>
public sealed class CostRow : HBox
{
    public CostRow() : base(gap: 16) => (Background, Height, Justify) = (Art.Well, 110, Align.Center);

    public void Show(List<BuildCost> costs)
    {
        DestroyChildren();
        foreach (var cost in costs)
        {
            var needed = cost.IsShort ? $"<color=#A60000>{cost.Needed}</color>" : $"{cost.Needed}";
            Add(new Picture(BuildCost.IconOf(cost.Name), 68, 68),
                new Text($"{cost.ShownName} {needed} / {cost.Owned}", 36) { Wrap = false, Margin = (0, 0, 20, 0) });
        }
    }
}
