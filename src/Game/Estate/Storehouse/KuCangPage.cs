namespace Fenggu.Game;

/// <summary>库藏: all the materials that the player holds.</summary>
[Help("宝物")]
public sealed class KuCangPage : Page
{
    readonly ScrollViewContentVertical<CaiLiaoSprite> scrollViewContent = new(rowHeight: 252) { Columns = 8, EmptyText = "仓中空空如也" };

    public KuCangPage()
    {
        var store = Mansion.Facility("库藏");
        Title = store.f_showname;
        var sources = new Text("办差、巡城可得物料，内府可凭贡献兑换；门客外出一年，也会带回各地的出产。", Theme.Small, Theme.Gold);
        var side = new Lacquer(20) { new YardPicture { Grow = 1 }.Show(store), new Text(store.f_desc, 36, Theme.Cream), sources };
        side.Sized(width: 560).Padded(36);
        Body.Add(new HBox(Theme.Gap) { Align = Align.Stretch, Grow = 1, Children = { side, scrollViewContent } });
    }

    public void Init()
    {
        var stocks = M_S_CangKu.All.ToList();
        scrollViewContent.init(stocks.Count, (index, cell) => cell.Init(stocks[index]), keepOffset: true);
    }

    public override void Refresh() => Init();
}
