namespace Fenggu.Game;

/// <summary>条件: a condition of an event or of a result.</summary>
[Table]
public sealed partial class M_S_GameEventTiaoJian
{
    /// <summary>The event or condition group it belongs to.</summary>
    [Indexed] public partial string f_eventname { get; set; }
    /// <summary>What is tested.</summary>
    public partial GameEventTiaoJianType f_tiaojian_type { get; set; }
    /// <summary>The subject: a city, person, episode or facility.</summary>
    public partial string f_param { get; set; }
    /// <summary>The comparison: ==, !=, and for numbers and grades the four orderings.</summary>
    public partial string f_fuhao { get; set; }
    /// <summary>The text compared with.</summary>
    public partial string f_jieguo_str { get; set; }
    /// <summary>The number compared with.</summary>
    public partial int f_jieguo_int { get; set; }
    /// <summary>Failing it voids the event for good.</summary>
    public partial bool f_is_shixiao { get; set; }
    /// <summary>The ruler named stands for his whole family.</summary>
    public partial bool f_is_jiazu { get; set; }
    /// <summary>The text holds several rulers, separated by "|".</summary>
    public partial bool f_is_batch { get; set; }
}
