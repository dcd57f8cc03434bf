namespace Fenggu.Game;

/// <summary>万卷楼: the ancient books to choose from, or the one that is being annotated.</summary>
[Help("万卷楼")]
public sealed class WanJuanLouPage : FacilityPage
{
    readonly ScrollViewContentVertical<GuShuOption> ScrollViewContent = new(rowHeight: 248) { Columns = 3, Padding = 8 };
    readonly Well desk = new(40) { Grow = 1, Justify = Align.Center, Padding = (140, 40) };
    readonly YardPicture picture = new() { Grow = 1 };
    readonly Text stock = new("", 40, Theme.Cream);

    public WanJuanLouPage()
    {
        var ink = new HBox(16) { new ItemIcon(96).Show(M_G_CaiLiao.Require(Annotation.Stationery)), stock.Grown() };
        var advice = new Text("笔墨可遣门客采办，体察民情时也常有所得。", Theme.Small, Theme.Gold);
        var side = new Lacquer(18) { picture, ink, advice }.Sized(width: 560).Padded(36);
        Body.Add(new HBox(Theme.Gap) { Align = Align.Stretch, Grow = 1, Children = { side, ScrollViewContent, desk } });
    }

    public static WanJuanLouPage? instance => GamePage.Current as WanJuanLouPage;

    protected override M_S_FuDiSheShi Facility => Annotation.Tower;

    protected override SE? BackSound => SE.Click;

    public static void ReadGuShu() => instance?.Refresh();

    public override void Refresh()
    {
        base.Refresh();
        picture.Show(Facility);
        stock.Value = $"{Annotation.Stationery} ×{GuShuWindow.GetCaiLiao()}";
        ScrollViewContent.Active = Annotation.Book == null;
        desk.Active = Annotation.Book != null;
        var books = M_S_GuShu.All.OrderBy(book => !book.f_iscanread).ToList();
        if (Annotation.Book is { } open) ShowReadingTab(open);
        else ScrollViewContent.init(books.Count, (index, row) => row.init(books[index]), keepOffset: true);
    }

    public void ShowReadingTab(M_S_GuShu book)
    {
        var left = Annotation.DaysLeft(book);
        var TimeBar = new StatBar("尚需", color: Theme.Ochre);
        TimeBar.Show(left, book.f_maxday, left > 0 ? $"{left}天" : "已完成".Colored(Difficult.简单.GetColor()));
        var button = left > 0 ? new GameButton("放弃", GiveUp) : GameButton.Primary("领取", GetItem);
        desk.DestroyChildren();
        desk.Add(new BookSheet(book, TimeBar), button.Aligned(Align.Center));
    }

    public void GiveUp() => Question.YesOrNo("放弃集解", "确定要放弃注解此书吗？", GiveUpFinish);

    public void GiveUpFinish()
    {
        Annotation.Stop();
        Refresh();
        DB.Save();
    }

    public void GetItem()
    {
        if (Annotation.Collect() is not { } work) return;
        Windfall.Show(work);
        Refresh();
        DB.Save();
    }

    protected override void OnGrown(M_G_FuDiSheShiLv level) => Annotation.Unlock(level);
}
