namespace Fenggu.Game.Tests;

/// <summary>The shipped lessons, played by clicking only what the guide points at.</summary>
public sealed class LessonTests : GameTest
{
    readonly Driver user;

    public LessonTests() => user = Headless.StartWithStage(seed: 1);

    public static TheoryData<TutorType> Lessons => [.. Enum.GetValues<TutorType>()];

    [Theory, MemberData(nameof(Lessons))]
    public void A_lesson_shows_every_step_with_its_target_and_ends(TutorType lesson)
    {
        Assert.Equal(StepsOf(lesson), Play(Pupil.Of(lesson)));
        Assert.True(M_S_Tutor.Require($"{lesson}").f_isfinish);
        Assert.Null(GameTutor.Page);
    }

    [Theory]
    [InlineData("反董诸侯"), InlineData("群雄逐鹿"), InlineData("赤壁之战"), InlineData("群英荟萃"), InlineData("九州争霸")]
    public void After_the_opening_the_first_lesson_sees_a_mission_through_and_leads_into_the_second(string scenario)
    {
        var pupil = Pupil.Of(TutorType.势力任务, scenario, eventful: true);
        M_S_Tutor.Require("势力功过").f_isfinish = false;
        var gold = ZhuJue.f_gold;

        Assert.Equal(StepsOf(TutorType.势力任务), Play(pupil));
        Assert.Equal((3, 30, null), (Option.I.f_zhengling, Option.f_day, GameMissionII.Taken));
        Assert.True(ZhuJue.f_niangongxian > 0 && ZhuJue.f_gold > gold);
        Assert.Equal(StepsOf(TutorType.势力功过), Play(pupil));
    }

    [Theory]
    [InlineData("home", "官署"), InlineData("home", "酒馆"), InlineData("next door", "官署"), InlineData("on the road", "")]
    public void The_first_lesson_finds_the_office_from_wherever_the_year_begins(string where, string facility)
    {
        QuickLife.Start();
        var home = ZhuJue.City!;
        var neighbour = ZhuJue.City!.Neighbours().First();
        var city = where == "home" ? home : neighbour;
        Option.I.f_city = where == "on the road" ? "" : city.f_name;
        Option.I.f_worldpos = city.f_city.f_pos;
        Option.I.f_sheshi = facility;
        SampleGame.Play(MainUI.ZhuJueTab);
        M_S_Tutor.Require("势力任务").f_isfinish = false;
        TutorMethod.StartTutor(TutorType.势力任务);
        var pupil = new Pupil();
        pupil.Look();

        if (city != home || facility != "官署")
        {
            Play(pupil, until: step => step.f_special_front == "前往官署");
            pupil.Act();
            GameTutor.Next(city == home ? "" : "官署");
            Assert.True(GameTutor._CurrentTutor!._IsHolding);
            user.Click("前往官署");
            pupil.Look();
            if (GameWindow.isShowing()) user.Press(Key.Enter);
            pupil.Look();
        }
        Play(pupil);

        Assert.Equal(home.f_name, Option.I.f_city);
        Assert.True(ZhuJue.f_niangongxian > 0);
    }

    [Fact]
    public void Who_left_in_his_first_lesson_and_reported_the_mission_alone_is_not_taken_for_a_newcomer_again()
    {
        var pupil = Pupil.Of(TutorType.势力功过);
        M_S_Tutor.Require("势力任务").f_isfinish = false;
        GameTutor.Skip();
        M_S_Tutor.Require("势力功过").f_isfinish = false;

        TutorMethod.StartTutor(TutorType.势力功过);
        Play(pupil);
        TutorMethod.StartTutor(TutorType.势力任务);

        Assert.False(GameTutor.isPlaying());
    }

    [Theory]
    [InlineData(1, "诸葛亮", "简雍"), InlineData(2, "程昱", "差事")]
    public void A_trial_talk_counts_its_step_and_ends_at_the_title(int trial, string teacher, string words)
    {
        QuickLife.Start();
        SampleGame.Play();
        void Hear(int step)
        {
            GameDialogue.StartConversation(trial == 1 ? new D_TestTutor01(step) : new D_TestTutor02(step));
            user.Settle();
            Assert.Equal(step + 1, Option.I.f_jiaochengstep);
            Assert.True(user.Sees(teacher));
        }

        Hear(0);
        if (trial == 1) user.Press(Key.Space);
        user.Settle();
        Assert.True(user.Sees(words));
        Hear(2);
        user.Click("就此告辞");
        user.Settle();
        Assert.IsType<TestStart>(Stage.Current.Scene);
    }

    [Fact]
    public void A_governor_who_stands_in_the_office_is_spared_the_way_there()
    {
        var pupil = Pupil.Of(TutorType.太守);
        pupil.Follow(until: step => step.f_index == TT_08_TaiShou.WayIn + 1);
        GameTutor.Skip();
        M_S_Tutor.Require("太守").f_isfinish = false;
        user.Click("地图");
        pupil.Look();

        Assert.Equal(StepsOf(TutorType.太守).Except([2, 3]), Play(pupil));
    }

    [Theory]
    [InlineData(1, 179, false), InlineData(1, 180, true), InlineData(2, 0, true), InlineData(4, 0, true), InlineData(5, 200, false)]
    public void The_battle_is_taught_from_the_first_summer_until_the_fifth_year(int years, int day, bool expected)
    {
        QuickLife.Start();
        Option.I.f_jingguo = years;
        Option.I.f_day = day;
        Assert.Equal(expected, TT_06_ZhanDou.GetInstance().CanStart());
    }

    [Theory]
    [InlineData(70, 30, 0, true), InlineData(71, 500, 0, false), InlineData(65, 39, 0, false), InlineData(65, 40, 359, true)]
    [InlineData(65, 40, 360, false)]
    public void The_inn_is_shown_to_one_who_is_tired_and_can_pay_for_a_full_rest(int stamina, int gold, int day, bool expected)
    {
        QuickLife.Start();
        ZhuJue.I.f_tili = stamina;
        ZhuJue.I.f_gold = gold;
        Option.I.f_day = day;
        Assert.Equal(expected, TT_04_TiLi.GetInstance().CanStart());
    }

    [Theory]
    [InlineData(4, 2, false, 100, false), InlineData(4, 0, false, 45, true), InlineData(0, 2, false, 45, true)]
    [InlineData(0, 2, true, 100, false), InlineData(0, 2, false, 44, false)]
    public void Spare_time_begins_when_no_mission_can_be_taken_and_a_patrol_does_no_harm(
        int tokens, int runs, bool isAtWork, int stamina, bool expected)
    {
        QuickLife.Start();
        GameMissionII.RandomMission();
        Option.I.f_zhengling = tokens;
        ZhuJue.I.f_tili = stamina;
        M_S_MissionII.ForEachEntity(mission => mission.f_times = runs);
        M_S_MissionII.All[0].f_isaccept = isAtWork;
        Assert.Equal(expected, TT_05_KongXianShiJian.GetInstance().CanStart());
    }

    [Theory]
    [InlineData("played", 1), InlineData("fought out early", 1), InlineData("skipped", 0), InlineData("program closed", 0)]
    public void The_simulated_battle_leaves_nothing_in_the_save(string how, int books)
    {
        var pupil = Pupil.Of(TutorType.战斗);
        static (int, int, int) Rows() => (M_S_Army.CountEntities, M_S_BuQu.CountEntities, M_S_MapPoint.CountEntities);
        var before = Rows();
        var owned = M_S_LessonII.Require("兵道").f_qty;
        pupil.Follow(until: step => step.f_key == "自军攻击");

        if (how is "skipped" or "program closed") user.Click("跳过此课");
        if (how == "fought out early")
        {
            user.ClickAt(GameTutor.Page!.WayOn!.Value);
            user.Click("跳过");
            pupil.Look();
        }
        while (how == "skipped" && BattleManager.instance != null) pupil.Act();
        if (GameTutor.isPlaying()) pupil.Follow();

        LoadSave();
        Assert.Equal((before, owned + books), (Rows(), M_S_LessonII.Require("兵道").f_qty));
    }

    [Fact]
    public void Winning_the_simulated_battle_changes_no_cell_of_the_life()
    {
        var pupil = Pupil.Of(TutorType.战斗);
        static List<string> Cells() =>
        [
            .. from table in Catalogue.Database.Tables
               where table.Family == Tables.Family.Saved
               from row in table.Rows
               from column in table.Columns
               let cell = row.GetCell(column.Position)
               select $"{row} {column.Name} {(cell is System.Collections.IList list ? string.Join(',', list.Cast<object>()) : cell)}",
        ];
        pupil.Follow(until: step => step.f_event_name == "进入模拟战");
        var before = Cells();
        pupil.Follow(until: step => step.f_key == "自军攻击");
        M_S_Army.ForEachEntity(army => army.f_binngli = 1, army => army.f_armytype is ArmyType.敌军 or ArmyType.城);
        pupil.Follow(until: _ => BattleManager.instance == null);

        Assert.Equal(FightResult.Win, BattleManager.Result);
        Assert.Empty(Cells().Except(before));
    }

    /// <summary>Those for a player who stands in his own city's streets.</summary>
    static List<int> StepsOf(TutorType lesson) =>
        M_S_TutorDetail.FindEntities(step => step.f_type == lesson && step.f_event_name != "在别处").ConvertAll(step => step.f_index);

    static List<int> Play(Pupil pupil, Predicate<M_S_TutorDetail>? until = null)
    {
        List<int> seen = [];
        pupil.Follow(until, step =>
        {
            Assert.False(GameTutor.Page is { IsLost: true }, $"{step.f_name} doesn't find 「{step.f_special_front}」");
            Assert.DoesNotContain(new Driver().Texts(), text => text.Contains("[var="));
            seen.Add(step.f_index);
        });
        return seen;
    }
}
