namespace Fenggu.Game;

/// <summary>What the two duties with a battle share: 劫营 and 剿匪.</summary>
static class DutyFight
{
    public const int Days = 20;
    const int Rounds = 20, FullMorale = 100;

    public static int OwnSoldiers => ZhuJue.I.GetBuQus().GetTotalBingLi();

    /// <summary>Whether the player has soldiers to fight with. If not, he is told.</summary>
    public static bool CheckTroops()
    {
        if (OwnSoldiers < 1) GameResult.Say("尚未配备部曲，无法开始战斗", ResultType.BAD);
        return OwnSoldiers > 0;
    }

    /// <summary>Puts the player and his companions on the field and goes there.</summary>
    public static void Begin(Skirmish skirmish, List<M_S_WuJiang> companions, Action<FightOutcome> then)
    {
        foreach (var (place, leader) in companions.Prepend(ZhuJue.I).Take(Skirmish.Places).Index())
            skirmish.AddOwn(place, leader, Option.I.f_zhujuezhenxing);
        skirmish.Begin(Rounds, then);
    }

    /// <summary>Books the losses. The player's side leaves the field; the foe stays and takes heart again.</summary>
    public static void Settle(M_S_MapPoint field)
    {
        foreach (var army in M_S_Army.By_zhanchang(field))
        {
            army.BattleFinish(deleteTemp: false);
            if (army.f_armytype == ArmyType.敌军) Rally(army);
            else army.Delete();
        }
    }

    // The losses are in the units now; left in the row, the next fight could book them again.
    static void Rally(M_S_Army army)
    {
        army.f_binngli = army.f_buqus.GetTotalBingLi();
        army.f_shiqi = FullMorale;
        army.f_dead = 0;
        army.f_kill = 0;
    }
}
