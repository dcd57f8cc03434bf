namespace Fenggu.Game;

/// <summary>The buttons of all cities on the map.</summary>
public sealed class MapCityName : Node
{
    public MapCityName() => Add(M_S_City.All.Select(city => new CityButton(city)));

    public IEnumerable<CityButton> Buttons => Children.Cast<CityButton>();
}
