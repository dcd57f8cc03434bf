namespace Fenggu.Game;

public static partial class ZhengTingManager
{
    /// <summary>
    /// Puts a government hall into every city that the player governs, and into no other. A hall that stays keeps its row, for the
    /// player may be sitting in it.
    /// </summary>
    [Step<YearStart>(YearStart.Halls)]
    public static void ResetCityPoints()
    {
        var governed = Domain.Governed();
        var halls = M_S_CityPoint.FindEntities(point => point.f_type == CityPointType.政厅);
        foreach (var hall in halls.Where(hall => !governed.Exists(city => city.f_name == hall.f_city))) hall.Delete();
        foreach (var city in governed.Where(city => !halls.Exists(hall => hall.f_city == city.f_name)))
        {
            var hall = M_S_CityPoint.NewEntity();
            hall.f_name = ID.create();
            hall.f_type = CityPointType.政厅;
            hall.f_showname = hall.f_icon = "政厅";
            hall.f_color = CityPointButton.ZhengTingColor;
            hall.f_city = city.f_name;
            hall.f_sheshi = "官署";
        }
    }
}
