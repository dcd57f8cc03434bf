using System.Numerics;

namespace Fenggu.Graphics;

/// <summary>Draws a stage with Skia, with margins of dark lacquer where the surface has other proportions.</summary>
public sealed class Renderer
{
    static readonly SKColor Lacquer = new(0x1C, 0x12, 0x0E), Paper = new(0xD9, 0xCB, 0xAA);

    readonly SkiaCanvas canvas;

    public Renderer(PictureLibrary pictures)
    {
        Pictures = pictures;
        canvas = new(pictures);
        Text.Typesetter = Fonts.Typesetter;
        SKGraphics.SetFontCacheLimit(10 << 20);
    }

    public PictureLibrary Pictures { get; }

    /// <summary>Paths that were drawn and that neither a file nor a painter knows.</summary>
    public SortedSet<string> UnknownPictures => canvas.UnknownPictures;

    /// <summary>Characters that were drawn and that no font has.</summary>
    public SortedSet<int> MissingGlyphs => canvas.MissingGlyphs;

    public void Draw(Stage stage, SKCanvas target, Viewport viewport)
    {
        Pictures.BeginFrame();
        if (viewport.Corner != Vector2.Zero) target.Clear(Lacquer);
        canvas.Begin(target, new(viewport.Width, viewport.Height));
        canvas.Push(Matrix3x2.CreateScale(viewport.Scale) * Matrix3x2.CreateTranslation(viewport.Corner), clip: Stage.Canvas);
        target.Clear(Paper);
        stage.Draw(canvas);
        canvas.Pop();
        Pictures.EndFrame();
        if (Pictures.WantsAnotherFrame || canvas.DrewRoughText) stage.RequestDraw();
    }

    public SKImage Snapshot(Stage stage, int width = 1920, int height = 1080)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        Draw(stage, surface.Canvas, new(width, height));
        return surface.Snapshot();
    }
}
