namespace Fenggu.Game;

/// <summary>The words and the order that all windows of the duties share.</summary>
public static class DutyTexts
{
    public static string DaysTo(Vector2 place) => DayWords.Of(CamaraManager.GetMoveDay(place));

    /// <summary>The duty's emblem.</summary>
    public static string Icon(string duty) => PictureFolder.MapPoints.PathOf(duty switch
    {
        WuGuanManager._比武 => "擂台",
        WuGuanManager._通缉 => "单挑任务",
        WuGuanManager._剿匪 => "强盗图标",
        _ => duty,
    });

    /// <summary>For the empty list of a duty that is laid out once a year.</summary>
    public static string NotYetOpen(string duty, string otherwise) =>
        WuGuanManager.IsOpen(duty) ? otherwise : $"官至{WuGuanManager.OpensAt(duty)}，次年起方有此差事。";

    public static IEnumerable<M_S_City> Nearest(this IEnumerable<M_S_City> cities) => cities.OrderBy(city => Distance(city.f_city.f_pos));

    /// <summary>In whole cells, along the axes.</summary>
    public static int Distance(Vector2 place)
    {
        var own = Option.I.f_worldpos;
        return Math.Abs((int)own.X - (int)place.X) + Math.Abs((int)own.Y - (int)place.Y);
    }
}
