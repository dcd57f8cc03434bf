namespace Fenggu.Game;

/// <summary>Chooses the friend who is to help with a book, or none.</summary>
public sealed class ShuZhaiTeacherWindow : Window
{
    const string Helps = "指点";

    readonly WuJiangScrollView WuJiangScroll = new();
    M_S_LessonII book = null!;
    int copies;

    public ShuZhaiTeacherWindow() : base(2300, Tall)
    {
        Title = "请人指点";
        Body.Add(new Text("点选一位好友同坐兰亭。此人造诣越深，指点的卷数越多；经他点拨之处，必有所悟。", 38) { Align = Align.Center }, WuJiangScroll);
        Buttons.Add(("独自研读", Confirm), ("取消", Close));
    }

    public void init(M_S_LessonII lesson, int value)
    {
        book = lesson;
        copies = value;
        InitWuJiang();
    }

    public void InitWuJiang()
    {
        var teachers = Bookroom.Teachers;
        teachers.ForEach(teacher => teacher.f_isselected = false);
        WuJiangScroll.ScrollView.EmptyText = $"本势力中尚无亲密达到{Closeness.Friend}的好友";
        WuJiangScroll.Init(teachers, (index, person, row) => row.init(person, index, SelectWuJiang));
        WuJiangScroll.SetColumn(Helps, person => Bookroom.VolumesTaught(person, book), person =>
            $"{Bookroom.VolumesTaught(person, book)}卷");
        WuJiangScroll.AddItems([Helps, $"{book.f_type}", "评价", "亲密", .. book.Subjects().Select(subject => subject.f_showname)]);
        WuJiangScroll.ShowScrollView();
    }

    public void SelectWuJiang(M_S_WuJiang? teacher)
    {
        Close();
        GameWindow.ShowShuZhaiDuShuWindow().init(book, teacher, copies);
    }

    public void Confirm() => SelectWuJiang(null);
}
