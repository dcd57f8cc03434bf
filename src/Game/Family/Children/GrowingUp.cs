namespace Fenggu.Game;

/// <summary>What a year does to the household: the spouse's gift draws nearer, and the children who are not of age grow.</summary>
public static class GrowingUp
{
    const int LeastInborn = 1, MostInborn = 5;

    [Step<YearStart>(YearStart.Children)]
    public static void PassYear()
    {
        JiaZu.PeiOuJZ?.f_songli_cd -= GameDay.DaysInYear;
        foreach (var minor in JiaZu.Minors)
            Reach(minor, Option.I.f_nian - minor.f_chengyuan.f_chusheng);
    }

    /// <summary>A birthday: one more raising for a pupil who has room for it, and every ability grows.</summary>
    public static void Reach(M_S_JiaZu minor, int age)
    {
        minor.f_chengyuan.f_old = age;
        if (age is > 1 and < JiaZu.AdultAge && minor.f_peiyang_times < JiaZu.MostRaisings) minor.f_peiyang_times++;
        M_S_ChildAttribute.By_child(minor.f_chengyuan).ForEach(SetChildCurrent);
    }

    /// <summary>A child's ability closes a sixteenth of the gap to its maximum with each year of age, and never shrinks.</summary>
    public static void SetChildCurrent(M_S_ChildAttribute attribute)
    {
        var age = attribute.f_child!.f_old;
        if (age >= JiaZu.AdultAge)
        {
            attribute.f_current = attribute.f_max;
            return;
        }
        var inborn = RandomA.Range(LeastInborn, MostInborn + 1);
        var grown = inborn + Mathf.RoundToInt((attribute.f_max - inborn) * age / (float)JiaZu.AdultAge);
        attribute.f_current = Math.Min(attribute.f_max, Math.Max(attribute.f_current, grown));
    }
}
