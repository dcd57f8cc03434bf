using static Fenggu.Samples.BattleSamples;

namespace Fenggu.Game.Tests;

public class PlayedSiegeTests : SiegeTest
{
    [Theory]
    [InlineData(Standing.Officer, true, "前往军中 返回 前往军中 出战")]
    [InlineData(Standing.Governor, false, "编制军队 自动编制 返回 编制军队 出战")]
    public void The_year_waits_for_the_first_siege_of_his_city_and_lent_soldiers_come_home(Standing standing, bool attacking, string clicks)
    {
        static bool IsLent(M_S_BuQu unit) => unit is { f_istemp: true, f_city: not null };
        var first = Siege(standing, attacking);
        var third = M_S_City.All.First(city => city.HasOwner() && city.f_shili != Home.f_shili && city.f_status == CityStatus.平常);
        GameController.CreateMSBattle(third, Home);
        var armiesElsewhere = M_S_Army.All.Count;
        GameController.SeaonFinish();
        Click(clicks.Split(' '));
        Assert.Null(GameWindow.Top);
        Click("全军出击", "开始战斗");
        Assert.Contains(M_S_BuQu.All, IsLent);
        Assert.True(DB.SavesHeld && User.Sees(attacking ? "攻陷主城" : "坚持主城15回合"));
        Click("跳过", "离开");
        Assert.True(User.Sees("你在此战消灭了") && User.Sees("基本贡献"));
        Assert.DoesNotContain(M_S_BuQu.All, IsLent);
        Assert.Equal(armiesElsewhere, M_S_Army.All.Count);
        Assert.DoesNotContain(first, M_S_Battle.All);
        User.Press(Key.Escape);
        User.AdvanceUntil(() => M_S_Battle.All.Count == 0);
        Assert.DoesNotContain(M_S_BuQu.All, IsLent);
    }

    [Theory]
    [InlineData(Standing.Governor, true, "将军，粮草已齐，前军已抵敌境")]
    [InlineData(Standing.Ruler, true, "报——！主公，粮草已齐，前军已抵敌境")]
    [InlineData(Standing.Governor, false, "将军，烽火连举，敌军已到城外三十里")]
    public void The_herald_knows_whom_he_serves_and_who_attacks(Standing standing, bool attacking, string words)
    {
        GameDialogue.StartConversation(new D_ZhanDouKaiShi(Siege(standing, attacking)));
        User.Settle(frame: 0.1f);
        Assert.True(User.Sees(words));
    }

    [Fact]
    public void In_a_hungry_city_the_herald_says_nothing_of_full_stores()
    {
        var siege = Siege(Standing.Governor);
        CityAccounts.LastShortages.Starving.Add(Home);
        GameDialogue.StartConversation(new D_ZhanDouKaiShi(siege));
        User.Settle(frame: 0.1f);
        Assert.False(User.Sees("粮草已齐"));
        GameDialogue.Advance();
        User.Settle(frame: 0.1f);
        Assert.True(User.Sees("偏偏仓中粮尽"));
    }

    [Fact]
    public void He_who_is_far_away_hurries_home_to_the_siege()
    {
        Siege(Standing.Governor, attacking: false);
        var elsewhere = M_G_City.All.First(city => city.f_name != Home.f_name);
        Option.I.f_city = elsewhere.f_name;
        Option.I.f_worldpos = elsewhere.f_pos;
        GameController.SeaonFinish();
        User.Settle(frame: 0.1f);
        Assert.True(User.Sees("星夜赶回"));
        Assert.Equal((Home.f_name, Home.f_city.f_pos), (SiegeView.Focus!.origin_city, Option.I.f_worldpos));
    }

    [Theory]
    [InlineData(FightResult.Win, 10, 7, "因决战胜利，敌军现在士气消沉")]
    [InlineData(FightResult.Lost, 7, 10, "因决战失利，我军现在士气消沉")]
    public void The_side_whose_champion_loses_keeps_seven_tenths_of_its_morale(FightResult result, int ours, int theirs, string words)
    {
        var field = GameAutoBattle.CreateZhanChang(Siege(Standing.Officer));
        foreach (var row in M_S_Army.All) row.f_shiqi = 10;
        using var _ = SideTrip.StandIn(_ => result);
        var talk = new D_ZhiShi(field);
        GameDialogue.StartConversation(talk);
        talk.actions["enteryingzhan"]();
        Assert.All(field.Side(isAttacker: true), row => Assert.Equal(ours, row.f_shiqi));
        Assert.All(field.Side(isAttacker: false), row => Assert.Equal(theirs, row.f_shiqi));
        User.Settle(frame: 0.1f);
        Assert.True(User.Sees(words));
    }

    [Theory]
    [InlineData(Standing.Governor, true, true, "归你治理")]
    [InlineData(Standing.Officer, true, true, "归入")]
    [InlineData(Standing.Governor, true, false, "未能攻下")]
    [InlineData(Standing.Governor, false, true, "守住了")]
    [InlineData(Standing.Governor, false, false, "失守")]
    public void The_result_tells_what_became_of_the_city(Standing standing, bool attacking, bool won, string fate)
    {
        var siege = Siege(standing, attacking);
        var field = GameAutoBattle.CreateZhanChang(siege);
        Assert.Contains(fate, new PlayedSiege(siege, field, won).Settle().Desc);
    }

    [Theory]
    [InlineData(Standing.Officer, 0, true, false)]
    [InlineData(Standing.Ruler, 0, false, true)]
    [InlineData(Standing.Ruler, 6, false, false)]
    public void Only_an_officers_victory_counts_towards_his_year(Standing standing, int nobleRank, bool counts, bool isExplained)
    {
        var siege = Siege(standing);
        Option.I.f_junzhu_lv = nobleRank;
        GameResult.ShowMissionResult(new PlayedSiege(siege, GameAutoBattle.CreateZhanChang(siege), won: true).Settle());
        User.Settle();
        Assert.Equal((true, counts, isExplained),
            (User.Sees("合计"), User.All<YearStanding>().Any(), User.Sees("战功不计在内")));
    }

    [Fact]
    public void A_champion_need_not_be_sent_and_the_same_foe_waits_for_him()
    {
        var talk = new D_ZhiShi2(GameAutoBattle.CreateZhanChang(Siege(Standing.Governor)));
        talk.variables["start"] = 1;
        GameDialogue.StartConversation(talk);
        HashSet<string> foes = [];
        for (var time = 0; time < 8; time++)
        {
            Click("遣将叫阵");
            GameDialogue.Advance();
            User.Settle(frame: 0.1f);
            foes.Add(User.All<Text>().First(text => text.Value.StartsWith("敌阵中")).Value);
            Click("取消");
        }
        Assert.Single(foes);
        Click("全军出击", "开始战斗");
    }

    [Fact]
    public void Half_the_time_an_enemy_comes_out_a_warrior_to_fight_or_a_scholar_to_argue()
    {
        string[] warriors = ["颜良", "文丑", "张郃"], scholars = ["田丰", "沮授", "审配"];
        var field = GameAutoBattle.CreateZhanChang(Siege(Standing.Governor));
        var foes = field.Armies(ArmyType.敌军);
        foreach (var row in foes[3..]) row.Delete();
        for (var i = 0; i < 3; i++)
        {
            foes[i].f_wujiang1 = M_S_WuJiang.Require(warriors[i]);
            foes[i].f_wujiang2 = M_S_WuJiang.Require(scholars[i]);
            foes[i].f_wujiang3 = null;
        }
        var talks = Enumerable.Range(0, 80).Select(_ => new D_ZhiShi2(field).variables).ToList();
        var challenges = talks.FindAll(talk => talk["start"] is 0);
        Assert.InRange(challenges.Count, 20, 60);
        Assert.Equal(["叫阵 决战", "骂阵 论战"], challenges.Select(talk => $"{talk["jiaozhen"]} {talk["xingwei"]}").Distinct().Order());
        Assert.All(challenges, talk => Assert.Contains($"{talk["duishou"]}", talk["xingwei"] is "决战" ? warriors : scholars));
    }

    [Fact]
    public void A_champion_goes_out_rested()
    {
        var talk = new D_ZhiShi2(GameAutoBattle.CreateZhanChang(Siege(Standing.Governor)));
        foreach (var general in Home.GetWuJiangs()) general.f_tili = 10;
        using var _ = SideTrip.StandIn(_ => FightResult.Win);
        GameDialogue.StartConversation(talk);
        talk.actions["enterdantiao"]();
        User.Settle(frame: 0.1f);
        User.Click(User.All<MissionWujiangSelectOption>().First());
        User.Click("确定");
        Assert.Equal(100, DanTiaoManager.PlayerWuJiang.f_tili);
    }

    [Fact]
    public void An_officer_is_challenged_to_a_duel_and_fights_it_himself()
    {
        var field = GameAutoBattle.CreateZhanChang(Siege(Standing.Officer));
        var challenge = Enumerable.Range(0, 20).Select(_ => new D_ZhiShi(field)).First(talk => talk.variables["start"] is 0);
        Assert.Equal("叫阵 决战", $"{challenge.variables["jiaozhen"]} {challenge.variables["xingwei"]}");
        using var _ = SideTrip.StandIn(_ => FightResult.Win);
        GameDialogue.StartConversation(challenge);
        User.Settle(frame: 0.1f);
        Assert.True(User.Sees($"敌将{challenge.variables["duishou"]}在阵前叫阵"));
        challenge.actions["enteryingzhan"]();
        Assert.Equal(ZhuJue.I, DanTiaoManager.PlayerWuJiang);
        Assert.Equal(challenge.variables["duishou"], DanTiaoManager.EnemyWuJiang.FullName());
    }

    [Fact]
    public void Without_an_enemy_general_there_is_no_challenge()
    {
        var field = GameAutoBattle.CreateZhanChang(Siege(Standing.Officer));
        foreach (var row in field.Armies(ArmyType.敌军)) row.Delete();
        GameDialogue.StartConversation(new D_ZhiShi2(field));
        Click("开始战斗");
        Assert.NotNull(BattleManager.instance);
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(3, "1 1 1")]
    [InlineData(7, "3 1 1 1 1")]
    [InlineData(16, "3 3 3 3 3")]
    public void Automatic_organisation_fills_five_commands_within_their_limits(int generals, string staffs)
    {
        var roster = Roster(Siege(Standing.Ruler), generals);
        roster.AutoCreateJunDuis();
        Assert.Equal(staffs, string.Join(' ', roster._JunDuis.Select(army => army.wuJiangs.Count).OrderDescending()));
        Assert.All(roster._JunDuis, army => Assert.InRange(army.CityBingLi, 1, army.zhihui));
        Assert.All(roster.GetCityBuQus(), free => Assert.True(free.qty >= 0));
        Assert.True(roster.CanMarch);
    }

    [Theory]
    [InlineData(true, 2, 90_000)]
    [InlineData(false, 2, 90_000)]
    [InlineData(true, 16, 0)]
    public void The_strengths_foretold_are_those_that_take_the_field(bool attacking, int generals, int reinforcement)
    {
        var siege = Siege(Standing.Governor, attacking);
        foreach (var city in new[] { siege.f_attack_city!, siege.f_defence_city! })
            M_S_BuQu.Create(city, M_G_BingZhong.All[0], reinforcement);
        siege.f_attack_shibing += reinforcement;
        siege.f_defen_shibing += reinforcement;
        var roster = Roster(siege, generals);
        var ours = GameAutoBattle.FieldStrength([.. Home.GetWuJiangs().Take(generals)], Home.Soldiers(), isOrganised: true);
        var theirs = roster.FoeInField;
        roster.AutoCreateJunDuis();
        var field = roster.March();
        Assert.Equal(ZhuJue.I, field.Side(attacking).Single(row => row.f_iszhujiang).f_wujiang1);

        // Each command's share is rounded down.
        int Fielded(bool isAttacker) => field.Side(isAttacker).Where(row => row.f_wujiang1 != null).Sum(row => row.f_binngli);
        Assert.InRange(ours - Fielded(attacking), 0, GameAutoBattle.ArmiesASide);
        Assert.InRange(theirs - Fielded(!attacking), 0, GameAutoBattle.ArmiesASide);
    }

    [Fact]
    public void An_army_takes_no_more_than_its_command_limit_and_gives_all_back()
    {
        var army = Roster(Siege(Standing.Governor), 0).NewArmy();
        army.SetWuJiang([ZhuJue.I]);
        var free = new BuShuBuQu(M_S_BuQu.Create(Home, M_G_BingZhong.All[0], 50_000));
        army.Hold(free, 1000);
        army.Hold(free, int.MaxValue);
        Assert.Equal((army.zhihui, 50_000 - army.zhihui), (army.CityBingLi, free.qty));
        army.Hold(free, 0);
        Assert.Equal(50_000, free.qty);
        Assert.DoesNotContain(army.buQus, unit => unit.buQu == free.buQu);
    }

    [Theory]
    [InlineData(true, 70)]
    [InlineData(false, 90)]
    public void The_citys_soldiers_fight_with_the_spirits_that_the_march_has_left_them(bool attacking, int morale)
    {
        var siege = Siege(Standing.Governor, attacking);
        Home.f_shiqi = 100;
        siege.f_attack_shiqi = 70;
        siege.f_defen_shiqi = 90;
        Assert.Equal(morale, Roster(siege, 1).NewArmy().cityshiqi);
    }

    [Fact]
    public void A_generals_own_men_bring_their_own_spirits_into_the_army()
    {
        var siege = Siege(Standing.Ruler);
        ZhuJue.I.f_shiqi = 40;
        var army = new BuShuJunDui
        {
            wuJiangs = [ZhuJue.I],
            buQus = [new(M_S_BuQu.Create(Home, M_G_BingZhong.All[0], 3000)), new(M_S_BuQu.Create(ZhuJue.I, M_G_BingZhong.All[1], 1000))],
            cityshiqi = 80,
        };
        var field = GameAutoBattle.CreateZhanChangTaiShou(siege, [army]);
        var row = field.Side(isAttacker: true).Single();
        Assert.Equal((4000, 70), (row.f_binngli, row.f_shiqi));
    }

    [Fact]
    public void Each_army_is_given_the_kind_that_its_generals_lead_best()
    {
        static BuShuBuQu Idle(string kind) => new(M_S_BuQu.Create(Home, M_G_BingZhong.Require(kind), 5000));
        var army = Roster(Siege(Standing.Ruler), 1).NewArmy();
        army.SetWuJiang([ZhuJue.I]);
        army.buQus.Clear();
        ZhuJue.NengLi!.f_js_bubing = 10;
        ZhuJue.NengLi.f_js_gongbing = 10;
        ZhuJue.NengLi.f_js_qibing = 90;
        ArmyRoster.SetBuQus(army, 6000, [Idle("步兵"), Idle("骑兵"), Idle("重骑兵"), Idle("弓兵")]);
        Assert.Equal(["重骑兵 5000", "骑兵 1000"], army.buQus.Select(held => $"{held.buQu.f_bingzhong.f_name} {held.qty}"));
    }

    [Fact]
    public void An_army_raised_by_hand_marches_in_the_formation_chosen_and_without_the_changes_abandoned()
    {
        var siege = Siege(Standing.Ruler);
        ZhuJue.NengLi!.f_jixingzhen = true;
        ZhuJue.NengLi.f_yuanzhen = false;
        Organise(siege);
        Click("新编一军");
        User.Click(User.All<MissionWujiangSelectOption>().First(row => Driver.CaptionOf(row).Contains(ZhuJue.I.FullName())));
        Click("确定");
        User.Click(User.All<JunDuiBuQuOption>().Last());
        Click("← 编入");
        User.Find<AmountWindow>().Amount.Value = 700;
        Click("确定", "确定", "圆阵", "确定");
        Assert.Contains(GameResult.Lines, line => line.Text == "无法使用未学会的阵型");
        Click("箕形阵", "确定", "调配部曲");
        User.Click(User.All<JunDuiBuQuOption>().Last());
        Click("← 尽数编入", "返回", "确定", "出战");
        var row = siege.f_mappoint!.Side(isAttacker: true).Single();
        Assert.Equal((ZhenXing.箕形阵, 700 + ZhuJue.I.GetBuQus().GetTotalBingLi()), (row.f_zhenxing, row.f_binngli));
        Click("遣将");
        GameDialogue.Advance();
        User.Settle();
        Assert.True(User.Sees("选择武将与敌方进行"));
    }

    [Fact]
    public void A_city_without_a_soldier_can_still_give_battle()
    {
        var siege = Siege(Standing.Governor, attacking: false);
        Organise(siege);
        Assert.False(Roster(siege, 5).CanMarch);
        User.Press(Key.Escape);
        foreach (var unit in Home.GetBuQus().Concat(Home.GetWuJiangs().SelectMany(general => general.GetBuQus())).ToList()) unit.Delete();
        Organise(siege);
        Click("出战", "全军出击", "开始战斗");
        Assert.True(User.Sees("战斗失败"));
    }
}
