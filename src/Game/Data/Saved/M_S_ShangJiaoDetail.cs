namespace Fenggu.Game;

/// <summary>上交明细: one line of a tribute order.</summary>
[Table]
public sealed partial class M_S_ShangJiaoDetail
{
    /// <summary>The name of its order.</summary>
    public partial string f_shangjiao_id { get; set; }

    /// <summary>The name of the material, blueprint or item template.</summary>
    public partial string f_itemname { get; set; }

    /// <summary>Quantity.</summary>
    public partial int f_qty { get; set; }

    /// <summary>"材料", "图纸" or "宝物".</summary>
    public partial string f_reward_type { get; set; }
}
