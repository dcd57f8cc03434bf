namespace Fenggu.Game;

/// <summary>The rows behind a person's grade and post.</summary>
public static class Grades
{
    /// <summary>Gives him a grade with its limits of merit and demerit and its salary. His tallies and post are the caller's.</summary>
    public static void TakeGrade(this M_S_WuJiang person, GuanJie grade)
    {
        person.f_guanjie = grade;
        var row = M_G_GuanJie.Of(grade);
        person.f_gong_max = row.f_gong;
        person.f_guo_max = row.f_guo;
        person.f_fenglu = row.f_fenglu;
    }

    /// <summary>One more demerit, and he is banished.</summary>
    public static bool IsOnLastWarning(this M_S_WuJiang officer) => officer.f_guo > 0 && officer.f_guo + 1 >= officer.f_guo_max;

    /// <summary>A ruler stands above the grades.</summary>
    public static void TakeRulersGrade(this M_S_WuJiang ruler)
    {
        ruler.f_guanjie = GuanJie.无;
        ruler.f_fenglu = M_G_GuanJie.Of(GuanJie.无).f_fenglu;
    }

    /// <summary>Nobody but a ruler stays without a grade.</summary>
    public static void EnsureGrade(this M_S_WuJiang person)
    {
        if (person.f_guanjie == GuanJie.无 && !person.IsRuler()) person.TakeGrade(GuanJie.九品);
    }

    public static M_G_GuanWei? Post(this M_S_WuJiang person) => M_G_GuanWei.GetEntity(person.f_guanzhi);
}
