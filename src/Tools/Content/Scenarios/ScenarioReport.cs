namespace Fenggu.Tools;

/// <summary>Every faction of every scenario with its cities, troops and officers (the governor first), for balancing.</summary>
sealed class ScenarioReport : IContentReport
{
    public string Name => "scenarios";

    public void Print(ContentBuild build, TextWriter output)
    {
        foreach (var scenario in M_JB_JuBen.All)
        {
            var persons = M_JB_WuJiang.By_juben(scenario.f_name);
            output.WriteLine($"{scenario.f_name} {scenario.f_nianfen}: {persons.Count(placed => placed.f_isdengchang)} on stage, "
                + $"{persons.Count(placed => placed.f_isdead)} dead, {persons.Count} in all");
            foreach (var realm in M_JB_City.By_juben(scenario.f_name).GroupBy(city => city.f_shili))
                PrintRealm(output, realm, persons.FindAll(placed => placed.f_isdengchang && placed.f_shili == realm.Key));
        }
    }

    static void PrintRealm(TextWriter output, IGrouping<string, M_JB_City> realm, List<M_JB_WuJiang> officers)
    {
        output.WriteLine($"  {(realm.Key == "" ? "无主" : realm.Key)}: {officers.Count} generals, {realm.Sum(city => city.f_bingli)} troops");
        foreach (var city in realm)
        {
            var staff = officers.Where(placed => placed.f_suozai == city.f_cityname).Select(placed => placed.f_wujiangname);
            output.WriteLine($"    {city.f_cityname} {string.Join(' ', staff.OrderBy(name => name != city.f_taishou))}");
        }
    }
}
