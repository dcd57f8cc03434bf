namespace Fenggu.Game;

/// <summary>A person's row. It shows the mark that the window keeps in `f_isselected`.</summary>
public sealed class MissionWujiangSelectOption : MultipleScrollOption
{
    M_S_WuJiang? _WuJiang;
    Action<M_S_WuJiang>? _action;

    public MissionWujiangSelectOption() => TouXiang = Lead(new PortraitFrame(80));

    public PortraitFrame TouXiang { get; }

    /// <summary>Off in lists that only show persons and choose none.</summary>
    public bool ShowsSelection { get; set; } = true;

    protected override bool IsSelected => ShowsSelection && _WuJiang is { f_isselected: true };

    public void init(M_S_WuJiang wuJiang, int Index, Action<M_S_WuJiang>? action)
    {
        _WuJiang = wuJiang;
        _action = action;
        TouXiang.Path = wuJiang.TouXiang();
        Bind(Index, wuJiang.FullName(), onClick);
    }

    public void onClick() => _action?.Invoke(_WuJiang!);
}
