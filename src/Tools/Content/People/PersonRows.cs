namespace Fenggu.Tools;

/// <summary>Writes the rows that hang on a historical person.</summary>
static class PersonRows
{
    public static M_G_NengLi NewAbilities(M_G_WuJiang person)
    {
        var abilities = M_G_NengLi.NewEntity();
        abilities.f_name = person.f_name;
        abilities.f_wujiang = person;
        return abilities;
    }

    public static void SetFormations(M_G_NengLi abilities, IReadOnlyCollection<ZhenXing> known)
    {
        foreach (var formation in M_G_ZhenXing.All) abilities.Set(formation.f_dbname, known.Contains(formation.f_zhenxing));
    }

    /// <summary>Replaces his skills; they stand in the order of the skill table.</summary>
    public static void SetSkills(M_G_WuJiang person, IEnumerable<M_G_Skill> skills)
    {
        foreach (var old in M_G_WuJiangSkill.By_wujiang(person).ToList()) old.Delete();
        foreach (var skill in skills.OrderBy(skill => skill.Index)) AddSkill(person, skill.f_name, isLearned: true);
    }

    public static void AddSkill(M_G_WuJiang person, string skill, bool isLearned)
    {
        var row = M_G_WuJiangSkill.NewEntity();
        row.f_name = $"{person.f_name}_{skill}";
        row.f_wujiang = person;
        row.f_skillname = skill;
        row.f_islearn = isLearned;
    }
}
