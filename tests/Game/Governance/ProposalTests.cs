namespace Fenggu.Game.Tests;

public sealed class ProposalTests : GovernmentTest
{
    [Theory]
    [InlineData(FangZhen.充实内政)]
    [InlineData(FangZhen.攻城略地)]
    [InlineData(FangZhen.领土守备)]
    public void Six_of_ten_proposals_suit_the_direction(FangZhen direction)
    {
        if (direction == FangZhen.领土守备) Sieges.Declare(City("宛"), Home);
        YearsDirection.Set(Home, direction, City("汝南"));

        var templates = XianCeManager.Open.ConvertAll(proposal => proposal.f_xiance);
        Assert.Equal(10, templates.Distinct().Count());
        Assert.Equal(6, templates.Count(template => XianCeManager.GetFangZhenType(direction).Contains(template.f_type)));
    }

    [Theory]
    [InlineData(FangZhen.充实内政, "内政 军备 外交 人事 计谋")]
    [InlineData(FangZhen.充实军备, "内政 军备 外交 人事 计谋")]
    [InlineData(FangZhen.无为而治, "内政 军备 外交 人事 计谋")]
    [InlineData(FangZhen.攻城略地, "内政 外交 人事 战时通用 战时进攻")]
    [InlineData(FangZhen.领土守备, "内政 外交 人事 战时通用 战时防守")]
    public void Every_kind_that_belongs_to_a_direction_is_proposed_sooner_or_later_and_nothing_twice(FangZhen direction, string kinds)
    {
        Serve("纪灵", "汝南").f_zhongcheng = 1;
        Station("许昌", 1000);
        Relate("公孙度", "曹操", 50);
        if (direction == FangZhen.领土守备) Sieges.Declare(City("宛"), Home);
        YearsDirection.Set(Home, direction, City("汝南"));
        var seen = new HashSet<XianCeType>();
        for (var year = 0; year < 20; year++)
        {
            XianCeManager.RandomXianCe();
            var templates = XianCeManager.Open.ConvertAll(proposal => proposal.f_xiance);
            Assert.Equal(10, templates.Distinct().Count());
            seen.UnionWith(templates.Select(template => template.f_type));
        }
        Assert.Equal(kinds, string.Join(' ', seen.Order()));
    }

    [Fact]
    public void A_stratagem_without_a_target_is_never_offered()
    {
        foreach (var faction in M_S_ShiLi.FindEntities(faction => faction != ZhuJue.ShiLi)) FactionFall.End(faction, "");
        Home.f_naijiu = Home.f_maxnaijiu;
        Home.f_fanrongdu = 1000;
        Home.f_status = CityStatus.战时;
        foreach (var person in M_S_WuJiang.FindEntities(person => person.f_shili == "")) person.f_suozai = "襄平";
        foreach (var direction in Enum.GetValues<FangZhen>())
        {
            Home.f_fangzhen = direction;
            XianCeManager.RandomXianCe();
            Assert.Equal(10, M_S_XianCe.CountEntities);
            Assert.All(M_S_XianCe.All, proposal =>
                Assert.True(XianCeManager.GetObject(proposal.f_xiance) is FundsStratagem or GrainStratagem or LevyStratagem));
        }
    }

    [Fact]
    public void Few_officers_speak_twice_and_nameless_officials_make_up_the_ten()
    {
        Serve("李典", "许昌");
        Serve("乐进", "许昌", ShenFen.郡尉);
        var names = XianCeManager.GetTiAnZhes(Home, 10).Select(person => person.f_name);
        Assert.Equivalent(new[] { "李典", "李典", "乐进", "乐进", "郡尉0", "郡尉1", "郡尉2", "郡丞0", "郡丞1", "郡丞2" }, names, strict: true);
    }

    [Theory]
    [InlineData(80, new int[0], 2, 16, 30)]
    [InlineData(80, new[] { 90 }, 5, 75, 30)]
    [InlineData(80, new[] { 50, 90, 70 }, 6, 97, 15)]
    [InlineData(60, new[] { 80, 60, 40 }, 5, 83, 15)]
    [InlineData(100, new[] { 100, 100, 100 }, 6, 100, 15)]
    public void The_best_officer_weighs_most(int own, int[] ratings, int coins, int chance, int days)
    {
        var officers = ratings.Zip(["李典", "乐进", "于禁"], (rating, name) => Rated(Serve(name, "许昌"), rating)).ToList();
        Rated(Player, own);
        var judge = new XianCeJudge(Proposal(), officers);
        Assert.Equal((coins, chance, days), (judge.coinsQty, judge.onePercent, judge.day));
    }

    [Fact]
    public void The_first_ability_earns_the_coins_and_the_second_their_chance()
    {
        var officer = Rated(Serve("李典", "许昌"), 90);
        officer.NengLiRow()!.Set(M_G_XianCe.Require("屯田").ChanceAbility().f_dbname, 30);
        Rated(Player, 80);
        var judge = new XianCeJudge(Proposal(), [officer]);
        Assert.Equal((5, 36), (judge.coinsQty, judge.onePercent));
    }

    [Theory]
    [InlineData(50, 2, 0, 0, 74)]
    [InlineData(85, 1, 0, 0, 90)]
    [InlineData(95, 1, 0, 0, 100)]
    [InlineData(50, 0, 2, 250, 56)]
    [InlineData(50, 0, 3, 250, 71)]
    [InlineData(50, 0, 3, 1600, 50)]
    public void Fortune_leans_toward_a_player_in_trouble(int chance, int demerits, int tokensSpent, int earned, int thrown)
    {
        Player.f_guo = demerits;
        Option.I.f_use_zhengling = tokensSpent;
        Player.f_niangongxian = earned;
        Assert.Equal(thrown, new XianCeJudge(Proposal(), []) { onePercent = chance }.HelpedChance());
    }

    [Theory]
    [InlineData(2, 100, 0)]
    [InlineData(4, 70, 0)]
    [InlineData(5, 46, 0)]
    [InlineData(6, 95, 0)]
    [InlineData(4, 47, 2)]
    public void The_coins_fall_as_the_odds_say(int coins, int chance, int demerits)
    {
        Player.f_guo = demerits;
        var proposal = Proposal();
        XianCeJudge Judge() => new(proposal, []) { coinsQty = coins, onePercent = chance };
        var outcomes = Enumerable.Range(0, 2000).Select(_ =>
        {
            var judge = Judge();
            XianCeManager.StartXianCe(proposal, [], judge);
            return judge.judgeResult;
        }).ToList();
        Assert.Equal(Judge().Odds(3), outcomes.Count(outcome => outcome >= JudgeResult.成功) / 2000f, 0.05f);
        Assert.Equal(Judge().Odds(5), outcomes.Count(outcome => outcome == JudgeResult.大成功) / 2000f, 0.05f);
    }

    [Theory]
    [InlineData(90, 3), InlineData(89, 2), InlineData(80, 2), InlineData(79, 1), InlineData(65, 1), InlineData(64, 0)]
    public void The_likelier_a_coin_the_more_of_them_are_sure(int chance, int sure) =>
        Assert.Equal(sure, new XianCeJudge(Proposal(), []) { coinsQty = 6, onePercent = chance }.SureCoins);

    [Theory]
    [InlineData(1, 90, 75), InlineData(2, 68, 61), InlineData(3, 45, 46)]
    public void An_officer_who_has_worked_twice_this_year_is_tired_and_after_three_times_good_for_half(int times, int rating, int chance)
    {
        Rated(Player, 80);
        var officer = Rated(Serve("李典", "许昌"), 90);
        officer.f_work_times = times;
        Player.f_work_times = 3;
        Assert.Equal(rating, officer.GetNengLi().f_r_neizheng.workValue);
        Assert.Equal(chance, new XianCeJudge(Proposal(), [officer]).onePercent);
    }

    [Theory]
    [InlineData(5, 89, 99)]
    [InlineData(5, 90, 100)]
    public void Success_is_certain_only_where_no_throw_can_spoil_it(int coins, int chance, int shown) =>
        Assert.Equal(shown, new XianCeJudge(Proposal(), []) { coinsQty = coins, onePercent = chance }.SuccessPercent);

    [Theory]
    [InlineData(false, JudgeResult.成功, 207)]
    [InlineData(false, JudgeResult.大成功, 297)]
    [InlineData(true, JudgeResult.成功, 1155)]
    [InlineData(true, JudgeResult.大成功, 1650)]
    [InlineData(true, JudgeResult.失败, 0)]
    public void A_skill_counts_once_however_many_know_it(bool rules, JudgeResult outcome, int earned)
    {
        if (rules) Usurp(Faction("曹操"));
        List<M_S_WuJiang> officers = [Serve("李典", "许昌"), Serve("乐进", "许昌")];
        foreach (var known in officers.SelectMany(officer => officer.Skills()).ToList()) known.Delete();
        foreach (var officer in officers)
        {
            var skill = M_S_Skill.NewEntity();
            skill.f_wujiang = officer;
            skill.f_skill = M_G_Skill.Require("劝农");
            skill.f_islearn = true;
        }

        var proposal = Proposal();
        var before = Player.f_gongxian;
        var result = XianCeManager.FinishXianCe(proposal, officers, new(proposal, officers) { judgeResult = outcome });
        Assert.Equal((earned, earned), (Player.f_niangongxian, Player.f_gongxian - before));
        Assert.Equal(rules ? earned : 0, Option.f_junzhuexp);
        Assert.Equal((earned, earned), (result.TotalGongXian, result.JiBenGongXian + result.PlusGongXian + result.SkillGongXian));
        var deed = $"{Domain.Home.ShowName()}的李典等2名武将被指派去屯田，取得了{(outcome == JudgeResult.成功 ? "一定" : "极大")}成果。";
        Assert.Equal(outcome != JudgeResult.失败, M_S_Life.All.Any(line => Marks.Strip(line.f_desc).EndsWith(deed)));
    }

    [Fact]
    public void The_first_man_for_a_proposal_is_the_likeliest_to_bring_it_off()
    {
        var proposal = Proposal();
        var clumsy = Rated(Serve("李典", "许昌"), 95);
        var steady = Rated(Serve("乐进", "许昌"), 60);
        Rated(Player, 10);
        clumsy.NengLiRow()!.Set(proposal.f_xiance.ChanceAbility().f_dbname, 30);
        Assert.Equal([steady, clumsy, Player], XianCeWuJiangSelectWindow.ByFitness(proposal));
    }

    static M_S_XianCe Proposal()
    {
        XianCeManager.CreateXianCe(M_G_XianCe.Require("屯田"), Player);
        return M_S_XianCe.All[^1];
    }

    static M_S_WuJiang Rated(M_S_WuJiang person, int rating)
    {
        foreach (var item in person.Items().ToList()) item.DeleteWithDetail();
        person.f_r_neizheng = rating;
        person.NengLiRow()!.Set(M_G_XianCe.Require("屯田").ChanceAbility().f_dbname, rating);
        return person;
    }
}
