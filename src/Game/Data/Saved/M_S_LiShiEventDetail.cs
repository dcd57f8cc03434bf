namespace Fenggu.Game;

/// <summary>A line of one of the earlier historical events.</summary>
[Table]
public sealed partial class M_S_LiShiEventDetail : ISpokenLine
{
    /// <summary>The event it belongs to.</summary>
    public partial string f_eventname { get; set; }
    /// <summary>Its place in the event.</summary>
    public partial int f_index { get; set; }
    /// <summary>Speaker, a person's name; empty for narration.</summary>
    public partial string f_wujiang { get; set; }
    /// <summary>Side of the portrait.</summary>
    public partial TouXiangWeiZhi f_weizhi { get; set; }
    /// <summary>Text, or the caption of a choice.</summary>
    public partial string f_dialogue { get; set; }
    /// <summary>Line, choice or outcome.</summary>
    public partial ShiLiDialogueType f_type { get; set; }
}
