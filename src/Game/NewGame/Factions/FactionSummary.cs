namespace Fenggu.Game;

/// <summary>What the faction map shows of a faction, whether of a scenario or of the life being played.</summary>
public sealed class FactionSummary
{
    const int OfficersShown = 3;

    public FactionSummary(M_JB_ShiLi faction)
    {
        var scenario = M_JB_JuBen.Require(faction.f_juben);
        var ruler = faction.GetJunZhu();
        var members = M_JB_WuJiang.By_juben(faction.f_juben).FindAll(person => person.f_shili == faction.f_junzhu);
        Faction = faction;
        Name = faction.ShowName();
        Color = faction.Pigment();
        Ruler = ruler.FullName();
        Picture = ruler.BanShen(scenario);
        Cities = [.. M_JB_City.By_juben(faction.f_juben).Where(city => city.f_shili == faction.f_junzhu).Select(city => city.f_cityname)];
        Generals = members.Count;
        StartCity = M_G_City.Require(faction.f_default_city).f_showname;
        Officers = members.Where(member => member.f_isdengchang && !member.f_isdead)
            .Select(member => M_G_WuJiang.Require(member.f_wujiangname)).Where(person => person != ruler)
            .OrderByDescending(person => person.f_rare).Take(OfficersShown)
            .Select(person => (person.FullName(), person.TouXiang(scenario)));
    }

    public FactionSummary(M_S_ShiLi faction)
    {
        var ruler = faction.GetJunZhu()!;
        var cities = faction.GetCities();
        var members = M_S_WuJiang.By_shili(faction.f_name).FindAll(person => person.f_npctype == NPCType.武将 && person.isDengChang());
        Faction = faction;
        Name = faction.ShowName();
        Color = faction.Pigment();
        Ruler = ruler.FullName();
        Picture = ruler.BanShen();
        Cities = cities.ConvertAll(city => city.f_name);
        Generals = members.Count;
        StartCity = (ruler.GetSuoShuCity() ?? cities[0]).ShowName();
        Officers = members.Where(person => person != ruler)
            .OrderByDescending(person => person.f_rare).Take(OfficersShown)
            .Select(person => (person.FullName(), person.TouXiang()));
    }

    public Row Faction { get; }
    public string Name { get; }
    public Color Color { get; }
    public string Ruler { get; }
    /// <summary>The ruler's half-length picture.</summary>
    public string Picture { get; }
    /// <summary>The row names of its cities.</summary>
    public List<string> Cities { get; }
    public int Generals { get; }
    public string StartCity { get; }
    /// <summary>The best few of those who serve the ruler.</summary>
    public IEnumerable<(string Name, string Head)> Officers { get; }
}
