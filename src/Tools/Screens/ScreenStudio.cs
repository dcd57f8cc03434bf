using Fenggu.Graphics;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>What came of opening, drawing and closing a sample.</summary>
sealed record ScreenShot(SKImage Image, List<string> Flaws) : IDisposable
{
    public void Dispose() => Image.Dispose();
}

/// <summary>Opens samples without a window and takes their pictures.</summary>
sealed class ScreenStudio
{
    public const ulong Seed = 1;

    public static IReadOnlyList<Sample> Samples { get; } = Sample.In(typeof(Sample).Assembly, typeof(ScreenStudio).Assembly);

    public Renderer Renderer { get; } = new(new PictureLibrary { Patient = true });

    /// <summary>Shows a sample in a fresh game and lets it run until its picture is due.</summary>
    public static Stage Open(Sample sample)
    {
        Headless.StartWithStage(Seed);
        sample.Open();
        new Driver().Advance(sample.Seconds);
        return Stage.Current;
    }

    public static void Write(SKImage image, string file)
    {
        using var pixels = image.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 2))!;
        File.WriteAllBytes(file, png.AsSpan());
    }

    public ScreenShot Shoot(Sample sample, int width = 1920, int height = 1080)
    {
        List<string> flaws = [];
        void Note(LogLevel level, string text)
        {
            if (level == LogLevel.Error) flaws.Add(text);
        }

        Renderer.MissingGlyphs.Clear();
        Renderer.UnknownPictures.Clear();
        Log.Written += Note;
        Guard.Run(() => flaws.AddRange(Inspection.Flaws(Open(sample))));
        var image = Renderer.Snapshot(Stage.Current, width, height);
        Stage.Reset();
        Log.Written -= Note;
        flaws.AddRange(Renderer.MissingGlyphs.Select(code => $"no font has 「{char.ConvertFromUtf32(code)}」 (U+{code:X4})"));
        flaws.AddRange(Renderer.UnknownPictures.Select(path => $"nobody paints {path}"));
        return new(image, flaws);
    }
}
