namespace Fenggu.Game;

/// <summary>A fight in the open against guards or bandits, with five places on either side.</summary>
static class Skirmish
{
    public const int Days = 20;
    const int MostRounds = 20, FullMorale = 100, FoesRow = 8;

    static readonly int[] FoesColumns = [2, 1, 3, 0, 4], OwnColumns = [2, 3, 1, 0, 4];

    static readonly BattleGroundType[] Grounds =
        [BattleGroundType.野一般, BattleGroundType.野平原, BattleGroundType.野水战, BattleGroundType.野密林];

    public static int OwnSoldiers => ZhuJue.I.GetBuQus().GetTotalBingLi();

    /// <summary>Whether the player has soldiers to fight with. If not, he is told.</summary>
    public static bool CheckTroops()
    {
        if (OwnSoldiers < 1) GameResult.Say("尚未配备部曲，无法开始战斗", ResultType.BAD);
        return OwnSoldiers > 0;
    }

    public static TempField DrawGround(M_S_MapPoint point) => new(point, RandomA.Pick(Grounds));

    /// <summary>An army of soldiers who exist only on this field, of any troop type of a level.</summary>
    public static void AddFoe(this TempField field, int place, M_S_WuJiang leader, int soldiers, int troopLevel)
    {
        var formation = (ZhenXing)WuGuanManager.RandomZhenXing();
        if (RandomA.Pick(M_G_BingZhong.FindEntities(type => type.f_lv == troopLevel)) is { } troops)
            field.AddArmy(ArmyType.敌军, isAttacker: false, leader, formation, troops, soldiers, (FoesColumns[place], FoesRow));
    }

    /// <summary>Puts the player and his companions on the field and goes there.</summary>
    public static void Fight(TempField field, List<M_S_WuJiang> companions, Action then)
    {
        foreach (var (leader, column) in companions.Prepend(ZhuJue.I).Zip(OwnColumns))
            field.AddRetinue(leader, Option.I.f_zhujuezhenxing, (column, 0));
        SideTrip.Battle(field.Point, MostRounds, [BattleShengLiTiaoJian.全歼], then);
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
        army.f_dead = army.f_kill = 0;
    }
}
