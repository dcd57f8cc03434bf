namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    /// <summary>价格: the base price of one such item.</summary>
    public static int JiaGe(this M_S_BaoWu item) => item.f_baowu.JiaGe();

    /// <summary>价格: the base price of an item made from this template.</summary>
    public static int JiaGe(this M_G_BaoWu template) => Prices.Base(template);

    public static int SellJiaGe(this M_S_BaoWu item, M_S_City city) => Prices.Selling(item, city);

    public static int BuyJiaGe(this M_S_BaoWu item, M_S_City city) => Prices.Buying(item, city);

    /// <summary>锻造价格: what the craftsman of this city asks for forging from the blueprint.</summary>
    public static int DuanZaoJiaGe(this M_S_ShengChanTuZhi blueprint, M_S_City city) => Prices.Forging(blueprint, city);
}
