namespace Fenggu.Tools;

/// <summary>Blueprints yield what the windows promise, and every workshop level and every prize draw finds one.</summary>
sealed class CheckBlueprints : IContentCheck
{
    const int MaterialSlots = 5;

    public void Check(ContentBuild build)
    {
        build.ExpectDistinctNames<M_S_ShengChanTuZhi>();
        foreach (var blueprint in M_S_ShengChanTuZhi.All)
        {
            CheckProducts(build, blueprint);
            build.Expect(blueprint, blueprint is { f_day: > 0, f_tuzhicost: > 0, f_requirelv: > 0 }, "needs day, tuzhicost and requirelv");
            build.Expect(blueprint, "desc", blueprint.f_desc.IndexOf('。') == ShengChanOption.LettersShown,
                $"needs a first sentence of {ShengChanOption.LettersShown} characters, for the workshop's list");
            build.Expect(blueprint, !blueprint.f_canbatch, "has canbatch, but a production always makes one item");
            build.Expect(blueprint, M_S_ShengChanCaiLiao.By_tuzhi(blueprint).Count <= MaterialSlots, $"has over {MaterialSlots} materials");
        }
        foreach (var line in M_S_ShengChanCaiLiao.All)
        {
            build.Expect(line, line.f_qty > 0 && line.f_cailiaoname != "", "needs a material and a qty");
            build.Expect(line, line.f_tuzhi?.f_name == line.f_tuzhiname, "must name one blueprint in tuzhi and tuzhiname");
        }
        CheckDraws(build);
    }

    static void CheckProducts(ContentBuild build, M_S_ShengChanTuZhi blueprint)
    {
        var grade = blueprint.f_rare;
        Rare[] grades = grade is >= Rare.凡品 and <= Rare.珍品 ? [grade, grade + 1] : [grade];
        var yielded = blueprint.f_chanchu.Select(item => item.f_rare);
        build.Expect(blueprint, yielded.SequenceEqual(grades), $"must yield {string.Join(", then ", grades)}");
        foreach (var item in blueprint.f_chanchu)
        {
            var fits = !item.f_isunique && item.f_itemtype == blueprint.f_itemtype && item.f_itemtype.IsWuQi();
            build.Expect(blueprint, fits, $"yields 「{item.f_name}」, which is no ordinary weapon of its kind");

            // Forging by product pays the materials of the first blueprint that yields it.
            var first = M_S_ShengChanTuZhi.FindEntity(other => other.f_chanchu.Contains(item))!;
            build.Expect(blueprint, first == blueprint, $"shares 「{item.f_name}」 with 「{first.f_name}」");
        }
        var bestSale = blueprint.f_chanchu.FirstOrDefault()?.JiaGe() * TradeStanding.All[^1].SellFactor ?? 0;
        build.Expect(blueprint, blueprint.f_gongjiangcost > bestSale, "is forged for less than it sells for");
    }

    static void CheckDraws(ContentBuild build)
    {
        var file = build.FileOf<M_S_ShengChanTuZhi>();
        foreach (var grade in Expectations.DrawnGrades)
        {
            var kinds = M_S_ShengChanTuZhi.All.Where(blueprint => blueprint.f_rare == grade).DistinctBy(blueprint => blueprint.f_itemtype);
            if (kinds.Count() < 2) build.Error(file, $"a general may ask for another kind of weapon, so {grade} needs two kinds");
        }
        if (M_S_ShengChanTuZhi.All.Count(blueprint => blueprint.f_requirelv == 1) < 2)
            build.Error(file, "the forging missions need two blueprints of level 1");
        for (var level = 1; level <= M_S_FuDiSheShi.GetEntity("武官_冶兵坊")?.f_maxlv; level++)
            build.ExpectSome<M_S_ShengChanTuZhi>($"a blueprint for workshop level {level}", row => level - row.f_requirelv is 0 or 1);
    }
}
