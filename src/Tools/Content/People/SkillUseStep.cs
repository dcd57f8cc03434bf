namespace Fenggu.Tools;

/// <summary>
/// Civil skills and those of cunning work only where a stratagem or a mission lists them, those of command only in some formations:
/// their descriptions say where.
/// </summary>
sealed class SkillUseStep : IContentStep
{
    const int MostNamed = 4;

    public BuildStage Stage => BuildStage.Finish;

    public void Run(ContentBuild build)
    {
        foreach (var skill in M_G_Skill.FindEntities(skill => skill.f_attrtype == MissionAttr.军事))
        {
            var formations = M_G_ZhenXing.FindEntities(row => row.f_skills.Contains(skill)).ConvertAll(row => row.f_showname);
            skill.f_desc += $"战场上只随{Named(formations)}发动。";
        }
        foreach (var skill in M_G_Skill.FindEntities(skill => skill.f_attrtype is MissionAttr.内政 or MissionAttr.谋略))
        {
            var stratagems = M_G_XianCe.FindEntities(row => row.f_skills.Contains(skill.f_name)).ConvertAll(row => row.f_name);
            var missions = M_G_MissionII.FindEntities(row => row.f_jinengs.Contains(skill.f_name)).ConvertAll(row => row.f_showname);
            if (stratagems.Count == 0) build.Error(skill, "helps no stratagem");
            skill.f_desc += $"办理{Named(stratagems)}献策时，贡献提高{skill.f_param_int}%。";
            if (missions.Count > 0) skill.f_desc += $"也有助于{Named(missions)}任务。";
        }
    }

    static string Named(List<string> names) =>
        string.Concat(names.Take(MostNamed).Select(name => name.BanKuoHao())) + (names.Count > MostNamed ? $"等{names.Count}种" : "");
}
