namespace Fenggu.Game.Tests;

/// <summary>The runner and the guide page: nobody gets round them, and nobody is trapped by them.</summary>
public sealed class TutorTests : GameTest
{
    readonly Driver user;

    public TutorTests() => user = Headless.StartWithStage(seed: 1);

    static int Step => GameTutor._CurrentTutor!._Index;

    static M_S_Tutor FirstLesson => M_S_Tutor.Require("势力任务");

    [Theory]
    [InlineData("领取任务选项", Key.Digit1), InlineData("征兵任务"), InlineData("确定任务"), InlineData("进行任务"), InlineData("汇报任务")]
    public void No_key_and_no_click_gets_round_the_hole(string target, Key itsOwn = Key.None)
    {
        ArriveAt(target);
        var step = Step;
        var sight = user.Texts();

        foreach (var key in Enum.GetValues<Key>().Except([itsOwn])) user.Press(key);
        Stage.Current.Input.SecondaryClick();
        GameTutor.Next("校场");
        user.Advance(0.1f);

        Assert.Equal(step, Step);
        Assert.Empty(user.Texts().Except(sight));
        Assert.Single(user.Clickables(), offer => offer.Caption != "跳过此课");
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_choice_under_the_finger_answers_to_its_digit(bool shift)
    {
        ArriveAt("领取任务选项");
        user.Press(Key.Digit1, shift);
        user.Advance(0.5f);
        Assert.IsType<LingQuMissionWindow>(GameWindow.Top);
    }

    [Fact]
    public void What_is_only_shown_cannot_be_clicked_and_Enter_goes_on()
    {
        ArriveAt("结束本年");
        var step = Step;
        Assert.Equal(["跳过此课", "下一步"], user.Clickables().Select(offer => offer.Caption));
        user.Press(Key.Enter);
        Assert.Equal(step + 1, Step);
    }

    [Fact]
    public void A_step_that_has_only_just_come_up_is_not_passed_over()
    {
        ArriveAt("结束本年");
        var step = Step;
        user.Stage.Input.ComeUpUnasked();
        user.Press(Key.Enter, looks: false);
        Assert.Equal(step, Step);
        user.Advance(1);
        user.Press(Key.Enter, looks: false);
        Assert.Equal(step + 1, Step);
    }

    [Fact]
    public void A_target_that_is_gone_gives_a_next_button_until_it_is_back()
    {
        var pupil = ArriveAt("官署");
        CityManager.ShowHide(false);
        pupil.Look();
        Assert.Contains(user.Clickables(), offer => offer.Caption == "下一步");

        CityManager.ShowHide(true);
        pupil.Look();
        Assert.False(user.Sees("下一步"));

        user.Find<CityManager>().Destroy();
        pupil.Look();
        user.Click("下一步");
        Assert.Equal("主簿", GameTutor._CurrentTutor!.Shown!.f_special_front);
    }

    [Fact]
    public void Skipping_ends_only_this_lesson_for_good()
    {
        ArriveAt("官署");
        M_S_Tutor.Require("将军府邸").f_isfinish = false;
        TutorMethod.StartTutor(TutorType.将军府邸);
        user.Click("跳过此课");
        TutorMethod.StartTutor(TutorType.势力任务);

        Assert.False(GameTutor.isPlaying());
        Assert.Contains(user.Clickables(), offer => offer.Caption == "市集");
        Assert.Superset(new HashSet<string> { "yindao_tiaoguo", FirstLesson.f_ds_event }, DB.LoadKeyToList(DBKey.DS埋点).ToHashSet());
        DB.Load(Option.I.f_slotid);
        Assert.Equal(["将军府邸"], M_S_Tutor.FindEntities(lesson => !lesson.f_isfinish).Select(lesson => lesson.f_name));
    }

    [Fact]
    public void Leaving_the_slot_drops_the_lesson_unfinished_and_loading_begins_it_anew()
    {
        var pupil = ArriveAt("征兵任务");
        var slot = Option.I.f_slotid;
        OptionPage.BackToStart();
        user.Settle();

        Assert.Contains(user.Clickables(), offer => offer.Caption == "开始人生");
        DB.Load(slot);
        Assert.False(GameTutor.isPlaying() || FirstLesson.f_isfinish);

        TestStart.instance!.LoadGameAsync(slot);
        pupil.Look();
        Assert.Equal(1, Step);
    }

    [Fact]
    public void A_year_that_ends_inside_a_lesson_turns_undisturbed_and_the_lesson_begins_anew()
    {
        var pupil = ArriveAt("地图");
        var year = Option.I.f_nian;
        using var court = SideTrip.StandIn(_ => FightResult.Win);
        Sieges.OfPlayer()?.Delete();
        GameController.SeaonFinish();
        pupil.Look();
        for (var presses = 0; GameController.IsYearTurning && presses < 200; presses++)
        {
            Assert.Null(GameTutor.Page);
            user.Press(GameDialogue.Running is { Choices.Count: > 0 } ? Key.Digit1 : Key.Escape);
            pupil.Look();
        }

        Assert.Equal((year + 1, 1), (Option.I.f_nian, Step));
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void A_life_that_declines_the_tutorial_meets_no_lesson(bool hasTutor)
    {
        QuickLife.Start(adjust: info => info.hasTutor = hasTutor);
        SampleGame.Play(MainUI.ZhuJueTab);
        TutorMethod.StartTutor(Enum.GetValues<TutorType>());
        user.Settle();
        Assert.Equal(hasTutor, user.Sees("司马徽"));
    }

    [Fact]
    public void A_gap_in_the_numbers_ends_a_lesson_and_a_kept_highlight_stays()
    {
        var pupil = ArriveAt("日期");
        M_S_TutorDetail.Require($"势力任务{Step + 1}").f_is_keep_front = true;
        M_S_TutorDetail.Require($"势力任务{Step + 2}").f_index = 99;
        var box = user.Find<Guide>().target.Box;

        pupil.Act();
        Assert.Equal(box, user.Find<Guide>().target.Box);
        pupil.Act();
        Assert.True(FirstLesson.f_isfinish);
    }

    Pupil ArriveAt(string target)
    {
        var pupil = Pupil.Of(TutorType.势力任务);
        pupil.Follow(until: step => step.f_special_front == target);
        return pupil;
    }
}
