namespace Fenggu.Game;

/// <summary>太学: a teacher's courses. One costs money, days and stamina, and raises one sub-ability.</summary>
public sealed class TaiXueWindow : Window
{
    readonly Speaker Talk = new();
    readonly Tabs subjects;
    readonly Grid shelf = new(3, 20);
    readonly Text DetailName = Lacquer.Caption("尚未选定课程", 52);
    readonly KeChengDetail gain = new();
    readonly Field Cost = Term("束脩"), DayLabel = Term("用时"), stamina = Term("体力"), CurrentGold = Term("现有资金");
    readonly GameButton ConfirmButton;
    LessonDetail? _CurrentLesson;

    public TaiXueWindow() : base(2200)
    {
        Title = "研读课程";
        var tabs = Enum.GetValues<MissionAttr>().Select(kind => TabView.Tab($"{kind}"));
        subjects = new Tabs(tabs, index => onToggle((MissionAttr)index)) { Gap = 8, Padding = (16, 0) };
        var terms = new Well(8) { Cost, DayLabel, stamina, CurrentGold };
        var teacher = new VBox(Theme.Gap) { Talk, new Lacquer { DetailName, gain }.Padded(32).Grown(), terms };
        var courses = new VBox(Theme.Gap) { new VBox { subjects, new Box(Theme.Oxblood) { Height = 4 } }, shelf };
        Body.Add(new HBox(40) { Align = Align.Stretch, Children = { teacher.Sized(width: 640), courses.Grown() } });
        ConfirmButton = Buttons.Add("研读", Confirm);
        AddQuietExit("离开");
    }

    public void init(MissionAttr category, M_S_WuJiang teacher)
    {
        Talk.Show(teacher);
        Talk.Words.Say("请选择想要研读的课程。");
        subjects.SelectQuietly((int)category);
        onToggle(category);
    }

    public override void Refresh()
    {
        CurrentGold.Value = $"{ZhuJue.f_gold}";
        ConfirmButton.Enabled = ZhuJue.f_gold >= _CurrentLesson?.cost;
        DetailName.Value = _CurrentLesson?.lessonname ?? "尚未选定课程";
        gain.Active = _CurrentLesson != null;
        Cost.Value = "—";
        DayLabel.Value = "—";
        stamina.Value = "—";
        if (_CurrentLesson is not { } course) return;
        gain.init(course);
        Cost.Value = ConfirmButton.Enabled ? $"-{course.cost}" : $"-{course.cost} 不足".Colored(Theme.Vermilion);
        DayLabel.Value = $"{course.day}天";
        stamina.Value = StaminaWords.After(course.day);
    }

    public void SelectLesson(M_G_Attribute lesson)
    {
        _CurrentLesson = LessonDetail.Of(lesson);
        Refresh();
    }

    public void Confirm()
    {
        if (_CurrentLesson!.Level >= LessonDetail.Highest)
        {
            GameResult.Say("已达能力上限");
            return;
        }
        Close();
        if (Readiness.MayAct()) _CurrentLesson.Take();
    }

    static Field Term(string label) => new(label, "", labelWidth: 160);

    void onToggle(MissionAttr category)
    {
        var group = new ToggleGroup();
        _CurrentLesson = null;
        shelf.DestroyChildren();
        foreach (var lesson in M_G_Attribute.Subs(category))
            shelf.Add(new KeChengBook(LessonDetail.Of(lesson), () => SelectLesson(lesson)) { Group = group });
        Refresh();
    }
}
