namespace Fenggu.Game.Tests;

public sealed class MarriageTests : FamilyTest
{
    [Theory]
    [InlineData(Sex.男, Sex.女, "夫人")]
    [InlineData(Sex.女, Sex.男, "相公")]
    public void A_closest_friend_presents_one_of_his_clan(Sex own, Sex partners, string title)
    {
        Player.f_sex = own;
        var friend = SampleFamily.Friend(90);
        Meet(friend);
        Answer("联姻", "愿结百年之好");
        Assert.Equal((partners, title, friend.f_xing), (JiaZu.PeiOu!.f_sex, JiaZu.PeiOuJZ!.f_shenfen, JiaZu.PeiOu.f_xing));
        Assert.True(JiaZu.PeiOuTeChang!.f_is_peiou);
        Marriage.DropUnanswered();
        Assert.False(JiaZu.PeiOu.IsDeleted);
        Meet(friend);
        Assert.DoesNotContain("联姻", Offered);
    }

    [Theory, InlineData("夏侯渊", false), InlineData("孟获", true)]
    public void Only_border_peoples_marry_off_a_woman_in_feathers_and_nobody_one_in_armour(string matchmaker, bool mayBe)
    {
        var faces = Enumerable.Range(0, 200).Select(_ => Marriage.Candidate(M_S_WuJiang.Require(matchmaker)).f_touxiang).ToList();
        Assert.Equal(mayBe, faces.Contains("主角_山花"));
        Assert.DoesNotContain("主角_银甲", faces);
    }

    [Fact]
    public void A_candidate_who_is_declined_or_never_answered_leaves_no_row()
    {
        var friend = SampleFamily.Friend(90);
        var persons = M_S_WuJiang.CountEntities;
        Meet(friend);
        Answer("联姻");
        Meet(friend);
        Answer("联姻", "只怕高攀不起", "联姻");
        Assert.Equal(persons, M_S_WuJiang.CountEntities);
        Assert.StartsWith("今年我已经拒绝过一次", (string)Talk["shibaiyuanyin"]);
    }

    [Fact]
    public void The_spouses_gift_comes_when_it_is_due_and_then_not_for_long()
    {
        SampleFamily.Marry();
        JiaZu.CheckPeiOuLiWu();
        Assert.Null(GameDialogue._info);
        Option.I.f_day = 100;
        JiaZu.PeiOuJZ!.f_songli_cd = 100;
        JiaZu.CheckPeiOuLiWu();
        Assert.StartsWith("获得了", GameResult.Lines.Single().Text);
        Assert.InRange(JiaZu.PeiOuJZ.f_songli_cd, 350, 499);
    }

    [Theory]
    [InlineData(Standing.Newcomer, 106, 160, "[em11]")]
    [InlineData(Standing.Ruler, 960, 1440, "[em8]")]
    public void The_gift_suits_the_players_standing(Standing standing, int least, int most, string neverShown)
    {
        SampleFamily.Marry();
        HeadStart.Give(standing);
        if (Player.IsRuler()) Player.TakeRulersGrade();
        var gifts = Enumerable.Range(0, 90).Select(_ => SpouseGift.Draw()).ToList();
        Assert.Equal(3, gifts.DistinctBy(gift => gift.Kind).Count());
        Assert.DoesNotContain(gifts, gift => gift.Shown.Contains(neverShown));
        Player.f_gold = 0;
        gifts.First(gift => gift.Kind == SpouseGift.Sort.Money).HandOver();
        Assert.InRange(Player.f_gold, least, most);
    }
}
