namespace Fenggu.Game;

// The battle unseen: every side is led by the computer, and nothing waits.
public sealed partial class FieldBattle
{
    /// <summary>Fights a prepared field to its end. The rows hold the losses afterwards.</summary>
    public static FightResult FightOut(M_S_MapPoint field, int maxRound, List<BattleShengLiTiaoJian> victories) =>
        new FieldBattle(field, maxRound, victories).FightOut();

    /// <summary>The same from wherever the battle stands.</summary>
    public FightResult FightOut()
    {
        startRoundSkip();
        while (Outcome is null) NextTurnSkip();
        return Outcome.Value;
    }

    /// <summary>The army does what the computer chooses for it.</summary>
    public void NextArmySkip(Army army) => ArmyMoveSkip(army, Choose(army, new(Grid, army)));

    /// <summary>A whole action at once.</summary>
    public void ArmyMoveSkip(Army army, ActionSelection selection)
    {
        if (BeginAction(army, selection) is { } attack) ShowAttackSkip(attack);
        EndAction(army);
        isBattleFinish();
    }

    void NextTurnSkip()
    {
        NextTurn();
        startRoundSkip();
    }

    /// <summary>All armies that have yet to act in this turn do so.</summary>
    void startRoundSkip()
    {
        while (Outcome is null && Waiting is { } army) NextArmySkip(army);
    }

    void ShowAttackSkip(AttackResult result)
    {
        for (var round = 0; round < result.totalround; round++) Blows.Strike(result, round);
    }
}
