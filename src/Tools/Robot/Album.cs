using Fenggu.Graphics;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>Draws what the robot sees. Without being asked for more, it draws only the screen on which it failed.</summary>
sealed class Album(string folder)
{
    const int ScreensAPicture = 100, ScreensAWeighing = 10;

    readonly Renderer renderer = new(new PictureLibrary { Patient = true });
    readonly HashSet<string> pictured = [];
    int seen;
    double? megabytesAtFirst;

    /// <summary>Keeps the first sight of each kind of screen, and every hundredth screen.</summary>
    public bool KeepsSome { get; init; }

    /// <summary>Draws every screen, to learn how much memory the pictures take.</summary>
    public bool DrawsAll { get; init; }

    public int Drawn { get; private set; }

    /// <summary>The most that the process has grown outside the collector's heap since the first screen was drawn.</summary>
    public double PeakMegabytes { get; private set; }

    public IReadOnlyCollection<string> UnknownPictures => renderer.UnknownPictures;

    public void See(string screen)
    {
        seen++;
        var isDue = seen % ScreensAPicture == 0 | pictured.Add(screen);
        if (KeepsSome && isDue) Keep($"{seen:00000}-{screen}");
        else if (DrawsAll) Draw().Dispose();

        if (renderer.MissingGlyphs.Count > 0) throw new FaultFound($"no font has U+{renderer.MissingGlyphs.Min:X4}");
        if (DrawsAll && seen % ScreensAWeighing == 1) Weigh();
    }

    /// <returns>The file of the picture.</returns>
    public string Keep(string name)
    {
        var file = Path.Combine(Directory.CreateDirectory(folder).FullName, name + ".png");
        using var image = Draw();
        ScreenStudio.Write(image, file);
        return file;
    }

    void Weigh()
    {
        var now = PictureMemoryBenchmark.NativeMegabytes();
        megabytesAtFirst ??= now;
        PeakMegabytes = Math.Max(PeakMegabytes, now - megabytesAtFirst.Value);
    }

    SKImage Draw()
    {
        Drawn++;
        return renderer.Snapshot(Stage.Current);
    }
}
