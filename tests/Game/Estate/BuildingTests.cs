namespace Fenggu.Game.Tests;

public sealed class BuildingTests : MansionTest
{
    [Fact]
    public void Exactly_enough_builds_a_building_that_then_stands_in_the_painting()
    {
        var before = Player.All<Picture>().Select(picture => picture.Path).Single(path => path?.StartsWith("Texture/Mansion/") == true);
        Stock(("资金", 400), ("木材", 40), ("铁矿", 40));
        Click("将军府", "冶兵坊", "建造");
        Assert.Equal(("冶兵坊建造完成", 0, 0), (Told, ZhuJue.f_gold, M_S_CangKu.CountEntities));
        Assert.Contains("在府邸中修建了", M_S_Life.All[^1].f_desc);
        Click("返回");
        Assert.True(Player.Sees("1级冶兵坊"));
        Assert.DoesNotContain(Player.All<Picture>(), picture => picture.Path == before);
    }

    [Theory]
    [InlineData("将军府", 2, "官阶未达到七品|资金不足|木材不足|铁矿不足|粮食不足|文房四宝不足")]
    [InlineData("书斋", 1, "将军府等级不足|资金不足|木材不足")]
    [InlineData("库藏", 1, "库藏已扩建至最大规模")]
    public void A_refusal_names_all_that_is_missing_and_takes_nothing(string name, int level, string refusal)
    {
        var facility = Build(name, level);
        ZhuJue.I.f_guanjie = GuanJie.八品;
        Stock(("资金", 7), ("木材", 7));
        Assert.False(new BuildPlan(facility).Build());
        Assert.Equal((refusal, level, 7, 7), (Told, facility.f_lv, ZhuJue.f_gold, CangKu.Qty_MuCai));
    }

    [Fact]
    public void The_thrifty_pay_a_fifth_less_rounded_up()
    {
        Option.I.f_techang1 = M_G_TeChang.GetEntity("节用");
        Assert.Equal([0, 1, 4, 6, 32, 81], new[] { 0, 1, 5, 7, 40, 101 }.Select(FuDiManager.ShengJiCaiLiaoQty));
        Stock(("资金", 320), ("木材", 32), ("铁矿", 33));
        Assert.True(new BuildPlan(Mansion.Facility("冶兵坊")).Build());
        Assert.Equal((0, 0, 1), (ZhuJue.f_gold, CangKu.Qty_MuCai, CangKu.Qty_TieKuang));
    }

    [Fact]
    public void The_talents_companions_outlast_an_extension_and_leave_the_level_alone()
    {
        Mansion.Facility(Mansion.Residence).f_value_int = 2;
        var residence = Build(Mansion.Residence, 2);
        Assert.Equal((4, 2), (residence.f_params_int[0], residence.CurrentLevel()!.f_params_int[0]));
        Assert.Contains("由4人增至5人", residence.Gives(residence.NextLevel()!));
    }

    [Theory]
    [InlineData("马舍", "官阶达到六品解锁")]
    [InlineData("兰亭", "将军府达到3级解锁")]
    [InlineData("练武场", "前往将军府建造")]
    public void An_unbuilt_yard_says_what_it_takes(string name, string answer)
    {
        Click(name);
        Assert.Equal((answer, false), (Told, GamePage.isShowing()));
    }

    [Fact]
    public void A_buildings_header_says_what_is_lacking_and_leads_to_its_extension()
    {
        Build(Mansion.Council, 1);
        Stock(("资金", 1000), ("木材", 140), ("铁矿", 40), ("粮食", 150));
        Click("议事厅");
        Assert.True(Player.Sees("2级将军府、资金500"));
        Click("扩建");
        Assert.True(JiangJunFuPage.isCurrentSheShi("武官_议事厅"));
    }

    [Fact]
    public void A_claim_pays_once_moves_the_chain_on_and_raises_the_hall()
    {
        var first = M_S_ChengJiu.Require("武官_官阶_0");
        Achievements.Hall.f_params_int = [95, 100];
        ZhuJue.I.f_guanjie = GuanJie.八品;
        GameChengJiu.Up(ChengJiu.官阶);
        Click("将军府", "成就 1", "领取");
        Assert.DoesNotContain(Player.Clickables(), offer => offer.Caption == "领取");
        Achievements.Claim(first);
        Assert.Equal((800, 30, 2), (ZhuJue.f_gold, CangKu.Qty_MuCai, Achievements.Hall.f_lv));
        Assert.Equal([105, 250], Achievements.Hall.f_params_int);
        Assert.Equal(1, Achievements.Current.Single(row => row.f_type == "官阶").f_lv);
    }

    [Theory]
    [InlineData(1, "，万卷楼与采风堂便可")]
    [InlineData(2, "，万卷楼便可")]
    [InlineData(3, null)]
    public void The_hall_names_the_buildings_that_its_next_level_helps(int level, string? helped)
    {
        Achievements.Hall.f_lv = level;
        Click("将军府", "成就");
        Assert.Equal(helped != null, Player.Sees("正厅再升一级" + helped));
    }

    [Fact]
    public void Rest_is_offered_only_to_the_tired()
    {
        Click("休息");
        Assert.Equal("体力已满，无需休息", Told);
        ZhuJue.f_tili = 99;
        Click("休息");
        Assert.IsType<XiuXiWindow>(GameWindow.Top);
    }

    [Theory]
    [InlineData(7, 2, "7/3")]
    [InlineData(0, 0, "0/3")]
    public void A_blueprints_material_says_for_how_many_it_is_enough(int stock, int batches, string figures)
    {
        var need = M_S_ShengChanCaiLiao.All[0];
        need.f_qty = 3;
        Stock((need.f_cailiaoname, stock));
        Assert.Equal(batches, Stage.Current.Layer(5).Add(new CaiLiaoOption()).Init(need));
        Assert.True(Player.Sees(figures));
    }
}
