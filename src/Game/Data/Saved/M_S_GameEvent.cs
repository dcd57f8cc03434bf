namespace Fenggu.Game;

/// <summary>事件: one variant of a historical episode, or a random encounter.</summary>
[Table]
public sealed partial class M_S_GameEvent
{
    /// <summary>The episode; its variants share the id and exclude each other.</summary>
    public partial string f_event_id { get; set; }
    /// <summary>Historical, random or other.</summary>
    public partial GameEventType f_gameeventtype { get; set; }
    /// <summary>Its behaviour class.</summary>
    public partial string f_classname { get; set; }
    /// <summary>Unused.</summary>
    public partial bool f_can_repeat { get; set; }
    /// <summary>Years until a random event may fire again.</summary>
    public partial int f_cd { get; set; }
    /// <summary>The cooldown it gets when it finishes.</summary>
    public partial int f_max_cd { get; set; }
    /// <summary>Unused.</summary>
    public partial List<string> f_param_str { get; set; }
    /// <summary>Unused.</summary>
    public partial List<int> f_param_int { get; set; }
    /// <summary>Pending, completed or void.</summary>
    public partial GameEventStatus f_status { get; set; }
    /// <summary>It may be scheduled at all.</summary>
    public partial bool f_is_open { get; set; }
    /// <summary>The player won the event's own fight.</summary>
    public partial bool f_special_finish { get; set; }
    /// <summary>Orders the pending historical events; gates nothing.</summary>
    public partial int f_year { get; set; }
}
