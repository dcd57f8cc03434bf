namespace Fenggu.Tools.Tests;

/// <summary>Events on the stage, with the real scenes and windows that they lead into.</summary>
public sealed class EventSceneTests
{
    const int MostLines = 60;

    Driver player = null!;

    public static TheoryData<string> Fights =>
        [.. EventStep.Classes.Where(runner => runner.Value is FightEvent).Select(runner => runner.Key), "刺客", "切磋", "势力比试"];

    static int UnownedHorses => M_S_BaoWu.All.Count(item => item is { f_wujiang: null, f_baowu.f_itemtype: ItemType.骏马 });

    [Theory, MemberData(nameof(Fights))]
    public void A_fight_comes_back_into_its_event_and_the_year_goes_on(string name)
    {
        Meet(name);
        GameDialogue.Choose(0);
        player.FightThrough();
        ReadOn();
        AssertOver(name);
    }

    [Fact]
    public void The_friends_race_is_run_and_leaves_no_horses_behind()
    {
        Meet("体验赛马");
        var horses = UnownedHorses;
        GameDialogue.Choose(0);
        player.Settle();
        for (var place = 0; place < 3; place++) player.Click(player.All<SaiMaOption>().First());
        foreach (var caption in (string[])["开赛", "跳过", "继续"]) player.Click(caption);
        ReadOn();
        AssertOver("体验赛马");
        Assert.Equal(horses, UnownedHorses);
    }

    static void AssertOver(string name)
    {
        Assert.True(M_S_GameEvent.GetEntity(name) is { f_status: GameEventStatus.已达成 } or { f_cd: > 0 });
        Assert.Empty(M_S_Army.All);
        Assert.True(!GameController.IsYearTurning || GameDialogue._info is D_SuoShuBianGeng or D_ZhuJueShiLiMieWang);
    }

    static void ReadLines()
    {
        for (var line = 0; line < MostLines && GameDialogue._info is EventIICommon && GameDialogue.Running is { Choices.Count: 0 }; line++)
            GameDialogue.Advance();
    }

    /// <summary>Up to the event's first question. An encounter comes only by chance, so further lives are tried.</summary>
    void Meet(string name)
    {
        for (ulong seed = 1; seed == 1 || GameDialogue._info is not EventIICommon; seed++)
        {
            Assert.True(seed < 20, "it never starts");
            player = Headless.StartWithStage(seed);
            QuickLife.Start(FittingWorld.ScenarioFor(M_S_GameEvent.Require(name)), seed);
            FittingWorld.Fit(M_S_GameEvent.Require(name));
            SampleGame.Play();
        }
        ReadLines();
    }

    /// <summary>Through the last lines and the scroll of what has changed.</summary>
    void ReadOn()
    {
        player.Settle(frame: 0.25f);
        ReadLines();
        player.Settle(frame: 0.25f);
        if (GameController.IsYearTurning && GameDialogue.Running == null) player.Press(Key.Enter);
        player.Settle(frame: 0.25f);
    }
}
