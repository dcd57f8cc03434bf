namespace Fenggu.Game;

/// <summary>The blueprint and the materials that the registrar lends for a forging mission. Other missions have no loan.</summary>
public static class ForgingLoan
{
    public static void Lend(M_S_MissionII mission)
    {
        if (mission.Blueprint() is not { } blueprint) return;
        blueprint.f_qty++;
        GameResult.Say($"获得了图纸「{blueprint.f_showname}」", ResultType.GOOD);
        foreach (var need in M_S_ShengChanCaiLiao.By_tuzhi(blueprint))
        {
            CangKu.AddCaiLiao(need.f_cailiao.f_name, need.f_qty);
            GameResult.Append($"获得了「{need.f_cailiao.f_showname}」×{need.f_qty}", ResultType.GOOD);
        }
        DB.Save();
    }

    /// <summary>Takes back as much of the loan as the player has, unless what he made of it was handed in.</summary>
    /// <returns>A line for each loss.</returns>
    public static List<string> TakeBack(M_S_MissionII mission)
    {
        List<string> losses = [];
        if (mission.IsDone() || mission.Blueprint() is not { } blueprint) return losses;
        if (blueprint.f_qty > 0)
        {
            blueprint.f_qty--;
            losses.Add($"失去了图纸「{blueprint.f_showname}」");
        }
        foreach (var need in M_S_ShengChanCaiLiao.By_tuzhi(blueprint))
        {
            var taken = Math.Min(CangKu.GetCaiLiaoQty(need.f_cailiao.f_name), need.f_qty);
            if (taken < 1) continue;
            CangKu.AddCaiLiao(need.f_cailiao.f_name, -taken);
            losses.Add($"失去了「{need.f_cailiao.f_showname}」×{taken}");
        }
        return losses;
    }
}
