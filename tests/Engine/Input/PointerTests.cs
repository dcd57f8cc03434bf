namespace Fenggu.Engine.Tests;

public sealed class PointerTests : StageTest
{
    Button Add(string caption, float x = 0) => Show(new Button(caption, Tell(caption)).Sized(200, 100).At(x, 0));

    IEnumerable<string> Offered => Player.Clickables().Select(thing => thing.Caption);

    [Fact]
    public void The_topmost_takes_a_click_and_what_is_partly_covered_is_still_offered()
    {
        Add("藏");
        Add("下");
        Add("上", x: 80);
        Show(new Text("只是字"));
        Assert.Equal(["下", "上"], Offered);
        Player.ClickAt(new(100, 50));
        Player.Click("下");
        AssertStory("上 下");
        Assert.Throws<InvalidOperationException>(() => Player.Click("藏"));
    }

    [Fact]
    public void The_second_of_a_double_click_reaches_only_what_the_first_did()
    {
        void DoubleClick()
        {
            for (var click = 0; click < 2; click++) Player.ClickAt(new(100, 50), looks: false);
        }
        Add("下");
        var leaving = Add("出城");
        leaving.Clicked += leaving.Destroy;
        DoubleClick();
        Player.Advance(0.6f);
        DoubleClick();
        AssertStory("出城 下 下");
    }

    [Fact]
    public void A_click_close_by_hits_nothing_new_beside_a_harmless_ground()
    {
        Add("人物").Clicked += () =>
        {
            Show(new Stack { Modal = true, IsHarmless = true, Clicked = Tell("继续") }).Anchored(Anchor.Fill);
            Add("选项", x: 110);
        };
        foreach (var x in (float[])[90, 125, 90]) Player.ClickAt(new(x, 50), looks: false);
        AssertStory("人物 继续");
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Clicks_without_a_pause_get_through_soon(bool isButton)
    {
        Show((isButton ? new Button() : new Stack()).With(below => below.Clicked = Tell("下")).Sized(200, 100));
        var leaving = Add("出城");
        leaving.Clicked += leaving.Destroy;
        for (var click = 0; click < 5; click++)
        {
            Player.ClickAt(new(100, 50), looks: false);
            Player.Advance(0.15f);
        }
        AssertStory("出城 下");
    }

    [Fact]
    public void A_click_close_to_the_last_one_counts_where_nothing_has_come_up()
    {
        Add("减");
        Add("增", x: 200);
        foreach (var x in (float[])[190, 210, 190]) Player.ClickAt(new(x, 50), looks: false);
        AssertStory("减 增 减");
    }

    [Fact]
    public void Whoever_misses_a_thing_on_a_ground_that_only_feels_the_hand_hits_it_at_once()
    {
        Show(new Node { PressChanged = _ => { } }.Sized(600, 100));
        Add("许昌", x: 200);
        foreach (var x in (float[])[190, 210]) Player.ClickAt(new(x, 50), looks: false);
        AssertStory("许昌");
    }

    [Fact]
    public void The_right_button_does_what_Esc_does()
    {
        Add("关").Shortcut = Key.Escape;
        Stage.Current.Input.SecondaryClick();
        AssertStory("关");
    }

    [Fact]
    public void A_disabled_button_swallows_the_click()
    {
        Add("下");
        Add("上").Enabled = false;
        Player.ClickAt(new(50, 50));
        AssertStory("");
        Assert.Empty(Offered);
    }

    [Fact]
    public void A_panel_keeps_clicks_from_the_backdrop_that_closes_it()
    {
        Add("页面");
        var panel = new Node { BlocksPointer = true }.Sized(500, 500).Anchored(Anchor.Center);
        Show(new Stack { Modal = true, Clicked = Tell("close"), Children = { panel } });
        Player.ClickAt(Stage.Canvas.Center);
        AssertStory("");
        Player.ClickAt(new(50, 50));
        AssertStory("close");
    }

    [Theory, InlineData("moved off"), InlineData("hidden"), InlineData("covered"), InlineData("focus lost")]
    public void A_press_is_no_click_when_something_comes_between(string what)
    {
        var button = Add("确定");
        Stage.Input.PointerDown(new(50, 50));
        if (what == "hidden") button.With(b => b.Active = false).Active = true;
        if (what == "covered") Show(new Node { Modal = true });
        if (what == "focus lost") Stage.SetFocus(false);
        Stage.Input.PointerUp(what == "moved off" ? new(500, 50) : new(50, 50));
        AssertStory("");
        Assert.False(button.IsPressed);
    }

    [Fact]
    public void Hover_follows_what_moves_under_a_still_pointer()
    {
        var button = Add("甲").With(b => b.HoverChanged = over => Story.Add($"{over}"));
        Player.Hover(button);
        button.Position = new(900, 0);
        Stage.Advance(0);
        AssertStory("True False");
    }

    [Fact]
    public void Clicks_meet_a_turned_and_scaled_node_where_it_is_drawn()
    {
        Show(new Node { Rotation = 90, Scale = 2, ClickedAt = at => Story.Add($"{at.X:0},{at.Y:0}") }
            .Sized(200, 20).At(500, 500, Anchor.Center));
        Player.ClickAt(new(590, 500));
        Player.ClickAt(new(500, 680));
        AssertStory("190,10");
    }

    [Fact]
    public void A_faulty_handler_is_logged_and_the_next_click_works()
    {
        Add("坏").Clicked = () => throw new InvalidOperationException("坏了");
        Add("好", x: 300);
        Player.Click("坏");
        Player.Click("好");
        TakeError("坏了");
        AssertStory("好");
    }

    [Fact]
    public void A_key_goes_to_one_node_only_and_never_through_a_modal_one()
    {
        var page = Show(new Button("确定", Tell("page-enter")) { Shortcut = Key.Enter });
        page.BindKey(Key.Escape, Tell("page-back"));
        var window = Show(new Stack { Modal = true });
        window.BindKey(Key.Escape, window.Destroy);
        Stage.Layer(40).BindKey(Key.F12, Tell("panel"));
        foreach (var key in new[] { Key.Enter, Key.F12, Key.Escape }) Player.Press(key);
        Stage.Input.KeyDown(new(Key.Escape, Repeat: true));
        AssertStory("panel");
        Player.Press(Key.Enter);
        page.Enabled = false;
        Player.Press(Key.Enter);
        AssertStory("panel page-enter");
    }
}
