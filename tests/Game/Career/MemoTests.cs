namespace Fenggu.Game.Tests;

public class MemoTests : CareerTest
{
    static M_S_JiYao Memo(string kind) => M_S_JiYao.FirstBy_type(kind)!;

    static string? Says(string kind)
    {
        GameJiYaoManager.CheckJiYao();
        return Memo(kind).f_isshow ? Memo(kind).f_desc : null;
    }

    [Theory]
    [InlineData(1, JiJie.夏, 0, null)]
    [InlineData(1, JiJie.秋, 79, "时间已过半")]
    [InlineData(1, JiJie.秋, 80, null)]
    [InlineData(0, JiJie.春, 79, "未能取得")]
    [InlineData(0, JiJie.春, 80, null)]
    [InlineData(0, JiJie.春, 105, "优异")]
    public void Contribution_is_spoken_of_in_autumn_or_when_the_edicts_are_spent(int edicts, JiJie season, int earned, string? words)
    {
        Option.I.f_zhengling = edicts;
        Option.I.f_jijie = season;
        Player.f_niangongxian = earned;
        if (words == null) Assert.Null(Says("往季贡献"));
        else Assert.Equal((true, earned < 80), (Says("往季贡献")!.Contains(words), Memo("往季贡献").f_isbad));
    }

    [Fact]
    public void The_highest_grade_is_promised_no_merit()
    {
        Player.TakeGrade(GuanJie.一品);
        Option.I.f_zhengling = 0;
        Player.f_niangongxian = 2000;
        Assert.Null(Says("往季贡献"));
    }

    [Fact]
    public void A_delivery_follows_the_stock_even_when_dismissed_but_not_after_it_was_handed_in()
    {
        M_S_MissionII.ForEachEntity(row => row.Delete());
        var mission = M_S_MissionII.NewEntity(row =>
        {
            row.f_isaccept = true;
            row.f_param_str = [CangKu.MuCai];
            row.f_param_int = [100];
        });
        mission.f_mission = M_G_MissionII.FindEntity(kind => kind.f_type == MissionIIType.材料)!;
        CangKu.Qty_MuCai = 99;
        Assert.EndsWith("(数量：99/100)", Says("任务"));
        Memo("任务").f_isclose = true;
        CangKu.Qty_MuCai = 100;
        Assert.EndsWith("(数量：99/100)", Says("任务"));
        Assert.True(mission.f_isfinish);
        MissionGoods.MarkHandedIn(mission);
        CangKu.Qty_MuCai = 0;
        DB.Save();
        Assert.True(mission.f_isfinish);
    }

    [Theory, InlineData(30, 30, ""), InlineData(29, 30, "命数"), InlineData(30, 29, "体魄")]
    public void Fate_or_health_below_his_years_is_spoken_of_and_nothing_that_is_well(int fate, int health, string told)
    {
        Player.f_old = 30;
        Option.I.f_mingshu = fate;
        Option.I.f_tipo = health;
        Assert.Equal(told, string.Concat(new[] { "命数", "体魄", "成就" }.Where(kind => Says(kind) != null)));
    }

    [Theory]
    [InlineData(0, 0, "资金和粮食")]
    [InlineData(99999, 0, "你的粮食")]
    [InlineData(0, 99999, "你的资金无法")]
    public void Upkeep_names_what_is_lacking(int gold, int grain, string words)
    {
        GiveTroops(1000);
        Player.f_gold = gold;
        CangKu.Qty_LiangShi = grain;
        Assert.Null(Says("部曲开销"));
        Unlock("练武场", 2000);
        Assert.Contains(words, Says("部曲开销"));
    }

    [Theory, InlineData(GuanJie.八品, true), InlineData(GuanJie.七品, false), InlineData(GuanJie.无, false)]
    public void Recruiting_is_promised_only_while_it_is_closed(GuanJie grade, bool isPromised)
    {
        Unlock("练武场", 2000);
        Player.TakeGrade(grade);
        Assert.Equal(isPromised, Says("部曲招募")!.Contains("官至七品"));
    }

    [Fact]
    public void A_better_weapon_is_advised_but_not_an_equal_one_and_the_guide_agrees()
    {
        Player.Items().ForEach(item => item.DeleteWithDetail());
        var model = M_G_BaoWu.FindEntity(item => item.f_itemtype.IsWuQi() && !item.f_isunique)!;
        var idle = ShengChenUtil.CreateBaoWu(model, Player, false);
        var borne = ShengChenUtil.CreateBaoWu(model, Player, false);
        Assert.StartsWith("未装备武器", Says("更好的武器"));
        borne.f_zhuangbeizhong = true;
        borne.f_gongji = idle.f_gongji;
        borne.f_fangyu = idle.f_fangyu;
        Assert.Null(Says("更好的武器"));
        Assert.Null(TT_07_BaoWu.Treasure);
        idle.f_gongji++;
        Assert.StartsWith("你有了更好的武器", Says("更好的武器"));
        Assert.Equal(idle, TT_07_BaoWu.Treasure);
    }

    [Fact]
    public void A_high_grade_expects_skill_and_colleagues_but_a_ruler_is_spared()
    {
        string[] kinds = ["军事能力", "武艺能力", "同僚数量"];
        Assert.All(kinds, kind => Assert.Null(Says(kind)));
        Player.TakeGrade(GuanJie.一品);
        Assert.All(kinds, kind => Assert.NotNull(Says(kind)));
        HeadStart.Give(Standing.Ruler);
        Assert.All(kinds, kind => Assert.Null(Says(kind)));
    }

    [Fact]
    public void Who_has_as_many_colleagues_as_his_house_holds_is_sent_to_extend_it()
    {
        Player.TakeGrade(GuanJie.三品);
        var house = Mansion.Facility(Mansion.Residence);
        house.f_params_int = [5];
        foreach (var general in M_S_WuJiang.FindEntities(Companionship.MayAsk).Take(5)) Companionship.Join(general);
        MemoRoutes.Of(Memo("同僚数量"))!();
        Assert.True(JiangJunFuPage.isCurrentSheShi(house.f_name));
    }

    [Fact]
    public void The_year_end_reopens_all_but_what_is_told_once()
    {
        GameJiYaoManager.DuShu();
        Assert.Contains(Memo("第一次巡城"), GameJiYaoManager.OpenEntries);
        User.Click("记要");
        while (GameJiYaoManager.OpenEntries.Count > 0) User.Click(User.All<IconButton>().First(button => button.AccessibleName == "不再提醒"));
        User.Press(Key.Escape);
        User.Advance(0.1f);
        Assert.False(User.Sees("记要"));
        GameJiYaoManager.SeasonFinish();
        Assert.Equal((false, true), (Memo("任务").f_isclose, Memo("第一次巡城").f_isclose));
    }

    [Fact]
    public void A_memo_of_the_mansion_opens_it_on_what_it_speaks_of()
    {
        var user = Headless.StartWithStage(seed: 1);
        SampleGame.Play();
        ZhuJue.f_gold = 9999;
        CangKu.Qty_MuCai = 9999;
        CangKu.Qty_TieKuang = 9999;
        MemoRoutes.Of(Memo("府邸升级"))!();
        Assert.NotEqual(Mansion.Facility(Mansion.Residence), HouseMemos.Extensible[0]);
        Assert.True(JiangJunFuPage.isCurrentSheShi(HouseMemos.Extensible[0].f_name));

        MemoRoutes.Of(Memo("成就"))!();
        user.Settle();
        Assert.True(user.Sees("成就点"));

        Retainers.Hall.f_isunlock = true;
        MemoRoutes.Of(Memo("访客"))!();
        user.Settle();
        Assert.False(user.Sees("招收门客"));
        Assert.IsType<YiShiTingIIPage>(GamePage.Current);
    }

    [Theory, InlineData("剿灭山贼", nameof(ZsMissionWindow)), InlineData("筹集", nameof(WuGuanShiLiPage))]
    public void A_missions_memo_leads_to_its_place_or_where_there_is_none_to_its_page(string name, string screen)
    {
        Player.TakeGrade(GuanJie.五品);
        var template = M_G_MissionII.Require(name);
        MissionIIPlus.GetInstance(template)!.Create(template)!.f_isaccept = true;
        MemoRoutes.Of(Memo("任务"))!();
        User.Settle();
        Assert.Equal(screen, (GameWindow.Top ?? (object)GamePage.Current!).GetType().Name);
    }

    [Fact]
    public void A_mission_that_asks_for_goods_says_on_its_page_where_they_come_from()
    {
        Player.TakeGrade(GuanJie.五品);
        var template = M_G_MissionII.Require("筹集");
        var mission = MissionIIPlus.GetInstance(template)!.Create(template)!;
        mission.f_isaccept = true;
        MemoRoutes.Of(Memo("任务"))!();
        User.Settle();
        Assert.True(User.Sees($"在{MissionGoods.NearestSource(mission.Material()!)!.ShowName()}等出产之地巡城可得"));
        Assert.True(User.Sees(ServiceMemos.Tally(mission)!));
    }

    [Fact]
    public void No_missing_row_stops_a_save()
    {
        Player.TakeGrade(GuanJie.一品);
        M_S_MissionII.NewEntity(mission => mission.f_isaccept = true);
        foreach (var row in (List<Row>)[.. M_S_JiYao.All.Skip(3), .. M_S_FuDiSheShi.All, .. M_S_ShengChanTuZhi.All, ZhuJue.NengLi])
            row.Delete();
        Player.f_gold = 1234;
        DB.Save();
        Player.f_gold = 0;
        DB.Load(Option.I.f_slotid);
        Assert.Equal(1234, Player.f_gold);
    }
}
