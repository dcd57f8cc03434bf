namespace Fenggu.Game.Tests;

public sealed class CouncilTests : MansionTest
{
    [Theory]
    [InlineData(7, "3:1 4:2 5:3", "3 4", 0)]
    [InlineData(5, "5:1 2:0 3:2", "2 3", 0)]
    [InlineData(9, "3:1 4:2 11:4", "3 4", 2)]
    [InlineData(40, "50:1 60:1 70:1", "", 35)]
    public void Assigning_leaves_fewest_idle_and_prefers_the_better_tasks(int idle, string tasks, string sent, int atWork)
    {
        Build(Mansion.Council, 3);
        var open = M_S_MenKeRenWu.FindEntities(task => task.f_isrenwu);
        foreach (var (task, terms) in open.Zip(tasks.Split(' ').Select(task => task.Split(':').Select(int.Parse).ToArray())))
        {
            task.f_renshu_qty = terms[0];
            task.f_rare = (Rare)terms[1];
        }
        YiShiTingManager.AutoFenPei(idle);
        Assert.Equal(sent, string.Join(' ', open.Where(task => task.f_issend).Select(task => task.f_renshu_qty)));
        Assert.Equal((atWork, atWork * 24), (Retainers.PaidWork!.f_renshu_qty, Retainers.PaidWork.f_rewardqty));
    }

    [Fact]
    public void Retainers_are_hired_sent_and_paid_for_once_after_the_year()
    {
        Build(Mansion.Council, 1);
        Stock(("资金", 95));
        Click("议事厅", "招收门客", "最大", "确定", "派遣");
        Assert.Equal((4, 15, "门客人数不足"), (Retainers.Kept, ZhuJue.f_gold, Told));
        Click("招收门客");
        Assert.DoesNotContain("确定", Player.Clickables().Select(clickable => clickable.Caption));
        Click("取消");
        Click("+1", "+1");
        YiShiTingManager.SeasonFinish();
        YiShiTingManager.SeasonStart();
        var work = Assert.Single(M_S_MenKeRenWu.All);
        Click("府邸", "议事厅", "领取");
        Retainers.Collect([work]);
        Assert.Equal((55, 2, 4, false), (ZhuJue.f_gold, M_S_MenKeRenWu.CountEntities, Retainers.Idle, Retainers.AreBack));
    }

    [Fact]
    public void An_extension_adds_a_task_unless_rewards_wait()
    {
        Build(Mansion.Council, 2);
        Assert.Equal((3, 20), (M_S_MenKeRenWu.CountEntities, Retainers.PaidWork!.f_maxrenshu));
        Retainers.Employ(Retainers.PaidWork, 1);
        YiShiTingManager.SeasonFinish();
        Build(Mansion.Council, 3);
        Assert.Equal(20, Assert.Single(M_S_MenKeRenWu.All).f_maxrenshu);
    }

    [Theory]
    [InlineData(15, 18)]
    [InlineData(25, 31)]
    public void A_good_housekeeper_gets_a_fifth_more(int reward, int paid)
    {
        Build(Mansion.Council, 1);
        Marry("精打细算");
        var work = Retainers.PaidWork!;
        work.f_issend = true;
        work.f_isfinish = true;
        work.f_rewardqty = reward;
        Retainers.Collect([work]);
        Assert.Equal($"「精打细算」生效|获得资金{paid}", Told);
    }

    [Fact]
    public void A_survey_yields_month_by_month_and_a_new_one_replaces_what_is_left()
    {
        RegionSurvey.Dispatch(Zhou.荆楚);
        Option.I.f_day = 30;
        Assert.False(RegionSurvey.GoodsWait);
        Option.I.f_day = 31;
        RegionSurvey.Dispatch(Zhou.中原);
        Assert.Equal([(1, Zhou.荆楚), (2, Zhou.中原), (3, Zhou.中原)], M_S_YiShiTingRecord.All.Select(record => (record.f_yue, record.f_zhou)));
        var due = M_S_YiShiTingRecordDetail.All.Where(line => line.f_record.f_yue == 1).Sum(line => line.f_qty);

        Build(Mansion.Council, 1);
        Click("议事厅", "体察民情", "返回", "体察民情", "收入库藏");
        Assert.Equal((due, false), (M_S_CangKu.All.Sum(stock => stock.f_qty), RegionSurvey.GoodsWait));
        Assert.Equal(Zhou.荆楚, Assert.Single(M_S_TeChan.All, row => row.f_isknow).f_zhou);
    }

    [Fact]
    public void A_survey_yields_also_in_a_year_that_began_months_late()
    {
        Option.I.f_day = 130;
        RegionSurvey.Dispatch(Zhou.荆楚);
        Assert.Equal([5, 6], M_S_YiShiTingRecord.All.Select(record => record.f_yue));
    }

    [Theory]
    [InlineData(30, false, "派遣中")]
    [InlineData(91, false, "体察民情")]
    [InlineData(91, true, "已访毕")]
    public void A_surveyed_region_is_barred_while_its_people_are_out_or_another_waits(int day, bool hasAnother, string shown)
    {
        var home = ZhuJue.City!.f_city.f_zhou;
        foreach (var city in M_S_City.FindEntities(city => city.f_shili == ZhuJue.I.f_shili && city.f_city.f_zhou != home)) city.f_shili = "";
        if (hasAnother) M_S_City.FindEntity(city => city.f_city.f_zhou != home)!.f_shili = ZhuJue.I.f_shili;
        RegionSurvey.Dispatch(home);
        Option.I.f_day = day;
        GamePage.ShowMinQing();
        Player.Settle();
        var card = Player.All<YiShiTingQuYu>().First();
        Assert.Contains(shown, card.ActiveDescendants().OfType<Text>().Select(text => text.PlainText));
    }

    [Fact]
    public void Nobody_is_sent_out_once_the_year_is_used_up()
    {
        Option.I.f_day = GameDay.DaysInYear;
        GamePage.ShowMinQing();
        Click("体察民情");
        Assert.Equal((0, "主角"), (M_S_YiShiTingRecord.CountEntities, Player.Find<ZhuJuePage>().Title));
    }
}
