namespace Fenggu.Game.Tests;

public sealed class CityArmyTests : CityTest
{
    static Garrison Garrison => new(City);

    List<Slider> Sliders => [.. User.Find<CityJunDuiSheZhiWindow>().Descendants().OfType<Slider>()];

    [Fact]
    public void A_slider_gets_only_what_the_others_leave_and_confirming_stores_the_plan()
    {
        var confirmed = false;
        Open(room: 100, () => confirmed = true);
        Sliders[0].Value = 80;
        Sliders[1].Value = 50;
        Assert.Equal([80, 20, 0], Sliders.Select(slider => slider.Value));
        Garrison.Plan.f_teshubing = 5;
        User.Click("确定");
        Assert.Equal([80, 0, 20, 5], Additions());
        Assert.Equal((true, "调整了陈留的征兵方向"), (confirmed, LastMessage));
    }

    [Fact]
    public void The_most_is_the_rest_of_the_room_and_cancelling_stores_nothing()
    {
        Open(room: 1000);
        Sliders[0].Value = 600;
        User.Click("最大");
        Assert.Equal([600, 0, 400], Sliders.Select(slider => slider.Value));
        Escape();
        Assert.Equal([0, 0, 0, 0], Additions());
    }

    [Fact]
    public void Special_troops_without_a_camp_leave_no_remainder_behind()
    {
        M_S_BuQu.Create(City, M_G_BingZhong.All.First(type => type.StartsSpecialLine), 40);
        Open(room: 100);
        User.Click("最大");
        var remainder = User.Find<CityJunDuiSheZhiWindow>().Descendants().OfType<Field>().Single(field => field.Label.Value == "剩余");
        Assert.Equal("0", remainder.Value);
    }

    [Fact]
    public void A_city_above_its_ceiling_plans_neither_more_nor_fewer()
    {
        Open(room: -500);
        User.Click("最大");
        User.Click("确定");
        Assert.Equal([0, 0, 0, 0], Additions());
    }

    [Fact]
    public void A_built_camp_adds_the_row_of_its_special_troops()
    {
        City.Slots()[0].f_jianzhu = M_G_CityJianZhu.Require("虎豹营");
        City.Slots()[0].f_status = BuildStatus.已修建;
        Open(room: 300);
        Assert.True(User.Sees("虎豹骑系"));
        User.Click("最大");
        User.Click("确定");
        Assert.Equal([0, 0, 0, 300], Additions());
    }

    [Fact]
    public void Disbanding_waits_for_the_confirmation_then_shrinks_or_deletes_the_units()
    {
        var part = City.GetBuQus()[0];
        var whole = City.GetBuQus()[1];
        var untouched = City.GetBuQus()[2];
        part.f_qty = 500;
        part.f_maxqty = 600;
        part.f_upgradenumbers = 450;
        GameWindow.ShowCityBuDuiQianSanWindow().init(null, City);
        foreach (var (unit, soldiers) in new[] { (part, 100), (whole, whole.f_qty) })
        {
            Click(unit.f_bingzhong.f_showname);
            User.Find<AmountSlider>().Value = soldiers;
            Click("确定");
        }
        Assert.Equal(500, part.f_qty);
        User.Click("确定");
        Assert.Equal((400, 500, 400), (part.f_qty, part.f_maxqty, part.f_upgradenumbers));
        Assert.Equal([part, untouched], City.GetBuQus());
        Assert.Equal("陈留的100名步兵被遣散了", GameResult.Lines[^2].Text);
    }

    /// <summary>Infantry, cavalry, archers, special troops.</summary>
    static IEnumerable<int> Additions() => Enum.GetValues<TroopKind>().Select(kind => Garrison.Planned(kind) - Garrison.Soldiers(kind));

    static void Open(int room, Action? then = null)
    {
        Garrison.Replan(City.Soldiers());
        City.f_maxbingli = City.Soldiers() + room;
        GameWindow.ShowCityJunDuiSheZhiWindow().init(null, City, then);
    }
}
