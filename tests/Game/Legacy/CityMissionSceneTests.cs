namespace Fenggu.Game.Tests;

public class CityMissionSceneTests : GameTest
{
    readonly Driver player = new();

    public CityMissionSceneTests() => CityMissionSamples.Open();

    void Click(params string[] captions)
    {
        foreach (var caption in captions)
        {
            player.Settle();
            player.Click(caption);
        }
        player.Settle();
    }

    [Fact]
    public void One_helper_is_chosen_and_adds_what_his_card_promised()
    {
        var window = GameWindow.ShowMissionContinueWindow();
        var best = MissionPlus.Helpers().MaxBy(helper => helper.f_r_neizheng)!;
        best.NengLiRow()!.Set("nz_shangcai", 110);
        window.init(CityMissionSamples.Offer("征收赋税"));
        Click(best.FullName());
        window.SelectWorker(1);
        Assert.True(player.Sees("1 / 1") && player.Texts().Contains("+1"));
        Assert.Equal("协力人数已满", GameResult.Lines[0].Text);
        Click("进行任务");
        Assert.Equal("1", player.All<Field>().Single(field => field.Label.Value == "协力贡献").Value);
        Assert.Equal((0, false), (best.f_helptimes, best.f_isselected));
    }

    [Theory, InlineData("抓捕"), InlineData("驱逐")]
    public void A_real_contest_returns_to_the_result(string name)
    {
        ZhuJue.I.f_r_wuyi = 100;
        ZhuJue.I.f_r_wencai = 100;
        var mission = CityMissionSamples.Offer(name);
        GameMission.MissionStart(mission);
        player.Advance(0);
        player.SetUp();
        Click("开始");
        player.Find<ContestScene>().LeaveSheZhan();
        player.Settle();
        Assert.True(mission.f_isfinish && player.Sees("繁荣度增加了"));
    }

    [Fact]
    public void A_real_battle_is_fought_in_the_chosen_formation()
    {
        var wanted = M_G_ZhenXing.Of(ZhenXing.锥形阵);
        var unknown = M_G_ZhenXing.Of(ZhenXing.箕形阵);
        ZhuJue.NengLi.Set(wanted.f_dbname, true);
        ZhuJue.NengLi.Set(unknown.f_dbname, false);
        Option.I.f_zhujuezhenxing = ZhenXing.方阵;
        var mission = CityMissionSamples.Offer("剿灭");
        GameMission.MissionStart(mission);
        Click("更换阵形", unknown.f_showname);
        Assert.DoesNotContain(player.Clickables(), offer => offer.Caption == "选用");
        Click(wanted.f_showname, "选用", "返回", "出战");
        Assert.Equal(wanted.f_zhenxing, BattleManager.instance!.Battle._Armies.Single(army => army.isZhuJue()).ZhenXing);
        Click("开始战斗", "跳过", "离开");
        Assert.True(mission.f_times == 1 && player.Sees("基本贡献"));
        Assert.InRange(ZhuJue.I.f_bingli, 0, 2399);
    }

    [Fact]
    public void An_errand_ends_on_arrival()
    {
        var mission = PaoTuiMission.GetInstance().Create(M_G_Mission.Require("潜城毁垣"));
        var gold = ZhuJue.f_gold;
        mission.f_param_str = [ZhuJue.ShiLi!.GetCities().First(city => city != ZhuJue.City).f_name];
        GameMission.MissionStart(mission);
        for (player.Settle(); GameDialogue.Running != null; player.Settle()) GameDialogue.Advance();
        Assert.Equal((true, gold + 200, null), (mission.IsDeleted, ZhuJue.f_gold, GameController.BackAction));
        Assert.True(player.Sees("破坏城墙"));
    }
}
