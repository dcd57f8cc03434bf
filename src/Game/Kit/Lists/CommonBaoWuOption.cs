namespace Fenggu.Game;

/// <summary>An item's row. It shows the mark that the window keeps in `f_selected`.</summary>
public sealed class CommonBaoWuOption : MultipleScrollOption
{
    readonly ItemIcon icon;
    M_S_BaoWu? _BaoWu;
    Action<M_S_BaoWu>? _Action;

    public CommonBaoWuOption() => icon = Lead(new ItemIcon(84));

    protected override bool IsSelected => _BaoWu is { f_selected: true };

    public void init(M_S_BaoWu baoWu, int Index, Action<M_S_BaoWu>? action)
    {
        _BaoWu = baoWu;
        _Action = action;
        icon.Show(baoWu.f_baowu);
        Bind(Index, baoWu.f_showname, OnClick);
    }

    public void OnClick() => _Action?.Invoke(_BaoWu!);
}
