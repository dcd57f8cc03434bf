namespace Fenggu.Graphics.Townscape;

/// <summary>A place in a diorama. All is measured from it in cells: east, north, up. Buildings have their front door here.</summary>
readonly record struct Site(Diorama Diorama, Vector3 Place)
{
    public const float Line = 0.62f;

    public static readonly Color Ink = Color.Rgb(0x33291F).WithAlpha(0.85f), Shadow = Color.Rgb(0x2B3040).WithAlpha(0.17f);

    public Brush Brush => Diorama.Brush;

    public Chance Chance => Diorama.ChanceAt(Place);

    public Palette Palette => Diorama.Palette;

    public TownStyle Style => Diorama.Style;

    public Season Season => Palette.Season;

    public bool IsSnowy => Season == Season.Winter && !Style.IsEvergreen;

    /// <summary>Neither water nor road: something may grow here.</summary>
    public bool IsClear => !Diorama.IsKeptFree(Point());

    /// <summary>How tall a tree may grow here.</summary>
    public float Headroom => Diorama.Headroom(Place);

    public Site At(float east, float north, float up = 0) => this with { Place = Place + new Vector3(east, north, up) };

    public Site Up(float up) => At(0, 0, up);

    public Site Somewhere(Plot plot) => At(Chance.Range(plot.West, plot.East), Chance.Range(plot.South, plot.North));

    public Vector2 Point(float east = 0, float north = 0, float up = 0) => Diorama.Project(Place + new Vector3(east, north, up));

    public Vector2 Point(Vector3 offset) => Diorama.Project(Place + offset);

    /// <summary>The colour of a surface that snow lies on in winter.</summary>
    public Color Snowed(Color color, float cover = 0.9f) => IsSnowy ? color.Mix(Palette.Snow, cover) : color;

    public Vector2[] Flat(Plot plot, float up = 0) =>
    [
        Point(plot.West, plot.South, up), Point(plot.East, plot.South, up),
        Point(plot.East, plot.North, up), Point(plot.West, plot.North, up),
    ];

    /// <summary>An upright rectangle that faces south.</summary>
    public Vector2[] Front(float west, float east, float low, float high) =>
        [Point(west, 0, low), Point(east, 0, low), Point(east, 0, high), Point(west, 0, high)];

    /// <summary>An upright rectangle that faces east.</summary>
    public Vector2[] Side(float south, float north, float low, float high) =>
        [Point(0, south, low), Point(0, north, low), Point(0, north, high), Point(0, south, high)];

    public void Inked(ReadOnlySpan<Vector2> shape, Color color) => Brush.Inked(shape, color, Ink, Line);

    public void Pole(float height, Color color, float width = 1.2f) => Brush.Line([Point(), Point(up: height)], width, color);

    /// <summary>Paints something that stands here when its turn comes.</summary>
    public void Stand(float width, float depth, float height, Action paint) =>
        Diorama.Add(new Plot(-width / 2, 0, width / 2, depth).Moved(Place.X, Place.Y), Place.Z + height, paint);

    /// <summary>Stands a drawing here whose 100 units come to a height in cells. All with one key share the drawing.</summary>
    public void Figure(object key, float height, Action<Brush> draw, bool mirrored = false)
    {
        var canvas = Brush.Canvas;
        var foot = Point();
        var scale = height * Diorama.Cell / 100;
        var stamp = Diorama.Stamp(key, draw);
        Stand(0.02f, 0.02f, height * 1.3f, () =>
            canvas.DrawPicture(stamp, SKMatrix.CreateScaleTranslation(mirrored ? -scale : scale, scale, foot.X, foot.Y)));
    }

    /// <summary>Lays the shadow of a block on the ground.</summary>
    public void CastShadow(float width, float depth, float height)
    {
        var half = width / 2;
        var reach = height * 0.75f;
        var fall = -height * 0.2f;
        Vector2[] shape =
        [
            Point(-half), Point(-half + reach / 2, fall), Point(half + reach, fall), Point(half + reach, depth + fall), Point(half, depth),
        ];
        if (Place.Z == 0) Brush.Fill(shape, Shadow);
    }

    /// <summary>Paints a block at once; its faces lean in by the batter.</summary>
    public void Block(float width, float depth, float height, Color color, float batter = 0, Color? top = null)
    {
        var half = width / 2;
        var lid = Flat(new Plot(-half, 0, half, depth).Grown(-batter), height);
        Inked([Point(half), Point(half, depth), lid[2], lid[1]], color.Deep(0.3f));
        Inked([Point(-half), Point(half), lid[1], lid[0]], color);
        Inked(lid, Snowed(top ?? color.Pale(0.3f)));
    }

    /// <summary>Evenly spread values that include both ends and lie about a pitch apart.</summary>
    public static IEnumerable<float> Spread(float from, float to, float pitch)
    {
        var gaps = Math.Max(1, (int)MathF.Round((to - from) / pitch));
        return Enumerable.Range(0, gaps + 1).Select(i => float.Lerp(from, to, (float)i / gaps));
    }
}
