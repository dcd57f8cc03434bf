namespace Fenggu.Game;

/// <summary>势力任务: the template of a mission that the faction hands to its officers.</summary>
[Table]
public sealed partial class M_G_MissionII
{
    /// <summary>Display name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Decides the runner, the board tab and how many colleagues come along.</summary>
    public partial MissionLevel f_level { get; set; }

    /// <summary>The career it is offered to.</summary>
    public partial ZhiYe f_zhiye { get; set; }

    /// <summary>A note of the author; the instance composes its own text.</summary>
    public partial string f_desc { get; set; }

    /// <summary>Days it takes.</summary>
    public partial int f_days { get; set; }

    /// <summary>The behaviour class that builds, places and rewards it.</summary>
    public partial string f_classname { get; set; }

    /// <summary>Difficulty stars.</summary>
    public partial int f_stars { get; set; }

    /// <summary>The lowest grade it is offered to; also picks the reward book.</summary>
    public partial GuanJie f_guanjie { get; set; }

    /// <summary>A note of the author on the abilities it asks for.</summary>
    public partial string f_nengli { get; set; }

    /// <summary>Skills that improve the outcome.</summary>
    [Names(typeof(M_G_Skill))] public partial List<string> f_jinengs { get; set; }

    /// <summary>Contribution of a partial success.</summary>
    public partial int f_gongxian_min { get; set; }

    /// <summary>Contribution of a full success.</summary>
    public partial int f_gongxian_max { get; set; }

    /// <summary>Quiz rounds before the ending.</summary>
    public partial int f_qaround { get; set; }

    /// <summary>Colleagues taken along.</summary>
    public partial int f_duiyouqty { get; set; }

    /// <summary>Needs the player's own troops.</summary>
    public partial bool f_has_battle { get; set; }

    /// <summary>How often it can be done in a year.</summary>
    public partial int f_maxtimes { get; set; }

    /// <summary>Played at a point, or a hand-in of materials or of a forged item.</summary>
    public partial MissionIIType f_type { get; set; }
}
