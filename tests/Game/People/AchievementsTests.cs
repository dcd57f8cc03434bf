namespace Fenggu.Game.Tests;

public sealed class AchievementsTests : LittleLifeTest
{
    static List<M_S_ChengJiu> Chain(ChengJiu kind, ZhiYe profession = ZhiYe.武官) =>
        M_S_ChengJiu.FindEntities(row => row.f_zhiye == profession && row.f_type == kind.ToString());

    static void AssertProgress(ChengJiu kind, int count) =>
        Assert.Equal(Chain(kind).Select(row => Math.Min(count, row.f_maxvalue)), Chain(kind).Select(row => row.f_currentvalue));

    [Fact]
    public void A_deed_counts_for_all_levels_of_the_players_profession_only()
    {
        for (var i = 0; i < 3; i++) GameChengJiu.Up(ChengJiu.单挑);
        AssertProgress(ChengJiu.单挑, 3);
        Assert.Equal(Chain(ChengJiu.单挑), M_S_ChengJiu.FindEntities(row => row.f_currentvalue > 0));
    }

    [Fact]
    public void A_grade_reaches_the_levels_below_it()
    {
        Player.f_guanjie = GuanJie.五品;
        GameChengJiu.Up(ChengJiu.官阶);
        Assert.Equal([1, 1, 1, 1, 0, 0, 0, 0], Chain(ChengJiu.官阶).Select(row => row.f_currentvalue));
    }

    [Fact]
    public void Friends_and_troops_are_counted()
    {
        General("a").f_qinmi = 60;
        General("b").f_qinmi = 100;
        General("c").f_qinmi = 59;
        M_S_WuJiang.NewEntity().f_qinmi = 100;
        M_S_BuQu.Create(Player, M_G_BingZhong.All[0], 400);
        M_S_BuQu.Create(Player, M_G_BingZhong.All[0], 900).f_istemp = true;
        GameChengJiu.Up(ChengJiu.好友);
        GameChengJiu.Up(ChengJiu.部曲);
        AssertProgress(ChengJiu.好友, 2);
        AssertProgress(ChengJiu.部曲, 400);
    }

    [Fact]
    public void What_came_about_in_another_way_is_counted_before_a_save()
    {
        General("a").f_qinmi = Closeness.Friend;
        M_S_BuQu.Create(Player, M_G_BingZhong.All[0], 400);
        Player.f_guanjie = GuanJie.八品;
        DB.CheckBeforeSave();
        AssertProgress(ChengJiu.好友, 1);
        AssertProgress(ChengJiu.部曲, 400);
        Assert.Equal(1, Chain(ChengJiu.官阶).Sum(row => row.f_currentvalue));
        AssertProgress(ChengJiu.单挑, 0);
    }

    [Fact]
    public void Spent_gold_stays_counted_and_a_poorer_life_counts_its_own()
    {
        var poorer = Catalogue.Database.MakeImage().ToBytes();
        foreach (var gold in new[] { 3000, 100 })
        {
            ZhuJue.f_gold = gold;
            DB.CheckBeforeSave();
        }
        AssertProgress(ChengJiu.资金, 3000);

        Catalogue.Database.LoadImage(poorer);
        ZhuJue.f_gold = 800;
        DB.CheckBeforeSave();
        AssertProgress(ChengJiu.资金, 800);
    }
}
