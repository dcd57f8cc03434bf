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

    public List<M_G_SkillAttr> Requirements => M_G_SkillAttr.By_skillname(f_name);

    /// <summary>The value of its first requirement; 0 without any.</summary>
    public int Tier => M_G_SkillAttr.FirstBy_skillname(f_name)?.f_value ?? 0;

    /// <summary>Whether the owner of an ability row can learn it.</summary>
    public bool IsMetBy(Row abilities) => Requirements.All(need => need.Attribute.In(abilities) >= need.f_value);

    /// <summary>What he has of the sub-abilities it asks for, as a share of what it asks.</summary>
    public float Fit(Row abilities) => Fit(sub => sub.In(abilities));

    public float Fit(Func<M_G_Attribute, int> level) =>
        Requirements is [_, ..] needs ? (float)needs.Sum(need => level(need.Attribute)) / needs.Sum(need => need.f_value) : 1;
}
