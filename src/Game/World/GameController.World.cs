namespace Fenggu.Game;

// The names by which the other rooms know the rules of the world.
public sealed partial class GameController
{
    public static void RandomCityFangZhen() => Directions.Decide();

    public static FangZhen RandomCityFangZhen(M_S_City city) => Directions.OwnChoice(city);

    public static bool IsGongDaFangZhen(M_S_City city) => Directions.FavoursAttack(city);

    public static int GetCityZhanLi(M_S_City city, bool isDefender) => CityStrength.Of(city, isDefender);

    public static int GetCityZhanLi2(M_S_City city, bool isDefender) => CityStrength.Led(city, isDefender);

    public static bool ShouDaoWeiXie(M_S_City city) => CityStrength.IsThreatened(city);

    public static bool ZhunBeiJinGong(M_S_City city) => CityStrength.HasPrey(city);

    public static void WuJiangDeadJieSuan() => Deaths.Settle();

    public static void CityJieSuan() => CitySettlement.Settle();

    public static void QiuJiLiangCao() => CitySettlement.HarvestPaddies();

    public static void BuildJianZhu(M_S_City city, M_S_CityJianZhu slot) => CitySettlement.Build(city, slot);

    public static void ResetCity() => CityRefresh.Run();

    /// <summary>收入不足: the salaries exceed the income.</summary>
    public static bool ShouRuBuZu(M_S_City city) => city.ZiJinIn() < city.ZiJinOut();

    /// <summary>粮草不足: the garrison eats more than is harvested.</summary>
    public static bool LiangCaoBuZu(M_S_City city) => city.LiangCaoIn() < city.LiangCaoOut();

    /// <summary>Whether a type of building lies in an aide's remit.</summary>
    public static bool isMatch(ShenFen shenfen, CityJianZhuType type) => shenfen == (type.IsCivil() ? ShenFen.郡丞 : ShenFen.郡尉);

    public static bool HasDifferent(List<M_S_CityJianZhu> slots) => slots.DistinctBy(slot => slot.f_jianzhu).Count() > 1;

    public static FangZhen GetFangZhenByJianZhu(M_S_CityJianZhu slot) => slot.f_jianzhu!.f_type.IsCivil() ? FangZhen.充实内政 : FangZhen.充实军备;
}
