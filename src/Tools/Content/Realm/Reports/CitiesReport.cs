namespace Fenggu.Tools;

/// <summary>What the build gave each city, and how evenly academies, barracks and goods are spread.</summary>
sealed class CitiesReport : IContentReport
{
    public string Name => "cities";

    public void Print(ContentBuild build, TextWriter output)
    {
        foreach (var city in M_G_City.All)
        {
            var groups = M_S_CityJianZhu.By_cityname(city.f_name).GroupBy(slot => slot.f_guimo, slot => slot.f_jianzhuname);
            output.WriteLine($"{city.f_name}\t{string.Join(' ', city.f_tezhengs)}");
            output.WriteLine("\t" + string.Join(" | ", groups.Select(names => string.Join(' ', names))));
        }
        PrintLog(output, "slots with a wrong link", OtherToDB.CheckCityJianZhu);
        PrintLog(output, "academies lacking within one leg, and totals", TestTemp.LogAcademies);
        PrintLog(output, "barracks", OtherToDB.CheckCityBingShe);
        PrintLog(output, "blueprints and famous goods by grade", OtherToDB.CheckCityReward);
    }

    static void PrintLog(TextWriter output, string title, Action tool)
    {
        var lines = new List<string>();
        void Note(LogLevel level, string text) => lines.Add(text);
        Log.Written += Note;
        tool();
        Log.Written -= Note;
        output.WriteLine($"\n{title}\n{string.Join("  ", lines)}");
    }
}
