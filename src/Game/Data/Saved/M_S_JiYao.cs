namespace Fenggu.Game;

/// <summary>纪要: one kind of reminder in the memo list.</summary>
[Table]
public sealed partial class M_S_JiYao
{
    /// <summary>The kind, by which the rules find the row.</summary>
    [Indexed] public partial string f_type { get; set; }

    /// <summary>The line shown, rich text; some kinds write it in play.</summary>
    public partial string f_desc { get; set; }

    /// <summary>Bad news.</summary>
    public partial bool f_isbad { get; set; }

    /// <summary>Applies now.</summary>
    public partial bool f_isshow { get; set; }

    /// <summary>Has been dismissed.</summary>
    public partial bool f_isclose { get; set; }

    /// <summary>Whether a dismissal outlasts the year.</summary>
    public partial JiYaoChuLiType f_chuli_type { get; set; }

    /// <summary>Listed before the player ends the year.</summary>
    public partial bool f_isimportant { get; set; }
}
