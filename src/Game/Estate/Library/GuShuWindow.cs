namespace Fenggu.Game;

/// <summary>Begins the annotation of an ancient book, for brush, ink and paper.</summary>
public sealed class GuShuWindow : Window
{
    M_S_GuShu? book;

    public GuShuWindow() : base(Medium) => Title = "集注古书";

    public static int GetCaiLiao() => CangKu.GetCaiLiaoQty(Annotation.Stationery);

    public void Init(M_S_GuShu guShu)
    {
        book = guShu;
        var cost = $"-{book.f_cost}".Colored(GetCaiLiao() < book.f_cost ? Theme.Vermilion : Theme.Ink);
        var time = new Field("耗时", $"{book.f_maxday}天" + "　其间不误他事".Colored(Theme.Faded));
        Body.Add(new BookSheet(book, time, new Field(Annotation.Stationery, cost + $"　现有 {GetCaiLiao()}".Colored(Theme.Faded))));
        Buttons.Add("开始集注", OnClick).Enabled = Annotation.CanStart(book);
        Buttons.Add("取消", Close);
    }

    public void OnClick()
    {
        if (!Annotation.CanStart(book!)) return;
        Annotation.Start(book!);
        WanJuanLouPage.ReadGuShu();
        Close();
        DB.Save();
    }
}
