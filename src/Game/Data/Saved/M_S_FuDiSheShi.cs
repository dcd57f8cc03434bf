namespace Fenggu.Game;

/// <summary>府邸设施: a building of the player's mansion.</summary>
[Table]
public sealed partial class M_S_FuDiSheShi
{
    /// <summary>The career whose mansion has it.</summary>
    public partial ZhiYe f_zhiye { get; set; }

    /// <summary>Display name; with the career, the key by which features find their building.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Its level is shown before its name.</summary>
    public partial bool f_haslv { get; set; }

    /// <summary>Level; 0 while it is not built.</summary>
    public partial int f_lv { get; set; }

    /// <summary>The top level.</summary>
    public partial int f_maxlv { get; set; }

    /// <summary>Built and usable.</summary>
    public partial bool f_isunlock { get; set; }

    /// <summary>Whole parameters, copied from the row of its level.</summary>
    public partial List<int> f_params_int { get; set; }

    /// <summary>Text parameters, copied from the row of its level.</summary>
    public partial List<string> f_params_str { get; set; }

    /// <summary>A region, for the author's use.</summary>
    public partial Zhou f_zhou { get; set; }

    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }

    /// <summary>A running value that survives a rise: talent bonus, retainers held, drill progress.</summary>
    public partial int f_value_int { get; set; }

    /// <summary>A text for the author's use.</summary>
    public partial string f_value_str { get; set; }
}
