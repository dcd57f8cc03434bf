namespace Fenggu.Game.Tests;

public class SiegeMissionTests : CityMissionTest
{
    [Theory]
    [InlineData("攻心", "有500敌方士兵倒向我方。", 5500, 60, 4500, 60, 4), InlineData("火攻", "敌方的兵力和士气下降了。", 5000, 60, 4200, 45, 4)]
    [InlineData("散布流言", "敌军士气下降了10。", 5000, 60, 5000, 50, 4), InlineData("鼓舞士气", "我军士气提升了12。", 5000, 72, 5000, 60, 4)]
    [InlineData("奇袭敌营", "敌方的兵力减少了1000。", 5000, 60, 4000, 60, 4), InlineData("伪报军情", "带兵离开了战场。", 5000, 60, 3500, 60, 3)]
    [InlineData("行刺", "重伤脱离了战场。", 5000, 60, 5000, 60, 3)]
    public void Support_works_for_either_side(string name, string news, int soldiers, int morale, int foes, int foeMorale, int generals)
    {
        foreach (var attacks in new[] { true, false })
        {
            var siege = Siege(attacks);
            Assert.True(Weight(name) > 0);
            Assert.Matches($"^{(attacks ? "北平攻略战" : "襄平守卫战")}中.*{news}$", Done(name));
            var attackers = (siege.f_attack_shibing, siege.f_attack_shiqi, siege.f_attack_wujiang.Count);
            var defenders = (siege.f_defen_shibing, siege.f_defen_shiqi, siege.f_defen_wujiang.Count);
            Assert.Equal(((soldiers, morale, 1), (foes, foeMorale, generals)), attacks ? (attackers, defenders) : (defenders, attackers));
            Assert.Contains(Foes[0], attacks ? siege.f_defen_wujiang : siege.f_attack_wujiang);
            siege.Delete();
        }
    }

    [Theory, InlineData("挖掘地道", true, 240), InlineData("巩固城防", false, 380)]
    public void Work_on_the_walls_is_one_sides_only(string name, bool attacks, int walls)
    {
        var wrongSide = Siege(!attacks);
        Assert.Equal(0, Weight(name));
        var siege = Siege(attacks);
        Assert.Equal(85, Weight(name));
        Done(name);
        Assert.Equal((walls, 300), (siege.f_defen_naijiu, wrongSide.f_defen_naijiu));
    }

    [Fact]
    public void Without_a_siege_nothing_is_offered_and_what_was_offered_comes_to_nothing()
    {
        var siege = Siege(attacks: false);
        var mission = Offer("火攻");
        siege.Delete();
        Assert.Equal(0, Weight("火攻"));
        Assert.Contains("没有用上", Content("火攻").DoMission(mission, null).Desc);
    }

    [Fact]
    public void The_last_hundred_stay_and_no_text_shows_a_negative_number()
    {
        var siege = Siege(attacks: true);
        siege.f_defen_shibing = 50;
        siege.f_defen_naijiu = 50;
        Assert.Contains("有0敌方士兵", Done("攻心"));
        Assert.Contains("下降了0。", Done("挖掘地道"));
        Assert.Equal((50, 50, 5000), (siege.f_defen_shibing, siege.f_defen_naijiu, siege.f_attack_shibing));
    }

    [Fact]
    public void The_assassin_picks_the_plain_general_nearest_his_mark_whatever_other_ranks_there_are()
    {
        Foes[1].f_shenfen = ShenFen.太守;
        Foes[0].f_r_wuyi = 66;
        Foes[1].f_r_wuyi = 65;
        Foes[2].f_r_wuyi = 80;
        Foes[3].f_r_wuyi = 30;
        Assert.True(Msn_XingCi.SortDuiShou(Foes[0], Foes[1], 66) < 0 && Msn_XingCi.SortDuiShou(Foes[1], Foes[0], 66) > 0);
        Siege(attacks: true);
        var mission = Offer("行刺");
        Assert.Equal("行刺严颜", mission.f_showname);
        Try(mission, FightResult.Lost);
        Assert.False(Foes[2].f_isshengbing);
        Try(mission);
        Assert.Equal((true, 80), (Foes[2].f_isshengbing, Foes[2].f_r_wuyi));
    }

    [Fact]
    public void Only_the_players_sentries_foil_a_ruse_and_only_a_ruse()
    {
        Siege(attacks: false);
        Rate(Player, 100);
        foreach (var name in new[] { "火攻", "征收赋税" }) Content(name).Create(Enemy, Template(name));
        Assert.Equal("", Done("加强戒备"));
        Assert.Equal("襄平守卫战中成功制止了敌方的火攻之计。", Plain(Try(Offer("加强戒备")).Desc));
        Assert.Contains("无隙可乘", Try(Offer("加强戒备")).Desc);
        Assert.Equal("征收赋税", Assert.Single(M_S_Mission.All, mission => mission.f_city == Enemy).f_showname);
    }

    [Theory]
    [InlineData("BattleFriendBingLiPlus", 1, 0, 0, 0), InlineData("BattleFriendShiQiPlus", 0, 1, 0, 0)]
    [InlineData("BattleEnemyBingLiPlus", 0, 0, -1, 0), InlineData("BattleEnemyShiQiPlus", 0, 0, 0, -1)]
    public void Battlefield_contents_change_one_figure_of_one_side(string content, params int[] signs)
    {
        var mission = MuBiaoMission.GetInstance().Create(Template("凿城"));
        Assert.Equal("", Behaviours.Create<MissionPlus>(content)!.GetResult(mission).Desc);
        var field = TempField.Open("襄平城下", BattleGroundType.野一般);
        field.Point.f_param = [.. field.Point.f_param, "北平", "襄平"];
        var armies = new[] { ArmyType.友军, ArmyType.敌军 }
            .Select(side => field.AddArmy(side, false, Player, default, M_G_BingZhong.All[0], 9000, (0, 0), morale: 50)).ToList();
        Assert.Contains("襄平城下", Behaviours.Create<MissionPlus>(content)!.GetResult(mission).Desc);
        Assert.Equal(signs, armies.SelectMany(army => new[] { Math.Sign(army.f_binngli - 9000), Math.Sign(army.f_shiqi - 50) }));
    }
}
