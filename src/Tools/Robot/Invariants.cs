namespace Fenggu.Tools;

/// <summary>What must hold after every act of a life.</summary>
static class Invariants
{
    public static string? Broken()
    {
        if (GameController.instance == null || !ZhuJue.Exists) return null;
        return OfThePlayer().Concat(IsBetweenBattles ? OfPeace() : []).FirstOrDefault();
    }

    public static IEnumerable<string> OfThePlayer()
    {
        if (ZhuJue.f_tili is < 0 or > 100) yield return $"the player's stamina is {ZhuJue.f_tili}";
        if (ZhuJue.f_gold < 0) yield return $"the player has {ZhuJue.f_gold} gold";
        if (M_S_CangKu.FindEntity(stock => stock.f_qty < 0) is { } debt) yield return $"the storehouse holds {debt.f_qty} of {debt.f_name}";
        if (Option.I.f_zhengling < 0) yield return $"the player has {Option.I.f_zhengling} edict tokens";
    }

    /// <summary>While no battle is fought.</summary>
    public static IEnumerable<string> OfPeace()
    {
        var bandits = Lairs.All.SelectMany(M_S_Army.By_zhanchang).Where(army => army.f_armytype == ArmyType.敌军).ToList();
        if (M_S_BuQu.All.Count(unit => unit.f_istemp) > bandits.Sum(army => army.f_buqus.Count))
            yield return "a temporary unit is left outside a battle";
        if (M_S_Army.CountEntities > bandits.Count) yield return "an army is left outside a battle";
    }

    /// <summary>The player is free: no talk, window or continuation that could be leading to a battle or from one.</summary>
    static bool IsBetweenBattles => !YearTurn.Current.IsTurning && GameController.BackAction == null && GameDialogue.Running == null
        && !GameWindow.isShowing() && !GameResult.IsShowing && Stage.Current.IsSettled;
}
