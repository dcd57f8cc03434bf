using System.Text.RegularExpressions;

namespace Fenggu.Game.Tests;

public sealed class StratagemEffectTests : GovernmentTest
{
    const string Failure = "失败|没能|无法";

    readonly M_S_WuJiang officer;

    public StratagemEffectTests()
    {
        officer = Serve("李典", "许昌");
        foreach (var skill in officer.Skills()) skill.f_islearn = false;
        foreach (var faction in new[] { "曹操", "袁术", "张绣" }) Relate("公孙度", faction, 70);
        foreach (var city in new[] { "许昌", "汝南", "宛" })
        {
            Station(city, 8000);
            Build(city, "集市");
            Build(city, "农田");
        }
        new Garrison(Home).Replan(Home.f_maxbingli);
        foreach (var (name, city) in new[] { ("纪灵", "汝南"), ("胡车儿", "宛") })
        {
            var waverer = Serve(name, city);
            waverer.f_zhongcheng = 70;
            waverer.f_yili = 1;
        }
        foreach (var free in new[] { Person("荀彧"), Person("典韦") })
        {
            free.f_dengchang = 190;
            free.f_suozai = "陈留";
        }
    }

    public static TheoryData<string> Classes => [.. Behaviours.Names<Stratagem>()];

    [Fact]
    public void No_stratagem_has_got_lost() => Assert.Equal(42, Classes.Count);

    [Theory, MemberData(nameof(Classes))]
    public void A_failure_changes_nothing_and_a_success_changes_what_it_reports(string name)
    {
        var template = M_G_XianCe.FindEntity(row => row.f_classname == name)!;
        if (XianCeManager.GetObject(template) is WarStratagem) Sieges.Declare(Home, City("汝南"));
        var plain = 0;
        foreach (var outcome in Enum.GetValues<JudgeResult>())
        {
            Assert.True(XianCeManager.CanCreate(Home, template));
            var before = Figures();
            var report = Run(template, outcome, out var card);
            var changes = Figures().Where(now => now.Value != before[now.Key])
                .ToDictionary(now => now.Key, now => now.Value - before[now.Key]);

            var proposal = M_S_XianCe.All[^1];
            Assert.DoesNotContain("[var=", proposal.f_desc + proposal.f_talk);
            Assert.NotEqual(proposal.f_desc, proposal.f_talk);
            Assert.All(proposal.f_param_str, target => Assert.True(proposal.f_desc.Contains(target) && report.Contains(target)));
            if (proposal.f_param_str is [] && template.f_desc.Contains("[var=city]")) Assert.Contains(Home.ShowName(), proposal.f_desc);
            if (outcome == JudgeResult.失败)
            {
                Assert.Matches(Failure, report);
                Assert.Empty(changes);
            }
            else
            {
                Assert.DoesNotMatch(Failure, report);
                if (report.Contains("关系")) Assert.All(changes.Keys, bond => Assert.All(proposal.f_param_str, target => Assert.Contains(target, bond)));
                if (Regex.IsMatch(report, "关系|物资|忠诚")) Assert.Equal(outcome == JudgeResult.大成功, report.Contains("大幅"));
                AssertReported(Regex.Replace(report, "<.*?>", ""), changes);
                if (outcome == JudgeResult.成功) AssertPromised(card, template.f_cost, before, changes);
                else if (Regex.IsMatch(card, "^(?!繁荣).*约 ?[+-]|两家|升级")) Assert.True(Size(changes) > plain, "a great success does more");
                plain = Size(changes);
            }
            ReturnRecruits();
        }
    }

    [Theory]
    [InlineData("XC_09_ChengQiang", JudgeResult.成功, "许昌耐久", 14, 16)]
    [InlineData("XC_13_XiangYong", JudgeResult.大成功, "许昌兵力", 675, 825)]
    [InlineData("XC_39_QiangDao", JudgeResult.成功, "许昌繁荣度", 2, 3)]
    [InlineData("XC_31_LuJiao", JudgeResult.大成功, "敌方城防耐久", -33, -27)]
    [InlineData("XC_34_QiXi", JudgeResult.成功, "敌方兵力", -1100, -900)]
    [InlineData("XC_38_XiWen", JudgeResult.大成功, "敌方士气", -22, -18)]
    public void An_effect_has_its_size(string name, JudgeResult outcome, string figure, int least, int most)
    {
        if (figure.StartsWith("敌方")) Sieges.Declare(Home, City("汝南"));
        var before = Figures()[figure];
        var report = Run(Template(name), outcome);
        Assert.InRange(Figures()[figure] - before, least, most);
        Assert.Equal(figure.StartsWith("敌方"), report.Contains("汝南攻略战"));
    }

    [Fact]
    public void Every_failure_is_told_in_words_of_its_own()
    {
        Sieges.Declare(Home, City("汝南"));
        var alike = Classes.Select(row => row.Data).GroupBy(name => Run(Template(name), JudgeResult.失败)).Where(names => names.Count() > 1);
        Assert.Equal(["XC_21_WenGuan", "XC_22_WuGuan"], Assert.Single(alike));
    }

    [Fact]
    public void Nothing_falls_below_nothing_and_prosperity_has_a_ceiling()
    {
        M_S_City[] foes = [City("汝南"), City("宛")];
        foreach (var foe in foes)
        {
            foe.f_fanrongdu = 1;
            foe.f_zijin = 1;
            foe.f_liangcao = 1;
        }
        Home.f_fanrongdu = 999;
        foreach (var name in new[] { "XC_26_ShanDong", "XC_28_FangHuo", "XC_39_QiangDao" }) Run(Template(name), JudgeResult.大成功);
        Assert.Equal((0, 0, 0), (foes.Min(foe => foe.f_fanrongdu), foes.Min(foe => foe.f_zijin), foes.Min(foe => foe.f_liangcao)));
        Assert.Equal(1000, Home.f_fanrongdu);
    }

    [Fact]
    public void Great_rumours_cost_more_loyalty_than_plain_ones_and_a_lords_own_none()
    {
        M_S_WuJiang[] officers = [Person("纪灵"), Person("胡车儿")], lords = [Person("袁术"), Person("张绣")];
        int LossIn(JudgeResult outcome)
        {
            var before = officers.Sum(officer => officer.f_zhongcheng);
            for (var time = 0; time < 9; time++) Run(Template("XC_30_YaoYan"), outcome);
            return before - officers.Sum(officer => officer.f_zhongcheng);
        }

        var loyalty = lords.Sum(lord => lord.f_zhongcheng);
        Assert.Equal(27, LossIn(JudgeResult.成功));
        Assert.InRange(LossIn(JudgeResult.大成功), 30, 54);
        Assert.Equal(loyalty, lords.Sum(lord => lord.f_zhongcheng));
    }

    [Fact]
    public void Peace_has_its_ruses_and_war_has_others()
    {
        (bool, bool) Offers() => (XianCeManager.CanCreate(Home, Template("XC_26_ShanDong")), XianCeManager.CanCreate(Home, Template("XC_36_ShaoLiang")));
        Assert.Equal((true, false), Offers());
        Sieges.Declare(Home, City("汝南"));
        Assert.Equal((false, true), Offers());
    }

    [Fact]
    public void A_helpful_skill_adds_its_tenth_to_the_effect()
    {
        var template = Template("XC_05_TunTian");
        int Harvests() => Enumerable.Range(0, 40).Sum(_ =>
        {
            var before = Home.f_liangcao;
            Run(template, JudgeResult.成功);
            return Home.f_liangcao - before;
        });

        var plain = Harvests();
        var skill = M_S_Skill.NewEntity();
        skill.f_wujiang = officer;
        skill.f_skill = M_G_Skill.Require("劝农");
        skill.f_islearn = true;
        Assert.InRange((float)Harvests() / plain, 1.06f, 1.14f);
    }

    [Theory]
    [InlineData("XC_21_WenGuan", "荀彧", JudgeResult.成功, GuanJie.九品, 85, 94)]
    [InlineData("XC_22_WuGuan", "典韦", JudgeResult.大成功, GuanJie.七品, 92, 99)]
    public void A_search_finds_somebody_of_the_calling_who_serves_him(
        string name, string found, JudgeResult outcome, GuanJie grade, int leastLoyal, int mostLoyal)
    {
        var report = Run(Template(name), outcome, out var card);
        var recruit = Person(found);
        Assert.Contains("境内有1人在野", card);
        Assert.Contains(recruit.FullName(), report);
        Assert.Equal(("许昌", "曹操", grade, true), (recruit.f_suoshu, recruit.f_shili, recruit.f_guanjie, recruit.IsSubordinate()));
        Assert.InRange(recruit.f_zhongcheng, leastLoyal, mostLoyal);
        Assert.NotEmpty(recruit.Items());
    }

    [Fact]
    public void A_great_search_finds_one_of_the_better_half()
    {
        var better = Person("典韦");
        var worse = Person("周仓");
        worse.f_dengchang = 190;
        worse.f_suozai = "陈留";
        worse.f_wj_zhiye = ZhiYe.武官;
        better.f_rare = WuJiang_Rare.甲;
        worse.f_rare = WuJiang_Rare.丁;
        Assert.Contains(worse.FullName(), Run(Template("XC_22_WuGuan"), JudgeResult.成功));
        worse.f_shili = "";
        worse.f_suozai = "陈留";
        Assert.Contains(better.FullName(), Run(Template("XC_22_WuGuan"), JudgeResult.大成功));
    }

    [Fact]
    public void A_waverer_comes_over_only_after_a_great_success()
    {
        var template = Template("XC_23_ZhaoLan");
        foreach (var name in new[] { "纪灵", "胡车儿" }) Person(name).TakeGrade(GuanJie.五品);
        Run(template, JudgeResult.成功);
        Assert.DoesNotContain(Home.GetWuJiangs(), person => person.f_name is "纪灵" or "胡车儿");
        var report = Run(template, JudgeResult.大成功);
        var recruit = Assert.Single(Home.GetWuJiangs(), person => person.f_name is "纪灵" or "胡车儿");
        Assert.Contains($"成功招揽了{recruit.FullName()}加入我方", Marks.Strip(report));
        Assert.InRange(recruit.f_zhongcheng, 92, 98);
        Assert.Equal(GuanJie.五品, recruit.f_guanjie);
        Assert.Contains(recruit.f_name == "纪灵" ? "汝南的纪灵在袁术麾下" : "宛的胡车儿在张绣麾下", Marks.Strip(M_S_XianCe.All[^1].f_desc));
    }

    [Fact]
    public void A_lord_cannot_be_wooed_away_from_himself()
    {
        foreach (var name in new[] { "纪灵", "胡车儿" }) Person(name).f_zhongcheng = 100;
        foreach (var name in new[] { "袁术", "张绣" }) Person(name).f_zhongcheng = 0;
        Assert.False(XianCeManager.CanCreate(Home, Template("XC_23_ZhaoLan")));
    }

    [Theory, InlineData(1, true), InlineData(5, false)]
    public void Of_two_as_loyal_the_upright_one_cannot_be_wooed(int uprightness, bool canBeWooed)
    {
        foreach (var name in new[] { "纪灵", "胡车儿" })
        {
            Person(name).f_zhongcheng = 80;
            Person(name).f_yili = uprightness;
        }
        Assert.Equal(canBeWooed, XianCeManager.CanCreate(Home, Template("XC_23_ZhaoLan")));
    }

    [Fact]
    public void Envoys_go_to_the_most_undecided_and_agents_only_to_others_and_to_foes()
    {
        M_S_XianCe Proposed(string name)
        {
            XianCeManager.CreateXianCe(Template(name), officer);
            return M_S_XianCe.All[^1];
        }

        Assert.Equal(["张绣"], Proposed("XC_25_JiaoHao").f_param_str);
        for (var time = 0; time < 20; time++)
        {
            Assert.Equal(2, Proposed("XC_24_LiJian").f_param_str.Except(["曹操"]).Count());
            Assert.Contains(Proposed("XC_28_FangHuo").f_param_str[0], new[] { "汝南", "宛" });
        }
        foreach (var bond in M_S_ShiLiGuanXi.FindEntities(bond => bond.f_shili2?.f_name == "张绣")) bond.f_youhao = 50;
        Assert.Equal(["汝南"], SabotageStratagem.GetQianXian(Home).Select(city => city.f_name));
        Assert.False(XianCeManager.CanCreate(Home, Template("XC_28_FangHuo")));
    }

    [Fact]
    public void The_fallen_are_neither_courted_nor_set_against_others()
    {
        M_S_XianCe Proposed(string name)
        {
            XianCeManager.CreateXianCe(Template(name), officer);
            return M_S_XianCe.All[^1];
        }

        FactionFall.End(Faction("张绣"), "");
        Assert.NotEqual(["张绣"], Proposed("XC_25_JiaoHao").f_param_str);
        for (var time = 0; time < 9; time++) Assert.Equivalent(new[] { "公孙度", "袁术" }, Proposed("XC_24_LiJian").f_param_str, strict: true);
        Assert.True(XianCeManager.CanCreate(Home, Template("XC_24_LiJian")));
        FactionFall.End(Faction("公孙度"), "");
        Assert.DoesNotContain(new[] { "XC_24_LiJian", "XC_25_JiaoHao" }, name => XianCeManager.CanCreate(Home, Template(name)));
    }

    [Fact]
    public void A_levy_promises_no_more_men_than_there_is_room_for()
    {
        new Garrison(Home).Replan(Home.Soldiers() + 100);
        Run(Template("XC_13_XiangYong"), JudgeResult.失败, out var card);
        Assert.Equal($"兵力约 +{new Garrison(Home).Room}（现为 8000/40000）", card);
        Home.f_maxbingli = Home.GetBuQus().GetMaxBingLi() + 50;
        Run(Template("XC_13_XiangYong"), JudgeResult.失败, out card);
        Assert.StartsWith("兵力约 +50", card);
        Run(Template("XC_13_XiangYong"), JudgeResult.大成功);
        Assert.Equal(8050, Home.Soldiers());
        new Garrison(Home).Replan(Home.Soldiers());
        Assert.False(XianCeManager.CanCreate(Home, Template("XC_13_XiangYong")));
    }

    [Fact]
    public void Better_arms_are_for_troops_that_can_still_rise()
    {
        Assert.True(XianCeManager.CanCreate(Home, Template("XC_17_TieKuang")));
        foreach (var unit in Home.GetBuQus()) unit.f_bingzhong = M_G_BingZhong.Require("精锐步兵");
        Assert.False(XianCeManager.CanCreate(Home, Template("XC_17_TieKuang")));
    }

    [Fact]
    public void A_money_stratagem_brings_a_tenth_of_the_income_and_its_price_back()
    {
        var template = Template("XC_01_TouZi");
        Run(template, JudgeResult.成功);
        Assert.InRange(Home.f_zijin - 50000 - template.f_cost, Home.ZiJinIn() * 0.089, Home.ZiJinIn() * 0.111);
    }

    [Fact]
    public void A_besieged_city_strikes_the_besiegers_and_leaves_them_a_hundred_men()
    {
        Sieges.Declare(City("宛"), Home);
        var siege = M_S_Battle.All[0];
        siege.f_attack_shibing = 600;
        Assert.Contains("许昌守卫战", Run(Template("XC_33_ShengDong"), JudgeResult.大成功));
        Assert.Equal((100, 8000), (siege.f_attack_shibing, siege.f_defen_shibing));
    }

    [Theory]
    [InlineData(true, 20000, true)]
    [InlineData(true, 60000, false)]
    [InlineData(false, 20000, true)]
    [InlineData(false, 60000, false)]
    public void A_troop_strikes_card_says_whether_fewer_will_take_the_field(bool attacks, int soldiers, bool isFelt)
    {
        var foe = City("汝南");
        Station(foe.f_name, soldiers - foe.Soldiers());
        if (attacks) Sieges.Declare(Home, foe);
        else Sieges.Declare(foe, Home);
        int InField() => M_S_Army.By_zhanchang(GameAutoBattle.CreateZhanChang(M_S_Battle.All[0]))
            .Where(army => army.f_suoshu == foe && army.f_wujiang1 != null).Sum(army => army.f_binngli);

        var before = InField();
        var card = isFelt ? $"敌军约 -1000人（现为 {soldiers}）" : $"敌军兵多将少，出战的仍是{before}人";
        Assert.Equal(card, XianCeManager.GetObject(Template("XC_34_QiXi"))!.Prospect(null!));
        Run(Template("XC_34_QiXi"), JudgeResult.成功);
        Assert.Equal(isFelt, InField() < before);
    }

    [Fact]
    public void Walls_mended_against_a_siege_count_in_it()
    {
        Home.f_naijiu = Home.f_maxnaijiu - 5;
        Sieges.Declare(City("宛"), Home);
        Run(Template("XC_09_ChengQiang"), JudgeResult.大成功);
        Assert.Equal((Home.f_maxnaijiu, Home.f_maxnaijiu), (Home.f_naijiu, M_S_Battle.All[0].f_defen_naijiu));
    }

    [Theory]
    [InlineData("XC_27_PoHuai")]
    [InlineData("XC_31_LuJiao")]
    public void Ruses_leave_the_last_of_the_walls_to_a_battle(string name)
    {
        M_S_City[] foes = [City("汝南"), City("宛")];
        foreach (var foe in foes) foe.f_naijiu = 105;
        Sieges.Declare(Home, foes[0]);
        Run(Template(name), JudgeResult.大成功);
        Assert.Equal(100, foes.Select(foe => foe.f_naijiu).Append(M_S_Battle.All[0].f_defen_naijiu).Min());

        foreach (var foe in foes) foe.f_naijiu = 100;
        Run(Template(name), JudgeResult.失败, out var card);
        Assert.EndsWith("仅余 100，再难削减", card);
    }

    [Fact]
    public void Walls_undermined_by_a_ruse_are_so_in_their_siege_too()
    {
        M_S_City[] foes = [City("汝南"), City("宛")];
        foreach (var foe in foes) Sieges.Record(Home, foe);
        var walls = foes.Sum(foe => foe.f_naijiu);
        Run(Template("XC_27_PoHuai"), JudgeResult.大成功);
        Assert.True(foes.Sum(foe => foe.f_naijiu) < walls);
        Assert.All(M_S_Battle.All, siege => Assert.Equal(siege.f_defence_city!.f_naijiu, siege.f_defen_naijiu));
    }

    [Theory]
    [InlineData("XC_22_WuGuan")]
    [InlineData("XC_23_ZhaoLan")]
    [InlineData("XC_24_LiJian")]
    [InlineData("XC_34_QiXi")]
    public void A_stratagem_whose_target_has_gone_fails_whatever_the_coins_say(string name)
    {
        Sieges.Declare(Home, City("汝南"));
        XianCeManager.CreateXianCe(Template(name), officer);
        Sieges.CallOff(Home);
        foreach (var bond in M_S_ShiLiGuanXi.All.ToList()) bond.Delete();
        foreach (var gone in new[] { "典韦", "纪灵", "胡车儿" }) Person(gone).f_isdead = true;

        var proposal = M_S_XianCe.All[^1];
        var result = XianCeManager.FinishXianCe(proposal, [officer], new(proposal, [officer]) { judgeResult = JudgeResult.大成功 });
        Assert.Equal((MissionState.失败, 0), (result.state, result.TotalGongXian));
        Assert.Equal(2, Home.GetWuJiangs().Count);
    }

    static M_G_XianCe Template(string name) => M_G_XianCe.FindEntity(row => row.f_classname == name)!;

    string Run(M_G_XianCe template, JudgeResult outcome) => Run(template, outcome, out _);

    /// <param name="card">What the proposal's card promised.</param>
    string Run(M_G_XianCe template, JudgeResult outcome, out string card)
    {
        XianCeManager.CreateXianCe(template, officer);
        var proposal = M_S_XianCe.All[^1];
        card = Marks.Strip(XianCeManager.GetObject(template)!.Prospect(proposal));
        return XianCeManager.FinishXianCe(proposal, [officer], new(proposal, [officer]) { judgeResult = outcome }).Desc;
    }

    static void ReturnRecruits()
    {
        foreach (var found in new[] { Person("荀彧"), Person("典韦") }) found.f_shili = "";
    }

    /// <summary>The report names the one figure that moved and by how much, or else says in words which way things went.</summary>
    static void AssertReported(string report, Dictionary<string, int> changes)
    {
        if (Regex.Match(report, @"(?:战中)?(敌方|许昌|汝南|宛)的(\w+?)(增加|提高|降低|减少|下降)了(\d+)") is { Success: true } exact)
        {
            var amount = int.Parse(exact.Groups[4].Value) * (exact.Groups[3].Value is "增加" or "提高" ? 1 : -1);
            Assert.Equal(new() { [exact.Groups[1].Value + exact.Groups[2].Value] = amount },
                changes.Where(change => change.Key != "许昌精锐").ToDictionary());
            return;
        }

        (string Words, string Figure, int Sign, int Count)[] vague =
        [
            ("战斗力增加", "精锐", 1, 1), ("登庸了", "武将", 1, 1), ("招揽了", "武将", 1, 1), ("有所动摇", "忠诚", -1, 1),
            ("关系.*降低", "友好", -1, 2), ("关系.*上升", "友好", 1, 2), ("物资.*减少", "资金|粮食", -1, 2), ("忠诚.*降低", "忠诚", -1, 1),
        ];
        var (_, figure, sign, count) = vague.Single(kind => Regex.IsMatch(report, kind.Words));
        Assert.Equal(Enumerable.Repeat(sign, count),
            changes.Where(change => Regex.IsMatch(change.Key, figure)).Select(change => Math.Sign(change.Value)));
    }

    static int Size(Dictionary<string, int> changes) =>
        changes.Where(change => changes.Count == 1 || change.Key != "许昌精锐").Sum(change => Math.Abs(change.Value));

    /// <summary>A plain success keeps the card's word, give or take a tenth, and the card knows how things stood.</summary>
    static void AssertPromised(string card, int price, Dictionary<string, int> before, Dictionary<string, int> changes)
    {
        if (Regex.Match(card, @"约 ?([+-]\d+)") is { Success: true } about)
        {
            var promised = int.Parse(about.Groups[1].Value);
            var (figure, change) = changes.First(change => change.Key != "许昌精锐");
            if (card.Contains("收回本钱")) change -= price;
            Assert.Equal(Math.Sign(promised), Math.Sign(change));
            Assert.InRange(Math.Abs(change), Math.Abs(promised) * 0.89 - 1, Math.Abs(promised) * 1.11 + 1);
            if (Regex.Match(card, @"现为 (\d+)") is { Success: true } now) Assert.Equal(before[figure], int.Parse(now.Groups[1].Value));
        }
        else if (card.Contains("岁入钱粮的约一成"))
            foreach (var (figure, change) in changes)
            {
                var city = City(figure[..^2]);
                var yearly = figure.EndsWith("资金") ? city.ZiJinIn() : city.LiangCaoIn();
                Assert.InRange(-change, yearly * 0.089, yearly * 0.111);
            }
        else if (card.Contains("忠诚至多 -4")) Assert.All(changes.Values, change => Assert.InRange(change, -4, -1));
        else if (Regex.Match(card, @"(\d)～(\d)") is { Success: true } range)
            Assert.All(changes.Values, change =>
                Assert.InRange(card.Contains("提高") ? change : -change, int.Parse(range.Groups[1].Value), int.Parse(range.Groups[2].Value)));
    }

    static Dictionary<string, int> Figures()
    {
        var siege = M_S_Battle.All.FirstOrDefault();
        var figures = new Dictionary<string, int>
        {
            ["许昌武将"] = Home.GetWuJiangs().Count,
            ["许昌精锐"] = Home.GetBuQus().Sum(unit => (unit.f_bingzhong.f_lv - 1) * unit.f_qty),
            ["敌方城防耐久"] = siege?.f_defen_naijiu ?? 0,
            ["敌方兵力"] = siege?.f_defen_shibing ?? 0,
            ["敌方士气"] = siege?.f_defen_shiqi ?? 0,
        };
        foreach (var city in new[] { Home, City("汝南"), City("宛") })
            foreach (var (name, value) in new[]
            {
                ("资金", city.f_zijin), ("粮食", city.f_liangcao), ("耐久", city.f_naijiu), ("繁荣度", city.f_fanrongdu), ("兵力", city.Soldiers()),
            })
                figures[city.f_name + name] = value;
        foreach (var name in new[] { "纪灵", "胡车儿" }) figures[name + "忠诚"] = Person(name).f_zhongcheng;
        foreach (var bond in M_S_ShiLiGuanXi.All) figures[$"{bond.f_shili1!.f_name}{bond.f_shili2!.f_name}友好"] = bond.f_youhao;
        return figures;
    }
}
