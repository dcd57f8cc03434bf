using Fenggu.Graphics;
using SkiaSharp;
using Vector3 = System.Numerics.Vector3;

namespace Fenggu.Tools.Tests;

public sealed class TownscapeTests
{
    const float Scale = 0.25f;

    public static TheoryData<BattleGroundType> Grounds => [.. Enum.GetValues<BattleGroundType>()];

    [Theory]
    [InlineData("晋阳")]
    [InlineData("陈留")]
    [InlineData("洛阳")]
    public void A_town_is_opaque_and_has_another_tone_in_each_season(string city)
    {
        var tones = Enum.GetValues<JiJie>().Select(season =>
        {
            using var picture = Paint(new CityPicture($"{season}", city).Path);
            Assert.DoesNotContain(picture.Pixels, pixel => pixel.Alpha < 255);
            return Tone(picture, picture.Info.Rect);
        }).ToList();
        Assert.All(tones.Zip([.. tones[1..], tones[0]]), pair => Assert.True(Vector3.Distance(pair.First, pair.Second) > 5));
    }

    [Fact]
    public void No_snow_falls_in_the_far_south()
    {
        using SKBitmap north = Paint("Texture/City/冬_洛阳"), south = Paint("Texture/City/冬_交趾");
        Assert.InRange(Tone(north, north.Info.Rect).Z - Tone(south, south.Info.Rect).Z, 30, 255);
    }

    [Fact]
    public void A_new_owner_changes_the_banners_and_nothing_else()
    {
        using SKBitmap before = Paint("Texture/City/春_许昌@#34549B曹"), after = Paint("Texture/City/春_许昌@#B3372B孙");
        var changed = before.Pixels.Zip(after.Pixels).Count(pair => pair.First != pair.Second);
        Assert.InRange(changed, 200, before.Width * before.Height / 50);
    }

    [Theory]
    [MemberData(nameof(Grounds))]
    public void A_battlefield_shows_water_in_the_cells_where_its_layout_has_it(BattleGroundType ground)
    {
        var layout = new TileLayout(Assets.Text($"realm/battlefields/{ground}.txt"), "");
        using var picture = Paint("Texture/BattleGround/" + FieldView.GetMapPng(JiJie.秋, ground));
        foreach (var cell in TileLayout.Positions(5, 10).Where(cell => layout.SignAt(cell) is '水' or '平'))
        {
            var heart = Rect.Around(FieldLayout.CentreOf(cell) * Scale, FieldLayout.CellSize * Scale / 2);
            var tone = Tone(picture, SKRectI.Round(SKRect.Create(heart.X, heart.Y, heart.Width, heart.Height)));
            Assert.True(tone.Z > tone.X == (layout.SignAt(cell) == '水'), $"{cell} is {tone}");
        }
    }

    static SKBitmap Paint(string path)
    {
        var painter = PictureCatalogue.Shipped.Painters.Single(painter => painter.Describe(path) != null);
        var size = painter.Describe(path)!.Size;
        var picture = new SKBitmap((int)(size.X * Scale), (int)(size.Y * Scale));
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        canvas.Scale(Scale);
        lock (painter) painter.Paint(canvas, path, new(size.X, size.Y));
        return picture;
    }

    /// <summary>The mean red, green and blue of an area.</summary>
    static Vector3 Tone(SKBitmap picture, SKRectI area)
    {
        var sum = Vector3.Zero;
        foreach (var offset in TileLayout.Positions(area.Width, area.Height))
        {
            var pixel = picture.GetPixel(area.Left + (int)offset.X, area.Top + (int)offset.Y);
            sum += new Vector3(pixel.Red, pixel.Green, pixel.Blue);
        }
        return sum / (area.Width * area.Height);
    }
}
