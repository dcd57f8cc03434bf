namespace Fenggu.Samples;

/// <summary>Decides the player's fights by their real rules, without their scenes and without a second attempt.</summary>
public static class Umpire
{
    /// <summary>Until it is disposed, every duel, debate and battle is fought out at once.</summary>
    public static IDisposable Preside() => Hooks.Replace<StandInHook>(scene => scene switch
    {
        Scenes.DanTiaoTest => Duel(DanTiaoManager.PlayerWuJiang, DanTiaoManager.EnemyWuJiang),
        Scenes.SheZhanTest => Debate(SheZhanManager.PlayerWuJiang, SheZhanManager.EnemyWuJiang),
        Scenes.BattleTest => (Battle(BattleManager.Terms), 0),
        _ => default,
    });

    /// <summary>In any stance.</summary>
    public static (FightResult Result, int Stake) Duel(M_S_WuJiang champion, M_S_WuJiang opponent)
    {
        var match = new DuelMatch(champion, opponent);
        var fight = match.Decide(Stance.Random());
        var hasWon = fight[^1].enemy.HasFallen;
        match.Book(hasWon, isQieCuo: true);
        return (hasWon ? FightResult.Win : FightResult.Lost, match.Stake(fight));
    }

    /// <summary>With as many arguments as the champion has breath for.</summary>
    public static (FightResult Result, int Stake) Debate(M_S_WuJiang champion, M_S_WuJiang opponent)
    {
        var match = new DebateMatch(champion, opponent);
        while (match.CanAdd) match.Add();
        var hasWon = DebateMatch.IsWon(match.Decide());
        match.Book(hasWon);
        return (hasWon ? FightResult.Win : FightResult.Lost, match.Stake);
    }

    static FightResult Battle(BattleManager.BattleTerms terms) => FieldBattle.FightOut(terms.Field, terms.Rounds, terms.Victories);
}
