namespace Fenggu.Tools;

/// <summary>Gives the cities their features, then the people who work in them.</summary>
sealed class BuildTownPeople : IContentStep
{
    static readonly TownJob[] JobsOfEveryCity =
        [new("主", "簿", "官署", "主簿"), new("长", "史", "官署", "长史"), new("米", "商", "市集", "米商"), new("农", "夫", "农场", "农夫")];

    public BuildStage Stage => BuildStage.Features;

    public void Run(ContentBuild build)
    {
        // Academies first: a city that has any feature gets none.
        TestTemp.RandomCityXueTang();
        foreach (var city in M_G_City.All)
            if (city.SpecialFacility is "医馆" or "观星台") city.f_tezhengs.Add(city.SpecialFacility);
        TestTemp.BuChongTeZheng();

        TestTemp.CreateJiaoGuan();
        TestTemp.CreateShangRen();
        TestTemp.CreateXiaoWei();
        OtherToDB.CreateZhuJi();
        OtherToDB.CreateYiShi();
        OtherToDB.CreateZhuShi();
        foreach (var job in JobsOfEveryCity) job.HireEverywhere();
    }
}
