using Fenggu.Graphics;

namespace Fenggu.Tools;

/// <summary>City scenes and battlefields, each from its path to the pixels of a 1920 × 1080 screen.</summary>
sealed class TownscapeBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        var all = PictureCatalogue.Shipped.Painters.SelectMany(painter => painter.Paths).ToList();
        var towns = all.Where(path => CityPicture.Read(path) != null);
        var battlefields = all.Where(path => BattleGroundPicture.Read(path) != null);
        foreach (var (name, paths) in new[] { ("town", towns), ("battlefield", battlefields) })
        {
            Paint(paths.First());
            var before = Environment.CpuUsage.TotalTime;
            var times = paths.Select(path => Timing.Milliseconds(() => Paint(path))).Order().ToList();
            yield return new($"paint_{name}", times[times.Count / 2], "ms");
            yield return new($"paint_{name}_slowest", times[^1], "ms");
            yield return new($"paint_{name}_processor_time", (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / times.Count, "ms");
        }
    }

    static void Paint(string path)
    {
        var stage = Stage.Reset();
        var size = PictureCatalogue.Shipped.Describe(path)!.Size;
        stage.Layer(0).Add(new Picture(path, size.X, size.Y));
        new Renderer(new PictureLibrary { Patient = true }).Snapshot(stage).Dispose();
    }
}
