namespace Fenggu.Game;

/// <summary>技能: a skill that can be learned.</summary>
[Table]
public sealed partial class M_G_Skill
{
    /// <summary>Caption.</summary>
    public partial string f_showname { get; set; }
    /// <summary>The rating it belongs to.</summary>
    public partial MissionAttr f_attrtype { get; set; }
    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }
    /// <summary>Days a lesson takes.</summary>
    public partial int f_learnday { get; set; }
    /// <summary>Percent added to missions and stratagems that call for it.</summary>
    public partial int f_param_int { get; set; }
    /// <summary>Level, 1 to 4.</summary>
    public partial int f_lv { get; set; }
}
