namespace Fenggu.Game;

/// <summary>问候: how somebody speaks to the player, who is "[称]" in the lines. The row bears the name of a person or of a trait.</summary>
[Table]
public sealed partial class M_G_WenHou
{
    public const string Player = "[称]";

    /// <summary>初见: to a stranger.</summary>
    public partial string f_chujian { get; set; }
    /// <summary>知交: to a friend.</summary>
    public partial string f_zhijiao { get; set; }
    /// <summary>相识: to an acquaintance; without it his first trait speaks.</summary>
    public partial string f_xiangshi { get; set; }
    /// <summary>婉拒: he won't grant a request yet. Traits only.</summary>
    public partial string f_wanju { get; set; }
    /// <summary>应允: he becomes a companion. Traits only.</summary>
    public partial string f_yingyun { get; set; }
}
