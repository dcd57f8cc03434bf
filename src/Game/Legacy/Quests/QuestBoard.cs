namespace Fenggu.Game;

/// <summary>The quests on offer, and beside them the one that is chosen, with those who would go.</summary>
sealed class QuestBoard : VBox
{
    readonly ScrollViewContentVertical<RenWuOption> renwuscroll = new(rowHeight: 110, gap: 8) { EmptyText = "暂无政务" };
    readonly Text renwu_name = new("", Theme.Title, Theme.Oxblood) { Face = FontFace.Brush }, renwu_desc = new();
    readonly Field renwu_reward = new("报酬");
    readonly RenWuNPC[] renWuNPCs = [new(), new(), new()];
    readonly Well renwu_detailnode;
    readonly Text hint = new("点选一件政务，查看详情", Theme.Body, Theme.Faded) { Anchor = Anchor.Center };
    List<M_S_RenWu> _renWus = [];

    public QuestBoard(Action accept, Action back) : base(Theme.Gap)
    {
        renwu_detailnode = new Well { renwu_name, renwu_desc, renwu_reward, new HBox(Theme.Gap) { renWuNPCs } };
        var list = new VBox { renwuscroll }.Sized(width: 620);
        Add(new HBox(Theme.Gap) { Align = Align.Stretch, Grow = 1, Children = { list, new Stack { renwu_detailnode, hint }.Grown() } });
        Add(new ButtonRow()).Add(("领取任务", accept), ("返回", back));
    }

    public M_S_RenWu? Chosen => _renWus.Find(quest => quest.f_isselect);

    public void Show(List<M_S_RenWu> quests)
    {
        _renWus = quests;
        SelectRenWu(null);
    }

    public void SelectRenWu(M_S_RenWu? renWu)
    {
        foreach (var quest in _renWus) quest.f_isselect = quest == renWu;
        renwuscroll.init(_renWus.Count, (index, row) => row.init(_renWus[index], SelectRenWu), keepOffset: renWu != null);
        renwu_detailnode.Active = renWu != null;
        hint.Active = renWu == null && _renWus.Count > 0;
        if (renWu != null) ShowRenWuDetail(renWu);
    }

    void ShowRenWuDetail(M_S_RenWu renWu)
    {
        renwu_name.Value = renWu.f_renwuname;
        renwu_desc.Value = renWu.f_renwudesc;
        renwu_reward.Value = renWu.f_reward;
        var party = WorkWindow.Company.FindAll(person => person.f_npctype.IsWuJiang());
        foreach (var (place, slot) in renWuNPCs.Index()) slot.init(party.ElementAtOrDefault(place));
    }
}

/// <summary>A quest on the board.</summary>
sealed class RenWuOption : Button
{
    readonly Text namelabel = new() { Wrap = false }, gongxian = new("", Theme.Small, Theme.Jade) { Wrap = false };

    public RenWuOption()
    {
        Padding = (36, 0);
        Add(new HBox { namelabel, new Spacer(), gongxian });
    }

    public void init(M_S_RenWu renWu, Action<M_S_RenWu> choose)
    {
        AccessibleName = renWu.f_renwuname;
        namelabel.Value = renWu.f_renwuname;
        gongxian.Value = renWu.f_reward;
        Skin = renWu.f_isselect ? Skins.ChosenCard : Skins.Card;
        Clicked = () => choose(renWu);
    }
}

/// <summary>A face and a name beside a quest; without a person it takes no room.</summary>
sealed class RenWuNPC : VBox
{
    readonly PortraitFrame TouXiang = new(190);
    readonly Text NameLabel = new("", Theme.Small) { Align = Align.Center, Wrap = false };

    public RenWuNPC() : base(6) => Add(TouXiang, NameLabel);

    public void init(M_S_WuJiang? wuJiang)
    {
        Active = wuJiang != null;
        TouXiang.Path = wuJiang?.TouXiang();
        NameLabel.Value = wuJiang?.FullName() ?? "";
    }
}
