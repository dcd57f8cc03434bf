namespace Fenggu.Game.Tests;

public class CityPointTests : LittleWorld
{
    static List<string> Labels(string city, string facility) => CityPoints.In(city, facility).ConvertAll(point => point.f_showname);

    [Theory]
    [InlineData(GuanJie.九品, "襄平", "城门", "巡城")]
    [InlineData(GuanJie.九品, "许昌", "城门", "")]
    [InlineData(GuanJie.九品, "许昌", "酒馆", "")]
    [InlineData(GuanJie.八品, "许昌", "酒馆", "比武")]
    [InlineData(GuanJie.七品, "许昌", "农场", "募兵")]
    [InlineData(GuanJie.七品, "许昌", "校场", "")]
    [InlineData(GuanJie.六品, "许昌", "校场", "劫营")]
    [InlineData(GuanJie.六品, "襄平", "校场", "")]
    public void Duties_show_by_grade_and_by_who_owns_the_city(GuanJie grade, string city, string facility, string shown)
    {
        Found("曹操", "许昌");
        Relate("曹操", "公孙度", 49);
        Player.f_guanjie = grade;
        ZhiQuanManager.SeasonStart();
        Assert.Equal(shown, string.Concat(Labels(city, facility)));
    }

    [Fact]
    public void A_cool_down_runs_on_into_the_next_year()
    {
        Player.f_guanjie = GuanJie.八品;
        var point = CityPoints.OfDuty(WuGuanManager._比武)[0];
        Option.I.f_day = 300;
        point.StartCoolDown();
        Assert.Equal(90, point.DaysLeft());
        GameController.SeaonFinish();
        Assert.Equal(30, point.DaysLeft());
        Option.DayPass(30, 0);
        Assert.Equal((0, false), (point.DaysLeft(), point.f_in_cd));
    }

    [Fact]
    public void Halls_follow_the_players_governorships()
    {
        City("许昌").f_taishou = Player.f_name;
        City("陈留").f_taishou = Player.f_name;
        ZhengTingManager.ResetCityPoints();
        City("陈留").f_taishou = "";
        ZhengTingManager.ResetCityPoints();
        Assert.Equal(["政厅"], [.. Labels("许昌", "官署"), .. Labels("陈留", "官署")]);
    }
}
