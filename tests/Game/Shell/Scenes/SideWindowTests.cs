namespace Fenggu.Game.Tests;

/// <summary>The small windows beside the game: the developer panel and the two prompts.</summary>
public sealed class SideWindowTests : GameTest
{
    readonly Driver player = Headless.StartWithStage(seed: 1);

    public SideWindowTests() => SampleGame.Play();

    [Theory]
    [InlineData(GuanJie.二品, GuanJie.一品), InlineData(GuanJie.无, GuanJie.无)]
    public void The_developer_panel_promotes_no_further_than_the_first_grade(GuanJie before, GuanJie after)
    {
        ZhuJue.I.f_guanjie = before;
        GameWindow.ShowWindow(new GM());
        player.Click("官升一级");
        player.Click("官升一级");
        Assert.Equal(after, ZhuJue.I.f_guanjie);
    }

    [Fact]
    public void The_developer_panel_gives_one_of_every_item_that_is_not_unique()
    {
        var held = ZhuJue.I.Items();
        GM.BaoWu();
        Assert.Equal(M_G_BaoWu.FindEntities(kind => !kind.f_isunique), ZhuJue.I.Items().Except(held).Select(item => item.f_baowu));
    }

    [Theory]
    [InlineData("下次再说", 1), InlineData("下次再说 下次再说", -1), InlineData("前往", -1)]
    public void The_store_prompt_ends_with_one_yes_or_two_noes(string answers, int state)
    {
        foreach (var answer in answers.Split(' '))
        {
            GameWindow.ShowVelmorWindow();
            player.Click(answer);
        }
        Assert.Equal(state, DB.LoadKeyToInt(DBKey.VelmorStatus));
    }

    [Theory, InlineData("3星", true), InlineData("4星", false)]
    public void A_low_rating_is_thanked_for_and_a_high_one_closes_at_once(string stars, bool lingers)
    {
        GameWindow.ShowIOSRankWindow();
        player.Click(stars);
        Assert.Equal((lingers, lingers), (GameWindow.isShowing(), player.Sees("多谢您的评价。")));
        player.Advance(0.6f);
        Assert.Equal((false, -1), (GameWindow.isShowing(), DB.LoadKeyToInt(DBKey.IosRank)));
    }
}
