namespace Fenggu.Tools;

/// <summary>The cities that rules name exist, and every city is complete.</summary>
sealed class CheckCities : IContentCheck
{
    static readonly string[] Named = ["洛阳", "长安", "襄阳", "成都", "邺", "建业", "许昌", "新野", "江陵", "江夏", "柴桑", "南中"];

    public void Check(ContentBuild build)
    {
        build.Require<M_G_City>(Named.Union(OtherToDB.FamousForges));
        build.Require<M_S_ShengChanTuZhi>(OtherToDB.ForgedBlueprints);
        build.ExpectDistinctNames<M_G_City>();
        foreach (var region in Enum.GetValues<Zhou>()) build.ExpectSome<M_G_City>($"a city in {region}", city => city.f_zhou == region);
        foreach (var city in M_G_City.All) Check(build, city);
        foreach (var material in M_G_CaiLiao.FindEntities(material => material.f_chandi != ""))
            foreach (var name in material.f_chandi.Split('，'))
                build.Find<M_G_City>(build.PlaceOf(material), "chandi", name);
    }

    static void Check(ContentBuild build, M_G_City city)
    {
        build.Expect(city, city.f_name != "ALL" && city.f_showname == city.f_name, "must be shown by its own name, which is not ALL");
        build.Expect(city, city.f_shanzei != "", "needs a name for its bandits");
        build.Expect(city, TroopMix.IsValid(city.f_bingzhongbili), "needs a bingzhongbili of four tenths that sum to 10");
        build.Expect(city, city.f_bingzhongbili.SpecialShare() == 0, "cannot start with special troops");
        build.Expect(city, city.f_tuzhis_name.Count > 0 && city.f_mingwus_name.Count > 0, "needs a blueprint and a famous good");
        build.Expect(city, city.f_techan?.f_chandis.Contains(city) ?? true, "is no origin of its speciality");
        var academies = TestTemp.Academies.Select(academy => academy.Name).ToList();
        build.Expect(city, academies.Count(city.f_tezhengs.Contains) == 2, "needs two academies");
        foreach (var feature in city.f_tezhengs.Except(academies))
            if (feature != city.SpecialFacility && M_G_BingZhong.GetEntity(feature) == null)
                build.Unknown(build.PlaceOf(city), "tezhengs", feature, academies);
    }
}
