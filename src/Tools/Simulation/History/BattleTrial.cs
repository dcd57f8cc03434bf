namespace Fenggu.Tools;

/// <summary>Fights a historical battle on the grid many times, to learn how much the player's part in it matters.</summary>
static class BattleTrial
{
    /// <summary>How the player's own armies are led: as the computer would, not at all, or into the fray without a blow.</summary>
    public enum Play { Sound, Idle, Reckless }

    public static IEnumerable<BattleEvent> Battles =>
        EventStep.Classes.Values.OfType<BattleEvent>().OrderBy(battle => battle.GetType().Name);

    /// <summary>In how many of the trials a new officer of the present life wins.</summary>
    public static int Victories(BattleEvent battle, Play play, int trials) => Enumerable.Range(0, trials).Count(_ => IsWon(battle, play));

    static bool IsWon(BattleEvent battle, Play play)
    {
        var field = battle.DrawUp();
        var fight = new FieldBattle(field, battle.LineUp.Rounds, [battle.LineUp.Victory]);
        while (fight.Outcome is null)
        {
            if (fight.Waiting is not { } army || (play == Play.Idle && fight._Turn == ArmyType.自军)) fight.NextTurn();
            else if (play == Play.Reckless && fight._Turn == ArmyType.自军) Blunder(fight, army);
            else fight.NextArmySkip(army);
        }
        var isWon = fight.Outcome == FightResult.Win && battle.IsTriumph(field);
        TempField.Remove(field);
        return isWon;
    }

    static void Blunder(FieldBattle fight, Army army)
    {
        army.Cell = fight.Choose(army, new(fight.Grid, army)).movePos;
        fight.EndAction(army);
    }
}
