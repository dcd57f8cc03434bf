namespace Fenggu.Game;

/// <summary>Who goes along: one colleague or none on a middle mission, exactly as many as it asks for on an upper one.</summary>
public sealed class MissionWuJiangSelectWindow : Window
{
    readonly WuJiangScrollView WuJiangScroll = new();
    readonly Text advice = new("", Theme.Small, Theme.Faded) { Align = Align.Center };
    readonly GameButton confirmButton;
    List<M_S_WuJiang> candidates = [];
    M_S_MissionII _mission = null!;

    public MissionWuJiangSelectWindow() : base(Wide, Tall)
    {
        Body.Add(WuJiangScroll, advice);
        confirmButton = Buttons.Add("确定", Confirm);
        Buttons.Add("取消", Close);
    }

    /// <summary>Whether the party is complete.</summary>
    public bool CanConfirm => IsOptional || Chosen.Count == Needed;

    bool IsOptional => _mission.f_mission.f_level == MissionLevel.中级;

    int Needed => _mission.f_mission.f_duiyouqty;

    List<M_S_WuJiang> Chosen => candidates.FindAll(person => person.f_isselected);

    public void init(M_S_MissionII mission)
    {
        _mission = mission;
        MissionCompanions.Release(mission);
        InitWuJiang();
    }

    public void InitWuJiang()
    {
        candidates = MissionCompanions.Available();
        Unmark();
        WuJiangScroll.ScrollView.EmptyText = "眼下没有可以同行的同僚";
        WuJiangScroll.Init(candidates, (index, person, row) => row.init(person, index, SelectWuJiang));
        WuJiangScroll.AddItems("部曲", "士气", "军事", "内政", "谋略", "文才", "武艺");
        WuJiangScroll.ShowScrollView();
    }

    public override void Refresh()
    {
        Title = IsOptional ? "选择1名同僚协力执行任务" : $"选择{Needed}名同僚进行任务({Chosen.Count}/{Needed})";
        confirmButton.Enabled = CanConfirm;
        advice.Value = (IsOptional && Chosen.Count == 0 ? "未点选同僚，便是独自前往。".Colored(Theme.Vermilion) : "")
            + "同僚能助你应对难关、代你单挑舌战，遇战事则率本部相随；每人一年只助一回。";
    }

    public void SelectWuJiang(M_S_WuJiang person)
    {
        var joins = !person.f_isselected;
        if (IsOptional) Unmark();
        if (joins && !IsOptional && Chosen.Count >= Needed) GameResult.Say("人数已满");
        else person.f_isselected = joins;
        Refresh();
    }

    public void Confirm()
    {
        var party = Chosen;
        Close();
        MissionCompanions.SetOut(_mission, party);
    }

    protected override bool IsWeighty => true;

    protected override void OnDestroy() => Unmark();

    void Unmark() => candidates.ForEach(person => person.f_isselected = false);
}
