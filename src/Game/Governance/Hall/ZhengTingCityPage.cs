namespace Fenggu.Game;

/// <summary>城市: all the cities under the player on the map, and the orders that he can give them.</summary>
[Help("政厅")]
public sealed class ZhengTingCityPage : HallPage
{
    readonly Stack land = new();
    readonly Text wars = new("", 36) { Width = 1500, Align = Align.End, Wrap = false, ShrinkToFit = true };
    M_S_WuJiang? _JunCheng;

    public ZhengTingCityPage()
    {
        Title = "治下诸城";
        Header.Add(wars);
        var orders = new VBox(14)
        {
            Order("出征", "军事", "命别城出兵，岁末攻打邻城", ChuZheng),
            Order("人事", "笼络", "在各城之间调动武将", RenShi),
            Order("物资", "筹集", "在各城之间调拨资金与粮草", WuZi),
            Order("太守", "内政", "任免各城太守，授以方略", TaiShou).With(order => order.Active = ZhuJue.I.IsRuler()),
            Order("治所", "守关", "率部迁往另一座城坐镇", ZhiSuo),
        };
        foreach (var (index, order) in orders.Children.Where(order => order.Active).Cast<Button>().Index())
            order.Shortcut = Key.Digit1 + index;
        Body.Add(new HBox(48) { Grow = 1, Align = Align.Stretch, Children = { land, orders.Grown() } });
    }

    public void init(M_S_WuJiang junCheng) => _JunCheng = junCheng;

    public override void Refresh()
    {
        land.DestroyChildren();
        var map = land.Add(TerritoryMap.Of(Domain.Cities(), 960, city => GamePage.ShowCity(city)));
        map.Marker(Domain.Home.f_name).IsChosen = true;
        wars.Value = Wars(Domain.Cities());
    }

    public static void ZhiSuo() => GameWindow.ShowRenDiBianGengWindow().initSelf();

    public void ChuZheng() => GameWindow.ShowChuZhengZhiShiWindow().init(_JunCheng);

    public void RenShi() => GameWindow.ShowDiaoDongMingLingWindow().init(_JunCheng);

    public void WuZi() => GameWindow.ShowWuZiFenPeiWindow().init(_JunCheng);

    public void TaiShou() => GameWindow.ShowRenMingTaiShouWindow().init(_JunCheng);

    /// <summary>The sieges that his cities will lay or stand at the year end, those that threaten them first.</summary>
    static string Wars(List<M_S_City> cities)
    {
        const int mostNamed = 4;
        var sieges = M_S_Battle.FindEntities(Sieges.IsOrdinary);
        List<string> lines =
        [
            .. sieges.Where(siege => cities.Contains(siege.f_defence_city!)).Select(siege => Life.Bad(Name(siege, "来犯"))),
            .. sieges.Where(siege => cities.Contains(siege.f_attack_city!)).Select(siege => Name(siege, "进攻")),
        ];
        return lines.Count == 0 ? "今岁四境无战事".Colored(Theme.Faded)
            : "岁末战事：" + string.Join("、", lines.Take(mostNamed)) + (lines.Count > mostNamed ? $"等{lines.Count}处" : "");

        static string Name(M_S_Battle siege, string deed) => siege.f_attack_city!.ShowName() + deed + siege.f_defence_city!.ShowName();
    }

    static Button Order(string name, string sign, string purpose, Action open)
    {
        var words = new VBox
        {
            new Text(name, 56, Theme.Oxblood) { Face = FontFace.Brush, LetterSpacing = 10, LineSpacing = 1.2f },
            new Text(purpose, Theme.Small, Theme.Faded) { Wrap = false, ShrinkToFit = true },
        };
        var button = new Button(open) { AccessibleName = name, Skin = Skins.Card, Padding = (36, 12), Grow = 1 };
        button.Add(new HBox(28) { new Picture(M_G_Attribute.Require(sign).IconSprite(), 120, 120), words.Grown() });
        return button;
    }
}
