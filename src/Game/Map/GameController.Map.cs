namespace Fenggu.Game;

// Where the world map joins the game scene.
public sealed partial class GameController
{
    static partial void OnMakeMapView(Stack holder)
    {
        holder.Add(new CamaraManager());
        holder.Parent!.Add(new MapPrimer());
    }

    static partial void OnShowWorldMap() => CamaraManager.ShowMap();

    static partial void OnShowCityBeforeBattle(M_S_City city) => CamaraManager.ShowCityBeforeBattle(city);
}
