namespace Fenggu.Game;

/// <summary>献策: a stratagem proposed by an officer.</summary>
[Table]
public sealed partial class M_S_XianCe
{
    /// <summary>Who proposes it.</summary>
    public partial M_S_WuJiang? f_tian_wujiang { get; set; }
    /// <summary>The text on its card.</summary>
    public partial string f_desc { get; set; }
    /// <summary>Unused.</summary>
    public partial List<M_S_WuJiang> f_zhixing_wujiangs { get; set; }
    /// <summary>Adopted and carried out.</summary>
    public partial bool f_isfinish { get; set; }
    /// <summary>The template it was made from.</summary>
    [Vital] public partial M_G_XianCe f_xiance { get; set; }
    /// <summary>The proposer's speech.</summary>
    public partial string f_talk { get; set; }
    /// <summary>The names of its targets.</summary>
    public partial List<string> f_param_str { get; set; }
    /// <summary>Unused.</summary>
    public partial List<int> f_param_int { get; set; }
}
