namespace Fenggu.Game.Tests;

/// <summary>One press too many: whoever reads on doesn't answer what comes up next before he can have seen it.</summary>
public sealed class HasteTests : GameTest
{
    const float TimeToSee = 0.7f;

    readonly Driver user;

    public HasteTests() => user = Headless.StartWithStage(seed: 1);

    [Theory]
    [InlineData("family/naming", Key.Enter, 0.15f), InlineData("family/naming", Click, 0.35f)]
    [InlineData("contests/duel-set-up", Key.Enter, 0.35f), InlineData("contests/duel-set-up", Click, 0.6f)]
    [InlineData("contests/debate-set-up", Key.Enter, 0.6f), InlineData("contests/debate-set-up", Click, 0.15f)]
    [InlineData("career/recruiting", Key.Enter, 0.6f), InlineData("career/recruiting", Key.Escape, 0.35f)]
    [InlineData("battle/outcome", Key.Escape, 0.35f), InlineData("missions/result", Key.Escape, 0.6f)]
    public void What_comes_up_behind_a_scroll_is_seen_before_it_is_answered(string sample, Key key, float pause)
    {
        Open(sample);
        user.Settle();
        var window = user.All<Node>().Last(node => node.Modal);
        var answer = user.All<Button>().Last(button => button.Shortcut == Key.Enter).Bounds.Center;
        GameResult.ShowResult("甲", "乙");
        user.Advance(1);
        Press(key, answer);
        for (var passed = pause; passed < TimeToSee; passed += pause)
        {
            user.Advance(pause);
            Press(key, answer);
        }
        Assert.False(window.IsDestroyed);
        // No time passes for a window that sleeps.
        for (var passed = 0f; passed < TimeToSee && !user.Stage.IsAsleep; passed += 0.05f) user.Advance(0.05f);
        Press(key, answer);
        user.Advance(0.1f);
        Assert.True(window.IsDestroyed);
    }

    [Fact]
    public void A_double_click_puts_one_scroll_away()
    {
        GameResult.ShowResult("甲", "", () => GameResult.ShowResult("乙", ""));
        user.Advance(1);
        for (var click = 0; click < 2; click++) Press(Click, Stage.Canvas.Center);
        Assert.True(user.Sees("乙"));
    }

    [Theory, InlineData(Key.Enter, Key.Enter), InlineData(Key.Space, Key.Space), InlineData(Click, Key.Enter)]
    public void What_came_of_an_answer_is_seen_before_the_quiz_goes_on(Key answer, Key key)
    {
        MapSamples.Open();
        var page = new MissionIIPlus.QA { face = ZhuJue.I, q = "一语未了，人已走远。" };
        var turned = 0;
        page.a.Add(new(1, 0, "继续"));
        Press(answer, default);
        user.Stage.Root.Add(new QuizPage(page, _ => turned++));
        user.Advance(0.3f);
        user.Press(key, looks: false);
        Assert.Equal(0, turned);
        user.Advance(TimeToSee);
        user.Press(key, looks: false);
        Assert.Equal(1, turned);
    }

    [Theory]
    [InlineData("battle/outcome-lost"), InlineData("contests/debate-verdict"), InlineData("career/recruiting")]
    public void The_result_of_what_was_confirmed_is_seen_before_it_is_put_away(string sample)
    {
        Open(sample);
        user.Advance(2);
        user.Press(Key.Enter);
        user.AdvanceUntil(() => user.Stage.Scene is GameController);
        GameResult.ShowResult("甲", "乙");
        user.Advance(0.3f);
        user.Press(Key.Enter, looks: false);
        user.Advance(0.1f);
        Assert.True(user.Sees("乙"));
    }

    [Fact]
    public void A_double_press_does_not_put_away_the_result_that_its_first_half_brings_up()
    {
        Open("missions/hand-in-material");
        user.Advance(2);
        for (var press = 0; press < 2; press++) user.Press(Key.Enter, looks: false);
        Assert.Single(user.All<MissionResult>());
    }

    [Theory, InlineData("missions/registrar", typeof(TiJiaoCaiLiaoWindow), Key.Enter, Key.Digit1, Key.Enter)]
    [InlineData("missions/prepare", typeof(MissionWuJiangSelectWindow), Key.Enter, Key.Enter)]
    [InlineData("battle/organise-army", typeof(JunDuiBuShuWindow), Key.Enter, Key.Enter)]
    [InlineData("governance/transfer", typeof(PanDuanWindow), Key.Enter, Key.Enter)]
    [InlineData("governance/directions", typeof(FangZhenWindow), Key.Digit1, Key.Enter)]
    [InlineData("family/pupils", typeof(PeiYangXiangMuWindow), Key.Digit2, Key.Digit2)]
    public void A_window_that_an_answer_brings_up_is_seen_before_the_next_key_decides_in_it(string sample, Type window, params Key[] keys)
    {
        Open(sample);
        foreach (var answer in keys[..^1])
        {
            user.Advance(3);
            user.Press(answer, looks: false);
        }
        user.Advance(0.4f);
        user.Press(keys[^1], looks: false);
        Assert.Single(user.All<Window>(), shown => shown.GetType() == window);
    }

    [Fact]
    public void Who_reads_on_into_a_battle_does_not_end_its_first_round()
    {
        Open("battle/deploy");
        user.Advance(2);
        user.Press(Key.Enter);
        user.Advance(2);
        user.Press(Key.Enter, looks: false);
        Assert.True(BattleManager.instance!.IsPlayersMove);
    }

    [Theory, InlineData("contests/duel-words", "开始"), InlineData("contests/duel-lost", "再战一场")]
    [InlineData("map/battle-preview", "开始战斗"), InlineData("career/lair", "开始战斗"), InlineData("career/lair", "确定")]
    [InlineData("career/report-posted", "即刻前往", Key.Escape), InlineData("career/report", "即刻前往", Key.Escape)]
    [InlineData("shell/settlement", "历练加倍"), InlineData("missions/result", "贡献再加", Key.Escape)]
    public void Who_reads_on_a_key_a_second_loses_a_beat_before_what_wants_some_thought(string sample, string thing, Key key = Key.Enter)
    {
        bool IsOffered() => user.Clickables().Exists(offer => offer.Caption.Contains(thing));
        void ReadOn()
        {
            user.Press(key, looks: false);
            user.Advance(1);
        }
        Open(sample);
        ReadOn();
        for (var press = 0; press < 20 && !IsOffered(); press++) ReadOn();
        ReadOn();
        Assert.True(IsOffered());
    }

    [Theory, InlineData("governance/intelligence", 3), InlineData("trade/buy", 10)]
    public void The_way_out_of_a_place_is_never_held_back(string sample, int presses)
    {
        Open(sample);
        user.Advance(2);
        for (var press = 0; press < presses; press++)
        {
            user.Press(Key.Escape, looks: false);
            user.Advance(0.15f);
        }
        Assert.Equal("", Option.I.f_sheshi);
    }

    [Fact]
    public void A_contest_that_comes_to_its_set_up_by_itself_is_not_begun_by_the_key_that_was_meant_for_the_last_line()
    {
        Open("contests/duel-words");
        user.AdvanceUntil(() => user.All<DanTiaoBuShu>().Any());
        user.Advance(0.1f);
        user.Press(Key.Enter, looks: false);
        Assert.Single(user.All<DanTiaoBuShu>());
    }

    [Fact]
    public void The_end_of_a_skipped_battle_is_seen_before_a_key_puts_it_away()
    {
        Open("battle/move");
        user.Advance(2);
        user.Click("跳过");
        user.Advance(0.3f);
        user.Press(Key.Enter, looks: false);
        user.Advance(0.5f);
        Assert.Single(user.All<BattleOutcome>());
    }

    [Fact]
    public void Long_presses_lead_on_in_a_lesson()
    {
        Open("tutorial/look");
        user.Advance(2);
        var steps = new List<int>();
        for (var press = 0; press < 5 && GameTutor._CurrentTutor is { } lesson; press++)
        {
            steps.Add(lesson._Index);
            user.Press(Key.Enter, looks: false);
            user.Advance(0.5f);
            for (var repeat = 0; repeat < 3; repeat++)
            {
                user.Stage.Input.KeyDown(new(Key.Enter, Repeat: true));
                user.Advance(0.05f);
            }
            user.Advance(0.35f);
        }
        Assert.True(steps.Distinct().Count() == steps.Count, string.Join(' ', steps));
    }

    [Theory, InlineData("governance/aides"), InlineData("governance/talent")]
    public void A_double_click_on_a_windows_cross_does_not_leave_the_hall(string sample)
    {
        Open(sample);
        user.Advance(2);
        var cross = user.Clickables().Last(offer => offer.Caption == "关闭").Point;
        for (var click = 0; click < 2; click++)
        {
            user.ClickAt(cross, looks: false);
            user.Advance(0.2f);
        }
        user.Advance(1);
        Assert.Empty(user.All<Window>());
        Assert.Single(user.All<ZhengTingMianPage>());
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Who_clicks_the_year_away_and_reads_on_sees_the_question_first(bool hasOpenMatters)
    {
        Open("character/protagonist");
        user.Advance(2);
        foreach (var memo in GameJiYaoManager.OpenEntries) memo.f_isimportant &= hasOpenMatters;
        user.Click("结束本年");
        user.Advance(0.3f);
        user.Press(Key.Enter, looks: false);
        Assert.Single(user.All<Window>());
        user.Advance(0.7f);
        user.Press(Key.Enter, looks: false);
        Assert.Empty(user.All<Window>());
    }

    [Fact]
    public void A_slip_on_the_end_of_the_year_is_taken_back_at_once()
    {
        Open("character/protagonist");
        user.Advance(2);
        user.Click("结束本年");
        user.Advance(0.2f);
        user.Press(Key.Escape, looks: false);
        Assert.Empty(user.All<Window>());
    }

    [Fact]
    public void The_proclamation_of_a_new_banner_is_seen_before_Enter_puts_it_away()
    {
        Open("governance/rising");
        user.Advance(2);
        user.Press(Key.Enter, looks: false);
        user.Advance(0.3f);
        user.Press(Key.Enter, looks: false);
        Assert.Single(user.All<DuLiResultWindow>());
        user.Advance(1);
        user.Press(Key.Enter, looks: false);
        Assert.Empty(user.All<DuLiResultWindow>());
    }

    [Fact]
    public void A_greeting_is_hurried_by_a_second_click_on_the_person()
    {
        Open("city/office");
        user.Advance(2);
        var figure = user.Clickables().First(offer => offer.Node is SheShiNPC);
        user.ClickAt(figure.Point, looks: false);
        user.Advance(0.2f);
        user.ClickAt(figure.Point, looks: false);
        Assert.DoesNotContain(user.All<Text>(), text => text.IsRevealing);
    }

    const Key Click = Key.None;

    static void Open(string sample) => Sample.In(typeof(Sample).Assembly).Single(known => known.Name == sample).Open();

    void Press(Key key, Vector2 point)
    {
        if (key == Click) user.ClickAt(point, looks: false);
        else user.Press(key, looks: false);
    }
}
