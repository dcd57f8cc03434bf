namespace Fenggu.Graphics.Townscape;

/// <summary>What lies flat: earth, grass, paving and roads.</summary>
static class Grounds
{
    /// <summary>Trodden earth with a soft, uneven edge.</summary>
    public static void Earth(this Site site, Plot plot, Color? color = null)
    {
        var earth = site.Snowed(color ?? site.Style.Earth, 0.55f);
        site.Brush.Fill(Ragged(site.Flat(plot.Grown(0.18f)), 7), earth.WithAlpha(0.45f));
        site.Brush.Fill(Ragged(site.Flat(plot), 4), earth);
        foreach (var patch in Scatter(site, plot.Grown(-0.5f), 0.25f))
            site.Brush.Haze(patch, 34, 13,
                site.Chance.Pick(earth.Deep(0.3f).WithAlpha(0.22f), site.Snowed(earth.Pale(0.5f)).WithAlpha(0.6f)));
        foreach (var scuff in Scatter(site, plot.Grown(-0.2f), 2.2f))
        {
            var length = site.Chance.Pick(1, 1, 1.5f, 6, 11);
            site.Brush.Oval(scuff, length, length > 2 ? 0.35f : 0.6f, earth.Deep(0.5f).WithAlpha(length > 2 ? 0.22f : 0.45f));
        }
    }

    public static void Lawn(this Site site, Plot plot)
    {
        site.Brush.Fill(Ragged(site.Flat(plot), 6),
            site.Snowed(site.Palette.Grass.Mix(site.Style.Earth, site.Style.Barrenness * 0.5f).Deep(0.05f)));
        site.Tufts(plot, 3);
    }

    public static void Tufts(this Site site, Plot plot, float density)
    {
        var tufts = Scatter(site, plot, density).Where(root => Noise.At(root.X / 70, root.Y / 40) > (site.IsSnowy ? 0.4f : -0.1f));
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
            var south = courses[row - 1];
            var north = courses[row];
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

    /// <summary>A round floor, beaten or strewn.</summary>
    public static void Round(this Site site, float radius, Color color)
    {
        Vector2 On(float turn, float part) =>
            Noise.Warp(site.Point() + Diorama.Cell * radius * part * Silhouettes.Around(turn, 1, 0.62f), 24, 5);
        foreach (var part in new[] { 1, 0.9f })
            site.Brush.Fill(Brush.Trace(41, turn => On(turn, part)), site.Snowed(color, 0.7f).WithAlpha(0.55f));
        var sweeps = Site.Spread(0.3f, 1, 0.02f).Select(part => (Part: part, Start: site.Chance.Range(0, 1)))
            .Select(sweep => Brush.Trace(7, along => On(sweep.Start + along * 0.14f, sweep.Part)));
        site.Brush.Strokes(sweeps, 0.8f, color.Deep(0.35f).WithAlpha(0.5f));
    }

    /// <summary>A country road with its wheel ruts.</summary>
    public static void Track(this Site site, float width, params (float East, float North)[] course)
    {
        var earth = site.Snowed(site.Style.Earth, 0.4f);
        site.Brush.Fill(Array.ConvertAll(site.Stream(width * 1.4f, course), point => Noise.Warp(point, 20, 6)), earth.WithAlpha(0.5f));
        site.Brush.Fill(site.Stream(width, course), earth);
        site.Diorama.KeepFree(site.Stream(width * 1.3f, course));
        site.Brush.Strokes(site.Stream(width * 0.35f, course).Chunk(7).Where(rut => rut.Length > 2), 1, earth.Deep(0.25f));
    }

    static IEnumerable<Vector2> Scatter(Site site, Plot plot, float density) =>
        Enumerable.Range(0, (int)(plot.Width * plot.Depth * density)).Select(_ => site.Somewhere(plot).Point());

    public static Vector2[] Ragged(Vector2[] corners, float reach) =>
    [
        .. corners.Zip([.. corners[1..], corners[0]]).SelectMany(edge =>
            Brush.Trace(2 + (int)(Vector2.Distance(edge.First, edge.Second) / 12), part => Vector2.Lerp(edge.First, edge.Second, part)))
            .Select(point => Noise.Warp(point, 36, reach)),
    ];
}
