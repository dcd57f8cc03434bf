namespace Fenggu.Tools;

/// <summary>Every level and every blueprint comes within reach, and at that grade each of its materials can be had.</summary>
sealed class CheckSources : IContentCheck
{
    public void Check(ContentBuild build)
    {
        var grades = Prospects.ByGrade();
        foreach (var stuck in grades.SelectMany(at => at.Unlocked().Select(level => (Level: level, At: at))).DistinctBy(pair => pair.Level))
            Report(build, stuck.Level, Prospects.Needs(stuck.Level), stuck.At);
        foreach (var building in M_S_FuDiSheShi.All.Where(row => row.f_zhiye == ZhiYe.武官 && !row.GrowsByItself()))
            build.Expect(building, grades[^1].LevelOf(building.f_showname) >= building.f_maxlv, "never reaches its top level");
        foreach (var blueprint in M_S_ShengChanTuZhi.All)
            if (grades.Find(at => at.CanWorkFrom(blueprint)) is { } first) Report(build, blueprint, Prospects.Needs(blueprint), first);
            else build.Error(blueprint, "can be worked from at no grade");
        CheckHallOfFame(build);
    }

    static void Report(ContentBuild build, Row row, IEnumerable<string> materials, Prospects at)
    {
        foreach (var material in materials.Where(material => !at.HasSource(material)))
            build.Error(row, $"opens at {at.Grade}, where 「{material}」 has no source");
    }

    /// <summary>The buildings that grow by themselves wait for the 正厅, and that for the points of achievements.</summary>
    static void CheckHallOfFame(ContentBuild build)
    {
        var points = M_S_ChengJiuReward.All
            .Where(reward => reward is { f_type: Achievements.Points, f_chengjiu.f_zhiye: ZhiYe.武官 }).Sum(reward => reward.f_qty);
        var reached = M_G_FuDiSheShiLv.By_sheshiname(Mansion.HallOfFame)
            .Count(level => (M_G_FuDiSheShiLv.Of(Mansion.HallOfFame, level.f_lv - 1)?.f_shengjipoints ?? 0) <= points);
        foreach (var building in M_S_FuDiSheShi.All.Where(row => row.GrowsByItself()))
            foreach (var level in M_G_FuDiSheShiLv.By_sheshiname(building.f_name).SkipLast(1))
                build.Expect(level, level.f_needzhengtinglv <= reached, "asks for a 正厅 that all achievements together don't reach");
    }
}
