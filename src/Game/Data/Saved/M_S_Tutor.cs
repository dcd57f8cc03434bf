namespace Fenggu.Game;

/// <summary>教程: a lesson of the tutorial.</summary>
[Table]
public sealed partial class M_S_Tutor
{
    /// <summary>Which lesson.</summary>
    public partial TutorType f_type { get; set; }
    /// <summary>Its behaviour class.</summary>
    public partial string f_classname { get; set; }
    /// <summary>Unused.</summary>
    public partial bool f_isplaying { get; set; }
    /// <summary>Finished or skipped in this life.</summary>
    public partial bool f_isfinish { get; set; }
    /// <summary>The progress event sent when it ends.</summary>
    public partial string f_ds_event { get; set; }
}
