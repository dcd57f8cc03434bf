namespace Fenggu.Game;

/// <summary>A person's picture in a thin frame; square unless a height is given.</summary>
public sealed class PortraitFrame : Stack
{
    const float SmallestWithFittings = 140;

    public PortraitFrame(float width, float? height = null, string? path = null)
    {
        (Width, Height, Background) = (width, height ?? width, Art.PortraitGround);
        Picture = Add(new Picture(path) { Fit = Fit.Cover, Focus = Anchor.Top, Clip = true, Margin = 3 });
    }

    public Picture Picture { get; }

    public string? Path { get => Picture.Path; set => Picture.Path = value; }

    /// <summary>For a post that nobody holds.</summary>
    public void ShowVacant()
    {
        Background = Color.Bytes(0, 0, 0, 140);
        Add(new Text("虚位", 56, Theme.Cream.WithAlpha(0.7f)) { Face = FontFace.Brush, Wrap = false, Anchor = Anchor.Center });
    }

    protected override void DrawOverChildren(ICanvas canvas)
    {
        if (Width >= SmallestWithFittings) canvas.DrawPicture(Art.PortraitFrame, LocalBounds);
        else canvas.DrawBox(LocalBounds, Color.Clear, 4, Theme.Faded, 3);
    }
}
