namespace Fenggu.Game;

/// <summary>The sheet that the world map is painted on. Its units grow to the right and downwards; cells count upwards.</summary>
public static class MapSheet
{
    /// <summary>The side of a cell in units of the sheet.</summary>
    public const float Cell = 48;

    public static readonly Rect Area = new(0, 0, WorldLayout.Width * Cell, WorldLayout.Height * Cell);

    /// <summary>The middle of a cell; for a point between four cells, their common corner.</summary>
    public static Vector2 PlaceOf(Vector2 cell) => new Vector2(cell.X + 0.5f, WorldLayout.Height - cell.Y - 0.5f) * Cell;

    public static Vector2 PlaceOf(M_G_City city) => PlaceOf(city.Centre());

    /// <summary>The point between a city's four cells, where every route into it ends.</summary>
    public static Vector2 Centre(this M_G_City city) => city.f_pos + new Vector2(0.5f);

    /// <summary>From a place through the points of a route, with its staircase of cells rounded as the painted roads are.</summary>
    public static Vector2[] LineOf(Vector2 start, MapPath route) => WorldLayout.Rounded([start, .. route.path.Select(PlaceOf)]);

    /// <summary>The place so many steps along a line.</summary>
    public static Vector2 Along(Vector2[] line, float steps) =>
        Vector2.Lerp(line[(int)steps], line[Math.Min((int)steps + 1, line.Length - 1)], steps % 1);
}
