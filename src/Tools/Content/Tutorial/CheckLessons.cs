namespace Fenggu.Tools;

/// <summary>
/// A step uses only the speakers, events and placeholders that its lesson has, and traps nobody. Whether its target and key are
/// really there is shown by playing it: `LessonTests`.
/// </summary>
sealed class CheckLessons : IContentCheck
{
    const int LongestLine = 64;

    public void Check(ContentBuild build)
    {
        foreach (var row in M_S_Tutor.All)
        {
            var lesson = TutorMethod.GetObject(row)!;
            var steps = M_S_TutorDetail.FindEntities(step => step.f_type == row.f_type);
            foreach (var name in lesson.Events)
                build.Expect(row, steps.Exists(step => step.f_event_name == name), $"has no step with the event 「{name}」");
            foreach (var step in steps)
            {
                CheckNames(build, lesson, step);
                CheckWayOn(build, step);
            }
        }
    }

    static void CheckNames(ContentBuild build, TutorCommon lesson, M_S_TutorDetail step)
    {
        var place = build.PlaceOf(step);
        if (step.f_character != TutorCommon.PlayerRole || step.f_detail_type == TutorDetailType.教程)
            build.Find<M_G_WuJiang>(place, "speaker", step.f_character);
        if (step.f_event_name != "" && !lesson.Events.Contains(step.f_event_name))
            build.Unknown(place, "event", step.f_event_name, lesson.Events);
        foreach (var name in LineMarks.Variables(step.f_dialogue).Except(lesson.Placeholders))
            build.Unknown(place, "placeholder", name, lesson.Placeholders);
        build.Expect(step, LineMarks.PlainLength(step.f_dialogue) <= LongestLine, $"says more than {LongestLine} characters at once");
    }

    static void CheckWayOn(ContentBuild build, M_S_TutorDetail step)
    {
        build.Expect(step, !step.f_next_hold || step.f_key != "", "holds without a key to end the hold");
        build.Expect(step, !step.f_isclick || step.f_has_skip, "asks for a click and can't be skipped");
        build.Expect(step, step.f_detail_type != TutorDetailType.选项 || step.f_event_name != "", "is a menu without an event to fill it");
    }
}
