namespace Fenggu.Game;

// Following the names and links between persons, cities, factions and troops. Every list is the caller's own, in table order.
public static partial class ExtensionMethods
{
    public static M_S_ShiLi? GetShiLi(this M_S_WuJiang person) => M_S_ShiLi.GetEntity(person.f_shili);

    public static M_S_ShiLi? GetShiLi(this M_S_City city) => M_S_ShiLi.GetEntity(city.f_shili);

    /// <summary>所属: the city a person serves in.</summary>
    public static M_S_City? GetSuoShuCity(this M_S_WuJiang person) => M_S_City.GetEntity(person.f_suoshu);

    /// <summary>太守: the governor.</summary>
    public static M_S_WuJiang? GetTaiShou(this M_S_City city) => M_S_WuJiang.GetEntity(city.f_taishou);

    /// <summary>君主: the ruler.</summary>
    public static M_S_WuJiang? GetJunZhu(this M_S_ShiLi faction) => M_S_WuJiang.GetEntity(faction.f_junzhu);

    public static List<M_S_City> GetCities(this M_S_ShiLi faction) => M_S_City.FindEntities(city => city.f_shili == faction.f_name);

    /// <summary>The generals in play, the player among them, who serve the city's owner there.</summary>
    public static List<M_S_WuJiang> GetWuJiangs(this M_S_City city) => city.ActiveGenerals().FindAll(p => p.f_shili == city.f_shili);

    /// <summary>The garrison, without what is lent to armies.</summary>
    public static List<M_S_BuQu> GetBuQus(this M_S_City city) => M_S_BuQu.By_city(city).FindAll(unit => !unit.f_istemp);

    /// <summary>The retinue, without what is lent to armies.</summary>
    public static List<M_S_BuQu> GetBuQus(this M_S_WuJiang person) => M_S_BuQu.By_wujiang(person).FindAll(unit => !unit.f_istemp);

    public static int GetTotalBingLi(this IEnumerable<M_S_BuQu> units) => units.Sum(unit => unit.f_qty);

    public static int GetMaxBingLi(this IEnumerable<M_S_BuQu> units) => units.Sum(unit => unit.f_maxqty);

    /// <summary>The player and the generals, as against townsfolk and family.</summary>
    public static bool IsWuJiang(this NPCType type) => type is NPCType.主角 or NPCType.武将;

    /// <summary>The plain members below a governor.</summary>
    public static bool isNormal(this ShenFen standing) => standing is ShenFen.一般 or ShenFen.郡丞 or ShenFen.郡尉;

    /// <summary>登场: on stage and alive.</summary>
    public static bool isDengChang(this M_S_WuJiang person) => person.f_isdengchang && !person.f_isdead;
}
