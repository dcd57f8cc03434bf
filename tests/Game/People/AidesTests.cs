namespace Fenggu.Game.Tests;

public sealed class AidesTests : LittleLifeTest
{
    static M_S_WuJiang Candidate(int military, int civil, GuanJie grade = GuanJie.七品)
    {
        var person = General(ID.create(), grade);
        person.f_r_junshi = military;
        person.f_r_neizheng = civil;
        return person;
    }

    [Fact]
    public void The_best_soldier_and_the_best_administrator_are_appointed_in_turn()
    {
        M_S_WuJiang[] generals = [Candidate(80, 10), Candidate(90, 99), Candidate(85, 50, GuanJie.无)];
        M_S_WuJiang[] passedOver = [Candidate(99, 99, GuanJie.八品), Candidate(99, 99), Candidate(99, 99)];
        passedOver[1].f_isdead = true;
        passedOver[2].f_suoshu = "宛";

        Assert.False(City.AddNewZuoGuan());
        Assert.Equal([ShenFen.郡尉, ShenFen.郡尉, ShenFen.郡丞], generals.Select(general => general.f_shenfen));
        Assert.All(passedOver, general => Assert.Equal(ShenFen.一般, general.f_shenfen));
    }

    [Theory]
    [InlineData(ZhiYe.武官, 99, ShenFen.郡尉, ShenFen.一般)]
    [InlineData(ZhiYe.文臣, 1, ShenFen.一般, ShenFen.郡尉)]
    public void The_player_gets_a_vacant_post_of_his_profession_first_and_no_other(
        ZhiYe profession, int rivalsRating, ShenFen players, ShenFen rivals)
    {
        foreach (var post in new[] { ShenFen.郡尉, ShenFen.郡尉, ShenFen.郡丞, ShenFen.郡丞, ShenFen.郡丞 }) Candidate(1, 1).f_shenfen = post;
        var rival = Candidate(rivalsRating, rivalsRating);
        Player.f_r_junshi = 50;
        Player.f_guanjie = GuanJie.七品;
        Player.f_wj_zhiye = profession;

        Assert.Equal(players != ShenFen.一般, City.AddNewZuoGuan());
        Assert.Equal((players, rivals), (Player.f_shenfen, rival.f_shenfen));
    }

    [Fact]
    public void A_reset_dismisses_aides_but_no_governor_and_reports_no_change_for_the_same_post()
    {
        var governor = Candidate(99, 99);
        var unfit = Candidate(1, 1, GuanJie.九品);
        governor.f_shenfen = ShenFen.太守;
        unfit.f_shenfen = ShenFen.郡丞;
        Player.f_guanjie = GuanJie.七品;
        Player.f_shenfen = ShenFen.郡尉;

        Assert.False(City.ResetAllZuoGuan());
        Assert.Equal((ShenFen.太守, ShenFen.一般, ShenFen.郡尉), (governor.f_shenfen, unfit.f_shenfen, Player.f_shenfen));
    }
}
