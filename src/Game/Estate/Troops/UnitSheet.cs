namespace Fenggu.Game;

/// <summary>One unit: the tree of its types, what the picked type is worth, and what can be done with the soldiers.</summary>
public sealed class UnitSheet : HBox
{
    readonly M_S_BuQu unit;
    readonly Action changed;
    readonly BingZhongTu tree;
    readonly Lacquer ratings = new(10) { Width = 700 };
    readonly GameButton upgrade;

    /// <param name="picked">None for the unit's own type.</param>
    public UnitSheet(M_S_BuQu unit, M_G_BingZhong? picked, Action changed) : base(Theme.Gap)
    {
        this.unit = unit;
        this.changed = changed;
        Align = Align.Stretch;
        tree = new(unit, SelectBingZhongInMap) { Grow = 1 };
        upgrade = GameButton.Primary("升级", UpgradeBuQu);
        var orders = new Grid(3, 20) { OrderCard.Strength([unit], BuQuHuiFuShiBing), Readiness(), Arms() };
        Add(new VBox(20) { tree, orders }.Grown(), ratings);
        SelectBingZhongInMap(picked ?? Kind);
    }

    public M_G_BingZhong Picked => tree.GetCurrentBingZhong();

    M_G_BingZhong Kind => unit.f_bingzhong;

    string Prospect => TroopUpgrade.IsDue(unit) ? "点选上方带红点的兵种" : Kind.f_cost > 0 ? $"每{Kind.f_cost}经验练成一人" : "已是此路的顶尖";

    public void SelectBingZhongInMap(M_G_BingZhong type)
    {
        tree.SetCurrentBingZhong(type);
        upgrade.Enabled = TroopUpgrade.IsOpenTo(unit, type);
        var (gold, grain) = new List<M_S_BuQu> { unit }.Upkeep();
        ratings.DestroyChildren();
        var arm = new Chip($"{type.f_type}", TroopLooks.GetRareColor(type.f_lv));
        ratings.Add(new HBox(16) { Lacquer.Caption(type.f_showname, 56).Grown(), arm },
            new Text(type.f_desc, Theme.Small, Theme.Cream) { MinHeight = 110 });
        ratings.Add(BingZhongAttrStar.Of(type, against: Kind));
        ratings.Add(new Spacer(), Lacquer.Caption($"本队{Kind.f_showname}的开销", 40),
            new Text($"资金 {Yearly(gold)}　粮食 {Yearly(grain)}", 36, Theme.Cream) { Wrap = false, ShrinkToFit = true },
            new GameButton("遣散", QianSan, Skins.Light) { AlignSelf = Align.Center, Margin = (0, 16, 0, 8) });
    }

    public void BuQuHuiFuShiBing()
    {
        TrainingGround.Refill([unit], "当前兵力已达编制上限", "部队兵力已恢复到最大值");
        changed();
    }

    public void UpgradeBuQu() => GameWindow.ShowShengJiBuQuWindow().init(unit, Picked, changed);

    public void KaiFaBingZhuang() => GameWindow.ShowKaiFaBingZhuangWindow().init(unit, changed);

    public void QianSan() => GameWindow.ShowQianSanBuQuWindow().init(unit, changed);

    static string Yearly(int amount) => amount < 1 ? "-0 / 年" : $"<color=#FF9090>-{amount}</color> / 年";

    OrderCard Readiness() => new("可升级", $"{Troops.Ready(unit)}人".Colored(Troops.Ready(unit) > 0 ? Theme.Jade : Theme.Ink),
        Prospect, upgrade, (float)Troops.Ready(unit) / Math.Max(1, unit.f_qty));

    OrderCard Arms() => new("兵装", Mansion.LevelOf(TrainingGround.Armoury) > 0 ? "" : "须建军械处".Colored(Theme.Faded),
        "类型：" + string.Join(',', Kind.f_wuqitypes), new("开发兵装", KaiFaBingZhuang) { Enabled = Outfitting.IsOpenTo(unit) });
}
