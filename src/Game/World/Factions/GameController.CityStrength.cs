namespace Fenggu.Game;

public sealed partial class GameController
{
    /// <summary>城市战力: soldiers by morale, and for a defender the walls.</summary>
    public static int GetCityZhanLi(M_S_City city, bool isDefender) => Mathf.RoundToInt(PlainStrength(city, isDefender));

    /// <summary>The strength weighed by the city's generals: the best five in full, ten more by a fifth.</summary>
    public static int GetCityZhanLi2(M_S_City city, bool isDefender)
    {
        var ratings = city.GetWuJiangs().Select(general => general.f_r_junshi).OrderDescending().Take(15).ToList();
        var vacancies = Math.Max(0, 5 - ratings.Count);
        var leadership = ratings.Take(5).Sum() + 0.2f * ratings.Skip(5).Sum() + 60 * vacancies;
        return Mathf.RoundToInt(leadership / 500 * PlainStrength(city, isDefender));
    }

    /// <summary>受到威胁: a hostile neighbour is clearly stronger.</summary>
    public static bool ShouDaoWeiXie(M_S_City city) =>
        HostileNeighbours(city).Any(other => 0.8f * GetCityZhanLi(other, false) > GetCityZhanLi(city, true));

    /// <summary>准备进攻: a hostile neighbour is within reach.</summary>
    public static bool ZhunBeiJinGong(M_S_City city) =>
        HostileNeighbours(city).Any(other => 0.8f * GetCityZhanLi(other, true) < GetCityZhanLi(city, false));

    /// <summary>收入不足: the salaries exceed the income.</summary>
    public static bool ShouRuBuZu(M_S_City city) => city.ZiJinIn() < city.ZiJinOut();

    /// <summary>粮草不足: the garrison eats more than is harvested.</summary>
    public static bool LiangCaoBuZu(M_S_City city) => city.LiangCaoIn() < city.LiangCaoOut();

    /// <summary>Whether a type of building lies in an aide's remit.</summary>
    public static bool isMatch(ShenFen shenfen, CityJianZhuType type) => shenfen == (type.IsCivil() ? ShenFen.郡丞 : ShenFen.郡尉);

    public static bool HasDifferent(List<M_S_CityJianZhu> slots) => slots.DistinctBy(slot => slot.f_jianzhu).Count() > 1;

    public static FangZhen GetFangZhenByJianZhu(M_S_CityJianZhu slot) => slot.f_jianzhu!.f_type.IsCivil() ? FangZhen.充实内政 : FangZhen.充实军备;

    static float PlainStrength(M_S_City city, bool isDefender) =>
        city.Soldiers() * city.f_shiqi / 100f + (isDefender ? city.f_naijiu * 1.6f * 3f : 0);

    static IEnumerable<M_S_City> HostileNeighbours(M_S_City city) =>
        city.Neighbours().Where(other => Relations.IsHostile(city.f_shili, other.f_shili));
}
