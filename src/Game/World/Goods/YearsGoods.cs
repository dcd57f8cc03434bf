namespace Fenggu.Game;

/// <summary>At the start of a year the faction's storehouse and the towns' sellers get new goods.</summary>
public static class YearsGoods
{
    [Step<YearStart>(YearStart.Goods)]
    public static void RenewGoods()
    {
        if (M_S_Ads.FindEntity(offer => offer.f_type == AdsType.内府刷新) is { } refreshes) refreshes.f_value = 0;
        M_S_ShiLiShop.ForEachEntity(offer => offer.Delete());
        ZhiQuanManager.RandomShiLiShop();
        Sellers.Restock();
    }
}
