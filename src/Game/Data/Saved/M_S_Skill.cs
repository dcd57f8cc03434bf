namespace Fenggu.Game;

/// <summary>技能: one skill on record for one person.</summary>
[Table]
public sealed partial class M_S_Skill
{
    /// <summary>The person.</summary>
    [Indexed] public partial M_S_WuJiang? f_wujiang { get; set; }
    /// <summary>The skill.</summary>
    [Vital] public partial M_G_Skill f_skill { get; set; }
    /// <summary>Learned; a row without it reads like no row.</summary>
    public partial bool f_islearn { get; set; }

    public static M_S_Skill Create(M_S_WuJiang? person, M_G_Skill skill, bool isLearned)
    {
        var row = NewEntity();
        row.f_name = ID.create();
        row.f_wujiang = person;
        row.f_skill = skill;
        row.f_islearn = isLearned;
        return row;
    }
}
