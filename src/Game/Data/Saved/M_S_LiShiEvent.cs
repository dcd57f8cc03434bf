namespace Fenggu.Game;

/// <summary>历史事件: an event of the earlier historical line.</summary>
[Table]
public sealed partial class M_S_LiShiEvent
{
    /// <summary>Title.</summary>
    public partial string f_title { get; set; }
    /// <summary>Text of its preview on the map.</summary>
    public partial string f_desc { get; set; }
    /// <summary>The map cell of its point.</summary>
    public partial Vector2 f_pos { get; set; }
    /// <summary>Its behaviour class.</summary>
    public partial string f_classname { get; set; }
    /// <summary>Waiting, running or done.</summary>
    public partial LiShiEventStatus f_status { get; set; }
    /// <summary>Its map point while it waits for the player.</summary>
    public partial M_S_MapPoint? f_mappoint { get; set; }
}
