namespace Fenggu.Game.Tests;

public sealed class EncounterDuelTests : EncounterTest
{
    const int Purse = 700;

    [Theory]
    [InlineData("刺客", 0, FightResult.Win, 0, 2, 0, "", "要得太低了")]
    [InlineData("刺客", 0, FightResult.Lost, 0, -3, 0, "你生病了 你的健康下降了", "肋下一凉")]
    [InlineData("切磋", 0, FightResult.Win, 0, 3, 25, "与{来客}的关系变得亲密了", "输得心服口服")]
    [InlineData("切磋", 0, FightResult.Lost, 0, -3, 0, "", "承让")]
    [InlineData("切磋", 1, FightResult.Lost, 0, -2, -5, "与{来客}的关系变得疏远了", "改日")]
    [InlineData("仙人赠书", 1, FightResult.Win, 500, 2, 0, "资金+500", "饶命")]
    [InlineData("仙人赠书", 1, FightResult.Lost, -Purse, -3, 0, "资金-700", "就这点本事")]
    public void A_fight_is_paid_in_money_fame_and_friendship(
        string name, int answer, FightResult outcome, int gold, int fame, int closeness, string told, string tale)
    {
        ZhuJue.I.f_gold = Purse;
        ZhuJue.I.f_mingsheng = 50;
        Befriend(closeness: 20);
        Meet(name);
        using var _ = SideTrip.StandIn(_ => outcome);
        Answer(answer);
        Assert.Equal((Purse + gold, 50 + fame), (ZhuJue.f_gold, ZhuJue.I.f_mingsheng));
        if (name == "切磋")
        {
            Assert.Equal(20 + closeness, Guest.f_qinmi);
            told = told.Replace("{来客}", Guest.FullName());
        }
        Assert.Equal(told, Told);
        Assert.Contains(tale, Tale);
    }

    [Fact]
    public void Robbers_take_nothing_from_an_empty_purse_and_nothing_is_told_of_it()
    {
        ZhuJue.I.f_gold = 0;
        Meet("仙人赠书");
        using var _ = SideTrip.StandIn(_ => FightResult.Lost);
        Answer(1);
        Assert.Equal((0, ""), (ZhuJue.f_gold, Told));
    }

    [Theory]
    [InlineData("刺客", 0, false)]
    [InlineData("切磋", 0, true)]
    [InlineData("势力比试", 0, true)]
    [InlineData("仙人赠书", 1, false)]
    public void He_enters_a_duel_half_rested_and_a_friendly_opponent_is_fresh(string name, int answer, bool isFriendly)
    {
        foreach (var person in M_S_WuJiang.All.Where(person => !person.IsPlayer())) person.f_tili = 10;
        Meet(name);
        var atStart = 0;
        using var _ = SideTrip.StandIn(_ =>
        {
            atStart = ZhuJue.I.f_tili;
            return FightResult.Win;
        });
        Answer(answer);
        Assert.Equal((70, Stamina), (atStart, ZhuJue.I.f_tili));
        Assert.Equal((isFriendly, isFriendly ? 100 : 10), (DanTiaoManager.isQieCuo, DanTiaoManager.EnemyWuJiang.f_tili));
    }

    [Theory]
    [InlineData("刺客", 0, 90, 80)]
    [InlineData("刺客", 0, 50, 45)]
    [InlineData("仙人赠书", 1, 90, 70)]
    [InlineData("仙人赠书", 1, 50, 40)]
    public void A_ruffian_fights_a_little_worse_than_he_and_never_like_a_master(string name, int answer, int own, int his)
    {
        ZhuJue.I.f_r_wuyi = own;
        Meet(name);
        using var _ = SideTrip.StandIn(_ => FightResult.Win);
        Answer(answer);
        Assert.Equal(his, DanTiaoManager.EnemyWuJiang.f_r_wuyi);
    }

    [Theory]
    [InlineData(FightResult.Win, 10)]
    [InlineData(FightResult.Lost, 0)]
    public void The_winner_of_his_lords_contest_earns_a_tenth_of_a_years_quota(FightResult outcome, int percent)
    {
        var announced = Meet("势力比试");
        Assert.Contains(Guest.FullName(), announced);
        Assert.StartsWith(Guest.GetChengHu(), GameDialogue.Running!.Choices[0].Text);
        using var _ = SideTrip.StandIn(_ => outcome);
        Answer(0);
        var points = M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_ligong * percent / 100;
        Assert.Equal((points, points > 0 ? $"贡献+{points}" : ""), (ZhuJue.f_niangongxian, Told));
    }
}
