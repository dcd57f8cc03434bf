namespace Fenggu.Game;

/// <summary>官职: hands out the posts of a grade, so that a faction's officers spread evenly over them.</summary>
public static class GuanZhi
{
    /// <summary>Places of an ordinary post beyond its even share of the officers.</summary>
    const int SparePlaces = 5;

    /// <summary>Gives him a post of his grade and profession, each free place being as likely as any other.</summary>
    public static void RandomGuanZhi(M_S_WuJiang wuJiang)
    {
        var posts = Posts(wuJiang, wuJiang.f_guanjie);
        if (posts.Count == 0) return;
        var peers = Peers(wuJiang, wuJiang.f_guanjie);
        var share = Mathf.CeilToInt((float)peers.Count / posts.Count);
        int FreePlaces(M_G_GuanWei post) =>
            Math.Max(0, (post.f_isunique ? 1 : share + SparePlaces) - peers.Count(peer => peer.f_guanzhi == post.f_showname));

        var places = posts.SelectMany(post => Enumerable.Repeat(post, FreePlaces(post))).ToList();
        wuJiang.f_guanzhi = RandomA.One(places.Count > 0 ? places : posts).f_showname;
    }

    /// <summary>升官: whether a post of the next grade is open to him. One unique post is held back for the player.</summary>
    public static bool CanShengGuan(M_S_WuJiang wuJiang)
    {
        var next = wuJiang.f_guanjie + 1;
        var posts = Posts(wuJiang, next);
        if (posts.Exists(post => !post.f_isunique)) return true;
        var heldBack = wuJiang.f_shili == ZhuJue.I.f_shili && wuJiang.f_wj_zhiye == ZhuJue.I.f_wj_zhiye ? 1 : 0;
        return Peers(wuJiang, next).Count < posts.Count - heldBack;
    }

    static List<M_G_GuanWei> Posts(M_S_WuJiang person, GuanJie grade) =>
        M_G_GuanWei.FindEntities(post => post.f_guanjie == grade && post.f_zhiye == person.f_wj_zhiye);

    static List<M_S_WuJiang> Peers(M_S_WuJiang person, GuanJie grade) =>
        M_S_WuJiang.By_shili(person.f_shili)
            .FindAll(peer => peer.f_guanjie == grade && peer.f_wj_zhiye == person.f_wj_zhiye && peer.isDengChang());
}
