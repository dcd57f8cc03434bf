namespace Fenggu.Game;

/// <summary>消息: a report that the messenger reads at the year end.</summary>
[Table]
public sealed partial class M_S_XiaoXi
{
    /// <summary>The text, in conversation markup.</summary>
    public partial string f_message { get; set; }

    /// <summary>Whom it is about, as far as its writer knows. See <see cref="WarReports.ConcernOf"/>.</summary>
    public partial Concern f_concern { get; set; }

    /// <summary>The player's home city changed.</summary>
    public partial bool f_isrendi { get; set; }

    /// <summary>The player's faction fell.</summary>
    public partial bool f_ismiewang { get; set; }

    /// <summary>Only one faction is left.</summary>
    public partial bool f_istongyi { get; set; }
}
