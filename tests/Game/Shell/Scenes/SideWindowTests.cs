namespace Fenggu.Game.Tests;

/// <summary>The small windows beside the game: the developer panel and the two prompts.</summary>
public sealed class SideWindowTests : GameTest
{
    readonly Driver player = Headless.StartWithStage(seed: 1);

    public SideWindowTests() => SampleGame.Play();

    [Theory]
    [InlineData(GuanJie.二品, GuanJie.一品), InlineData(GuanJie.无, GuanJie.无)]
    public void TheDeveloperPanelPromotesNoFurtherThanTheFirstGrade(GuanJie before, GuanJie after)
    {
        ZhuJue.I.f_guanjie = before;
        GameWindow.ShowWindow(new GM());
        player.Click("官升一级");
        player.Click("官升一级");
        Assert.Equal(after, ZhuJue.I.f_guanjie);
    }

    [Fact]
    public void TheDeveloperPanelGivesOneOfEveryItemThatIsNotUnique()
    {
        var held = ZhuJue.I.Items();
        GM.BaoWu();
        Assert.Equal(M_G_BaoWu.FindEntities(kind => !kind.f_isunique), ZhuJue.I.Items().Except(held).Select(item => item.f_baowu!));
    }

    [Theory]
    [InlineData("下次再说", 1), InlineData("下次再说 下次再说", -1), InlineData("前往", -1)]
    public void TheStorePromptEndsWithOneYesOrTwoNoes(string answers, int state)
    {
        foreach (var answer in answers.Split(' '))
        {
            GameWindow.ShowVelmorWindow();
            player.Click(answer);
        }
        Assert.Equal(state, DB.LoadKeyToInt(DBKey.VelmorStatus));
    }

    [Theory, InlineData("3星", true), InlineData("4星", false)]
    public void ALowRatingIsThankedForAndAHighOneClosesAtOnce(string stars, bool lingers)
    {
        GameWindow.ShowIOSRankWindow();
        player.Click(stars);
        Assert.Equal((lingers, lingers), (GameWindow.isShowing(), player.Sees("多谢您的评价。")));
        player.Advance(0.6f);
        Assert.Equal((false, -1), (GameWindow.isShowing(), DB.LoadKeyToInt(DBKey.IosRank)));
    }
}
