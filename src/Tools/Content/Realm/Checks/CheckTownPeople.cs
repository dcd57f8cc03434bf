namespace Fenggu.Tools;

/// <summary>Every town person can be met and has something to say, and no city lacks its staff.</summary>
sealed class CheckTownPeople : IContentCheck
{
    static readonly string[] OfEveryCity = ["主记", "校尉", "商人", "主簿", "长史", "米商", "农夫"];
    static readonly string[] Others = ["跑堂", "工匠", "牧民", "医师", "术士", .. TestTemp.Academies.Select(academy => academy.Subject + "博士")];

    public void Check(ContentBuild build)
    {
        build.Require<M_G_NPC>("长史_南中", "华佗", "左慈");
        build.ExpectDistinctNames<M_G_NPC>();
        foreach (var person in M_G_NPC.All) Check(build, person);
        foreach (var job in Others) build.ExpectSome<M_G_NPC>($"a {job}", person => person.f_zhiye == job);
        foreach (var city in M_G_City.All)
            foreach (var job in OfEveryCity.Except(JobsIn(city)))
                build.Error(city, $"has no {job}");

        // 华佗 and 左慈 take a colleague's place each year, and not the same one's twice running.
        foreach (var job in (string[])["医师", "术士"])
            if (M_G_NPC.All.Count(person => person.f_zhiye == job) < 3)
                build.Error(build.FileOf<M_G_NPC>(), $"needs a {job} in two cities");
    }

    static void Check(ContentBuild build, M_G_NPC person)
    {
        if (!OfEveryCity.Concat(Others).Contains(person.f_zhiye))
            build.Unknown(build.PlaceOf(person), "zhiye", person.f_zhiye, OfEveryCity.Concat(Others));
        build.Expect(person, person.f_name != "ZhuJue" && M_G_WuJiang.GetEntity(person.f_name) == null, "has the name of another person");
        build.Expect(person, person.f_touxiang != "", "needs a portrait");
        var facilities = M_G_SheShi.All.Select(facility => facility.f_sheshiname);
        if (!facilities.Contains(person.f_sheshi)) build.Unknown(build.PlaceOf(person), "sheshi", person.f_sheshi, facilities);
        var cities = M_G_City.All.Where(city => person.f_suozai == "ALL" || person.f_suozai == city.f_name);
        build.Expect(person, cities.Any(city => M_G_SheShi.Of(city.f_citytype, person.f_sheshi) != null),
            "stands in no facility of his city");
    }

    static IEnumerable<string> JobsIn(M_G_City city) =>
        M_G_NPC.All.Where(person => person.f_suozai == city.f_name).Select(person => person.f_zhiye);
}
