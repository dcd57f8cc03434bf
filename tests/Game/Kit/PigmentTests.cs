namespace Fenggu.Game.Tests;

public class PigmentTests
{
    [Theory]
    [InlineData(0x00FF00)]
    [InlineData(0x06D7FF)]
    [InlineData(0xFFFF00)]
    [InlineData(0xFF00FF)]
    [InlineData(0x0000FF)]
    [InlineData(0xFF0000)]
    public void A_glaring_colour_is_calmed_but_keeps_its_family_and_its_opacity(uint rgb)
    {
        var pigment = Pigment.Of(Color.Rgb(rgb).WithAlpha(0.5f));
        var before = Oklch.Of(Color.Rgb(rgb));
        var after = Oklch.Of(pigment);
        Assert.True(after.Chroma < before.Chroma * 0.65f);
        Assert.InRange(after.Hue - before.Hue, -25, 25);
        Assert.Equal(0.5f, pigment.A);
    }

    [Fact]
    public void Between_black_and_white_no_grey_is_neutral()
    {
        var ash = Pigment.Of(Color.Bytes(86, 86, 86));
        Assert.True(ash.R > ash.G && ash.G > ash.B);
        Assert.Equal([Color.Black, Color.White], new[] { Color.Black, Color.White }.Select(Pigment.Of));
    }

    [Fact]
    public void The_colours_of_the_theme_are_drawn_as_they_are()
    {
        Color[] colors = [Theme.Vermilion, Theme.Jade, Theme.Azure, Theme.Ochre, Theme.Gold, Theme.Oxblood, Theme.Paper, Color.Clear];
        Assert.Equal(colors, colors.Select(Pigment.Of));
    }
}
