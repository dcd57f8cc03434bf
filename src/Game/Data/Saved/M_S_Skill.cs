namespace Fenggu.Game;

/// <summary>技能: one skill on record for one person.</summary>
[Table]
public sealed partial class M_S_Skill
{
    /// <summary>The person.</summary>
    [Indexed] public partial M_S_WuJiang? f_wujiang { get; set; }
    /// <summary>The skill.</summary>
    public partial M_G_Skill? f_skill { get; set; }
    /// <summary>Learned; a row without it reads like no row.</summary>
    public partial bool f_islearn { get; set; }
}
