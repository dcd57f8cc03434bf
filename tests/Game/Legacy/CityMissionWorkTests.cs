namespace Fenggu.Game.Tests;

public class CityMissionWorkTests : CityMissionTest
{
    const string Taxes = "征收赋税", Rounds = "维持治安", Arrest = "抓捕";

    [Theory]
    [InlineData(48, MissionDifficult.力有不逮, new[] { 12, 12, 26 })]
    [InlineData(61, MissionDifficult.勉为其难, new[] { 15, 35 })]
    [InlineData(156, MissionDifficult.力所能及, new[] { 59 })]
    [InlineData(240, MissionDifficult.游刃有余, new[] { 65 })]
    public void The_weak_need_several_attempts_and_the_strong_earn_up_to_a_half_more(int strength, MissionDifficult grade, int[] pay)
    {
        Edit(Rounds, template => template.f_nenglivalue = [100]);
        Rate(Player, strength);
        var mission = Offer(Rounds);
        Assert.Equal(grade, GameMission.GetMissionInfo(mission).difficult);
        var results = pay.Select(_ => Try(mission)).ToList();
        Assert.Equal(pay, results.Select(result => result.TotalGongXian));
        Assert.Equal(pay.Length - 1, results.FindIndex(result => result.isFinish));
        Assert.Equal((pay.Sum(), pay.Sum()), (Player.f_niangongxian, Player.f_jidugongxian));
    }

    [Fact]
    public void A_lost_fight_stops_short_tires_the_opponent_and_a_later_win_yields_the_whole()
    {
        Rate(Player, 100);
        var mission = Offer(Arrest);
        var lost = Try(mission, FightResult.Lost);
        Assert.Equal(("与梁上飞贼搏斗中...", 27, 300), (lost.Desc, lost.TotalGongXian, Home.f_fanrongdu));
        Assert.Equal(0, Try(mission, FightResult.Lost).TotalGongXian);
        Content(Arrest).PrepareBattle(mission);
        Assert.Equal((10, 40, false), (DanTiaoManager.EnemyWuJiang.f_tili, DanTiaoManager.EnemyWuJiang.f_r_wuyi, DanTiaoManager.isQieCuo));
        Assert.Equal((3 + 25, 315), (Try(mission).TotalGongXian, Home.f_fanrongdu));
    }

    [Theory, InlineData(5, 315), InlineData(100, 322)]
    public void A_first_win_completes_it_however_weak_the_winner(int strength, int prosperity)
    {
        Rate(Player, strength);
        Assert.True(Try(Offer(Arrest)).isFinish);
        Assert.Equal(prosperity, Home.f_fanrongdu);
    }

    [Fact]
    public void The_last_learned_skill_raises_the_effect_and_lowers_the_pay()
    {
        Edit("修补城墙", template => template.f_jinengs = ["版筑", "营国", "王佐"]);
        foreach (var row in Player.Skills()) row.Delete();
        foreach (var skill in new[] { "版筑", "营国", "王佐" }) M_S_Skill.Create(Player, M_G_Skill.Require(skill), skill != "王佐");
        Rate(Player, 100);
        var result = Try(Offer("修补城墙"));
        Assert.Equal((60, -12, 300 + 108), (result.JiBenGongXian, result.JiNengGongXian, Home.f_naijiu));
    }

    [Fact]
    public void Only_the_first_close_helper_is_spent_and_paid()
    {
        M_S_WuJiang[] friends = [Friend("荀彧", closeness: 59), Friend("荀攸"), Friend("郭嘉")];
        foreach (var friend in friends) friend.NengLiRow()!.Set("nz_shangcai", 199);
        Assert.Equal(1, Try(Offer(Taxes)).XieLiGongXian);
        Assert.Equal((1, 1), (friends[0].f_helptimes, friends[1].f_helptimes + friends[2].f_helptimes));
    }

    [Fact]
    public void A_colleague_finishes_it_at_once_for_double_pay()
    {
        var mission = Offer(Rounds);
        var holder = Serve("荀彧", "襄平");
        Rate(holder, 1);
        mission.f_wujiang = holder;
        holder.f_gongxian = 0;
        var points = M_S_MapPoint.CountEntities;
        GameMission.AutoFinish(mission);
        Assert.Equal((100, 308, true, points - 1), (holder.f_gongxian, Home.f_fanrongdu, mission.IsDeleted, M_S_MapPoint.CountEntities));
    }

    [Theory]
    [InlineData(GuanJie.八品, "安抚流民头目", 1), InlineData(GuanJie.六品, "安抚宗族耆老", 2), InlineData(GuanJie.无, "安抚地方豪强", 3)]
    public void At_home_the_grade_chooses_the_opponent_and_elsewhere_the_city(GuanJie grade, string title, int stars)
    {
        Player.f_guanjie = grade;
        Enemy.f_guimo = CityGuiMo.中;
        var mission = Offer("安抚");
        Assert.Equal((title, stars), (mission.f_showname, mission.f_stars));
        Assert.Equal("安抚宗族耆老", Content("安抚").Create(Enemy, Template("安抚"))!.f_showname);
    }

    [Theory]
    [InlineData("收集材料", "集市", 40, 60), InlineData("收集材料", "集市", 41, 0), InlineData("制作构件", "集市", 19, 0)]
    [InlineData("制作构件", "集市", 60, 60), InlineData("修筑房舍", "集市", 40, 60), InlineData("修筑房舍", "集市", 81, 0)]
    [InlineData("筹办集市", "集市", 60, 75), InlineData("筹办集市", "集市", 59, 0), InlineData("开垦新田", "集市", 60, 0)]
    [InlineData("开垦新田", "农田", 60, 75), InlineData("生产军备", "步兵营", 60, 75), InlineData("修筑城楼", "箭楼", 99, 75)]
    public void Builders_are_offered_by_the_stage_or_kind_of_the_building(string name, string building, int progress, int weight)
    {
        Aim(building, progress);
        Assert.Equal(weight, Weight(name));
        Home.f_fangzhen = FangZhen.充实内政;
        Assert.Equal(weight == 75 ? 0 : weight, Weight(name));
    }

    [Theory]
    [InlineData("收集材料", "襄平的集市修建进度增加了5%。"), InlineData("惩治", "襄平的集市修建进度增加了5%。")]
    [InlineData("修补城墙", "襄平的城防耐久提高了60。"), InlineData("训练士兵", "襄平的军队士气增加了12。")]
    [InlineData("招募士兵", "襄平的兵力增加了1100。"), InlineData("剿灭", "襄平的繁荣度增加了15。")]
    [InlineData("破坏城防", "北平的城防耐久降低了80。"), InlineData("煽动民心", "北平的繁荣度下降了15。")]
    [InlineData("游说守军", "北平的兵力减少了1000。"), InlineData("离间敌将", "北平的武将简雍忠诚下降了。")]
    public void Work_changes_the_figure_it_tells_of(string name, string told)
    {
        var slot = Aim("集市", 95);
        Build("襄平", "符节台");
        Build("襄平", "都护府");
        int[] Figures() =>
        [
            slot.f_buildpercent, Home.f_naijiu, Home.f_shiqi, Home.Soldiers(), Home.f_fanrongdu,
            -Enemy.f_naijiu, -Enemy.f_fanrongdu, -Enemy.Soldiers(), -Person("简雍").f_zhongcheng,
        ];
        var before = Figures();
        Assert.Equal(told, Done(name));
        var change = Assert.Single(Figures().Zip(before, (now, then) => now - then), change => change != 0);
        Assert.Equal(name == "离间敌将" ? "15" : string.Concat(told.Where(char.IsAsciiDigit)), $"{change}");
    }

    [Fact]
    public void Taxes_and_harvest_are_a_tenth_of_the_income_and_arson_burns_either_stock()
    {
        var expected = (5000 + Mathf.RoundToInt(0.1f * Home.ZiJinIn()), 50000 + Mathf.RoundToInt(0.1f * Home.LiangCaoIn()));
        Done(Taxes);
        Done("督办收成");
        Assert.Equal(expected, (Home.f_zijin, Home.f_liangcao));
        Assert.NotEqual(5000, Home.f_zijin);
        var fires = Enumerable.Range(0, 12).Select(_ =>
        {
            Enemy.f_zijin = 5000;
            Enemy.f_liangcao = 50000;
            GameMission.AutoFinish(Offer("潜入放火"));
            return (Enemy.f_zijin, Enemy.f_liangcao);
        });
        Assert.Equal([(4000, 50000), (5000, 40000)], fires.Distinct().Order());
    }

    [Theory, InlineData(150, 50), InlineData(90, 0)]
    public void Persuasion_leaves_a_hundred_and_never_tells_of_less_than_none(int soldiers, int lost)
    {
        var mission = Offer("游说守军");
        foreach (var unit in Enemy.GetBuQus()) unit.f_qty = soldiers / 2;
        Assert.Equal($"北平的兵力减少了{lost}。", Plain(Content("游说守军").DoMission(mission, null).Desc));
        Assert.Equal(soldiers - lost, Enemy.Soldiers());
    }

    [Fact]
    public void Sabotage_aims_at_the_most_hated_neighbour_that_is_worth_it()
    {
        var others = Enemy.Neighbours().Where(city => city != Home).Take(1).Append(Home).ToList();
        Found("袁绍", others[0].f_name);
        others = [.. Enemy.Neighbours().Intersect(others)];
        foreach (var relation in M_S_ShiLiGuanXi.All.ToList()) relation.Delete();
        Relate("公孙瓒", others[0].f_shili, 45);
        Relate("公孙瓒", others[1].f_shili, 10);
        Assert.Equal((55, 90), (Content("煽动民心").GetCityMissionPercent(Enemy), Content("破坏城防").GetCityMissionPercent(Enemy)));
        var mission = Content("煽动民心").Create(Enemy, Template("煽动民心"))!;
        Assert.Equal((others[1].f_name, 60), (mission.f_param_str[0], mission.f_zhongyaoxing));
        foreach (var city in others) city.f_naijiu = city.f_maxnaijiu / 2;
        Assert.Null(Content("破坏城防").Create(Enemy, Template("破坏城防")));
    }

    [Fact]
    public void A_chained_plain_mission_raises_the_bonus_of_its_chain_and_the_building()
    {
        Edit("凿城", template => template.f_liansuo = "城防");
        var slot = Aim("箭楼", 95);
        Player.f_guanjie = GuanJie.六品;
        Assert.Equal(58, new MissionPlus().GetReward(isLianSuo: true, 1));
        var chain = new[] { 100, 0 }.Select(reward =>
        {
            var mission = MuBiaoMission.GetInstance().Create(Template("凿城"));
            mission.f_reward = reward;
            return mission;
        }).ToList();
        Assert.Equal(117, new MissionPlus().GetResult(chain[0]).TotalGongXian);
        Assert.Equal(("军·凿城", 17, 100, 300), (chain[1].f_showname, chain[1].f_plusreward, slot.f_buildpercent, Home.f_fanrongdu));
    }
}
