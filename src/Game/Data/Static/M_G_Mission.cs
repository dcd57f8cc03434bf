namespace Fenggu.Game;

/// <summary>任务: the template of a city mission of the earlier mission line.</summary>
[Table]
public sealed partial class M_G_Mission
{
    /// <summary>Title, with "[var=对手]" or "[var=武将]".</summary>
    public partial string f_showname { get; set; }

    /// <summary>Kind, for description only.</summary>
    public partial MissionType f_type { get; set; }

    /// <summary>Description, with placeholders.</summary>
    public partial string f_desc { get; set; }

    /// <summary>The sub-ability by which assisting generals are rated.</summary>
    [Names(typeof(M_G_Attribute))] public partial string f_nengli { get; set; }

    /// <summary>Skills that help.</summary>
    [Names(typeof(M_G_Skill))] public partial List<string> f_jinengs { get; set; }

    /// <summary>Days it takes.</summary>
    public partial int f_lastday { get; set; }

    /// <summary>The chain it belongs to; empty when it stands alone.</summary>
    public partial string f_liansuo { get; set; }

    /// <summary>Title of the conversation around it.</summary>
    public partial string f_dialogue { get; set; }

    /// <summary>The runner class; empty for a timed task.</summary>
    public partial string f_classname { get; set; }

    /// <summary>The content class; empty for the base behaviour.</summary>
    public partial string f_plusname { get; set; }

    /// <summary>The main rating it trains.</summary>
    public partial MissionAttr f_attrtype { get; set; }

    /// <summary>A note of the author on traits.</summary>
    public partial List<string> f_chars { get; set; }

    /// <summary>Faction-wide, and so never offered by a city.</summary>
    public partial bool f_isshilimission { get; set; }

    /// <summary>Opponents by level: display text and person name at once.</summary>
    public partial List<string> f_duishous { get; set; }

    /// <summary>A note of the author on persons.</summary>
    public partial List<string> f_npcs { get; set; }

    /// <summary>The lowest grade it is offered to, then the grades from which levels 1 and 2 apply.</summary>
    public partial List<GuanJie> f_guanjie { get; set; }

    /// <summary>Reference yields, for the author.</summary>
    public partial List<Vector2> f_cakao_chengguo { get; set; }

    /// <summary>Reference contributions, for the author.</summary>
    public partial List<Vector2> f_cakao_gongxian { get; set; }

    /// <summary>By level: bounds of the enemy commander's military rating.</summary>
    public partial List<Vector2> f_cakao_nengli { get; set; }

    /// <summary>Stars by level.</summary>
    public partial List<int> f_stars { get; set; }

    /// <summary>Yield by level.</summary>
    public partial List<float> f_chengguo { get; set; }

    /// <summary>Base contribution by level.</summary>
    public partial List<int> f_gongxian { get; set; }

    /// <summary>Reference ability by level.</summary>
    public partial List<int> f_nenglivalue { get; set; }

    /// <summary>First entry: the contribution for completing it.</summary>
    public partial List<int> f_wancheng { get; set; }

    /// <summary>Physique it costs; twice as much on failure.</summary>
    public partial int f_j_tipo { get; set; }

    /// <summary>Fate it costs; twice as much on failure.</summary>
    public partial int f_j_mingshu { get; set; }
}
