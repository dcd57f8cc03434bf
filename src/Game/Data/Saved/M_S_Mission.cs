namespace Fenggu.Game;

/// <summary>任务: a mission of the earlier mission line.</summary>
[Table]
public sealed partial class M_S_Mission
{
    /// <summary>The template it was made from.</summary>
    [Vital] public partial M_G_Mission f_mission { get; set; }
    /// <summary>Title.</summary>
    public partial string f_showname { get; set; }
    /// <summary>Text parameters of its content class.</summary>
    public partial List<string> f_param_str { get; set; }
    /// <summary>Number parameters of its content class.</summary>
    public partial List<int> f_param_int { get; set; }
    /// <summary>Always -1.</summary>
    public partial int f_endday { get; set; }
    /// <summary>Its place on the world map, if it has one.</summary>
    public partial M_S_MapPoint? f_map_point { get; set; }
    /// <summary>It has been started.</summary>
    public partial bool f_iscurrent { get; set; }
    /// <summary>Completed.</summary>
    public partial bool f_isfinish { get; set; }
    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }
    /// <summary>Base contribution.</summary>
    public partial int f_reward { get; set; }
    /// <summary>Bonus earned by settled missions of the same chain.</summary>
    public partial int f_plusreward { get; set; }
    /// <summary>Factor of its yields, 0.9 to 1.1.</summary>
    public partial float f_random { get; set; }
    /// <summary>Who carries it out when it is completed automatically.</summary>
    public partial M_S_WuJiang? f_wujiang { get; set; }
    /// <summary>Importance.</summary>
    public partial int f_zhongyaoxing { get; set; }
    /// <summary>The city it was made for.</summary>
    public partial M_S_City? f_city { get; set; }
    /// <summary>Unused.</summary>
    public partial M_S_ShiLi? f_shili { get; set; }
    /// <summary>Difficulty.</summary>
    public partial int f_stars { get; set; }
    /// <summary>Progress; complete at 1.</summary>
    public partial float f_percent { get; set; }
    /// <summary>Attempts made.</summary>
    public partial int f_times { get; set; }
    /// <summary>Unused.</summary>
    public partial bool f_isaccept { get; set; }
}
