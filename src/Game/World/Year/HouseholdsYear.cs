namespace Fenggu.Game;

/// <summary>A year passes for the player's spouse and for the children who are not grown up.</summary>
public static class HouseholdsYear
{
    [Step<YearStart>(YearStart.Children)]
    public static void RenewHousehold()
    {
        foreach (var member in M_S_JiaZu.All)
        {
            if (member.f_ispeiou) member.f_songli_cd -= GameDay.DaysInYear;
            else if (member is { f_is_chengnian: false, f_chengyuan: { } child }) RaiseChild(member, child);
        }
    }

    /// <summary>A child's ability closes a sixteenth of the gap to its maximum with each year of age, and never shrinks.</summary>
    public static void Grow(M_S_ChildAttribute attribute)
    {
        var age = attribute.f_child!.f_old;
        if (age >= JiaZu.AdultAge)
        {
            attribute.f_current = attribute.f_max;
            return;
        }
        var inborn = RandomA.Range(1, 6);
        var grown = inborn + Mathf.RoundToInt((attribute.f_max - inborn) * age / (float)JiaZu.AdultAge);
        attribute.f_current = Math.Min(attribute.f_max, Math.Max(attribute.f_current, grown));
    }

    static void RaiseChild(M_S_JiaZu member, M_S_WuJiang child)
    {
        child.f_old = Option.I.f_nian - child.f_chusheng;
        if (child.f_old is > 1 and < JiaZu.AdultAge && member.f_peiyang_times < JiaZu.MostRaisings) member.f_peiyang_times++;
        foreach (var attribute in M_S_ChildAttribute.FindEntities(attribute => attribute.f_child == child)) Grow(attribute);
    }
}
