namespace Fenggu.Game.Tests;

public sealed class ZhuJuePageTests : PersonPageTest
{
    [Theory]
    [InlineData(359, false, "时候尚早")]
    [InlineData(360, false, null)]
    [InlineData(100, true, "时候尚早")]
    [InlineData(360, true, "尚有事务未处理")]
    public void Ending_the_year_asks_while_days_or_matters_are_left(int day, bool hasOpenMatter, string? question)
    {
        var year = Option.I.f_nian;
        var age = ZhuJue.f_old;
        Option.I.f_day = day;
        M_S_JiYao.Require("任务").f_isshow = hasOpenMatter;
        Player.Click("结束本年");
        if (question != null)
        {
            Assert.True(Player.Sees(question));
            Assert.False(GameController.IsYearTurning);
            Player.Press(Key.Enter);
        }
        for (var step = 0; step < 100 && GameController.IsYearTurning; step++)
        {
            Player.Advance(1);
            Player.Press(Key.Escape);
        }
        Assert.Equal(year + 1, Option.I.f_nian);
        Assert.True(Player.Sees($"{age + 1}岁"));
    }

    [Theory]
    [InlineData(GuanJie.二品, "立功")]
    [InlineData(GuanJie.一品, "论功")]
    public void The_figure_by_which_the_years_prizes_go_is_shown_to_every_grade(GuanJie grade, string label)
    {
        ZhuJue.I.f_guanjie = grade;
        ZhuJuePage.instance!.Refresh();
        Assert.True(Player.Sees(label) && Player.Sees($"{M_G_GuanJie.Of(grade).f_ligong}"));
    }

    [Theory]
    [InlineData(99, 0, 1)]
    [InlineData(96, 0, 1)]
    [InlineData(0, 350, 370)]
    public void Rest_books_days_and_health_at_once(int stamina, int day, int dayAfter)
    {
        ZhuJue.f_tili = stamina;
        ZhuJue.f_isshengbing = true;
        Option.I.f_day = day;
        Player.Click("休息");
        Player.Click("确定");
        Assert.Equal((dayAfter, 100, false), (Option.f_day, ZhuJue.f_tili, ZhuJue.f_isshengbing));
        Player.AdvanceUntil(() => WasTold("你的身体已恢复健康"));
        Assert.True(Player.Sees("体力恢复了"));
    }

    [Fact]
    public void There_is_no_rest_at_full_strength_nor_when_the_year_is_used_up()
    {
        Player.Click("休息");
        Assert.True(WasTold("体力已满，无需休息"));
        ZhuJue.f_tili = 50;
        Option.I.f_day = 360;
        GameWindow.ShowXiuXiWindow();
        Player.Click("确定");
        Assert.Equal((360, 50), (Option.f_day, ZhuJue.f_tili));
        Assert.Empty(Player.All<Window>());
    }

    [Fact]
    public void A_rest_shows_on_whatever_page_lies_beneath()
    {
        ZhuJue.f_tili = 23;
        GamePage.ShowCharacter(ZhuJue.I);
        GameWindow.ShowXiuXiWindow();
        Player.Click("确定");
        Player.Settle();
        Assert.False(Player.Sees("23%"));
    }

    [Fact]
    public void Names_lead_on_and_escape_leads_back_and_at_last_out_to_the_city()
    {
        Player.Click("刘备");
        Assert.IsType<ShiLiPage>(GamePage.Current);
        Player.Press(Key.Escape);
        GamePage.ShowCharacter(M_S_WuJiang.Require("刘备"));
        Player.Settle();
        Assert.Equal("刘备", CharacterPage.instance!._WuJiang.f_name);
        Player.Click("新野");
        Assert.IsType<CityPage>(GamePage.Current);
        Player.Press(Key.Escape);
        Assert.Equal("刘备", CharacterPage.instance!._WuJiang.f_name);
        Player.Press(Key.Escape);
        Assert.IsType<ZhuJuePage>(GamePage.Current);
        Player.Press(Key.Escape);
        Assert.Equal((false, MainUI.DiTuTab), (GamePage.isShowing(), MainUI.ToggleIndex));
    }

    [Fact]
    public void The_offered_pill_raises_the_five_ratings_that_the_page_shows()
    {
        var before = ZhuJue.I.f_r_wencai;
        Player.AdvanceUntil(() => Ads.IsCanShow(AdsType.增加属性));
        ZhuJuePage.NextSeasonFinish();
        Player.Click("求取神丹");
        Player.Press(Key.Enter);
        for (var second = 0; second < 10 && !WasTold("获得了一颗「华佗五圣丹」"); second++)
        {
            Player.Press(Key.Enter);
            Player.Advance(1);
        }
        foreach (var caption in (string[])["查看详情", "宝物", ItemUse.WonderPill, "使用"]) Player.Click(caption);
        Assert.Equal(before + 3, ZhuJue.I.f_r_wencai);
        Assert.Contains(Player.Texts(), text => text.StartsWith($"{before + 3}", StringComparison.Ordinal));
        Assert.DoesNotContain(Player.Clickables(), clickable => clickable.Caption == ItemUse.WonderPill);
    }

    [Fact]
    public void Only_living_generals_of_a_faction_who_live_here_can_be_visited()
    {
        M_S_WuJiang Person(string name) => M_S_WuJiang.Require(name);
        Person("关羽").f_isdead = true;
        Person("张飞").f_shili = "";
        Person("赵云").f_isdengchang = false;
        var hosts = BaiFangWindow.Hosts().ConvertAll(host => host.f_name);
        Assert.Contains("刘备", hosts);
        Assert.Empty(hosts.Intersect(["关羽", "张飞", "赵云", "曹操", ZhuJue.I.f_name]));
    }
}
