namespace Fenggu.Game;

/// <summary>A fight in the open against guards or bandits: the player's own troops in the south, five places for the foe in the north.</summary>
static class Skirmish
{
    public const int Days = 20;
    const int MostRounds = 20, Movement = 8, FullMorale = 100, FoesRow = 8;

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

    public static List<M_S_Army> ArmiesOn(M_S_MapPoint field) => M_S_Army.FindEntities(army => army.f_zhanchang == field);

    /// <summary>An army of soldiers who exist only on this field, of any troop type of a level.</summary>
    public static void AddFoe(M_S_MapPoint field, int place, M_S_WuJiang leader, int soldiers, int troopLevel)
    {
        if (RandomA.Pick(M_G_BingZhong.FindEntities(type => type.f_lv == troopLevel)) is not { } troops) return;
        var unit = M_S_BuQu.NewEntity();
        unit.f_name = ID.create();
        unit.f_bingzhong = troops;
        unit.f_istemp = true;
        unit.Grow(soldiers);

        var army = NewArmy(field, leader, [unit], ArmyType.敌军);
        army.f_zhenxing = (ZhenXing)WuGuanManager.RandomZhenXing();
        army.f_shiqi = FullMorale;
        (army.f_x, army.f_y) = (FoesColumns[place], FoesRow);
    }

    /// <summary>Draws the ground, puts the player and his companions on it and goes there.</summary>
    public static void Fight(M_S_MapPoint field, List<M_S_WuJiang> companions, Action then)
    {
        field.f_param = [$"{RandomA.Pick(Grounds)}"];
        foreach (var (leader, column) in companions.Prepend(ZhuJue.I).Zip(OwnColumns))
        {
            var army = NewArmy(field, leader, leader.GetBuQus(), ArmyType.自军);
            army.f_zhenxing = Option.I.f_zhujuezhenxing;
            army.f_shiqi = leader.f_shiqi;
            army.f_x = column;
        }
        SideTrip.Battle(field, MostRounds, [BattleShengLiTiaoJian.全歼], then);
    }

    /// <summary>Books the losses. The player's side leaves the field; the foe stays and takes heart again.</summary>
    public static void Settle(M_S_MapPoint field)
    {
        foreach (var army in ArmiesOn(field))
        {
            army.BattleFinish(deleteTemp: false);
            if (army.f_armytype == ArmyType.敌军) Rally(army);
            else army.Delete();
        }
    }

    /// <summary>Deletes the field with its armies and the units that were made for them.</summary>
    public static void Clear(M_S_MapPoint field)
    {
        foreach (var army in ArmiesOn(field))
        {
            foreach (var unit in army.f_buqus.FindAll(unit => unit.f_istemp)) unit.Delete();
            army.Delete();
        }
        field.Delete();
    }

    // The losses are in the units now; left in the row, the next fight could book them again.
    static void Rally(M_S_Army army)
    {
        army.f_binngli = army.f_buqus.GetTotalBingLi();
        army.f_shiqi = FullMorale;
        army.f_dead = army.f_kill = 0;
    }

    static M_S_Army NewArmy(M_S_MapPoint field, M_S_WuJiang leader, List<M_S_BuQu> units, ArmyType side) => M_S_Army.NewEntity(army =>
    {
        army.f_name = ID.create();
        army.f_zhanchang = field;
        army.f_armytype = side;
        army.f_isattacker = side == ArmyType.自军;
        army.f_wujiang1 = leader;
        army.f_showname = leader.FullName();
        army.f_buqus = units;
        army.f_binngli = units.GetTotalBingLi();
        army.f_xingdongli = Movement;
    });
}
