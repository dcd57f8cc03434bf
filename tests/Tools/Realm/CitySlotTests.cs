using static Fenggu.Game.CityGuiMo;
using static Fenggu.Game.CityJianZhuType;

namespace Fenggu.Tools.Tests;

/// <summary>With one building kind of every type and tier, named like 农业2.</summary>
public sealed class CitySlotTests : RealmTest
{
    readonly M_T_CityInfos sheet;

    public CitySlotTests()
    {
        foreach (var type in Enum.GetValues<CityJianZhuType>())
            for (var tier = 0; tier <= 4; tier++)
                M_G_CityJianZhu.NewEntity(kind =>
                {
                    kind.f_name = $"{type}{tier}";
                    kind.f_type = type;
                    kind.f_desc = $"{tier}";
                });
        sheet = M_T_CityInfos.NewEntity(info => info.f_cityname = City("宛").f_name);
        sheet.f_name = sheet.f_cityname;
    }

    [Fact]
    public void The_last_small_slot_goes_to_the_citys_own_kind_and_authored_slots_stay()
    {
        sheet.f_qty1 = 2;
        sheet.f_s2 = "军营1";
        sheet.f_isnongye = true;
        sheet.f_ishangye = true;
        TestTemp.RandomCityInfo1();
        Assert.Matches("农业[12]", sheet.f_s1);
        Assert.Equal(("军营1", ""), (sheet.f_s2, sheet.f_s3));
    }

    [Fact]
    public void Medium_slots_alternate_between_the_own_kind_and_the_others()
    {
        sheet.f_qty2 = 6;
        sheet.f_ishangye = true;
        TestTemp.RandomCityInfo2();
        Assert.Matches("^(商业[23]((农业|兵舍|城建)[012]){2}){2}$", sheet.f_m1 + sheet.f_m2 + sheet.f_m3 + sheet.f_m4 + sheet.f_m5 + sheet.f_m6);
    }

    [Theory]
    [InlineData(true, 5)]
    [InlineData(false, 3)]
    public void A_fortress_gets_its_quota_even_beyond_its_target(bool fortress, int large)
    {
        sheet.f_qty1 = 6;
        sheet.f_qty2 = 6;
        sheet.f_qty3 = 3;
        sheet.f_ischengsai = fortress;
        TestTemp.RandomCityInfo3();
        Assert.Equal(large, TestTemp.JianZhuQty(sheet, 大));
        Assert.Equal(0, TestTemp.GetJianZhuQtyByType(sheet, 军营));
        if (fortress) Assert.Equal(5, TestTemp.GetJianZhuQtyByType(sheet, 城建));
    }

    [Fact]
    public void A_type_below_its_share_is_favoured_and_one_above_drops_out()
    {
        sheet.f_qty1 = 6;
        sheet.f_qty2 = 6;
        sheet.f_qty3 = 3;
        foreach (var (name, count) in new[] { ("商业0", 3), ("农业0", 2), ("兵舍0", 4) })
            for (var i = 0; i < count; i++) TestTemp.AddNextJianZhu(sheet, Kind(name), 大);
        var weighted = TestTemp.CreateList2(sheet, [Kind("商业1"), Kind("农业1"), Kind("兵舍1")], 4);
        Assert.Equal([("商业1", 3), ("农业1", 8)], weighted.CountBy(kind => kind.f_name).Select(pair => (pair.Key, pair.Value)));
    }

    [Fact]
    public void Slots_are_numbered_by_group_and_tier_and_an_unknown_kind_is_skipped()
    {
        sheet.f_s1 = "商业1";
        sheet.f_s2 = "军营1";
        sheet.f_l1 = "商业3";
        sheet.f_l2 = "军营1";
        sheet.f_l3 = "铜雀台";
        sheet.f_l4 = "农业1";
        TestTemp.CreateSCityJianZhu();
        Assert.Equal(["宛_0 军营1", "宛_1 商业1", "宛_12 农业1", "宛_13 军营1", "宛_14 商业3"],
            M_S_CityJianZhu.All.Select(slot => $"{slot.f_name} {slot.f_jianzhuname}"));
        Assert.Contains("NULL:铜雀台", Logged);
    }

    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(2, 0, false)]
    [InlineData(2, 1, true)]
    [InlineData(3, 1, false)]
    [InlineData(3, 2, true)]
    [InlineData(4, 1, true)]
    public void A_city_has_a_troop_type_by_its_camps_and_is_its_home_with_the_only_one(int lv, int camps, bool has)
    {
        var troop = M_G_BingZhong.NewEntity(row =>
        {
            row.f_lv = lv;
            row.f_jianzhuname = "军营3";
        });
        for (var i = 0; i < camps; i++) TestTemp.AddNextJianZhu(sheet, Kind("军营3"), 中);
        TestTemp.CreateSCityJianZhu();
        OtherToDB.SetBingZhongCity();
        OtherToDB.CreateCityBingZhong();
        var row = Assert.Single(M_S_CityBingZhong.All);
        Assert.Equal((has, lv == 1), (row.f_ishave, row.f_isunlock));
        Assert.Equal(camps == 1 ? City("宛") : null, troop.f_city);
    }

    [Fact]
    public void A_scenario_may_start_with_four_small_slots_and_one_medium()
    {
        sheet.f_qty1 = 6;
        sheet.f_qty2 = 3;
        sheet.f_qty3 = 2;
        new BuildCitySlots().Run(new ContentBuild(Assets.Root));
        Assert.Equal(["0 宛_0", "1 宛_1", "2 宛_2", "3 宛_3", "4 宛_6"],
            M_JB_CityJianZhu.All.Select(plan => $"{plan.f_index} {plan.f_jianzhuname}"));

        M_S_CityJianZhu.Require("宛_1").f_jianzhu = Kind("军营4");
        M_S_CityJianZhu.Require("宛_2").f_jianzhu = null!;
        M_S_CityJianZhu.Require("宛_3").f_jianzhuname = "铜雀台";
        M_S_CityJianZhu.Require("宛_3").f_jianzhu = null!;
        Logged.Clear();
        OtherToDB.CheckCityJianZhu();
        Assert.Equal(["Error:2", "宛_1", "宛_3"], Logged);
    }

    static M_G_CityJianZhu Kind(string name) => M_G_CityJianZhu.Require(name);
}
