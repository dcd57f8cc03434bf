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
        Assert.True(M_S_Tutor.GetEntity($"{lesson}")!.f_isfinish);
        Assert.Null(GameTutor.Page);
    }

    [Theory]
    [InlineData("反董诸侯"), InlineData("群雄逐鹿"), InlineData("赤壁之战"), InlineData("群英荟萃"), InlineData("九州争霸")]
    public void After_the_opening_the_first_lesson_sees_a_mission_through_and_leads_into_the_second(string scenario)
    {
        var pupil = Pupil.Of(TutorType.势力任务, scenario, eventful: true);
        M_S_Tutor.GetEntity("势力功过")!.f_isfinish = false;
        var gold = ZhuJue.f_gold;

        Assert.Equal(StepsOf(TutorType.势力任务), Play(pupil));
        Assert.Equal((3, 30, null), (Option.I.f_zhengling, Option.f_day, GameMissionII.Taken));
        Assert.True(ZhuJue.f_niangongxian > 0 && ZhuJue.f_gold > gold);
        Assert.Equal(StepsOf(TutorType.势力功过), Play(pupil));
    }

    [Fact]
    public void A_governor_who_stands_in_the_office_is_spared_the_way_there()
    {
        var pupil = Pupil.Of(TutorType.太守);
        pupil.Follow(until: step => step.f_index == TT_08_TaiShou.WayIn + 1);
        GameTutor.Skip();
        M_S_Tutor.GetEntity("太守")!.f_isfinish = false;
        user.Click("地图");
        pupil.Look();

        Assert.Equal(StepsOf(TutorType.太守).Except([2, 3]), Play(pupil));
    }

    [Theory]
    [InlineData(1, 179, false), InlineData(1, 180, true), InlineData(2, 0, true), InlineData(4, 0, true), InlineData(5, 200, false)]
    public void The_battle_is_taught_from_the_first_summer_until_the_fifth_year(int years, int day, bool expected)
    {
        QuickLife.Start();
        (Option.I.f_jingguo, Option.I.f_day) = (years, day);
        Assert.Equal(expected, TT_06_ZhanDou.GetInstance().CanStart());
    }

    [Theory]
    [InlineData(70, 30, true), InlineData(71, 500, false), InlineData(65, 39, false), InlineData(65, 40, true)]
    public void The_inn_is_shown_to_one_who_is_tired_and_can_pay_for_a_full_rest(int stamina, int gold, bool expected)
    {
        QuickLife.Start();
        (ZhuJue.I.f_tili, ZhuJue.I.f_gold) = (stamina, gold);
        Assert.Equal(expected, TT_04_TiLi.GetInstance().CanStart());
    }

    [Theory]
    [InlineData("played", 1), InlineData("fought out early", 1), InlineData("skipped", 0), InlineData("program closed", 0)]
    public void The_simulated_battle_leaves_nothing_in_the_save(string how, int books)
    {
        var pupil = Pupil.Of(TutorType.战斗);
        static (int, int, int) Rows() => (M_S_Army.CountEntities, M_S_BuQu.CountEntities, M_S_MapPoint.CountEntities);
        var (before, owned) = (Rows(), M_S_LessonII.GetEntity("兵道")!.f_qty);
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

        Assert.Equal(LoadResult.Loaded, DB.Load(Option.I.f_slotid));
        Assert.Equal((before, owned + books), (Rows(), M_S_LessonII.GetEntity("兵道")!.f_qty));
    }

    static List<int> StepsOf(TutorType lesson) =>
        M_S_TutorDetail.FindEntities(step => step.f_type == lesson).ConvertAll(step => step.f_index);

    static List<int> Play(Pupil pupil)
    {
        List<int> seen = [];
        pupil.Follow(seeing: step =>
        {
            Assert.False(GameTutor.Page is { IsLost: true }, $"{step.f_name} doesn't find 「{step.f_special_front}」");
            Assert.DoesNotContain(new Driver().Texts(), text => text.Contains("[var="));
            seen.Add(step.f_index);
        });
        return seen;
    }
}
