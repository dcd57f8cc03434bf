namespace Fenggu.Game.Tests;

public sealed class LibraryTests : MansionTest
{
    static M_S_GuShu Book => M_S_GuShu.Require("禹贡图");

    [Theory]
    [InlineData(0, "尔雅")]
    [InlineData(100, "两都赋")]
    public void An_annotation_runs_across_the_new_year_and_yields_one_work(int chance, string work)
    {
        Annotation.Tower.f_params_int = [chance, 0, 0];
        Option.I.f_day = 350;
        Stock((Annotation.Stationery, Book.f_cost));
        Click("万卷楼");
        Player.Click(Player.All<GuShuOption>().ElementAt(1));
        Click("开始集注");
        Option.I.f_nian++;
        Option.I.f_day = 79;
        Assert.Null(Annotation.Collect());

        Option.I.f_day++;
        Click("府邸");
        Assert.True(Player.All<FuDiButton>().Single(sign => sign.F_Name == "万卷楼").RedPoint.Active);
        Click("万卷楼", "领取");
        Assert.Null(Annotation.Collect());
        Assert.Single(ZhuJue.I.Items(), item => item.f_baowu.f_name == work);
        Assert.Equal((0, 1), (M_S_CangKu.CountEntities, M_S_ChengJiu.Require("武官_集注_1").f_currentvalue));
    }

    [Fact]
    public void Giving_up_returns_nothing()
    {
        Stock((Annotation.Stationery, 2 * Book.f_cost - 1));
        Annotation.Start(Book);
        Click("万卷楼", "放弃", "是");
        Assert.Equal((null, 0, false), (Annotation.Book, Book.f_year, Annotation.CanStart(Book)));
    }

    [Fact]
    public void The_tower_rises_for_the_price_of_the_level_it_leaves_and_then_waits_for_the_hall()
    {
        Stock(("资金", 9000), ("木材", 900), ("铁矿", 900));
        Click("万卷楼", "升级", "升级");
        Assert.Equal((2, 7500, 20), (Annotation.Tower.f_lv, ZhuJue.f_gold, Annotation.BetterPercent(Book)));
        Assert.Equal("古书《仓颉篇》解锁|古书《竹书纪年》解锁|古书《连山易》解锁", Told);
        Click("升级");
        Player.Find<FuDiWindow>().Confirm();
        Assert.Equal((2, 7500), (Annotation.Tower.f_lv, ZhuJue.f_gold));
    }
}
