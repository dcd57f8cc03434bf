namespace Fenggu.Tools;

/// <summary>Every grade has its row and, in every career, a post.</summary>
sealed class CheckOffices : IContentCheck
{
    const int RulersRetinue = 5000;

    public void Check(ContentBuild build)
    {
        foreach (var grade in Enum.GetValues<GuanJie>()) build.ExpectSome<M_G_GuanJie>($"the grade {grade}", row => row.f_guanjie == grade);
        foreach (var row in M_G_GuanJie.All) Check(build, row);
        CheckMeritBands(build);
        CheckPosts(build);
    }

    static void Check(ContentBuild build, M_G_GuanJie row)
    {
        build.Expect(row, M_G_GuanJie.Of(row.f_guanjie) == row, $"repeats {row.f_guanjie}");
        build.Expect(row, row is { f_gong: > 0, f_guo: > 0, f_fenglu: > 0, f_daibing: > 0, f_missionqty: > 0 }, "has a value of 0");
        // Beyond 1.5 times the target, a governor would be fined for setting his city's direction.
        build.Expect(row, row.f_ligong > row.f_mubiao && row.f_ligong <= 1.5 * row.f_mubiao,
            "needs a ligong above mubiao, by half at most");
    }

    static void CheckMeritBands(ContentBuild build)
    {
        var next = 0;
        foreach (var row in M_G_GuanJie.All.Where(row => row.f_guanjie != GuanJie.无).OrderBy(row => row.f_guanjie))
        {
            build.Expect(row, row.f_gongji13min == next && row.f_gongji13max > next, $"needs a merit band that starts at {next}");
            next = row.f_gongji13max;
        }
    }

    static void CheckPosts(ContentBuild build)
    {
        build.ExpectDistinctNames<M_G_GuanWei>();
        foreach (var career in Enum.GetValues<ZhiYe>())
            foreach (var grade in Enum.GetValues<GuanJie>().Where(grade => grade != GuanJie.无))
                build.ExpectSome<M_G_GuanWei>($"a {career} post of {grade}", post => post.f_zhiye == career && post.f_guanjie == grade);
        foreach (var post in M_G_GuanWei.All)
        {
            build.Expect(post, post.f_showname == post.f_name, "must be shown by its own name");
            build.Expect(post, post.f_buquqty is >= 0 and < RulersRetinue, "needs a retinue smaller than a ruler's");
        }
    }
}
