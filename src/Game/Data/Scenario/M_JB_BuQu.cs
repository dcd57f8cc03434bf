namespace Fenggu.Game;

/// <summary>部曲: a troop unit of a city at the start of a scenario.</summary>
[Table]
public sealed partial class M_JB_BuQu
{
    /// <summary>Leader; not used.</summary>
    public partial M_JB_WuJiang? f_wujiang { get; set; }
    /// <summary>The city, and through it the scenario.</summary>
    [Indexed] public partial M_JB_City? f_city { get; set; }
    /// <summary>Troop type.</summary>
    public partial M_G_BingZhong? f_bingzhong { get; set; }
    /// <summary>Soldiers.</summary>
    public partial int f_qty { get; set; }
    /// <summary>Most soldiers.</summary>
    public partial int f_maxqty { get; set; }
    /// <summary>Experience.</summary>
    public partial int f_exp { get; set; }
    /// <summary>Upgrades so far.</summary>
    public partial int f_upgradenumbers { get; set; }
}
