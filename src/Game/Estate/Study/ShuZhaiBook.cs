namespace Fenggu.Game;

/// <summary>A book on the study's shelf. What it has nothing left to teach of is written faintly.</summary>
public sealed class ShuZhaiBook : ShelfCard
{
    public void init(M_S_LessonII book, bool canRead)
    {
        var contents = book.Subjects().Select(subject =>
            subject.In(ZhuJue.NengLi) < book.f_limit ? subject.f_showname : subject.f_showname.Colored(Color.Bytes(150, 140, 125)));
        IsReady = canRead;
        Icon.Show(book.IconSprite(), book.f_rare, quantity: book.f_qty);
        Describe(book.f_lessonname, book.f_rare, $"{book.f_type}类，共{book.f_juanshu}卷", "内容：" + contents.Join(","));
        ShowState(canRead ? $"{book.f_day}天" : $"{(int)book.f_rare + 1}级书斋解锁", isLocked: !canRead);
        Clicked = () => GameWindow.ShowShuZhaiPrepareWindow().Init(book, canRead);
    }
}
