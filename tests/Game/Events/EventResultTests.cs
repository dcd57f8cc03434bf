using static Fenggu.Game.GameEventResultType;
using Kind = Fenggu.Game.GameEventTiaoJianType;

namespace Fenggu.Game.Tests;

public sealed class EventResultTests : LittleWorld
{
    readonly M_S_ShiLi wei, shu;

    public EventResultTests()
    {
        wei = Found("曹丕", "许昌", "洛阳");
        shu = Found("刘备", "新野");
        Serve("关羽", "新野");
    }

    static string Apply(GameEventResultType kind, string first, string second = "", int number = 0, bool family = false)
    {
        var result = M_S_GameEventResult.NewEntity();
        result.f_result_type = kind;
        result.f_param_str1 = first;
        result.f_param_str2 = second;
        result.f_param_int1 = number;
        result.f_is_jiazu = family;
        return EventIICommon.Apply(result);
    }

    [Theory]
    [InlineData(Kind.时间, "", ">=", "200", false, true)]
    [InlineData(Kind.时间, "", "=", "200", false, false)]
    [InlineData(Kind.城市势力, "许昌", "==", "曹操", false, false)]
    [InlineData(Kind.城市势力, "许昌", "==", "曹操", true, true)]
    [InlineData(Kind.城市势力, "新野", "==", "孙权|刘禅", true, true)]
    [InlineData(Kind.城市势力, "宛", "==", "曹丕|", false, true)]
    [InlineData(Kind.城市势力, "宛", "!=", "", false, true)]
    [InlineData(Kind.武将势力, "关羽", "==", "刘备", false, true)]
    [InlineData(Kind.武将势力, "张飞", "!=", "刘备", false, true)]
    [InlineData(Kind.主角势力, "", "!=", "公孙康", true, false)]
    [InlineData(Kind.势力状态, "孙权", "==", "FALSE", false, true)]
    [InlineData(Kind.武将状态, "关羽", "==", "True", false, false)]
    [InlineData(Kind.武将势力, "关羽", "==", "曹丕", false, false)]
    [InlineData(Kind.势力状态, "曹操", "==", "TRUE", true, true)]
    [InlineData(Kind.势力状态, "曹操", "==", "TRUE", false, false)]
    [InlineData(Kind.前置事件, "界桥之战", "!=", "已达成", false, true)]
    [InlineData(Kind.前置事件, "界桥之战", "==", "已达成", false, false)]
    [InlineData(Kind.主角官阶, "", "<", "五品", false, true)]
    [InlineData(Kind.主角官阶, "", ">", "九品", false, false)]
    [InlineData(Kind.主角身份, "", "==", "太守", false, false)]
    [InlineData(Kind.府邸设施等级, "无此处", ">=", "0", false, false)]
    [InlineData(Kind.府邸设施等级, "书斋", ">=", "2", false, true)]
    [InlineData(Kind.府邸设施等级, "书斋", "<", "2", false, false)]
    [InlineData(Kind.主角职业, "", "==", "武官", false, true)]
    [InlineData(Kind.主角职业, "", "!=", "武官", false, false)]
    [InlineData(Kind.主角资金, "", ">=", "400", false, true)]
    [InlineData(Kind.主角资金, "", ">", "400", false, false)]
    [InlineData(Kind.回合数, "", "<=", "3", false, true)]
    [InlineData(Kind.回合数, "", "<", "3", false, false)]
    [InlineData(Kind.亲密武将, "", ">", "19", false, true)]
    [InlineData(Kind.亲密武将, "", ">", "20", false, false)]
    public void Conditions_read_the_world(Kind kind, string subject, string sign, string target, bool family, bool holds)
    {
        Player.f_gold = 400;
        Option.I.f_jingguo = 3;
        Person("关羽").f_qinmi = 20;
        Mansion.Facility("书斋").f_lv = 2;
        var test = M_S_GameEventTiaoJian.NewEntity();
        test.f_tiaojian_type = kind;
        test.f_param = subject;
        test.f_fuhao = sign;
        test.f_jieguo_str = target;
        test.f_jieguo_int = int.TryParse(target, out var number) ? number : 0;
        test.f_is_jiazu = family;
        test.f_is_batch = target.Contains('|');
        Assert.Equal(holds, LSE_16_ManWangQiBing.GetInstance().Holds(test));
    }

    [Fact]
    public void A_ruler_without_a_family_stands_for_himself()
    {
        Apply(建立势力, "张辽", "江夏");
        Assert.Equal("【张辽势力】占领了【许昌】。", Apply(城市势力, "许昌", "张辽", family: true));
    }

    [Fact]
    public void Losses_are_rounded_up_and_ruins_to_the_even_neighbour()
    {
        var few = Station("洛阳", 3);
        var many = Station("洛阳", 101, "弓兵");
        City("洛阳").f_shiqi = 75;
        City("洛阳").f_zijin = 1005;
        City("洛阳").f_liangcao = 1015;
        City("洛阳").f_renkou = 2000;
        City("洛阳").f_fanrongdu = 300;
        Assert.Equal("【洛阳】兵力减少。", Apply(城市兵力减少, "洛阳", number: 50));
        Assert.Equal("【洛阳】士气下降。", Apply(城市士气减少, "洛阳", number: 50));
        Assert.Equal((2, 51, 38), (few.f_qty, many.f_maxqty, City("洛阳").f_shiqi));
        Assert.Equal("【洛阳】成为了废墟。", Apply(城市废墟, "洛阳"));
        Assert.Equal((100, 102, ""), (City("洛阳").f_zijin, City("洛阳").f_liangcao, City("洛阳").f_shili));
        Assert.Equal((200, 30, 50, 5), (City("洛阳").f_renkou, City("洛阳").f_fanrongdu, City("洛阳").f_naijiu, many.f_qty));
    }

    [Theory]
    [InlineData(武将死亡, "关羽", "", "【关羽】死亡。")]
    [InlineData(武将城市, "关羽", "江夏", "【关羽】的所属城市变更为【江夏】。")]
    [InlineData(势力灭亡, "刘备", "", "【刘备势力】灭亡。")]
    [InlineData(势力投降, "刘备", "曹丕", "【刘备势力】向【曹丕势力】投降了。")]
    [InlineData(替换君主, "刘备", "关羽", "【刘备】死亡,【关羽】继任成为新的君主。")]
    [InlineData(建立势力, "关羽", "江夏", "【关羽】在【江夏】建立新的势力。")]
    [InlineData(城市势力, "许昌", "", "【许昌】成为了空城。")]
    public void What_has_happened_is_told_once_and_cannot_happen_again(GameEventResultType kind, string first, string second, string line)
    {
        Assert.Equal(line, Apply(kind, first, second));
        Assert.Equal("", Apply(kind, first, second));
    }

    [Theory]
    [InlineData(80, "亲密")]
    [InlineData(79, "友好")]
    [InlineData(59, "一般")]
    [InlineData(39, "不和")]
    [InlineData(20, "险恶")]
    public void Two_factions_feel_alike_about_each_other_from_now_on(int friendliness, string word)
    {
        Relate("刘备", "公孙度", 70);
        Assert.Equal($"【曹丕势力】与【刘备势力】的关系变为【{word}】。", Apply(势力关系, "曹丕", "刘备", friendliness));
        Apply(势力关系, "曹丕", "刘备", friendliness);
        Assert.Equal((friendliness, friendliness), (Relations.Friendliness("曹丕", "刘备"), Relations.Friendliness("刘备", "曹丕")));
        Assert.Equal(70, Relations.Friendliness("刘备", "公孙度"));
    }

    [Fact]
    public void A_realm_goes_by_the_name_that_it_has_taken()
    {
        Assert.Equal("【曹丕势力】定国号为【魏】。", Apply(国号, "曹丕", "魏"));
        Assert.Equal("【魏势力】占领了【新野】。", Apply(城市势力, "新野", "曹丕"));
    }

    [Fact]
    public void His_deed_counts_for_the_year_and_for_life()
    {
        var before = Player.f_gongxian;
        Assert.Equal("获得了300贡献。", Apply(主角贡献, "", number: 300));
        Assert.Equal((300, before + 300), (Player.f_niangongxian, Player.f_gongxian));
    }

    [Fact]
    public void A_ruler_who_loses_his_seat_takes_over_another_city()
    {
        var governor = Serve("曹仁", "洛阳", ShenFen.太守);
        Assert.Equal("【刘备势力】占领了【许昌】。", Apply(城市势力, "许昌", "刘备"));
        Assert.Equal(("曹丕", ShenFen.一般), (City("洛阳").f_taishou, governor.f_shenfen));
        Assert.Equal("", Apply(城市势力, "许昌", "刘备"));
    }

    [Theory]
    [InlineData("洛阳")]
    [InlineData("许昌")]
    public void A_governor_who_loses_his_seat_to_history_or_his_lord_governs_on_in_another_city(string lost)
    {
        Serve(Player, "洛阳", ShenFen.太守);
        foreach (var city in new[] { City("长安"), City("天水") })
        {
            city.f_shili = "曹丕";
            city.f_taishou = Player.f_name;
        }
        var tenure = new Tenure();
        Apply(城市势力, lost, "刘备");
        Aftermath.Settle();
        Assert.Equal((ShenFen.太守, Player, 2), (Player.f_shenfen, ZhuJue.City!.GetTaiShou(), Domain.Governed().Count));
        Assert.Equal(lost == "许昌" ? $"[em2]{Person("曹丕").f_suoshu}[/em2]已改由[em2]曹丕[/em2]治理。" : "[em2]洛阳[/em2]已归[em2]刘备[/em2]所有。", tenure.Losses());
    }

    [Theory]
    [InlineData("关羽")]
    [InlineData("曹仁")]
    public void No_city_is_governed_by_a_stranger_or_a_dead_man(string governor)
    {
        Serve("曹仁", "洛阳").f_isdead = true;
        City("洛阳").f_taishou = governor;
        Aftermath.Settle();
        Assert.Equal("", City("洛阳").f_taishou);
    }

    [Fact]
    public void A_new_realm_is_at_peace_with_all_and_has_a_colour_of_its_own()
    {
        Apply(建立势力, "孙策", "江夏");
        Assert.All(M_S_ShiLi.All.Where(other => other.f_name != "孙策"), other =>
            Assert.Equal((50, 50), (Relations.Friendliness("孙策", other.f_name), Relations.Friendliness(other.f_name, "孙策"))));
        Assert.NotEqual(Theme.Faded, City("江夏").GetShiLi()!.f_color);
    }

    [Fact]
    public void The_dead_leave_office_and_city()
    {
        var governor = Serve("曹仁", "洛阳", ShenFen.太守);
        Apply(武将死亡, "曹仁");
        Assert.Equal((true, "", "", ""), (governor.f_isdead, governor.f_shili, governor.f_suozai, City("洛阳").f_taishou));
    }

    [Fact]
    public void A_governor_whose_seat_is_gone_is_one_no_longer()
    {
        var governor = Serve("曹仁", "洛阳", ShenFen.太守);
        City("洛阳").f_taishou = "";
        Aftermath.Settle();
        Assert.Equal(ShenFen.一般, governor.f_shenfen);
    }

    [Fact]
    public void He_who_must_follow_his_lord_is_told_what_he_leaves_behind()
    {
        Serve(Player, "洛阳", ShenFen.太守);
        Station("洛阳", 5000);
        var tenure = new Tenure();
        Apply(变更据点, "曹丕", "许昌");
        Assert.Equal((ShenFen.一般, "许昌"), (Player.f_shenfen, Player.f_suoshu));
        Assert.Equal("[em2]洛阳[/em2]已经弃守，城中1000兵马无人统领，[em2]太守[/em2]一职就此卸下。", tenure.Losses());
    }

    [Theory]
    [InlineData("刘备", "已归[em2]刘备[/em2]所有。")]
    [InlineData("", "已经弃守。")]
    public void An_officer_is_told_what_became_of_his_home(string owner, string fate)
    {
        Serve(Player, "洛阳");
        var tenure = new Tenure();
        Assert.Equal("", tenure.Losses());
        City("洛阳").f_shili = owner;
        Assert.Equal("[em2]洛阳[/em2]" + fate, tenure.Losses());
        Player.f_shili = "刘备";
        Assert.Equal(owner == "", tenure.Losses() != "");
    }

    [Fact]
    public void A_faction_falls_with_its_last_city_unless_it_is_given_another()
    {
        Assert.Equal("【曹丕势力】占领了【新野】。", Apply(城市势力, "新野", "曹操", family: true));
        Apply(城市势力, "江夏", "刘备");
        Assert.Empty(Aftermath.Settle());
        Assert.Equal(("江夏", "刘备"), (Person("关羽").f_suoshu, City("江夏").f_taishou));
        Apply(城市势力, "江夏", "曹丕");
        Assert.Equal(["【刘备势力】灭亡。"], Aftermath.Settle());
        Assert.Equal(("", "江夏", GuanJie.四品), (Person("刘备").f_shili, Person("刘备").f_suozai, Person("刘备").f_guanjie));
        Assert.Equal("", Apply(武将势力, "张飞", "刘备"));
    }

    [Fact]
    public void A_founder_whose_faction_fell_revives_it_and_leaves_his_post()
    {
        Apply(势力投降, "刘备", "曹丕");
        Assert.Equal((ShenFen.太守, "曹丕", "曹丕"), (Person("刘备").f_shenfen, Person("关羽").f_shili, City("新野").f_shili));
        Assert.NotEqual(GuanJie.无, Person("刘备").f_guanjie);
        Assert.NotEqual("", Person("刘备").f_guanzhi);
        Apply(建立势力, "刘备", "洛阳");
        Assert.Same(shu, Assert.Single(M_S_ShiLi.All, faction => faction.f_name == "刘备"));
        Assert.Equal((false, "", "刘备"), (shu.f_isfinished, City("新野").f_taishou, City("洛阳").f_taishou));
        Assert.Equal((ShenFen.君主, "洛阳", "刘备"), (Person("刘备").f_shenfen, Person("刘备").f_suoshu, City("洛阳").f_shili));
        Assert.Equal(50, Relations.Friendliness("曹丕", "刘备"));
    }

    [Fact]
    public void A_founder_leaves_his_earlier_faction_to_its_present_ruler()
    {
        Person("刘备").f_shenfen = ShenFen.一般;
        Person("关羽").f_shenfen = ShenFen.君主;
        shu.f_junzhu = "关羽";
        Apply(建立势力, "刘备", "洛阳");
        Assert.Equal("关羽", shu.f_junzhu);
        Assert.NotSame(shu, City("洛阳").GetShiLi());
        Assert.Equal("刘备", City("洛阳").GetShiLi()!.f_junzhu);
    }

    [Fact]
    public void A_ruler_who_surrenders_is_given_a_post_of_his_new_grade()
    {
        Apply(势力投降, "刘备", "曹丕");
        Assert.Equal(GuanJie.四品, Person("刘备").Post()?.f_guanjie);
    }

    [Fact]
    public void An_officer_changes_sides_but_a_ruler_who_holds_a_city_does_not()
    {
        Serve(Player, "洛阳");
        Assert.Equal("【关羽】加入了【曹丕势力】。", Apply(武将势力, "关羽", "曹丕"));
        Assert.Equal("【关羽】加入了【刘备势力】。", Apply(武将势力, "关羽", "刘备"));
        Assert.Equal(("", shu.f_name), (Apply(武将势力, "刘备", "曹丕"), Person("刘备").f_shili));
    }

    [Fact]
    public void A_ruler_who_moves_away_leaves_his_seat_to_the_highest_of_those_who_stay()
    {
        Apply(城市势力, "江夏", "刘备");
        Serve("张飞", "新野");
        Serve(Player, "新野");
        Person("关羽").f_guanjie = GuanJie.四品;
        Person("张飞").f_guanjie = GuanJie.六品;
        Player.f_guanjie = GuanJie.三品;
        Apply(武将城市, "刘备", "江夏");
        Assert.Equal(("关羽", ShenFen.太守, "刘备"), (City("新野").f_taishou, Person("关羽").f_shenfen, City("江夏").f_taishou));
    }

    [Theory]
    [InlineData(武将势力, "诸葛亮", "刘备")]
    [InlineData(武将城市, "诸葛亮", "新野")]
    [InlineData(建立势力, "诸葛亮", "洛阳")]
    [InlineData(替换君主, "刘备", "诸葛亮")]
    public void Whom_history_brings_is_paid_by_his_grade_and_comes_armed(GameEventResultType kind, string first, string second)
    {
        var newcomer = Person("诸葛亮");
        newcomer.f_guanjie = GuanJie.七品;
        Apply(kind, first, second);
        var grade = M_G_GuanJie.Of(newcomer.f_guanjie);
        Assert.Equal((true, grade.f_fenglu), (newcomer.isDengChang(), newcomer.f_fenglu));
        Assert.True(newcomer.IsRuler() || (newcomer.f_gong_max == grade.f_gong && newcomer.f_guanzhi != ""));
        Assert.Contains(newcomer.Items(), item => item.f_zhuangbeizhong);
        Assert.True(newcomer.IsRuler() || newcomer.f_zhongcheng is >= 85 and < 95);
    }

    [Fact]
    public void An_arm_above_its_quota_keeps_its_men_and_the_others_are_filled_all_the_same()
    {
        Station("洛阳", 5000);
        Station("许昌", 3000);
        var mix = M_S_CityBingZhongPeiZhi.FirstBy_city(City("许昌"))!;
        mix.f_bubing = 2000;
        mix.f_qibing = 3000;
        mix.f_gongbing = 0;
        mix.f_teshubing = 0;
        Apply(变更据点, "曹丕", "许昌");
        Assert.Equal([3000, 3000], City("许昌").GetBuQus().Select(unit => unit.f_qty));
    }

    [Fact]
    public void The_player_is_not_handed_over_in_a_surrender()
    {
        Serve(Player, "洛阳", ShenFen.太守);
        Apply(势力投降, "曹丕", "刘备");
        Assert.Equal(("", "", true), (Player.f_shili, City("洛阳").f_taishou, wei.f_isfinished));
    }

    [Theory]
    [InlineData("许昌")]
    [InlineData("宛")]
    public void The_new_seat_receives_the_baggage_whether_it_was_owned_or_not(string seat)
    {
        City("洛阳").f_zijin = 1000;
        City("洛阳").f_liangcao = 2000;
        City("长安").f_shili = "曹丕";
        City("长安").f_zijin = 500;
        var garrison = Station("洛阳", 5000);
        var mix = M_S_CityBingZhongPeiZhi.FirstBy_city(City(seat))!;
        mix.f_bubing = 2000;
        mix.f_qibing = 1000;
        mix.f_gongbing = 0;
        mix.f_teshubing = 0;
        Assert.Equal($"【曹丕势力】将据点迁移到【{seat}】。", Apply(变更据点, "曹丕", seat));
        Assert.Equal((200, 100, 1200), (City("洛阳").f_zijin, City("长安").f_zijin, City(seat).f_zijin));
        Assert.Equal((400, 1600), (City("洛阳").f_liangcao, City(seat).f_liangcao));
        Assert.Equal((1000, 1000), (garrison.f_qty, garrison.f_maxqty));
        Assert.Equal((seat, "曹丕"), (Person("曹丕").f_suoshu, City(seat).f_taishou));
        Assert.Equal(seat == "宛", City(seat).f_ismianzhan);
        Assert.Equal([2000, 1000], City(seat).GetBuQus().Select(unit => unit.f_qty));
        Assert.Equal(seat, Assert.Single(wei.GetCities()).f_name);
    }

    [Fact]
    public void The_heir_moves_into_the_dead_rulers_seat_and_conquers_for_the_same_realm()
    {
        var heir = Serve("曹仁", "洛阳", ShenFen.太守);
        Apply(替换君主, "曹丕", "曹仁");
        Aftermath.Settle();
        Assert.Equal(("许昌", "许昌"), (heir.f_suoshu, heir.f_suozai));
        Assert.Equal(("曹仁", ""), (City("许昌").f_taishou, City("洛阳").f_taishou));
        Apply(城市势力, "江夏", "曹仁");
        Apply(势力投降, "刘备", "曹仁");
        Assert.Equal((wei, wei, wei), (City("江夏").GetShiLi(), City("新野").GetShiLi(), Person("关羽").GetShiLi()));
    }

    [Theory]
    [InlineData(false, "刘禅")]
    [InlineData(true, "关羽")]
    public void A_ruler_is_followed_even_when_his_heir_is_dead(bool isHeirDead, string next)
    {
        Person("刘禅").f_isdead = isHeirDead;
        Apply(替换君主, "刘备", "刘禅");
        string[] news = isHeirDead ? ["[em2]刘备[/em2]在[em2]新野[/em2]去世了，[em2]关羽[/em2]继承遗志，成为了新的君主。"] : [];
        Assert.Equal(news, Aftermath.Settle());
        Assert.Equal((next, next, true), (shu.f_junzhu, City("新野").f_taishou, Person("刘备").f_isdead));
        Assert.Empty(Reports);
    }
}
