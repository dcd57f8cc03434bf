namespace Fenggu.Game;

/// <summary>What the turning of the year does to the generals.</summary>
public static class GeneralsYear
{
    const int FewestGenerals = 225;

    /// <summary>The generals grow a year older, the unattached ones may take service, and new ones appear when too few are left.</summary>
    [Step<YearStart>(YearStart.Generals)]
    public static void RenewGenerals()
    {
        var generals = M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将);
        foreach (var general in generals) RenewGeneral(general);
        if (Option.I.f_jingguo >= 2)
        {
            var grown = generals.FindAll(general => !general.f_isdead && general.f_dengchang <= Option.I.f_nian);
            foreach (var general in grown.Where(general => general.f_shili == "")) Service.Seek(general);
            if (grown.Count < FewestGenerals) NewGenerals.Create(RandomA.Range(5, 11));
        }
        GradeTheUngraded();
    }

    [Step<YearEnd>(YearEnd.Grades)]
    public static void GradeTheUngraded()
    {
        foreach (var general in M_S_WuJiang.All.Where(person => person.IsGeneralInPlay())) general.EnsureGrade();
    }

    static void RenewGeneral(M_S_WuJiang general)
    {
        general.f_work_times = 0;
        general.f_niangongxian = 0;
        general.f_helptimes = 1;
        general.f_tiaodong_reject = false;
        general.f_isshengbing = false;
        general.f_has_jieshao = false;
        general.f_tili = 100;
        general.f_shiqi = 100;
        general.f_old = Option.I.f_nian - general.f_chusheng;
        if (general.f_shili != "")
        {
            general.f_shiguan++;
            general.EnsureGrade();
        }
        if (general.f_in_qiecuocd)
        {
            general.f_cd_qiecuo -= GameDay.DaysInYear;
            general.f_in_qiecuocd = general.f_cd_qiecuo > 0;
        }
        RenewCompanionship(general, ZhuJue.I);
        RenewRetinue(general);
    }

    static void RenewCompanionship(M_S_WuJiang general, M_S_WuJiang player)
    {
        void Set(TeammateType relation)
        {
            general.f_isteammate = relation != TeammateType.无;
            general.f_teammate_type = relation;
        }
        if (general.f_isteammate && general.f_shili != player.f_shili) Set(TeammateType.无);
        if (!player.IsGovernorOrRuler()) return;
        if (general.f_suoshu == player.f_suoshu) Set(TeammateType.下属);
        else if (general.IsSubordinate()) Set(TeammateType.无);
    }

    static void RenewRetinue(M_S_WuJiang general)
    {
        var units = general.GetBuQus();
        if (units.Count == 0) return;
        foreach (var unit in units) unit.f_qty = unit.f_maxqty;
        var drill = general.IsRuler() ? 40000 : Math.Max(0, 5000 * (int)general.f_guanjie - 5000);
        units.AddExp(Mathf.RoundToInt(RandomA.Range(0.6f, 1.4f) * drill), true);
    }
}
