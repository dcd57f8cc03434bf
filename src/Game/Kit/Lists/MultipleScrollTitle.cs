namespace Fenggu.Game;

/// <summary>The caption of a column, with the arrow of the sort.</summary>
public sealed class MultipleScrollTitle : Button
{
    readonly Picture arrow = new(Art.Arrow, 20, 20) { Tint = Theme.Gold, Anchor = Anchor.Bottom, Position = new(0, -1) };

    public MultipleScrollTitle(string caption, float share, SortUpDown direction, Action clicked) : base(clicked)
    {
        (Caption, Grow, Skin) = (caption, share, Skins.Glimmer);
        (Label.FontSize, Label.Color) = (Theme.Small, direction == SortUpDown.No ? Theme.Cream : Theme.Gold);
        (arrow.Active, arrow.Rotation) = (direction != SortUpDown.No, direction == SortUpDown.Down ? 180 : 0);
        Add(arrow);
    }
}
