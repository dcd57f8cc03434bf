namespace Fenggu.Game;

/// <summary>开发兵装: chooses the blueprints that a unit is to learn from, by hand or by kind and grade.</summary>
public sealed class KaiFaBingZhuangWindow : Window
{
    static readonly Color Some = Color.Bytes(0, 106, 11), None = Color.Bytes(100, 100, 100);

    readonly ScrollViewContentVertical<KaiFaBingZhuangOption> list = new(rowHeight: 150) { Padding = 8, EmptyText = "没有合用的图纸" };
    readonly Dictionary<ItemType, CheckBox> BatchTypeToggles = [];
    readonly Dictionary<Rare, CheckBox> BatchRareToggles =
        Enum.GetValues<Rare>().ToDictionary(rare => rare, rare => new CheckBox($"{rare}", rare <= Rare.上品));
    readonly Field ready = new("将可升级");
    Outfitting outfitting = null!;
    Action? then;

    public KaiFaBingZhuangWindow() : base(Wide, 1140)
    {
        Title = "开发兵装";
        Buttons.Add(("开发", confirm), ("取消", Close));
    }

    public void init(M_S_BuQu unit, Action continuation)
    {
        outfitting = new(unit);
        then = continuation;
        var type = unit.f_bingzhong;
        foreach (var kind in type.f_wuqitypes) BatchTypeToggles[kind] = new($"{kind}", isOn: true);
        var figures =
            new VBox(6) { new Text(type.f_showname, 52) { Face = FontFace.Brush }, new Field("尚待练成", Troops.Learners(unit)), ready };
        var BatchWindow = new Section("批量选择")
        {
            new Grid(3, 8) { Children = { BatchTypeToggles.Values } }, new Divider(),
            new Grid(3, 8) { Children = { BatchRareToggles.Values } },
            new GameButton("照此选足", BatchConfirm, Skins.Light) { AlignSelf = Align.Center },
        };
        var side = new VBox(32) { new Well { new HBox(28) { new Picture(type.IconSprite(), 220, 220), figures.Grown() } }, BatchWindow };
        Body.Add(new HBox(40) { Align = Align.Stretch, Grow = 1, Children = { list, side.Sized(width: 720) } });
    }

    public override void Refresh()
    {
        var blueprints = outfitting.Blueprints;
        list.init(blueprints.Count, (index, row) => row.init(blueprints[index], SelectTuZhi), keepOffset: true);
        ready.Value = $"{outfitting.Preview}".Colored(outfitting.Preview > 0 ? Some : None);
    }

    public void SelectTuZhi(M_S_ShengChanTuZhi blueprint) => GameWindow.ShowWindow(new ShuLiangWindow(blueprint, Refresh));

    public void BatchConfirm()
    {
        var kinds = GetBatchItemType();
        var grades = GetBatchRare();
        outfitting.Fill(blueprint => kinds.Contains(blueprint.f_itemtype) && grades.Contains(blueprint.f_rare));
        Refresh();
    }

    public void confirm()
    {
        outfitting.Apply();
        Close();
        then?.Invoke();
    }

    public override void Close()
    {
        outfitting.Clear();
        base.Close();
    }

    List<ItemType> GetBatchItemType() => [.. BatchTypeToggles.Keys.Where(kind => BatchTypeToggles[kind].IsOn)];

    List<Rare> GetBatchRare() => [.. BatchRareToggles.Keys.Where(grade => BatchRareToggles[grade].IsOn)];
}
