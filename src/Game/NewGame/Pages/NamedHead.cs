namespace Fenggu.Game;

/// <summary>A small portrait with the name beneath.</summary>
public sealed class NamedHead : VBox
{
    public NamedHead(string name, string picture)
    {
        Width = 126;
        var caption = new Text(name, Theme.Small, Theme.Faded) { Align = Align.Center, Wrap = false, ShrinkToFit = true };
        Add(new PortraitFrame(126, path: picture), caption);
    }
}
