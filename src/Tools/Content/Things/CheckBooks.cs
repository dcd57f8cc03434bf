namespace Fenggu.Tools;

/// <summary>Study books cover every grade and subject and can be read; ancient books can be unlocked and yield something.</summary>
sealed class CheckBooks : IContentCheck
{
    public void Check(ContentBuild build)
    {
        build.ExpectDistinctNames<M_S_LessonII>();
        build.ExpectSome<M_S_LessonII>("the first lesson's 下品 book 兵道", book => book is { f_name: "兵道", f_rare: Rare.下品 });
        foreach (var grade in Enum.GetValues<Rare>())
        {
            foreach (var subject in Enum.GetValues<MissionAttr>())
                build.ExpectSome<M_S_LessonII>($"a {grade} book on {subject}", book => book.f_rare == grade && book.f_type == subject);
        }
        foreach (var book in M_S_LessonII.All) CheckStudyBook(build, book);
        foreach (var course in M_S_Lesson.All) CheckCourse(build, course);
        CheckAncientBooks(build);
    }

    static void CheckStudyBook(ContentBuild build, M_S_LessonII book)
    {
        build.Expect(book, book.f_day >= 2, "must take two days or more, or reading it costs no stamina");
        build.Expect(book, book.f_juanshu is >= 1 and <= 10, "must have one to ten volumes");
        build.Expect(book, book is { f_limit: > 0, f_cost: > 0, f_lessonname: not "" }, "needs a lessonname, a limit and a cost");
        build.Expect(book, AreSubAbilities(book.f_attrs, book.f_type), $"must teach sub-abilities of {book.f_type}");
    }

    static void CheckCourse(ContentBuild build, M_S_Lesson course)
    {
        List<int>[] figures = [course.f_attr_mins, course.f_attr_maxs, course.f_attr_limit];
        build.Expect(course, figures.All(list => list.Count == course.f_attr_names.Count), "needs min, max and limit for each ability");
        build.Expect(course, AreSubAbilities(course.f_attr_names, course.f_type), $"must teach sub-abilities of {course.f_type}");
    }

    static void CheckAncientBooks(ContentBuild build)
    {
        var towerLevels = M_G_FuDiSheShiLv.FindEntities(level => level.f_sheshiname == "万卷楼");
        foreach (var level in towerLevels)
        {
            build.Expect(level, level.f_params_int.Count >= 3, "needs a chance for each of 上品, 珍品 and 逸品");
            foreach (var name in level.f_params_str) build.Find<M_S_GuShu>(build.PlaceOf(level), "ancient book", name);
        }
        foreach (var book in M_S_GuShu.All)
        {
            build.Expect(book, book.f_rare >= Rare.上品, "must be 上品 or higher");
            build.Expect(book, book is { f_maxday: > 0, f_isreading: false, f_year: 0, f_day: 0 }, "must take days and not be begun");
            build.Expect(book, book.f_chanchus.DistinctBy(item => item.f_rare).Count() >= 2, "needs yields of two grades");
            build.Expect(book, !book.f_chanchus.Any(item => item.f_isunique), "would yield copies of a unique item");
            var isUnlocked = book.f_iscanread || towerLevels.Any(level => level.f_lv > 1 && level.f_params_str.Contains(book.f_name));
            build.Expect(book, isUnlocked, "is never unlocked");
        }
    }

    // A name that is no ability at all is reported, with its spelling, by the check of names.
    static bool AreSubAbilities(List<string> names, MissionAttr subject) =>
        names.Count > 0 && names.Select(M_G_Attribute.GetEntity).OfType<M_G_Attribute>().All(row => !row.f_ismain && row.f_type == subject);
}
