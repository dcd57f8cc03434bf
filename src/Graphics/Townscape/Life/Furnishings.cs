namespace Fenggu.Graphics.Townscape;

/// <summary>The things that stand about in yards and streets.</summary>
static class Furnishings
{
    public static void Banner(this Site site, Color color, float height = 1.6f) => site.Figure(("banner", color), height, brush =>
    {
        brush.Line([default, new(0, -104)], 2.2f, Palette.Bark);
        brush.Shape("1 -98!, 16 -100, 30 -93, 46 -95!, 38 -86!, 47 -80!, 37 -76!, 43 -68!, 28 -68, 14 -73, 1 -70!", color, 1.2f);
        brush.Oval(new(17, -85), 6, 6, Pigments.Apricot);
        brush.Oval(new(0, -105), 2.6f, 4, Pigments.Gold);
    });

    /// <summary>The flag of those who hold the place.</summary>
    public static void Standard(this Site site, float height) => site.Figure("standard", height, brush =>
    {
        var (cloth, mark) = site.Style.Livery;
        brush.Line([default, new(0, -104)], 2.2f, Palette.Bark);
        brush.Shape("1 -99!, 18 -101, 34 -96, 52 -98!, 46 -88!, 54 -81!, 46 -74!, 53 -66!, 45 -62!, 49 -55!, 32 -55, 16 -59, 1 -57!",
            cloth, 1.2f);
        if (mark != "") brush.Write(mark, new(23, -78), 34f / mark.Length, cloth.Luminance > 0.5f ? Pigments.Ink : Pigments.Silk);
        brush.Oval(new(0, -105), 2.6f, 4, Pigments.Gold);
    });

    /// <summary>幌子: a cloth hung from a pole, with the one word that tells the trade.</summary>
    public static void ShopFlag(this Site site, string word, Color hem, float height) => site.Figure(("flag", word), height, brush =>
    {
        brush.Lines([[default, new(0, -104)], [new(-3, -98), new(30, -100)]], 1.8f, Palette.Bark);
        brush.Shape("4 -97!, 28 -99!, 30 -78, 33 -54!, 25 -60!, 20 -52!, 14 -59!, 7 -52!, 6 -76", hem, 0.8f);
        brush.Fill([new(7, -93), new(26, -94), new(28, -65), new(9, -64)], Pigments.Silk);
        brush.Write(word, new(17.5f, -79), 19, Pigments.Ink);
    });

    public static void Jar(this Site site, float height = 0.3f) => site.Figure("jar", height, brush =>
    {
        brush.Oval(new(16, 0), 44, 10, Site.Shadow);
        brush.Shape("-20 0!, -42 -50, -20 -84!, 20 -84!, 42 -50, 20 0!", Color.Rgb(0x86573A), 5);
        brush.Oval(new(-17, -56), 8, 13, Pigments.Apricot.WithAlpha(0.6f));
        brush.Shape(Contour.Oval(0, -88, 23, 10), site.Snowed(Pigments.Cinnabar), 4);
    });

    public static void Jars(this Site site, int across, int deep = 2)
    {
        for (var i = 0; i < across * deep; i++) site.At(i % across * 0.26f, i / across * 0.18f).Jar(site.Chance.Range(0.26f, 0.33f));
    }

    public static void Lantern(this Site site) => site.Figure("lantern", 0.85f, brush =>
    {
        brush.Line([default, new(0, -100), new(16, -98), new(16, -56)], 2.6f, Palette.Bark);
        brush.Shape(Contour.Oval(16, -78, 9, 12), Pigments.Rouge, 1.5f);
    });

    public static void Haystack(this Site site) => site.Figure("hay", site.Chance.Range(0.55f, 0.75f), brush =>
    {
        brush.Oval(new(18, 0), 56, 10, Site.Shadow);
        brush.Shape("-42 -2!, -46 -44!, 46 -44!, 42 -2!, 0 5", Color.Rgb(0xC29C4E), 2);
        brush.Shape("-54 -38!, -30 -74, 0 -100!, 30 -74, 54 -38!, 0 -31", site.Snowed(Color.Rgb(0xDDBB66)), 2);
        brush.Lines(Site.Spread(-42, 42, 12).Select(x => new Vector2[] { new(x / 4, -84), new(x, -38) }),
            1.2f, Pigments.Ochre.WithAlpha(0.6f));
    });

    /// <summary>Posts and rails from here to another place.</summary>
    public static void Fence(this Site site, float east, float north)
    {
        var posts = Site.Spread(0, 1, 0.36f / new Vector2(east, north).Length())
            .Select(part => site.At(east * part, north * part)).ToList();
        foreach (var (from, to) in posts.Zip(posts.Skip(1)))
            from.Stand(0.02f, 0.02f, 0.7f, () => site.Brush.Lines(
                [
                    [from.Point(), from.Point(up: 0.34f)], [to.Point(), to.Point(up: 0.34f)],
                    [from.Point(up: 0.13f), to.Point(up: 0.13f)], [from.Point(up: 0.26f), to.Point(up: 0.26f)],
                ], 1.1f, Buildings.Timber));
    }

    /// <summary>A fence around a plot, open by a gap in the south.</summary>
    public static void Pen(this Site site, Plot plot, float gap)
    {
        var wing = (plot.Width - gap) / 2;
        site.At(plot.West, plot.North).Fence(plot.Width, 0);
        foreach (var (east, inward) in new[] { (plot.West, wing), (plot.East, -wing) })
        {
            site.At(east, plot.South).Fence(0, plot.Depth);
            site.At(east, plot.South).Fence(inward, 0);
        }
    }

    public static void Well(this Site site)
    {
        site.At(0, 0.03f).Stand(0.3f, 0.2f, 0.2f, () => site.Block(0.32f, 0.24f, 0.14f, Buildings.Stone, top: Pigments.Teal));
        site.Shelter(0.44f, 0.26f, Roofing.Thatch, height: 0.62f);
    }

    /// <summary>Rises from here and drifts east.</summary>
    public static void Smoke(this Site site, float height, Color color) => site.Stand(0.02f, 0.02f, height, () =>
    {
        foreach (var part in Site.Spread(0, 1, 0.07f))
        {
            var puff = site.Point(height * (0.5f * part * part + 0.07f * MathF.Sin(part * 9)), 0, height * part);
            site.Brush.Haze(puff, height * (2 + 8 * part), height * (2.4f + 4 * part), color.WithAlpha(0.6f - 0.45f * part));
        }
    });
}
