namespace Fenggu.Game;

// Which troops a staked weapon may draw, and how likely each is.
public sealed partial class MuBingWindow
{
    const int MostCandidates = 6;

    /// <summary>The city's own troop types and the basic ones, the likeliest first.</summary>
    public static List<WuQiBingZhong> Candidates(M_G_BaoWu weapon, M_S_City city)
    {
        var camps = city.Slots().Where(slot => slot.f_jianzhu.f_type == CityJianZhuType.军营).ToList();
        var own = M_G_BingZhong.By_city(city.f_city);
        return
        [
            .. own.Concat(M_G_BingZhong.All.Where(type => type.f_isbasic))
                .Select(type => new WuQiBingZhong(type, weapon, camps, noZero: own.Count == 0))
                .Where(chance => chance.jilv > 0).OrderByDescending(chance => chance.jilv).Take(MostCandidates),
        ];
    }

    /// <summary>武器兵种: a troop type with its weight in the draw.</summary>
    /// <param name="noZero">The city has no troops of its own, so even the finest weapon draws basic ones.</param>
    public sealed class WuQiBingZhong(M_G_BingZhong type, M_G_BaoWu weapon, List<M_S_CityJianZhu> camps, bool noZero)
    {
        public M_G_BingZhong bingZhong => type;

        public int jilv { get; } = Math.Max(GetBasicJiLv(weapon.f_rare, type.f_isbasic), noZero ? 1 : 0)
            * GetBingZhongLvJiLv(weapon.f_rare, type.f_lv) * GetWuQiTypeJiLv(type, weapon.f_itemtype) * GetCityJianZhuJiLv(type, camps);

        static int GetBasicJiLv(Rare rare, bool isBasic) => 3 + (isBasic ? -1 : 1) * Math.Max(0, rare - Rare.凡品);

        static int GetBingZhongLvJiLv(Rare rare, int level) => (rare switch
        {
            Rare.上品 => [1, 5, 3, 1],
            Rare.珍品 => [1, 5, 4, 2],
            Rare.逸品 => [1, 4, 5, 3],
            _ => (int[])[1, 5, 1, 1],
        })[level - 1];

        static int GetWuQiTypeJiLv(M_G_BingZhong type, ItemType kind) => type.f_wuqitypes.Contains(kind) ? 3 : 2;

        static int GetCityJianZhuJiLv(M_G_BingZhong type, List<M_S_CityJianZhu> camps)
        {
            var camp = type.f_type switch { BingZhongType.步兵 => "步兵营", BingZhongType.骑兵 => "骑兵营", _ => "弓兵营" };
            return 4 + camps.Where(slot => slot.f_jianzhu.f_name == camp).Sum(slot => slot.f_status == BuildStatus.已修建 ? 2 : 1);
        }
    }
}
