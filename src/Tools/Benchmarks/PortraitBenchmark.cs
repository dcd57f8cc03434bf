using Fenggu.Graphics.Portraits;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>The median and the slowest of a hundred portraits at their natural size, from path to pixels on one core.</summary>
sealed class PortraitBenchmark : IBenchmark
{
    readonly PortraitPainter painter = new();

    public IEnumerable<Figure> Measure()
    {
        foreach (var (name, folder) in new[] { ("head", PortraitPainter.Heads), ("half_length", PortraitPainter.Figures) })
        {
            var times = SortedTimes(folder);
            yield return new($"portrait_{name}", times[times.Count / 2], "ms");
            yield return new($"portrait_{name}_slowest", times[^1], "ms");
        }
    }

    List<double> SortedTimes(string folder)
    {
        var info = painter.Describe(folder)!;
        using var surface = SKSurface.Create(new SKImageInfo((int)info.Width, (int)info.Height));
        void Paint(string key) => painter.Paint(surface.Canvas, folder + key, new(info.Width, info.Height));
        return [.. LookBook.Shipped.Keys.Take(100).Select(key => Timing.MedianMilliseconds(3, () => Paint(key))).Order()];
    }
}
