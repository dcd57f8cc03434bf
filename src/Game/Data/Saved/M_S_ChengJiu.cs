namespace Fenggu.Game;

/// <summary>成就: one level of one kind of achievement of one career.</summary>
[Table]
public sealed partial class M_S_ChengJiu
{
    /// <summary>The career it counts for.</summary>
    public partial ZhiYe f_zhiye { get; set; }
    /// <summary>The name of a <see cref="ChengJiu"/> member.</summary>
    public partial string f_type { get; set; }
    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }
    /// <summary>Progress, never above the target.</summary>
    public partial int f_currentvalue { get; set; }
    /// <summary>Target, at least 1.</summary>
    public partial int f_maxvalue { get; set; }
    /// <summary>The level of its chain that is shown and can be claimed now.</summary>
    public partial bool f_iscurrent { get; set; }
    /// <summary>Level within its chain; for 官阶 also the grade to pass.</summary>
    public partial int f_lv { get; set; }
    /// <summary>Counts as earned whatever its progress.</summary>
    public partial bool f_isfinished { get; set; }
    /// <summary>The reward has been claimed.</summary>
    public partial bool f_isgeted { get; set; }
    /// <summary>Its weight in the score of the life.</summary>
    public partial int f_point { get; set; }
}
