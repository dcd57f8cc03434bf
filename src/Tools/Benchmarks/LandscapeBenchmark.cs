using Fenggu.Graphics;
using Fenggu.Graphics.Landscapes;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>Each landscape at 1920 × 1080: the time until it is painted, and the frames meanwhile.</summary>
sealed class LandscapeBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        var frames = new List<double>();
        foreach (var path in new LandscapePainter().Paths)
        {
            var name = path["Texture/".Length..].Replace('/', '_').ToLowerInvariant();
            yield return new($"landscape_{name}", Timing.MedianMilliseconds(3, () => Show(path, surface.Canvas, frames)), "ms");
        }
        yield return new("landscape_frame_p95", frames.Order().ElementAt(frames.Count * 95 / 100), "ms");
    }

    static void Show(string path, SKCanvas canvas, List<double> frames)
    {
        var stage = Stage.Reset();
        var renderer = new Renderer(new PictureLibrary());
        stage.Layer(0).Add(new Picture(path) { Fit = Fit.Cover });
        while (renderer.Pictures.Bytes == 0)
        {
            frames.Add(Timing.Milliseconds(() => renderer.Draw(stage, canvas, new Viewport(1920, 1080))));
            Thread.Sleep(10);
        }
    }
}
