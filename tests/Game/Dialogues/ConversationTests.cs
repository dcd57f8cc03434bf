namespace Fenggu.Game.Tests;

public class ConversationTests : KitTest
{
    static string? Line => GameDialogue.Running?.Line;

    static DialogueInfo Talk(string body) => new() { Script = TalkScriptTests.Script(body), WuJiangs = { ["zhujue"] = "ZhuJue" } };

    void Start(DialogueInfo talk)
    {
        GameDialogue.StartConversation(talk);
        User.Settle();
    }

    [Fact]
    public void A_callback_that_stops_the_talk_still_has_its_variables_pushed()
    {
        var talk = Talk("<<DM stop>>");
        talk.actions["stop"] = () =>
        {
            talk.variables["answer"] = "是";
            GameDialogue.StopConversation();
        };
        Start(talk);
        Start(Talk("答：{$answer}"));
        Assert.Equal("答：是", Line);
    }

    [Fact]
    public void A_click_hurries_the_line_and_the_next_goes_on()
    {
        GameDialogue.StartConversation(Talk("这是很长很长的第一句话\n第二句"));
        User.Click("继续");
        Assert.StartsWith("这是", Line);
        User.Press(Key.Space);
        Assert.Equal("第二句", Line);
        User.Settle();
        User.Press(Key.Enter);
        Assert.Empty(User.Clickables());
    }

    [Theory]
    [InlineData(Key.Digit1, "乙")]
    [InlineData(Key.Digit2, "丙")]
    [InlineData(Key.Escape, "丙")]
    [InlineData(Key.Digit3, "问")]
    [InlineData(Key.Enter, "问")]
    public void Keys_pick_among_the_open_choices(Key key, string line)
    {
        Start(Talk("问\n-> 一 <<if false>>\n    甲\n-> 二\n    乙\n-> 三 #back\n    丙"));
        User.Press(key);
        Assert.Equal(line, Line);
    }

    [Theory, InlineData(Key.Enter, "完"), InlineData(Key.Space, "问")]
    public void Enter_takes_a_lone_choice(Key key, string line)
    {
        Start(Talk("问\n-> 好\n完"));
        User.Press(key);
        Assert.Equal(line, Line);
    }

    [Theory, InlineData(Key.Enter, "一\n问\n-> 好\n完"), InlineData(Key.Escape, "一\n问\n-> 好\n-> 走 #back\n完")]
    [InlineData(Key.Digit1, "一\n-> 好\n    问\n    -> 也好\n    -> 不好\n    完\n-> 走")]
    public void A_key_that_reads_on_takes_no_choice_that_has_just_come_up(Key key, string script)
    {
        Start(Talk(script));
        for (var press = 0; press < 4; press++)
        {
            User.Press(key, looks: false);
            User.Advance(0.2f);
        }
        Assert.Equal("问", Line);
        User.Advance(0.7f);
        User.Press(key, looks: false);
        Assert.Equal("完", Line);
    }

    [Fact]
    public void A_line_that_asks_nothing_holds_no_click_back_once_it_has_been_seen()
    {
        User.ClickAt(Vector2.One, looks: false);
        GameDialogue.StartConversation(Talk("这一句也要慢慢地写出来\n完"));
        User.Advance(0.75f);
        User.ClickAt(Vector2.One, looks: false);
        Assert.Equal("完", Line);
    }

    [Theory, InlineData(0.2f, 3), InlineData(0.4f, 3), InlineData(0.6f, 3)]
    public void Clicks_that_read_on_take_no_choice_that_comes_up_beneath_them(float pause, int clicks)
    {
        const string question = "问\n-> 好\n完";
        Start(Talk(question));
        var place = User.Find<Button>().Bounds.Center;
        Start(Talk("一\n二\n" + question));
        for (var click = 0; click < clicks; click++)
        {
            User.ClickAt(place, looks: false);
            User.Advance(pause);
        }
        Assert.Equal("问", Line);
        User.Advance(0.7f);
        User.ClickAt(place, looks: false);
        Assert.Equal("完", Line);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Running_ahead_stops_at_a_choice(bool byControl)
    {
        Start(Talk("一\n二\n三\n问\n-> 好\n完"));
        if (byControl) User.Stage.Input.IsControlHeld = true;
        else User.Stage.Input.PointerDown(new(100, 100));
        User.Advance(3);
        Assert.Equal("问", Line);
    }

    [Fact]
    public void A_callback_changes_what_the_script_reads_next_and_an_unknown_key_is_told()
    {
        var talk = Talk("<<DM pay>>\n<<if $known>>\n<<DM select2>>\n{$gold}{$known}\n<<endif>>");
        talk.actions["pay"] = () => talk.variables["gold"] = 7;
        Start(talk);
        Assert.Equal("7False", Line);
    }

    [Fact]
    public void Coming_back_starts_from_the_top_with_variables_that_are_never_cleared()
    {
        var earlier = Talk("旧");
        earlier.variables["left"] = "遗";
        Start(earlier);
        var talk = Talk("<<if $start == 0>>\n来\n<<elseif $start == 1>>\n谢{$left}\n<<else>>\n去\n<<endif>>");
        talk.variables["start"] = 0;
        talk.actions["sellback"] = () => talk.variables["start"] = 1;
        Start(talk);
        GameDialogue.ContinueConversation("sellback");
        Assert.Equal("谢遗", Line);
    }

    [Theory, InlineData("stop", null), InlineData("replace", "新"), InlineData("restart", "再"), InlineData("fail", null)]
    [InlineData("scene", null), InlineData("slow scene", null), InlineData("other life", null)]
    public void The_old_script_goes_no_further_after_a_callback_that_leaves_it(string way, string? line)
    {
        var talk = Talk("<<if $again>>\n再\n<<endif>>\n<<DM leave>>\n<<DM after>>\n旧");
        talk.variables["again"] = false;
        talk.actions["after"] = Note("went on");
        talk.actions["leave"] = () =>
        {
            talk.variables["again"] = true;
            Leave(way);
        };
        Start(talk);
        Assert.Equal(line, Line);
        Assert.Equal(line != null, User.All<TalkView>().Any());
        Assert.Empty(Trace);
        Assert.Equal(way == "fail" ? 1 : 0, TakeErrors().Count);
    }

    static void Leave(string way)
    {
        switch (way)
        {
            case "stop": GameDialogue.StopConversation(); break;
            case "replace": GameDialogue.StartConversation(Talk("新")); break;
            case "restart": GameDialogue.ContinueConversation(); break;
            case "scene": Stage.Current.Load(() => new Stack()); break;
            case "slow scene": Stage.Current.LoadInSteps([0.5f], () => new Stack()); break;
            case "other life": DB.Clear(); break;
            default: throw new InvalidOperationException();
        }
    }

    [Fact]
    public void The_menu_waits_under_a_window_it_opened_and_above_one_that_was_there()
    {
        GameWindow.ShowWindow(new Window());
        var talk = Talk("问\n-> 买\n    <<DM buy>>\n    <<jump 试>>\n-> 走");
        talk.actions["buy"] = () => GameWindow.ShowPanDuanWindow();
        Start(talk);
        User.Click("买");
        Assert.False(User.Sees("问"));
        User.Press(Key.Escape);
        User.Settle();
        User.Click("走");
        Assert.Null(Line);
    }

    [Fact]
    public void Portraits_follow_roles_and_one_set_by_code_survives_the_start()
    {
        var guest = General("客");
        guest.f_xing = "关";
        guest.f_ming = "羽";
        guest.f_zi = "云长";
        var talk = Talk("一\nzhujue: 二\n<<TX zhujue L>>\nzhujue: 三\nteller: 四");
        talk.WuJiangs["teller"] = "无此人";
        GameDialogue.ShowTouXiang(guest, "r");
        Start(talk);
        foreach (var (name, side) in new[] { ("关羽<size=72> 字 云长</size>", Align.End), ("张三", Align.End), ("张三", Align.Start) })
        {
            Assert.Equal(side, User.All<Text>().Single(text => text.Value == name).Align);
            GameDialogue.Advance();
        }
        Assert.Equal(["四"], User.Texts());
    }

    [Fact]
    public void A_script_that_goes_round_in_silence_is_stopped()
    {
        Start(Talk("<<jump 试>>"));
        Assert.Contains("goes round", Assert.Single(TakeErrors()));
        Assert.Empty(User.Clickables());
    }

    [Fact]
    public void Falling_ill_is_told_after_a_result_and_hands_the_game_on_once()
    {
        Player.f_isshengbing = true;
        State.f_tili_alter = true;
        GameResult.ShowResult("巡城", "", Note("on"));
        User.Press(Key.Enter);
        Assert.Equal([("你生病了，将无法发挥处平时得能力", ResultType.BAD)], GameResult.Lines);
        while (GameDialogue.Running != null)
        {
            Assert.Empty(Trace);
            User.Settle();
            User.Press(Key.Escape);
        }
        Assert.Equal(["on"], Trace);
    }

    [Fact]
    public void Without_a_stage_the_illness_does_not_hold_up_the_rules()
    {
        Stage.Reset();
        GameDialogue.StartConversation(new D_ShengBing(Note("on")));
        Assert.Equal(["on"], Trace);
    }
}
