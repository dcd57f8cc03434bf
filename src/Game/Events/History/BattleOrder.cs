namespace Fenggu.Game;

/// <summary>Who stands where when a historical battle begins. The armies are made for it, whatever the generals command that day.</summary>
public sealed record BattleOrder(BattleGroundType Ground, BattleShengLiTiaoJian Victory, bool PlayerAttacks)
{
    const string Burning = "赤壁";

    public int Rounds { get; init; } = 30;

    public required Corps[] Enemies { get; init; }

    public Wall[] Walls { get; init; } = [];

    public required Corps[] Friends { get; init; }

    /// <summary>Allies move by themselves; the player's own side is his to command.</summary>
    public ArmyType FriendsSide { get; init; } = ArmyType.友军;

    public required Corps Player { get; init; }

    public void DrawUp(TempField field)
    {
        foreach (var enemy in Enemies) Deploy(field, enemy, ArmyType.敌军, !PlayerAttacks);
        foreach (var wall in Walls) field.AddWall(wall.Name, wall.Strength, (wall.X, wall.Y));
        foreach (var friend in Friends) Deploy(field, friend, FriendsSide, PlayerAttacks);
        Deploy(field, Player with { General = ZhuJue.I.f_name }, ArmyType.自军, PlayerAttacks);
    }

    static void Deploy(TempField field, BattleOrder.Corps corps, ArmyType side, bool attacks)
    {
        var general = M_S_WuJiang.Require(corps.General);
        var formation = general.IsPlayer() ? Option.I.f_zhujuezhenxing : BattleEvent.RandomZhenXing(general);
        var army = field.AddArmy(side, attacks, general, formation, corps.TroopType(side)!, corps.Soldiers, (corps.X, corps.Y),
            corps.Morale);
        if (corps.Burns) army.f_special_param = Burning;
    }

    /// <param name="Troop">An arm, or the name of a troop type.</param>
    /// <param name="Burns">The army is on fire and cannot act.</param>
    public sealed record Corps(string General, int Soldiers, string Troop, int X, int Y, int Morale = 100, bool Burns = false)
    {
        const int Recruits = 1, Veterans = 3;

        public M_G_BingZhong? TroopType(ArmyType side) => Enum.TryParse<BingZhongType>(Troop, out var arm)
            ? M_G_BingZhong.Basic(arm, side == ArmyType.敌军 ? Recruits : Veterans)
            : M_G_BingZhong.GetEntity(Troop);
    }

    public sealed record Wall(string Name, int Strength, int X, int Y);
}
