namespace Fenggu.Game;

/// <summary>宝物: one concrete item in the world.</summary>
[Table]
public sealed partial class M_S_BaoWu
{
    /// <summary>Its holder, a merchant for shop stock; none for an item nobody holds.</summary>
    [Indexed] public partial M_S_WuJiang? f_wujiang { get; set; }
    /// <summary>The kind of item it is.</summary>
    [Vital] public partial M_G_BaoWu f_baowu { get; set; }
    /// <summary>Quantity.</summary>
    public partial int f_qty { get; set; }
    /// <summary>Mark of the item list that is open.</summary>
    public partial bool f_selected { get; set; }
    /// <summary>Unused.</summary>
    public partial bool f_disabled { get; set; }
    /// <summary>For a horse: the breedings left.</summary>
    public partial List<int> f_params_int { get; set; }
    /// <summary>Texts of its placement in the scenario.</summary>
    public partial List<string> f_params_str { get; set; }
    /// <summary>Attack of a weapon.</summary>
    public partial int f_gongji { get; set; }
    /// <summary>Defence of a weapon.</summary>
    public partial int f_fangyu { get; set; }
    /// <summary>Learning of an anthology.</summary>
    public partial int f_zhishi { get; set; }
    /// <summary>Speed of a horse.</summary>
    public partial int f_yidongli { get; set; }
    /// <summary>The name shown.</summary>
    public partial string f_showname { get; set; }
    /// <summary>The description shown.</summary>
    public partial string f_desc { get; set; }
    /// <summary>Equipped by its holder.</summary>
    public partial bool f_zhuangbeizhong { get; set; }
}
