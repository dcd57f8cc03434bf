namespace Fenggu.Game;

/// <summary>What a person has and can do: ratings, sub-abilities, formations, skills, items.</summary>
public static class PersonAbilities
{
    /// <summary>His stored sub-abilities; townsfolk and children have none.</summary>
    public static M_S_NengLi? NengLiRow(this M_S_WuJiang person) => M_S_NengLi.FirstBy_wujiang(person);

    /// <summary>The stored value of an ability of the catalogue, without illness and items.</summary>
    public static int Ability(this M_S_WuJiang person, M_G_Attribute ability) =>
        ability.f_ismain ? person.Get<int>(ability.f_dbname) : person.NengLiRow()?.Get<int>(ability.f_dbname) ?? 0;

    /// <summary>The stored main rating.</summary>
    public static int Rating(this M_S_WuJiang person, MissionAttr kind) => person.Get<int>(kind.RatingColumn());

    public static string RatingColumn(this MissionAttr kind) => kind switch
    {
        MissionAttr.军事 => "r_junshi",
        MissionAttr.内政 => "r_neizheng",
        MissionAttr.谋略 => "r_moulue",
        MissionAttr.文才 => "r_wencai",
        MissionAttr.武艺 => "r_wuyi",
        _ => throw new ArgumentOutOfRangeException(nameof(kind)),
    };

    public static string ExperienceColumn(this MissionAttr kind) => "exp_" + kind.RatingColumn()["r_".Length..];

    public static List<M_G_ZhenXing> KnownFormations(this M_S_WuJiang person) =>
        person.NengLiRow() is { } row ? M_G_ZhenXing.FindEntities(formation => row.Get<bool>(formation.f_dbname)) : [];

    /// <summary>All skill rows on record for him, learned or not.</summary>
    public static List<M_S_Skill> Skills(this M_S_WuJiang person) => M_S_Skill.By_wujiang(person);

    public static bool HasSkill(this M_S_WuJiang person, M_G_Skill? skill) =>
        M_S_Skill.By_wujiang(person).Find(row => row.f_skill == skill) is { f_islearn: true };

    public static bool HasSkill(this M_S_WuJiang person, string skillName) => person.HasSkill(M_G_Skill.GetEntity(skillName));

    /// <summary>All items he holds, equipped or not.</summary>
    public static List<M_S_BaoWu> Items(this M_S_WuJiang person) => M_S_BaoWu.By_wujiang(person);

    /// <summary>Whether the lesson can still teach the player anything.</summary>
    public static bool CanTeachPlayer(M_S_LessonII lesson) =>
        lesson.f_attrs.Any(name => M_G_Attribute.GetEntity(name) is { } ability && ZhuJue.I.Ability(ability) < lesson.f_limit);
}
