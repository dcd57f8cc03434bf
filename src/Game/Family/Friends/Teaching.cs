namespace Fenggu.Game;

/// <summary>请教: a close friend teaches the player one of his skills, for a fitting gift each time.</summary>
public static class Teaching
{
    public const int Closeness = 80;

    /// <summary>What he has learned and the player has not, whether or not the player is ready for it.</summary>
    public static List<M_S_Skill> Offer(M_S_WuJiang teacher) =>
        teacher.Skills().FindAll(row => row.f_islearn && !ZhuJue.I.HasSkill(row.f_skill));

    public static bool CanTeach(M_S_WuJiang teacher) => Offer(teacher).Exists(row => IsReadyFor(row.f_skill));

    public static bool IsReadyFor(M_G_Skill skill) => skill.IsMetBy(ZhuJue.NengLi);

    public static void Learn(M_S_WuJiang teacher, M_G_Skill skill)
    {
        var player = ZhuJue.I;
        if (player.Skills().Find(row => row.f_skill == skill) is { } onRecord) onRecord.f_islearn = true;
        else M_S_Skill.Create(player, skill, isLearned: true);
        teacher.f_has_songli = false;
        Option.DayPass(skill.f_learnday, 1);
        Life.Add($"{Life.MingCi(player.FullName())}在{Life.MingCi(teacher.FullName())}的指点下学会了新的技能{skill.f_showname.BanKuoHao()}。");
        DB.Save();
    }
}
