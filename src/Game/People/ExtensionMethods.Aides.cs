namespace Fenggu.Game;

// The aides of a city's governor. Both say whether the player's standing changed.
public static partial class ExtensionMethods
{
    public static bool AddNewZuoGuan(this M_S_City city) => AidePosts.FillVacant(city);

    public static bool ResetAllZuoGuan(this M_S_City city) => AidePosts.FillAnew(city);
}
