namespace Fenggu.Game;

public static partial class GameAutoBattle
{
    /// <summary>创建战场: sets the player's siege up for the battle grid, both sides mustered from the siege's record.</summary>
    public static M_S_MapPoint CreateZhanChang(M_S_Battle battle)
    {
        var ground = new BattleGround(GroundOf(battle));
        return new Battlefield(battle).Lay(Attackers(battle, ground), Defenders(battle, ground));
    }

    /// <summary>The same with the armies that the player organised, which fight for his home city.</summary>
    public static M_S_MapPoint CreateZhanChangTaiShou(M_S_Battle battle, List<BuShuJunDui> junDuis)
    {
        var ground = new BattleGround(GroundOf(battle));
        var attacking = battle.f_attack_city == ZhuJue.City;
        return new Battlefield(battle).Lay(
            attacking ? CreateArmies(junDuis, battle.f_attack_city!, ground, true, 0) : Attackers(battle, ground),
            attacking ? Defenders(battle, ground) : CreateArmies(junDuis, battle.f_defence_city!, ground, false, battle.f_defen_naijiu));
    }

    /// <summary>Writes a siege's map point and its army rows, each on its starting cell.</summary>
    sealed class Battlefield(M_S_Battle siege)
    {
        const int LastAttackerRow = 2;

        readonly List<M_BattleTile> cells = Cells(GroundOf(siege));
        readonly M_S_City attacker = siege.f_attack_city!, defender = siege.f_defence_city!;

        public M_S_MapPoint Lay(List<Army> attackers, List<Army> defenders)
        {
            siege.f_mappoint = NewPoint();
            foreach (var (i, army) in attackers.Index()) AddArmy(army, attacker, StartingCell(column: i), isMain: i == 0);
            M_BattleTile[] walls = [AddWall(BattleGroundTileType.主城), AddWall(BattleGroundTileType.支城)];
            var around = cells.FindAll(cell => IsOpen(cell) && walls.Any(wall => Touch(wall, cell)));
            foreach (var (i, army) in defenders.Index())
                AddArmy(army, defender, i < walls.Length ? walls[i] : RandomA.Take(around), isMain: i == 0);
            return siege.f_mappoint;
        }

        static bool Touch(M_BattleTile a, M_BattleTile b) => Math.Abs(a.f_x - b.f_x) <= 1 && Math.Abs(a.f_y - b.f_y) <= 1;

        M_BattleTile StartingCell(int column) => RandomA.One(cells.FindAll(cell =>
            cell.f_x == column && cell.f_y <= LastAttackerRow && cell.f_tile_type != BattleGroundTileType.障碍));

        M_S_MapPoint NewPoint()
        {
            var point = M_S_MapPoint.NewEntity();
            point.f_name = ID.create();
            point.f_showname = Sieges.NameOf(siege);
            point.f_type = MapPointType.战场;
            point.f_lastday = 90;
            point.f_pos = new Vector2(999, 999);
            point.f_param = [GroundOf(siege).ToString(), attacker.f_name, defender.f_name];
            return point;
        }

        M_BattleTile AddWall(BattleGroundTileType wall)
        {
            var cell = cells.First(cell => cell.f_tile_type == wall);
            var row = NewRow(wall.ToString(), ArmyType.城, defender, cell);
            row.f_binngli = GetCityNaiJiu(defender, wall == BattleGroundTileType.主城, siege.f_defen_naijiu);
            return cell;
        }

        void AddArmy(Army army, M_S_City city, M_BattleTile cell, bool isMain)
        {
            var row = NewRow(army.WuJiangs[0].FullName(), SideOf(army, city), city, cell);
            row.f_wujiang1 = army.WuJiangs[0];
            row.f_wujiang2 = army.WuJiangs.ElementAtOrDefault(1);
            row.f_wujiang3 = army.WuJiangs.ElementAtOrDefault(2);
            row.f_buqus = army.ArmyBuQus;
            row.f_binngli = army.bingli;
            row.f_shiqi = army.shiqi;
            row.f_zhenxing = army.zhenXing.f_zhenxing;
            row.f_xingdongli = TempField.ActionPoints;
            row.f_isattacker = army.isattacker;
            row.f_iszhujiang = isMain;
        }

        static ArmyType SideOf(Army army, M_S_City city) =>
            army.WuJiangs.Contains(ZhuJue.I) ? ArmyType.自军
            : city != ZhuJue.City ? ArmyType.敌军
            : city.IsGovernedByPlayer() ? ArmyType.自军 : ArmyType.友军;

        M_S_Army NewRow(string name, ArmyType type, M_S_City city, M_BattleTile cell)
        {
            var row = M_S_Army.NewEntity();
            row.f_name = ID.create();
            row.f_showname = name;
            row.f_armytype = type;
            row.f_battle = siege;
            row.f_zhanchang = siege.f_mappoint;
            row.f_suoshu = city;
            row.f_shili = city.GetShiLi();
            (row.f_x, row.f_y) = (cell.f_x, cell.f_y);
            return row;
        }
    }
}
