namespace Fenggu.Game;

/// <summary>剧本: a scenario.</summary>
[Table]
public sealed partial class M_JB_JuBen
{
    /// <summary>First year.</summary>
    public partial int f_nianfen { get; set; }
    /// <summary>First day of that year.</summary>
    public partial int f_day { get; set; }
    /// <summary>Season of that day.</summary>
    public partial JiJie f_jijie { get; set; }
    /// <summary>Caption.</summary>
    public partial string f_showname { get; set; }
    /// <summary>A few lines on the situation, for its card.</summary>
    public partial string f_desc { get; set; }
    /// <summary>The leading persons: the first large on its card, the others small.</summary>
    [Names(typeof(M_G_WuJiang))] public partial List<string> f_faces { get; set; }
    /// <summary>Can be played.</summary>
    public partial bool f_isunlock { get; set; }
    /// <summary>Is listed.</summary>
    public partial bool f_isshow { get; set; }
    /// <summary>Event recorded when a life starts in it.</summary>
    public partial string f_ds_event { get; set; }
    /// <summary>Invented: persons of all times meet and don't die of age.</summary>
    public partial bool f_is_huanxiang { get; set; }
}
