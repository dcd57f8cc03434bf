namespace Fenggu.Graphics.Townscape;

/// <summary>Rivers, moats, canals and ponds.</summary>
static class Waters
{
    /// <summary>Bodies of water that run into each other, with an inked bank and ripples.</summary>
    public static void Water(this Site site, params Vector2[][] outlines) => site.Water(outlines, banks: outlines);

    /// <summary>The same where the banks are not the outlines: a water with islands is one outline with several banks.</summary>
    public static void Water(this Site site, Vector2[][] outlines, Vector2[][] banks)
    {
        var brush = site.Brush;
        var water = site.Snowed(site.Palette.Water.Mix(Pigments.Jade, 0.3f), 0.2f);
        var shores = banks.Select(outline => (Vector2[])[.. outline, outline[0]]).ToList();
        brush.Lines(shores, 9, site.Snowed(site.Palette.Foot.Deep(0.15f), 0.5f).WithAlpha(0.6f));
        brush.Lines(shores, 1.8f, Site.Ink.WithAlpha(0.7f));
        foreach (var outline in outlines) brush.Fill(outline, water.Deep(0.25f));
        var surface = site.Diorama.KeepFree(outlines);
        using var saved = new SKAutoCanvasRestore(brush.Canvas);
        brush.Canvas.ClipPath(surface, antialias: true);
        foreach (var outline in outlines) brush.Fill([.. outline.Select(point => point + new Vector2(2, 4.5f))], water);
        Ripples(site, surface, water);
    }

    /// <summary>A fall that comes down the rock behind and lands here in spray.</summary>
    public static void Waterfall(this Site site, float height) => site.Stand(0.5f, 0.02f, height, () =>
    {
        Vector2[] Thread(float aside) =>
            Brush.Trace(12, part => site.Point(aside * (0.35f + part) + 0.16f * MathF.Sin(part * 5), 0, height * (1 - part * part)));
        site.Brush.Inked([.. Thread(-0.2f), .. Thread(0.2f).Reverse()], site.Palette.Water.Pale(0.8f), Site.Ink.WithAlpha(0.5f), Site.Line);
        site.Brush.Strokes(Site.Spread(-0.13f, 0.13f, 0.08f).Select(Thread), 0.9f, site.Palette.Water.Deep(0.1f));
        site.Brush.Haze(site.Point(-0.1f), 44, 18, Palette.Snow);
    });

    /// <summary>The outline of a stream through points of the plan.</summary>
    public static Vector2[] Stream(this Site site, float width, params (float East, float North)[] course)
    {
        var curve = new Contour([.. course.Select(point => site.Point(point.East, point.North))]);
        var spine = curve.Spaced((int)(curve.Length / 12) + 2);
        float Taper(int i) => MathF.Sqrt(Math.Min(1, 0.05f + Math.Min(i, spine.Length - 1 - i) / 4f));
        return Brush.Ribbon(spine, i => width * Diorama.Cell * Taper(i) * (1 + 0.45f * Noise.Rough(spine[i].X / 80, spine[i].Y / 80)));
    }

    public static Vector2[] Pool(this Site site, float halfWidth, float halfDepth) => Brush.Trace(48, part =>
        Noise.Warp(site.Point(new Vector3(Silhouettes.Around(part, halfWidth, halfDepth), 0)), 34, 14 * MathF.Sqrt(halfDepth)));

    public static void Lotus(this Site site, Plot plot)
    {
        var pads = Enumerable.Range(0, (int)(plot.Width * plot.Depth * 14)).Select(_ => site.Somewhere(plot).Point()).ToList();
        if (site.IsSnowy) return;
        site.Brush.Dots(pads, 3.6f, 2, site.Palette.Slope.Deep(0.15f));
        if (site.Season == Season.Summer)
            site.Brush.Dots(pads.Take(pads.Count / 3).Select(pad => pad - Vector2.UnitY * 2), 1.6f, 2, Pigments.Peach);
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
                var start = new Vector2(x, y);
                var length = site.Chance.Range(10, 26);
                var wave = Brush.Trace(9, part => start + new Vector2((part - 0.5f) * length, 0.9f * MathF.Sin(part * 11)));
                site.Brush.Line(wave, 0.55f, site.Chance.OneIn(2) ? water.Pale(0.55f) : water.Deep(0.22f));
            }
    }
}
