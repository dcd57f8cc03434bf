namespace Fenggu.Game.Tests;

public sealed class StudyTests : MansionTest
{
    static M_S_LessonII Book => M_S_LessonII.Require("兵道");

    static int Subjects => Book.Subjects().Sum(ZhuJue.I.Ability);

    [Theory]
    [InlineData(Rare.上品, 47, 1, 128)]
    [InlineData(Rare.上品, 57, 1, 107)]
    [InlineData(Rare.下品, 135, 1, 2)]
    [InlineData(Rare.逸品, 130, 2, 5)]
    public void Experience_falls_with_the_rating_and_is_rounded_down(Rare grade, int rating, int copies, int experience) =>
        Assert.Equal(experience, Reading.GetMainExpUp(grade, rating, copies));

    [Theory]
    [InlineData(44, false, 1, 1, 3)]
    [InlineData(45, false, 1, 1, 2)]
    [InlineData(60, true, 1, 3, 4)]
    [InlineData(75, false, 3, 3, 3)]
    [InlineData(90, true, 2, 8, 8)]
    [InlineData(95, true, 3, 5, 5)]
    public void A_volume_raises_a_subject_by_its_band_and_never_past_a_hundred(int value, bool isGood, int copies, int least, int most)
    {
        var gains = Enumerable.Range(0, 80).Select(_ => Reading.GetAttrUp(value, isGood, copies)).ToList();
        Assert.Equal((least, most), (gains.Min(), gains.Max()));
    }

    [Fact]
    public void A_sitting_lands_in_one_save_and_leaves_no_trace_before()
    {
        Prepare(copies: 3, subjects: 10);
        var reading = new Reading(Book, null, 3);
        var rating = ZhuJue.I.f_r_junshi;
        var gained = reading.Learn(reading.Offered[0]).Gain + reading.Learn(reading.Offered[0]).Gain;
        Assert.Equal((30, 3, 0), (Subjects, Book.f_qty, Option.f_day));

        gained += reading.Learn(reading.Offered[0]).Gain;
        LoadSave();
        Assert.Equal((30 + gained, 0, 24, 88), (Subjects, Book.f_qty, Option.f_day, ZhuJue.f_tili));
        Assert.True(gained > 0 && ZhuJue.I.f_r_junshi > rating);
    }

    [Fact]
    public void A_teacher_explains_his_pick_and_it_never_fails()
    {
        Build(Bookroom.Pavilion, 1);
        Prepare(copies: 1, subjects: 10);
        var friends = Research.Generals.Where(person => !person.IsPlayer()).Take(3).ToList();
        friends[0].f_qinmi = 60;
        friends[1].f_qinmi = 59;
        friends[2].f_qinmi = 90;
        friends[0].f_r_junshi = 81;
        friends[2].f_isdead = true;
        Assert.Equal([friends[0]], Bookroom.Teachers.Intersect(friends));

        Click("书斋", "兵道", "研读", friends[0].FullName());
        for (var volume = 0; volume < Book.f_juanshu; volume++)
        {
            Player.Click(Player.Find<Seal>().Ancestor<ShuZhaiDuShuOption>()!);
            Assert.IsType<D_ZhiDao>(GameDialogue._info);
            for (var keys = 0; keys < 4 && GameDialogue.Running != null; keys++) Player.Press(Key.Enter);
            Assert.True(Player.Sees("茅塞顿开！"));
            Player.Press(Key.Enter);
            Player.Settle();
        }
        Click("合卷");
        Player.Settle();
        Assert.InRange(Subjects, 30 + 12, 30 + 18);
        Assert.True(Player.Sees("架上无书"));
    }

    [Fact]
    public void A_book_with_nothing_left_to_teach_goes_straight_to_its_experience()
    {
        Build(Bookroom.Pavilion, 1);
        Prepare(copies: 1, subjects: Book.f_limit);
        Click("书斋", "兵道", "研读");
        Assert.True(Player.Sees("军事经验增加了"));
        Assert.Equal((0, Book.f_day), (Book.f_qty, Option.f_day));
    }

    [Theory]
    [InlineData(10, 70, 8, 14)]
    [InlineData(10, 20, 1, 4)]
    [InlineData(1, 20, 20, 20)]
    public void A_batch_spares_the_readers_health_and_stops_at_his_stamina(int days, int stamina, int suggested, int most)
    {
        Build(Bookroom.Pavilion, 2);
        Prepare(copies: 20, subjects: 10);
        Book.f_day = days;
        ZhuJue.I.f_tili = stamina;
        Click("书斋", "兵道");
        Assert.Equal(suggested, Player.Find<AmountSlider>().Value);
        Click("最大");
        Assert.Equal((most, most < 20), (Player.Find<AmountSlider>().Value, Told == "体力不足"));
    }

    [Fact]
    public void A_good_memory_spares_copies_and_their_days()
    {
        Marry("博闻强识");
        Prepare(copies: 14, subjects: Book.f_limit);
        _ = new Reading(Book, null, 14);
        Assert.InRange(Book.f_qty, 1, 13);
        Assert.Equal((14 - Book.f_qty) * Book.f_day, Option.f_day);
    }

    [Fact]
    public void The_reminder_of_the_first_book_leaves_no_mark_on_the_mansion()
    {
        Prepare(copies: 1, subjects: Book.f_limit);
        DB.Save();
        _ = new Reading(Book, null, 1);
        Player.Advance(0.1f);
        Assert.DoesNotContain(Player.All<FuDiButton>(), sign => sign.AccessibleName == Bookroom.Name && sign.RedPoint.Active);
    }

    [Fact]
    public void No_book_is_opened_in_a_used_up_year()
    {
        Prepare(copies: 1, subjects: 10);
        Click("书斋", "兵道");
        Option.I.f_day = GameDay.DaysInYear;
        Click("研读");
        Assert.Equal((null, 1), (GameWindow.Top, Book.f_qty));
    }

    static void Prepare(int copies, int subjects)
    {
        M_S_LessonII.ForEachEntity(book => book.f_qty = book == Book ? copies : 0);
        foreach (var subject in Book.Subjects()) ZhuJue.NengLi.Set(subject.f_dbname, subjects);
    }
}
