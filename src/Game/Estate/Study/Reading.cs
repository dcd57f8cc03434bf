namespace Fenggu.Game;

/// <summary>
/// One sitting over a book, volume by volume. What is learned is kept here until the last volume is done, and is then booked
/// together with the copies and the days: a sitting that is broken off leaves no trace.
/// </summary>
public sealed class Reading
{
    const int SubjectsAVolume = 3, Highest = 100, HighestSparingRoll = 30;

    readonly Dictionary<M_G_Attribute, int> gains = [];
    readonly List<int> taughtVolumes = [];
    readonly int copies;

    public Reading(M_S_LessonII book, M_S_WuJiang? teacher, int copies)
    {
        Book = book;
        Teacher = teacher;
        this.copies = copies;
        if (teacher != null) taughtVolumes = Some([.. Enumerable.Range(0, book.f_juanshu)], Bookroom.VolumesTaught(teacher, book));
        if (book.HasUpAttr()) OpenVolume();
        else Finish();
    }

    public M_S_LessonII Book { get; }

    public M_S_WuJiang? Teacher { get; }

    /// <summary>Counted from 0.</summary>
    public int Volume { get; private set; }

    /// <summary>What this volume treats of.</summary>
    public List<M_G_Attribute> Offered { get; private set; } = [];

    public M_G_Attribute? TeachersPick { get; private set; }

    /// <summary>None until the book is read to its end.</summary>
    public RatingGain? Result { get; private set; }

    public static int GetMainExpUp(Rare grade, int rating, int copies) => ExperienceCurves.OfLesson((int)grade, rating, copies);

    public static Insight InsightOf(int roll) => roll switch { < 10 => Insight.一窍不通, < 70 => Insight.略有所得, _ => Insight.豁然开朗 };

    public static int GetAttrUp(int value, bool isGood, int copies)
    {
        var (least, most) = (value, isGood) switch
        {
            ( < 45, true) => (4, 6),
            ( < 60, true) => (3, 5),
            ( < 75, true) => (3, 4),
            ( < 90, true) => (2, 3),
            (_, true) => (2 * copies, 2 * copies),
            ( < 45, _) => (1, 3),
            ( < 75, _) => (1, 2),
            _ => (1, 1),
        };
        return Math.Clamp(Highest - value, 0, Enumerable.Range(0, copies).Sum(_ => RandomA.Range(least, most + 1)));
    }

    public int GainIn(M_G_Attribute subject) => gains.GetValueOrDefault(subject);

    public int ValueOf(M_G_Attribute subject) => subject.In(ZhuJue.NengLi) + (Result == null ? GainIn(subject) : 0);

    public bool CanStudy(M_G_Attribute subject) => ValueOf(subject) < Book.f_limit;

    public (Insight Insight, int Gain) Learn(M_G_Attribute subject)
    {
        var insight = subject == TeachersPick ? Insight.茅塞顿开 : InsightOf(RandomA.Range(0, 100));
        var gain = insight == Insight.一窍不通 ? 0 : GetAttrUp(ValueOf(subject), insight >= Insight.豁然开朗, copies);
        gains[subject] = GainIn(subject) + gain;
        Turn();
        return (insight, gain);
    }

    public void Turn()
    {
        Volume++;
        if (Volume < Book.f_juanshu) OpenVolume();
        else Finish();
    }

    static List<T> Some<T>(List<T> things, int count) => [.. things.RandomSequence().Take(count)];

    void OpenVolume()
    {
        Offered = Some(Book.Subjects(), SubjectsAVolume);
        TeachersPick = taughtVolumes.Contains(Volume) ? PickOf(Teacher!.GetNengLi()) : null;
    }

    /// <summary>A teacher speaks rather of what he knows well.</summary>
    M_G_Attribute? PickOf(CharacterNengLi teacher) =>
        RandomA.Pick([.. Offered.SelectMany(subject => Enumerable.Repeat(subject, Math.Max(0, teacher.Get(subject.f_dbname).value)))]);

    void Finish()
    {
        foreach (var subject in gains.Keys) ZhuJue.NengLi.Set(subject.f_dbname, ValueOf(subject));
        Result = RatingGain.Give(ZhuJue.I, Book.f_type, GetMainExpUp(Book.f_rare, ZhuJue.I.Rating(Book.f_type), copies));
        var reader = Life.MingCi(ZhuJue.I.FullName());
        var title = Life.MingCi(Book.f_lessonname);
        Life.Add(Teacher == null
            ? $"{reader}通过研读{title}，掌握了一些{Book.f_type}相关知识。"
            : $"{reader}在{Life.MingCi(Teacher.FullName())}的帮助下，研读了{title}，并掌握了一些{Book.f_type}相关知识。");
        var used = CopiesUsedUp();
        Book.f_qty -= used;
        GameJiYaoManager.DuShu();
        MingShu.Do(XingWei.研读);
        Toil.Spend(Book.f_day * used);
    }

    int CopiesUsedUp()
    {
        const string goodMemory = "博闻强识";
        if (!JiaZu.hasTeChang(goodMemory)) return copies;
        var used = Enumerable.Range(0, copies).Count(_ => RandomA.Range(0, 100) > HighestSparingRoll);
        if (used == copies) return used;
        GameResult.Begin();
        SpouseHelp.Announce(goodMemory);
        return used;
    }
}
