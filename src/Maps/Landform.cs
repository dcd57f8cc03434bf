namespace Fenggu.Maps;

/// <summary>Areas first, then lines from <see cref="River"/>, then points from <see cref="Pass"/>.</summary>
public enum LandformKind
{
    Sea, Lake, Highland, Desert, Island, Hills, Forest, Marsh, Steppe,
    River, Range, Wall,
    Pass, Ferry, Peak, Region,
}

/// <summary>One feature of the geography, in cells of the world map.</summary>
public sealed class Landform(LandformKind kind, string name, float width, IReadOnlyList<Vector2> points)
{
    const float FerryWidth = 0.8f;

    public LandformKind Kind => kind;

    public string Name => name;

    /// <summary>Of a line; 0 otherwise.</summary>
    public float Width => width;

    /// <summary>The outline of an area, the middle of a line.</summary>
    public Curve Curve { get; } = new(points, closed: kind < LandformKind.River);

    /// <summary>Where a point lies, or a line starts.</summary>
    public Vector2 Position => points[0];

    public bool IsArea => kind < LandformKind.River;

    /// <summary>A river too wide for a bridge or a ford.</summary>
    public bool NeedsFerry => kind == LandformKind.River && width >= FerryWidth;

    public bool Covers(Vector2 point) => IsArea ? Curve.Encloses(point) : Curve.IsNear(point, width / 2);
}
