namespace Fenggu.Game;

/// <summary>议事厅: the retainers with their tasks, and the visitors of the year.</summary>
[Help("议事厅")]
public sealed class YiShiTingIIPage : FacilityPage
{
    readonly Grid tasks = new(2, 14) { AlignSelf = Align.Start };
    readonly HBox visitors = new(Theme.Gap) { Justify = Align.Center, Align = Align.Stretch, Grow = 1 };
    readonly YardPicture picture = new() { Grow = 1 };
    readonly Text renshuLabel = new("", 44, Theme.Cream) { Wrap = false }, xianyuLabel = new("", 38, Theme.Gold) { Wrap = false };
    readonly AlertDot goodsWait = new();
    readonly GameButton AutoFenPeiButton, LingQuAllButton;
    readonly ButtonRow everyone = new();
    readonly TabView tabs;

    public YiShiTingIIPage()
    {
        AutoFenPeiButton = GameButton.Primary("自动分配", AutoFenPei);
        LingQuAllButton = GameButton.Primary("全部领取", LingQuAll);
        var roll = new Lacquer(14)
        {
            picture, new HBox(16) { Lacquer.Caption("门客"), renshuLabel, new Spacer(), xianyuLabel },
            new GameButton("招收门客", ZhaoShouMenKe, Skins.Light), AutoFenPeiButton, LingQuAllButton,
        };
        var work = new HBox(Theme.Gap) { Align = Align.Stretch, Children = { roll.Sized(width: 560).Padded(36), tasks.Grown() } };
        everyone.AddPlain("快速接待", JieDaiAll);
        everyone.AddPlain("闭门谢客", XieJueAll);
        var hall = new VBox(20) { visitors, everyone };
        tabs = Body.Add(new TabView(("差事", () => work), ("访客", () => hall)) { Changed = _ => ShowFangKe() });
        tabs.Add(GameButton.Small("体察民情", GamePage.ShowMinQing, Skins.Dark).With(way => way.Add(goodsWait)).Anchored(Anchor.TopRight));
    }

    protected override M_S_FuDiSheShi Facility => Retainers.Hall;

    public static int KongYuRenShu() => Retainers.Idle;

    public static void OpenOnVisitors()
    {
        GamePage.ShowYiShiTing();
        (GamePage.Current as YiShiTingIIPage)?.tabs.Selected = 1;
    }

    public override void Refresh()
    {
        base.Refresh();
        picture.Show(Facility);
        renshuLabel.Value = $"{Retainers.Kept} / {Retainers.Capacity}";
        CountKongYuRenShu();
        tasks.DestroyChildren();
        tasks.Add(Retainers.Tasks.Select(task => new YiShiTingRenWuOption(task, this)));
        LingQuAllButton.Active = Retainers.AreBack;
        AutoFenPeiButton.Active = !Retainers.AreBack;
        goodsWait.Active = RegionSurvey.GoodsWait;
        ShowFangKe();
    }

    public void CountKongYuRenShu() => xianyuLabel.Value = Retainers.Idle < 1 ? "" : $"{Retainers.Idle} 闲余";

    public void ZhaoShouMenKe() => GameWindow.ShowZhaoShouMenKeWindow().init(Facility, ZhaoShouFinish);

    public void ZhaoShouFinish() => Refresh();

    public void LingQuReward(M_S_MenKeRenWu task) => Settle(() => Retainers.Collect([task]));

    public void LingQuAll() => Settle(() => Retainers.Collect(Retainers.Tasks));

    public void AutoFenPei() => Settle(() => YiShiTingManager.AutoFenPei(Retainers.Idle));

    public void ShowFangKe()
    {
        var waiting = Visits.Waiting();
        visitors.DestroyChildren();
        visitors.Add(waiting.Select(visit => new YiShiTingFangKeOption(visit, this)));
        if (waiting.Count == 0) visitors.Add(new Text("门前清静，并无访客。\n每逢岁首，与你相熟的同僚会登门拜访。", 44, Theme.Faded)
        {
            Align = Align.Center, AlignSelf = Align.Center, Grow = 1,
        });
        everyone.Active = waiting.Count > 0;
        tabs.Tabs.Toggles[1].ShowCount("访客", waiting.Count);
    }

    public void JieJianFangKe(M_S_FangKe fangKe) => GameDialogue.StartConversation(new D_FangKe(fangKe, Refresh));

    public void XieJueFangKe(M_S_FangKe fangKe) => Settle(() => Visits.Refuse([fangKe]));

    public void XieJueAll() => AskAboutAll("闭门谢客", "确定要拒绝接见当前的所有访客吗？", () => Visits.Refuse(Visits.Waiting()));

    public void JieDaiAll() =>
        AskAboutAll("快速接待", "要快速接待当前的所有访客吗？\n<size=34>*访客的问题将会自动作答</size>", Visits.ReceiveAll)?.SetButtonType(1);

    /// <summary>Saves a change and shows it.</summary>
    public void Settle(Action? change = null)
    {
        change?.Invoke();
        DB.Save();
        Refresh();
    }

    PanDuanWindow? AskAboutAll(string title, string question, Action yes) =>
        Visits.Waiting().Count == 0 ? null : Question.YesOrNo(title, question, () => Settle(yes));
}
