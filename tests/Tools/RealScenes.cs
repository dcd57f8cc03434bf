namespace Fenggu.Tools.Tests;

static class RealScenes
{
    const float Frame = 0.25f;

    /// <summary>Begins the duel, debate or battle that is being entered, skips to its end and leaves it.</summary>
    /// <returns>The scene that it was.</returns>
    public static Node FightThrough(this Driver player)
    {
        player.AdvanceUntil(() => player.Stage.Scene is ContestScene or BattleManager, frame: Frame);
        var scene = player.Stage.Scene!;
        if (scene is ContestScene) player.SetUp().Click("开始");
        else player.Advance(3);
        if (scene is BattleManager { _battlePhase: BattlePhase.战前部署 }) player.Press(Key.Enter);
        // Skipping under his own banner would leave the player his turn.
        if (scene is BattleManager) player.Advance(1.5f);
        foreach (var caption in (string[])["跳过", "离开"])
        {
            player.AdvanceUntil(() => player.Clickables().Exists(offer => offer.Caption == caption), frame: Frame);
            player.Click(caption);
        }
        player.AdvanceUntil(() => player.Stage.Scene != scene, frame: Frame);
        player.Settle(frame: Frame);
        return scene;
    }
}
