namespace Fenggu.Graphics.Townscape;

/// <summary>The tools by which a trade is known.</summary>
static class Implements
{
    static readonly Color Fire = Color.Rgb(0xF08A2C), Flame = Color.Rgb(0xFFD766);

    public static void Target(this Site site) => site.Figure("target", 0.8f, brush =>
    {
        brush.Lines([[new(-24, 0), new(0, -80), new(24, 0)]], 4, Palette.Bark);
        foreach (var (radius, color) in new[] { (32, Pigments.Apricot), (22, Pigments.Silk), (10, Pigments.Cinnabar) })
            brush.Shape(Contour.Oval(0, -66, radius, radius), color, 1.8f);
        brush.Lines([[new(4, -62), new(-22, -48)], [new(12, -78), new(-14, -68)]], 1.8f, Pigments.Soot);
    });

    public static void WeaponRack(this Site site) => site.Figure("rack", 0.85f, brush =>
    {
        foreach (var x in Site.Spread(-36, 36, 18))
        {
            brush.Line([new(x, 0), new(x, -84)], 2.4f, Palette.Bark);
            brush.Shape(new Contour([new(x - 4, -84), new(x, -106), new(x + 4, -84)], [true, true, true]), Pigments.Silver, 1.2f);
            brush.Oval(new(x, -79), 4, 4, Pigments.Cinnabar);
        }
        brush.Lines([[new(-48, 0), new(-48, -56), new(48, -56), new(48, 0)], [new(-48, -16), new(48, -16)]], 4.5f, Pigments.Crimson);
    });

    /// <summary>建鼓: a drum on a post.</summary>
    public static void WarDrum(this Site site) => site.Figure("drum", 0.95f, brush =>
    {
        brush.Lines([[default, new(0, -104)], [new(-18, 0), new(18, 0)]], 5, Pigments.Lacquer);
        brush.Shape("-24 -72!, 0 -79, 24 -72!, 24 -40!, 0 -33, -24 -40!", Pigments.Cinnabar, 1.6f);
        brush.Shape(Contour.Oval(23, -56, 8, 17), Pigments.Silk, 1.6f);
        brush.Shape("-20 -94!, 0 -106, 20 -94!", Pigments.Gamboge, 1.4f);
    });

    public static void Tent(this Site site) => site.Figure("tent", 0.95f, brush =>
    {
        brush.Oval(new(22, 0), 78, 13, Site.Shadow);
        brush.Shape("-62 -4!, -60 -46!, 60 -46!, 62 -4!, 0 7", Pigments.Silk.Deep(0.1f), 1.5f);
        brush.Shape("-66 -44!, -34 -74, 0 -90!, 34 -74, 66 -44!, 0 -37", Pigments.Silk, 1.5f);
        brush.Line(Brush.Bow(new(-63, -42), new(0, -28), new(63, -42)), 5, Pigments.Crimson);
        brush.Shape("-18 6!, -4 -32!, 10 6!", Buildings.Indoors, 1.5f);
    });

    /// <summary>鼎: a bronze cauldron.</summary>
    public static void Cauldron(this Site site, float height = 0.5f) => site.Figure("cauldron", height, brush =>
    {
        var bronze = Color.Rgb(0x55786A);
        brush.Lines([[new(-26, -40), new(-32, 0)], [new(26, -40), new(32, 0)], [new(0, -40), new(0, 4)]], 9, bronze.Deep(0.4f));
        foreach (var x in new[] { -30f, 30 })
            brush.Line([new(x - 7, -76), new(x - 7, -98), new(x + 7, -98), new(x + 7, -76)], 5, bronze.Deep(0.4f));
        brush.Shape("-44 -80!, 44 -80!, 36 -42, 0 -30, -36 -42", bronze);
        brush.Line([new(-38, -66), new(38, -66)], 5, Pigments.Gold);
    });

    public static void Kiln(this Site site, float height)
    {
        site.Figure("kiln", height, brush =>
        {
            var clay = Color.Rgb(0xB5805A);
            brush.Oval(new(22, 0), 70, 12, Site.Shadow);
            brush.Shape("-56 -2!, -46 -46, -13 -74!, -10 -100!, 10 -100!, 13 -74!, 46 -46, 56 -2!, 0 6", clay, 1.1f);
            brush.Fill(((Contour)"4 -100!, 10 -100!, 13 -74!, 46 -46, 56 -2!, 30 4!, 26 -42, 6 -72")
                .Trace(closed: true), Site.Shadow.WithAlpha(0.25f));
            foreach (var (y, half) in new[] { (-14f, 54f), (-26, 52), (-38, 49), (-50, 42), (-62, 29), (-74, 13), (-86, 11) })
                brush.Line(Brush.Bow(new(-half, y), new(0, y + 10), new(half, y)), 0.7f, clay.Deep(0.5f));
            brush.Shape("-22 5!, -20 -20, -6 -31, 8 -20, 10 6!", Buildings.Indoors, 1.5f);
            brush.Haze(new(-6, -4), 34, 24, Fire.WithAlpha(0.7f));
            brush.Fill(((Contour)"-16 4!, -14 -14!, -9 -7!, -5 -23!, 0 -8!, 4 -13!, 5 4!").Trace(closed: true), Flame);
        });
        site.Up(height).Smoke(2.2f, Color.Rgb(0x6C6A6A));
    }

    /// <summary>An open hearth of brick with its fire.</summary>
    public static void Forge(this Site site) => site.Stand(0.7f, 0.3f, 0.7f, () =>
    {
        site.Block(0.7f, 0.3f, 0.22f, Pigments.Ochre, top: Pigments.Soot);
        site.Brush.Haze(site.Point(0, 0.15f, 0.3f), 30, 18, Fire.WithAlpha(0.8f));
        var flames = Site.Spread(-0.18f, 0.18f, 0.09f).Select(east => site.Point(east, 0.12f, 0.22f));
        site.Brush.Strokes(flames.Select(root => Brush.Bow(root, root + new Vector2(-2, -5), root + new Vector2(1, -11))), 4, Flame);
    });

    public static void Anvil(this Site site) => site.Figure("anvil", 0.32f, brush =>
    {
        brush.Shape("-30 0!, -26 -44!, 26 -44!, 30 0!", Buildings.Timber, 4);
        brush.Shape("-20 -44!, -16 -62!, -56 -82!, 38 -82!, 18 -62!, 22 -44!", Pigments.DarkIron, 4);
        brush.Line([new(-16, -88), new(26, -88)], 9, Fire);
    });

    public static void Logs(this Site site) => site.Stand(0.8f, 0.5f, 0.4f, () =>
    {
        for (var layer = 0; layer < 3; layer++)
            for (var log = 0; log < 4 - layer; log++)
            {
                var end = site.At(-0.27f + 0.17f * log + 0.085f * layer, 0, 0.08f + 0.14f * layer);
                site.Brush.Line([end.Point(), end.Point(0, 0.5f)], 7.2f, Site.Ink);
                site.Brush.Line([end.Point(), end.Point(0, 0.5f)], 6, site.Snowed(Buildings.Timber, layer * 0.4f));
                site.Brush.Oval(end.Point(), 2.9f, 2.9f, Pigments.Apricot);
            }
    });

    public static void WaterWheel(this Site site) => site.Figure("wheel", 1.9f, brush =>
    {
        Vector2[] Ring(float radius, Vector2 hub) =>
            Brush.Trace(17, part => hub + Silhouettes.Around(part, radius, radius));
        Vector2 near = new(0, -46), far = new(5, -53);
        foreach (var (hub, color) in new[] { (far, Palette.Bark), (near, Buildings.Timber) })
        {
            brush.Lines([Ring(46, hub), Ring(34, hub)], 1.8f, color);
            brush.Lines(Ring(50, hub).Select(tip => new[] { hub, tip }), 1, color);
        }
        brush.Lines(Ring(47, near).Zip(Ring(47, far), (a, b) => new[] { a, b }), 4, Pigments.Rattan);
        brush.Lines([[new(-18, 4), near, new(18, 4)]], 3, Palette.Bark);
        brush.Dots(Site.Spread(-30, 30, 7).Select(x => new Vector2(x, 2 + 2 * MathF.Sin(x))), 4, 1.5f, Palette.Snow);
    });

    /// <summary>浑天仪: the rings of the heavens, in bronze.</summary>
    public static void Armillary(this Site site, float height) => site.Figure("armillary", height, brush =>
    {
        foreach (var side in new[] { -1, 1 })
            brush.Line(Brush.Bow(new(side * 34, 0), new(side * 14, -24), new(side * 38, -58)), 5, Pigments.Teal);
        brush.Lines([[new(-38, 0), new(38, 0)], [default, new(0, -22)]], 5, Pigments.Teal);
        foreach (var (squash, tilt) in new[] { (1, 0), (0.4f, 2.2f), (0.32f, 0.6f), (0.24f, 0) })
        {
            using var turned = brush.At(new(0, -60), 1, tilt);
            var ring = Brush.Trace(33, part => Silhouettes.Around(part, 39, 39 * squash));
            brush.Line(ring, 4.4f, Site.Ink);
            brush.Line(ring, 2.8f, Pigments.Gold.Pale(0.15f));
        }
        brush.Line([new(-28, -22), new(30, -102)], 2, Pigments.Lacquer);
        brush.Shape(Contour.Oval(0, -60, 7, 7), Pigments.Gold, 1);
    });

    /// <summary>Round trays of herbs set out to dry.</summary>
    public static void DryingRack(this Site site) => site.Figure("trays", 0.75f, brush =>
    {
        brush.Lines([[new(-50, 0), new(-44, -100)], [new(50, 0), new(44, -100)]], 4, Palette.Bark);
        Color[] herbs = [Pigments.Olive, Pigments.Cinnabar, Pigments.Gamboge, Pigments.Malachite];
        for (var tray = 0; tray < 6; tray++)
        {
            var centre = new Vector2(tray % 2 * 46 - 23, -26 - tray / 2 * 30);
            brush.Shape(Contour.Oval(centre.X, centre.Y, 23, 11), Pigments.Apricot, 1.8f);
            brush.Oval(centre, 16, 6.5f, herbs[tray % herbs.Length]);
        }
    });
}
