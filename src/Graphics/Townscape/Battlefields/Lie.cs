namespace Fenggu.Graphics.Townscape;

/// <summary>The lie of a battlefield's land: its cells melted into smooth, wandering shapes. It goes on beyond the edge.</summary>
sealed class Lie(TileLayout layout)
{
    public const string Signs = "平林水山路支主";

    /// <summary>Canvas units to a unit of the painting.</summary>
    public const float Zoom = 1.5f;

    /// <summary>The field and one cell all round.</summary>
    public static readonly Vector2[] Cells =
        [.. TileLayout.Positions(FieldLayout.Columns + 2, FieldLayout.Rows + 2).Select(cell => cell - Vector2.One)];

    static readonly Vector2 East = Vector2.UnitY;
    static readonly Vector2[] Steps = [East, new(1, 0), new(0, -1), new(-1, 0)];
    static readonly Vector2[] Around = [.. TileLayout.Positions(3, 3).Select(step => step - Vector2.One)];

    public static Vector2 CentreOf(Vector2 cell) => FieldLayout.CentreOf(cell) / Zoom;

    public static bool IsMargin(Vector2 cell) => NearestInside(cell) != cell;

    public char SignAt(Vector2 cell) => layout.SignAt(NearestInside(cell));

    public bool IsBridge(Vector2 cell) => SignAt(cell) == '路' && SignAt(cell - Vector2.UnitX) == '水' && SignAt(cell + Vector2.UnitX) == '水';

    /// <summary>Where rivers begin, each with the heart of the cell that it runs to. A bay is none: it opens to all sides.</summary>
    public IEnumerable<(Vector2 Source, Vector2 Course)> Springs =>
        from cell in Cells
        where SignAt(cell) == '水' && !IsMargin(cell) && WaterAround(cell) is [{ X: >= 0 }]
        let next = WaterAround(cell)[0]
        where WaterAround(next).Count < 3
        select (CentreOf(cell) - 0.7f * (CentreOf(next) - CentreOf(cell)), CentreOf(next));

    public bool IsByWater(Vector2 cell) => WaterAround(cell).Count > 0;

    /// <summary>Where roads reach a water that they don't cross.</summary>
    public IEnumerable<Vector2> Landings => Cells.Where(IsLanding).Select(RoadEnd);

    /// <summary>Where roads are lost in the fields.</summary>
    public IEnumerable<Vector2> Trails =>
        Cells.Where(cell => SignAt(cell) == '路' && !IsLanding(cell) && RoadNeighbours(cell).Count == 1).Select(RoadEnd);

    /// <summary>From 0 to 1: how deep a point lies within a terrain. Its edge is at a half.</summary>
    public float Share(char sign, Vector2 point)
    {
        var place = FieldLayout.CellUnder(Noise.Warp(point, 150, 46, 3) * Zoom);
        var own = 0f;
        var all = 0f;
        foreach (var step in Around)
        {
            var cell = Vector2.Round(place) + step;
            var weight = MathF.Pow(Math.Max(0, 1 - Vector2.DistanceSquared(cell, place) / 1.7f), 4);
            all += weight;
            if (SignAt(cell) == sign || sign == '水' && IsBridge(cell)) own += weight;
        }
        return own / all;
    }

    /// <summary>The roads, from each side of a cell that one enters by to each other.</summary>
    public IEnumerable<Vector2[]> Roads() => Cells.Where(IsOnRoad).SelectMany(cell =>
    {
        var ends = RoadNeighbours(cell).Select(next => (Waypoint(cell) + Waypoint(next)) / 2).ToList();
        if (ends.Count == 1) ends.Add(RoadEnd(cell));
        return ends.SelectMany((from, i) => ends.Skip(i + 1).Select(to => Brush.Bow(from, Waypoint(cell), to, 15)));
    });

    static Vector2 NearestInside(Vector2 cell) => Vector2.Clamp(cell, Vector2.Zero, new(FieldLayout.Columns - 1, FieldLayout.Rows - 1));

    bool IsOnRoad(Vector2 cell) => SignAt(cell) is '路' or '支' or '主';

    bool IsLanding(Vector2 cell) => SignAt(cell) == '路' && SignAt(cell + East) == '水' && RoadNeighbours(cell).Count == 1;

    Vector2 RoadEnd(Vector2 cell)
    {
        var end = Waypoint(cell);
        if (!IsLanding(cell)) return end;
        return Brush.Trace(60, part => Vector2.Lerp(end, CentreOf(cell + East), part)).TakeWhile(point => Share('水', point) < 0.5f).Last();
    }

    List<Vector2> WaterAround(Vector2 cell) =>
        [.. Steps.Select(step => cell + step).Where(next => SignAt(next) == '水' || IsBridge(next))];

    List<Vector2> RoadNeighbours(Vector2 cell) => [.. Steps.Select(step => cell + step).Where(IsOnRoad)];

    /// <summary>A road cuts its corners and strays, but meets bridges and gates squarely.</summary>
    Vector2 Waypoint(Vector2 cell)
    {
        var neighbours = RoadNeighbours(cell);
        if (SignAt(cell) != '路' || IsBridge(cell) || neighbours.Count < 2) return CentreOf(cell);
        var between = neighbours.Aggregate(Vector2.Zero, (sum, next) => sum + CentreOf(next)) / neighbours.Count;
        return Noise.Warp(Vector2.Lerp(CentreOf(cell), between, 0.36f), 170, neighbours.Exists(IsBridge) ? 8 : 52, 1);
    }
}
