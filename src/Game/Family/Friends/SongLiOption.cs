namespace Fenggu.Game;

/// <summary>A possible gift: its name, its kind and how welcome it would be.</summary>
public sealed class SongLiOption : MultipleScrollOption
{
    readonly ItemIcon icon;
    readonly Text typelabel = new("", Theme.Small, Theme.Faded) { Wrap = false, Width = 220 };
    readonly Text xiailabel = new("", 36) { Wrap = false, Width = 250, Align = Align.End };

    public SongLiOption()
    {
        icon = Lead(new ItemIcon(84));
        Add(new HBox { typelabel, xiailabel }.Anchored(Anchor.Right, -100, 0));
    }

    public M_S_BaoWu? _BaoWu { get; private set; }

    protected override bool IsSelected => _BaoWu is { f_selected: true };

    public void init(M_S_BaoWu item, int index, string liking, Action<M_S_BaoWu> chosen)
    {
        var model = item.f_baowu;
        _BaoWu = item;
        icon.Show(model);
        typelabel.Value = $"{model.f_rare} · {model.f_itemtype}";
        xiailabel.Value = liking;
        Bind(index, item.f_showname.DarkRareColorText(model.f_rare), () => chosen(item));
    }
}
