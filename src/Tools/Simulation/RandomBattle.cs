namespace Fenggu.Tools;

/// <summary>A field with a line-up drawn by chance, odd ones included: empty armies, burning ones, fields without walls.</summary>
sealed class RandomBattle
{
    const int MostArmiesASide = 5;

    readonly TempField field;

    public RandomBattle(BattleGroundType ground, BattleShengLiTiaoJian victory)
    {
        field = TempField.Open("混战", ground, MapPointType.历史事件);
        Victory = victory;
        var tiles = M_BattleTile.FindEntities(tile => tile.f_ground_type == ground && tile.f_tile_type != BattleGroundTileType.障碍);
        foreach (var tile in tiles.Where(tile => tile.f_tile_type is BattleGroundTileType.主城 or BattleGroundTileType.支城))
            field.AddWall($"{tile.f_tile_type}", RandomA.Range(1, 1500), (tile.f_x, tile.f_y));
        var playerAttacks = victory != BattleShengLiTiaoJian.坚守;
        Muster(tiles.FindAll(tile => tile.f_y < 3), isAttacker: true, isPlayers: playerAttacks);
        Muster(tiles.FindAll(tile => tile.f_y > 4), isAttacker: false, isPlayers: !playerAttacks);
    }

    public M_S_MapPoint Field => this.field.Point;

    public BattleShengLiTiaoJian Victory { get; }

    /// <summary>Fights so many, on every ground and for every kind of victory in turn, and names all that went wrong.</summary>
    public static IEnumerable<string> Faults(int battles)
    {
        var grounds = Enum.GetValues<BattleGroundType>();
        for (var i = 0; i < battles; i++)
        {
            var setUp = new RandomBattle(grounds[i % grounds.Length], (BattleShengLiTiaoJian)(i % 3));
            var battle = new FieldBattle(setUp.Field, 15, [setUp.Victory]);
            battle.FightOut();
            foreach (var fault in Faults(battle)) yield return $"battle {i}: {fault}";
            TempField.Remove(setUp.Field);
        }
    }

    static IEnumerable<string> Faults(FieldBattle battle)
    {
        var armies = battle._Armies.FindAll(army => !army.IsWall);
        if (battle._Round > battle.MaxRound + 1) yield return $"it lasted {battle._Round} rounds";
        if (battle._Armies.Exists(army => army.Attribute.f_binngli != army.ShiBing + army.Attribute.f_dead))
            yield return "soldiers went astray";
        if (armies.Sum(army => army.Attribute.f_kill) != armies.Sum(army => army.Attribute.f_dead)) yield return "kills and losses differ";
        if (armies.Exists(army => army.ShiQi is < 0 or > 100)) yield return "morale left its bounds";
        if (armies.Where(army => army.IsAlive).CountBy(army => army.Cell).Any(cell => cell.Value > 1))
            yield return "two armies share a cell";
    }

    void Muster(List<M_BattleTile> cells, bool isAttacker, bool isPlayers)
    {
        var generals = M_S_WuJiang.FindEntities(person => person.f_npctype.IsWuJiang());
        for (var left = RandomA.Range(1, MostArmiesASide + 1); left > 0; left--)
        {
            var side = !isPlayers ? ArmyType.敌军 : RandomA.Percent(50) ? ArmyType.自军 : ArmyType.友军;
            var soldiers = RandomA.Percent(5) ? 0 : RandomA.Range(1, 12_000);
            var cell = RandomA.Take(cells);
            var row = field.AddArmy(side, isAttacker, RandomA.Take(generals), RandomA.Pick(Enum.GetValues<ZhenXing>()),
                RandomA.One(M_G_BingZhong.All), soldiers, (cell.f_x, cell.f_y), morale: RandomA.Range(0, 101));
            if (RandomA.Percent(50)) row.f_wujiang2 = RandomA.Take(generals);
            if (RandomA.Percent(5)) row.f_special_param = "赤壁";
        }
    }
}
