namespace Fenggu.Graphics.Townscape;

/// <summary>One picture in the making. What lies flat is painted at once; what stands is kept and painted from the back forward.</summary>
/// <param name="anchor">Where the plan's origin lies on the canvas.</param>
sealed class Diorama(Brush brush, Palette palette, TownStyle style, string seed, Vector2 anchor) : IDisposable
{
    /// <summary>Canvas units to a cell.</summary>
    public const float Cell = 40;

    /// <summary>How far to the right a step north leads: 界画 keeps all receding lines parallel.</summary>
    public const float Slant = 0.45f;

    sealed record Piece(Plot Foot, SKRect Extent, Action Paint);

    readonly List<Piece> pieces = [];
    readonly Dictionary<Vector3, Chance> chances = [];
    readonly List<SKPath> keptFree = [];
    readonly Dictionary<object, SKPicture> stamps = [];

    public Brush Brush => brush;

    public Palette Palette => palette;

    public TownStyle Style => style;

    public Site Origin => new(this, default);

    /// <summary>See <see cref="Site.Headroom"/>.</summary>
    public Func<Vector3, float> Headroom { get; set; } = _ => float.PositiveInfinity;

    /// <summary>Each place has chance of its own, so what the season changes in one place moves no house in another.</summary>
    public Chance ChanceAt(Vector3 place) =>
        chances.GetOrAdd(place, _ => new(seed + (int)(place.X * 97) + "," + (int)(place.Y * 97)));

    public Vector2 Project(Vector3 point) => anchor + Cell * new Vector2(point.X + Slant * point.Y, -point.Y - point.Z);

    /// <summary>The place on the ground that is seen at a point of the canvas.</summary>
    public Site Under(Vector2 point)
    {
        var north = (anchor.Y - point.Y) / Cell;
        return Origin.At((point.X - anchor.X) / Cell - Slant * north, north);
    }

    /// <summary>Of two things on the same ground, the one added later is on top.</summary>
    public void Add(Plot foot, float height, Action paint)
    {
        var overhang = Cell * Math.Min(0.8f, 0.15f + height * 0.35f);
        Vector2 low = Project(new(foot.West, foot.South, 0)), high = Project(new(foot.East, foot.North, height));
        pieces.Add(new(foot, new(low.X - overhang, high.Y, high.X + overhang, low.Y + 4), paint));
    }

    /// <summary>Marks areas of the canvas on which nothing grows. The path it gives stays the diorama's.</summary>
    public SKPath KeepFree(params Vector2[][] outlines)
    {
        using var builder = new SKPathBuilder();
        foreach (var outline in outlines) builder.AddPoly([.. Clockwise(outline).Select(point => new SKPoint(point.X, point.Y))]);
        keptFree.Add(builder.Detach());
        return keptFree[^1];
    }

    public bool IsKeptFree(Vector2 point) => keptFree.Exists(area => area.Contains(point.X, point.Y));

    /// <summary>Strokes that are recorded once for a key, about 100 units high.</summary>
    public SKPicture Stamp(object key, Action<Brush> draw) =>
        stamps.GetOrAdd(key, _ => Brush.Record(new(-170, -170, 170, 40), draw));

    public void PaintStanding()
    {
        var begun = new bool[pieces.Count];
        var extents = pieces.ConvertAll(piece => piece.Extent).ToArray();
        foreach (var index in Enumerable.Range(0, pieces.Count).OrderByDescending(index => pieces[index].Foot.South)) Paint(index);
        pieces.Clear();

        void Paint(int index)
        {
            if (begun[index]) return;
            begun[index] = true;
            for (var other = 0; other < extents.Length; other++)
                if (!begun[other] && extents[other].IntersectsWith(extents[index]) && IsBehind(other, index)) Paint(other);
            pieces[index].Paint();
        }
    }

    public void Dispose()
    {
        foreach (var stamp in stamps.Values) stamp.Dispose();
        foreach (var area in keptFree) area.Dispose();
    }

    // Outlines that wind against each other would cancel where they overlap.
    static IEnumerable<Vector2> Clockwise(Vector2[] outline) =>
        outline.Zip([.. outline[1..], outline[0]], (a, b) => a.X * b.Y - a.Y * b.X).Sum() > 0 ? outline : Enumerable.Reverse(outline);

    bool IsBehind(int one, int other)
    {
        const float Touch = 0.001f;
        var a = pieces[one].Foot;
        var b = pieces[other].Foot;
        // What lies to the north-east is beside a thing in the picture, not behind it; ordering such pairs would make circles.
        if (b.South >= a.North - Touch || a.West >= b.East - Touch) return false;
        return a.South >= b.North - Touch || a.East <= b.West + Touch || one < other;
    }
}
