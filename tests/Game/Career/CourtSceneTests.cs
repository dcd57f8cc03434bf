namespace Fenggu.Game.Tests;

public class CourtSceneTests : CareerTest
{
    int returns;

    static List<M_S_WuJiang> Generals => ZhuJue.ShiLi!.Officers().FindAll(person => person.IsGeneralInPlay() && !person.IsRuler());

    [Fact]
    public void A_line_stays_two_seconds_and_a_click_cancels_its_timer()
    {
        var meeting = new HuiYiJiLu(Generals[0], Player);
        foreach (var line in (string[])["一", "二", "三"]) meeting.AddDialogue(Generals[1], line);
        meeting.Hold(() => returns++);
        var court = User.Find<HuiYiManager>();
        User.Advance(2.6f);
        Assert.Equal(0, court.Index);
        User.Click("继续");
        User.Advance(1.8f);
        Assert.Equal(1, court.Index);
        court.Skip();
        court.Skip();
        User.Advance(5);
        Assert.Equal(1, returns);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void The_council_is_argued_out_only_with_somebody_who_objects(bool wantsDebate, bool hasObjectors)
    {
        var opinions = new DuLiInfos(Generals, ZhuJue.ShiLi!.GetJunZhu()!);
        foreach (var info in opinions.Infos) info.taidu = hasObjectors ? DuLiTaiDu.反对 : DuLiTaiDu.支持;
        var council = new HuiYiJiLu(Player, Generals, opinions);
        council.AddDialogue(null, HuiYiJiLu.ShowDuLiYiJian);
        council.Hold(() => returns++);
        User.Advance(2);
        var court = User.Find<HuiYiManager>();
        court.DuLiSelection(wantsDebate);
        Assert.Equal(wantsDebate && hasObjectors, HuiYiManager.HasSpecial);
        if (HuiYiManager.HasSpecial)
        {
            using var _ = SideTrip.StandIn(_ => FightResult.Win);
            court.shezhanStart(Player);
            Assert.Equal(Generals.Max(general => general.f_r_wencai), SheZhanManager.EnemyWuJiang.f_r_wencai);
        }
        User.Advance(1);
        Assert.Equal(1, returns);
    }
}
