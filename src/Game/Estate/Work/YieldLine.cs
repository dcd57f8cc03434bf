namespace Fenggu.Game;

/// <summary>An item that some work may yield, and how often it does.</summary>
public sealed class YieldLine : HBox
{
    public YieldLine(M_G_BaoWu item, int percent) : base(gap: 18) =>
        Add(new ItemIcon(96).Show(item),
            new Text(item.f_showname, 40, item.f_rare.NameColor()) { Grow = 1, Wrap = false, ShrinkToFit = true },
            new Text($"{percent}%", 40, Theme.Faded) { Wrap = false });
}
