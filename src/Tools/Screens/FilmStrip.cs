using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>`./dev scenes NAME --strip MS`: twelve moments of a moving screen on one page, so many milliseconds apart.</summary>
static class FilmStrip
{
    const int Columns = 3, Rows = 4, Width = 640, Height = 360;

    public static int Write(List<Sample> samples, string folder, int milliseconds)
    {
        Directory.CreateDirectory(folder);
        var renderer = new ScreenStudio().Renderer;
        foreach (var sample in samples)
        {
            using var page = SKSurface.Create(new SKImageInfo(Columns * Width, Rows * Height));
            var stage = ScreenStudio.Open(sample with { Seconds = 0 });
            for (var moment = 0; moment < Columns * Rows; moment++)
            {
                new Driver().Advance(milliseconds / 1000f);
                using var frame = renderer.Snapshot(stage, Width, Height);
                page.Canvas.DrawImage(frame, moment % Columns * Width, moment / Columns * Height, SKSamplingOptions.Default);
            }
            var file = Path.Combine(folder, sample.Name.Replace('/', '-') + "-strip.png");
            using var image = page.Snapshot();
            ScreenStudio.Write(image, file);
            Console.WriteLine(file);
        }
        return 0;
    }
}
