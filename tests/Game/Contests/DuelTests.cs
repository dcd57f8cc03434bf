namespace Fenggu.Game.Tests;

public sealed class DuelTests : ContestTest
{
    static readonly Stance Even = new(2, 1, 1);

    [Theory]
    [InlineData(null, 0, 0, 0, "进攻5 防守1")]
    [InlineData(null, 4, 2, 0, "进攻1 防守5")]
    [InlineData("回马枪", 2, 1, 0, "进攻3 防守3 回马枪4")]
    [InlineData("十字劈", 0, 0, 0, "进攻5 防守1 十字劈8")]
    [InlineData("青龙三摆尾", 0, 0, 0, "进攻5 防守1 青龙三摆尾70")]
    public void The_stance_weighs_the_moves_he_has_learned(string? skill, int attitude, int tempo, int style, string expected)
    {
        if (skill != null) Learn(skill);
        Learn("霸王举鼎", isLearned: false);
        var moves = Repertoire.GetZhaoShiList(new(Hero.GetNengLi(), 100, new(attitude, tempo, style), form: 0));
        Assert.Equal(expected, string.Join(' ', moves.CountBy(move => move.ZhaoShiName).Select(move => $"{move.Key}{move.Value}")));
    }

    [Fact]
    public void Every_move_has_its_skill_and_the_form_of_the_day_goes_into_its_numbers()
    {
        foreach (var skill in M_G_Skill.FindEntities(skill => skill.f_attrtype == MissionAttr.武艺)) Learn(skill.f_name);
        var moves = Repertoire.NamedMoves(new(Hero.GetNengLi(), 100, Even, form: 20)).ToList();
        var last = moves[^1];
        Assert.Equal((11, "青龙三摆尾"), (moves.Count, last.ZhaoShiName));
        Assert.Equal([156, 60, 0.39f, 0, 1.195f, 2.2f], [last.A, last.D, last.M, last.H, last.N, last.B],
            (a, b) => Math.Abs(a - b) < 0.001f);
    }

    // Both attack, with 60 against a guard of 48: a blow counts 1.6 times.
    [Theory]
    [InlineData(2, 1, false, 100, 19, 8)]
    [InlineData(0, 0, false, 100, 26, 11)]
    [InlineData(4, 2, false, 100, 13, 6)]
    [InlineData(2, 2, true, 100, 32, 14)]
    [InlineData(2, 1, false, 49, 19, 12)]
    [InlineData(2, 1, false, 29, 19, 16)]
    public void A_blow_goes_by_stance_and_boost_and_angers_the_wounded_most(
        int attitude, int tempo, bool boosted, int hp, int damage, int rage)
    {
        var attacker = Attacking(Hero, 100, new(attitude, tempo, 1));
        attacker.isboost = boosted;
        var after = Blow.GetHuiHeZhuangTai(attacker, Attacking(Rival, hp, Even));
        Assert.Equal((hp - damage, rage), (after.hp, after.mp));
    }

    [Fact]
    public void Full_rage_boosts_for_three_rounds()
    {
        var attacker = Attacking(Hero, 100, Even);
        var defender = Attacking(Rival, 999, Even);
        var boosts = "";
        for (var round = 0; round < 8; round++)
        {
            boosts += Blow.GetHuiHeZhuangTai(attacker, defender).isboost ? "!" : ".";
            defender.UpdateBoost();
        }
        Assert.Equal("...!!!..", boosts);
    }

    [Theory, InlineData(-3, -3, 5, -3), InlineData(-4, -3, -4, 5), InlineData(0, -9, 5, -9), InlineData(0, 2, 0, 2)]
    public void Of_two_who_fall_the_less_hurt_stays_in_the_saddle(int ours, int theirs, int oursAfter, int theirsAfter)
    {
        static DanTiaoChar At(int hp) => new("", Rare.下品, hp, 0, false, 0);
        var round = DuelMatch.Round(At(ours), At(theirs));
        Assert.Equal((oursAfter, theirsAfter), (round.player.hp, round.enemy.hp));
    }

    [Theory, InlineData(10, false, true), InlineData(9, false, false), InlineData(-9, true, true), InlineData(-10, true, false)]
    public void A_clear_lead_or_a_second_attempt_favours_the_player(int lead, bool isRetry, bool isFavoured)
    {
        Rival.f_r_wuyi -= lead;
        var match = new DuelMatch(Hero, Rival);
        if (isRetry) match.Retry();
        Assert.Equal(isFavoured, match.IsBiSheng);
        if (isFavoured) Assert.All(Enumerable.Range(0, 20), _ => Assert.True(match.Decide(Even)[^1].enemy.HasFallen));
    }

    [Theory, InlineData(3, 4, false, 1), InlineData(4, 4, false, 3), InlineData(4, 5, false, 1), InlineData(4, 4, true, 1)]
    public void Only_a_winning_streak_without_a_lead_leaves_the_run_to_chance(int wins, int lead, bool isHelped, int runsSeen)
    {
        List<bool> record = [false, .. Enumerable.Repeat(true, wins)];
        var chosen = Enumerable.Range(0, 50).Select(_ => Contestants.Choose([1, 3, 2], run => run, record, lead, isHelped)).ToHashSet();
        Assert.Equal((runsSeen, true), (chosen.Count, chosen.Contains(3)));
    }

    [Fact]
    public void A_second_attempt_gives_no_stamina_back()
    {
        Hero.f_tili = 5;
        var match = new DuelMatch(Hero, Rival);
        match.Retry();
        Assert.Equal(0, match.Stake(match.Decide(Even)));
    }

    [Theory, InlineData(70, 3), InlineData(-40, 60)]
    public void An_opponent_without_abilities_borrows_the_nearest_there_are(int rating, int mostGap)
    {
        var rogue = Rival.Duplicate();
        rogue.f_npctype = NPCType.NPC;
        rogue.f_r_wuyi = rating;
        var standIn = new DuelMatch(Hero, rogue).Enemy.f_wujiang;
        Assert.Equal(NPCType.武将, standIn.f_npctype);
        Assert.InRange(standIn.f_r_wuyi - rating, -mostGap, mostGap);
    }

    [Theory, InlineData(true, true, 5, 7), InlineData(true, false, 10, 14), InlineData(false, false, 0, 0)]
    public void A_loss_hurts_only_the_player_himself_and_ten_results_are_kept(bool isHimself, bool isFriendly, int least, int most)
    {
        Option.I.f_tipo = 80;
        Option.I.f_dantiao_record = [.. Enumerable.Repeat(true, 10)];
        new DuelMatch(isHimself ? Hero : Rival, Rival).Book(hasWon: false, isFriendly);
        Assert.InRange(80 - Option.I.f_tipo, least, most);
        Assert.Equal([.. Enumerable.Repeat(true, 9), false], Option.I.f_dantiao_record);
    }

    static DanTiaoWj Attacking(M_S_WuJiang person, int hp, Stance stance)
    {
        var fighter = new DanTiaoWj(person.GetNengLi(), hp, stance, form: 0);
        fighter.zhaoShi = Repertoire.GetZhaoShiList(fighter)[0];
        fighter.trueZhaoShi = fighter.zhaoShi;
        return fighter;
    }
}
