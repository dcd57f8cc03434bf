namespace Fenggu.Game;

/// <summary>课程: a course on the academy's shelf, as its book with the player's level beneath.</summary>
public sealed class KeChengBook : Card
{
    /// <summary>In the order of <see cref="MissionAttr"/>.</summary>
    static readonly string[] Bindings = ["junshi", "neizheng", "moulue", "wencai", "wuyi"];

    public KeChengBook(LessonDetail course, Action chosen) : this(course.lessonname, course.Cover, chosen) =>
        Body.Add(new StatBar("", course.Level, color: Theme.Azure) { Gap = 8 });

    /// <summary>A course of the older table, which nothing offers. Its book is grey until it can be learnt.</summary>
    public KeChengBook(M_S_Lesson lesson, Action chosen)
        : this(lesson.f_lessonname, lesson.f_canlearn ? Bindings[(int)lesson.f_type] : "disable", chosen) { }

    KeChengBook(string title, string cover, Action chosen) : base(chosen, gap: 4)
    {
        AccessibleName = title;
        var book = new Picture(PictureFolder.Courses.PathOf("study_" + cover), height: 150);
        Body.Add(book, new Text(title, 42) { Align = Align.Center, Wrap = false });
    }
}
