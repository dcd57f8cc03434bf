namespace Fenggu.Game;

// The rules on cities.
public sealed partial class GameController
{
    public static void CityJieSuan() => CitySettlement.Settle();

    public static void QiuJiLiangCao() => CitySettlement.HarvestPaddies();

    public static void BuildJianZhu(M_S_City city, M_S_CityJianZhu slot) => CitySettlement.Build(city, slot);

    public static void ResetCity() => CityRefresh.Run();

    public static bool IsZhuJuControl(M_S_City city) => city.IsPlayersSeat();

    public static bool HasTaiShou(M_S_City city) => city.IsGovernedByAnother();

    public static bool ShouRuBuZu(M_S_City city) => CityIncome.IsShortOfFunds(city);

    public static bool LiangCaoBuZu(M_S_City city) => CityIncome.IsShortOfGrain(city);

    public static bool isMatch(ShenFen shenfen, CityJianZhuType type) => shenfen == type.AideInCharge();

    public static bool HasDifferent(List<M_S_CityJianZhu> slots) => slots.AreOfSeveralKinds();

    public static FangZhen GetFangZhenByJianZhu(M_S_CityJianZhu slot) => slot.f_jianzhu.f_type.FavouredBy();
}
