namespace Fenggu.Game;

/// <summary>兑换物资: the shelves of the faction's storehouse, where contribution buys materials, blueprints and books.</summary>
public sealed class DuiHuanWuZiWindow : Window
{
    readonly Grid shelves = new(3, 20);
    readonly Text empty = new("内府眼下没有可兑的物资", Theme.Body, Theme.Faded) { Align = Align.Center, Margin = (0, 120) };
    readonly Field gongxian = new("现有贡献") { Width = 330 };
    readonly GameButton adsButton;

    public DuiHuanWuZiWindow() : base(Wide)
    {
        Title = "内府物资";
        adsButton = GameButton.Small("刷新物资", ShuaXinAds);
        Body.Add(new HBox(Theme.Gap)
        {
            gongxian, Note("支领物资，不减今年的考评"), new Spacer(), Note("每年开春换新，官阶越高，所列越多"), adsButton,
        });
        Body.Add(new Divider());
        Body.Add(new ScrollView { MinHeight = 420, MaxHeight = 860, Children = { shelves, empty } });
    }

    public override void Refresh()
    {
        gongxian.Value = $"{ZhuJue.I.f_gongxian}".Colored(Theme.Azure);
        // Only a military official's shelves are filled again.
        adsButton.Active = Ads.IsCanShow(AdsType.内府刷新) && ZhuJue.I.f_wj_zhiye == ZhiYe.武官;
        empty.Active = M_S_ShiLiShop.CountEntities == 0;
        shelves.DestroyChildren();
        foreach (var offer in M_S_ShiLiShop.All) shelves.Add(new DuiHuanOption(offer, () => SelectWuZi(offer.f_name)));
    }

    public static void SelectWuZi(string key) => GameWindow.ShowDuiHuanWindow().Init(M_S_ShiLiShop.Require(key));

    public void ShuaXinAds() => HudOffers.Ask(AdsType.内府刷新, "刷新物资", "是否要观看广告，刷新内府物资？", ShuaXinReward);

    public void ShuaXinReward()
    {
        M_S_ShiLiShop.ForEachEntity(offer => offer.Delete());
        ZhiQuanManager.RandomShiLiShop();
        GameResult.Say("内府物资已刷新", ResultType.GOOD);
        if (!IsDestroyed) Refresh();
    }

    static Text Note(string words) => new(words, Theme.Small, Theme.Faded) { Wrap = false };
}
