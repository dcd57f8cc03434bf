namespace Fenggu.Tools;

/// <summary>The talents and the noble ranks can be climbed from level 0 to their top, step by step.</summary>
sealed class CheckLadders : IContentCheck
{
    /// <summary>The largest single gain of a ruler. One gain climbs one rank at most, so no rank may take less.</summary>
    const int LargestGain = 2000;

    public void Check(ContentBuild build)
    {
        foreach (var talent in "威 贤 智 雅 勇 信 礼 富 贵 义".Split(' ')) CheckTalent(build, talent);
        if (M_G_JunZhuLevel.All.Count == 0) build.Error("people/M_G_JunZhuLevel.csv", "has no rank");
        foreach (var rank in M_G_JunZhuLevel.All)
        {
            if (rank.f_lv != rank.Index) build.Error(rank, $"must be level {rank.Index}");
            if (rank.f_is_max != (rank == M_G_JunZhuLevel.All[^1])) build.Error(rank, "is_max belongs on the last rank alone");
            if (!rank.f_is_max && rank.f_exp <= LargestGain) build.Error(rank, $"must take more than {LargestGain}");
        }
    }

    static void CheckTalent(ContentBuild build, string talent)
    {
        var levels = M_G_TianFu.FindEntities(row => row.f_type == talent);
        if (levels.Count == 0) build.Error("people/M_G_TianFu.csv", $"{talent} has no level 0");
        foreach (var (level, row) in levels.Index())
        {
            if (row.f_lv != level || row.Index != levels[0].Index + level)
                build.Error(row, $"must be level {level}, right after the one below");
            if (level == 0 && row.f_value != 0) build.Error(row, "is owned by everybody, so its value must be 0");
            if (!row.f_desc.Contains("[value]") || !row.f_detaildesc.Contains("[value]")) build.Error(row, "needs [value] in both texts");
            if (row.f_maxlv != levels.Count - 1) build.Error(row, $"must have the maxlv {levels.Count - 1}");
            if (row.f_cost > 0 == (row == levels[^1])) build.Error(row, "every level but the top one has a cost");
            if (M_G_TianFu.GetEntity(row.f_name) != row) build.Error(row, "stands twice");
        }
    }
}
