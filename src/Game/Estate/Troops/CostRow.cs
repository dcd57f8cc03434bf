namespace Fenggu.Game;

/// <summary>What there is against what an upgrade takes, side by side.</summary>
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
        Add(costs.Select(cost => new BuildOption(cost).Grown()));
        Add(Means.Legend());
    }
}
