namespace Fenggu.Game;

public static partial class ZhengTingManager
{
    /// <summary>Puts a government hall into every city that the player governs, and into no other.</summary>
    [Step<YearStart>(YearStart.Halls)]
    public static void ResetCityPoints()
    {
        foreach (var hall in M_S_CityPoint.FindEntities(point => point.f_type == CityPointType.政厅)) hall.Delete();
        foreach (var city in M_S_City.FindEntities(city => city.IsGovernedByPlayer()))
        {
            var hall = M_S_CityPoint.NewEntity();
            hall.f_name = ID.create();
            hall.f_type = CityPointType.政厅;
            hall.f_showname = "政厅";
            hall.f_icon = "政厅";
            hall.f_color = CityPointButton.ZhengTingColor;
            hall.f_city = city.f_name;
            hall.f_sheshi = "官署";
        }
    }
}
