namespace Fenggu.Game;

/// <summary>One blueprint: what may come of it, what it takes, and the forging.</summary>
public sealed class ShengChanWindow : Window
{
    static readonly Color Unmet = Color.Bytes(82, 4, 0);
    M_S_ShengChanTuZhi blueprint = null!;

    public ShengChanWindow() : base(1900) { }

    public void init(M_S_ShengChanTuZhi TuZhi)
    {
        blueprint = TuZhi;
        Title = blueprint.f_showname;
        var ware = Ware.Of(blueprint, 0);
        var cover = new CoverPlate().Show(ware.Name, ware.Rare, $"{ware.Kind}\n{ware.Effects}");
        cover.Icon.Show(ware.Model.IconSprite(), ware.Rare, ware.Model.IconColor());
        var materials = new Section("材料", gap: 2);
        materials.Head.Add(Means.Legend());
        foreach (var need in M_S_ShengChanCaiLiao.By_tuzhi(blueprint)) materials.Add(new CaiLiaoOption()).Init(need);
        var yields =
            new Section("出炉") { Children = { Workshop.Odds(blueprint).Select(odds => new YieldLine(odds.Product, odds.Percent)) } };
        var stamina = new Field("体力", StaminaWords.After(blueprint.f_day));
        var YaoQiu =
            new Field("要求", $"{Workshop.Name} {blueprint.f_requirelv}级".Colored(Workshop.IsFitFor(blueprint) ? Color.Black : Unmet));
        Body.Add(cover.Beside(new VBox(18)
        {
            new Text(blueprint.f_desc, 36, Theme.Faded), new Text(ware.Stats, 44, Theme.Oxblood), new Grid(2, 48) { materials, yields },
            new Well(6) { new Field("用时", DayWords.Taking(blueprint.f_day)), new Grid(2, 48) { stamina, YaoQiu } },
        }));
        Buttons.Add("生产", Confirm).Enabled = Workshop.CanForge(blueprint);
        Buttons.Add("取消", Close);
    }

    public void Confirm()
    {
        Close();
        if (!Readiness.MayAct()) return;
        var (weapon, isFine) = Workshop.Forge(blueprint);
        Toil.Show(blueprint.f_showname + "生产中...", () =>
        {
            Windfall.Show(weapon, isFine);
            ShengChanPage.UpdateTuZhi();
            if (!isFine) return;
            GameResult.Begin();
            SpouseHelp.Announce(Workshop.DeftHands);
        });
    }
}
