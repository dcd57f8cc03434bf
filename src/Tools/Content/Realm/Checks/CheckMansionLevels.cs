namespace Fenggu.Tools;

/// <summary>Every mansion building has all its levels, each within reach and with the parameters that its page reads.</summary>
sealed class CheckMansionLevels : IContentCheck
{
    const string MainBuilding = "武官_将军府";

    static readonly Dictionary<string, int> NumbersRead = new()
    {
        [MainBuilding] = 1, ["武官_练武场"] = 3, ["武官_演武堂"] = 1, ["武官_马舍"] = 1, ["武官_议事厅"] = 2,
        ["正厅"] = 2, ["万卷楼"] = 3, ["演武堂"] = 2,
    };

    static readonly Dictionary<string, string[]> TextsUnderstood = new()
    {
        [MainBuilding] = Enum.GetNames<WuJiang_Rare>(),
        ["武官_马舍"] = Enum.GetNames<MaType>(),
        ["武官_议事厅"] = ["拜访", "武将势力", "城市势力", "武将高下", "特产", "太守", "特殊兵种", "送礼", "结拜"],
    };

    public void Check(ContentBuild build)
    {
        foreach (var building in M_S_FuDiSheShi.All)
        {
            var levels = M_G_FuDiSheShiLv.By_sheshiname(building.f_name).Select(level => level.f_lv).Order().ToList();
            var complete = levels.Count >= building.f_maxlv && levels.SequenceEqual(Enumerable.Range(1, levels.Count));
            build.Expect(building, complete, "needs one level row for each level from 1 up");
            if (building.f_lv > 0 && M_G_FuDiSheShiLv.Of(building.f_name, 1) is { } first)
                build.Expect(first, first.f_needguanjie == GuanJie.无, "stands from the start, so no promotion may grant it");
        }
        foreach (var level in M_G_FuDiSheShiLv.All) Check(build, level);
        foreach (var grade in TextsUnderstood[MainBuilding])
            build.ExpectSome<M_G_FuDiSheShiLv>($"a 将军府 that admits {grade}",
                level => level.f_sheshiname == MainBuilding && level.f_params_str.Contains(grade));
    }

    static void Check(ContentBuild build, M_G_FuDiSheShiLv level)
    {
        build.Expect(level, level.f_lvdesc != "", "needs a lvdesc");
        build.Expect(level, level.f_params_int.Count >= NumbersRead.GetValueOrDefault(level.f_sheshiname),
            "lacks a number that its page reads");
        build.Expect(level, level.f_shengjiteshucailiao != "" == level.f_shengjiteshucailiaoqty > 0,
            "needs a material and its quantity, or neither");
        if (level is { f_needguanjie: GuanJie.无, f_needzhengtinglv: > 0 })
            build.Expect(level, M_G_FuDiSheShiLv.Of(MainBuilding, level.f_needzhengtinglv) != null, "asks for a 将军府 that cannot be built");
        if (TextsUnderstood.TryGetValue(level.f_sheshiname, out var known))
            foreach (var text in level.f_params_str.Except(known))
                build.Unknown(build.PlaceOf(level), "params_str", text, known);
    }
}
