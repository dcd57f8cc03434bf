namespace Fenggu.Tools;

/// <summary>Each city's craftsman has something to forge, and its merchant can fill his stall without repeating himself.</summary>
sealed class CheckCityGoods : IContentCheck
{
    public void Check(ContentBuild build)
    {
        foreach (var city in M_G_City.All)
        {
            var blueprints = city.f_tuzhis_name.Select(M_S_ShengChanTuZhi.GetEntity);
            build.Expect(city, "tuzhis_name", blueprints.Any(blueprint => blueprint?.f_rare <= Rare.上品),
                "needs a blueprint of 上品 or lower");

            var goods = city.f_mingwus_name.Distinct().Select(M_G_BaoWu.GetEntity).OfType<M_G_BaoWu>().ToList();
            foreach (var item in goods)
                build.Expect(city, "mingwus_name", !item.f_isunique, $"would sell copies of the unique 「{item.f_name}」");
            foreach (var (grade, most) in TradeStanding.All.Select(standing => (standing.TopGrade, standing.Wares.Max)))
                build.Expect(city, "mingwus_name", goods.Count(item => item.f_rare <= grade) >= most,
                    $"needs {most} famous goods of {grade} or lower");
        }
    }
}
