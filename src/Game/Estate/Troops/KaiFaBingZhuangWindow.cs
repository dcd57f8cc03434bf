namespace Fenggu.Game;

/// <summary>开发兵装: chooses the blueprints that a unit is to learn from, by hand or by kind and grade.</summary>
public sealed class KaiFaBingZhuangWindow : Window
{
    static readonly Color Some = Color.Bytes(0, 106, 11), None = Color.Bytes(100, 100, 100);

    readonly ScrollViewContentVertical<KaiFaBingZhuangOption> list = new(rowHeight: 150) { Padding = 8, EmptyText = "没有合用的图纸" };
    readonly Dictionary<ItemType, CheckBox> kinds = [];
    readonly Dictionary<Rare, CheckBox> grades =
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
        (outfitting, then) = (new(unit), continuation);
        var type = unit.f_bingzhong!;
        foreach (var kind in type.f_wuqitypes) kinds[kind] = new($"{kind}", isOn: true);
        var figures =
            new VBox(6) { new Text(type.f_showname, 52) { Face = FontFace.Brush }, new Field("尚待练成", Troops.Learners(unit)), ready };
        var batch = new Section("批量选择")
        {
            new Grid(3, 8) { Children = { kinds.Values } }, new Divider(), new Grid(3, 8) { Children = { grades.Values } },
            new GameButton("照此选足", BatchConfirm, Skins.Light) { AlignSelf = Align.Center },
        };
        var side = new VBox(32) { new Well { new HBox(28) { new Picture(type.IconSprite(), 220, 220), figures.Grown() } }, batch };
        Body.Add(new HBox(40) { Align = Align.Stretch, Grow = 1, Children = { list, side.Sized(width: 720) } });
    }

    public override void Refresh()
    {
        var blueprints = outfitting.Blueprints;
        list.init(blueprints.Count, (index, row) => row.init(blueprints[index], SelectTuZhi), keepOffset: true);
        ready.Value = $"{outfitting.Preview}".Colored(outfitting.Preview > 0 ? Some : None);
    }

    public void SelectTuZhi(M_S_ShengChanTuZhi blueprint) => GameWindow.ShowWindow(new CopiesWindow(blueprint, Refresh));

    public void BatchConfirm()
    {
        outfitting.Fill(blueprint => kinds[blueprint.f_itemtype].IsOn && grades[blueprint.f_rare].IsOn);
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

    /// <summary>How many copies of one blueprint are to be used; none is an answer too.</summary>
    class CopiesWindow : AmountWindow
    {
        public CopiesWindow(M_S_ShengChanTuZhi blueprint, Action changed)
        {
            (Title, Speaker.Active) = ($"图纸「{blueprint.f_showname}」", false);
            Body.Insert(0, new ItemIcon(200) { AlignSelf = Align.Center }.Show(blueprint.f_chanchu[0]));
            Ask(0, blueprint.f_qty, $"/ {blueprint.f_qty}", copies =>
            {
                blueprint.f_select_qty = copies;
                changed();
            });
            Amount.Value = blueprint.f_select_qty;
        }

        protected override bool CanConfirm => true;
    }
}
