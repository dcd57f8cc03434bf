namespace Fenggu.Game;

/// <summary>A row of a list: a head that says whose it is, then one cell a column. Every other row is a shade darker.</summary>
public class MultipleScrollOption : Button
{
    public const float HeadWidth = 340, RowHeight = 92, EndMargin = 16;

    readonly HBox strip = new() { Grow = 1, Active = false, Margin = (0, 0, EndMargin, 0) };
    readonly Picture check = new(Art.Check, 48, 48) { Tint = Theme.Vermilion, Active = false, Margin = (0, 0, 14, 0) };
    readonly HBox head = new(16) { Grow = 1, Padding = (18, 0, 12, 0) };
    object? columnsShown;

    public MultipleScrollOption()
    {
        Skin = Skins.Glimmer;
        head.Add(NameLable, check);
        Add(new HBox { head, strip });
        Watch(() => check.Active = IsSelected);
    }

    public Text NameLable { get; } = new("", 38) { Grow = 1, Wrap = false, ShrinkToFit = true };

    public IEnumerable<Text> Cells => strip.Children.Cast<Text>();

    public bool IsMarked => check.Active;

    /// <summary>Asked every frame, so that a row shows the mark without being bound again.</summary>
    protected virtual bool IsSelected => false;

    internal void MSV_ChangePage<T>(IReadOnlyList<SortItem<T>> columns, T subject)
    {
        if (columnsShown != columns) MakeCells(columns.Select(column => column.Width));
        columnsShown = columns;
        foreach (var (column, cell) in columns.Zip(Cells))
        {
            cell.Color = Theme.Ink;
            cell.Links = null;
            column.SetValue(subject, cell);
        }
    }

    /// <summary>Puts a portrait or an icon before the name.</summary>
    protected TNode Lead<TNode>(TNode picture) where TNode : Node => head.Insert(0, picture);

    protected void Bind(int index, string name, Action clicked)
    {
        Background = index % 2 == 1 ? Theme.Stripe : Color.Clear;
        NameLable.Value = name;
        Clicked = clicked;
        check.Active = IsSelected;
    }

    protected override void Draw(ICanvas canvas)
    {
        if (IsMarked) canvas.DrawBox(LocalBounds.Inset(2), Theme.Ochre.WithAlpha(0.2f), 4, Theme.Vermilion, 2.5f);
        base.Draw(canvas);
    }

    void MakeCells(IEnumerable<float> shares)
    {
        head.Width = HeadWidth;
        head.Grow = 0;
        strip.Active = true;
        strip.DestroyChildren();
        strip.Add(shares.Select(share => new Text("", 36) { Grow = share, Align = Align.Center, Wrap = false, ShrinkToFit = true }));
    }
}
