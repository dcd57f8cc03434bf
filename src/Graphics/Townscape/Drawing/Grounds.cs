namespace Fenggu.Graphics;

/// <summary>What lies flat: earth, paving, fields and water.</summary>
static class Grounds
{
    /// <summary>Trodden earth with a soft, uneven edge.</summary>
    public static void Earth(this Site site, Plot plot, Color? color = null)
    {
        var earth = site.Snowed(color ?? site.Style.Earth, 0.55f);
        site.Brush.Fill(Ragged(site.Flat(plot.Grown(0.18f)), 7), earth.WithAlpha(0.45f));
        site.Brush.Fill(Ragged(site.Flat(plot), 4), earth);
        foreach (var patch in Scatter(site, plot.Grown(-0.5f), 0.25f))
            site.Brush.Haze(patch, 34, 13, site.Chance.Pick(earth.Deep(0.3f).WithAlpha(0.22f), site.Snowed(earth.Pale(0.5f)).WithAlpha(0.6f)));
        site.Brush.Dots(Scatter(site, plot, 2.5f), 0.9f, 0.45f, earth.Deep(0.5f).WithAlpha(0.4f));
    }

    public static void Lawn(this Site site, Plot plot)
    {
        site.Brush.Fill(Ragged(site.Flat(plot), 6), site.Snowed(site.Palette.Grass.Mix(site.Palette.Slope, 0.2f)));
        site.Tufts(plot, 3);
    }

    public static void Tufts(this Site site, Plot plot, float density)
    {
        var tufts = Scatter(site, plot, site.IsSnowy ? density / 3 : density).Where(root => Noise.At(root.X / 70, root.Y / 40) > -0.1f);
        foreach (var root in tufts)
            site.Brush.Line([root + new Vector2(-2, -2.2f), root, root + new Vector2(0.3f, -3.4f), root + new Vector2(0.8f, 0),
                root + new Vector2(2.8f, -2.2f)], 0.5f, site.Palette.Grass.Deep(0.55f).WithAlpha(0.6f));
    }

    /// <summary>Flagstones in courses, some darker than others.</summary>
    public static void Paving(this Site site, Plot plot)
    {
        var stone = site.Snowed(Color.Rgb(0xD3CBB4), 0.6f);
        site.Brush.Inked(site.Flat(plot), stone, Site.Ink.WithAlpha(0.35f), Site.Line);
        var courses = Site.Spread(plot.South, plot.North, 0.26f).ToArray();
        for (var row = 1; row < courses.Length; row++)
        {
            var (south, north) = (courses[row - 1], courses[row]);
            var joints = Site.Spread(plot.West, plot.East, 0.25f).Where((_, i) => (i + row) % 2 == 0).ToList();
            Vector2[][] lines =
            [
                [site.Point(plot.West, north), site.Point(plot.East, north)],
                .. joints.Select(east => new[] { site.Point(east, south), site.Point(east, north) }),
            ];
            site.Brush.Lines(lines, 0.4f, stone.Deep(0.28f));
            foreach (var west in joints.Where(west => west + 0.5f < plot.East && site.Chance.OneIn(4)))
                site.Brush.Fill(site.Flat(new(west, south, west + 0.5f, north)), Site.Ink.WithAlpha(site.Chance.Range(0.02f, 0.08f)));
        }
    }

    /// <summary>One field within its baulk, with rows of plants as high as the season has them.</summary>
    public static void Field(this Site site, Plot plot, Color? plants = null)
    {
        var isFlooded = site.Style.GrowsRice && site.Season == Season.Spring && plants == null && site.Chance.OneIn(2);
        var crop = site.Chance.Pick<Color>(site.Palette.Crops);
        var soil = site.Snowed(isFlooded ? site.Palette.Water.Pale(0.3f) : crop, site.Chance.Range(0.6f, 0.95f));
        site.Brush.Inked(Ragged(site.Flat(plot), 3), soil, site.Snowed(site.Style.Earth.Deep(0.4f), 0.3f), 0.9f);
        var (inner, height) = (plot.Grown(-0.12f), site.Season is Season.Summer or Season.Autumn ? 4.2f : 2);
        foreach (var north in Site.Spread(inner.South, inner.North, 0.19f))
        {
            var roots = Site.Spread(inner.West, inner.East, site.IsSnowy ? 0.2f : 0.1f).Select(east => Noise.Warp(site.Point(east, north), 3, 1));
            if (plants is { } leaves) site.Brush.Dots(roots.Where((_, i) => i % 2 == 0), 2.8f, 2.2f, site.Snowed(leaves, 0.4f));
            else site.Brush.Lines(roots.Select(root => new[] { root, root + new Vector2(0.7f, -height) }), 0.7f, crop.Deep(0.33f));
        }
    }

    /// <summary>A patchwork of fields.</summary>
    public static void Fields(this Site site, Plot plot)
    {
        if (plot.Width < 3 && plot.Depth < 1.7f)
        {
            site.Field(plot.Grown(-0.06f));
            return;
        }
        var part = site.Chance.Range(0.38f, 0.62f);
        var (east, north) = (plot.West + plot.Width * part, plot.South + plot.Depth * part);
        var isWide = plot.Width > plot.Depth * 1.76f;
        site.Fields(isWide ? plot with { East = east } : plot with { North = north });
        site.Fields(isWide ? plot with { West = east } : plot with { South = north });
    }

    /// <summary>Bodies of water that run into each other, with an inked bank and ripples.</summary>
    public static void Water(this Site site, params Vector2[][] outlines)
    {
        var (brush, water) = (site.Brush, site.Snowed(site.Palette.Water, 0.25f));
        var shores = outlines.Select(outline => (Vector2[])[.. outline, outline[0]]).ToList();
        brush.Lines(shores, 9, site.Snowed(site.Palette.Foot.Deep(0.15f), 0.5f).WithAlpha(0.6f));
        brush.Lines(shores, 1.8f, Site.Ink.WithAlpha(0.7f));
        foreach (var outline in outlines) brush.Fill(outline, water.Deep(0.25f));
        using var builder = new SKPathBuilder();
        foreach (var outline in outlines) builder.AddPoly([.. Clockwise(outline).Select(point => new SKPoint(point.X, point.Y))]);
        using var surface = builder.Detach();
        using var saved = new SKAutoCanvasRestore(brush.Canvas);
        brush.Canvas.ClipPath(surface, antialias: true);
        foreach (var outline in outlines) brush.Fill([.. outline.Select(point => point + new Vector2(2, 4.5f))], water);
        Ripples(site, surface, water);
    }

    /// <summary>The outline of a stream through points of the plan.</summary>
    public static Vector2[] Stream(this Site site, float width, params (float East, float North)[] course)
    {
        var curve = new Contour([.. course.Select(point => site.Point(point.East, point.North))]);
        var spine = curve.Spaced((int)(curve.Length / 12) + 2);
        return Brush.Ribbon(spine, i => width * Diorama.Cell * (1 + 0.45f * Noise.Rough(spine[i].X / 80, spine[i].Y / 80)));
    }

    public static Vector2[] Pool(this Site site, float halfWidth, float halfDepth) => Brush.Trace(48, part =>
        Noise.Warp(site.Point(halfWidth * MathF.Cos(part * MathF.Tau), halfDepth * MathF.Sin(part * MathF.Tau)), 34, 14 * MathF.Sqrt(halfDepth)));

    /// <summary>A country road with its wheel ruts.</summary>
    public static void Track(this Site site, float width, params (float East, float North)[] course)
    {
        var earth = site.Snowed(site.Style.Earth, 0.4f);
        site.Brush.Fill(site.Stream(width * 1.4f, course), earth.WithAlpha(0.5f));
        site.Brush.Fill(site.Stream(width, course), earth);
        site.Brush.Line(site.Stream(width * 0.35f, course), 0.6f, earth.Deep(0.2f));
    }

    static void Ripples(Site site, SKPath surface, Color water)
    {
        var area = surface.Bounds;
        for (var i = 0; i < area.Width * area.Height / 14_000; i++)
        {
            var spot = new Vector2(site.Chance.Range(area.Left, area.Right), site.Chance.Range(area.Top, area.Bottom));
            var tone = site.Chance.Pick(site.Snowed(water.Pale(0.5f)), water.Mix(site.Palette.Summit, 0.4f));
            if (surface.Contains(spot.X, spot.Y)) site.Brush.Haze(spot, 120, 26, tone.WithAlpha(0.5f));
        }
        for (var y = area.Top; y < area.Bottom; y += 7)
            for (var x = area.Left + site.Chance.Range(0, 40); x < area.Right; x += site.Chance.Range(25, 70))
            {
                if (Noise.At(x / 110, y / 30) < -0.2f || !surface.Contains(x, y)) continue;
                var (start, length) = (new Vector2(x, y), site.Chance.Range(10, 26));
                var wave = Brush.Trace(9, part => start + new Vector2((part - 0.5f) * length, 0.9f * MathF.Sin(part * 11)));
                site.Brush.Line(wave, 0.55f, site.Chance.OneIn(2) ? water.Pale(0.55f) : water.Deep(0.22f));
            }
    }

    static IEnumerable<Vector2> Clockwise(Vector2[] outline) =>
        outline.Zip([.. outline[1..], outline[0]], (a, b) => a.X * b.Y - a.Y * b.X).Sum() > 0 ? outline : Enumerable.Reverse(outline);

    static IEnumerable<Vector2> Scatter(Site site, Plot plot, float density) =>
        Enumerable.Range(0, (int)(plot.Width * plot.Depth * density)).Select(_ => site.Somewhere(plot).Point());

    static Vector2[] Ragged(Vector2[] corners, float reach) =>
    [
        .. corners.Zip([.. corners[1..], corners[0]]).SelectMany(edge =>
            Brush.Trace(2 + (int)(Vector2.Distance(edge.First, edge.Second) / 12), part => Vector2.Lerp(edge.First, edge.Second, part)))
            .Select(point => Noise.Warp(point, 36, reach)),
    ];
}
