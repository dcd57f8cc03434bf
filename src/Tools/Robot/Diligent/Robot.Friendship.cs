namespace Fenggu.Tools;

// The diligent robot's friends: one at a time, by bouts and gifts, until he has found a spouse and all the colleagues he may have.
sealed partial class Robot
{
    void CourtFriend()
    {
        var friend = ZhuJue.City?.GetWuJiangs().Where(IsWorthCourting).Where(CanBeWon)
            .MaxBy(general => (general.f_qinmi, -(int)general.f_rare));
        if (friend == null || !MakeFor(ZhuJue.City) || !BaiFangWindow.Hosts().Contains(friend)) return;
        if (MayJoin(friend) && friend.f_qinmi >= Closeness.Friend) AskToJoin(friend);
        else if (friend.f_qinmi >= Marriage.Closeness)
            CallAtHome(friend, "marry", () => JiaZu.PeiOu != null, () => TownChoice("愿结百年之好", "联姻"));
        else GrowCloser(friend);
        Pursue("take leave", () => !IsLiving || GameDialogue.Running == null && Tab("地图") != null, () => Button("礼成"));
    }

    static bool IsWorthCourting(M_S_WuJiang general) =>
        !general.IsPlayer() && (MayJoin(general) || Marriage.MayAsk(general)) && !HasNamesake(general);

    /// <summary>He is won already, or there is a way to him: a bout, or a gift at hand.</summary>
    static bool CanBeWon(M_S_WuJiang general) => general.f_qinmi >= (MayJoin(general) ? Closeness.Friend : Marriage.Closeness)
        || general.f_wj_zhiye == ZhiYe.武官 && !IsRisky(general) || Gifts.Giftable.Exists(item => Pleases(general, item))
        || GiftToForge(general) != null;

    static bool IsRisky(M_S_WuJiang partner) => IsFrail && partner.f_r_wuyi + SafeLead > ZhuJue.I.f_r_wuyi;

    static bool Pleases(M_S_WuJiang general, M_S_BaoWu item) => Gifts.Liking(general, item) != SongLiWindow.XiAiLevel.不喜欢;

    static M_S_ShengChanTuZhi? GiftToForge(M_S_WuJiang general) => general.f_wj_zhiye == ZhiYe.谋士 ? null : Smithy.Offers(Domain.Home)
        .Find(design => design.f_rare == general.GetLiWuRare() && 2 * design.DuanZaoJiaGe(Domain.Home) + Reserve <= ZhuJue.f_gold);

    /// <summary>The robot knows people by their names alone.</summary>
    static bool HasNamesake(M_S_WuJiang general) => M_S_WuJiang.By_shili(general.f_shili)
        .Exists(other => other != general && other.f_xing == general.f_xing && other.FullName() == general.FullName());

    static bool MayJoin(M_S_WuJiang general) => !Companionship.IsFull && Companionship.MayAsk(general) && Companionship.Admits(general)
        && (Companionship.Wish(general) is not { } wish || Wished(general) != null || SmithFor(wish) != null);

    static M_S_BaoWu? Wished(M_S_WuJiang general) => Gifts.Giftable.Find(item => Companionship.IsWishedFor(general, item));

    static M_S_City? SmithFor(M_S_ShengChanTuZhi design) => NearestCity(city =>
        IsOpenToHim(city) && Smithy.Offers(city).Contains(design) && DuanZaoIIWindow.GoldEnough(design, city) && DaysTo(city) < LongestWay);

    void GrowCloser(M_S_WuJiang friend)
    {
        if (!Gifts.Giftable.Exists(item => Pleases(friend, item)) && GiftToForge(friend) is { } design) HaveForged(design);
        if (Gifts.Giftable.Where(item => Pleases(friend, item)).MinBy(item => item.f_baowu.f_rare) is { } gift)
            CallAtHome(friend, "give a gift", () => gift.f_wujiang != hero || gift.IsDeleted, () => Offer(gift) ?? TownChoice("赠礼"));
        if (friend.f_wj_zhiye != ZhiYe.武官 || friend.f_in_qiecuocd && Option.f_day < friend.f_cd_qiecuo || !IsFit()) return;
        if (IsRisky(friend)) return;
        var day = Option.f_day;
        CallAtHome(friend, "spar", () => Option.f_day != day, () => Confirm("切磋") ?? TownChoice("切磋"));
    }

    void AskToJoin(M_S_WuJiang friend)
    {
        Clickable? Ask() => TownChoice("正是为此而来", "成为同僚", "引为亲信");
        CallAtHome(friend, "ask for a colleague", () => friend.f_isteammate || Companionship.Wish(friend) != null, Ask);
        if (!HasTime || friend.f_isteammate || Companionship.Wish(friend) is not { } wish) return;
        ComeFree();
        if (Wished(friend) == null && MakeFor(SmithFor(wish))) HaveForged(wish);
        if (Wished(friend) is { } weapon && MakeFor(ZhuJue.City))
            CallAtHome(friend, "grant a colleague's wish", () => friend.f_isteammate, () => Offer(weapon) ?? Ask());
    }

    void HaveForged(M_S_ShengChanTuZhi design)
    {
        Clickable? Design() => Seek<ShangPinOption>(row => row.Ware?.Model == design.f_chanchu[0]);
        CallOn("工匠", Through<DuanZaoIIWindow>(() => TryClicks(Design, () => Button("锻造"))), () => TownChoice("锻造武器"));
        ComeFree();
    }

    Clickable? Offer(M_S_BaoWu gift) =>
        GameWindow.Top is not SongLiWindow ? null : gift.f_selected ? Button("赠送") : Seek<SongLiOption>(row => row._BaoWu == gift);

    void CallAtHome(M_S_WuJiang host, string goal, Func<bool> isDone, Func<Clickable?> withHim) =>
        Pursue($"{goal} at {host.FullName()}'s", () => !HasTime || isDone() || Option.I.f_city != host.f_suoshu, () =>
        {
            if (Hand.Screen == nameof(BaiFangWindow)) return Row(host);
            if (GameDialogue.Running != null) return GameDialogue._info?.WuJiangs.GetValueOrDefault("wujiang") == host.f_name ? withHim() : null;
            return Any<SheShiNPC>(figure => figure.AccessibleName == host.FullName())
                ?? Any<SheShiButton>(door => door.SheShiName == "官邸") ?? Button("离开") ?? Tab("地图");
        });
}
