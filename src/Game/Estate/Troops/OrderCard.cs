namespace Fenggu.Game;

/// <summary>One thing that can be done for the troops: how they stand in it, what it takes, and its button.</summary>
public sealed class OrderCard : Well
{
    public OrderCard(string heading, string figure, string terms, GameButton button, float? share = null) : base(gap: 10)
    {
        Padding = (28, 18, 28, 24);
        var title = new Text(heading, 44, Theme.Oxblood) { Face = FontFace.Brush, Wrap = false };
        Add(new HBox(16) { title, new Text(figure, 38) { Grow = 1, Align = Align.End, Wrap = false, ShrinkToFit = true } },
            share is { } full ? new ProgressBar(full) { Height = 16, Fill = Art.BarFill(Theme.Jade) } : new Divider { Margin = (0, 7) },
            new Text(terms, 36) { Align = Align.Center, Wrap = false, ShrinkToFit = true },
            button.Aligned(Align.Center));
    }

    public static string Price(string resource, int needed) =>
        $"{Means.Order.Colored(Theme.Faded)} {resource} {new BuildCost(resource, needed).Figures}";

    public static OrderCard Strength(List<M_S_BuQu> units, Action refill)
    {
        var present = units.GetTotalBingLi();
        var places = units.GetMaxBingLi();
        return new("兵力", $"{present} / {places}", Price(BuildCost.Money, TrainingGround.GetHuiFuGold(units)), new("恢复兵力", refill),
            (float)present / Math.Max(1, places));
    }
}
