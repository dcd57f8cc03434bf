namespace Fenggu.Game.Tests;

public sealed class RegionPageTests : GameTest
{
    readonly Driver user = new();

    [Fact]
    public void A_long_chronicle_stays_at_its_newest_lines_when_the_page_is_refreshed()
    {
        MansionSamples.Open(2);
        for (var month = 0; month < 20; month++) M_S_YiShiTingRecord.NewEntity().f_record = $"第{month}月";
        GamePage.ShowMinQing();
        user.Settle();
        var shown = user.Texts();
        user.Find<YiShiTingPage>().Refresh();
        Assert.Equal(shown.Order(StringComparer.Ordinal), user.Texts().Order(StringComparer.Ordinal));
    }
}
