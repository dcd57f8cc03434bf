namespace Fenggu.Game;

/// <summary>The questions that the game asks of a city, its buildings and its year's direction.</summary>
public static class CityFacts
{
    public static bool HasOwner(this M_S_City city) => city.f_shili != "";

    public static bool IsGovernedByPlayer(this M_S_City city) => city.f_taishou == ZhuJue.I.f_name;

    /// <summary>The player governs it, and it is his home.</summary>
    public static bool IsPlayersSeat(this M_S_City city) => city.IsGovernedByPlayer() && city.f_name == ZhuJue.I.f_suoshu;

    public static bool IsGovernedByAnother(this M_S_City city) => city.f_taishou != "" && !city.IsGovernedByPlayer();

    /// <summary>The generals in play whose home it is, the player among them.</summary>
    public static List<M_S_WuJiang> ActiveGenerals(this M_S_City city) =>
        M_S_WuJiang.By_suoshu(city.f_name).FindAll(person => person.IsOfficer());

    /// <summary>The cities at the ends of the roads that start here, one entry a road.</summary>
    public static IEnumerable<M_S_City> Neighbours(this M_S_City city) =>
        M_CityPath.By_startpoint(city.f_city).Select(leg => M_S_City.GetEntity(leg.f_endpoint!.f_name)).OfType<M_S_City>();

    public static M_CityBestPath? RouteTo(this M_S_City from, M_S_City to) => M_CityBestPath.Between(from.f_city, to.f_city);

    public static IReadOnlyList<M_S_CityJianZhu> Slots(this M_S_City city) => M_S_CityJianZhu.By_cityname(city.f_name);

    /// <summary>The building kinds of the city's finished slots, one entry a slot.</summary>
    public static IEnumerable<M_G_CityJianZhu> Buildings(this M_S_City city) =>
        city.Slots().Where(slot => slot.f_status == BuildStatus.已修建).Select(slot => slot.f_jianzhu);

    public static IEnumerable<M_G_CityJianZhu> Buildings(this M_S_City city, CityJianZhuType type) =>
        city.Buildings().Where(kind => kind.f_type == type);

    public static int CountBuilt(this M_S_City city, string building) => city.Buildings().Count(kind => kind.f_name == building);

    /// <summary>Commerce and farming, as against quarters, camps and walls.</summary>
    public static bool IsCivil(this CityJianZhuType type) => type is CityJianZhuType.商业 or CityJianZhuType.农业;

    public static ShenFen AideInCharge(this CityJianZhuType type) => type.IsCivil() ? ShenFen.郡丞 : ShenFen.郡尉;

    public static FangZhen FavouredBy(this CityJianZhuType type) => type.IsCivil() ? FangZhen.充实内政 : FangZhen.充实军备;

    public static bool AreOfSeveralKinds(this List<M_S_CityJianZhu> slots) => slots.DistinctBy(slot => slot.f_jianzhu).Count() > 1;

    /// <summary>The soldiers of the garrison.</summary>
    public static int Soldiers(this M_S_City city) => city.GetBuQus().GetTotalBingLi();

    public static bool IsAtWar(this FangZhen direction) => direction is FangZhen.攻城略地 or FangZhen.领土守备;

    /// <summary>What the year's direction does to income and prosperity.</summary>
    public static float CivilFactor(this FangZhen direction) => DirectionFactor(direction, favoured: FangZhen.充实内政);

    /// <summary>What the year's direction does to walls, recruits and drill.</summary>
    public static float MilitaryFactor(this FangZhen direction) => DirectionFactor(direction, favoured: FangZhen.充实军备);

    static float DirectionFactor(FangZhen direction, FangZhen favoured) =>
        direction == favoured ? 1.25f
        : direction.IsAtWar() ? 0.75f
        : direction == FangZhen.无为而治 ? 1.1f
        : 1f;
}
