namespace Fenggu.Game;

/// <summary>商品: an item that a merchant or physician offers this year.</summary>
[Table]
public sealed partial class M_S_Shop
{
    /// <summary>The item, which the seller owns until it is bought.</summary>
    [Vital] public partial M_S_BaoWu f_baowu { get; set; }

    /// <summary>The item's quantity when it was stocked.</summary>
    public partial int f_qty { get; set; }

    /// <summary>The item's base price when it was stocked.</summary>
    public partial int f_value { get; set; }

    /// <summary>The seller's name.</summary>
    public partial string f_shangren { get; set; }

    /// <summary>Picked in the buy window.</summary>
    public partial bool f_selected { get; set; }

    /// <summary>Costs more than the player has left in the buy window.</summary>
    public partial bool f_disabled { get; set; }
}
