namespace Fenggu.Game;

/// <summary>疆域: the overview map with only some cities named and coloured.</summary>
static class TerritoryMap
{
    public static SuoLueMap Of(List<M_S_City> cities, float height, Action<M_S_City> chosen) =>
        new(height, place => new SuoLuoCity { Active = cities.Exists(city => city.f_city == place) })
        {
            action = name => chosen(M_S_City.Require(name)),
        };
}
