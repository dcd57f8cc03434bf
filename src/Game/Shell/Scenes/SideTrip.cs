namespace Fenggu.Game;

/// <summary>Decides a side scene in the player's place, at once: for tests and simulations. The game itself has none.</summary>
public delegate (FightResult Result, int Stake) StandInHook(Scenes scene);

/// <summary>The way into a duel, a debate, a battle or the court, and back: `then` runs once, when the game scene has returned.</summary>
public static class SideTrip
{
    public static void Duel(M_S_WuJiang champion, M_S_WuJiang opponent, bool isQieCuo, Action<FightOutcome> then)
    {
        DanTiaoManager.PlayerWuJiang = champion;
        DanTiaoManager.EnemyWuJiang = opponent;
        DanTiaoManager.isQieCuo = isQieCuo;
        Fight(Scenes.DanTiaoTest, DanTiaoManager.Bout, then);
    }

    public static void Debate(M_S_WuJiang champion, M_S_WuJiang opponent, Action<FightOutcome> then)
    {
        SheZhanManager.PlayerWuJiang = champion;
        SheZhanManager.EnemyWuJiang = opponent;
        Fight(Scenes.SheZhanTest, SheZhanManager.Bout, then);
    }

    /// <summary>The caller has put the army rows on the field, and clears it afterwards.</summary>
    public static void Battle(M_S_MapPoint field, int maxRound, List<BattleShengLiTiaoJian> victories, Action<FightOutcome> then)
    {
        BattleManager.Init(maxRound, victories);
        BattleManager.BattleMapPoint = field;
        Fight(Scenes.BattleTest, BattleManager.Terms, then);
    }

    public static void Court(HuiYiJiLu meeting, Action then)
    {
        HuiYiManager.HuiYiJiLu = meeting;
        Go(Scenes.HuiYi, fight: null, then);
    }

    /// <summary>Until it is disposed, every fight ends at once as `outcome` says, and the court is passed over.</summary>
    public static IDisposable StandIn(Func<Scenes, FightResult> outcome) => Hooks.Replace<StandInHook>(scene =>
    {
        const int stake = 50;
        if (scene == Scenes.HuiYi) return default;
        var result = outcome(scene);
        if (scene != Scenes.BattleTest) return (result, stake);
        BattleManager.BattleMapPoint.f_params_int = [1];
        return (result, 0);
    });

    static void Fight(Scenes scene, FightTerms fight, Action<FightOutcome> then) =>
        Go(scene, fight, () => then(fight.Outcome));

    static void Go(Scenes scene, FightTerms? fight, Action then)
    {
        GameDialogue.StopConversation();
        if (Hooks.Answer<StandInHook>() is { } standIn)
        {
            var (result, stake) = standIn(scene);
            fight?.Decide(result, stake);
            then();
            return;
        }
        GameController.BackAction = then;
        GameScenes.LoadScene(scene);
    }
}
