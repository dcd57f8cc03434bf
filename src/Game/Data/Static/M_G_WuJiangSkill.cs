namespace Fenggu.Game;

/// <summary>武将技能: a skill that a historical person starts with.</summary>
[Table]
public sealed partial class M_G_WuJiangSkill
{
    /// <summary>The person.</summary>
    [Indexed] public partial M_G_WuJiang? f_wujiang { get; set; }
    /// <summary>The skill.</summary>
    [Names(typeof(M_G_Skill))] public partial string f_skillname { get; set; }
    /// <summary>Already learned.</summary>
    public partial bool f_islearn { get; set; }
}
