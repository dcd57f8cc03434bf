namespace Fenggu.Game;

/// <summary>What items and forging cost.</summary>
public static class Prices
{
    /// <summary>The base price of an item made from this template.</summary>
    public static int Base(M_G_BaoWu template)
    {
        ReadOnlySpan<int> byGrade = template.f_itemtype switch
        {
            ItemType.骏马 => [2000, 3000, 6000, 9000, 12000],
            ItemType.宝物 => [600, 1200, 2400, 3600, 4800],
            ItemType.乐器 => [500, 1000, 2000, 3000, 4000],
            ItemType.美酒 => [300, 800, 1600, 2400, 3200],
            ItemType.丹药 => [100, 100, 200, 600, 1000],
            var kind when kind.IsWuQi() => [1600, 2400, 4800, 7200, 9600],
            _ => [1200, 2000, 4000, 6000, 8000],
        };
        return byGrade[Enum.IsDefined(template.f_rare) ? (int)template.f_rare : 0];
    }

    /// <summary>What the player gets for the item in this city.</summary>
    public static int Selling(M_S_BaoWu item, M_S_City city) => Mathf.RoundToInt(item.JiaGe() * TradeStanding.In(city).SellFactor);

    /// <summary>What the player pays for the item in this city.</summary>
    public static int Buying(M_S_BaoWu item, M_S_City city) => Mathf.RoundToInt(item.JiaGe() * TradeStanding.In(city).BuyFactor);

    /// <summary>What the craftsman of this city asks for forging from the blueprint.</summary>
    public static int Forging(M_S_ShengChanTuZhi blueprint, M_S_City city) =>
        Mathf.RoundToInt(blueprint.f_gongjiangcost * TradeStanding.In(city).BuyFactor);
}
