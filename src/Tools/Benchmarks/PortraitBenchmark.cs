using Fenggu.Graphics.Portraits;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>The median portrait at its natural size, from its path to pixels on one core. Each counts with its best of five runs.</summary>
sealed class PortraitBenchmark : IBenchmark
{
    readonly PortraitPainter painter = new();

    public IEnumerable<Figure> Measure()
    {
        yield return new("portrait_head", Median(PortraitPainter.Heads), "ms");
        yield return new("portrait_half_length", Median(PortraitPainter.Figures), "ms");
    }

    double Median(string folder)
    {
        var info = painter.Describe(folder)!;
        using var surface = SKSurface.Create(new SKImageInfo((int)info.Width, (int)info.Height));
        double Once(string key) => Timing.Milliseconds(() => painter.Paint(surface.Canvas, folder + key, new(info.Width, info.Height)));
        var times = LookBook.Shipped.Keys.Take(100).Select(key => Enumerable.Range(0, 5).Min(_ => Once(key))).ToList();
        return times.Order().ElementAt(times.Count / 2);
    }
}
