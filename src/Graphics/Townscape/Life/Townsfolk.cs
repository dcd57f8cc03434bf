namespace Fenggu.Graphics.Townscape;

/// <summary>What a tiny figure is about, which gives its dress and what it holds.</summary>
enum Errand { Strolling, Greeting, Carrying, Hoeing, Guarding }

/// <summary>点景人物: the tiny people who give a town its scale.</summary>
static class Townsfolk
{
    const float Tall = 0.43f;

    static readonly Errand[] StreetErrands = [Errand.Strolling, Errand.Strolling, Errand.Greeting, Errand.Carrying];
    static readonly Color Skin = Color.Rgb(0xEBC9A0);

    static readonly Color[] Robes =
        [Pigments.Silk, Pigments.Azurite, Pigments.Celadon, Pigments.Ochre, Pigments.Hemp, Pigments.Rouge, Pigments.Peach, Pigments.Teal];

    public static void Person(this Site site, Color? robe = null) =>
        Place(site, robe is null ? site.Chance.Pick<Errand>(StreetErrands) : Errand.Greeting, robe);

    public static void Peasant(this Site site) => Place(site, Errand.Hoeing, site.Chance.Pick(Pigments.Hemp, Pigments.Azurite));

    public static void Soldier(this Site site) => Place(site, Errand.Guarding, Pigments.Cinnabar);

    public static void KiteFlyer(this Site site)
    {
        site.Person(Pigments.Rouge);
        site.Figure("kite", 2.6f, brush =>
        {
            brush.Line(Brush.Bow(new(0, -10), new(-34, -40), new(-44, -112)), 0.4f, Site.Ink);
            brush.Shape("-44 -124!, -34 -113!, -44 -102!, -54 -113!", Pigments.Rouge, 0.6f);
            brush.Stroke(Brush.Trace(9, part => new Vector2(-44 - 14 * part + 3 * MathF.Sin(part * 9), -102 + 22 * part)),
                1.4f, Pigments.Gamboge);
        });
    }

    public static void Crowd(this Site site, Plot plot, int count)
    {
        for (var i = 0; i < count; i++) site.Somewhere(plot).Person();
    }

    static void Place(Site site, Errand errand, Color? robe)
    {
        var color = robe ?? site.Chance.Pick<Color>(Robes);
        site.Figure((errand, color), Tall, brush => Draw(brush, errand, color), errand != Errand.Guarding && site.Chance.OneIn(2));
    }

    public static void Draw(Brush brush, Errand errand, Color robe)
    {
        var isGentle = errand is Errand.Strolling or Errand.Greeting;
        brush.Oval(new(10, 0), 24, 6, Site.Shadow);
        if (!isGentle) brush.Lines([[new(-4, -34), new(-11, -2)], [new(5, -34), new(11, -2)]], 8, Pigments.Soot);
        var dress = isGentle
            ? "-7 -76, 8 -75, 12 -45, 18 -1!, -19 -1!, -13 -45"
            : "-8 -76, 9 -75, 12 -50, 16 -26!, -16 -26!, -13 -52";
        brush.Shape(dress, robe);
        brush.Line([new(-11, -46), new(11, -46)], 4.5f, robe.Deep(0.7f));
        brush.Shape(errand == Errand.Greeting ? "-4 -72, 25 -62!, 18 -38, 2 -48" : "-4 -72, 8 -66, 15 -44!, -3 -40", robe.Pale(0.15f));
        brush.Oval(new(0, -87), 10.5f, 11, Pigments.BlackHair);
        brush.Oval(new(3.5f, -83), 8, 8.5f, Skin);
        brush.Oval(new(-2, -100), 5.5f, 6, errand == Errand.Guarding ? Pigments.Cinnabar : Pigments.BlackHair);
        switch (errand)
        {
            case Errand.Carrying:
                brush.Lines([[new(-38, -30), new(-38, -70), new(38, -76), new(38, -34)]], 3, Palette.Bark);
                foreach (var basket in new Vector2[] { new(-38, -26), new(38, -30) })
                    brush.Shape(Contour.Oval(basket.X, basket.Y, 13, 10), Pigments.Rattan);
                break;
            case Errand.Hoeing:
                brush.Line([new(-6, -66), new(50, -8), new(40, 0)], 3.5f, Palette.Bark);
                brush.Shape("-22 -87!, 1 -106!, 24 -87!", Palette.Thatch.Pale(0.3f));
                break;
            case Errand.Guarding:
                brush.Box(-11, -70, 20, 26, Pigments.DarkIron);
                brush.Lines([[new(20, 0), new(20, -140)], [new(20, -122), new(32, -124)]], 3.2f, Pigments.Soot);
                break;
        }
    }
}
