namespace Fenggu.Graphics.Townscape;

/// <summary>The animals of street, farm and pasture. They are drawn facing right.</summary>
static class Beasts
{
    static readonly Color[] Coats = [Color.Rgb(0x8E5232), Color.Rgb(0x3E3632), Color.Rgb(0xECE4D2), Color.Rgb(0xB98446)];

    public static void Horse(this Site site, bool ridden = false, float height = 0.55f)
    {
        var coat = site.Chance.Pick<Color>(Coats);
        var grazes = !ridden && site.Chance.OneIn(2);
        site.Figure(("horse", coat, grazes, ridden), height, brush =>
        {
            DrawHorse(brush, coat, grazes);
            if (!ridden) return;
            using (brush.At(new(-2, -38), 0.72f)) Townsfolk.Draw(brush, Errand.Greeting, Pigments.Azurite);
        }, site.Chance.OneIn(2));
    }

    public static void Ox(this Site site) => site.Figure("ox", 0.5f, DrawOx, site.Chance.OneIn(2));

    public static void Camel(this Site site) => site.Figure("camel", 0.72f, brush =>
    {
        var hide = Color.Rgb(0xBB9058);
        brush.Oval(new(8, 0), 50, 5, Site.Shadow);
        brush.Lines(new[] { -34f, -22, 14, 24 }.Select(x => Brush.Bow(new(x * 0.8f, -48), new(x, -24), new(x, 0))), 4.5f, hide.Deep(0.35f));
        brush.Shape("-40 -54, -24 -86, -10 -72, 6 -86, 24 -62, 38 -62, 44 -90, 64 -86!, 53 -78!, 44 -48, 18 -42, -26 -40", hide, 2);
        brush.Shape("-22 -72!, 4 -72!, 6 -44!, -24 -44!", Pigments.Crimson, 2);
    });

    public static void Sheep(this Site site) => site.Figure("sheep", 0.24f, brush =>
    {
        brush.Lines([[new(-26, -30), new(-28, 0)], [new(24, -30), new(26, 0)]], 8, Pigments.Soot);
        brush.Shape("-48 -44, -30 -72, 25 -72, 45 -48, 28 -22, -30 -22", Pigments.Silk, 5);
        brush.Oval(new(52, -52), 15, 11, Pigments.Soot);
    }, site.Chance.OneIn(2));

    /// <summary>Hens in a yard, or ducks on the water.</summary>
    public static void Fowl(this Site site, Plot plot)
    {
        for (var i = 0; i < 5; i++)
            site.Somewhere(plot).Figure("fowl", 0.15f, brush =>
            {
                brush.Shape("-52 -70!, -10 -48, 18 -56, 28 -92, 50 -80, 44 -30, 0 0, -40 -22", Pigments.Silk, 7);
                brush.Oval(new(56, -76), 12, 7, Pigments.Cinnabar);
            }, site.Chance.OneIn(2));
    }

    public static void DrawHorse(Brush brush, Color coat, bool grazes)
    {
        brush.Oval(new(8, 0), 52, 6, Site.Shadow);
        Vector2[][] legs =
        [
            [new(-30, -46), new(-40, -24), new(-38, 0)], [new(-24, -46), new(-27, -22), new(-21, 0)],
            [new(22, -46), new(21, -22), new(18, 0)], [new(27, -46), new(35, -25), new(32, -3)],
        ];
        brush.Lines(legs, 5.5f, coat.Deep(0.4f));
        brush.Stroke(Brush.Bow(new(-40, -64), new(-60, -64), new(-56, -22)), 10, Pigments.Soot);
        var forehand = grazes
            ? "24 -69, 48 -54, 64 -32!, 67 -6!, 58 -5!, 50 -28!, "
            : "16 -70, 32 -92, 47 -102!, 67 -78!, 61 -72!, 46 -80!, ";
        brush.Shape($"-44 -54, -32 -71, -4 -66, {forehand}34 -46, 20 -37, -12 -38, -34 -36", coat, 2.2f);
        brush.Stroke(grazes ? Brush.Bow(new(20, -71), new(50, -64), new(64, -32)) : Brush.Bow(new(46, -104), new(26, -98), new(13, -69)),
            7, Pigments.Soot);
    }

    public static void DrawOx(Brush brush)
    {
        var hide = Color.Rgb(0x7C6248);
        brush.Oval(new(8, 0), 54, 6, Site.Shadow);
        brush.Lines(new[] { -36f, -24, 16, 28 }.Select(x => new Vector2[] { new(x, -34), new(x + x % 3, 0) }), 7, hide.Deep(0.4f));
        brush.Shape("-46 -46, -36 -66, 0 -63, 22 -70, 50 -60!, 68 -38!, 58 -32!, 42 -38, 26 -25, -10 -23, -38 -28", hide, 2.2f);
        brush.Line(Brush.Bow(new(50, -58), new(62, -68), new(50, -76)), 3.5f, Pigments.Silk);
    }
}
