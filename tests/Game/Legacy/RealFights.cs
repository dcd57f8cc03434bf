namespace Fenggu.Game.Tests;

/// <summary>Until it is disposed, duels, debates and battles are decided at once by their own rules, without their scenes.</summary>
sealed class RealFights : IDisposable
{
    readonly IDisposable hook;

    public RealFights() => hook = Hooks.Replace<StandInHook>(scene => Fought.Add((scene, scene switch
    {
        Scenes.DanTiaoTest => Duel(),
        Scenes.SheZhanTest => Debate(),
        _ => FieldBattle.FightOut(BattleManager.BattleMapPoint, BattleManager._MaxRound, BattleManager.ShengLiTiaoJian),
    })));

    public List<(Scenes Scene, FightResult Result)> Fought { get; } = [];

    public void Dispose() => hook.Dispose();

    static FightResult Duel()
    {
        var match = new DuelMatch(DanTiaoManager.PlayerWuJiang, DanTiaoManager.EnemyWuJiang);
        var rounds = match.Decide(Stance.Random());
        var isWon = rounds[^1].enemy.HasFallen;
        DanTiaoManager.UseTili = match.Stake(rounds);
        match.Book(isWon, DanTiaoManager.isQieCuo);
        return DanTiaoManager.Result = isWon ? FightResult.Win : FightResult.Lost;
    }

    static FightResult Debate()
    {
        var match = new DebateMatch(SheZhanManager.PlayerWuJiang, SheZhanManager.EnemyWuJiang);
        while (match.CanAdd) match.Add();
        var isWon = DebateMatch.IsWon(match.Decide());
        SheZhanManager.UseTili = match.Stake;
        match.Book(isWon);
        return SheZhanManager.Result = isWon ? FightResult.Win : FightResult.Lost;
    }
}
