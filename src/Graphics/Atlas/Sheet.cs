namespace Fenggu.Graphics.Atlas;

/// <summary>The sheet of the world map: its units run right and down, while the cells of the geography count upwards.</summary>
static class Sheet
{
    public const float Cell = 48, Width = WorldLayout.Width * Cell, Height = WorldLayout.Height * Cell;

    public static readonly SKRect Area = SKRect.Create(Width, Height);

    public static Vector2 PlaceOf(Vector2 point) => new(point.X * Cell, Height - point.Y * Cell);

    public static Vector2 PointOf(Vector2 place) => new(place.X / Cell, (Height - place.Y) / Cell);

    public static Vector2[] LineOf(Landform landform) => Array.ConvertAll(landform.Curve.Points, PlaceOf);

    public static void Cover(Brush brush, Landform landform, Color color)
    {
        if (landform.IsArea) brush.Fill(LineOf(landform), color);
        else brush.Line(LineOf(landform), landform.Width * Cell, color);
    }

    /// <summary>The line of a landform with the small bends that nature adds. Lines that meet still meet.</summary>
    public static Vector2[] WindingLineOf(Landform landform, float wavelength, float reach, int layers = 2)
    {
        var line = LineOf(landform);
        var finer = line.Zip(line.Skip(1)).SelectMany(piece => new[] { piece.First, (piece.First + piece.Second) / 2 }).Append(line[^1]);
        return [.. finer.Select(place => Noise.Warp(place, wavelength, reach, layers))];
    }

    /// <summary>Places all over the sheet and a little beyond, about a spacing apart.</summary>
    public static IEnumerable<Vector2> Scatter(Chance chance, float spacing)
    {
        for (var y = 0f; y < Height + Cell; y += spacing)
            for (var x = -Cell / 2; x < Width + Cell; x += spacing)
                yield return new(x + chance.Range(0, spacing), y + chance.Range(0, spacing));
    }
}
