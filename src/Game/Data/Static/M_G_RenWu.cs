namespace Fenggu.Game;

/// <summary>任务种类: a kind of test quest.</summary>
[Table]
public sealed partial class M_G_RenWu
{
    /// <summary>Kind.</summary>
    public partial RenWuType f_type { get; set; }

    /// <summary>The behaviour class that runs it.</summary>
    public partial string f_classname { get; set; }
}
