namespace Fenggu.Game;

/// <summary>A column on framed paper, with pale hills at its foot.</summary>
public class Panel : VBox
{
    const float Frame = 14;

    public Panel(float gap = Theme.Gap) : base(gap)
    {
        Background = Art.Panel;
        Padding = (72, 60);
        BlocksPointer = true;
    }

    protected override void Draw(ICanvas canvas)
    {
        var sheet = LocalBounds.Inset(Frame);
        var height = Math.Min(sheet.Height * 0.6f, sheet.Width * 0.175f);
        canvas.DrawPicture(Art.Hills, sheet with { Y = sheet.Bottom - height, Height = height });
    }
}
