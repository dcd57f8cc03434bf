namespace Fenggu.Tools;

/// <summary>Every scenario is a whole world: all cities and persons placed, a faction to start in, and generals enough.</summary>
sealed class CheckScenarios : IContentCheck
{
    /// <summary>With fewer the year start makes up generals.</summary>
    const int LeastGenerals = 225;
    const int YoungestOfficer = 15;

    /// <summary>A governor and his two aides.</summary>
    const int LeastStaff = 3;

    public void Check(ContentBuild build)
    {
        build.Require<M_JB_JuBen>("反董诸侯", "群雄逐鹿", "赤壁之战", "群英荟萃", "九州争霸");
        build.RunTools(ScenarioBuild.RelationFile, CreateJuBen.CheckGuanXi);
        foreach (var unit in M_JB_BuQu.FindEntities(unit => unit.f_city == null || unit.f_bingzhong == null))
            build.Error(unit, "needs a city and a troop type");
        foreach (var scenario in M_JB_JuBen.All)
        {
            foreach (var fault in Faults(scenario).Concat(FaultsOfPersons(scenario))) build.Error(scenario, fault);
            foreach (var faction in M_JB_ShiLi.By_juben(scenario.f_name))
                foreach (var fault in Faults(faction))
                    build.Error(faction, fault);
        }
    }

    static IEnumerable<string> Faults(M_JB_JuBen scenario)
    {
        var factions = M_JB_ShiLi.By_juben(scenario.f_name);
        if (factions.FindAll(faction => faction.f_is_default) is not [{ f_is_unlock: true }])
            yield return "needs one default faction, unlocked";
        if (M_JB_ShiLiGuanXi.By_juben(scenario.f_name).Count != factions.Count * (factions.Count - 1)) yield return "lacks relations";
        foreach (var twins in factions.GroupBy(faction => faction.f_color).Where(same => same.Count() > 1))
            yield return $"{string.Join(" and ", twins.Select(faction => faction.f_junzhu))} have the same colour";

        var cities = M_JB_City.By_juben(scenario.f_name);
        foreach (var name in M_G_City.All.Select(city => city.f_name).Except(cities.Select(city => city.f_cityname)))
            yield return $"lacks {name}";
        foreach (var city in cities.Where(city => city.f_fanrongdu > (int)city.f_guimo * 300 + 300))
            yield return $"{city.f_cityname} is more prosperous than its size allows";
    }

    static IEnumerable<string> FaultsOfPersons(M_JB_JuBen scenario)
    {
        var placements = M_JB_WuJiang.By_juben(scenario.f_name).ToLookup(placed => placed.f_wujiangname);
        var onStage = 0;
        foreach (var person in M_G_WuJiang.All)
        {
            if (placements[person.f_name].Count() != (person.f_type == NPCType.武将 ? 1 : 0))
                yield return $"must place every general once and nobody else: {person.f_name}";
            if (placements[person.f_name].FirstOrDefault() is not { f_isdengchang: true, f_isdead: false }) continue;
            if (scenario.f_nianfen - person.f_chusheng < YoungestOfficer) yield return $"{person.f_name} serves as a child";
            else if (person.f_dengchang <= scenario.f_nianfen) onStage++;
        }
        if (onStage < LeastGenerals) yield return $"has only {onStage} grown generals on stage, {LeastGenerals} are needed";
    }

    static IEnumerable<string> Faults(M_JB_ShiLi faction)
    {
        var cities = M_JB_City.By_juben(faction.f_juben).FindAll(city => city.f_shili == faction.f_junzhu);
        var officers = M_JB_WuJiang.By_juben(faction.f_juben).FindAll(placed => placed.f_shili == faction.f_junzhu && placed.f_isdengchang);
        if (faction.f_color.A == 0) yield return "has no colour";
        if (!officers.Exists(placed => placed.f_wujiangname == faction.f_junzhu)) yield return "its ruler is not on stage";
        if (!cities.Exists(city => city.f_cityname == faction.f_default_city)) yield return "doesn't hold its default city";
        foreach (var officer in officers.Where(officer => !cities.Exists(city => city.f_cityname == officer.f_suozai)))
            yield return $"{officer.f_wujiangname} is in none of its cities";
        foreach (var city in cities)
        {
            var staff = officers.FindAll(officer => officer.f_suozai == city.f_cityname);
            if (!staff.Exists(officer => officer.f_wujiangname == city.f_taishou)) yield return $"{city.f_cityname} has no governor in it";
            if (staff.Count < LeastStaff) yield return $"{city.f_cityname} has only {staff.Count} officers, {LeastStaff} are needed";
        }
    }
}
