namespace Fenggu.Game.Tests;

public class PageTests : KitTest
{
    static string History => string.Concat(GamePage.histories.Select(entry => entry.n));

    static string? Shown => (GamePage.Current as Page)?.Title;

    static void Open(string titles)
    {
        foreach (var title in titles)
            GamePage.Open(new($"{title}", null, navigator => navigator.showPage(new Page { Title = $"{title}" })));
    }

    [Fact]
    public void Esc_walks_back_through_the_history_and_out()
    {
        Open("ABC");
        foreach (var (shown, history) in new[] { ("B", "AB"), ("A", "A"), (null, "") })
        {
            User.Press(Key.Escape);
            Assert.Equal((shown, history), (Shown, History));
        }
        Assert.Empty(User.Clickables());
    }

    [Fact]
    public void A_back_action_takes_the_place_of_one_step()
    {
        Open("ABC");
        GamePage.SetBackAction(Note("back"));
        User.Click("返回");
        Assert.Equal((null, "AB"), (Shown, History));
        GamePage.Back();
        Assert.Equal("A", Shown);

        GamePage.SetBackAction(Note("forgotten"));
        Open("D");
        GamePage.Back();
        Assert.Equal(["back"], Trace);
    }

    [Fact]
    public void The_history_outlives_a_scene_but_not_a_life()
    {
        Open("AB");
        Stage.Current.Load(() => new Stack());
        Open("X");
        Stage.Current.Load(() => new Stack { new GamePage() });
        Assert.Equal(("B", "AB"), (Shown, History));

        DB.Clear();
        Assert.Equal("", History);
    }

    [Fact]
    public void Closing_all_keeps_the_history()
    {
        Open("AB");
        GamePage.CloseAll();
        Assert.Empty(User.All<Page>());
        GamePage.Back();
        Assert.Equal("A", User.Find<Page>().Title);
    }
}
