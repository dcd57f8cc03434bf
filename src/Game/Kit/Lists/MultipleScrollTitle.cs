namespace Fenggu.Game;

/// <summary>The caption of a column, with the arrow of the sort.</summary>
public sealed class MultipleScrollTitle : Button
{
    readonly Picture arrow = new(Art.Arrow, 20, 20) { Tint = Theme.Gold, Anchor = Anchor.Bottom, Position = new(0, -1) };
    readonly int _Index;
    readonly Action<MultipleSort> sortClick;
    SortUpDown _UpDown = SortUpDown.No;

    public MultipleScrollTitle(string caption, float share, int index, Action<MultipleSort> sortClick)
    {
        _Index = index;
        this.sortClick = sortClick;
        Caption = caption;
        Grow = share;
        Skin = Skins.Glimmer;
        Clicked = OnClick;
        Label.FontSize = Theme.Small;
        Add(arrow);
        MSV_SetArrow(new(index, SortUpDown.No));
    }

    /// <summary>Downwards first, then up and down in turn.</summary>
    public void OnClick() => sortClick(new(_Index, _UpDown == SortUpDown.Down ? SortUpDown.Up : SortUpDown.Down));

    /// <summary>Every title hears the key; only that of its column shows the arrow.</summary>
    public void MSV_SetArrow(MultipleSort key)
    {
        if (key.index == _Index) _UpDown = key.type;
        arrow.Active = key.index == _Index && key.type != SortUpDown.No;
        arrow.Rotation = _UpDown == SortUpDown.Down ? 180 : 0;
        Label.Color = arrow.Active ? Theme.Gold : Theme.Cream;
    }
}
