namespace Fenggu.Game;

/// <summary>生产图纸: a weapon blueprint, and the copies the player holds.</summary>
[Table]
public sealed partial class M_S_ShengChanTuZhi
{
    /// <summary>What it yields; the first stands for the blueprint and is what craftsmen make.</summary>
    public partial List<M_G_BaoWu> f_chanchu { get; set; }

    /// <summary>Display name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Description; the workshop list shows its first eight characters.</summary>
    public partial string f_desc { get; set; }

    /// <summary>Bought at a city's forge.</summary>
    public partial bool f_islearn { get; set; }

    /// <summary>Grade.</summary>
    public partial Rare f_rare { get; set; }

    /// <summary>Days a production takes.</summary>
    public partial int f_day { get; set; }

    /// <summary>The production window offers a quantity.</summary>
    public partial bool f_canbatch { get; set; }

    /// <summary>The kind of weapon.</summary>
    public partial ItemType f_itemtype { get; set; }

    /// <summary>The workshop level it needs.</summary>
    public partial int f_requirelv { get; set; }

    /// <summary>Price of the blueprint.</summary>
    public partial int f_tuzhicost { get; set; }

    /// <summary>The craftsman's fee before the city's factor.</summary>
    public partial int f_gongjiangcost { get; set; }

    /// <summary>Copies held; a production uses one.</summary>
    public partial int f_qty { get; set; }

    /// <summary>Copies picked in the window that equips troops.</summary>
    public partial int f_select_qty { get; set; }
}
