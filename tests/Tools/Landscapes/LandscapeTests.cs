using Fenggu.Graphics.Landscapes;
using SkiaSharp;

namespace Fenggu.Tools.Tests;

public sealed class LandscapeTests
{
    const int Shrink = 8;

    public static TheoryData<string> All => [.. new LandscapePainter().Paths];

    [Theory, MemberData(nameof(All))]
    public void A_landscape_covers_the_screen_and_is_the_same_each_time(string path)
    {
        using SKBitmap first = Paint(path), second = Paint(path);
        Assert.DoesNotContain(first.Pixels, pixel => pixel.Alpha < 255);
        Assert.Equal(first.Bytes, second.Bytes);
    }

    [Fact]
    public void Every_verse_has_a_landscape_that_is_light_where_its_ink_stands()
    {
        foreach (var number in Verse.All.Select(verse => verse.Picture).Distinct())
            AssertLight(Backdrops.Interlude(number), new(150, 130, 800, 980));
    }

    [Fact]
    public void The_title_is_light_behind_the_name_of_the_game() => AssertLight(Backdrops.RiverPass, new(260, 140, 600, 1220));

    static void AssertLight(string path, SKRectI area)
    {
        using var picture = Paint(path);
        for (var y = area.Top; y < area.Bottom; y += Shrink)
            for (var x = area.Left; x < area.Right; x += Shrink)
                Assert.True(picture.GetPixel(x / Shrink, y / Shrink).Green > 120, $"{path} is dark at {x}, {y}");
    }

    static SKBitmap Paint(string path)
    {
        var painter = new LandscapePainter();
        var info = painter.Describe(path);
        Assert.True(info is { Slow: true }, $"{path} is not painted off the frame");
        var bitmap = new SKBitmap((int)info.Width / Shrink, (int)info.Height / Shrink);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(1f / Shrink);
        painter.Paint(canvas, path, new(info.Width, info.Height));
        return bitmap;
    }
}
