namespace Fenggu.Game;

/// <summary>势力, the old page: the player's party, and the governor who hands out quests and takes them in.</summary>
[Unopened(typeof(ShiLiPageOld))]
public sealed class ShiLiPageOld : Page
{
    const int Reward = 100;

    readonly DuiYuanOption[] options = [new(), new(), new()];
    readonly Speaker taishou = new();
    readonly TabView tagsnode = new(("势力", RealmFacts.Faction), ("城池", RealmFacts.Cities), ("同城武将", RealmFacts.Fellows));
    internal readonly QuestBoard renwunode;
    readonly GameButton button_chakanrenwu, button_tijiaorenwu, button_fangqirenwu;

    public ShiLiPageOld()
    {
        Title = "势力";
        renwunode = new QuestBoard(acceptRenwu, renwuBack) { Active = false, Grow = 1 };
        button_chakanrenwu = GameButton.Primary("查看任务", renwuButton);
        button_tijiaorenwu = GameButton.Primary("提交任务", submitRenWu);
        button_fangqirenwu = new GameButton("放弃任务", cancelRenWu);
        var party = new Section("队伍", Theme.Gap) { options }.Sized(width: 760);
        var audience = new HBox(Theme.Gap) { taishou.Grown(), button_chakanrenwu, button_tijiaorenwu, button_fangqirenwu };
        var office = new Section("政务", Theme.Gap) { audience, tagsnode, renwunode };
        Body.Add(new HBox(56) { Align = Align.Stretch, Grow = 1, Children = { party, office.Grown() } });
    }

    static M_S_RenWu? Current => GameQuest.Running.Find(quest => quest.f_type == RenWuType.势力任务);

    public static void Open() => GamePage.Open(new(nameof(ShiLiPageOld), null, pages => pages.showPage(new ShiLiPageOld())));

    public override void Refresh()
    {
        var company = WorkWindow.Company;
        foreach (var (place, option) in options.Index()) option.init(company.ElementAtOrDefault(place));
        var quest = Current;
        taishou.Show(ZhuJue.City?.GetTaiShou());
        taishou.Words.Value = quest == null ? "你当前尚无政务在身，要马上接受任务吗？"
            : $"你当前的任务是{quest.f_renwuname.Colored(Ink.Name)}" + (quest.f_cansubmit ? "...看上去已经顺利完成，辛苦了。" : "，请抓紧时间完成。");
        button_chakanrenwu.Active = quest == null && !renwunode.Active;
        button_tijiaorenwu.Active = quest is { f_cansubmit: true };
        button_fangqirenwu.Active = quest is { f_cansubmit: false };
    }

    public override void Back()
    {
        if (renwunode.Active) renwuBack();
        else base.Back();
    }

    public void renwuButton()
    {
        renwunode.Show(M_S_RenWu.FindEntities(quest => quest is { f_type: RenWuType.势力任务, f_isaccept: false, f_isfinish: false }));
        ShowBoard(true);
    }

    public void acceptRenwu()
    {
        if (renwunode.Chosen is { } quest)
        {
            quest.f_isselect = false;
            GameQuest.AcceptQuest(quest);
            GameResult.Say($"领取任务[{quest.f_renwuname}]");
        }
        renwuBack();
    }

    public void renwuBack()
    {
        tagsnode.Selected = 0;
        ShowBoard(false);
    }

    public void submitRenWu()
    {
        if (Current is not { } quest) return;
        GameQuest.SumbitQuest(quest);
        Merits.Credit(ZhuJue.I, Reward);
        GameResult.Say($"你的功绩 +{Reward}", ResultType.GOOD);
        Refresh();
    }

    public void cancelRenWu() => Question.YesOrNo("放弃任务", "确定要放弃当前任务吗？", () =>
    {
        if (Current is { } quest) GameQuest.CancelQuest(quest);
        Refresh();
    });

    void ShowBoard(bool isShown)
    {
        renwunode.Active = isShown;
        tagsnode.Active = !isShown;
        Refresh();
    }
}
