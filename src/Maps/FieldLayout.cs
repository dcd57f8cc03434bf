namespace Fenggu.Maps;

/// <summary>Where a battlefield's 5 × 10 cells lie on the canvas: its long side runs from left to right.</summary>
public static class FieldLayout
{
    public const int Columns = 5, Rows = 10;

    public static readonly Vector2 CellSize = new(240, 200), Corner = new(80, 224);

    public static Vector2 CentreOf(Vector2 cell) => Corner + CellSize * new Vector2(cell.Y + 0.5f, cell.X + 0.5f);

    /// <summary>The other way round; whole numbers are the centres of cells.</summary>
    public static Vector2 CellUnder(Vector2 point)
    {
        var across = (point - Corner) / CellSize;
        return new(across.Y - 0.5f, across.X - 0.5f);
    }
}
