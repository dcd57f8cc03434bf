namespace Fenggu.Game;

/// <summary>体察民情: one month of a survey of a region.</summary>
[Table]
public sealed partial class M_S_YiShiTingRecord
{
    /// <summary>Year.</summary>
    public partial int f_nian { get; set; }

    /// <summary>Month, 1 to 12.</summary>
    public partial int f_yue { get; set; }

    /// <summary>The line of the chronicle, rich text.</summary>
    public partial string f_record { get; set; }

    /// <summary>The region.</summary>
    public partial Zhou f_zhou { get; set; }
}
