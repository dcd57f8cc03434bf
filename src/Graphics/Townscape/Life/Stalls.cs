namespace Fenggu.Graphics.Townscape;

/// <summary>What is sold in the open, and the shade it is sold under.</summary>
static class Stalls
{
    static readonly Color[] Cloths =
        [Pigments.Silk, Pigments.Cinnabar.Pale(0.25f), Pigments.Rattan, Pigments.Celadon, Pigments.Azurite.Pale(0.25f), Pigments.Apricot];

    /// <summary>A table with what is laid out on it.</summary>
    public static void Table(this Site site, float width = 0.6f, Color? wares = null) => site.Stand(width, 0.24f, 0.3f, () =>
    {
        site.Block(width, 0.24f, 0.15f, Buildings.Timber.Pale(0.15f));
        foreach (var east in Site.Spread(-width / 2 + 0.12f, width / 2 - 0.12f, 0.19f))
        {
            var heap = site.Point(east, 0.11f, 0.18f);
            var color = wares ?? site.Chance.Pick(Pigments.Rouge, Pigments.Gamboge, Pigments.Jade, Pigments.Azurite);
            site.Brush.Oval(heap + new Vector2(0.3f, 0.6f), 3.4f, 2.6f, color.Deep(0.6f));
            site.Brush.Oval(heap, 2.9f, 2.2f, color);
        }
    });

    /// <summary>A counter and its seller under an awning.</summary>
    public static void Stall(this Site site, float width = 1)
    {
        site.At(0, 0.3f).Person(Pigments.Hemp);
        site.Table(width * 0.85f);
        site.Awning(width);
    }

    public static void Awning(this Site site, float width)
    {
        var cloth = site.Snowed(site.Chance.Pick<Color>(Cloths), 0.35f);
        var hem = site.Chance.Pick(Pigments.Silk.WithAlpha(0.45f), Site.Shadow.WithAlpha(0.08f));
        site.CastShadow(width, 0.5f, 0.4f);
        site.Stand(width, 0.55f, 1, () =>
        {
            Vector2 On(float east, float part) => site.Point(east, part * 0.55f, 0.66f + 0.14f * part * part);
            Vector2[] Seam(float east) => [On(east, 0) + new Vector2(0, 2.5f), .. Brush.Trace(4, part => On(east, part))];
            Vector2[] Strip(float west, float east) => [.. Seam(west), .. Seam(east).Reverse()];
            foreach (var corner in new[] { site.At(-width / 2, 0), site.At(width / 2, 0), site.At(width / 2, 0.55f) })
                corner.Pole(0.72f, Palette.Bark, 1);
            site.Inked(Strip(-width / 2, width / 2), cloth);
            for (var stripe = -2; stripe <= 2; stripe += 2)
                site.Brush.Fill(Strip((stripe - 0.5f) * width / 7, (stripe + 0.5f) * width / 7), hem);
        });
    }

    /// <summary>A pedlar with baskets under a great parasol.</summary>
    public static void Pedlar(this Site site)
    {
        var shade = site.Chance.Pick(Pigments.Rattan, Pigments.Apricot, Pigments.Celadon);
        var wares = site.Chance.Pick(Pigments.Rouge, Pigments.Jade);
        site.At(0.18f, 0.1f).Person(Pigments.Ochre);
        site.Figure(("pedlar", shade, wares), 0.95f, brush =>
        {
            brush.Oval(new(16, 0), 48, 10, Site.Shadow);
            brush.Line([default, new(0, -90)], 2.4f, Palette.Bark);
            brush.Shape("-54 -72!, -28 -92, 0 -102!, 28 -92, 54 -72!, 0 -60", site.Snowed(shade, 0.6f), 1.5f);
            brush.Lines(Site.Spread(-42, 42, 14).Select(x => new Vector2[] { new(0, -101), new(x, -62 - x * x / 260) }),
                0.9f, shade.Deep(0.4f));
            foreach (var basket in new Vector2[] { new(-32, 0), new(-10, 8), new(36, 6) })
            {
                brush.Shape(((Contour)"-11 -13!, 11 -13!, 8 0!, -8 0!").Moved(basket.X, basket.Y), Pigments.Rattan, 1.4f);
                brush.Dots([basket + new Vector2(-5, -15), basket + new Vector2(5, -15), basket + new Vector2(0, -19)], 4.4f, 4, wares);
            }
        });
    }

    /// <summary>Lengths of dyed silk over a rail.</summary>
    public static void SilkRail(this Site site) => site.Figure("silks", 0.9f, brush =>
    {
        brush.Lines([[new(-54, 0), new(-54, -100)], [new(54, 0), new(54, -100)], [new(-60, -94), new(60, -94)]], 3, Palette.Bark);
        foreach (var (index, dye) in new[] { Pigments.Cinnabar, Pigments.Silk, Pigments.Azurite, Pigments.Gamboge }.Index())
            brush.Shape(((Contour)"0 -97!, 19 -97!, 21 -60, 24 -22!, 4 -20!, 1 -60").Moved(index * 24 - 47, 0), dye, 1.2f);
    });
}
