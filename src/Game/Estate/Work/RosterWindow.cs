namespace Fenggu.Game;

/// <summary>A list in which generals are ticked, up to a number. Only the ticks of those who are listed count.</summary>
public abstract class RosterWindow : Window
{
    List<M_S_WuJiang> candidates = [];
    int most;

    protected RosterWindow(float width) : base(width, Tall)
    {
        Body.Add(Heading, List);
        ConfirmButton = Buttons.Add("确定", Confirm);
        Buttons.Add("取消", Close);
    }

    protected Text Heading { get; } = new("", 44) { Align = Align.Center };

    protected WuJiangScrollView List { get; } = new();

    protected GameButton ConfirmButton { get; }

    protected int Ticked => candidates.Count(person => person.f_isselected);

    public void SelectWuJiang(M_S_WuJiang wuJiang)
    {
        if (!wuJiang.f_isselected && Ticked >= most) GameResult.Say("人数已满");
        else wuJiang.f_isselected = !wuJiang.f_isselected;
        Refresh();
    }

    public abstract void Confirm();

    protected void Offer(List<M_S_WuJiang> persons, int places, IEnumerable<string> columns)
    {
        candidates = persons;
        most = places;
        List.Init(persons, (index, person, row) => row.init(person, index, SelectWuJiang));
        List.AddItems(columns);
        List.ShowScrollView();
    }
}
