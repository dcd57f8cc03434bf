namespace Fenggu.Game;

/// <summary>A city's craftsman forges for money alone: it takes no blueprint, no material and no day.</summary>
public static class Smithy
{
    /// <summary>Even a stranger is shown this much.</summary>
    const Rare LeastTopGrade = Rare.上品;

    public static List<M_S_ShengChanTuZhi> Offers(M_S_City city) =>
        Known(city).FindAll(blueprint => blueprint.f_rare <= LeastTopGrade || blueprint.f_rare <= TradeStanding.In(city).TopGrade);

    /// <summary>All that he can make, for those whom he trusts.</summary>
    public static List<M_S_ShengChanTuZhi> Known(M_S_City city) =>
        M_S_ShengChanTuZhi.FindEntities(blueprint => city.f_city.f_tuzhis_name.Contains(blueprint.f_name));

    public static M_S_BaoWu Forge(M_S_ShengChanTuZhi blueprint, M_S_City city)
    {
        ZhuJue.f_gold -= blueprint.DuanZaoJiaGe(city);
        city.f_guanxi++;
        return ShengChenUtil.CreateBaoWu(blueprint.f_chanchu[0], ZhuJue.I, NeedCaiLiao: false);
    }
}
