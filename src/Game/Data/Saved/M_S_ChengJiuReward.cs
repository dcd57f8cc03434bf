namespace Fenggu.Game;

/// <summary>成就奖励: one reward of an achievement.</summary>
[Table]
public sealed partial class M_S_ChengJiuReward
{
    /// <summary>成就点, 资金, 木材, 铁矿 or 粮食; also the name of its icon.</summary>
    public partial string f_type { get; set; }
    /// <summary>The achievement it belongs to.</summary>
    public partial M_S_ChengJiu? f_chengjiu { get; set; }
    /// <summary>Amount.</summary>
    public partial int f_qty { get; set; }
}
