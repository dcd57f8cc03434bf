namespace Fenggu.Game;

/// <summary>教程步骤: a step of a lesson.</summary>
[Table]
public sealed partial class M_S_TutorDetail
{
    /// <summary>The lesson it belongs to.</summary>
    public partial TutorType f_type { get; set; }
    /// <summary>Step number, from 1 without gaps.</summary>
    public partial int f_index { get; set; }
    /// <summary>Line, choice or guide page.</summary>
    public partial TutorDetailType f_detail_type { get; set; }
    /// <summary>The game action that advances it.</summary>
    public partial string f_key { get; set; }
    /// <summary>Speaker: a role of the lesson or a person's name.</summary>
    public partial string f_character { get; set; }
    /// <summary>Text, with [var=…] placeholders.</summary>
    public partial string f_dialogue { get; set; }
    /// <summary>Handed to the lesson's class when the step is shown.</summary>
    public partial string f_event_name { get; set; }
    /// <summary>Centre of the highlight, from the middle of the screen, y upwards.</summary>
    public partial Vector2 f_frontpos { get; set; }
    /// <summary>Size of the highlight.</summary>
    public partial Vector2 f_frontsize { get; set; }
    /// <summary>A registered screen element to highlight in place of the fixed position.</summary>
    public partial string f_special_front { get; set; }
    /// <summary>The player has to use the highlighted control himself.</summary>
    public partial bool f_isclick { get; set; }
    /// <summary>Its first advance only hides it; the key then shows the next step.</summary>
    public partial bool f_next_hold { get; set; }
    /// <summary>The highlight stays as the previous page left it.</summary>
    public partial bool f_is_keep_front { get; set; }
    /// <summary>The page offers to skip the lesson.</summary>
    public partial bool f_has_skip { get; set; }
}
