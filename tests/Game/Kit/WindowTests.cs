namespace Fenggu.Game.Tests;

public class WindowTests : KitTest
{
    PanDuanWindow Ask(string title)
    {
        var window = GameWindow.ShowPanDuanWindow();
        window.init(title, "可否？");
        window.YesAction = Note(title + "是");
        window.NoAction = Note(title + "否");
        User.Advance(0);
        return window;
    }

    [Fact]
    public void Only_the_top_window_is_shown_and_answers()
    {
        var first = Ask("甲");
        var second = Ask("乙");
        var third = Ask("丙");
        Assert.Equal([third], User.All<Window>());

        second.Close();
        User.Press(Key.Enter);
        Assert.Equal([first], User.All<Window>());

        first.Active = false;
        User.Advance(0);
        User.Press(Key.Escape);
        Assert.Equal(["丙是", "甲否"], Trace);
        Assert.False(GameWindow.isShowing());
    }

    [Fact]
    public void A_window_opened_by_the_answer_ends_up_on_top()
    {
        var question = Ask("甲");
        question.YesAction = () =>
        {
            Assert.False(question.IsDestroyed);
            Ask("乙");
        };
        User.Click("是");
        Assert.True(question.IsDestroyed && User.Sees("乙"));
    }

    [Fact]
    public void However_high_a_window_would_be_its_title_stays_below_the_HUD()
    {
        GameWindow.ShowWindow(new Window(height: 1400) { Title = "甲" });
        User.Advance(0);
        Assert.True(User.Find<TitlePlate>().Bounds.Y >= MainUI.BarHeight);
    }

    [Fact]
    public void An_open_list_lets_the_program_sleep()
    {
        GameWindow.ShowWindow(new PersonChooserWindow()).Ask([Player], ["年龄"], _ => { });
        User.Advance(0.1f);
        Assert.True(User.Stage.IsAsleep);
    }

    [Fact]
    public void A_failing_answer_still_closes_the_question()
    {
        Ask("甲").YesAction = () => throw new InvalidOperationException();
        User.Click("是");
        Assert.Single(TakeErrors());
        Assert.False(GameWindow.isShowing());
    }

    [Theory, InlineData(1, "确定"), InlineData(2, "观看（1/3）"), InlineData(3, "观看"), InlineData(5, "是")]
    public void The_layout_names_the_confirming_button(int layout, string caption)
    {
        var question = Ask("甲");
        question.SetButtonType(layout);
        question.SetTpye3ButtonText("（1/3）");
        Assert.Contains(caption, User.Texts());
    }

    [Fact]
    public void A_window_that_needs_an_answer_ignores_Esc_and_keeps_it_from_the_page()
    {
        GamePage.Open(new("page", null, navigator => navigator.showPage(new Page())));
        GameWindow.ShowWindow(new Window { CanGoBack = false });
        User.Press(Key.Escape);
        Assert.True(GameWindow.isShowing() && GamePage.isShowing());
    }

    [Theory, InlineData(1, "丙"), InlineData(2, "乙丙")]
    public void A_chooser_hands_over_what_was_marked_and_leaves_no_mark(int most, string expected)
    {
        List<M_S_WuJiang> persons = [.. "甲乙丙".Select(name => General($"{name}"))];
        persons.ForEach(person =>
        {
            person.f_xing = person.f_name;
            person.f_isselected = true;
        });
        GameWindow.ShowWindow(new PersonChooserWindow()).Ask(persons, ["年龄"], chosen => Trace.AddRange(chosen.Select(p => p.f_name)), most);
        User.Advance(0);
        User.Press(Key.Enter);
        Assert.True(GameWindow.isShowing());

        foreach (var name in "甲乙丙甲丙") User.Click($"{name}");
        Assert.Equal(most, User.All<MissionWujiangSelectOption>().Count(row => row.IsMarked));
        User.Press(Key.Enter);
        Assert.Equal(expected, string.Concat(Trace));
        Assert.DoesNotContain(persons, person => person.f_isselected);
    }

    [Fact]
    public void An_amount_stays_in_its_range_and_nothing_cannot_be_confirmed()
    {
        GameWindow.ShowWindow(new AmountWindow()).Ask(0, 30, "石", amount => Trace.Add($"{amount}"));
        User.Click("减少");
        User.Press(Key.Enter);
        User.Click("最大");
        User.Press(Key.Right);
        User.Press(Key.Left);
        User.Press(Key.Enter);
        Assert.Equal(["29"], Trace);
    }
}
