namespace Fenggu.Engine;

/// <summary>A picture by its path. It has no size of its own: give it one, or let it fill a stack.</summary>
public class Picture : Stack
{
    string? drawn, drawnBefore;

    public Picture(string? path = null, float? width = null, float? height = null)
    {
        Path = path;
        Width = width;
        Height = height;
    }

    /// <summary>None shows nothing.</summary>
    public string? Path { get; set => Repaint(ref field, value); }
    public Fit Fit { get; set => Repaint(ref field, value); } = Fit.Contain;

    /// <summary>The part that stays in place when the proportions differ; the middle if none.</summary>
    public Anchor Focus { get; set => Repaint(ref field, value); }
    public Color Tint { get; set => Repaint(ref field, value); } = Color.White;
    public bool FlipX { get; set => Repaint(ref field, value); }
    public bool Grey { get; set => Repaint(ref field, value); }

    /// <summary>After a change of path the old picture stays until the new one is painted.</summary>
    public bool Lingers { get; set; }

    /// <summary>The path of a quick picture that is shown until a slow one is painted for the first time.</summary>
    public string? Draft { get; set; }

    public override string ToString() => $"{GetType().Name}「{Path}」";

    protected override void Draw(ICanvas canvas)
    {
        if (string.IsNullOrEmpty(Path)) return;
        if (Lingers && Path != drawn)
        {
            drawnBefore = drawn;
            drawn = Path;
        }
        canvas.DrawPicture(Path, LocalBounds, new(Fit, Tint, FlipX, Grey, Focus) { StandIn = drawnBefore ?? Draft });
    }
}
