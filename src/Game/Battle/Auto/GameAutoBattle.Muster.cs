namespace Fenggu.Game;

public static partial class GameAutoBattle
{
    public const int ArmiesASide = 5, GeneralsAnArmy = 3;

    const int RulersCommand = 20000;
    const GuanJie StandInsGrade = GuanJie.九品;

    /// <summary>The terrain of a battlefield map: how many of the cells that armies can stand on are water.</summary>
    public sealed class BattleGround
    {
        public readonly int total, shui, other;

        public BattleGround(BattleGroundType type)
        {
            var open = Cells(type).FindAll(IsOpen);
            total = open.Count;
            shui = open.Count(cell => cell.f_tile_type == BattleGroundTileType.水);
            other = total - shui;
        }
    }

    /// <summary>Splits one side of a siege into five armies, which borrow their soldiers from the city.</summary>
    public static List<Army> CreateArmies(
        List<M_S_WuJiang>? wuJiangs, int shibing, int shiqi, M_S_City city, BattleGround ground, bool isAttacker, int defen_naijiu)
    {
        var cityUnits = city.GetBuQus();
        var armies = Commands(wuJiangs ?? [])
            .Select(group => new Army(group) { shiqi = shiqi })
            .OrderBy(army => Precedence(army.WuJiangs[0])).ThenByDescending(army => army.bingli)
            .ToList();
        var capacity = Math.Max(1, armies.Sum(army => army.bingli));
        foreach (var army in armies)
        {
            army.maxbingli = Math.Min(army.bingli, (int)((long)shibing * army.bingli / capacity));
            army.bingli = army.maxbingli;
            army.SetBuQus(cityUnits);
        }
        return TakeStations(armies, city, ground, isAttacker, defen_naijiu);
    }

    /// <summary>The armies that the player organised himself, in his order.</summary>
    public static List<Army> CreateArmies(List<BuShuJunDui> junDuis, M_S_City city, BattleGround ground, bool isAttacker, int defen_naijiu)
    {
        var armies = junDuis.ConvertAll(organised =>
        {
            var army = new Army(organised.wuJiangs) { shiqi = organised.ShiQi, Chosen = organised.zhenXing };
            army.maxbingli = organised.TotalBingLi;
            army.bingli = organised.TotalBingLi;
            army.SetBuQus(organised.buQus);
            return army;
        });
        return TakeStations(armies, city, ground, isAttacker, defen_naijiu);
    }

    /// <summary>The soldiers that a side would field: what its commands may lead of the city's, and the generals' own.</summary>
    /// <param name="isOrganised">The player organises it himself, so no stand-ins take the commands that are left.</param>
    public static int FieldStrength(List<M_S_WuJiang> wuJiangs, int shibing, bool isOrganised)
    {
        var commands = Groups(Ranked(wuJiangs));
        var standIns = isOrganised ? 0 : (ArmiesASide - commands.Count) * M_G_GuanJie.Of(StandInsGrade).f_daibing;
        var ownMen = commands.SelectMany(group => group).Sum(general => general.GetBuQus().GetTotalBingLi());
        return Math.Min(shibing, commands.Sum(Army.MaxBingLi) + standIns) + ownMen;
    }

    /// <summary>出战武将: those who may lead more soldiers, and lead them better, come first.</summary>
    public static int SortChuZhanWuJiang(M_S_WuJiang x, M_S_WuJiang y) => CommandValue(y) - CommandValue(x);

    /// <summary>The durability of the main wall, or of the secondary one.</summary>
    public static int GetCityNaiJiu(M_S_City city, bool isZhuCheng, int naijiu) =>
        isZhuCheng ? naijiu : Mathf.CeilToInt(naijiu * SecondaryWallShare(city.f_guimo));

    static float SecondaryWallShare(CityGuiMo size) => size switch
    {
        CityGuiMo.小 => 0.6f,
        CityGuiMo.中 => 0.625f,
        _ => 0.6666667f,
    };

    static int CommandValue(M_S_WuJiang general) =>
        (general.IsRuler() ? RulersCommand : M_G_GuanJie.Of(general.f_guanjie).f_daibing) * general.f_r_junshi;

    /// <summary>A ruler goes before a governor, and both before all others.</summary>
    internal static int Precedence(M_S_WuJiang general) => general.IsRuler() ? 0 : general.f_shenfen == ShenFen.太守 ? 1 : 2;

    static List<M_S_WuJiang> Ranked(List<M_S_WuJiang> generals) =>
        [.. generals.Where(general => !general.f_isdead).OrderByDescending(CommandValue)];

    static List<List<M_S_WuJiang>> Commands(List<M_S_WuJiang> generals)
    {
        var ranked = Ranked(generals);
        while (ranked.Count < ArmiesASide) ranked.Add(ReadyStandIn());
        // Where not everybody finds a place, the player is given the last command rather than left at home.
        if (ranked.Count > ArmiesASide * GeneralsAnArmy && ranked.IndexOf(ZhuJue.I) >= ArmiesASide)
        {
            ranked.Remove(ZhuJue.I);
            ranked.Insert(ArmiesASide - 1, ZhuJue.I);
        }
        return Groups(ranked);
    }

    /// <summary>The first five take a command each, and the rest are dealt out to them in pairs.</summary>
    internal static List<List<M_S_WuJiang>> Groups(List<M_S_WuJiang> ranked)
    {
        const int adjutants = GeneralsAnArmy - 1;
        List<M_S_WuJiang> Command(M_S_WuJiang leader, int i) => [leader, .. ranked.Skip(ArmiesASide + i * adjutants).Take(adjutants)];
        List<M_S_WuJiang> InOrder(List<M_S_WuJiang> group) => [.. group.OrderBy(Precedence).ThenByDescending(one => one.f_r_junshi)];
        return [.. ranked.Take(ArmiesASide).Select(Command).Select(InOrder)];
    }

    static M_S_WuJiang ReadyStandIn()
    {
        var standIn = M_S_WuJiang.Require(M_S_WuJiang.StandIn);
        standIn.f_shenfen = ShenFen.在野;
        standIn.f_guanjie = StandInsGrade;
        return standIn;
    }

    /// <summary>The first two defenders man the walls, and all of them gain from the city's towers and barbicans.</summary>
    static List<Army> TakeStations(List<Army> armies, M_S_City city, BattleGround ground, bool isAttacker, int walls)
    {
        var (shooting, melee) = isAttacker ? (0, 0) : Ramparts.Of(city);
        foreach (var (i, army) in armies.Index())
        {
            army.Count(ground, isAttacker || i > 1 ? 0 : GetCityNaiJiu(city, i == 0, walls), isAttacker);
            army.sheji += shooting;
            army.att += melee;
            army.def += melee;
        }
        return armies;
    }

    static List<M_BattleTile> Cells(BattleGroundType ground) => M_BattleTile.FindEntities(cell => cell.f_ground_type == ground);

    static bool IsOpen(M_BattleTile cell) =>
        cell.f_tile_type is not (BattleGroundTileType.障碍 or BattleGroundTileType.主城 or BattleGroundTileType.支城);
}
