namespace Fenggu.Tools;

// What the diligent robot earns beside its salary: by commissions, arrests, raids and lairs, and by selling what they bring in.
sealed partial class Robot
{
    const int CommissionsAtATime = 3, GiftsKept = 2;
    const float OddsInSkirmish = 1.5f;

    static bool IsInNeed => Spare < 0 || Lacking.Exists(goods => goods.f_name is CangKu.MuCai or CangKu.TieKuang);

    /// <summary>The day's work that the inn of the city he is in has posted, for money first, and then for what he lacks.</summary>
    void HelpTownsfolk()
    {
        if (Option.GetCurrentCity() is not { } city) return;
        for (var done = 0; done < CommissionsAtATime && IsInNeed && IsFit() && BestCommission(city) is { } wanted; done++)
        {
            if (!MakeFor(city)) return;
            CallOn("跑堂", () => wanted.f_isaccept || GameDialogue._info?.variables.GetValueOrDefault("accepted") is false,
                () => Any<WeiTuoOption>(notice => notice.AccessibleName == wanted.f_showname) ?? TownChoice("接受委托", "委托"));
            if (!wanted.f_isaccept) return;
            Fulfil(wanted);
        }
        MakeFor(city);
    }

    static M_S_Event? BestCommission(M_S_City city) =>
        M_S_Event.FindEntity(row => row is { f_isweituo: true, f_isaccept: true }) != null ? null
        : GameEvent.OpenIn(city.f_name).Where(row => row.EventObject() is WorkCommission)
            .MaxBy(row => (row.f_reward.EndsWith(BuildCost.Money), Lacking.Exists(goods => row.f_reward.EndsWith(goods.f_name))));

    void ArrestSomebody()
    {
        static M_S_City Hideout(M_S_WuJiang criminal) => M_S_City.Require(criminal.f_suozai);
        var quarry = WantedMen.All
            .Where(criminal => criminal.f_r_wuyi + SafeLead <= ZhuJue.I.f_r_wuyi && IsOpenToHim(Hideout(criminal)))
            .MinBy(criminal => DaysTo(Hideout(criminal)));
        if (quarry == null || IsFrail || DaysTo(Hideout(quarry)) >= Math.Min(LongestWay, DaysLeft) || !IsFit(Rested)) return;
        var name = quarry.FullName();
        if (!SetOutFromList(WuGuanManager._通缉, () => Seek<TongJiListOption>(poster => poster.AccessibleName == name))) return;
        if (!TryClick(() => Any<SheShiNPC>(figure => Driver.CaptionOf(figure).Contains(name)))) return;
        Pursue("arrest a wanted man", () => GameDialogue.Running == null && GameController.instance != null, () => Button("逮捕", "继续"));
    }

    /// <summary>The list of camps is shown from the grade on at which the lairs are.</summary>
    void RaidNearby()
    {
        if (!WuGuanManager.IsOpen(WuGuanManager._剿匪) || DutyNearby(WuGuanManager._劫营) is not { } city) return;
        if (Might(ZhuJue.I) < OddsInSkirmish * WuGuanManager.GuardArmies * WuGuanManager.GetJieYingShouJun(city)) return;
        DoDutyNearby(WuGuanManager._劫营, () => Button("开始"));
    }

    /// <summary>The richest within reach of those that he and his friends clearly outweigh.</summary>
    void StormLair()
    {
        var party = Colleagues.All.Where(person => !person.IsPlayer() && Might(person) > 0)
            .OrderByDescending(Might).Take(WuGuanManager.MostCompanions).ToList();
        var might = party.Append(ZhuJue.I).Sum(Might);
        var lair = Lairs.All
            .Where(lair => OddsInSkirmish * Lairs.Garrison(lair) * Weight(Lairs.TierOf(lair).TroopLevel) <= might)
            .Where(lair => CamaraManager.GetMoveDay(lair.f_pos) < Math.Min(LongestWay, DaysLeft)).MaxBy(Lairs.Difficulty);
        if (lair == null || Might(ZhuJue.I) == 0) return;
        if (!SetOutFromList(WuGuanManager._剿匪, () => Seek<QiangDaoListOption>(row => row.AccessibleName == lair.f_showname))) return;
        if (!TryClick(() => Hand.Screen == nameof(JiaoFeiWindow) ? Button("开始") : null)) return;
        Tick(party);
        TryClick(() => Button("确定"));
        SeeItThrough();
    }

    static float Might(M_S_WuJiang leader) => leader.GetBuQus().Sum(unit => unit.f_qty * Weight(unit.f_bingzhong.f_lv));

    /// <summary>What a soldier of this level is worth in recruits.</summary>
    static float Weight(int troopLevel) => 0.5f + 0.5f * troopLevel;

    /// <summary>All that he doesn't wear, but for a few plain things to give away.</summary>
    void SellSpares()
    {
        if (Option.GetCurrentCity()?.Townsman("商人") == null) return;
        EquipAll();
        var spares = Gifts.Giftable;
        var kept = spares.OrderBy(item => item.JiaGe()).Where(item => item.f_baowu.f_itemtype.IsWuQi())
            .Select(item => item.f_showname).Distinct().Take(GiftsKept).ToList();
        if (spares.Count <= kept.Count) return;
        CallOn("商人", Through<SellWindow>(() =>
        {
            TryClick(() => Button("全选"));
            foreach (var name in kept) TryClick(() => Seek<ShangPinOption>(row => row.Ware?.Name == name));
            TryClick(() => Button("卖出"));
        }), () => TownChoice("出售"));
    }
}
