namespace Fenggu.Game;

/// <summary>One line of the chronicle of a life, with who the player was when it was written.</summary>
[Table]
public sealed partial class M_S_Life
{
    /// <summary>Year of writing.</summary>
    public partial int f_year { get; set; }
    /// <summary>Month, 1 to 12.</summary>
    public partial int f_month { get; set; }
    /// <summary>Season of writing.</summary>
    public partial JiJie f_jijie { get; set; }
    /// <summary>The text, with colour marks.</summary>
    public partial string f_desc { get; set; }
    /// <summary>A season heading.</summary>
    public partial bool f_is_title { get; set; }
    /// <summary>An empty line.</summary>
    public partial bool f_is_blank { get; set; }
    /// <summary>The player's full name.</summary>
    public partial string f_xingming { get; set; }
    /// <summary>The player's portrait key.</summary>
    public partial string f_touxiang { get; set; }
    /// <summary>The player's office.</summary>
    public partial string f_guanwei { get; set; }
    /// <summary>The player's age.</summary>
    public partial int f_old { get; set; }
}
