namespace Fenggu.Tools;

/// <summary>The buildings that features look for are there, in a state that a life can start with.</summary>
sealed class CheckMansion : IContentCheck
{
    static readonly string[] Buildings = ["将军府", "练武场", "演武堂", "马舍", "议事厅", "冶兵坊", "书斋", "兰亭", "军械处", "库藏"];
    static readonly string[] WithOwnPages = ["正厅", "万卷楼", "议事厅", "演武堂"];

    public void Check(ContentBuild build)
    {
        build.Require<M_S_FuDiSheShi>(WithOwnPages);
        foreach (var name in Buildings)
        {
            var found = M_S_FuDiSheShi.FindEntity(building => building.f_showname == name && building.f_zhiye == ZhiYe.武官);
            if (found?.f_name != $"武官_{name}")
                build.Error(build.FileOf<M_S_FuDiSheShi>(), $"the first building shown as 「{name}」 must be 武官_{name}");
        }
        build.ExpectSome<M_S_FuDiSheShi>("a 将军府 that is built", building => building is { f_name: "武官_将军府", f_isunlock: true });
        foreach (var building in M_S_FuDiSheShi.All)
        {
            build.Expect(building, building.f_isunlock == building.f_lv > 0, "must be unlocked exactly when it has a level");
            if (WithOwnPages.Contains(building.f_name))
                build.Expect(building, building.f_lv == building.f_maxlv, "must stand at its maxlv, or the memo offers to extend it");
        }
        if (M_S_FuDiSheShi.GetEntity("武官_书斋") is { } study)
            build.Expect(study, study.f_maxlv == Enum.GetValues<Rare>().Length, "needs exactly one level for each grade of book");
        CheckRegionalYields(build);
    }

    static void CheckRegionalYields(ContentBuild build)
    {
        const int BaseGoods = 2;
        var hallLevels = M_G_FuDiSheShiLv.FindEntities(level => level.f_sheshiname == "议事厅");
        foreach (var region in Enum.GetValues<Zhou>())
        {
            var yields = M_S_TeChan.FindEntities(yield => yield.f_zhou == region);
            foreach (var yield in yields)
            {
                build.Expect(yield, !yield.f_isknow, "must not be known yet");
                build.Expect(yield, yields.Find(other => other.f_index == yield.f_index) == yield, $"repeats an index of {region}");
            }
            foreach (var level in hallLevels)
                build.Expect(level, level.f_params_int.Count >= 2 * (BaseGoods + yields.Count), $"lacks a range for a yield of {region}");
        }
    }
}
