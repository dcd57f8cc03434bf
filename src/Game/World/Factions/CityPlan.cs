using static Fenggu.Game.CityJianZhuType;
using static Fenggu.Game.FangZhen;

namespace Fenggu.Game;

/// <summary>What a city at peace would like to do this year. The more often a wish or a direction is listed, the likelier it is.</summary>
sealed class CityPlan
{
    readonly M_S_City city;
    readonly List<CityJianZhuType> wishes = [];
    readonly List<FangZhen> directions = [];

    public CityPlan(M_S_City city, CityWeiRenFaZhen instruction)
    {
        this.city = city;
        if (instruction == CityWeiRenFaZhen.军备) Want([(兵舍, 2), (城建, 2), (军营, 2), (商业, 1), (农业, 1)], [(充实军备, 4), (充实内政, 2)]);
        else if (instruction == CityWeiRenFaZhen.内政) Want([(商业, 3), (农业, 3), (兵舍, 1), (城建, 1), (军营, 1)], [(充实内政, 4), (充实军备, 2)]);
        else WantByNeed();
    }

    public FangZhen DrawDirection() => RandomA.One(directions);

    public void CarryOut()
    {
        ConsiderBuilding();
        city.f_fangzhen = DrawDirection();
        city.f_fangzhentarget = "";
    }

    void WantByNeed()
    {
        if (CityIncome.IsShortOfFunds(city)) Want([(商业, 3)], [(充实内政, 3)]);
        if (CityIncome.IsShortOfGrain(city)) Want([(农业, 3)], [(充实内政, 3)]);
        if (CityStrength.IsThreatened(city)) Want([(城建, 3), (兵舍, 2), (军营, 1)], [(充实军备, 3)]);
        else if (CityStrength.HasPrey(city)) Want([(兵舍, 3), (军营, 2)], [(充实军备, 3)]);
        else Want([(商业, 3), (农业, 3), (城建, 1), (兵舍, 1), (军营, 1)], [(充实内政, 3), (充实军备, 3), (无为而治, 2)]);
    }

    void Want(ReadOnlySpan<(CityJianZhuType, int)> buildings, ReadOnlySpan<(FangZhen, int)> courses)
    {
        foreach (var (type, weight) in buildings) wishes.AddRange(Enumerable.Repeat(type, weight));
        foreach (var (direction, weight) in courses) directions.AddRange(Enumerable.Repeat(direction, weight));
    }

    void ConsiderBuilding()
    {
        var buildable = city.Slots().Where(IsBuildable).ToList();
        var feasible = wishes.FindAll(type => buildable.Exists(slot => slot.f_jianzhu.f_type == type));
        if (!RandomA.Percent(75 - 25 * Construction.UnderWay(city).Count()) || feasible.Count == 0) return;
        var wish = RandomA.One(feasible);
        var candidates = buildable.FindAll(slot => slot.f_jianzhu.f_type == wish);
        if (!IsLeftToPlayer(candidates, buildable)) CitySettlement.Build(city, RandomA.One(candidates));
    }

    bool IsBuildable(M_S_CityJianZhu slot) =>
        slot.f_status == BuildStatus.未修建 && slot.f_guimo <= city.f_guimo && 1.5f * ZhengCe.XiuJianZiJin(slot) < city.f_zijin;

    bool IsLeftToPlayer(List<M_S_CityJianZhu> candidates, List<M_S_CityJianZhu> buildable)
    {
        static bool InHisRemit(M_S_CityJianZhu slot) => ZhuJue.I.f_shenfen == slot.f_jianzhu.f_type.AideInCharge();
        return ZhuJue.City == city && InHisRemit(candidates[0]) && candidates.AreOfSeveralKinds()
            && GameTaiShous.NewWenTi(buildable.FindAll(InHisRemit));
    }
}
