namespace Fenggu.Game;

/// <summary>Marks any number of the player's companions, or none.</summary>
public abstract class RollCallWindow : Window
{
    readonly WuJiangScrollView WuJiangScroll = new();
    List<M_S_WuJiang> _WuJiangs = [];

    protected RollCallWindow(string whenEmpty) : base(Wide)
    {
        WuJiangScroll.ScrollView.EmptyText = whenEmpty;
        Body.Add(Prompt, WuJiangScroll);
        Buttons.Add(("确定", Confirm), ("取消", Close));
    }

    protected Text Prompt { get; } = new("", 44) { Align = Align.Center };

    /// <summary>In table order, however the list is sorted.</summary>
    protected List<M_S_WuJiang> Chosen => _WuJiangs.FindAll(person => person.f_isselected);

    public virtual void SelectWuJiang(M_S_WuJiang person) => person.f_isselected = !person.f_isselected;

    public abstract void Confirm();

    protected void InitWuJiang(List<M_S_WuJiang> persons, params string[] columns)
    {
        _WuJiangs = persons;
        Unmark();
        WuJiangScroll.Init([.. persons], (index, person, row) => row.init(person, index, SelectWuJiang));
        WuJiangScroll.AddItems(columns);
        WuJiangScroll.ShowScrollView();
        WuJiangScroll.FitRows(most: 8);
    }

    protected override void OnDestroy() => Unmark();

    void Unmark() => _WuJiangs.ForEach(person => person.f_isselected = false);
}
