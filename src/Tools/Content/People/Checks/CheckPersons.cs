namespace Fenggu.Tools;

/// <summary>Every person has a key of his own, possible dates and numbers, abilities and a formation.</summary>
sealed class CheckPersons : IContentCheck
{
    const int YoungestDebut = 15;

    public void Check(ContentBuild build)
    {
        foreach (var person in M_G_WuJiang.All)
            foreach (var fault in person.f_type == NPCType.武将 ? Faults(person).Concat(FaultsOfGeneral(person)) : Faults(person))
                build.Error(person, fault);
    }

    static IEnumerable<string> Faults(M_G_WuJiang person)
    {
        if (M_G_WuJiang.GetEntity(person.f_name) != person || M_G_NPC.GetEntity(person.f_name) != null || person.f_name == "ZhuJue")
            yield return "has another's name; add a digit";
        if (M_G_Attribute.Ratings.Any(rating => rating.In(person) is < 1 or > 100)) yield return "has a rating outside 1 to 100";
        if (person.f_touxiang == "") yield return "has no portrait";
        if (person.f_bingzhong == "" && person.f_type == NPCType.武将) yield return "has no troop type";
        if (M_G_NengLi.By_wujiang(person) is not [var abilities])
        {
            yield return "needs exactly one ability row";
            yield break;
        }
        if (!M_G_ZhenXing.All.Any(formation => abilities.Get<bool>(formation.f_dbname))) yield return "knows no formation";
        foreach (var sub in M_G_Attribute.SubAbilities.Where(sub => sub.In(abilities) is < 1 or > 100))
            yield return $"has {sub.f_name} outside 1 to 100";
    }

    static IEnumerable<string> FaultsOfGeneral(M_G_WuJiang person)
    {
        if (person.f_chusheng < 1) yield return "has no year of birth";
        if (person.f_dengchang - person.f_chusheng < YoungestDebut) yield return "begins his career as a child";
        if (person.f_siwang < person.f_dengchang) yield return "dies before his career begins";
        if (person.f_yili is < 0 or > 4) yield return "has a duty outside 0 to 4";
        if (person.f_yexin is < 0 or > 15) yield return "has an ambition outside 0 to 15";
        if (!TraitRules.AreValid(person.f_xingges)) yield return TraitRules.Fault;
        if (person.f_special_like == "") yield return "likes no item";
    }
}
