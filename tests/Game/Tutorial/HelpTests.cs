namespace Fenggu.Game.Tests;

public sealed class HelpTests : GameTest
{
    readonly Driver user;

    public HelpTests() => user = Headless.StartWithStage(seed: 1);

    [Fact]
    public void A_pages_button_opens_its_topic_and_Esc_closes_only_the_help()
    {
        SampleGame.Play(MainUI.ZhuJueTab);
        user.Click("帮助");
        Assert.True(user.Sees("每差一点"));

        user.Press(Key.Escape);
        Assert.False(HelpManager.IsShowing);
        Assert.IsType<ZhuJuePage>(GamePage.Current);
    }

    [Theory]
    [InlineData("治所变更", "治所变更", "1.) 2.) 3.)"), InlineData("没有这一条", "帮助", "")]
    public void Another_topic_replaces_title_and_paragraphs(string topic, string title, string numbers)
    {
        HelpManager.ShowHelp("主角");
        HelpManager.ShowHelp(topic);

        Assert.Equal(title, Assert.Single(user.All<HelpWindow>()).Title);
        Assert.Equal(numbers, string.Join(' ', user.Texts().Where(text => text.EndsWith(".)"))));
    }

    [Fact]
    public void The_gate_guards_ways_are_explained_above_his_talk()
    {
        SampleGame.Play();
        GameDialogue.StartConversation(new D_MenWei(ZhuJue.City!));
        user.Click("帮助");
        user.Press(Key.Digit1);
        Assert.True(user.Sees("六成把握"));

        user.Click("知道了");
        user.Settle();
        Assert.True(user.Sees("潜入"));
    }

    [Fact]
    public void A_skill_says_what_it_helps() =>
        Assert.Matches("「整顿集市」.*献策时，贡献提高10%.*「治安」任务", M_G_Skill.Require("巡察").f_desc);
}
