namespace Fenggu.Game;

/// <summary>What the faction map shows of a faction, whether of a scenario or of the life being played.</summary>
/// <param name="Cities">The row names of its cities.</param>
public sealed record FactionSummary(
    Row Faction, string Name, Color Color, string Ruler, string Picture, List<string> Cities, int Generals, string StartCity)
{
    public static FactionSummary Of(M_JB_ShiLi faction)
    {
        var (scenario, ruler) = (M_JB_JuBen.GetEntity(faction.f_juben)!, faction.GetJunZhu());
        var cities = M_JB_City.By_juben(faction.f_juben).Where(city => city.f_shili == faction.f_junzhu).Select(city => city.f_cityname);
        var generals = M_JB_WuJiang.By_juben(faction.f_juben).Count(person => person.f_shili == faction.f_junzhu);
        var start = M_G_City.GetEntity(faction.f_default_city)!.f_showname;
        return new(faction, faction.ShowName(), faction.f_color, ruler.FullName(), ruler.BanShen(scenario), [.. cities], generals, start);
    }

    public static FactionSummary Of(M_S_ShiLi faction)
    {
        var (ruler, cities) = (faction.GetJunZhu()!, faction.GetCities());
        var generals = M_S_WuJiang.By_shili(faction.f_name).Count(person => person.f_npctype == NPCType.武将 && person.isDengChang());
        var start = (ruler.GetSuoShuCity() ?? cities[0]).ShowName();
        var held = cities.ConvertAll(city => city.f_name);
        return new(faction, faction.ShowName(), faction.f_color, ruler.FullName(), ruler.BanShen(), held, generals, start);
    }
}
