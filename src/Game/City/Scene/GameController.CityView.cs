namespace Fenggu.Game;

public sealed partial class GameController
{
    static partial void OnMakeCityView(Stack holder) => holder.Add(new CityManager());

    static partial void OnShowCityMap() => CityManager.ShowMap();
}
