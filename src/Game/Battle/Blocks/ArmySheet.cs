namespace Fenggu.Game;

/// <summary>One army in full: its generals, its units and its formation.</summary>
public class ArmySheet : HBox
{
    const int Slots = 3;

    /// <param name="learners">Those whose skills count.</param>
    public ArmySheet(ArmyFacts army, List<M_S_WuJiang> learners, bool showsQuantities = true) : base(64)
    {
        var formation = M_G_ZhenXing.Of(army.Formation);
        var units = new ScrollViewContentVertical<ZhanDouBingZhongOption>(76) { Height = 700 };
        units.init(army.Units.Count, (index, row) => row.init(army.Units[index], index, showsQuantities));
        var slots = Enumerable.Range(0, Slots)
            .Select(i => new ZhanDouWuJiangOption(army.Generals.ElementAtOrDefault(i), i == 0 ? "主将" : "副将"));
        var plan = new VBox(16)
        {
            new Text(formation.Described(), Theme.Large), new Text(formation.f_desc, 36), new HBox(14) { formation.SkillChips(learners) },
        };
        var figures = new Grid(2, 20) { new Field("士兵", army.Soldiers), new StatBar("士气", army.Morale, color: Theme.Ochre) };
        Generals = new Section("武将") { new Grid(Slots, 20) { slots } };
        Troops = new Section("部曲") { figures, units };
        Formation = new Section("阵形") { new HBox(32) { new Picture(formation.IconSprite(), 210, 210), plan.Grown() } };
        Align = Align.Start;
        Add(new VBox(36) { Generals, Formation }.Grown(3), Troops.Grown(2));
    }

    public Section Generals { get; }
    public Section Troops { get; }
    public Section Formation { get; }
}

/// <summary>A general's place in an army, filled or vacant.</summary>
public sealed class ZhanDouWuJiangOption : VBox
{
    public ZhanDouWuJiangOption(M_S_WuJiang? wuJiang, string post) : base(4)
    {
        Align = Align.Center;
        Add(new PortraitFrame(280, 320, wuJiang?.TouXiang()));
        Add(new Text(wuJiang?.FullName() ?? "—", 44) { Wrap = false });
        Add(new Text(wuJiang is null ? post : $"{post} · 军事 {wuJiang.f_r_junshi}", Theme.Small, Theme.Faded) { Wrap = false });
    }
}

/// <summary>A unit of an army as a row of a list.</summary>
public sealed class ZhanDouBingZhongOption : Box
{
    readonly Picture icon = new(null, 68, 68);
    readonly Text text = new() { Wrap = false };

    public ZhanDouBingZhongOption() => Add(new HBox(20) { icon, text }.Padded((16, 0)));

    public void init(BuShuBuQu buQu, int index, bool showsQuantity)
    {
        var troops = buQu.buQu.f_bingzhong;
        icon.Path = PictureFolder.Icons.PathOf(troops.f_tupian);
        text.Value = showsQuantity ? $"{troops.f_showname} × {buQu.qty} · {buQu.buQu.GetBuQuType()}" : troops.f_showname;
        Fill = index % 2 == 1 ? Theme.Stripe : Color.Clear;
    }
}
