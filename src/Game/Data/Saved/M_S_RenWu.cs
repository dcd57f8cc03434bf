namespace Fenggu.Game;

/// <summary>任务: a task of the old faction page.</summary>
[Table]
public sealed partial class M_S_RenWu
{
    /// <summary>The kind of task.</summary>
    public partial RenWuType f_type { get; set; }
    /// <summary>Its behaviour class.</summary>
    public partial string f_classname { get; set; }
    /// <summary>Title.</summary>
    public partial string f_renwuname { get; set; }
    /// <summary>Description.</summary>
    public partial string f_renwudesc { get; set; }
    /// <summary>Unused.</summary>
    public partial string f_faqiwujiang { get; set; }
    /// <summary>The player has taken it.</summary>
    public partial bool f_isaccept { get; set; }
    /// <summary>The reward as it is shown.</summary>
    public partial string f_reward { get; set; }
    /// <summary>The chosen entry of the list.</summary>
    public partial bool f_isselect { get; set; }
    /// <summary>Handed in.</summary>
    public partial bool f_isfinish { get; set; }
    /// <summary>The city where it is done.</summary>
    public partial string f_targetcity { get; set; }
    /// <summary>The facility where its person stands.</summary>
    public partial string f_targetsheshi { get; set; }
    /// <summary>The name of that person, while it is accepted.</summary>
    public partial string f_param_str1 { get; set; }
    /// <summary>Unused.</summary>
    public partial string f_param_str2 { get; set; }
    /// <summary>Done and ready to hand in.</summary>
    public partial bool f_cansubmit { get; set; }
}
