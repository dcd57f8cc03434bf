namespace Fenggu.Tools.Tests;

/// <summary>The shipped quizzes in their window, and in the real scenes of their fights.</summary>
public sealed class QuizSceneTests
{
    readonly Driver player = Headless.StartWithStage(seed: 1);

    [Theory]
    [InlineData("抓拿要犯", "单挑", typeof(DanTiaoManager))]
    [InlineData("镇压叛乱", "舌战", typeof(SheZhanManager))]
    [InlineData("镇压叛乱", "战斗", typeof(BattleManager))]
    public void A_quiz_survives_its_fight_and_goes_on_as_that_ended(string name, string fight, Type scene)
    {
        MapSamples.Open(MissionSamples.Equip);
        var (mission, answer) = StartAt(name, fight);
        var row = M_G_MissionIIQA.By_mission(mission.f_mission.f_name)
            .First(step => step.f_eventname == mission.f_qas[^1] && step.f_event_index == answer.GetAnswer().id);
        player.Click(answer);
        Assert.IsType(scene, player.FightThrough());
        var result = fight switch { "单挑" => DanTiaoManager.Result, "舌战" => SheZhanManager.Result, _ => BattleManager.Result };
        Assert.IsType<MissionSelectionWindow>(GameWindow.Top);
        Assert.Equal(row.Next()[result == FightResult.Win ? 0 : 1].f_progress, mission.f_progress);
        Assert.Empty(M_S_Army.All);
        Assert.DoesNotContain(M_S_BuQu.All, unit => unit.f_istemp);
    }

    [Fact]
    public void Every_chain_opens_on_a_page_that_fits_the_window()
    {
        foreach (var first in M_G_MissionIIQA.FindEntities(step => step is { f_type: QAType.问题, f_event_index: 0 }))
        {
            MissionSamples.ShowPage(first);
            player.Advance(0.4f);
            Assert.Empty(Inspection.Flaws(player.Stage).Select(flaw => $"{first.f_eventname}: {flaw}"));
            ((Window)GameWindow.Top!).Close();
        }
    }

    /// <summary>Starts the quiz afresh until its first page offers that fight.</summary>
    (M_S_MissionII, MissionSelectionOption) StartAt(string name, string fight)
    {
        var template = M_G_MissionII.Require(name);
        var mission = MissionIIPlus.GetInstance(template)!.Create(template)!;
        MissionOffice.Take(mission);
        for (var tries = 0; tries < 100; tries++)
        {
            GameMissionII.MissionStart(mission);
            player.Advance(0.4f);
            if (player.All<MissionSelectionOption>().FirstOrDefault(option => option.GetAnswer().hint.StartsWith(fight)) is { } answer)
                return (mission, answer);
            ((Window)GameWindow.Top!).Close();
        }
        throw new InvalidOperationException($"no first page offers {fight}");
    }
}
