namespace Fenggu.Game;

/// <summary>The generals of all factions earn merits by chance, and rise when these are full and a post is free.</summary>
public static class GeneralsReview
{
    /// <summary>A general's chance of a good year, in percent.</summary>
    public static int GoodYearChance(WuJiang_Rare rank) => 10 + 5 * (int)rank;

    [Step<YearEnd>(YearEnd.GeneralsReview)]
    static void ReviewGenerals()
    {
        foreach (var general in M_S_WuJiang.FindEntities(person => person.IsGeneralInPlay() && person.f_shili != "" && !person.IsRuler()))
        {
            general.EnsureGrade();
            var isOneShort = Promotion.IsOneMeritShort(general);
            var goodYear = (!isOneShort || GuanZhi.CanShengGuan(general)) && RandomA.Percent(GoodYearChance(general.f_rare));
            general.f_p_niangongxian = goodYear ? RandomA.Range(1.01f, 1.04f) : RandomA.Range(0.6f, 0.99f);
            if (!goodYear || general.f_guanjie == GuanJie.一品) continue;
            if (isOneShort)
            {
                Promotion.RaiseGrade(general);
                GrantPostsTroops(general);
            }
            else general.f_gong++;
        }
    }

    /// <summary>Fills the retinue up to what goes with the post, in the troop type that the general or his model is known for.</summary>
    static void GrantPostsTroops(M_S_WuJiang general)
    {
        var missing = (general.Post()?.f_buquqty ?? 0) - general.GetBuQus().GetMaxBingLi();
        var historical = M_G_WuJiang.GetEntity(general.f_yuanxing == "" ? general.f_name : general.f_yuanxing);
        if (missing < 1 || M_G_BingZhong.GetEntity(historical?.f_bingzhong) is not { } type) return;
        general.Enlist(type, missing);
    }
}
