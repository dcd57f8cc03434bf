namespace Fenggu.Game;

/// <summary>The generals who die at the year end.</summary>
public static class Deaths
{
    /// <summary>Generals who have outlived their time may die: from the third year after it, and for certain in the twelfth.</summary>
    [Step<YearEnd>(YearEnd.Deaths)]
    public static void Settle()
    {
        foreach (var general in M_S_WuJiang.FindEntities(person => person.IsGeneralInPlay()))
        {
            var overdue = Option.I.f_nian - general.f_siwang;
            if (overdue > 0 && RandomA.Percent(10 * overdue - 20)) Bury(general);
        }
    }

    static void Bury(M_S_WuJiang general)
    {
        general.f_isdead = true;
        general.LeaveSeats();
        if (general.IsRuler() && general.GetShiLi() is { } faction) new Succession(general, faction).Settle();
        else if (general.f_shili == ZhuJue.I.f_shili) WarReports.Add(Obituary(general), Concern.OwnSide);
        general.f_shili = "";
        general.f_suoshu = "";
    }

    static string Obituary(M_S_WuJiang general)
    {
        var place = general.HomeOrWhereabouts() is { } city ? $"[em2]{city.ShowName()}[/em2]的" : "";
        return $"{place}[em2]{general.FullName()}[/em2]{general.ChengHuAfterName()}去世了，享年{general.f_old}岁。";
    }
}
