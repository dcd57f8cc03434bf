using System.Reflection;

namespace Fenggu.Game.Tests;

public class YearTurnTests : LittleWorld
{
    [Theory, InlineData(false), InlineData(true)]
    public void A_battle_that_ends_the_year_leaves_no_days_to_make_up_for_it(bool isEnding)
    {
        if (isEnding) HoldYearAtCourt();
        else GameApp.Furnish(Stage.Current);
        GameResult.ShowMissionResult(new("襄平守卫战"));
        var user = new Driver();
        user.Advance(1);
        Assert.Equal((!isEnding, true), (user.Sees("今年剩余"), user.Sees("年度贡献")));
    }

    [Fact]
    public void A_named_entry_voids_the_waiting_continuation()
    {
        var next = HoldYearAtCourt();
        GameController.ToNextSeason();
        next();
        new Driver().Advance(2);
        Assert.Equal((201, false), (Option.I.f_nian, GameController.IsYearTurning));
    }

    [Fact]
    public void An_entry_outside_a_turning_year_is_an_error_and_ends_no_year()
    {
        GameController.GongJiJieSuan();
        Assert.Equal(200, Option.I.f_nian);
        Assert.Contains("isn't turning", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void An_entry_for_a_step_that_does_not_wait_passes_nothing_over()
    {
        HoldYearAtCourt();
        GameController.GongJiJieSuan();
        new Driver().Advance(2);
        Assert.Equal((200, true), (Option.I.f_nian, GameController.IsYearTurning));
        Assert.Contains("doesn't wait", Assert.Single(TakeErrors()));
    }

    [Theory, InlineData("timer"), InlineData("routine"), InlineData("talk")]
    public void A_continuation_that_throws_later_does_not_hold_the_year(string continuation)
    {
        static IEnumerable<Wait> Fail()
        {
            yield return 1;
            throw new InvalidOperationException();
        }

        SampleGame.Play();
        var year = Option.I.f_nian;
        WarReports.Add("甲");
        GameController.SeaonFinish();
        GameDialogue.StopConversation();
        switch (continuation)
        {
            case "timer": Stage.Current.Scene!.After(1, () => throw new InvalidOperationException()); break;
            case "routine": Stage.Current.Scene!.RunRoutine(Fail()); break;
            default:
                GameDialogue.StartConversation(new DialogueInfo
                {
                    Script = TalkScriptTests.Script("军中急报！\n<<DM fail>>"),
                    actions = { ["fail"] = () => throw new InvalidOperationException() },
                });
                break;
        }
        using var court = SideTrip.StandIn(_ => FightResult.Win);
        var driver = new Driver();
        for (var presses = 0; presses < 50 && GameController.IsYearTurning; presses++)
        {
            driver.Advance(2);
            driver.Press(Key.Escape);
        }
        Assert.Equal((year + 1, false), (Option.I.f_nian, DB.SavesHeld));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void Soldiers_lent_for_a_siege_that_fails_go_home()
    {
        Found("公孙瓒", "北平");
        Station("北平", 30000);
        City("北平").f_liangcao = 999999;
        City("北平").f_zijin = 999999;
        Sieges.Declare(City("北平"), City("襄平"));
        var before = 0;
        GameApp.Furnish(Stage.Current);
        using var siege = Hooks.Replace<PlayerSiegeHook>((battle, _) =>
        {
            before = City("北平").Soldiers();
            GameAutoBattle.CreateZhanChang(battle);
            throw new InvalidOperationException();
        });
        WarReports.Add("甲");
        GameController.SeaonFinish();
        Assert.Equal((before, 0, 0), (City("北平").Soldiers(), M_S_Army.CountEntities, M_S_BuQu.All.Count(unit => unit.f_istemp)));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void Every_step_has_a_place_of_its_own_in_its_own_chain()
    {
        Check<YearEnd>();
        Check<YearStart>();

        static void Check<TChain>()
        {
            var places = typeof(TChain).GetFields().Select(field => (int)field.GetRawConstantValue()!).ToList();
            Assert.Distinct(Chain<TChain>.Steps.Select(step => step.Order));
            Assert.All(Chain<TChain>.Steps, step => Assert.Contains(step.Order, places));
        }
    }

    [Fact]
    public void The_chains_share_no_place() => Assert.Empty(
        typeof(YearEnd).GetFields().Select(field => field.GetRawConstantValue())
            .Intersect(typeof(YearStart).GetFields().Select(field => field.GetRawConstantValue())));

    [Fact]
    public void Marks_stand_on_static_methods()
    {
        const BindingFlags any = BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var marks = (
            from home in new[] { typeof(Hooks).Assembly, typeof(Sample).Assembly }
            from type in home.GetTypes()
            from method in type.GetMethods(any | BindingFlags.DeclaredOnly)
            from mark in method.GetCustomAttributesData()
            where mark.AttributeType.Namespace!.StartsWith("Fenggu", StringComparison.Ordinal)
            select (method, mark)).ToList();
        Assert.Empty(marks.Where(found => !found.method.IsStatic).Select(found => found.method.Name));
    }
}
