namespace Fenggu.Tools;

/// <summary>Spreads a faction's officers over its cities and gives each city a governor.</summary>
static class Staffing
{
    /// <summary>The capital is staffed like this many other cities.</summary>
    const float CapitalWeight = 1.8f;

    public static void Post(FactionPlan faction, List<Placement> members)
    {
        foreach (var ruler in members.Where(member => member.IsRuler))
        {
            ruler.City = faction.Capital;
            ruler.IsGovernor = true;
        }
        // Consorts stay at court.
        foreach (var lady in members.Where(member => member is { City: "", Who.Person.f_sex: Sex.女 })) lady.City = faction.Capital;

        foreach (var officer in members.Where(member => member.City == "").OrderByDescending(member => member.Who.Talent).ToList())
            officer.City = faction.Cities.MinBy(Load)!;

        foreach (var staff in members.GroupBy(member => member.City))
        {
            var governor = staff.MaxBy(member => (member.IsRuler, member.IsGovernor, FitnessToGovern(member.Who.Person)));
            foreach (var member in staff) member.IsGovernor = member == governor;
        }

        float Load(string city) => members.Count(member => member.City == city) / (city == faction.Capital ? CapitalWeight : 1);
    }

    static int FitnessToGovern(M_G_WuJiang person) => person.f_r_junshi * 2 + person.f_r_neizheng + person.f_yili * 5;
}
