namespace Fenggu.Game;

/// <summary>Directions on the map, where y grows northwards.</summary>
public static class Compass
{
    const string Quarters = "东北西南";

    /// <summary>In which of the four directions the target lies from the city.</summary>
    public static string Quarter(Vector2 target, Vector2 city)
    {
        var angle = Angle(target, city);
        if (angle < 0) angle += 360;
        var quarter = Math.Min(Mathf.FloorToInt(angle / 90), 3);
        var inSecondHalf = Mathf.RoundToInt(angle) % 90 > 45;
        return Quarters[(inSecondHalf ? quarter + 1 : quarter) % 4].ToString();
    }

    /// <summary>The direction of the first point as seen from the second, in degrees above -180 and up to 180.</summary>
    public static float Angle(Vector2 from, Vector2 to) =>
        (float)double.RadiansToDegrees(Math.Atan2(from.Y - to.Y, from.X - to.X));
}
