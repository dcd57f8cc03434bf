using Fenggu.Graphics.Portraits;
using SkiaSharp;

namespace Fenggu.Graphics.Tests;

public sealed class PortraitTests
{
    static readonly LookBook Book = LookBook.Shipped;

    [Fact]
    public void Every_figure_is_painted_and_stays_within_its_picture()
    {
        var cutOff = Book.Keys.AsParallel().Where(key =>
        {
            var pixels = Paint(PortraitPainter.Figures + key, 100, 120);
            Assert.True(pixels[50 * 100 + 50].Alpha > 240, $"{key} has no face");
            return pixels.Where((_, i) => i < 100 || i % 100 is 0 or 99).Any(pixel => pixel.Alpha > 128);
        });
        Assert.Empty(cutOff.ToList());
    }

    [Fact]
    public void No_two_heads_are_alike_at_the_size_of_a_list()
    {
        var heads = Book.Keys.AsParallel().Select(key => (Key: key, Pixels: Paint(PortraitPainter.Heads + key, 32, 32))).ToList();
        var twins = heads.Index().AsParallel().SelectMany(one => heads.Skip(one.Index + 1)
            .Where(other => Difference(one.Item.Pixels, other.Pixels) < 0.04).Select(other => $"{one.Item.Key} {other.Key}"));
        Assert.Empty(twins.ToList());
    }

    [Theory]
    [InlineData("关羽@40")]
    [InlineData("无名氏")]
    [InlineData("")]
    [InlineData("貂蝉@-3")]
    [InlineData("曹操@999")]
    [InlineData("曹操@老")]
    public void Any_key_gives_a_face_and_always_the_same(string key)
    {
        var head = Paint(PortraitPainter.Heads + key, 160, 160);
        Assert.Equal(255, head[90 * 160 + 80].Alpha);
        Assert.Equal(head, Paint(PortraitPainter.Heads + key, 160, 160));
    }

    [Fact]
    public void A_person_grows_old_and_stays_himself()
    {
        var (child, youth, man, elder) = (Book.Of("关羽@8"), Book.Of("关羽@17"), Book.Of("关羽@35"), Book.Of("关羽@80"));
        Assert.False(child.IsArmoured);
        Assert.Equal([Beard.无须, Beard.无须, Beard.长髯], [child.Beard, youth.Beard, man.Beard]);
        Assert.True(man.BeardColor.Luminance < 0.2f && elder.BeardColor.Luminance > 0.8f && elder.Wrinkles > man.Wrinkles);
        Assert.Equal(man, elder with { Age = man.Age, BeardLength = man.BeardLength });
    }

    [Fact]
    public void An_unknown_key_is_read_for_hints()
    {
        Assert.True(Book.Of("某夫人").IsWoman);
        Assert.True(Book.Of("某武将_老年") is { IsWoman: false, IsArmoured: true, Age: > 60 });
    }

    // The share of the pixels that differ plainly.
    static double Difference(SKColor[] one, SKColor[] other)
    {
        var count = 0;
        for (var i = 0; i < one.Length; i++)
            if (Math.Abs(one[i].Red - other[i].Red) + Math.Abs(one[i].Blue - other[i].Blue) + Math.Abs(one[i].Alpha - other[i].Alpha) > 40)
                count++;
        return (double)count / one.Length;
    }

    static SKColor[] Paint(string path, int width, int height)
    {
        using var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        new PortraitPainter().Paint(canvas, path, new(width, height));
        return bitmap.Pixels;
    }
}
