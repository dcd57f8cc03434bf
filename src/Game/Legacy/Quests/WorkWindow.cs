namespace Fenggu.Game;

/// <summary>Picks the party for a piece of work. As many able people as it allows are picked from the start.</summary>
[Unopened(typeof(WorkQuest<>))]
public sealed class WorkWindow : Window
{
    const int Slots = 6;

    readonly Field timeLabel = new("所需时间"), tiliLabel = new("每人体力"), peopleLabel = new("参与人数");
    readonly WorkNPC[] NPCs;
    readonly GameButton zhixingButton;
    List<M_S_WuJiang> npcs = [];
    M_G_Work _Work = null!;

    public WorkWindow() : base(Wide)
    {
        NPCs = [.. Enumerable.Range(0, Slots).Select(index => new WorkNPC(SelectWorker, index))];
        var cards = new HBox(Theme.Gap) { Justify = Align.Center, Children = { NPCs } };
        Body.Add(new Well { new Grid(3, Theme.Gap) { timeLabel, tiliLabel, peopleLabel } }, cards);
        zhixingButton = Buttons.Add("执行", zhixing);
        Buttons.Add("取消", close);
    }

    /// <summary>Gets everybody who was on offer; those who are picked have `f_isselected` set.</summary>
    public Action<List<M_S_WuJiang>>? ZhiXingAction { get; set; }

    /// <summary>The player, then his companions.</summary>
    public static List<M_S_WuJiang> Company =>
        [ZhuJue.I, .. M_S_WuJiang.FindEntities(person => person.f_isteammate && !person.f_isdead && !person.IsPlayer())];

    /// <summary>Those for whom there is a card. Any others are left as they are.</summary>
    List<M_S_WuJiang> Shown => [.. npcs.Take(Slots)];

    int Picked => Shown.Count(person => person.f_isselected);

    public void init(M_G_Work work)
    {
        _Work = work;
        Title = work.f_name;
        timeLabel.Value = $"{work.f_time}日";
        tiliLabel.Value = $"{work.f_tili}";
        npcs = Company;
        Shown.ForEach(person => person.f_isselected = false);
        foreach (var worker in Shown.Where(IsFit).Take(work.f_maxpeople)) worker.f_isselected = true;
        Refresh();
    }

    public override void Refresh()
    {
        foreach (var slot in NPCs) slot.Active = slot.Index < npcs.Count;
        foreach (var (slot, person) in NPCs.Zip(npcs))
        {
            slot.init(person, _Work.f_nenglistring, _Work.f_nengli);
            slot.SetEnabled(IsFit(person));
            slot.SetSelected(person.f_isselected);
        }
        peopleLabel.Value = $"{Picked} / {_Work.f_maxpeople}";
        zhixingButton.interactable = Picked > 0;
    }

    public void SelectWorker(int index)
    {
        var person = npcs[index];
        if (!person.f_isselected && Picked >= _Work.f_maxpeople) GameResult.Say("人数已满");
        else person.f_isselected = !person.f_isselected;
        Refresh();
    }

    public void zhixing()
    {
        Close();
        if (_Work.f_time < 1 || !Readiness.IsOutOfDays()) ZhiXingAction?.Invoke(npcs);
    }

    public void close() => Close();

    bool IsFit(M_S_WuJiang person) => person.f_tili >= _Work.f_tili;
}
