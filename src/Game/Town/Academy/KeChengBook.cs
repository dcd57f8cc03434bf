namespace Fenggu.Game;

/// <summary>课程: a course on the academy's shelf, as its book with the player's level beneath.</summary>
public sealed class KeChengBook : Card
{
    public KeChengBook(LessonDetail course, Action chosen) : base(chosen, gap: 4)
    {
        AccessibleName = course.lessonname;
        Body.Add(
            new Picture(course.Picture, height: 150),
            new Text(course.lessonname, 42) { Align = Align.Center, Wrap = false },
            new StatBar("", course.Level, color: Theme.Azure) { Gap = 8 });
    }
}
