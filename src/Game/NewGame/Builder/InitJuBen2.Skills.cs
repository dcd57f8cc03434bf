namespace Fenggu.Game;

// The skills a person starts with.
public static partial class InitJuBen2
{
    /// <summary>Gives the player the skills that his ratings and sub-abilities draw.</summary>
    public static void RandomSkill(M_S_WuJiang wuJiang, M_S_NengLi nengLi)
    {
        foreach (var skill in SkillDraw.Draw(wuJiang, nengLi)) M_S_Skill.Create(wuJiang, skill, isLearned: true);
    }

    /// <summary>Gives a person the skills that the roster lists for him.</summary>
    public static void initSkill(M_G_WuJiang gWujiang, M_S_WuJiang sWuJiang)
    {
        foreach (var listed in M_G_WuJiangSkill.By_wujiang(gWujiang))
            if (M_G_Skill.GetEntity(listed.f_skillname) is { } skill) M_S_Skill.Create(sWuJiang, skill, listed.f_islearn);
    }

    /// <summary>Puts every skill on record, learned where all its requirements are met. No new life begins so.</summary>
    public static void createSkill(M_S_NengLi nengLi)
    {
        foreach (var skill in M_G_Skill.All) M_S_Skill.Create(nengLi.f_wujiang, skill, skill.IsMetBy(nengLi));
    }
}
