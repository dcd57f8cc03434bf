namespace Fenggu.Game;

/// <summary>Moves soldiers between the city's units and an army, up to its command limit. The generals' own units stay with them.</summary>
public sealed class JunDuiBuShuTab_BuQu : VBox
{
    const float ListHeight = 670;

    readonly BuShuJunDui _TempJunDui;
    readonly List<BuShuBuQu> _CityBuQus;
    readonly StatBar ZhiHuiBingLi = new("指挥兵力", color: Theme.Jade) { Grow = 2 };
    readonly Field SiRenBuQu = new("私人部曲") { Grow = 1 }, ZongBingLi = new("总兵力") { Grow = 1 };
    readonly Grid held = new(3, 14), free = new(3, 14);
    readonly GameButton UpButton, UpAllButton, DownButton, DownAllButton;

    /// <summary>The free part of the city unit that is marked, on either side.</summary>
    BuShuBuQu? marked;

    public JunDuiBuShuTab_BuQu(BuShuJunDui army, List<BuShuBuQu> pool) : base(Theme.Gap)
    {
        _TempJunDui = army;
        _CityBuQus = pool;
        UpButton = new("← 编入", AskQuantity);
        UpAllButton = new("← 尽数编入", OnClick_UpAll);
        DownButton = new("退回 →", AskQuantity);
        DownAllButton = new("尽数退回 →", OnClick_DownAll);
        static Section Side(string heading, Grid cells) =>
            new Section(heading) { new ScrollView { cells }.Sized(height: ListHeight) }.Grown();
        var moves = new VBox(20) { UpAllButton, UpButton, new Spacer(40), DownButton, DownAllButton };
        Add(
            new Well { new HBox(80) { ZhiHuiBingLi, SiRenBuQu, ZongBingLi } },
            new HBox(36) { Side($"{army.wuJiangs[0].FullName()}军", held), moves, Side("城中部曲", free) },
            new Text("先点选一部，再按「编入」或「退回」。「私」是武将的私兵，随将出战，不占指挥兵力。", Theme.Small, Theme.Faded) { Align = Align.Center });
        UpdateInfo();
    }

    public Node? ConfirmButton
    {
        get;
        set
        {
            field = value;
            UpdateInfo();
        }
    }

    void UpdateInfo()
    {
        var army = _TempJunDui;
        ZhiHuiBingLi.Show(army.CityBingLi, army.zhihui, $"{army.CityBingLi} / {army.zhihui}");
        SiRenBuQu.Value = $"{army.sibing}";
        ZongBingLi.Value = $"{army.TotalBingLi}";
        ConfirmButton?.Enabled = army.buQus.Count > 0;
        var group = new ToggleGroup();
        void Fill(Grid cells, IEnumerable<BuShuBuQu> units, Action<BuShuBuQu> select)
        {
            cells.DestroyChildren();
            foreach (var unit in units) cells.Add(new JunDuiBuQuOption(unit, () => select(unit)) { Group = group });
        }
        Fill(held, army.buQus, Select_JunDuiBuQu);
        Fill(free, _CityBuQus.Where(unit => unit.qty > 0), Select_CityBuQu);
        ClearAllSelect();
    }

    void ClearAllSelect()
    {
        marked = null;
        UpButton.Enabled = false;
        UpAllButton.Enabled = false;
        DownButton.Enabled = false;
        DownAllButton.Enabled = false;
    }

    /// <summary>A general's own unit has no part in the city to go back to.</summary>
    void Select_JunDuiBuQu(BuShuBuQu unit)
    {
        ClearAllSelect();
        marked = _CityBuQus.Find(part => part.buQu == unit.buQu);
        DownButton.Enabled = marked != null;
        DownAllButton.Enabled = marked != null;
    }

    void Select_CityBuQu(BuShuBuQu unit)
    {
        ClearAllSelect();
        marked = unit;
        UpButton.Enabled = true;
        UpAllButton.Enabled = true;
    }

    void OnClick_UpAll() => Hold(_TempJunDui.MostOf(marked!));

    void OnClick_DownAll() => Hold(0);

    /// <summary>In both directions the figure is what the army then holds.</summary>
    void AskQuantity()
    {
        var window = GameWindow.ShowWindow(new QuantityWindow { Title = marked!.buQu.f_bingzhong.f_showname });
        window.Speaker.Active = false;
        window.Body.Insert(0, new Speaker(_TempJunDui.wuJiangs[0], $"这一部人马，我军至多带得{_TempJunDui.MostOf(marked)}人。"));
        window.Ask(0, _TempJunDui.MostOf(marked), "人随军", Hold);
        window.Amount.Value = _TempJunDui.Holding(marked.buQu);
    }

    void Hold(int soldiers)
    {
        _TempJunDui.Hold(marked!, soldiers);
        UpdateInfo();
    }

    sealed class QuantityWindow : AmountWindow
    {
        public QuantityWindow() => Amount.Insert(0, GameButton.Small("最小", Qty_Min));

        protected override bool CanConfirm => true;

        void Qty_Min() => Amount.Value = 0;
    }
}

/// <summary>A troop unit as a card: its soldier on the colour of its level, and how many there are.</summary>
public sealed class JunDuiBuQuOption : Card
{
    public JunDuiBuQuOption(BuShuBuQu unit, Action chosen) : base(chosen, gap: 2)
    {
        var troops = unit.buQu.f_bingzhong;
        Body.Align = Align.Center;
        Padding = (12, 22);
        Body.Add(
            new Box(GetRareColor(troops.f_lv), 12) { new Picture(PictureFolder.Icons.PathOf(troops.f_tupian)) }.Sized(110, 110),
            new Text(troops.f_showname, 36) { Wrap = false },
            new Text(Strengths(troops), Theme.Small, Theme.Faded) { Wrap = false, ShrinkToFit = true },
            new Text($"{unit.buQu.GetBuQuType()} {unit.qty}", 36, unit.buQu.f_city is null ? Theme.Azure : Theme.Oxblood) { Wrap = false });
    }

    static string Strengths(M_G_BingZhong troops) =>
        (troops.f_sheji > troops.f_gongji ? $"射{troops.f_sheji}" : $"攻{troops.f_gongji}") + $" 守{troops.f_shoubei}";

    static Color GetRareColor(int level) => level switch
    {
        2 => Color.Bytes(103, 116, 143),
        3 => Color.Bytes(126, 105, 150),
        4 => Color.Bytes(182, 125, 53),
        _ => Color.Bytes(107, 140, 79),
    };
}
