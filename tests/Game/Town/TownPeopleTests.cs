namespace Fenggu.Game.Tests;

public sealed class TownPeopleTests : TownTest
{
    [Theory]
    [InlineData("恢复体力", 95, 10, 100, 1, false)]
    [InlineData("住一天", 50, 10, 60, 1, false)]
    [InlineData("住一天", 49, 10, 59, 1, true)]
    [InlineData("住三天", 20, 29, 20, 0, true)]
    public void The_inn_restores_ten_a_day_for_ten_and_cures_from_sixty(string stay, int stamina, int gold, int after, int days, bool isIll)
    {
        Address("跑堂", gold, () =>
        {
            ZhuJue.f_tili = stamina;
            ZhuJue.f_isshengbing = true;
        });
        User.Answer("投宿", stay);
        Assert.Equal((after, days, gold - 10 * days, isIll), (ZhuJue.f_tili, Option.f_day, ZhuJue.f_gold, ZhuJue.f_isshengbing));
    }

    [Theory, InlineData(999, 0), InlineData(1000, 360)]
    public void A_banquet_takes_nothing_from_one_who_lacks_the_money_or_the_days(int gold, int day)
    {
        Address("跑堂", gold, () => Option.I.f_day = day);
        User.Answer("宴会", "设宴");
        Assert.Equal((gold, day), (ZhuJue.f_gold, Option.f_day));
        Assert.False(User.Sees("帖子都送到了"));
    }

    [Theory, InlineData("投壶", true), InlineData("曲水流觞", false)]
    public void A_banquet_pleases_most_those_whose_game_is_played(string game, bool suitsSoldiers)
    {
        Address("跑堂", 1000, () => Banquet.Candidates(City).ForEach(general => general.f_qinmi = 0));
        User.Answer("宴会", "设宴", game);
        GameDialogue.Advance();
        var guests = Banquet.Candidates(City).FindAll(general => general.f_qinmi > 0);
        Assert.Equal((0, 30), (ZhuJue.f_gold, Option.f_day));
        Assert.InRange(guests.Count, 5, 8);
        Assert.All(guests, guest => Assert.Equal(guest.f_wj_zhiye == ZhiYe.武官 == suitsSoldiers, guest.f_qinmi >= 6));
    }

    [Theory, InlineData(100), InlineData(106)]
    public void A_guest_who_can_grow_no_closer_is_not_shown_a_gain(int closeness)
    {
        Address("跑堂", 1000, () => Banquet.Candidates(City).ForEach(general => general.f_qinmi = closeness));
        User.Answer("宴会", "设宴");
        Assert.True(User.Sees("座上宾"));
        User.Answer("投壶");
        GameDialogue.Advance();
        User.Settle();
        Assert.True(User.Sees("的亲密度 已满"));
        Assert.False(User.Sees("的亲密度 +"));
    }

    [Fact]
    public void Every_waiter_has_a_tale_of_his_own_city()
    {
        Address("跑堂", 0);
        var tales = M_S_City.All.Select(city =>
        {
            Option.I.f_city = city.f_name;
            Meetings.Address(M_S_WuJiang.Require("跑堂"));
            User.Answer("见闻");
            return GameDialogue.Running!.Line;
        }).ToList();
        Assert.Distinct(tales);
        Assert.DoesNotContain(tales, tale => tale.Contains("土产"));
    }

    [Theory, InlineData(300, 0, 100, false), InlineData(299, 299, 15, true)]
    public void The_physician_cures_for_three_hundred(int gold, int left, int stamina, bool isIll)
    {
        Address("医师", gold, () =>
        {
            ZhuJue.f_tili = 15;
            ZhuJue.f_isshengbing = true;
        });
        User.Answer("看病", "治疗");
        Assert.Equal((left, stamina, isIll), (ZhuJue.f_gold, ZhuJue.f_tili, ZhuJue.f_isshengbing));
        Assert.Equal(!isIll, User.Sees("病根算是去了"));
    }

    [Theory, InlineData("华佗", "针灸", "tipo", 1000), InlineData("左慈", "祈禳", "mingshu", 2000)]
    public void A_master_helps_once_a_year_and_not_beyond_a_hundred(string master, string art, string figure, int price)
    {
        Address(master, 5000, () => Option.I.Set(figure, 90));
        User.Answer(art, "有劳");
        Assert.True(User.Sees("提升了10"));
        Meetings.Address(M_S_WuJiang.Require(master));
        User.Answer(art);
        Assert.DoesNotContain(GameDialogue.Running!.Choices, choice => choice.Text.StartsWith("有劳"));
        Assert.Equal((100, 5000 - price), (Option.I.Get<int>(figure), ZhuJue.f_gold));
    }

    [Theory, InlineData("华佗", "针灸", "tipo"), InlineData("左慈", "祈禳", "mingshu")]
    public void A_master_sells_nothing_to_one_who_has_a_hundred(string master, string art, string figure)
    {
        Address(master, 5000, () => Option.I.Set(figure, 100));
        User.Answer(art);
        Assert.DoesNotContain(GameDialogue.Running!.Choices, choice => choice.Text.StartsWith("有劳"));
    }

    [Fact]
    public void The_fortune_teller_names_the_deeds_of_the_year()
    {
        Address("术士", 200, () =>
        {
            Option.I.f_ming_yi = XingWei.锻造;
            Option.I.f_ming_ji = XingWei.宴会;
        });
        User.Answer("占卜");
        Assert.True(User.Sees("宜锻造，忌宴会"));
        Assert.Equal(0, ZhuJue.f_gold);
        GameDialogue.Advance();
        Assert.NotEmpty(GameDialogue.Running!.Choices);
        Assert.DoesNotContain(GameDialogue.Running.Choices, choice => choice.Text.StartsWith("占卜"));
    }

    [Fact]
    public void The_fortune_teller_tells_nothing_on_credit()
    {
        Address("术士", 199);
        User.Answer("占卜");
        Assert.True(User.Sees("卦不空出"));
        Assert.Equal(199, ZhuJue.f_gold);
    }

    [Theory]
    [InlineData(39, "·上", 20, 10, 49, 59)]
    [InlineData(40, "·中", 50, 15, 48, 55)]
    [InlineData(70, "·下", 150, 20, 75, 80)]
    [InlineData(99, "·特", 500, 30, 100, 100)]
    public void A_course_follows_what_the_player_knows(int level, string volume, int price, int days, int least, int most)
    {
        var subject = M_G_Attribute.Subs(MissionAttr.军事)[0];
        Address("军事博士", price, () => ZhuJue.NengLi.Set(subject.f_dbname, level));
        Click(subject.f_showname + volume, "研读");
        Assert.Equal((0, days, 100 - days / 2), (ZhuJue.f_gold, Option.f_day, ZhuJue.f_tili));
        Assert.InRange(ZhuJue.I.Ability(subject), least, most);
    }

    [Theory, InlineData(100, 500, 0, false), InlineData(95, 499, 0, false), InlineData(95, 500, 360, false), InlineData(95, 500, 0, true)]
    public void No_course_is_paid_that_cannot_be_taken(int level, int gold, int day, bool isIll)
    {
        var subject = M_G_Attribute.Subs(MissionAttr.军事)[0];
        Address("军事博士", gold, () =>
        {
            ZhuJue.NengLi.Set(subject.f_dbname, level);
            Option.I.f_day = day;
            ZhuJue.f_isshengbing = isIll;
        });
        Click(subject.f_showname + "·特");
        User.Press(Key.Enter);
        Assert.Equal((gold, day, level), (ZhuJue.f_gold, Option.f_day, ZhuJue.I.Ability(subject)));
    }

    [Fact]
    public void A_course_that_wears_the_player_out_is_followed_by_the_word_of_his_illness()
    {
        Address("军事博士", 500, () => ZhuJue.f_tili = 31);
        User.Click(User.All<KeChengBook>().First());
        Click("研读");
        GameResult.instance!.closeJuanZhou();
        User.Settle();
        Assert.IsType<D_ShengBing>(GameDialogue._info);
    }

    [Theory, InlineData(true, 69, "study_junshi", "+ 1~3"), InlineData(false, 70, "study_disable", "+ 0")]
    public void An_older_course_shows_whether_it_can_be_learnt_and_what_is_left_to_gain(bool canLearn, int level, string cover, string gain)
    {
        CitySamples.Arrive();
        var lesson = M_S_Lesson.Require("野战");
        lesson.f_canlearn = canLearn;
        ZhuJue.NengLi.f_js_bubing = level;
        var book = new KeChengBook(lesson, () => { });
        var first = new KeChengDetail();
        var beyond = new KeChengDetail();
        first.init(lesson, 0);
        beyond.init(lesson, lesson.f_attr_names.Count);
        Assert.EndsWith(cover, book.Body.Children.OfType<Picture>().Single().Path);
        Assert.Equal(["【步兵】", $"{level}/70", gain], first.Children.Cast<Text>().Select(text => text.Value));
        Assert.False(beyond.Active);
    }

    [Fact]
    public void A_letter_is_deleted_from_its_own_window()
    {
        CitySamples.Arrive();
        Click("设置", "邮件", M_S_Mail.All[0].f_title);
        User.Find<YouJianWindow>().Delete();
        Assert.Equal([M_S_Mail.All[0].f_name], DB.LoadKeyToList(DBKey.MailDeleteList));
        Assert.False(User.Sees(M_S_Mail.All[0].f_title));
    }

    [Fact]
    public void Read_mail_puts_out_the_red_dot_and_a_box_with_only_expired_mail_says_it_is_empty()
    {
        CitySamples.Arrive();
        M_S_Mail.ForEachEntity(mail => mail.f_timeout = "2000-01-01", mail => mail.Index > 0);
        Click("设置", "邮件");
        Assert.True(User.Sees("未读：1"));
        Click(M_S_Mail.All[0].f_title, "收起");
        Assert.False(M_S_Mail.AnyUnread);
        Assert.Equal([M_S_Mail.All[0].f_name], DB.LoadKeyToList(DBKey.MailReadList));
        Click("删除已读");
        Assert.True(User.Sees("暂无书信"));
        Assert.False(M_S_Mail.All[1].f_isdelete);
    }
}
