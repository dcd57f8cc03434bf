namespace Fenggu.Pictures.Tests;

public class BattlePathTests
{
    [Fact]
    public void Ranks_and_banners_are_read_as_they_were_written()
    {
        var ranks = new RanksPicture("弓骑兵", "敌军", 10, RanksPose.Strike);
        var banner = new BannerPicture("友军");

        Assert.Equal(("Texture/Ranks/弓骑兵/敌军/10/Strike", "Texture/Ranks/Banner/友军"), (ranks.Path, banner.Path));
        Assert.Equal((ranks, banner), (RanksPicture.Read(ranks.Path), BannerPicture.Read(banner.Path)));
    }

    [Theory]
    [InlineData("Texture/Item/玉璧")]
    [InlineData(RanksPicture.Barge)]
    [InlineData("Texture/Ranks/步兵/自军/many/Rest")]
    [InlineData("Texture/Ranks/步兵/自军/3/Dance")]
    public void What_is_neither_is_not_read(string path)
    {
        Assert.Null(RanksPicture.Read(path));
        Assert.Null(BannerPicture.Read(path));
    }

    [Fact]
    public void An_effect_has_a_path_for_each_frame() => Assert.Equal("Texture/Effect/Fire/3", new EffectPicture(Effect.Fire, 3).Path);
}
