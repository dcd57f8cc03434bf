namespace Fenggu.Game.Tests;

public sealed class TroopTests : MansionTest
{
    public TroopTests()
    {
        Build(TrainingGround.Name, 1);
        TrainingGround.Units.ForEach(unit => unit.Delete());
        Option.I.f_techang1 = null;
        Option.I.f_techang2 = null;
    }

    static string Muster =>
        TrainingGround.Units.Select(unit => $"{unit.f_bingzhong.f_name} {unit.f_qty}/{unit.f_maxqty}+{unit.f_upgradenumbers}").Join(", ");

    [Theory]
    [InlineData(0, 100, "士气已恢复到最大值", "步兵 100/100+0, 重步兵 80/80+0")]
    [InlineData(1, 60, "粮食不足", "步兵 100/100+0, 重步兵 50/80+0")]
    public void Morale_and_ranks_are_restored_for_exactly_their_price(int lacking, int morale, string told, string after)
    {
        Unit("步兵", 100);
        Unit("重步兵", 80).f_qty = 50;
        ZhuJue.I.f_shiqi = 60;
        Stock((CangKu.LiangShi, 200 - lacking), (BuildCost.Money, 60 - lacking));
        Click("练武场", "恢复士气");
        Assert.Equal((morale, told), (ZhuJue.I.f_shiqi, Told));
        Click("恢复兵力");
        Assert.Equal((after, 199 * lacking, 59 * lacking), (Muster, CangKu.Qty_LiangShi, ZhuJue.f_gold));
    }

    [Theory]
    [InlineData(null, "步兵 310/310+70, 重步兵 100/100+10, 精锐步兵 500/500+0")]
    [InlineData("善养士卒", "步兵 310/310+85, 重步兵 100/100+12, 精锐步兵 500/500+0")]
    public void Training_is_shared_among_those_who_can_still_learn(string? speciality, string after)
    {
        if (speciality != null) Option.I.f_techang1 = M_G_TeChang.GetEntity(speciality);
        Unit("步兵", 310, ready: 10);
        Unit("重步兵", 100);
        Unit("精锐步兵", 500);
        Click("练武场", "训练", "确定");
        LoadSave();
        Assert.Equal((after, 30), (Muster, Option.f_day));
    }

    [Fact]
    public void An_upgrade_starts_at_what_can_be_paid_and_refuses_more_and_none()
    {
        Unit("步兵", 100, ready: 100);
        Stock((BuildCost.Money, 50), (CangKu.MuCai, 100), (CangKu.TieKuang, 8));
        Click("练武场", "可晋升");
        Assert.DoesNotContain(Player.Clickables(), offer => offer.Caption == "升级");
        Click("重步兵", "升级");
        Click("最大");
        Assert.Equal(50, Player.Find<AmountSlider>().Value);
        Player.Find<AmountSlider>().Value = 100;
        Click("确定");
        Assert.Equal("资金不足|铁矿不足", Told);
        Player.Find<AmountSlider>().Value = 0;
        Player.Press(Key.Enter);
        Assert.Equal("步兵 100/100+100", Muster);
        Player.Find<AmountSlider>().Value = 50;
        Click("确定");
        Assert.Equal(("步兵 50/50+50, 重步兵 50/50+0", 0, 98, 2), (Muster, ZhuJue.f_gold, CangKu.Qty_MuCai, CangKu.Qty_TieKuang));
    }

    [Theory]
    [InlineData(40, "批量升级 升级", "步兵 0/60+0, 重步兵 40/40+0")]
    [InlineData(40, "可晋升 重步兵 升级 最大 确定", "步兵 0/60+0, 重步兵 40/40+0")]
    [InlineData(0, "步兵 恢复兵力 重步兵 升级 确定", "重步兵 100/100+0")]
    public void Deserters_are_not_upgraded_until_their_places_are_filled(int left, string clicks, string after)
    {
        Unit("步兵", 100, ready: 100).f_qty = left;
        Stock((BuildCost.Money, 500), (CangKu.MuCai, 100), (CangKu.TieKuang, 100));
        Click(["练武场", .. clicks.Split(' ')]);
        Assert.Equal(after, Muster);
    }

    [Fact]
    public void A_batch_joins_units_drops_emptied_ones_and_passes_over_the_end_of_a_line()
    {
        Unit("步兵", 20, ready: 20);
        Unit("重步兵", 30, ready: 10);
        Unit("精锐骑兵", 5, ready: 5);
        Unit("弓兵", 9, ready: 9);
        Stock((BuildCost.Money, 35), (CangKu.MuCai, 2), (CangKu.TieKuang, 4));
        Click("练武场", "批量升级");
        Assert.DoesNotContain(Player.Clickables(), offer => offer.Caption == "升级");
        Click("弓兵", "升级");
        Assert.Equal(("重步兵 40/40+0, 精锐骑兵 5/5+5, 弓兵 9/9+9, 精锐步兵 10/10+0", 0), (Muster, ZhuJue.f_gold));
    }

    [Theory]
    [InlineData(30, 10, "步兵 20/30+20")]
    [InlineData(30, 30, "步兵 0/10+0")]
    [InlineData(40, 40, "")]
    public void Dismissed_soldiers_take_their_places_with_them(int present, int dismissed, string after)
    {
        Unit("步兵", 40, ready: 25).f_qty = present;
        Click("练武场", "可晋升", "遣散");
        Assert.DoesNotContain(Player.Clickables(), offer => offer.Caption == "确定");
        Player.Find<AmountSlider>().Value = dismissed;
        Click("确定", "是");
        Assert.Equal((after, after != "", null), (Muster, Player.All<UnitSheet>().Any(), GameWindow.Top));
    }

    [Fact]
    public void Outfitting_uses_the_plainest_blueprints_and_no_more_than_it_needs()
    {
        Build(TrainingGround.Armoury, 1);
        var unit = Unit("弓兵", 100, ready: 5);
        var bows = M_S_ShengChanTuZhi.FindEntities(blueprint => blueprint.f_itemtype == ItemType.弓);
        var plain = bows.First(bow => bow.f_rare == Rare.凡品);
        var fine = bows.First(bow => bow.f_rare == Rare.上品);
        plain.f_qty = 2;
        fine.f_qty = 3;
        fine.f_select_qty = 3;
        unit.f_exp = 30;
        Click("练武场", "可晋升", "开发兵装", "开发");
        Assert.Equal((3, 5), (fine.f_qty, unit.f_upgradenumbers));
        Click("开发兵装", "照此选足", "开发");
        Assert.Equal((0, 2, 100, 30), (plain.f_qty, fine.f_qty, unit.f_upgradenumbers, unit.f_exp));
    }

    [Fact]
    public void A_batch_of_blueprints_takes_none_of_a_grade_that_is_not_ticked()
    {
        Build(TrainingGround.Armoury, 1);
        Unit("弓兵", 100, ready: 5);
        var bow = M_S_ShengChanTuZhi.FindEntity(blueprint => blueprint is { f_itemtype: ItemType.弓, f_rare: Rare.珍品 })!;
        bow.f_qty = 3;
        Click("练武场", "可晋升", "开发兵装", "照此选足", "开发");
        Assert.Equal(3, bow.f_qty);
    }

    [Fact]
    public void Recruits_of_the_quartermaster_bring_their_own_morale()
    {
        ZhuJue.I.f_bingli = 80;
        ZhuJue.I.f_shiqi = 50;
        ZhuJue.I.f_gongxian = 5;
        GameWindow.ShowZhaoMuBuQuWindow().Amount.Value = 21;
        Click("确定");
        Assert.Equal((101, 56, 0), (ZhuJue.I.f_bingli, ZhuJue.I.f_shiqi, ZhuJue.I.f_gongxian));
    }

    static M_S_BuQu Unit(string type, int soldiers, int ready = 0)
    {
        var unit = M_S_BuQu.Create(ZhuJue.I, M_G_BingZhong.Require(type), soldiers);
        unit.f_upgradenumbers = ready;
        return unit;
    }
}
