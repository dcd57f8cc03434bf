namespace Fenggu.Graphics;

/// <summary>The picture files of a folder. Paths are only looked up in its listing, so none leads out of it.</summary>
public sealed class PictureFiles(string folder) : IPainter
{
    readonly Dictionary<string, string> files = List(folder);

    public IEnumerable<string> Paths => files.Keys;

    public PictureInfo? Describe(string path)
    {
        if (FileOf(path) is not { } file) return null;
        using var codec = SKCodec.Create(file);
        if (codec is { Info: var image }) return new(image.Width, image.Height) { Slow = image.Width * (long)image.Height > 512 * 512 };
        Log.Warning($"{file} is not a picture that can be read");
        return null;
    }

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        using var encoded = SKImage.FromEncodedData(FileOf(path));
        using var image = encoded?.ToRasterImage(ensurePixelData: true) ?? throw new InvalidDataException($"{FileOf(path)} is damaged");
        canvas.DrawImage(image, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    // "关羽.png" also stands for "关羽@42", unless that has a file of its own.
    string? FileOf(string path) =>
        files.GetValueOrDefault(path) ?? (path.LastIndexOf('@') is >= 0 and var cut ? FileOf(path[..cut]) : null);

    static Dictionary<string, string> List(string folder) =>
        (Directory.Exists(folder) ? Directory.GetFiles(folder, "*", SearchOption.AllDirectories) : [])
        .Where(file => Path.GetExtension(file).ToLowerInvariant() is ".png" or ".jpg" or ".jpeg" or ".webp")
        .Order(StringComparer.Ordinal)
        .GroupBy(file => Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'))
        .ToDictionary(same => same.Key, same => same.First());
}
