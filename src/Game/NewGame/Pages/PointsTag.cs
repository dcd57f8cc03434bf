namespace Fenggu.Game;

/// <summary>历练: the banked points, for the header of the pages that spend them.</summary>
public sealed class PointsTag : HBox
{
    readonly Text LiLianText = new("", Theme.Large, Theme.Cream) { Wrap = false };

    public PointsTag() : base(gap: 22)
    {
        Background = Art.DarkPanel;
        Padding = (40, 0);
        Height = 92;
        Add(Lacquer.Caption("历练"), LiLianText);
        Refresh();
    }

    /// <summary>A price on lacquer: red while the points don't reach it.</summary>
    public static Color CostColor(int cost) => Talents.Points < cost ? Color.Bytes(255, 127, 127) : Color.White;

    public void Refresh() => LiLianText.Value = $"{Talents.Points}";
}
