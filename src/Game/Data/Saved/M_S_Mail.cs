namespace Fenggu.Game;

/// <summary>邮件: a letter to the player.</summary>
[Table]
public sealed partial class M_S_Mail
{
    /// <summary>Title.</summary>
    public partial string f_title { get; set; }
    /// <summary>Body.</summary>
    public partial string f_neirong { get; set; }
    /// <summary>Deleted from the mailbox.</summary>
    public partial bool f_isdelete { get; set; }
    /// <summary>Opened.</summary>
    public partial bool f_isread { get; set; }
    /// <summary>The distribution channels it is meant for; empty means all.</summary>
    public partial List<string> f_qudao { get; set; }
    /// <summary>Local date and time of its expiry; empty means never.</summary>
    public partial string f_timeout { get; set; }
}
