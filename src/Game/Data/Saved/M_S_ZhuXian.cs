namespace Fenggu.Game;

/// <summary>主线: a step of the life-goal story.</summary>
[Table]
public sealed partial class M_S_ZhuXian
{
    /// <summary>The life goal it belongs to.</summary>
    public partial RenShengMuBiao f_renshengmubiao { get; set; }
    /// <summary>Chapter of the story, 1 to 5.</summary>
    public partial int f_step { get; set; }
    /// <summary>Its place in the chapter; 0 begins it.</summary>
    public partial int f_index { get; set; }
    /// <summary>Progress points needed before the chapter begins.</summary>
    public partial int f_progress { get; set; }
    /// <summary>Title.</summary>
    public partial string f_title { get; set; }
    /// <summary>Text of its preview on the map.</summary>
    public partial string f_desc { get; set; }
    /// <summary>Its map cell; (0, 0) until it is placed.</summary>
    public partial Vector2 f_pos { get; set; }
    /// <summary>Its behaviour class.</summary>
    public partial string f_classname { get; set; }
    /// <summary>Waiting, running or done.</summary>
    public partial LiShiEventStatus f_status { get; set; }
    /// <summary>Its map point while it runs.</summary>
    public partial M_S_MapPoint? f_mappoint { get; set; }
}
