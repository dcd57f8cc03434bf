namespace Fenggu.Game;

/// <summary>One volume, written on bamboo slips: what it treats of, and the choice of what to study.</summary>
public sealed class BookLeaf : VBox
{
    const int Slips = 20;
    const float TurnSeconds = 0.5f;
    static readonly Color Pale = Color.Rgb(0xF0E2B8), Deep = Color.Rgb(0xE4D09C), Edge = Color.Rgb(0xD3BA84), Cord = Color.Rgb(0x8A5A2B);

    readonly HBox choices = new(Theme.Gap) { Justify = Align.Center };

    public BookLeaf(Reading reading, Action<M_G_Attribute?> chosen) : base(gap: 18)
    {
        Padding = (90, 60);
        Justify = Align.Center;
        var volume =
            new Text("卷之" + (reading.Volume + 1).GetChnNumber(), 80, Theme.Oxblood) { Face = FontFace.Brush, Align = Align.Center };
        var names = reading.Offered.Select(subject => $"<b>{subject.f_showname}</b>".Colored(Ink.Name)).Join("、");
        Add(volume);
        foreach (var subject in reading.Offered)
        {
            Add(new SubjectLine($"<b>{subject.f_showname}</b>", reading.ValueOf(subject), reading.Book.f_limit, "无法研读", "。"));
            if (!reading.CanStudy(subject)) continue;
            choices.Add(new ShuZhaiDuShuOption(subject, subject == reading.TeachersPick ? reading.Teacher : null, () => chosen(subject)));
        }
        choices.Add(ShuZhaiDuShuOption.skip(() => chosen(null)));
        foreach (var (index, choice) in choices.Children.OfType<Button>().Index()) choice.Shortcut = Key.Digit1 + index;
        Add(new Text($"该卷包含了{names}等方面的内容，要研读哪一项呢？", 38) { Align = Align.Center }, choices);
    }

    public void FlyOff()
    {
        foreach (var choice in choices.Children.OfType<Button>()) choice.Enabled = false;
        RotateTo(-15, TurnSeconds);
        FadeTo(0, TurnSeconds);
        MoveTo(new(-2000, -400), TurnSeconds).Then(Destroy);
    }

    protected override void Draw(ICanvas canvas)
    {
        var width = Size.X / Slips;
        for (var slip = 0; slip < Slips; slip++)
        {
            var unevenness = slip * 7 % 5;
            var box = new Rect(slip * width, unevenness * 2, width, Size.Y - 8);
            canvas.DrawBox(box, Color.Lerp(Pale, Deep, unevenness / 4f), 10, Edge, 1.5f);
            foreach (var y in (float[])[36, Size.Y - 40]) canvas.DrawBox(new(box.X + 1, y, width - 2, 7), Cord, 3.5f);
        }
    }
}
