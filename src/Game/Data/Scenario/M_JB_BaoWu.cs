namespace Fenggu.Game;

/// <summary>宝物: an item that a scenario hands out.</summary>
[Table]
public sealed partial class M_JB_BaoWu
{
    /// <summary>The scenario.</summary>
    [Names(typeof(M_JB_JuBen)), Indexed] public partial string f_juben { get; set; }
    /// <summary>Holder, if any.</summary>
    [Names(typeof(M_G_WuJiang))] public partial string f_wujiangname { get; set; }
    /// <summary>The item.</summary>
    public partial M_G_BaoWu f_baowu { get; set; }
    /// <summary>How many.</summary>
    public partial int f_qty { get; set; }
    /// <summary>Texts passed on to the item.</summary>
    public partial List<string> f_params_str { get; set; }
    /// <summary>Numbers passed on to the item; a mount's first is the breedings it has left.</summary>
    public partial List<int> f_params_int { get; set; }
}
