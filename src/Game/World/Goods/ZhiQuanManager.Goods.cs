namespace Fenggu.Game;

public static partial class ZhiQuanManager
{
    /// <summary>随机势力商店: fills the faction's storehouse, which only a military official may draw on.</summary>
    public static void RandomShiLiShop()
    {
        if (ZhuJue.I.f_wj_zhiye == ZhiYe.武官) OnRestockShiLiShop();
    }

    static partial void OnRestockShiLiShop();
}
