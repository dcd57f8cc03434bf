namespace Fenggu.Tools;

/// <summary>The materials that rules name or draw exist, and each city has exactly one speciality.</summary>
sealed class CheckMaterials : IContentCheck
{
    static readonly string[] Staples = [CangKu.MuCai, CangKu.TieKuang, CangKu.LiangShi, "谷物", "文房四宝"];

    public void Check(ContentBuild build)
    {
        build.Require<M_G_CaiLiao>(Staples);
        build.ExpectDistinctNames<M_G_CaiLiao>();
        foreach (var material in M_G_CaiLiao.All)
        {
            build.Expect(material, material is { f_showname: not "", f_desc: not "", f_tupian: not "" }, "needs showname, desc, tupian");
            build.Expect(material, material.f_cost > 0, "costs nothing");
            build.Expect(material, material.f_rare == Rare.下品 || material.f_chandi != "", "needs a city that produces it");
            build.Expect(material, material.f_rare == Rare.下品 || !Staples.Contains(material.f_name), "is a staple, so it must be 下品");
        }
        foreach (var grade in Expectations.DrawnGrades)
            build.ExpectSome<M_G_CaiLiao>($"a {grade} material", material => material.f_rare == grade);
        if (M_G_CaiLiao.All.Count(material => material.f_rare is >= Rare.凡品 and <= Rare.珍品) < 2)
            build.Error(build.FileOf<M_G_CaiLiao>(), "the supply missions need two materials of 凡品 to 珍品");
        foreach (var kind in Enum.GetValues<CaiLiaoType>())
            build.ExpectSome<M_G_CaiLiao>($"a {kind} speciality", material => material.f_type == kind && material.f_chandi != "");
        foreach (var city in M_G_City.All)
        {
            var specialities = M_G_CaiLiao.All.Count(material => material.f_chandi.Split('，').Contains(city.f_name));
            build.Expect(city, specialities == 1, $"stands in the chandi of {specialities} materials instead of one");
        }
    }
}
