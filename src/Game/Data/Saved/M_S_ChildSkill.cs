namespace Fenggu.Game;

/// <summary>One skill or formation of a child that has not come of age.</summary>
[Table]
public sealed partial class M_S_ChildSkill
{
    /// <summary>The child.</summary>
    [Indexed] public partial M_S_WuJiang? f_child { get; set; }
    /// <summary>The skill; none on a formation's row.</summary>
    [Vital] public partial M_G_Skill? f_skill { get; set; }
    /// <summary>The formation; none on a skill's row.</summary>
    [Vital] public partial M_G_ZhenXing? f_zhenxing { get; set; }
    /// <summary>Learned.</summary>
    public partial bool f_islearn { get; set; }
    /// <summary>The player may see it.</summary>
    public partial bool f_isshow { get; set; }
}
