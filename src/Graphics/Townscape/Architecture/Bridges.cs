namespace Fenggu.Graphics.Townscape;

/// <summary>Bridges and landing stages.</summary>
static class Bridges
{
    /// <summary>A humped bridge of planks that leads north, or east when it is wider than deep.</summary>
    public static void Bridge(this Site site, float width, float depth, float hump = 0.28f)
    {
        Vector2 On(float side, float part, float up = 0) => width > depth * 1.5f
            ? site.Point((part - 0.5f) * width, (1 - side) * depth / 2, up + hump * MathF.Sin(part * MathF.PI))
            : site.Point(side * width / 2, part * depth, up + hump * MathF.Sin(part * MathF.PI));
        Vector2[] Edge(float side, float up = 0) => Brush.Trace(13, part => On(side, part, up));
        var brush = site.Brush;
        var deck = site.Snowed(Color.Rgb(0xCDB48A), 0.6f);
        brush.Fill(site.Flat(new(-width / 2, 0.05f, width / 2 + 0.25f, depth - 0.05f)), Site.Shadow.WithAlpha(0.3f));
        site.Inked([.. Edge(1), .. Edge(1, -0.13f).Reverse()], Buildings.Timber);
        site.Inked([.. Edge(-1), .. Edge(1).Reverse()], deck);
        brush.Lines(Site.Spread(0, 1, 0.06f).Select(part => new[] { On(-1, part), On(1, part) }), 0.45f, deck.Deep(0.4f));
        foreach (var side in new[] { -1, 1 })
        {
            var posts = Site.Spread(0, 1, 0.16f).Select(part => new[] { On(side, part), On(side, part, 0.25f) });
            brush.Lines([Edge(side, 0.19f), Edge(side, 0.09f), .. posts], 1.2f, Palette.Pillar.Deep(0.1f));
        }
    }
}
