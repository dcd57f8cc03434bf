namespace Fenggu.Tools;

/// <summary>What must never be so in a year that is the player's.</summary>
static class WorldFaults
{
    public static IEnumerable<string> Find() =>
    [
        .. OfTheYear(),
        .. Invariants.OfThePlayer(),
        .. Invariants.OfPeace(),
        .. M_S_ShiLi.All.SelectMany(faction => Of(faction).Select(fault => $"faction {faction.f_name} {fault}")),
        .. M_S_City.All.SelectMany(city => Of(city).Select(fault => $"{city.f_name} {fault}")),
        .. M_S_WuJiang.All.Where(person => person.IsOfficer())
            .SelectMany(person => Of(person).Select(fault => $"{person.FullName()} {fault}")),
    ];

    /// <summary>
    /// Who came into service past his grade's salary and limits. A life that an earlier build has saved may rightly differ: they are
    /// what the content gave him when he took the grade.
    /// </summary>
    public static IEnumerable<string> OfGrades() => M_S_WuJiang.All
        .Where(person => person.IsOfficer() && person.HoldsGrade() && !HasTermsOfHisGrade(person))
        .Select(person => $"{person.FullName()} has another salary or other limits than his grade");

    public static bool IsHomeless(M_S_WuJiang person) =>
        person.IsOfficer() && person.f_shili != "" && person.GetSuoShuCity()?.f_shili != person.f_shili;

    static IEnumerable<string> OfTheYear()
    {
        if (YearTurn.Current.IsTurning) yield return "the year stands still in its turning";
        if (ZhuJue.ShiLi is not { f_isfinished: false }) yield return "the player has no faction";
        if (M_S_XiaoXi.CountEntities > 0) yield return "reports were not read";
        var halls = M_S_CityPoint.FindEntities(point => point.f_type == CityPointType.政厅).Select(hall => hall.f_city);
        if (!halls.Order().SequenceEqual(Domain.Governed().Select(city => city.f_name).Order()))
            yield return "the halls don't stand where the player governs";
        if (M_S_BuQu.All.Any(unit => unit.f_qty < 0 || unit.f_upgradenumbers < 0)) yield return "a unit has fewer than no soldiers";
    }

    static IEnumerable<string> Of(M_S_ShiLi faction)
    {
        if (faction.f_isfinished != (faction.GetCities().Count == 0)) yield return "has fallen with cities, or stands without";
        if (faction.f_isfinished) yield break;
        if (faction.Officers().FindAll(officer => officer.IsRuler()) is not [var ruler] || ruler != faction.GetJunZhu())
            yield return "has not exactly its one ruler";
    }

    static IEnumerable<string> Of(M_S_City city)
    {
        if (new[] { city.f_zijin, city.f_liangcao, city.f_renkou, city.f_naijiu, city.f_fanrongdu, city.f_shiqi }.Min() < 0)
            yield return "has a figure below 0";
        if (Math.Max(Aides.Holders(city, ShenFen.郡尉).Count, Aides.Holders(city, ShenFen.郡丞).Count) > Aides.OfAKind)
            yield return "has too many aides";
        if (M_S_Battle.FindEntity(siege => IsAstray(siege, city)) != null) yield return "sends others than its own to a siege";
        if (city.f_taishou == "") yield break;
        if (city.GetTaiShou() is not { } governor || !governor.IsOfficer() || governor.f_shili != city.f_shili)
            yield return "is governed by a dead man or a stranger";
        else if (governor.f_shenfen > ShenFen.太守 || (!governor.IsPlayer() && governor.f_suoshu != city.f_name))
            yield return "has a governor in name only";
    }

    static bool IsAstray(M_S_Battle siege, M_S_City city) => Sieges.IsOrdinary(siege)
        && (siege.f_attack_city == city && siege.f_attack_wujiang.Except(city.GetWuJiangs()).Any()
            || siege.f_defence_city == city && siege.f_defen_wujiang.Except(city.GetWuJiangs()).Any());

    static IEnumerable<string> Of(M_S_WuJiang officer)
    {
        if (officer.f_shili == "" && officer.f_shenfen < ShenFen.一般) yield return "holds an office and serves nobody";
        if (officer.f_shili != "" && !officer.IsPlayer() && officer.f_suozai != officer.f_suoshu) yield return "is not where he serves";
        if (IsHomeless(officer)) yield return "has no city of his faction";
        if (M_S_City.GetEntity(officer.f_suozai) is null) yield return "is nowhere";
        if (officer.f_shenfen <= ShenFen.太守 && officer.GetSuoShuCity()?.f_taishou != officer.f_name)
            yield return "does not govern his city";
    }

    static bool HasTermsOfHisGrade(M_S_WuJiang officer)
    {
        var grade = M_G_GuanJie.Of(officer.f_guanjie);
        return (officer.f_fenglu, officer.f_gong_max, officer.f_guo_max) == (grade.f_fenglu, grade.f_gong, grade.f_guo);
    }
}
