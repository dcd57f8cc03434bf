namespace Fenggu.Game;

/// <summary>Before a reading: what the book teaches, what it takes, and in a fine pavilion how many copies are read at once.</summary>
public sealed class ShuZhaiPrepareWindow : Window
{
    readonly CoverPlate cover = new();
    readonly Text description = new("", 36, Theme.Faded), PiLiangText = new() { Wrap = false, MinWidth = 100 };
    readonly Section subjects = new("所授", gap: 6);
    readonly Field experience = new("所得"), day = new("用时"), TiLiText = new("体力");
    readonly AmountSlider PiLiangSlider;
    readonly HBox PiLiangNode;
    readonly GameButton confirmButton;
    M_S_LessonII book = null!;
    int copies = 1;

    public ShuZhaiPrepareWindow() : base(1700)
    {
        Title = "研读书籍";
        PiLiangSlider = new(1, 1, OnValueChange) { Grow = 1 };
        PiLiangNode = new(16) { PiLiangText, PiLiangSlider };
        Body.Add(cover.Beside(new VBox(18) { description, subjects, new Well(6) { PiLiangNode, experience, day, TiLiText } }));
        confirmButton = Buttons.Add("研读", Confirm);
        Buttons.Add("取消", Close);
    }

    public void Init(M_S_LessonII lesson, bool canRead)
    {
        book = lesson;
        cover.Show(book);
        description.Value = book.f_desc;
        subjects.Add(book.Subjects()
            .Select(subject => new SubjectLine(subject.f_showname, subject.In(ZhuJue.NengLi), book.f_limit, "无法研习")));
        confirmButton.Enabled = canRead;
        confirmButton.Caption = canRead ? "研读" : $"{(int)book.f_rare + 1}级书斋解锁";
        PiLiangNode.Active = Bookroom.AllowsBatch && book.f_qty > 1;
        if (!PiLiangNode.Active) return;
        PiLiangSlider.SetRange(1, book.f_qty);
        PiLiangSlider.Value = Bookroom.SuggestedCopies(book);
    }

    public override void Refresh()
    {
        PiLiangText.Value = $"{copies}本";
        experience.Value =
            $"{book.f_type}经验 <color=#009319>+{Reading.GetMainExpUp(book.f_rare, ZhuJue.I.Rating(book.f_type), copies)}</color>";
        day.Value = DayWords.Taking(book.f_day * copies);
        var effort = Toil.Stamina(book.f_day * copies);
        TiLiText.Value = $"{effort}（当前体力 {ZhuJue.f_tili.Colored(Ink.Price)}）{StaminaWords.Warning(ZhuJue.f_tili - effort)}";
    }

    public void OnValueChange(int value)
    {
        copies = Math.Min(value, Bookroom.CopiesFor(book, ZhuJue.f_tili));
        if (copies < value)
        {
            PiLiangSlider.Value = copies;
            GameResult.Say("体力不足");
        }
        Refresh();
    }

    public void Confirm()
    {
        Close();
        if (!Readiness.MayAct()) return;
        if (Bookroom.AllowsTeacher && book.HasUpAttr()) GameWindow.ShowShuZhaiTeacherWindow().init(book, copies);
        else GameWindow.ShowShuZhaiDuShuWindow().init(book, null, copies);
    }
}
