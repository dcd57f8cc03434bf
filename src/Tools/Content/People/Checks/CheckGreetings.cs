namespace Fenggu.Tools;

/// <summary>Every trait has all its lines, and every other voice belongs to somebody.</summary>
sealed class CheckGreetings : IContentCheck
{
    public void Check(ContentBuild build)
    {
        List<string> tempers = [.. XingGe.xinggeDics.Keys, Manner.Plain, Manner.Filial];
        foreach (var temper in tempers.Where(temper => M_G_WenHou.GetEntity(temper) == null))
            build.Error(build.FileOf<M_G_WenHou>(), $"nobody speaks for 「{temper}」");
        foreach (var row in M_G_WenHou.All)
        {
            var isTemper = tempers.Contains(row.f_name);
            List<string> needed = [row.f_chujian, row.f_zhijiao];
            if (isTemper) needed.AddRange(row.f_xiangshi, row.f_wanju, row.f_yingyun);
            if (needed.Contains("")) build.Error(row, "a line is missing");
            if (needed.Append(row.f_xiangshi).Any(line => line.Contains('你'))) build.Error(row, "says 你, perhaps to the lord whom he serves");
            if (!isTemper && M_G_WuJiang.GetEntity(row.f_name) == null) build.Error(row, "is neither a person nor a trait");
        }
    }
}
