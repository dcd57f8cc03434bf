namespace Fenggu.Game.Tests;

public sealed class DebateTests : ContestTest
{
    [Fact]
    public void Common_arguments_grow_rarer_and_a_learned_one_is_held_once()
    {
        Learn("非攻");
        Learn("兼爱", isLearned: false);
        var side = new LineUp(Hero.GetNengLi());
        string Offer() =>
            string.Join(' ', side.Candidates().CountBy(kind => kind.LunDianName).Select(kind => $"{kind.Key}{kind.Value}"));
        Assert.Equal("天时5 地利5 人和5 非攻10", Offer());
        Hold(side, "天时", "地利", "非攻");
        Assert.Equal("天时3 地利3 人和3", Offer());
    }

    [Fact]
    public void Every_argument_has_its_skill_and_the_bonus_draw_needs_none()
    {
        var side = new LineUp(Hero.GetNengLi());
        side.RandomRetryLunDian();
        Assert.Equal(Rare.逸品, side.Arguments.Single().rare);
        foreach (var skill in M_G_Skill.FindEntities(skill => skill.f_attrtype == MissionAttr.文才)) Learn(skill.f_name);
        Assert.Equal(11, side.Learned.Count(argument => argument.Desc != "" && !argument.Desc.Contains("论战")));
    }

    [Fact]
    public void Support_goes_both_ways_and_is_undone_by_withdrawing()
    {
        Learn("非攻");
        Learn("兼爱");
        var side = new LineUp(Hero.GetNengLi());
        string Numbers() => string.Join(' ', side.Arguments.Select(argument => $"{argument.HP}/{argument.A}"));
        Hold(side, "非攻", "天时", "兼爱");
        Assert.Equal("400/9 300/12 330/13", Numbers());
        side.Withdraw();
        Assert.Equal("340/9 240/12", Numbers());
        side.RandomLunDian();
        Assert.Equal("400/9 300/12 330/13", Numbers());
    }

    [Theory, InlineData(100, 5, 100), InlineData(60, 3, 50), InlineData(24, 1, 0)]
    public void Stamina_buys_every_argument_but_the_first(int stamina, int arguments, int stake)
    {
        Hero.f_tili = stamina;
        var match = new DebateMatch(Hero, Rival);
        match.Withdraw();
        for (var tries = 0; tries < 9; tries++) match.Add();
        Assert.Equal((arguments, stake), (match.LineUp.Arguments.Count, match.Stake));
    }

    [Theory]
    [InlineData(100, 0, false, 4, 5), InlineData(100, 5, false, 4, 4), InlineData(100, 10, false, 3, 3), InlineData(24, 0, false, 1, 1)]
    [InlineData(100, -9, true, 3, 3), InlineData(100, -10, true, 3, 4), InlineData(49, 0, true, 1, 1)]
    public void The_opponent_brings_as_many_as_his_stamina_and_his_standing_allow(int stamina, int lead, bool isRetry, int least, int most)
    {
        Rival.f_tili = stamina;
        Rival.f_r_wencai -= lead;
        var matches = Enumerable.Range(0, 40).Select(_ => new DebateMatch(Hero, Rival)).ToList();
        if (isRetry) matches.ForEach(match => match.Retry());
        Assert.Equal((least, most), (matches.Min(match => match.EnemyCount), matches.Max(match => match.EnemyCount)));
    }

    [Fact]
    public void A_retry_starts_from_one_argument_and_finds_better_words()
    {
        var match = new DebateMatch(Hero, Rival);
        match.Add();
        match.Retry();
        var strongest = match.LineUp.Arguments[0].Damage(match.Player, form: 4 + Contestants.RetryBonus);
        Assert.Equal((0, strongest), (match.Stake, Enumerable.Range(0, 120).Max(_ => match.Decide()[0].dmg)));
    }

    [Theory, InlineData(0, 82), InlineData(10, 92), InlineData(-200, 10)]
    public void A_hit_goes_by_learning_and_form(int form, int damage) =>
        Assert.Equal(damage, new LD_TianShi(Hero.GetNengLi()).Damage(Hero.GetNengLi(), form));

    [Fact]
    public void The_players_side_speaks_first_and_the_silenced_say_no_more()
    {
        SheZhanLunDian ours = new(0, true, new LD_TianShi(Hero.GetNengLi()), 120);
        SheZhanLunDian theirs = new(1, false, new LD_TianShi(Rival.GetNengLi()), 120);
        DebateMatch.Argue([ours], [theirs]);
        Assert.Equal([16, 32, 16], ours.lunDianHuihes.Concat(theirs.lunDianHuihes).Select(action => action.round));
        Assert.Equal((120, 0, 240), (ours.lasthp, theirs.lasthp, theirs.hp));
    }

    [Fact]
    public void An_opponents_argument_has_the_support_only_of_those_drawn_before_it()
    {
        M_S_Skill.Create(Rival, M_G_Skill.Require("兼爱"), true);
        var debates = Enumerable.Range(0, 40).Select(_ => new DebateMatch(Hero, Rival).Decide().FindAll(argument => !argument.isPlayer));
        var strengths =
            from theirs in debates
            from entry in theirs.Index()
            where entry.Item.lunDianName == "天时"
            select (IsLater: theirs.Take(entry.Index).Any(other => other.lunDianName == "兼爱"), entry.Item.maxhp);
        Assert.Equal([(false, 240), (true, 300)], strengths.Distinct().Order());
    }

    [Fact]
    public void One_action_hits_no_argument_twice()
    {
        var wide = new SheZhanLunDian(0, true, new LD_TianJiSaiMa(Hero.GetNengLi()), 100);
        DebateMatch.Argue([wide], [new(1, false, new LD_DiLi(Rival.GetNengLi()), 1), new(2, false, new LD_DiLi(Rival.GetNengLi()), 1)]);
        Assert.Equal([1, 2], wide.lunDianHuihes[0].attacks.Select(hit => hit.target.id).Order());
    }

    static void Hold(LineUp side, params string[] names)
    {
        foreach (var name in names) side.AddLunDian(side.Candidates().First(argument => argument.LunDianName == name));
    }
}
