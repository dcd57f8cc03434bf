namespace Fenggu.Game.Tests;

/// <summary>The moments at which the year waits for the player, on the real screens.</summary>
public sealed class FamilyYearTests : CareerTest
{
    [Fact]
    public void The_year_waits_for_a_proper_name()
    {
        SampleFamily.Marry();
        Option.I.f_shengzijilv = 500;
        BeginYearUntil(() => GameWindow.Top is QiMingWindow);
        User.Press(Key.Escape);
        var form = User.Find<NameForm>();
        form.MingInput.Value = "<b>";
        User.Click("确定");
        Assert.True(WasTold("这个名字不合礼数，请换一个。") && GameController.IsYearTurning);
        form.MingInput.Value = "安";
        User.Click("确定");
        Assert.Equal((Player.f_xing + "安", false), (JiaZu.Children.Single().f_chengyuan.FullName(), GameController.IsYearTurning));
    }

    [Fact]
    public void A_nameless_newborn_is_never_saved_not_even_after_a_ceremony()
    {
        SampleFamily.Marry();
        DB.Save();
        Option.I.f_shengzijilv = 500;
        HeadStart.Give(Standing.Governor);
        GameTaiShous.NewShenFen(ShenFen.太守);
        BeginYearUntil(() => GameWindow.Top is QiMingWindow);
        Assert.True(Chronicled("被任命为"));
        User.Stage.Crossed!();
        Assert.True(User.Sees("回到上次存档") && !User.Stage.QuitRequested);
        LoadSave();
        Assert.Empty(JiaZu.Children);
    }

    [Fact]
    public void The_developers_birth_needs_a_spouse_and_leaves_the_year_alone()
    {
        JiaZuPage.ShengZiTest();
        Assert.Empty(JiaZu.Children);
        for (var born = 0; born < JiaZu.MostMinors; born++) SampleFamily.Child(5);
        var before = (Option.I.f_nian, Option.f_day, Option.I.f_shengzijilv, Player.f_old);
        GameWindow.ShowWindow(new GM());
        User.Click("添丁");
        PressUntil(Key.Enter, () => GameWindow.Top is QiMingWindow);
        User.Click("确定");
        Assert.Equal((JiaZu.MostMinors + 1, false), (JiaZu.Minors.Count, GameController.IsYearTurning));
        Assert.Equal(before, (Option.I.f_nian, Option.f_day, Option.I.f_shengzijilv, Player.f_old));
        Assert.True(Chronicled("出生了。"));
    }

    [Theory, InlineData(0, 0, 0), InlineData(1, 0, 1), InlineData(9, 3, 3), InlineData(14, 2, 3), InlineData(15, 2, 2)]
    public void The_developers_year_ages_only_the_minors(int age, int raisings, int raisingsAfter)
    {
        var heir = SampleFamily.Heir(20);
        var minor = SampleFamily.Child(age, raisings);
        var child = minor.f_chengyuan;
        JiaZuPage.NextYearTest();
        Assert.Equal((age + 1, raisingsAfter, 20), (child.f_old, minor.f_peiyang_times, heir.f_old));
        Assert.Equal(age + 1 == JiaZu.AdultAge, M_S_ChildAttribute.By_child(child).TrueForAll(row => row.f_current == row.f_max));
        GameController.ResetJiaZu();
        Assert.Equal(age, child.f_old);
    }

    [Fact]
    public void A_first_birthday_hands_the_year_on()
    {
        SampleFamily.Child(1);
        BeginYearUntil(() => GameDialogue._info is D_JiaZu);
        PressUntil(Key.Enter, () => !GameController.IsYearTurning);
    }

    [Fact]
    public void After_a_death_the_year_goes_on_with_the_heir()
    {
        var heir = SampleFamily.Heir();
        Die();
        Answer("由子女继承家业");
        User.Advance(0.1f);
        User.Press(Key.Escape);
        User.Press(Key.Enter);
        User.Click(User.Find<MissionWujiangSelectOption>());
        User.Click("继承家业");
        Assert.Equal((heir, false), (Player, GameController.IsYearTurning));
        Assert.True(Chronicled("离开人世，享年120岁。") && Chronicled("的继承人。"));
    }

    [Fact]
    public void After_a_dismissal_the_year_ends_with_the_heir()
    {
        using var court = SideTrip.StandIn(_ => FightResult.Win);
        using var sieges = Hooks.Replace<PlayerSiegeHook>(SiegeSeason.ResolveWithoutPlayer);
        var heir = SampleFamily.Heir();
        var year = Option.I.f_nian;
        Player.f_guo = Player.f_guo_max;
        GameController.SeaonFinish();
        PressUntil(Key.Escape, () => GameDialogue._info is D_GameOver);
        Answer("把家业托付给子女");
        PressUntil(Key.Enter, () => GameWindow.Top is JiChengRenWindow);
        User.Click(User.Find<MissionWujiangSelectOption>());
        User.Click("继承家业");
        PressUntil(Key.Enter, () => !GameController.IsYearTurning);
        Assert.Equal((heir, year + 1), (Player, Option.I.f_nian));
    }

    [Fact]
    public void A_second_life_fills_physique_and_fate()
    {
        Die();
        Answer("禳星续命");
        PressUntil(Key.Enter, () => !GameController.IsYearTurning);
        Assert.Equal((false, 100, 100), (Player.f_isdead, Option.I.f_tipo, Option.I.f_mingshu));
    }

    [Fact]
    public void The_talk_goes_on_after_a_look_at_the_generals_page()
    {
        GameDialogue.StartConversation(new D_WuJiang(SampleFamily.Friend(0)));
        Answer("情报");
        User.Advance(0.1f);
        Assert.IsType<CharacterPage>(GamePage.Current);
        User.Press(Key.Escape);
        Assert.Equal((null, true), (GamePage.Current, GameDialogue.Running != null));
    }

    void Die()
    {
        Player.f_chusheng = Option.I.f_nian - 120;
        BeginYearUntil(() => GameDialogue._info is D_Die);
    }

    void BeginYearUntil(Func<bool> waits)
    {
        GameController.ResetController();
        GameController.SeasonStart();
        PressUntil(Key.Enter, waits);
        User.Advance(0.1f);
    }
}
