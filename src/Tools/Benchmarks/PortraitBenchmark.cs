using Fenggu.Graphics;
using Fenggu.Graphics.Portraits;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>The median and the slowest of a hundred portraits at their natural size, from path to pixels on one core.</summary>
sealed class PortraitBenchmark : IBenchmark
{
    readonly PortraitPainter painter = new();

    public IEnumerable<Figure> Measure()
    {
        foreach (var (name, view) in new[] { ("head", PortraitView.Head), ("half_length", PortraitView.HalfLength) })
        {
            var times = SortedTimes(view);
            yield return new($"portrait_{name}", times[times.Count / 2], "ms");
            yield return new($"portrait_{name}_slowest", times[^1], "ms");
        }
        var shown = Faces.Select(OnScreen).Order().ToList();
        yield return new("portrait_half_length_on_screen", shown[shown.Count / 2], "ms");
        yield return new("portrait_half_length_on_screen_slowest", shown[^1], "ms");
    }

    static IEnumerable<string> Faces => LookBook.Shipped.Keys.Take(100);

    /// <summary>The way the game paints one, for a screen of 1920 × 1080, with the frame that shows it.</summary>
    static double OnScreen(string face)
    {
        var stage = Stage.Reset();
        var screen = new Viewport(1920, 1080);
        using var surface = SKSurface.Create(new SKImageInfo(screen.Width, screen.Height));
        stage.Layer(0).Add(new Picture(PathOf(PortraitView.HalfLength, face), 800, 960));
        return Timing.MedianMilliseconds(3, () => new Renderer(new PictureLibrary { Patient = true }).Draw(stage, surface.Canvas, screen));
    }

    static string PathOf(PortraitView view, string face) => new PortraitPicture(view, new(face)).Path;

    List<double> SortedTimes(PortraitView view)
    {
        var info = painter.Describe(PathOf(view, ""))!;
        using var surface = SKSurface.Create(new SKImageInfo((int)info.Width, (int)info.Height));
        void Paint(string face) => painter.Paint(surface.Canvas, PathOf(view, face), new(info.Width, info.Height));
        return [.. Faces.Select(face => Timing.MedianMilliseconds(3, () => Paint(face))).Order()];
    }
}
