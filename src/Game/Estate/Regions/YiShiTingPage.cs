namespace Fenggu.Game;

/// <summary>The council hall's page of the regions: where its people are sent, what they did there and what they brought back.</summary>
[Help("议事厅")]
public sealed class YiShiTingPage : FacilityPage
{
    readonly Grid regions = new(3, 14) { Width = 1480 };
    readonly ScrollViewContentVertical<RecordLine> JiYaoScroll = new(rowHeight: 124) { EmptyText = "尚无纪要" };
    readonly Text advice = new("", Theme.Small, Theme.Faded);
    readonly ScrollViewContentVertical<YiShiTingShouHuoOption> ShouHuoScroll =
        new(rowHeight: 184) { Columns = 5, Grow = 0, Height = 200, EmptyText = "尚无收获" };
    readonly GameButton KuCangButton;

    public YiShiTingPage()
    {
        KuCangButton = GameButton.Small("收入库藏", ShouRuKuCang, Skins.Red).With(button => button.Silent = true);
        var harvest = new Section("收获") { ShouHuoScroll }.With(section => section.Head.Add(KuCangButton));
        var reports = new VBox(16) { new Section("纪要") { JiYaoScroll, advice }.Grown(), harvest };
        Body.Add(new HBox(32) { Align = Align.Stretch, Grow = 1, Children = { regions, reports.Grown() } });
    }

    protected override M_S_FuDiSheShi Facility => RegionSurvey.Office;

    protected override SE? BackSound => SE.Click;

    public void PaiQian(Zhou zhou)
    {
        if (Readiness.IsOutOfDays()) return;
        RegionSurvey.Dispatch(zhou);
        DB.Save();
        Refresh();
    }

    public void ShouRuKuCang()
    {
        RegionSurvey.Store();
        DB.Save();
        Refresh();
    }

    public override void Refresh()
    {
        RegionSurvey.Gather();
        base.Refresh();
        regions.DestroyChildren();
        regions.Add(YiShiTingZhou.All.Select(region => new YiShiTingQuYu(region, PaiQian)));
        ShowChronicle();
        var piles = M_S_LinShiCangKu.All.ToList();
        ShouHuoScroll.init(piles.Count, (index, cell) => cell.Init(piles[index]));
        KuCangButton.Enabled = piles.Count > 0;
    }

    void ShowChronicle()
    {
        advice.Value = RegionSurvey.IsUnderWay
            ? "派去的人正在乡间走访，月底便有回音。".Colored(Theme.Azure)
            : "择一处有我方城池的州，遣人前去，到本季末为止，每月都有物产送回。若另有州可去，便不可接连两次去同一州。";
        var records = RegionSurvey.Chronicle;
        if (records.Count > 0 && records.Count == JiYaoScroll.Count) return;
        JiYaoScroll.init(records.Count, (index, line) => line.Words.Value = records[index].f_record);
        JiYaoScroll.ScrollIntoView(records.Count - 1);
    }

    sealed class RecordLine : Stack
    {
        public RecordLine() => Add(Words);

        public Text Words { get; } = new("", Theme.Small) { ShrinkToFit = true, VerticalAlign = Align.Center, Margin = (24, 0) };
    }
}
