namespace Fenggu.Graphics.Townscape;

/// <summary>Carts and boats.</summary>
static class Conveyances
{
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
        using (brush.At(new(-66, -14), sails ? 0.36f : 0.62f)) Townsfolk.Draw(brush, Errand.Hoeing, Pigments.Azurite);
        brush.Shape("-38 -12!, -34 -40, -18 -46, 26 -46, 40 -38, 44 -12!", site.Snowed(Pigments.Rattan), 2);
        brush.Lines(Site.Spread(-22, 28, 12).Select(x => Brush.Bow(new(x, -45), new(x + 7, -34), new(x + 6, -14))), 1.3f, Palette.Bark);
        brush.Shape("-112 -32!, -60 -17, 55 -16, 115 -30!, 66 0, -68 0", Buildings.Timber.Pale(0.1f), 2);
        brush.Line(Brush.Bow(new(-92, -17), new(0, 2), new(94, -16)), 1.2f, Site.Ink);
    }, site.Chance.OneIn(2));

    static void DrawCart(Brush brush, bool isCarriage)
    {
        using (brush.At(new(62, 0)))
            if (isCarriage) Beasts.DrawHorse(brush, Pigments.Leather, grazes: false);
            else Beasts.DrawOx(brush);
        brush.Oval(new(-36, 0), 50, 7, Site.Shadow);
        brush.Line([new(-70, -36), new(10, -40), new(82, -58)], 4, Palette.Bark);
        if (isCarriage)
        {
            using (brush.At(new(-34, -28), 0.7f)) Townsfolk.Draw(brush, Errand.Greeting, Pigments.Purple);
            brush.Line([new(-52, -50), new(-52, -120)], 3, Palette.Bark);
            brush.Shape("-96 -110!, -52 -130, -8 -110!", Pigments.Teal);
        }
        brush.Shape(isCarriage ? "-78 -36!, -80 -64!, -12 -60!, -12 -36!" : "-86 -36!, -84 -84, -48 -98, -8 -90!, -12 -36!",
            isCarriage ? Pigments.Crimson : Pigments.Rattan);
        var rim = Brush.Trace(17, part => new Vector2(-46, -28) + Silhouettes.Around(part, 27, 27));
        brush.Lines(rim.Select(point => new[] { new Vector2(-46, -28), point }), 1.8f, Pigments.Soot);
        brush.Line(rim, 4.5f, Pigments.Soot);
    }

    static void DrawSail(Brush brush)
    {
        brush.Shape("-24 -150!, 44 -160!, 56 -105, 50 -52!, -26 -52!, -18 -100", Color.Rgb(0xE6D3A8), 1.6f);
        brush.Lines(Site.Spread(-136, -66, 14).Select(y => Brush.Bow(new(-20, y), new(16, y + 2), new(52, y - 5))), 1.2f, Pigments.Ochre);
        brush.Lines([[new(8, -20), new(8, -168)]], 2.4f, Palette.Bark);
        brush.Lines([[new(-100, -28), new(8, -164), new(104, -27)]], 0.6f, Site.Ink);
    }
}
