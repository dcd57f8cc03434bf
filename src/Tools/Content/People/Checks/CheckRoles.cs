namespace Fenggu.Tools;

/// <summary>A life can be started in every role, and there are faces and specialities for spouse and children.</summary>
sealed class CheckRoles : IContentCheck
{
    static readonly string[] PlayerSpecialities = ["节用", "善养士卒", "武痴", "墨守成规", "胆识", "临危不惧"];
    static readonly string[] SpouseSpecialities = ["知书达礼", "教子有方", "博闻强识", "精打细算", "心灵手巧"];

    public void Check(ContentBuild build)
    {
        build.Require<M_G_TeChang>([.. PlayerSpecialities, .. SpouseSpecialities]);
        foreach (var speciality in M_G_TeChang.FindEntities(row => row.f_is_peiou != SpouseSpecialities.Contains(row.f_name)))
            build.Error(speciality, "is_peiou must be set on exactly those that work on a spouse");
        if (M_G_ZhuJue.All.All(role => role.f_cost > 0)) build.Error("people/M_G_ZhuJue.csv", "no role is free");
        foreach (var sex in Enum.GetValues<Sex>().Where(sex => M_G_ZhuJueTouXiangs.All.Count(face => face.f_sex == sex) < 2))
            build.Error(RosterStep.PortraitFile, $"{sex} needs two portraits at least");
        foreach (var role in M_G_ZhuJue.All)
            foreach (var fault in Faults(role))
                build.Error(role, fault);
    }

    static IEnumerable<string> Faults(M_G_ZhuJue role)
    {
        if (!role.f_zhiyes.Contains(role.f_default_zhiye)) yield return "doesn't offer its default career";
        if (role.f_zhiyes.Any(career => career != ZhiYe.武官)) yield return "offers a career that has no missions";
        if (role is not { f_techang1.f_is_peiou: false, f_techang2.f_is_peiou: false }) yield return "needs two specialities of a player";
        if (M_G_ZhuJueTouXiangs.GetEntity(role.f_touxiang)?.f_sex != role.f_sex) yield return "needs a portrait of its sex";
        if (!TraitRules.AreValid(role.f_xingges)) yield return TraitRules.Fault;
        if (M_G_ZhuJueNengLi.By_juese(role) is not [var ranges])
        {
            yield return "needs exactly one row of ranges";
            yield break;
        }
        if (!M_G_ZhenXing.All.Any(formation => ranges.Get<bool>(formation.f_dbname))) yield return "knows no formation";
        foreach (var ability in M_G_Attribute.All)
            if (ranges.Get<List<int>>(ability.f_dbname) is not [>= 1 and var least, <= 100 and var most] || least > most)
                yield return $"has a range of {ability.f_name} outside 1 to 100";
    }
}
