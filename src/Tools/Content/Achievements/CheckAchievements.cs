namespace Fenggu.Tools;

/// <summary>Every profession can be scored, and each of its achievements can be reached and pays something.</summary>
sealed class CheckAchievements : IContentCheck
{
    public void Check(ContentBuild build)
    {
        var kinds = Enum.GetNames<ChengJiu>();
        foreach (var row in M_S_ChengJiu.All.Where(row => !kinds.Contains(row.f_type)))
            build.Unknown(build.PlaceOf(row), "成就", row.f_type, kinds);
        foreach (var profession in Enum.GetValues<ZhiYe>())
        {
            var rows = M_S_ChengJiu.FindEntities(row => row.f_zhiye == profession);
            if (rows.Sum(row => row.f_point) < 1) build.Error(AchievementStep.File, $"{profession} can earn no points");
            foreach (var kind in kinds)
            {
                var chain = rows.FindAll(row => row.f_type == kind);
                if (chain.Count == 0) build.Error(AchievementStep.File, $"{profession} has no achievement of the kind {kind}");
                else if (kind == nameof(ChengJiu.官阶)) CheckGrades(build, chain);
                else CheckTargets(build, chain);
            }
        }
        CheckRewards(build);
    }

    static void CheckGrades(ContentBuild build, List<M_S_ChengJiu> chain)
    {
        if (chain.Count != (int)GuanJie.一品) build.Error(chain[^1], "must end a chain of one level for each grade from 八品 to 一品");
        foreach (var row in chain.Where(row => row.f_maxvalue != 1)) build.Error(row, "is a grade: its target must be 1");
    }

    static void CheckTargets(ContentBuild build, List<M_S_ChengJiu> chain)
    {
        var below = 0;
        foreach (var row in chain)
        {
            if (row.f_maxvalue <= below) build.Error(row, $"needs a target above {below}");
            below = row.f_maxvalue;
        }
    }

    static void CheckRewards(ContentBuild build)
    {
        foreach (var reward in M_S_ChengJiuReward.All.Where(reward => reward.f_qty < 1)) build.Error(reward, "pays nothing");
        foreach (var row in M_S_ChengJiu.All.Except(M_S_ChengJiuReward.All.Select(reward => reward.f_chengjiu)))
            build.Error(row!, "has no reward");
    }
}
