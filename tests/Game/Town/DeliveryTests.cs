namespace Fenggu.Game.Tests;

public sealed class DeliveryTests : TownTest
{
    [Fact]
    public void The_waiter_hands_out_one_commission_at_a_time()
    {
        Address("跑堂", 0);
        User.Answer("委托");
        User.Click(User.All<WeiTuoOption>().First());
        User.Answer("接受委托");
        var taken = Assert.Single(M_S_Event.All, row => row.f_isaccept);
        Assert.Contains($"接受了委托「{taken.f_showname}」", Messages);
        Meetings.Address(M_S_WuJiang.Require("跑堂"));
        User.Answer("委托");
        Assert.True(User.Sees("还没办妥"));
    }

    [Theory, InlineData("E_SongXin", 200, 7), InlineData("E_YunSong", 250, 6)]
    public void A_delivery_pays_its_own_commission_once(string kind, int pay, int standing)
    {
        var row = SetOut(kind);
        var gold = ZhuJue.f_gold;
        var before = ZhuJue.City!.f_guanxi;
        var destination = row.f_param_str[0];
        Assert.Contains(destination, row.f_desc);
        var other = CommissionTests.Take(kind);
        CamaraManager.ConfirmEnterCity(destination);
        CamaraManager.ConfirmEnterCity(destination);
        Assert.Equal((gold + pay, before + standing), (ZhuJue.f_gold, ZhuJue.City.f_guanxi));
        Assert.Equal((true, false), (row.IsDeleted, other.IsDeleted));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void None_is_paid_in_another_city_or_another_year(bool hasYearTurned)
    {
        var row = SetOut("E_SongXin");
        var gold = ZhuJue.f_gold;
        var destination = row.f_param_str[0];
        if (hasYearTurned) GameEvent.RandomEvent();
        else CamaraManager.ConfirmEnterCity(ZhuJue.I.f_suoshu);
        CamaraManager.ConfirmEnterCity(destination);
        Assert.Equal((gold, hasYearTurned), (ZhuJue.f_gold, row.IsDeleted));
    }

    [Fact]
    public void A_delivery_to_the_hostile_city_before_whose_gate_he_stands_waits_for_the_guard()
    {
        CitySamples.Arrive();
        Click("出城");
        var destination = M_S_City.FindEntity(city => Relations.IsHostile(ZhuJue.I.f_shili, city.f_shili))!;
        var arrivals = 0;
        Option.I.f_worldpos = destination.f_city.f_pos;
        CamaraManager.GoOnErrand(destination.f_name, () => arrivals++);
        Assert.NotNull(GameDialogue.Running);
        CamaraManager.ConfirmEnterCity(destination.f_name);
        Assert.Equal(1, arrivals);
    }

    [Fact]
    public void A_journey_that_does_not_begin_leaves_no_errand_behind()
    {
        CitySamples.Arrive();
        var row = CommissionTests.Take("E_SongXin");
        GameController.instance!.Destroy();
        GameEvent.EventStart(row);
        Assert.Null(CamaraManager.EnterCityAction);
    }

    [Fact]
    public void A_delivery_that_cannot_set_out_does_not_replace_the_one_under_way()
    {
        var row = SetOut("E_SongXin");
        GameEvent.EventStart(CommissionTests.Take("E_YunSong"));
        CamaraManager.ConfirmEnterCity(row.f_param_str[0]);
        Assert.True(row.IsDeleted);
    }

    [Fact]
    public void The_waiter_says_why_nothing_can_be_taken_while_the_outskirts_are_full()
    {
        Address("跑堂", 0);
        while (GameEvent.RandomPos(City.f_city) is { } place)
            M_S_MapPoint.NewEntity(point =>
            {
                point.f_pos = place;
                point.f_type = MapPointType.任务;
            });
        User.Answer("委托");
        User.Click(User.All<WeiTuoOption>().First());
        User.Answer("接受委托");
        Assert.True(User.Sees("寻不到落脚"));
        Assert.DoesNotContain(Messages, line => line.Contains("接受了"));
    }

    M_S_Event SetOut(string kind)
    {
        CitySamples.Arrive();
        Click("出城");
        var row = CommissionTests.Take(kind);
        GameEvent.EventStart(row);
        Assert.True(CamaraManager.instance!.IsMoving);
        return row;
    }
}
