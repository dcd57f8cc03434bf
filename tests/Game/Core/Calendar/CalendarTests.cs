namespace Fenggu.Game.Tests;

public sealed class CalendarTests : LittleLifeTest
{
    [Theory]
    [InlineData(85, JiJie.春, 10, 0f, "夏")]
    [InlineData(80, JiJie.春, 200, 0f, "夏")]
    [InlineData(80, JiJie.春, 200, 1f, "夏秋冬")]
    [InlineData(80, JiJie.春, 100, 1f, "夏秋")]
    [InlineData(280, JiJie.夏, 1, 0f, "秋")]
    [InlineData(280, JiJie.夏, 1, 1f, "秋冬")]
    [InlineData(359, JiJie.冬, 20, 1f, "")]
    public void Days_shown_running_pass_through_every_season_others_take_one_step(int day, JiJie season, int days, float time, string begun)
    {
        State.f_day = day;
        State.f_jijie = season;
        Option.DayPass(days, time);
        var seen = string.Concat(Enum.GetValues<JiJie>().Where(each => each > season && each <= State.f_jijie));
        Assert.Equal((day + days, begun), (State.f_day, seen));
    }

    [Fact]
    public void Autumn_brings_the_grain_once()
    {
        QuickLife.Start();
        int Grain() => M_S_City.All.Sum(city => city.f_liangcao);
        var inSpring = Grain();
        Option.DayPass(179 - Option.f_day, 1);
        Assert.Equal(inSpring, Grain());
        Option.DayPass(1, 0);
        var inAutumn = Grain();
        Assert.True(inAutumn > inSpring);
        Option.DayPass(200, 1);
        Assert.Equal(inAutumn, Grain());
    }

    [Theory]
    [InlineData(1f, true, LoadResult.Loaded)]
    [InlineData(1f, false, LoadResult.Missing)]
    [InlineData(0f, true, LoadResult.Missing)]
    public void Only_days_shown_running_can_end_in_a_save(float time, bool save, LoadResult found)
    {
        Option.DayPassAndTiLi(10, time, save);
        Assert.Equal(found, DB.Load(State.f_slotid));
        Assert.Equal((10, 95), (Option.f_day, ZhuJue.f_tili));
    }

    [Theory]
    [InlineData(100, 30, 70)]
    [InlineData(5, 7, 0)]
    [InlineData(-20, 7, -20)]
    public void Days_count_the_transfer_wait_down(int wait, int days, int left)
    {
        State.f_diaodong_cd = wait;
        Option.DayPass(days, 0);
        Assert.Equal(left, State.f_diaodong_cd);
    }

    [Theory]
    [InlineData(100, 3, 0f, 99, false)]
    [InlineData(100, 3, 1f, 99, false)]
    [InlineData(3, 10, 1f, 0, true)]
    public void Working_days_cost_half_a_point_each_at_once(int stamina, int days, float time, int left, bool ill)
    {
        Player.f_tili = stamina;
        Option.DayPassAndTiLi(days, time);
        Assert.Equal((days, left, ill), (State.f_day, Player.f_tili, Player.f_isshengbing));
    }

    [Theory]
    [InlineData(0, 5, 1, 1)]
    [InlineData(359, 5, 12, 30)]
    [InlineData(365, 6, 1, 6)]
    public void Days_past_the_years_end_are_dated_in_the_next(int dayOfYear, int year, int month, int day)
    {
        var date = new GameDay(5, dayOfYear);
        Assert.Equal((year, month, day), (date.year, date.month, date.day));
    }

    [Fact]
    public void One_gain_raises_the_noble_rank_by_one_step_and_the_last_takes_no_more()
    {
        var first = M_G_JunZhuLevel.All[0];
        var second = M_G_JunZhuLevel.All[1];
        Option.f_junzhuexp = first.f_exp - 1;
        Assert.Equal((0, false), (State.f_junzhu_lv, Option.IsJueWeiShengJi));

        Option.f_junzhuexp = first.f_exp + 999_999;
        Assert.Equal((1, 999_999, true), (State.f_junzhu_lv, State.f_junzhu_exp, Option.IsJueWeiShengJi));
        Assert.Equal([($"爵位升至「{second.f_showlv}」！", ResultType.GOOD)], GameResult.Lines);
        Assert.EndsWith($"爵位升级为{second.f_showlv}。", M_S_Life.All[^1].f_desc);

        State.f_junzhu_lv = M_G_JunZhuLevel.All[^1].f_lv;
        Option.f_junzhuexp = 5;
        Assert.Equal(999_999, State.f_junzhu_exp);
    }
}
