namespace Fenggu.Game.Tests;

public class CityMissionRunTests : CityMissionTest
{
    public CityMissionRunTests() => Stage.Current.Layer(1).Add(new GameWindow());

    static ZhanDouMissionWindow Muster => (ZhanDouMissionWindow)GameWindow.Top!;

    static void Run(M_S_Mission mission)
    {
        GameMission.MissionStart(mission);
        (GameWindow.Top as ZhanDouMissionWindow)?.enterBattle();
    }

    static void Attempt(M_S_Mission mission, int strength, int stamina, int soldiers)
    {
        Rate(Player, strength);
        Option.I.f_day = 0;
        Option.I.f_tipo = 100;
        Option.I.f_mingshu = 100;
        Player.f_isshengbing = false;
        Player.f_tili = stamina;
        Player.f_bingli = soldiers;
        Player.f_shiqi = 90;
        var attempts = mission.f_times;
        Run(mission);
        Assert.Equal(attempts + 1, mission.f_times);
    }

    [Theory, InlineData(GuanJie.九品, 0, 2000), InlineData(GuanJie.七品, 6000, 6000), InlineData(GuanJie.一品, 12500, 12500)]
    public void Every_city_mission_runs_to_its_end_through_real_fights_lost_and_won(GuanJie grade, int hall, int soldiers)
    {
        Player.f_guanjie = grade;
        M_S_FuDiSheShi.Require("演武堂").f_params_int = [hall];
        Siege(attacks: false);
        Siege(attacks: true);
        var before = (M_S_MapPoint.CountEntities, M_S_BuQu.All.Count(unit => unit.f_istemp), M_S_Army.CountEntities);
        var templates = M_G_Mission.FindEntities(template => !template.f_isshilimission);
        Assert.Equal(33, templates.DistinctBy(template => template.f_plusname).Count());
        foreach (var template in templates)
        {
            var mission = Offer(template.f_name);
            Assert.DoesNotContain("[var=", mission.f_showname + mission.f_desc);
            using var fights = new RealFights();
            Attempt(mission, strength: 10, stamina: 0, soldiers: 100);
            Assert.False(mission.f_isfinish, template.f_name);
            while (!mission.f_isfinish && mission.f_times < 5) Attempt(mission, strength: 90, stamina: 100, soldiers);
            Assert.True(mission.f_isfinish, $"{template.f_name}: {string.Join(' ', fights.Results)}");
            if (!Content(template.f_name).Talent.IsFought) Assert.Empty(fights.Results);
            else Assert.Equal((mission.f_times, mission.f_times - 1), (fights.Results.Count, fights.Results.IndexOf(FightResult.Win)));
        }
        Assert.Equal(before, (M_S_MapPoint.CountEntities, M_S_BuQu.All.Count(unit => unit.f_istemp), M_S_Army.CountEntities));
    }

    [Theory]
    [InlineData("", "繁荣度增加了"), InlineData("Msn_ZhaoMu", "繁荣度增加了")]
    [InlineData("BattleFriendBingLiPlus", "我军兵力"), InlineData("BattleFriendShiQiPlus", "我军士气")]
    [InlineData("BattleEnemyBingLiPlus", "敌军兵力"), InlineData("BattleEnemyShiQiPlus", "敌军士气")]
    public void A_content_that_no_city_offers_is_run_and_paid_but_stays_open(string content, string told)
    {
        var mission = Offer("维持治安");
        mission.f_reward = 50;
        Edit("维持治安", template => template.f_plusname = content);
        TempField.Open("襄平城下", BattleGroundType.野一般).Point.f_param = ["野一般", "北平", "襄平"];
        Assert.Contains(told, MissionPlus.GetInstance(mission.f_mission)!.GetResult(mission).Desc);
        Run(mission);
        Assert.Equal((100, false), (Player.f_niangongxian, mission.f_isfinish));
    }

    [Theory, InlineData("襄平", GuanJie.九品, 3), InlineData("襄平", GuanJie.五品, 5), InlineData("北平", GuanJie.五品, 0)]
    public void A_city_offers_eight_and_places_the_players_own(string city, GuanJie grade, int own)
    {
        Player.f_guanjie = grade;
        GameMission.RandomCityMission(City(city));
        Assert.Equal((8, 8), (M_S_Mission.CountEntities, M_S_Mission.All.DistinctBy(mission => mission.f_mission).Count()));
        var placed = M_S_Mission.FindEntities(mission => mission.f_map_point is { f_ishide: true });
        Assert.Equal(own, placed.Count);
        Assert.All(placed, mission => Assert.True(mission.f_mission.f_guanjie[0] <= grade));
    }

    [Fact]
    public void What_weighs_above_a_hundred_is_always_offered()
    {
        foreach (var relation in M_S_ShiLiGuanXi.All) relation.f_youhao = -1;
        GameMission.RandomCityMission(Home);
        Assert.Equal(5, M_S_Mission.All.Count(mission => mission.f_param_str is ["北平"]));
    }

    [Fact]
    public void Without_a_free_cell_there_is_no_mission()
    {
        for (var tries = 0; tries < 100; tries++) CityMissionSamples.Offer("征收赋税");
        Assert.InRange(M_S_Mission.CountEntities, 3, 99);
        Assert.All(M_S_Mission.All, mission => Assert.InRange(Vector2.Distance(mission.f_map_point!.f_pos, Home.f_city.f_pos), 3, 9.5));
    }

    [Theory]
    [InlineData("潜入放火", 5, 25, 88, 96, 96), InlineData("潜入放火", 90, 25, 88, 98, 98)]
    [InlineData("抓捕", 5, 10, 90, 98, 99)]
    public void An_attempt_costs_days_stamina_physique_and_fate_and_is_saved_whole(
        string name, int strength, int days, int stamina, int physique, int fate)
    {
        Rate(Player, strength);
        Option.I.f_day = 0;
        using var _ = SideTrip.StandIn(_ => FightResult.Win);
        Run(Offer(name));
        LoadSave();
        Assert.Equal((days, stamina, physique, fate), (Option.f_day, Player.f_tili, Option.I.f_tipo, Option.I.f_mingshu));
        Assert.Equal(1, M_S_Mission.All[0].f_times);
    }

    [Theory, InlineData("done"), InlineData("late"), InlineData("ill"), InlineData("alone"), InlineData("unplaced")]
    public void A_start_that_is_refused_changes_nothing(string reason)
    {
        var mission = Offer("剿灭");
        mission.f_isfinish = reason == "done";
        Option.I.f_day = reason == "late" ? 360 : 0;
        Player.f_isshengbing = reason == "ill";
        Player.f_bingli = reason == "alone" ? 0 : 1;
        if (reason == "unplaced") mission.f_map_point!.Delete();
        GameMission.MissionStart(mission);
        Assert.Equal((false, null, 0), (mission.f_iscurrent, GameWindow.Top, M_S_Army.CountEntities));
    }

    [Fact]
    public void A_lost_battle_costs_the_soldiers_there_are_and_the_next_meets_what_is_left()
    {
        Player.f_guanjie = GuanJie.七品;
        Player.f_bingli = 60;
        Rate(Player, 100);
        var mission = Offer("剿灭");
        var field = mission.f_map_point!;
        using (SideTrip.StandIn(_ =>
        {
            field.Armies(ArmyType.自军)[0].f_dead = 75;
            return FightResult.Lost;
        })) Run(mission);
        Assert.Equal((0, "野密林"), (Player.f_bingli, field.f_param[0]));
        Assert.Equal("与林寇交战中...", Try(mission, FightResult.Lost).Desc);

        Player.f_bingli = 3000;
        GameMission.MissionStart(mission);
        Muster.OnChangeBuQuQty(2500);
        Assert.Equal([30, 30, 30, 30, 30, 2500], M_S_Army.All.Select(army => army.f_buqus.GetTotalBingLi()));
        Assert.Equal(0, field.Armies(ArmyType.自军)[0].f_dead);
        using (Umpire.Preside()) Muster.enterBattle();
        Assert.True(mission.f_isfinish);
        Assert.InRange(Player.f_bingli, 2500, 3000);
    }

    [Theory]
    [InlineData(5999, 749, MissionDifficult.力有不逮), InlineData(6000, 3000, MissionDifficult.勉为其难)]
    [InlineData(12499, 9000, MissionDifficult.力所能及), InlineData(12500, 18751, MissionDifficult.游刃有余)]
    public void The_enemy_grows_with_the_drill_hall(int room, int soldiers, MissionDifficult grade)
    {
        M_S_FuDiSheShi.Require("演武堂").f_params_int = [room];
        Player.f_bingli = soldiers;
        Assert.Equal(grade, GameMission.GetMissionInfo(Offer("剿灭")).difficult);
    }

    [Theory, InlineData("抓捕"), InlineData("驱逐"), InlineData("剿灭")]
    public void A_talk_frames_the_fight_and_hears_how_it_ended(string name)
    {
        Edit(name, template => template.f_dialogue = "密令");
        var mission = Offer(name);
        using var _ = SideTrip.StandIn(_ => FightResult.Lost);
        Run(mission);
        Assert.Equal((1, 1, false), (mission.f_times, GameDialogue._info!.variables["step"], GameDialogue._info.variables["iswin"]));
    }

    [Fact]
    public void An_order_succeeds_whatever_the_last_duel_was()
    {
        using (SideTrip.StandIn(_ => FightResult.Lost)) SideTrip.Duel(Player, Foes[0], isQieCuo: false, _ => { });
        var mission = MuBiaoMission.GetInstance().Create(Template("凿城"));
        var gold = ZhuJue.f_gold;
        Run(mission);
        Assert.Equal((true, gold + 200), (mission.IsDeleted, ZhuJue.f_gold));
        Assert.Throws<NotSupportedException>(() => Template("凿城").MissionObject().Create(Home, Template("凿城")));
    }
}
