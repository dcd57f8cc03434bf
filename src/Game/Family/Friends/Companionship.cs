namespace Fenggu.Game;

/// <summary>共事: how a general of the player's faction comes to stand with him. All but the least first wish for a weapon.</summary>
public static class Companionship
{
    const int GradesAbove = 2;

    public static bool IsFull => Colleagues.Invited.Count >= Colleagues.Most;

    static M_S_FuDiSheShi House => Mansion.Facility(Mansion.Residence);

    public static bool MayAsk(M_S_WuJiang general) => general.f_shili == ZhuJue.I.f_shili && !general.f_isteammate && !general.IsRuler();

    /// <summary>Whether the player's house and grade are good enough for him.</summary>
    public static bool Admits(M_S_WuJiang general) => Suits(House.f_params_str, general) && !Outranks(general);

    /// <summary>What the player still lacks, as he tells it to himself; null when nothing is in the way.</summary>
    public static string? Obstacle(M_S_WuJiang general)
    {
        if (HouseLacking(general) is { } level) return $"等[em2]将军府扩建到{level}级[/em2]之后再来尝试一下吧...";
        if (GradeLacking(general) is { } grade) return $"等[em2]官阶达到{grade}[/em2]再来尝试一下吧...";
        return general.f_qinmi < Closeness.Friend ? $"等[em2]亲密度达到{Closeness.Friend}[/em2]再来尝试一下吧..." : null;
    }

    /// <summary>The level that the residence must reach for him; null when it is good enough.</summary>
    public static int? HouseLacking(M_S_WuJiang general) => Suits(House.f_params_str, general) ? null
        : M_G_FuDiSheShiLv.By_sheshiname(House.f_name).Where(row => Suits(row.f_params_str, general)).Min(row => row.f_lv);

    /// <summary>The grade that the player must reach for him; null when his own will do.</summary>
    public static GuanJie? GradeLacking(M_S_WuJiang general) => Outranks(general) ? general.f_guanjie - GradesAbove : null;

    /// <summary>The blueprint of the weapon that he is waiting for.</summary>
    public static M_S_ShengChanTuZhi? Wish(M_S_WuJiang general) =>
        general.f_join_tiaojian == GongShiTiaoJian.物品 ? M_S_ShengChanTuZhi.GetEntity(general.f_join_param) : null;

    public static bool IsWishedFor(M_S_WuJiang general, M_S_BaoWu item) =>
        MayAsk(general) && !Outranks(general) && Wish(general)?.f_chanchu.Contains(item.f_baowu) == true;

    /// <summary>He names a weapon of another kind than the one he bears; null where he asks for nothing.</summary>
    public static M_S_ShengChanTuZhi? MakeWish(M_S_WuJiang general)
    {
        if (general.f_join_tiaojian == GongShiTiaoJian.同意 || general.f_rare == WuJiang_Rare.丁) return null;
        var borne = general.Items().Find(item => item.f_zhuangbeizhong && item.f_baowu.f_itemtype.IsWuQi())?.f_baowu.f_itemtype;
        var wish = RandomA.Pick(M_S_ShengChanTuZhi.FindEntities(row => row.f_rare == general.GetLiWuRare() && row.f_itemtype != borne));
        if (wish == null) return null;
        general.f_join_tiaojian = GongShiTiaoJian.物品;
        general.f_join_param = wish.f_name;
        PostNotice(general, wish);
        DB.Save();
        return wish;
    }

    public static void Agree(M_S_WuJiang general)
    {
        general.f_join_tiaojian = GongShiTiaoJian.同意;
        TakeDownNotices(asker => asker == general);
    }

    public static void Join(M_S_WuJiang general)
    {
        var player = Life.MingCi(ZhuJue.I.FullName());
        var joiner = Life.MingCi(general.FullName());
        general.f_isteammate = true;
        general.f_teammate_type = TeammateType.同僚;
        SE.OK2.Play();
        GameResult.Say($"{general.FullName()}成为了你的{Colleagues.Word}", ResultType.GOOD);
        Life.Add(ZhuJue.I.IsRuler() ? $"{player}将{joiner}引为亲信。" : $"{player}邀请了{joiner}成为同僚。");
        DB.Save();
    }

    /// <summary>The wish of one who has died can no longer be granted. That of one who serves elsewhere waits for his return.</summary>
    public static void DropVoidWishes() => TakeDownNotices(asker => asker?.IsGeneralInPlay() != true);

    static bool Suits(List<string> ranksAdmitted, M_S_WuJiang general) => ranksAdmitted.Contains($"{general.f_rare}");

    static bool Outranks(M_S_WuJiang general) => general.f_guanjie > ZhuJue.I.f_guanjie + GradesAbove;

    static void PostNotice(M_S_WuJiang general, M_S_ShengChanTuZhi wish)
    {
        var notice = M_S_ShiLiXiaoXi.NewEntity();
        notice.f_name = ID.create();
        notice.f_type = ShiLiXiaoXiType.加入条件;
        notice.f_title = $"{general.FullName()}的请求";
        notice.f_desc = $"取得{wish.f_showname.DarkRareColorText(wish.f_rare)}并送给{general.FullName()}。";
        notice.f_param_str = [general.f_name];
    }

    static void TakeDownNotices(Func<M_S_WuJiang?, bool> of) => M_S_ShiLiXiaoXi
        .FindEntities(notice => notice.f_type == ShiLiXiaoXiType.加入条件 && of(M_S_WuJiang.GetEntity(notice.f_param_str[0])))
        .ForEach(notice => notice.Delete());
}
