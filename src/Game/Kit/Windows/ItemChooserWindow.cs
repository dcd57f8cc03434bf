namespace Fenggu.Game;

/// <summary>Chooses items from a sortable list; the one clicked last is described beside it.</summary>
public class ItemChooserWindow : ChooserWindow<M_S_BaoWu>
{
    readonly BaoWuScrollView list = new();
    readonly ItemIcon icon = new(220) { AlignSelf = Align.Center };
    readonly Text name = new("", Theme.Large) { Align = Align.Center };
    readonly Text kind = new("", Theme.Small, Theme.Faded) { Align = Align.Center };
    readonly Text description = new("", 36) { Grow = 1, ShrinkToFit = true };

    public ItemChooserWindow() : base(Wide, Tall)
    {
        var details = new Well { icon, name, kind, new Divider(), description }.Sized(width: 600).Padded(36);
        Body.Add(new HBox(32) { Align = Align.Stretch, Grow = 1, Children = { list, details } });
    }

    public void Ask(List<M_S_BaoWu> items, Action<IReadOnlyList<M_S_BaoWu>> chosen)
    {
        Begin(items, most: 1, chosen);
        list.Init(items, (index, item, row) => row.init(item, index, Click));
        list.AddItems("品质", "攻击", "防御");
        list.ShowScrollView();
        if (items.Count > 0) Describe(items[0]);
    }

    protected override void Mark(M_S_BaoWu thing, bool isPicked) => thing.f_selected = isPicked;

    void Click(M_S_BaoWu item)
    {
        Describe(item);
        Pick(item);
    }

    void Describe(M_S_BaoWu item)
    {
        var model = item.f_baowu;
        icon.Show(model);
        name.Value = item.f_showname.DarkRareColorText(model.f_rare);
        kind.Value = $"{model.f_rare} · {model.f_itemtype}";
        description.Value = item.f_desc == "" ? model.f_desc : item.f_desc;
    }
}
