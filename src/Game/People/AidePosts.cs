namespace Fenggu.Game;

/// <summary>佐官: the three military and three civil aides of a city's governor.</summary>
public static class AidePosts
{
    const int AidesOfAKind = 3;

    /// <summary>Fills the vacant posts: the player first, then in turn the best soldier and the best administrator.</summary>
    /// <returns>Whether the player's standing changed.</returns>
    public static bool FillVacant(M_S_City city)
    {
        var before = ZhuJue.I.f_shenfen;
        var generals = city.ActiveGenerals();
        int Vacant(ShenFen post) => AidesOfAKind - generals.Count(general => general.f_shenfen == post);

        var player = ZhuJue.I;
        var playersPost = player.f_wj_zhiye == ZhiYe.武官 ? ShenFen.郡尉 : ShenFen.郡丞;
        if (player.f_suoshu == city.f_name && MayBecomeAide(player) && Vacant(playersPost) > 0) player.f_shenfen = playersPost;

        for (var round = 0; round < AidesOfAKind; round++)
        {
            if (Vacant(ShenFen.郡尉) > 0) AppointBest(generals, ShenFen.郡尉, general => general.f_r_junshi);
            if (Vacant(ShenFen.郡丞) > 0) AppointBest(generals, ShenFen.郡丞, general => general.f_r_neizheng);
        }
        return player.f_shenfen != before;
    }

    /// <summary>Dismisses all aides and fills the posts anew.</summary>
    /// <returns>Whether the player's standing changed.</returns>
    public static bool FillAnew(M_S_City city)
    {
        var before = ZhuJue.I.f_shenfen;
        foreach (var general in city.ActiveGenerals().Where(general => general.f_shenfen.isNormal()))
            general.f_shenfen = ShenFen.一般;
        FillVacant(city);
        return ZhuJue.I.f_shenfen != before;
    }

    static bool MayBecomeAide(M_S_WuJiang person) => person is { f_shenfen: ShenFen.一般, f_guanjie: >= GuanJie.七品 };

    static void AppointBest(List<M_S_WuJiang> generals, ShenFen post, Func<M_S_WuJiang, int> rating)
    {
        if (generals.Where(general => general.f_npctype == NPCType.武将 && MayBecomeAide(general)).MaxBy(rating) is { } best)
            best.f_shenfen = post;
    }
}
