using Fenggu.Graphics.Atlas;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>The painting of the world map: recording its strokes, and turning a screenful of them into tiles on a single core.</summary>
sealed class AtlasBenchmark : IBenchmark
{
    const int Tile = 256, ScreenWidth = 1920, ScreenHeight = 1080;

    // South of the Yangtze, where mountains and forests are thickest.
    static readonly Vector2 Busiest = MapSheet.PlaceOf(new Vector2(34, 24));

    public IEnumerable<Figure> Measure()
    {
        var painter = new AtlasPainter();
        SKPicture Strokes(string season)
        {
            using var recorder = new SKPictureRecorder();
            var sheet = SKRect.Create(MapSheet.Area.Width, MapSheet.Area.Height);
            painter.Paint(recorder.BeginRecording(sheet), new MapPicture(season).Path, sheet.Size);
            return recorder.EndRecording();
        }

        yield return new("atlas_first_season", Timing.Milliseconds(() => Strokes("春").Dispose()), "ms");
        string[] others = ["夏", "秋", "冬"];
        yield return new("atlas_next_season", others.Average(season => Timing.Milliseconds(() => Strokes(season).Dispose())), "ms");
        using var summer = Strokes("夏");
        foreach (var zoom in new[] { MapCamera.Farthest, 1, MapCamera.Nearest })
            yield return new($"atlas_screenful_one_core[{zoom}]", Timing.MedianMilliseconds(3, () => Screenful(summer, zoom)), "ms");
    }

    static void Screenful(SKPicture strokes, float zoom)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Tile, Tile));
        var scale = zoom * ScreenWidth / Stage.Canvas.Width;
        var corner = Vector2.Max(Vector2.Zero, Busiest * scale - new Vector2(ScreenWidth, ScreenHeight) / 2);
        for (var y = 0; y < ScreenHeight; y += Tile)
            for (var x = 0; x < ScreenWidth; x += Tile)
                surface.Canvas.DrawPicture(strokes, SKMatrix.CreateScaleTranslation(scale, scale, -corner.X - x, -corner.Y - y));
    }
}
