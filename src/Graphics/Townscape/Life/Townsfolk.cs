namespace Fenggu.Graphics;

/// <summary>点景人物: the tiny people, beasts, carts and boats that give a town its scale.</summary>
static class Townsfolk
{
    const float Tall = 0.43f;

    enum Errand { Strolling, Greeting, Carrying, Hoeing, Guarding }

    static readonly Color Skin = Color.Rgb(0xEBC9A0);

    static readonly Color[] Robes =
        [Pigments.Silk, Pigments.Azurite, Pigments.Celadon, Pigments.Ochre, Pigments.Hemp, Pigments.Rouge, Pigments.Peach, Pigments.Teal];

    static readonly Color[] Coats = [Color.Rgb(0x8E5232), Color.Rgb(0x3E3632), Color.Rgb(0xECE4D2), Color.Rgb(0xB98446)];

    public static void Person(this Site site, Color? robe = null) =>
        Place(site, robe is null ? site.Chance.Pick(Errand.Strolling, Errand.Strolling, Errand.Greeting, Errand.Carrying) : Errand.Greeting, robe);

    public static void Peasant(this Site site) => Place(site, Errand.Hoeing, site.Chance.Pick(Pigments.Hemp, Pigments.Azurite));

    public static void Soldier(this Site site) => Place(site, Errand.Guarding, Pigments.Cinnabar);

    public static void Crowd(this Site site, Plot plot, int count)
    {
        for (var i = 0; i < count; i++) site.Somewhere(plot).Person();
    }

    public static void Horse(this Site site, bool ridden = false)
    {
        var (coat, grazes) = (site.Chance.Pick<Color>(Coats), !ridden && site.Chance.OneIn(2));
        site.Figure(("horse", coat, grazes, ridden), 0.55f, brush =>
        {
            DrawHorse(brush, coat, grazes);
            if (!ridden) return;
            using (brush.At(new(-2, -38), 0.72f)) DrawPerson(brush, Errand.Greeting, Pigments.Azurite);
        }, site.Chance.OneIn(2));
    }

    public static void Ox(this Site site) => site.Figure("ox", 0.5f, DrawOx, site.Chance.OneIn(2));

    public static void Sheep(this Site site) => site.Figure("sheep", 0.24f, brush =>
    {
        brush.Lines([[new(-26, -30), new(-28, 0)], [new(24, -30), new(26, 0)]], 8, Pigments.Soot);
        Shape(brush, "-48 -44, -30 -72, 25 -72, 45 -48, 28 -22, -30 -22", Pigments.Silk, 5);
        brush.Oval(new(52, -52), 15, 11, Pigments.Soot);
    }, site.Chance.OneIn(2));

    /// <summary>A covered ox cart or an official's carriage with its parasol.</summary>
    public static void Cart(this Site site)
    {
        var isCarriage = site.Chance.OneIn(2);
        site.Figure(("cart", isCarriage), 0.52f, brush => DrawCart(brush, isCarriage), site.Chance.OneIn(2));
    }

    public static void Boat(this Site site, bool sails = false) => site.Figure(("boat", sails), sails ? 1.15f : 0.62f, brush =>
    {
        brush.Oval(new(4, 2), 105, 9, Site.Shadow);
        if (sails) DrawSail(brush);
        using (brush.At(new(-66, -14), sails ? 0.36f : 0.62f)) DrawPerson(brush, Errand.Hoeing, Pigments.Azurite);
        Shape(brush, "-38 -12!, -34 -40, -18 -46, 26 -46, 40 -38, 44 -12!", site.Snowed(Pigments.Rattan), 2);
        brush.Lines(Site.Spread(-22, 28, 12).Select(x => Brush.Bow(new(x, -45), new(x + 7, -34), new(x + 6, -14))), 1.3f, Palette.Bark);
        Shape(brush, "-112 -32!, -60 -17, 55 -16, 115 -30!, 66 0, -68 0", Buildings.Timber.Pale(0.1f), 2);
        brush.Line(Brush.Bow(new(-92, -17), new(0, 2), new(94, -16)), 1.2f, Site.Ink);
    }, site.Chance.OneIn(2));

    /// <summary>Fills and outlines a smooth shape.</summary>
    public static void Shape(Brush brush, Contour outline, Color color, float line = 3) => brush.Inked(outline.Trace(closed: true), color, Site.Ink, line);

    static void Place(Site site, Errand errand, Color? robe)
    {
        var color = robe ?? site.Chance.Pick<Color>(Robes);
        site.Figure((errand, color), Tall, brush => DrawPerson(brush, errand, color), errand != Errand.Guarding && site.Chance.OneIn(2));
    }

    static void DrawPerson(Brush brush, Errand errand, Color robe)
    {
        var isGentle = errand is Errand.Strolling or Errand.Greeting;
        brush.Oval(new(10, 0), 24, 6, Site.Shadow);
        if (!isGentle) brush.Lines([[new(-4, -34), new(-11, -2)], [new(5, -34), new(11, -2)]], 8, Pigments.Soot);
        Shape(brush, isGentle ? "-7 -76, 8 -75, 12 -45, 18 -1!, -19 -1!, -13 -45" : "-8 -76, 9 -75, 12 -50, 16 -26!, -16 -26!, -13 -52", robe);
        brush.Line([new(-11, -46), new(11, -46)], 4.5f, robe.Deep(0.7f));
        Shape(brush, errand == Errand.Greeting ? "-4 -72, 25 -62!, 18 -38, 2 -48" : "-4 -72, 8 -66, 15 -44!, -3 -40", robe.Pale(0.15f));
        brush.Oval(new(0, -87), 10.5f, 11, Pigments.BlackHair);
        brush.Oval(new(3.5f, -83), 8, 8.5f, Skin);
        brush.Oval(new(-2, -100), 5.5f, 6, errand == Errand.Guarding ? Pigments.Cinnabar : Pigments.BlackHair);
        switch (errand)
        {
            case Errand.Carrying:
                brush.Lines([[new(-38, -30), new(-38, -70), new(38, -76), new(38, -34)]], 3, Palette.Bark);
                foreach (var basket in new Vector2[] { new(-38, -26), new(38, -30) })
                    Shape(brush, Contour.Oval(basket.X, basket.Y, 13, 10), Pigments.Rattan);
                break;
            case Errand.Hoeing:
                brush.Line([new(-6, -66), new(50, -8), new(40, 0)], 3.5f, Palette.Bark);
                Shape(brush, "-22 -87!, 1 -106!, 24 -87!", Palette.Thatch.Pale(0.3f));
                break;
            case Errand.Guarding:
                brush.Box(-11, -70, 20, 26, Pigments.DarkIron);
                brush.Lines([[new(20, 0), new(20, -140)], [new(20, -122), new(32, -124)]], 3.2f, Pigments.Soot);
                break;
        }
    }

    static void DrawHorse(Brush brush, Color coat, bool grazes)
    {
        brush.Oval(new(8, 0), 52, 6, Site.Shadow);
        Vector2[][] legs =
        [
            [new(-30, -46), new(-40, -24), new(-38, 0)], [new(-24, -46), new(-27, -22), new(-21, 0)],
            [new(22, -46), new(21, -22), new(18, 0)], [new(27, -46), new(35, -25), new(32, -3)],
        ];
        brush.Lines(legs, 5.5f, coat.Deep(0.4f));
        brush.Stroke(Brush.Bow(new(-40, -64), new(-60, -64), new(-56, -22)), 10, Pigments.Soot);
        var forehand = grazes ? "24 -69, 48 -54, 64 -32!, 67 -6!, 58 -5!, 50 -28!, " : "16 -70, 32 -92, 47 -102!, 67 -78!, 61 -72!, 46 -80!, ";
        Shape(brush, $"-44 -54, -32 -71, -4 -66, {forehand}34 -46, 20 -37, -12 -38, -34 -36", coat, 2.2f);
        brush.Stroke(grazes ? Brush.Bow(new(20, -71), new(50, -64), new(64, -32)) : Brush.Bow(new(46, -104), new(26, -98), new(13, -69)), 7, Pigments.Soot);
    }

    static void DrawOx(Brush brush)
    {
        var hide = Color.Rgb(0x7C6248);
        brush.Oval(new(8, 0), 54, 6, Site.Shadow);
        brush.Lines(new[] { -36f, -24, 16, 28 }.Select(x => new Vector2[] { new(x, -34), new(x + x % 3, 0) }), 7, hide.Deep(0.4f));
        Shape(brush, "-46 -46, -36 -66, 0 -63, 22 -70, 50 -60!, 68 -38!, 58 -32!, 42 -38, 26 -25, -10 -23, -38 -28", hide, 2.2f);
        brush.Line(Brush.Bow(new(50, -58), new(62, -68), new(50, -76)), 3.5f, Pigments.Silk);
    }

    static void DrawCart(Brush brush, bool isCarriage)
    {
        using (brush.At(new(62, 0)))
            if (isCarriage) DrawHorse(brush, Coats[0], grazes: false);
            else DrawOx(brush);
        brush.Oval(new(-36, 0), 50, 7, Site.Shadow);
        brush.Line([new(-70, -36), new(10, -40), new(82, -58)], 4, Palette.Bark);
        if (isCarriage)
        {
            using (brush.At(new(-34, -28), 0.7f)) DrawPerson(brush, Errand.Greeting, Pigments.Purple);
            brush.Line([new(-52, -50), new(-52, -120)], 3, Palette.Bark);
            Shape(brush, "-96 -110!, -52 -130, -8 -110!", Pigments.Teal);
        }
        Shape(brush, isCarriage ? "-78 -36!, -80 -64!, -12 -60!, -12 -36!" : "-86 -36!, -84 -84, -48 -98, -8 -90!, -12 -36!",
            isCarriage ? Pigments.Crimson : Pigments.Rattan);
        var rim = Brush.Trace(17, part => new Vector2(-46, -28) + 27 * new Vector2(MathF.Cos(part * MathF.Tau), MathF.Sin(part * MathF.Tau)));
        brush.Lines(rim.Select(point => new[] { new Vector2(-46, -28), point }), 1.8f, Pigments.Soot);
        brush.Line(rim, 4.5f, Pigments.Soot);
    }

    static void DrawSail(Brush brush)
    {
        Shape(brush, "-24 -150!, 44 -160!, 56 -105, 50 -52!, -26 -52!, -18 -100", Color.Rgb(0xE6D3A8), 1.6f);
        brush.Lines(Site.Spread(-136, -66, 14).Select(y => Brush.Bow(new(-20, y), new(16, y + 2), new(52, y - 5))), 1.2f, Pigments.Ochre);
        brush.Lines([[new(8, -20), new(8, -168)]], 2.4f, Palette.Bark);
        brush.Lines([[new(-100, -28), new(8, -164), new(104, -27)]], 0.6f, Site.Ink);
    }
}
