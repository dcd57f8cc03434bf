namespace Fenggu.Game.Tests;

public class DutyLayoutTests : GameTest
{
    public DutyLayoutTests() => QuickLife.Start();

    [Theory]
    [InlineData(GuanJie.九品, 0, 0, false)]
    [InlineData(GuanJie.八品, 24, 0, false)]
    [InlineData(GuanJie.七品, 24, 10, false)]
    [InlineData(GuanJie.四品, 24, 10, true)]
    [InlineData(GuanJie.无, 24, 10, true)]
    public void Each_year_replaces_what_the_grade_opens(GuanJie grade, int blueprints, int criminals, bool hasLairs)
    {
        Lay(grade);
        Lay(grade);
        Assert.Equal(blueprints, M_S_ZhiQuanReward.All.Count(prize => prize.f_type == WuGuanManager._比武));
        Assert.Equal(criminals, WantedMen.All.Count);
        Assert.All(WantedMen.All, criminal => Assert.Single(WantedMen.Bounties(criminal)));
        Assert.InRange(Lairs.All.Count, hasLairs ? 7 : 0, hasLairs ? 10 : 0);
        Assert.Equal(Lairs.All.Sum(lair => Lairs.TierOf(lair).Armies), M_S_Army.CountEntities);
        Assert.Equal(M_S_Army.CountEntities, M_S_BuQu.All.Count(unit => unit.f_istemp));
    }

    [Fact]
    public void The_seventh_grade_hunts_seven_petty_and_three_worse_men()
    {
        Lay(GuanJie.七品);
        Assert.Equal([.. Enumerable.Repeat(Rare.凡品, 7), .. Enumerable.Repeat(Rare.上品, 3)],
            WantedMen.All.Select(criminal => WantedMen.Bounties(criminal)[0].f_rare));
        Assert.All(WantedMen.All.Take(7), criminal => Assert.InRange(criminal.f_r_wuyi, 62, 68));
        Assert.Distinct(WantedMen.All.Take(5).Select(criminal => criminal.f_suozai));
        Assert.Distinct(WantedMen.All.Select(criminal => criminal.f_touxiang));
    }

    [Fact]
    public void A_lair_holds_blueprints_and_gifts_that_go_with_its_difficulty()
    {
        Lay(GuanJie.四品);
        Assert.Distinct(Lairs.All.Select(lair => lair.f_city));
        Assert.All(Lairs.All, lair =>
        {
            var loot = Lairs.Loot(lair);
            var difficulty = Lairs.Difficulty(lair);
            Assert.InRange(loot.Count, 3, 3 + difficulty);
            Assert.All(loot, prize => Assert.InRange((int)prize.f_rare, Math.Max(1, difficulty - 1), difficulty + 1));
            Assert.All(loot, prize => Assert.True(prize.Blueprint() != null || prize.Treasure()!.f_itemtype.IsLiWu()));
            Assert.Equal(((int[])[1500, 3000, 6000, 10000])[difficulty], Lairs.Garrison(lair));
        });
    }

    [Fact]
    public void An_empty_pool_skips_its_prize()
    {
        M_S_ShengChanTuZhi.ForEachEntity(blueprint => blueprint.Delete());
        M_S_LessonII.ForEachEntity(book => book.Delete());
        Lay(GuanJie.一品);
        ZhiQuanManager.RandomShiLiShop();
        WuGuanManager.XunChengReward(CityPoints.OfDuty(WuGuanManager._巡城)[0]);
        Assert.All(M_S_ZhiQuanReward.All, prize => Assert.NotNull(prize.Treasure()));
        Assert.All(M_S_ShiLiShop.All, offer => Assert.Equal(ShiLiShangPinType.材料, offer.f_type));
        Assert.Null(ZhiQuanManager.GetMissionRewardLesson(GuanJie.九品));
    }

    [Theory]
    [InlineData(GuanJie.九品, ShenFen.一般, 1, 1, 0)]
    [InlineData(GuanJie.六品, ShenFen.一般, 5, 3, 2)]
    [InlineData(GuanJie.无, ShenFen.君主, 7, 4, 4)]
    public void The_factions_storehouse_grows_with_the_grade(GuanJie grade, ShenFen identity, int materials, int books, int blueprints)
    {
        ZhuJue.I.f_guanjie = grade;
        ZhuJue.I.f_shenfen = identity;
        GameController.RandomShangPin();
        GameController.RandomShangPin();
        int Count(ShiLiShangPinType type) => M_S_ShiLiShop.All.Count(offer => offer.f_type == type);
        Assert.Equal((materials, books, blueprints),
            (Count(ShiLiShangPinType.材料), Count(ShiLiShangPinType.书籍), Count(ShiLiShangPinType.图纸)));
    }

    static void Lay(GuanJie grade)
    {
        ZhuJue.I.TakeGrade(grade);
        ZhiQuanManager.SeasonStart();
    }
}
