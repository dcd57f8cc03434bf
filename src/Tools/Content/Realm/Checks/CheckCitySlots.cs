namespace Fenggu.Tools;

/// <summary>Every city has the slots that a scenario starts it with, and fully built it still pays for something.</summary>
sealed class CheckCitySlots : IContentCheck
{
    const int PlannedSlots = 5;

    /// <summary>Policies that lower an amount; those of one entry add up.</summary>
    static readonly string[][] Discounts = [["整备政令"], ["改善岁出"], ["兴修水利"], ["加强警备"], ["兵站改革", "军屯农"]];

    public void Check(ContentBuild build)
    {
        foreach (var city in M_G_City.All)
        {
            build.Expect(city, M_T_CityInfos.All.Count(info => info.f_cityname == city.f_name) == 1, "needs one line in M_T_CityInfos");
            var planned = M_JB_CityJianZhu.All.Count(plan => plan.f_cityname == city.f_name);
            build.Expect(city, planned == PlannedSlots, "needs four small slots and a medium one");
            var kinds = M_S_CityJianZhu.By_cityname(city.f_name).Select(slot => slot.f_jianzhu).OfType<M_G_CityJianZhu>().ToList();
            foreach (var policies in Discounts)
                build.Expect(city, kinds.Where(kind => policies.Contains(kind.f_zhengce)).Sum(kind => kind.f_zhengce_value) < 1,
                    $"could reach 100 % of {string.Join(" and ", policies)}");
        }
        foreach (var info in M_T_CityInfos.All)
            foreach (var group in Enum.GetValues<CityGuiMo>())
                build.Expect(info, TestTemp.JianZhuQty(info, group) >= TestTemp.Target(info, group), $"did not get all its {group} slots");
    }
}
