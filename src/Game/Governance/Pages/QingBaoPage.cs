namespace Fenggu.Game;

/// <summary>情报: the whole realm: the map and its factions, every city, every general, and the player's own news.</summary>
[Help("武将")]
public sealed class QingBaoPage : TabPage
{
    const float LineHeight = 76, NoticeHeight = 190;

    /// <summary>The page opens on the tab that was last looked at.</summary>
    static readonly PerLife<int> lastTab = new();

    CityScrollView? CityScroll;
    WuJiangScrollView? WuJiangScroll;

    public QingBaoPage()
    {
        Notices.Review();
        // The map wants the room of the header, and the HUD names the page.
        Header.Active = false;
        BindKey(Key.Escape, Back);
        Body.Add(new TabView(("局势", Tag_JuShi), ("城市", InitCity), ("武将", InitWuJiang), ("消息", Tag_XiaoXi))
        {
            Selected = lastTab.Value, Changed = TurnTo,
        });
    }

    public void SuoLueCityClick(string cityName) => PageJump.From(this, () => GamePage.ShowCity(M_S_City.Require(cityName)));

    public void ClearSort()
    {
        CityScroll?.ShowUnsorted();
        WuJiangScroll?.ShowUnsorted();
    }

    void TurnTo(int tab)
    {
        lastTab.Value = tab;
        ClearSort();
    }

    Node InitCity() => CityScroll = PageJump.Cities([.. M_S_City.All],
        "势力 太守 武将", "影响力 状态", Ledgers.Arms, Ledgers.Standing, Ledgers.Works, Ledgers.FundsFlow, Ledgers.GrainFlow);

    Node InitWuJiang() => WuJiangScroll = PageJump.Generals(M_S_WuJiang.FindEntities(person => person.IsOfficer()),
        "评价 势力 所属", Ledgers.Ratings, Ledgers.Arts, "部曲 士气", "职别 官职 官阶", "身份 忠诚 亲密", "字 年龄 性别");

    Node Tag_JuShi()
    {
        var factions = M_S_ShiLi.FindEntities(faction => !faction.f_isfinished);
        var flags = new Grid(2, 12) { Children = { factions.Select(faction => new QingBaoShiLiOption(faction)) } };
        var powers = new Section($"群雄 · {factions.Count}家") { new ScrollView { Grow = 1, Children = { flags } } };
        return new HBox(44) { Align = Align.Stretch, Children = { new SuoLueMap(1070) { action = SuoLueCityClick }, powers.Grown() } };
    }

    static Node Tag_XiaoXi()
    {
        var notices = M_S_ShiLiXiaoXi.FindEntities(notice => !notice.f_is_hide);
        var OtherMessageScroll = new ScrollViewContentVertical<ZhuJueShiLiIIMsgOption>(NoticeHeight) { EmptyText = "眼下无人相托" };
        OtherMessageScroll.init(notices.Count, (index, row) => row.init(notices[index]));

        var entrusted = new Section("所托之事") { OtherMessageScroll }.Sized(width: notices.Count > 0 ? 860 : 460);

        var lines = Life.NewestFirst();
        var LifeScrollView = new ScrollViewContentVertical<QingBaoLifeOption>(LineHeight);
        LifeScrollView.init(lines.Count, (index, row) => row.Init(lines[index]));
        return new HBox(48)
        {
            Align = Align.Stretch,
            Children = { entrusted, new Section("生平") { LifeScrollView }.Grown() },
        };
    }
}

/// <summary>The notices on the intelligence page.</summary>
public static class Notices
{
    /// <summary>Terms for becoming a companion are shown only for a fellow officer who isn't one yet.</summary>
    public static void Review()
    {
        foreach (var request in M_S_ShiLiXiaoXi.FindEntities(notice => notice.f_type == ShiLiXiaoXiType.加入条件))
            request.f_is_hide = ZhuJue.I.IsRuler() || request.f_param_str is not [var name, ..]
                || M_S_WuJiang.GetEntity(name) is not { f_isteammate: false } person || person.f_shili != ZhuJue.I.f_shili;
    }
}
