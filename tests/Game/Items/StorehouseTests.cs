namespace Fenggu.Game.Tests;

public sealed class StorehouseTests : ThingsTest
{
    [Theory]
    [InlineData(0, 5, 5)]
    [InlineData(5, 2, 7)]
    [InlineData(5, -5, 0)]
    [InlineData(2, -3, 0)]
    [InlineData(0, -3, 0)]
    [InlineData(0, 0, 0)]
    public void A_stock_has_one_row_while_something_is_left(int before, int change, int after)
    {
        CangKu.Qty_MuCai = before;
        var row = CangKu.AddCaiLiao("木材", change);

        Assert.Equal((after, 0), (CangKu.Qty_MuCai, CangKu.Qty_LiangShi));
        Assert.Equal(after > 0 ? 1 : 0, M_S_CangKu.CountEntities);
        Assert.Equal(before > 0 || after > 0 ? "木材" : null, row?.f_cailiao.f_name);
    }

    [Fact]
    public void An_unknown_material_reads_as_nothing_and_is_refused()
    {
        Assert.Null(CangKu.AddCaiLiao("龙肝", 3));
        Assert.Equal((0, 0), (CangKu.GetCaiLiaoQty("龙肝"), M_S_CangKu.CountEntities));
        Assert.Contains("龙肝", Assert.Single(TakeErrors()));
    }
}
