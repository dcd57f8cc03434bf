namespace Fenggu.Game.Tests;

/// <summary>What the way back, a tab and a slider sound like: one sound each, never two.</summary>
public sealed class ClickSoundTests : GameTest
{
    readonly Ear ear = new();
    readonly Driver user = Headless.StartWithStage(seed: 1);

    public override void Dispose()
    {
        Audio.Device = null;
        base.Dispose();
    }

    [Theory]
    [InlineData("governance/faction", "外交", "Page"), InlineData("governance/faction", "返回", "Page")]
    [InlineData("mansion/building", "成就", "Page"), InlineData("governance/talent-colleagues", "委托举荐", "Click")]
    [InlineData("governance/own-faction", "城市", "")]
    [InlineData("mansion/library", "返回", "Click"), InlineData("mansion/regions", "返回", "Click")]
    [InlineData("crafts/troops", "返回", "Page"), InlineData("crafts/troops-tree", "返回", "Click")]
    [InlineData("shell/past-lives", "返回", "Page"), InlineData("shell/past-life", "返回", "Click")]
    [InlineData("newgame/roles", "返回", "Page"), InlineData("town/academy", "离开", "")]
    public void A_click_has_its_one_sound(string sample, string caption, string sound)
    {
        Open(sample);
        user.Click(caption);
        Assert.Equal(sound, ear.Heard);
    }

    [Fact]
    public void An_amount_ticks_under_the_players_hand_alone()
    {
        Open("crafts/troops-dismiss");
        user.Find<AmountSlider>().Value = 1;
        Assert.Equal("", ear.Heard);
        user.ClickAt(user.Find<Slider>().Bounds.Center);
        Assert.Equal("Click", ear.Heard);
    }

    void Open(string sample)
    {
        Sample.In(typeof(Sample).Assembly).Single(known => known.Name == sample).Open();
        user.Settle();
        Audio.Device = ear;
        ear.Learn(SE.Page, SE.Click);
    }
}
