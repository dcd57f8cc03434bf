namespace Fenggu.Game;

/// <summary>内府物资: an offer of the faction's storehouse, paid with contribution.</summary>
[Table]
public sealed partial class M_S_ShiLiShop
{
    /// <summary>Material, blueprint or book.</summary>
    public partial ShiLiShangPinType f_type { get; set; }

    /// <summary>Units left.</summary>
    public partial int f_qty { get; set; }

    /// <summary>The name of the goods in the table of their type.</summary>
    public partial string f_itemname { get; set; }
}
