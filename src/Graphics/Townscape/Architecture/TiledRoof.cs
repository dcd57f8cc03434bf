namespace Fenggu.Graphics.Townscape;

/// <summary>How a roof is covered and formed.</summary>
/// <param name="Hipped">庑殿, sloping to all four sides; else 悬山, with gables.</param>
readonly record struct Roofing(Color Color, bool Hipped = false, bool Thatched = false)
{
    public static readonly Roofing Thatch = new(Color.Rgb(0xBE9F62), Hipped: true, Thatched: true);
}

/// <summary>A roof of hollow slopes whose eaves turn up at the corners. Its ridge runs the longer way.</summary>
/// <param name="centre">At the height of the eaves.</param>
sealed class TiledRoof(Site centre, float width, float depth, float rise, Roofing roofing)
{
    const float TilePitch = 0.095f;

    /// <summary>Depths are drawn shortened, so a roof this much less deep than wide is square.</summary>
    const float Shortening = 0.62f;

    /// <param name="Along">From the middle of the eaves to one end.</param>
    /// <param name="Inward">From the eaves to the ridge, in plan.</param>
    /// <param name="Ridge">The ridge's length as a part of the eaves'.</param>
    readonly record struct Slope(Vector3 Along, Vector3 Inward, float Ridge, Vector3 Eaves);

    Brush Brush => centre.Brush;

    bool IsTurned => depth > width * 0.9f;

    public void Paint()
    {
        Vector3 east = new(width / 2, 0, 0), north = new(0, depth / 2, 0);
        var ridge = !roofing.Hipped
            ? 1
            : Math.Clamp(IsTurned ? 1 - width * Shortening / depth : 1 - 0.8f * depth / Shortening / width, 0, 1);
        var lengthwise = IsTurned ? 0 : ridge;
        var crosswise = IsTurned ? ridge : 0;
        Slope south = new(east, north * (1 - crosswise), lengthwise, -north), back = south with { Inward = -south.Inward, Eaves = north };
        Slope right = new(north, -east * (1 - lengthwise), crosswise, east), left = right with { Inward = -right.Inward, Eaves = -east };
        var color = roofing.Color;
        if (roofing.Hipped || !IsTurned) Paint(back, color.Deep(0.2f), tiled: rise < depth / 2);
        if (roofing.Hipped || IsTurned) Paint(left, color.Pale(0.2f));
        if (roofing.Hipped || IsTurned) Paint(right, color.Deep(0.25f), shaded: true);
        if (roofing.Hipped || !IsTurned) Paint(south, color);
        PaintRidges(IsTurned ? right : south, IsTurned ? left : back);
    }

    Vector2 PointOn(Slope slope, float along, float up)
    {
        var corner = MathF.Pow(Math.Min(1, MathF.Abs(along) / Math.Max(0.01f, Reach(slope, up))), 4) * (1 - up) * (1 - up);
        var height = roofing.Thatched ? rise * up * (1.3f - 0.3f * up) : rise * up * (0.55f + 0.45f * up) + corner * (0.04f + rise * 0.14f);
        return centre.Point(slope.Eaves + slope.Along * along + slope.Inward * up + new Vector3(0, 0, height));
    }

    static float Reach(Slope slope, float up) => float.Lerp(1, slope.Ridge, up);

    Vector2[] Edge(Slope slope, int side, float from = 0) => Brush.Trace(5, part =>
    {
        var up = float.Lerp(from, 1, part);
        return PointOn(slope, side * Reach(slope, up), up);
    });

    void Paint(Slope slope, Color color, bool tiled = true, bool shaded = false)
    {
        var eaves = Brush.Trace(11, part => PointOn(slope, -MathF.Cos(part * MathF.PI), 0));
        Vector2[] outline = [.. eaves, .. Edge(slope, 1), .. Edge(slope, -1).Reverse()];
        Brush.Line([.. eaves.Select(point => point + new Vector2(0, 1))], 1.5f, color.Deep(0.7f));
        Brush.Wash(outline, PointOn(slope, 0, 1).Y, eaves[5].Y + 0.1f, [color.Deep(0.22f), color.Pale(0.16f)]);
        if (tiled) Brush.Lines(TileRows(slope), roofing.Thatched ? 0.4f : 0.6f, color.Deep(roofing.Thatched ? 0.3f : 0.5f));
        if (centre.IsSnowy) LaySnow(slope, shaded);
        Brush.Line([.. outline, outline[0]], Site.Line, Site.Ink);
    }

    IEnumerable<Vector2[]> TileRows(Slope slope)
    {
        var pitch = TilePitch * (roofing.Thatched ? 0.6f : 1) * (slope.Along.X == 0 ? 0.8f : 1) / slope.Along.Length();
        foreach (var along in Site.Spread(-1, 1, pitch))
        {
            var top = slope.Ridge == 1 ? 1 : Math.Min(1, (1 - MathF.Abs(along)) / (1 - slope.Ridge));
            if (roofing.Thatched) top *= centre.Chance.Range(0.3f, 1);
            yield return [PointOn(slope, along, 0), PointOn(slope, along, top / 2), PointOn(slope, along, top)];
        }
    }

    void LaySnow(Slope slope, bool shaded)
    {
        var seed = centre.Chance.Range(0, 99);
        var hem = Brush.Trace(15, part =>
        {
            var up = 0.17f + 0.13f * Noise.At(seed + part * 7);
            return PointOn(slope, (2 * part - 1) * Reach(slope, up), up);
        });
        var snow = shaded ? Color.Rgb(0xD3DCE2) : Color.Rgb(0xFBFBF7);
        Brush.Fill([.. hem, .. Edge(slope, 1, 0.2f), .. Edge(slope, -1, 0.2f).Reverse()], snow.WithAlpha(0.93f));
    }

    void PaintRidges(Slope seen, Slope far)
    {
        var dark = roofing.Color.Deep(0.6f);
        var weight = Math.Min(2.6f, 1.1f + rise * 1.3f);
        Vector2 start = PointOn(seen, -seen.Ridge, 1), end = PointOn(seen, seen.Ridge, 1);
        var horn = roofing.Thatched ? default : new Vector2(IsTurned ? 0 : weight * 0.9f, -weight * 1.5f);
        Vector2[] ridge =
            [start + horn with { X = -horn.X }, start, Vector2.Lerp(start, end, 0.5f) + new Vector2(0, 0.5f), end, end + horn];
        if (!roofing.Thatched) Brush.Lines([Edge(seen, -1), Edge(seen, 1), Edge(far, IsTurned ? -1 : 1)], weight * 0.62f, dark);
        Brush.Line(ridge, weight, dark);
        Brush.Line([.. ridge.Select(point => point - new Vector2(0, weight * 0.2f))],
            weight * 0.35f, centre.Snowed(roofing.Color.Pale(0.5f)));
    }
}
