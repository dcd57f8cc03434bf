using Fenggu.Graphics;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>Every sample at 1920 × 1080 on the CPU alone: a full frame, and one while its camera moves.</summary>
sealed class FrameBenchmark : IBenchmark
{
    const int Frames = 21;
    static readonly Viewport Screen = new(1920, 1080);

    public IEnumerable<Figure> Measure()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        var renderer = new ScreenStudio().Renderer;
        List<(string Name, double Time)> still = [], moving = [];
        foreach (var sample in ScreenStudio.Samples)
        {
            var stage = ScreenStudio.Open(sample);
            void Frame() => renderer.Draw(stage, surface.Canvas, Screen);

            renderer.Pictures.Patient = true;
            Frame();
            still.Add((sample.Name, Timing.MedianMilliseconds(Frames, Frame)));
            if (new Driver().All<Camera>().LastOrDefault() is not { } camera) continue;
            renderer.Pictures.Patient = false;
            moving.Add((sample.Name, Timing.MedianMilliseconds(3 * Frames, () =>
            {
                camera.Center += new Vector2(5.3f, 2.1f) / camera.Zoom;
                stage.Advance(1 / 60f);
                Frame();
            })));
        }
        return [.. Slowest("frame_cpu", still, 3), .. Slowest("frame_cpu_panning", moving, 1)];
    }

    static IEnumerable<Figure> Slowest(string figure, List<(string Name, double Time)> times, int count) =>
        times.OrderByDescending(entry => entry.Time).Take(count).Select(entry => new Figure($"{figure}[{entry.Name}]", entry.Time, "ms"));
}
