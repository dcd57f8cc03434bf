namespace Fenggu.Engine.Tests;

public sealed class ControlTests : StageTest
{
    [Fact]
    public void Tabs_report_only_a_tab_that_comes_on()
    {
        var tabs = Show(new Tabs(["主角", "势力", "地图"], index => Story.Add($"{index}")));
        foreach (var caption in new[] { "主角", "地图", "地图" }) Player.Click(caption);
        tabs.Selected = 1;
        tabs.SelectQuietly(0);
        AssertStory("2 1");
        Assert.Equal([true, false, false], tabs.Toggles.Select(tab => tab.IsOn));
    }

    [Fact]
    public void The_click_sound_comes_before_the_action_and_not_from_a_silent_button()
    {
        Button.AnyClicked = _ => Story.Add("sound");
        Show(new HBox { new Button("甲", Tell("甲")), new Toggle("乙", on => Story.Add($"{on}")) { Silent = true } });
        foreach (var caption in new[] { "甲", "乙", "乙" }) Player.Click(caption);
        Button.AnyClicked = null;
        AssertStory("sound 甲 True False");
    }

    [Theory, InlineData(-500, 0), InlineData(526, 500), InlineData(640, 600), InlineData(2000, 1050)]
    public void A_slider_snaps_to_its_steps_and_still_reaches_an_odd_end(float x, float value)
    {
        var slider = Show(new Slider(0, 1050, step: 100).Sized(1102).At(0, 0));
        Player.Drag(new(300, 30), new(x, 400));
        Assert.Equal(value, slider.Value);
    }

    [Fact]
    public void A_touchpads_small_turns_make_a_notch_together()
    {
        var slider = Show(new Slider(0, 100, step: 5).Sized(1102).At(0, 0));
        for (var turn = 0; turn < 10; turn++) Player.Wheel(slider, 0.125f);
        Assert.Equal(5, slider.Value);
        Player.Wheel(slider, -1);
        Assert.Equal(0, slider.Value);
    }

    [Fact]
    public void A_narrower_range_pulls_the_value_in_and_says_so()
    {
        var slider = new Slider(0, 100, 1, value => Story.Add($"{value}")) { Value = 80 };
        slider.SetRange(0, 30);
        slider.SetRange(0, -5);
        AssertStory("80 30 0");
    }

    [Fact]
    public void An_input_method_owns_the_keys_until_it_commits()
    {
        var field = Show(new TextField { Value = "关" }.At(0, 0));
        Stage.Input.Focus = field;
        var caret = field.CaretBounds.X;
        Stage.Input.TextComposed("yu");
        Player.Press(Key.Backspace);
        Player.Press(Key.Enter);
        Assert.True(field is { Value: "关", IsFocused: true } && field.CaretBounds.X > caret);
        Player.Type("羽");
        Assert.Equal("关羽", field.Value);
    }

    [Fact]
    public void Editing_keeps_rare_characters_whole_and_pastes_only_what_fits()
    {
        var field = Show(new TextField { MaxLength = 4 }.At(0, 0));
        Player.Type(field, "𠮷𠮷平");
        Player.Press(Key.Left);
        Player.Press(Key.Backspace);
        Assert.Equal("𠮷平", field.Value);
        Player.Press(Key.Home, shift: true);
        Player.Press(Key.X, control: true);
        Assert.Equal(("平", "𠮷"), (field.Value, Stage.Input.Clipboard.Text));
        Stage.Input.Clipboard.Text = "一\n二三四五";
        Player.Press(Key.V, control: true);
        Assert.Equal("一二三平", field.Value);
    }

    [Fact]
    public void Typing_does_not_reach_the_windows_keys_and_a_hidden_field_lets_go()
    {
        var field = new TextField().At(0, 0);
        var window = Show(new Stack { field });
        window.BindKey(Key.Digit1, Tell("choice"));
        window.BindKey(Key.Escape, Tell("close"));
        Player.Click(field);
        foreach (var key in new[] { Key.Digit1, Key.Escape, Key.Escape }) Player.Press(key);
        AssertStory("close");
        Player.Click(field);
        window.Active = false;
        Assert.Null(Stage.Input.Focus);
    }
}
