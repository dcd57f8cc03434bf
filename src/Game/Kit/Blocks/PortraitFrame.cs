namespace Fenggu.Game;

/// <summary>A person's picture in a thin frame; square unless a height is given. Without one it says that the post is vacant.</summary>
public sealed class PortraitFrame : Stack
{
    const float SmallestWithFittings = 140;

    readonly Text vacancy = new("虚位") { Face = FontFace.Brush, Color = Theme.Faded, Wrap = false, Anchor = Anchor.Center };

    public PortraitFrame(float width, float? height = null, string? path = null)
    {
        Width = width;
        Height = height ?? width;
        Background = Art.PortraitGround;
        Picture = Add(new Picture { Fit = Fit.Cover, Focus = Anchor.Top, Clip = true, Margin = 3 });
        vacancy.FontSize = Math.Clamp(width * 0.26f, Theme.Small, Theme.Title);
        Add(vacancy);
        Path = path;
    }

    public Picture Picture { get; }

    public string? Path
    {
        get => Picture.Path;
        set
        {
            Picture.Path = value;
            vacancy.Active = string.IsNullOrEmpty(value);
        }
    }

    protected override void DrawOverChildren(ICanvas canvas)
    {
        if (Width >= SmallestWithFittings) canvas.DrawPicture(Art.PortraitFrame, LocalBounds);
        else canvas.DrawBox(LocalBounds, Color.Clear, 4, Theme.Faded, 3);
    }
}
