namespace Fenggu.Tools;

// Friends, marriage, children and heirs. What takes a player years to earn, the robot is given.
sealed partial class Robot
{
    /// <summary>The age from which an heir is his first care.</summary>
    const int Elderly = 45;

    [Errand]
    void GiveGift()
    {
        if (Neighbour(_ => true) is not { } general) return;
        var gift = Borrow(ItemType.美酒, Rare.上品);
        Visit(general, "give a gift", () => gift.f_wujiang == general, () => Present(gift) ?? TownChoice("赠礼"));
    }

    [Errand]
    void TakeLesson()
    {
        if (ZhuJue.f_isshengbing || Neighbour(Teaching.CanTeach) is not { } teacher) return;
        Befriend(teacher, Teaching.Closeness);
        var gift = Borrow(ItemType.宝物, Rare.逸品);
        var known = ZhuJue.I.Skills().Count(row => row.f_islearn);
        Visit(teacher, "learn a skill", () => ZhuJue.I.Skills().Count(row => row.f_islearn) > known || ZhuJue.f_isshengbing, () =>
            Button("学习") ?? Any<QingJiaoOption>(row => QingJiaoWindow.isCanLearn(row._Skill!))
            ?? Present(gift) ?? TownChoice("正要请教", "奉上束脩", "请教"));
    }

    [Errand]
    void Spar()
    {
        if (Neighbour(general => general is { f_wj_zhiye: ZhiYe.武官, f_in_qiecuocd: false }) is not { } partner) return;
        Visit(partner, "spar", () => partner.f_in_qiecuocd || ZhuJue.f_isshengbing, () => Confirm("切磋") ?? TownChoice("切磋"));
    }

    [Errand]
    void WinColleague()
    {
        if (Companionship.IsFull) return;
        if (Neighbour(host => Companionship.MayAsk(host) && Companionship.Admits(host)) is not { } general) return;
        Befriend(general, Closeness.Friend);
        Clickable? Ask() => TownChoice("正是为此而来", "成为同僚", "引为亲信");
        Visit(general, "ask for a colleague", () => general.f_isteammate || Companionship.Wish(general) != null, Ask);
        if (!IsInLife || Companionship.Wish(general) is not { } wish) return;
        var weapon = ShengChenUtil.CreateBaoWu(wish, ZhuJue.I, NeedCaiLiao: false);
        Borrow(weapon.f_showname, CharacterPage.UpdateBaoWu);
        Visit(general, "grant a colleague's wish", () => general.f_isteammate, () => Present(weapon) ?? Ask());
    }

    [Errand]
    void Marry()
    {
        if (Neighbour(general => Marriage.MayAsk(general) && !general.f_has_jieshao) is not { } matchmaker) return;
        Befriend(matchmaker, Marriage.Closeness);
        Visit(matchmaker, "marry", () => JiaZu.PeiOu != null, () => TownChoice("愿结百年之好", "联姻"));
        Pursue("celebrate the wedding", () => !IsInLife || Tab("地图") != null, () => Button("礼成"));
    }

    [Errand]
    void RaiseChild()
    {
        if (JiaZu.Minors is not [var child, ..]) return;
        if (child.f_chengyuan.f_old < 2) Hasten(child, 8, raisings: 2);
        var left = child.f_peiyang_times;
        AtHome("raise a child", () => left == 0 || child.f_peiyang_times != left, () =>
            Any<PeiYangXiangMuOption>() ?? Any<PeiYangZiNvOption>(card => card._ZiSi == child) ?? Button("培养子女"));
    }

    [Errand]
    void BringOfAge()
    {
        if (JiaZu.Minors is not [var child, ..]) return;
        Hasten(child, JiaZu.AdultAge, child.f_peiyang_times);
        AtHome("bring a child of age", () => child.f_is_chengnian, () =>
            Confirm("元服") ?? (Hand.Screen == nameof(YuanFuWindow) ? Any<PeiYangZiNvOption>(card => card._ZiSi == child) : Button("元服")));
    }

    /// <summary>A whole generation in two years. It cuts the life short, so it is run only when asked for by name.</summary>
    [Errand]
    void HandDownHouse()
    {
        if (!orders.Errands.Contains(nameof(HandDownHouse))) return;
        ProvideHeir();
        if (!IsInLife || JiaZu.Heirs.Count == 0) return;
        var elder = ZhuJue.I;
        Hand.Do("grow very old", () => elder.f_chusheng = Option.I.f_nian - 120);
        EndYear();
        Pursue("hand down the house", () => !IsInLife || ZhuJue.I != elder && Tab("地图") != null, () => null);
        if (IsInLife) Diary.Successions++;
    }

    void ProvideHeir()
    {
        if (JiaZu.Heirs.Count > 0) return;
        if (JiaZu.PeiOu == null) Marry();
        if (IsInLife && JiaZu.PeiOu != null && JiaZu.Children.Count == 0)
        {
            Hand.Do("hope for a child", () => Option.I.f_shengzijilv = 500);
            EndYear();
        }
        if (IsInLife) RaiseChild();
        if (IsInLife) BringOfAge();
    }

    /// <summary>Names a newborn, and lets an heir go on wherever there is one.</summary>
    [Detour]
    bool AnswerForFamily()
    {
        var step = Hand.Screen switch
        {
            nameof(QiMingWindow) => Button(new Driver().Find<NameForm>().Objection == null ? "确定" : "随机取名"),
            nameof(JiChengRenWindow) => Button("继承家业") ?? Any<MissionWujiangSelectOption>(),
            _ => TownChoice("由子女继承家业"),
        };
        if (step is { } click) Hand.Click(click);
        return step != null;
    }

    /// <summary>A general who lives in the city that the robot is in, or else in its own.</summary>
    M_S_WuJiang? Neighbour(Predicate<M_S_WuJiang> wanted)
    {
        M_S_WuJiang? Here() => Option.I.f_city == "" || IsOutOfTime ? null : dice.Pick(BaiFangWindow.Hosts().FindAll(wanted));
        return Here() ?? (MakeFor(ZhuJue.City) ? Here() : null);
    }

    void Visit(M_S_WuJiang host, string goal, Func<bool> isDone, Func<Clickable?> withHim)
    {
        var city = Option.I.f_city;
        Pursue($"{goal} at {host.FullName()}'s", () => !IsInLife || isDone() || IsOutOfTime || Option.I.f_city != city, () =>
        {
            if (Hand.Screen == nameof(BaiFangWindow))
                Hand.Do("find the host in the list", () => new Driver().Find<BaiFangWindow>().SelectWuJiang(host));
            if (GameDialogue.Running != null)
                return GameDialogue._info?.WuJiangs.GetValueOrDefault("wujiang") == host.f_name ? withHim() : null;
            Study();
            return Any<SheShiNPC>(figure => figure.AccessibleName == host.FullName())
                ?? Any<SheShiButton>(door => door.SheShiName == "官邸") ?? Button("离开") ?? Tab("地图");
        });
    }

    /// <summary>An heir who takes over meanwhile has a family of his own.</summary>
    void AtHome(string goal, Func<bool> isDone, Func<Clickable?> next)
    {
        var head = ZhuJue.I;
        Pursue(goal, () => !IsInLife || ZhuJue.I != head || isDone(),
            () => next() ?? (GamePage.Current is JiaZuPage ? null : Button("家族") ?? Tab("府邸")));
    }

    /// <summary>In the gift window. A long list is not scrolled through.</summary>
    Clickable? Present(M_S_BaoWu gift)
    {
        if (GameWindow.Top is not SongLiWindow window) return null;
        if (gift.f_selected) return Button("赠送");
        if (Any<SongLiOption>(row => row._BaoWu == gift) is { } offered) return offered;
        Hand.Do("find the gift in the list", () => window.selectBaoWu(gift));
        Hand.Look();
        return Button("赠送");
    }

    M_S_BaoWu Borrow(ItemType kind, Rare rare)
    {
        var item = SampleFamily.Item(kind, rare);
        Borrow(item.f_showname, CharacterPage.UpdateBaoWu);
        return item;
    }

    void Befriend(M_S_WuJiang general, int closeness) => Hand.Do($"befriend {general.FullName()}", () =>
    {
        general.f_qinmi = Math.Max(general.f_qinmi, closeness);
        (GamePage.Current as Page)?.Refresh();
    });

    void Hasten(M_S_JiaZu child, int age, int raisings) => Hand.Do($"let a child grow to {age}", () =>
    {
        SampleFamily.Age(child, Math.Max(age, child.f_chengyuan.f_old));
        child.f_peiyang_times = raisings;
        (GamePage.Current as Page)?.Refresh();
    });
}
