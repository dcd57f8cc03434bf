namespace Fenggu.Game;

/// <summary>What a course brings: the ability, where the player stands, and the gain to hope for. For a dark ground.</summary>
public sealed class KeChengDetail : HBox
{
    static readonly Color Gain = Color.Bytes(13, 255, 0), NoGain = Color.Bytes(200, 200, 200);

    readonly Text NameLabel = new("", Theme.Body, Theme.Cream) { Wrap = false };
    readonly Text AttrLabel = new("", Theme.Body, Theme.Cream) { Wrap = false, Grow = 1 };
    readonly Text AddLabel = new() { Wrap = false };

    public KeChengDetail() : base(gap: 12) => Add(NameLabel, AttrLabel, AddLabel);

    public void init(LessonDetail course) => Show(course.Subject, course.limit, course.add);

    /// <summary>One entry of a course of the older table, which nothing offers.</summary>
    public void init(M_S_Lesson lesson, int Index)
    {
        Active = Index < lesson.f_attr_names.Count;
        if (!Active) return;
        var gain = (lesson.f_attr_mins[Index], lesson.f_attr_maxs[Index]);
        Show(M_G_Attribute.Require(lesson.f_attr_names[Index]), lesson.f_attr_limit[Index], gain);
    }

    void Show(M_G_Attribute subject, int limit, (int Min, int Max) gain)
    {
        var level = ZhuJue.I.Ability(subject);
        NameLabel.Value = $"【{subject.f_showname}】";
        AttrLabel.Value = $"{level}/{limit}";
        (AddLabel.Value, AddLabel.Color) =
            level >= limit ? ("+ 0", NoGain) : (gain.Min == gain.Max ? $"+ {gain.Min}" : $"+ {gain.Min}~{gain.Max}", Gain);
    }
}
