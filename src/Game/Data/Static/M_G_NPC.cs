namespace Fenggu.Game;

/// <summary>One of the town people; a new life copies each into a person.</summary>
[Table]
public sealed partial class M_G_NPC
{
    /// <summary>姓: the first half of the name shown.</summary>
    public partial string f_xing { get; set; }

    /// <summary>名: the second half.</summary>
    public partial string f_ming { get; set; }

    /// <summary>字: courtesy name.</summary>
    public partial string f_zi { get; set; }

    /// <summary>所在: his city, or "ALL" for every city.</summary>
    [Names(typeof(M_G_City), "ALL")] public partial string f_suozai { get; set; }

    /// <summary>设施: the facility he stands in.</summary>
    public partial string f_sheshi { get; set; }

    /// <summary>职业: his job, which decides what a click on him starts.</summary>
    public partial string f_zhiye { get; set; }

    /// <summary>头像: his portrait.</summary>
    public partial string f_touxiang { get; set; }
}
