namespace Fenggu.Game;

/// <summary>帮助: one numbered paragraph of a help topic.</summary>
[Table]
public sealed partial class M_G_Help
{
    /// <summary>The topic.</summary>
    [Indexed] public partial string f_type { get; set; }

    /// <summary>Title of the window; read on the topic's first row.</summary>
    public partial string f_title { get; set; }

    /// <summary>The paragraph.</summary>
    public partial string f_desc { get; set; }
}
