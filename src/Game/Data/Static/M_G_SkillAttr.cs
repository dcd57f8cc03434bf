namespace Fenggu.Game;

/// <summary>One requirement of a skill. The value of a skill's first requirement is its tier: 30, 50, 70 or 90.</summary>
[Table]
public sealed partial class M_G_SkillAttr
{
    /// <summary>The skill.</summary>
    [Names(typeof(M_G_Skill)), Indexed] public partial string f_skillname { get; set; }
    /// <summary>The sub-ability asked for.</summary>
    [Names(typeof(M_G_Attribute))] public partial string f_attrname { get; set; }
    /// <summary>How much of it.</summary>
    public partial int f_value { get; set; }

    public M_G_Attribute Attribute => M_G_Attribute.Require(f_attrname);
}
