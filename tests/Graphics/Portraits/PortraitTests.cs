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
            var pixels = Paint(PortraitView.HalfLength, key, 100, 120);
            Assert.True(pixels[50 * 100 + 50].Alpha > 240, $"{key} has no face");
            return pixels.Where((_, i) => i < 100 || i % 100 is 0 or 99).Any(pixel => pixel.Alpha > 128);
        });
        Assert.Empty(cutOff.ToList());
    }

    [Fact]
    public void No_two_heads_are_alike_at_the_size_of_a_list()
    {
        var heads = Book.Keys.AsParallel().Select(key => (Key: key, Pixels: Paint(PortraitView.Head, key, 32, 32))).ToList();
        var twins = heads.Index().AsParallel().SelectMany(one => heads.Skip(one.Index + 1)
            .Where(other => Difference(one.Item.Pixels, other.Pixels) < 0.04).Select(other => $"{one.Item.Key} {other.Key}"));
        Assert.Empty(twins.ToList());
    }

    [Fact]
    public void No_cap_or_plume_is_cut_off_in_the_square_picture()
    {
        const int side = 96, shoulders = 76;
        var cutOff = Book.Keys.AsParallel().Where(key => Paint(PortraitView.Head, key, side, side).Take(shoulders * side)
            .Where((_, i) => i < side || i % side is 0 or side - 1).Any(pixel => pixel.Alpha > 128));
        Assert.Empty(cutOff.ToList());
    }

    [Theory]
    [InlineData("赵云 马超 周瑜 孙策 陆逊 姜维 吕布 郭嘉 曹植 钟会 关平 凌统 主角_英武 主角_书生 主角_游侠 主角_骁骑 主角_公子 主角_儒将")]
    [InlineData("貂蝉 甄宓 大乔 小乔 孙尚香 蔡琰 黄月英 主角_红缨 主角_才女 主角_银甲 主角_闺秀 主角_侠女 主角_素心 主角_贵女 主角_巾帼")]
    public void The_young_differ_in_the_drawing_of_their_faces(string keys)
    {
        static Enum[] Features(Look look) => [look.FaceShape, look.Eye, look.Brow, look.Nose, look.Mouth, look.Expression];
        var faces = keys.Split(' ').Select(key => (Key: key, Features: Features(Book.Of(new Likeness(key))))).ToList();
        var alike = faces.SelectMany((one, i) => faces.Skip(i + 1)
            .Where(other => one.Features.Except(other.Features).Count() < 2).Select(other => $"{one.Key} {other.Key}"));
        Assert.Empty(alike);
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
        var head = Paint(PortraitView.Head, key, 160, 160);
        Assert.Equal(255, head[90 * 160 + 80].Alpha);
        Assert.Equal(head, Paint(PortraitView.Head, key, 160, 160));
    }

    [Fact]
    public void A_person_grows_old_and_stays_himself()
    {
        var child = Book.Of(new Likeness("关羽", 8));
        var youth = Book.Of(new Likeness("关羽", 17));
        var man = Book.Of(new Likeness("关羽", 35));
        var elder = Book.Of(new Likeness("关羽", 80));
        Assert.False(child.IsArmoured);
        Assert.Equal([Beard.无须, Beard.无须, Beard.长髯], [child.Beard, youth.Beard, man.Beard]);
        Assert.True(man.BeardColor.Luminance < 0.2f && elder.BeardColor.Luminance > 0.8f && elder.Wrinkles > man.Wrinkles);
        Assert.Equal(man, elder with { Age = man.Age, BeardLength = man.BeardLength });
    }

    [Theory]
    [InlineData("关羽", 40, "捋须")]
    [InlineData("关羽", 17, "侍立")]
    [InlineData("张飞", 8, "侍立")]
    [InlineData("某文官_笏板_肩扛_无须", null, "侍立")]
    public void A_stance_is_taken_only_where_beard_and_hands_allow_it(string face, int? age, string stance) =>
        Assert.Equal(stance, $"{Book.Of(new Likeness(face, age)).Stance}");

    [Theory]
    [InlineData("关羽", true, "拱手")]
    [InlineData("诸葛亮", true, "羽扇")]
    [InlineData("关羽", false, "偃月刀")]
    public void He_who_comes_unarmed_leaves_only_weapons_behind(string face, bool isUnarmed, string prop) =>
        Assert.Equal(prop, $"{Book.Of(new Likeness(face, 40), isUnarmed).Prop}");

    [Fact]
    public void An_unknown_key_is_read_for_hints()
    {
        Assert.True(Book.Of(new Likeness("某夫人")).IsWoman);
        Assert.True(Book.Of(new Likeness("某武将_老年")) is { IsWoman: false, IsArmoured: true, Age: > 60 });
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

    static SKColor[] Paint(PortraitView view, string key, int width, int height)
    {
        var portrait = new PortraitPicture(view, new(key));
        using var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        new PortraitPainter().Paint(canvas, portrait.Path, new(width, height));
        return bitmap.Pixels;
    }
}
