namespace Fenggu.Game;

/// <summary>读书: a book is read volume by volume, with a choice and a little luck in each; at the end stands what was gained.</summary>
public sealed class ShuZhaiDuShuWindow : Window
{
    readonly CoverPlate cover = new();
    readonly Stack desk = new() { Height = 860 };
    Reading reading = null!;
    BookLeaf? leaf;

    public ShuZhaiDuShuWindow() : base(Wide)
    {
        CanGoBack = false;
        Body.Add(cover.Beside(desk));
    }

    public void init(M_S_LessonII lesson, M_S_WuJiang? teacher, int value)
    {
        reading = new(lesson, teacher, value);
        Title = lesson.f_lessonname;
        cover.Show(lesson);
        if (teacher != null)
            cover.Add(new PortraitFrame(200, path: teacher.TouXiang()) { AlignSelf = Align.Center, Margin = (0, 28, 0, 0) },
                new Text($"{teacher.FullName()}在旁指点", Theme.Small, Theme.Gold) { Align = Align.Center });
        ShowPage();
    }

    public void ShowPage()
    {
        leaf?.FlyOff();
        if (reading.Result is { } result) ShowResult(result);
        else leaf = desk.Insert(0, new BookLeaf(reading, SelectOption));
    }

    /// <param name="subject">None to skip the volume.</param>
    public void SelectOption(M_G_Attribute? subject)
    {
        if (subject == null)
        {
            reading.Turn();
            ShowPage();
        }
        else if (subject != reading.TeachersPick) Learn(subject);
        else GameDialogue.StartConversation(new D_ZhiDao(reading.Teacher!, subject.f_showname, () => Learn(subject)));
    }

    public void Learn(M_G_Attribute subject)
    {
        var (insight, gain) = reading.Learn(subject);
        var (title, figure) = insight switch
        {
            Insight.一窍不通 => ("<color=#890D0D>一窍不通！</color>", Color.Rgb(0x6A6A6A)),
            Insight.略有所得 => ("略有所得！", Ink.Name),
            _ => ($"<color=#009319>{insight}！</color>", Ink.Name),
        };
        if (insight != Insight.一窍不通) (insight == Insight.略有所得 ? SE.OK1 : SE.OK2).Play();
        GameResult.ShowResult(title, $"\n{subject.f_showname} {$"<b>+{gain}</b>".Colored(figure)}", ShowPage);
    }

    public override void Close()
    {
        base.Close();
        Toil.Show(Toil.TimePasses, () =>
        {
            Readiness.AnnounceIllness();
            ShuZhaiPage.UpdateShuJi();
        });
    }

    void ShowResult(RatingGain result)
    {
        var subjects = new Section("各项长进");
        foreach (var subject in reading.Book.Subjects())
            subjects.Add(new ShuZhaiDuShuResult(subject.f_showname, reading.ValueOf(subject), reading.GainIn(subject)));
        desk.Insert(0, new VBox(32) { Justify = Align.Center, Children = { new GrowthPlate(result), subjects } });
        desk.Height = 760;
        Buttons.Add("合卷", Close);
        CanGoBack = true;
    }
}
