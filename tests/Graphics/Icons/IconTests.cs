using Fenggu.Graphics.Icons;
using SkiaSharp;

namespace Fenggu.Graphics.Tests;

public sealed class IconTests
{
    static readonly List<IconPainter> Painters = [.. PictureCatalogue.Shipped.Painters.OfType<IconPainter>()];

    [Fact]
    public void No_icon_is_blank_or_cut_off_by_its_edge()
    {
        var flaws = new List<string>();
        foreach (var painter in Painters)
            foreach (var path in painter.Paths)
            {
                using var icon = Paint(painter, path);
                var pixels = icon.Pixels;
                var width = icon.Width;
                bool IsAtEdge(int index) => index < width || index >= pixels.Length - width || (index + 1) % width < 2;
                if (pixels.Count(pixel => pixel.Alpha > 30) < pixels.Length / 100) flaws.Add($"{path} is blank");
                if (pixels.Where((pixel, index) => IsAtEdge(index) && pixel.Alpha > 230).Count() > 2) flaws.Add($"{path} is cut off");
            }
        Assert.True(flaws.Count == 0, string.Join('\n', flaws));
    }

    [Fact]
    public void No_two_pictures_of_a_folder_are_the_same()
    {
        var twins = Painters.SelectMany(painter => painter.Paths.GroupBy(path => (Path.GetDirectoryName(path), Fingerprint(painter, path))))
            .Where(same => same.Count() > 1);
        Assert.Empty(twins.Select(same => string.Join(" = ", same)));
    }

    static string Fingerprint(IPainter painter, string path)
    {
        using var icon = Paint(painter, path);
        return Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(icon.Bytes));
    }

    static SKBitmap Paint(IPainter painter, string path)
    {
        var size = painter.Describe(path)!.Size;
        var icon = new SKBitmap((int)size.X, (int)size.Y);
        using var canvas = new SKCanvas(icon);
        canvas.Clear();
        painter.Paint(canvas, path, new(icon.Width, icon.Height));
        return icon;
    }
}
