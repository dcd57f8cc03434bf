namespace Fenggu.Game;

/// <summary>Marks generals for a post or an order. Unlike a chooser it opens with marks set, and nobody is an answer too.</summary>
public class OfficerPicker : Window
{
    readonly Text heading = new("", 44, Theme.Oxblood), remark = new("", Theme.Small, Theme.Faded) { Active = false };
    List<M_S_WuJiang> _WuJiangs = [];
    Action<List<M_S_WuJiang>>? confirmed;

    public OfficerPicker() : base(2300)
    {
        Body.Add(heading, remark, wuJiangScrollView);
        Buttons.Add(("确定", Confirm), ("取消", Close));
    }

    public WuJiangScrollView wuJiangScrollView { get; } = new();

    /// <summary>With one, a click moves the mark.</summary>
    public int Most { get; set; } = 1;

    /// <summary>What is asked, given how many are marked.</summary>
    public Func<int, string> Heading { get; set; } = _ => "";

    public string Remark
    {
        set
        {
            remark.Value = value;
            remark.Active = value != "";
        }
    }

    /// <summary>The others are listed, and can't be marked.</summary>
    public Func<M_S_WuJiang, bool>? IsEligible { get; init; }

    protected string WhenEmpty { get; set; } = "并无合适的人选";

    /// <summary>In the order in which they were handed in, however the list is sorted.</summary>
    protected List<M_S_WuJiang> Marked => _WuJiangs.FindAll(person => person.f_isselected);

    public void Ask(List<M_S_WuJiang> persons, Func<M_S_WuJiang, bool> isMarked, string[] pages, Action<List<M_S_WuJiang>> confirmed)
    {
        _WuJiangs = persons;
        this.confirmed = confirmed;
        foreach (var person in persons) person.f_isselected = isMarked(person);
        wuJiangScrollView.ScrollView.EmptyText = WhenEmpty;
        wuJiangScrollView.Offer([.. persons], SelectWuJiang, IsEligible);
        wuJiangScrollView.ShowPages(pages);
        wuJiangScrollView.FitRows(most: remark.Active ? 7 : 8);
    }

    public override void Refresh() => heading.Value = Heading(Marked.Count);

    public virtual void SelectWuJiang(M_S_WuJiang wuJiang)
    {
        if (!wuJiang.f_isselected && Most == 1) Unmark();
        if (!wuJiang.f_isselected && Marked.Count >= Most) GameResult.Say("人数已满");
        else wuJiang.f_isselected = !wuJiang.f_isselected;
        Refresh();
    }

    public virtual void Confirm()
    {
        var answer = Marked;
        Close();
        confirmed?.Invoke(answer);
    }

    protected override void OnDestroy() => Unmark();

    void Unmark() => _WuJiangs.ForEach(person => person.f_isselected = false);
}
