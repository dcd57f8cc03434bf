namespace Fenggu.Game;

/// <summary>Decides a side scene in the player's place, at once: for tests and simulations. The game itself has none.</summary>
public delegate void StandInHook(Scenes scene);

/// <summary>The way into a duel, a debate, a battle or the court, and back: `then` runs once, when the game scene has returned.</summary>
public static class SideTrip
{
    public static void Duel(M_S_WuJiang champion, M_S_WuJiang opponent, bool isQieCuo, Action then)
    {
        DanTiaoManager.PlayerWuJiang = champion;
        DanTiaoManager.EnemyWuJiang = opponent;
        DanTiaoManager.isQieCuo = isQieCuo;
        Go(Scenes.DanTiaoTest, then);
    }

    public static void Debate(M_S_WuJiang champion, M_S_WuJiang opponent, Action then)
    {
        SheZhanManager.PlayerWuJiang = champion;
        SheZhanManager.EnemyWuJiang = opponent;
        Go(Scenes.SheZhanTest, then);
    }

    /// <summary>The caller has put the army rows on the field, and clears it afterwards.</summary>
    public static void Battle(M_S_MapPoint field, int maxRound, List<BattleShengLiTiaoJian> victories, Action then)
    {
        BattleManager.Init(maxRound, victories);
        BattleManager.BattleMapPoint = field;
        Go(Scenes.BattleTest, then);
    }

    public static void Court(HuiYiJiLu meeting, Action then)
    {
        HuiYiManager.HuiYiJiLu = meeting;
        Go(Scenes.HuiYi, then);
    }

    /// <summary>Until it is disposed, every fight ends at once as `outcome` says, with a stake of 50, and the court is passed over.</summary>
    public static IDisposable StandIn(Func<Scenes, FightResult> outcome) => Hooks.Replace<StandInHook>(scene =>
    {
        const int stake = 50;
        switch (scene)
        {
            case Scenes.DanTiaoTest: (DanTiaoManager.Result, DanTiaoManager.UseTili) = (outcome(scene), stake); break;
            case Scenes.SheZhanTest: (SheZhanManager.Result, SheZhanManager.UseTili) = (outcome(scene), stake); break;
            case Scenes.BattleTest: (BattleManager.Result, BattleManager.BattleMapPoint.f_params_int) = (outcome(scene), [1]); break;
        }
    });

    static void Go(Scenes scene, Action then)
    {
        GameDialogue.StopConversation();
        if (Hooks.Answer<StandInHook>() is { } standIn)
        {
            standIn(scene);
            then();
            return;
        }
        GameController.BackAction = then;
        GameScenes.LoadScene(scene);
    }
}
