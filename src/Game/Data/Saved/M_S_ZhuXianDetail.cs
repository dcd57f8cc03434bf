namespace Fenggu.Game;

/// <summary>A line of a step of the life-goal story.</summary>
[Table]
public sealed partial class M_S_ZhuXianDetail : ISpokenLine
{
    /// <summary>The step it belongs to.</summary>
    public partial string f_eventname { get; set; }
    /// <summary>Its place in the step.</summary>
    public partial int f_index { get; set; }
    /// <summary>Speaker, a person's name; empty for narration.</summary>
    public partial string f_wujiang { get; set; }
    /// <summary>Side of the portrait.</summary>
    public partial TouXiangWeiZhi f_weizhi { get; set; }
    /// <summary>Text, with [var=…] placeholders.</summary>
    public partial string f_dialogue { get; set; }
    /// <summary>Line or choice.</summary>
    public partial ShiLiDialogueType f_type { get; set; }
}
