namespace Fenggu.Game;

/// <summary>A person's placement as the scenario builder is given it.</summary>
[Table]
public sealed partial class M_T_JBWuJiang
{
    /// <summary>The person.</summary>
    [Indexed] public partial string f_wujiang { get; set; }
    /// <summary>His corps, if any.</summary>
    public partial string f_juntuan { get; set; }
    /// <summary>His city, by its name in the sheets.</summary>
    public partial string f_suoshu { get; set; }
    /// <summary>现役, 死亡, 未登场, 未发现 or 在野.</summary>
    public partial string f_zhuangtai { get; set; }
    /// <summary>Loyalty.</summary>
    public partial int f_zhongcheng { get; set; }
    /// <summary>Merit, which picks the official grade.</summary>
    public partial int f_gongji { get; set; }
    /// <summary>The year he entered service.</summary>
    public partial int f_kaishishiguan { get; set; }
}
