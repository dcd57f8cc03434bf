namespace Fenggu.Game.Tests;

public sealed class MineralsTests
{
    [Fact]
    public void No_faction_is_drawn_glaring_or_too_pale_for_the_paper()
    {
        Assert.All(FactionColors._colors.Values.Select(color => color.AsMineral()), pigment =>
        {
            float[] channels = [pigment.R, pigment.G, pigment.B];
            Assert.InRange(channels.Max() - channels.Min(), 0, 0.6f);
            Assert.InRange(pigment.Luminance, 0.15f, 0.72f);
        });
    }

    [Fact]
    public void Different_colours_stay_different_so_that_their_lands_keep_a_border()
    {
        var stored = FactionColors._colors.Values.Distinct().ToList();
        Assert.Distinct(stored.Select(color => color.AsMineral().Hex));
    }
}
