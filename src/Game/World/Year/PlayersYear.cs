namespace Fenggu.Game;

/// <summary>What a new year does to the player.</summary>
public static class PlayersYear
{
    /// <summary>What a year does to a life value at the ages 10, 20 … 100.</summary>
    static readonly int[] YearlyVigour = [30, 20, 10, 0, -10, -20, -25, -30, -35, -40];

    /// <summary>The player grows a year older, pays his troops and gets the year's edicts.</summary>
    [Step<YearStart>(YearStart.Player)]
    public static void RenewPlayer()
    {
        var player = ZhuJue.I;
        var option = Option.I;
        player.f_old = option.f_nian - player.f_chusheng;
        player.f_shiguan++;
        player.f_jidugongxian = 0;
        player.f_work_times = 0;
        ZhuJue.f_niangongxian = 0;
        PayTroops();
        MainUI.UpdateMian(player);
        option.f_tipo = VigourAfterYear(option.f_tipo, player.f_old, option.f_char_tipo);
        option.f_has_saima = false;
        GrantEdicts(player.f_shenfen);
        option.f_fangzhen_gongxian = false;
        option.f_use_zhengling = 0;
        option.f_jingguo++;
        ZhuJuePage.NextSeasonFinish();
    }

    /// <summary>What a post brings its holder for a year: edicts, and a governor a memorial.</summary>
    public static void GrantEdicts(ShenFen post)
    {
        Option.I.f_zhengling = post.isNormal() ? 4 : 8;
        if (post is ShenFen.太守 or ShenFen.都督) Conquest.GrantMemorial();
    }

    /// <summary>A life value after another year at this age, with the person's own yearly bonus.</summary>
    public static int VigourAfterYear(int value, int age, int bonus)
    {
        var last = YearlyVigour.Length - 1;
        var decade = Math.Clamp(age / 10 - 1, 0, last);
        var within = Mathf.FloorToInt((YearlyVigour[Math.Min(decade + 1, last)] - YearlyVigour[decade]) * (age % 10) / 10f);
        return Math.Clamp(value + bonus + YearlyVigour[decade] + within + RandomA.Range(-2, 3), 0, 100);
    }

    /// <summary>Unpaid and unfed soldiers desert: up to half of them for the gold that is missing, and half for the grain.</summary>
    static void PayTroops()
    {
        var units = ZhuJue.I.GetBuQus();
        if (units.Count == 0) return;
        var (gold, grain) = units.Upkeep();
        static float Missing(int need, int stock) => stock < need && need > 0 ? (float)(need - stock) / need : 0;
        var strength = units.GetTotalBingLi();
        var desertion = 0.5f * Missing(gold, ZhuJue.f_gold) + 0.5f * Missing(grain, CangKu.Qty_LiangShi);
        ZhuJue.f_gold = Math.Max(0, ZhuJue.f_gold - gold);
        CangKu.Qty_LiangShi = Math.Max(0, CangKu.Qty_LiangShi - grain);
        foreach (var unit in units) unit.f_qty = Math.Max(0, unit.f_qty - Mathf.RoundToInt(desertion * unit.f_qty));
        if (strength - units.GetTotalBingLi() is > 0 and var deserters) GameResult.Say($"供养不足，部曲逃散了{deserters}人", ResultType.BAD);
    }
}
