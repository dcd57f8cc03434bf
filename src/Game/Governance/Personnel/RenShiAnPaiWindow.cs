namespace Fenggu.Game;

/// <summary>人事安排: a city's aides, beside the policies that depend on them.</summary>
[Help("佐官")]
public sealed class RenShiAnPaiWindow : Window
{
    static readonly string[] Columns =
    [
        "评价 职别 身份", Ledgers.Ratings, Ledgers.Arts, "步兵 弓兵 骑兵", "水战 攻城 守关", "农垦 商才 生产", "筹集 修筑 警备",
        "火计 破坏 煽动", "伪报 离间 笼络", "天文 地理 经史", "术数 诗词 韵律", "戳刺 挥砍 反击", "招架 虚招 闪避",
    ];

    readonly Speaker aide = new();
    readonly HBox posts = new(36) { Align = Align.Start };
    readonly ScrollViewContentVertical<RenShiAnPaiZhengCeOption> zhengCeScrollview = new(RenShiAnPaiZhengCeOption.RowHeight)
    {
        EmptyText = "建成设施，方有政策",
    };
    M_S_City _City = null!;
    Action? _Action;
    ShenFen _CurrentShenFen;

    public RenShiAnPaiWindow() : base(2360, Tall)
    {
        Title = "佐官";
        var left = new VBox(16) { aide, posts }.Sized(width: 1060);
        Body.Add(new HBox(48) { Grow = 1, Align = Align.Stretch, Children = { left, new Section("政策") { zhengCeScrollview }.Grown() } });
        Buttons.Add("完成", Close);
        Buttons.Add("自动任命", Auto).Silent = true;
    }

    public void init(M_S_WuJiang? junwei, M_S_City city, Action? action = null)
    {
        _City = city;
        _Action = action;
        aide.Show(junwei ?? Aides.StandIn(ShenFen.郡尉, 0), $"请选择{city.ShowName()}的佐官。");
    }

    public override void Refresh()
    {
        UpdateRenShi();
        showZhengCe();
    }

    public void UpdateRenShi()
    {
        var governor = new CityRenShiSprite(360, 480) { IgnoresPointer = true }.With(card => card.init(_City.GetTaiShou()));
        var idle = Aides.Candidates(_City).Count(person => person.f_shenfen == ShenFen.一般);
        var reserve = new Text(idle > 0 ? $"另有{idle}人可任佐官" : "城中别无\n七品以上的武将", Theme.Small, Theme.Faded) { Align = Align.Center };
        posts.DestroyChildren();
        posts.Add(new Section("太守") { governor, reserve }.Sized(width: 360), new VBox(8) { Post(ShenFen.郡尉), Post(ShenFen.郡丞) }.Grown());
    }

    public void showZhengCe()
    {
        var built = _City.Slots().Where(slot => slot.f_status == BuildStatus.已修建)
            .OrderByDescending(slot => slot.f_is_zhengce_active).ThenBy(slot => slot.f_jianzhu.f_zhengce_rare).ToList();
        zhengCeScrollview.init(built.Count, (index, row) => row.init(built[index], index));
    }

    public void ChangeRenShi(ShenFen shenFen)
    {
        _CurrentShenFen = shenFen;
        GameWindow.ShowWindow(new OfficerPicker
        {
            Title = $"任命{shenFen}",
            Most = Aides.OfAKind,
            Heading = UpdateWuJiangTitle,
            Remark = Needs(shenFen),
            IsEligible = person => Aides.MayHold(person, shenFen),
        }).Ask(Aides.Candidates(_City), person => person.f_shenfen == shenFen, Columns, ConfirmRenShi);
    }

    public void ConfirmRenShi(List<M_S_WuJiang> marked) => Aides.Appoint(_City, _CurrentShenFen, marked);

    public void Auto()
    {
        Aides.FillSeats(_City);
        Refresh();
    }

    public override void Close()
    {
        _Action?.Invoke();
        base.Close();
        GameTutor.Next("关闭佐官");
    }

    string UpdateWuJiangTitle(int marked) => $"选择3名七品或以上的武将担任{_CurrentShenFen}（{marked}/3）";

    /// <summary>What the policies of the city's buildings ask of a post.</summary>
    string Needs(ShenFen post)
    {
        var policies = _City.Buildings().Select(kind => kind.f_zhengce).ToHashSet();
        var needs = M_G_ZhengCe.FindEntities(need => need.f_shenfen == post && policies.Contains(need.f_name))
            .Select(need => ZhengCe.GetString(need, _City.f_name)).Distinct().ToList();
        return needs.Count == 0 ? "" : "政策所需：" + string.Join(" ", needs);
    }

    Section Post(ShenFen post)
    {
        var holders = Aides.Holders(_City, post);
        var seats = Enumerable.Range(0, Aides.OfAKind)
            .Select(seat => new RenShiAnPaiWuJiangSprite(holders.ElementAtOrDefault(seat), post, ChangeRenShi));
        return new($"{post}") { new HBox(20) { seats } };
    }
}

/// <summary>An aide's seat. An empty one shows a plus; a click arranges all seats of its post.</summary>
public sealed class RenShiAnPaiWuJiangSprite : CityRenShiSprite
{
    public RenShiAnPaiWuJiangSprite(M_S_WuJiang? holder, ShenFen shenFen, Action<ShenFen> arrange) : base(206, 220)
    {
        AccessibleName = $"{shenFen}";
        Clicked = () => arrange(shenFen);
        init(holder);
        if (holder == null) Add(new Text("＋", 56, Theme.Azure) { Wrap = false }.Anchored(Anchor.Bottom));
    }
}
