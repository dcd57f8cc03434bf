namespace Fenggu.Graphics.Townscape;

/// <summary>Fields of grain and beds of greens, as far grown as the season has them.</summary>
static class Farmland
{
    /// <summary>A patchwork of fields.</summary>
    public static void Fields(this Site site, Plot plot)
    {
        if (plot.Width < 3 && plot.Depth < 1.7f)
        {
            Field(site, plot.Grown(-0.06f));
            return;
        }
        var part = site.Chance.Range(0.38f, 0.62f);
        var east = plot.West + plot.Width * part;
        var north = plot.South + plot.Depth * part;
        var isWide = plot.Width > plot.Depth * 1.76f;
        site.Fields(isWide ? plot with { East = east } : plot with { North = north });
        site.Fields(isWide ? plot with { West = east } : plot with { South = north });
    }

    /// <summary>Rosettes of leaves in dark soil, with flowers if they have any.</summary>
    public static void Bed(this Site site, Plot plot, Color? flowers = null)
    {
        var inner = plot.Grown(-0.15f);
        var green = site.Snowed(site.Palette.Slope.Mix(Pigments.Malachite, 0.5f), 0.3f);
        site.Brush.Inked(site.Flat(plot), site.Snowed(site.Style.Earth.Deep(0.25f), 0.8f), Buildings.Timber, 0.9f);
        foreach (var north in Site.Spread(inner.South, inner.North, 0.25f))
        {
            var roots = Site.Spread(inner.West, inner.East, 0.24f).Select(east => Noise.Warp(site.Point(east, north), 3, 1.5f)).ToList();
            Vector2[] leaves = [new(-4, -1.5f), new(-2.4f, -4), new(0.4f, -5), new(2.8f, -3.8f), new(4, -1.2f)];
            site.Brush.Lines(from root in roots from leaf in leaves select new[] { root, root + leaf }, site.IsSnowy ? 0.8f : 1.6f, green);
            if (flowers is { } color && !site.IsSnowy) site.Brush.Dots(roots.Select(root => root + leaves[2]), 1.9f, 1.6f, color);
        }
    }

    static void Field(Site site, Plot plot)
    {
        var chance = site.At(plot.West, plot.South).Chance;
        var crop = chance.Pick<Color>(site.Palette.Crops).Mix(site.Palette.Grass, 0.15f);
        var isFlooded = chance.OneIn(2) && site.Style.GrowsRice && site.Season == Season.Spring;
        var soil = site.Snowed(isFlooded ? site.Palette.Water.Pale(0.3f) : crop, chance.Range(0.6f, 0.95f));
        var outline = Array.ConvertAll(Grounds.Ragged(site.Flat(plot), 2), Bent);
        site.Diorama.KeepFree(outline);
        site.Brush.Inked(outline, soil, site.Snowed(site.Style.Earth.Deep(0.4f), 0.3f), 0.9f);
        var inner = plot.Grown(-0.1f);
        var isTall = site.Season is Season.Summer or Season.Autumn;
        foreach (var north in Site.Spread(inner.South, inner.North, 0.19f))
        {
            var row = Site.Spread(inner.West, inner.East, site.IsSnowy ? 0.2f : 0.085f)
                .Select(east => Bent(site.Point(east, north))).ToArray();
            var stalks = Array.ConvertAll(row, root => new[] { root, Noise.Warp(root + new Vector2(0.7f, isTall ? -5 : -2.2f), 3, 1.4f) });
            site.Brush.Line(row, 1.8f, soil.Deep(0.1f));
            site.Brush.Lines(stalks, 0.7f, crop.Deep(0.33f));
            if (isTall) site.Brush.Dots(stalks.Select(stalk => stalk[1]), 1, 1.3f, crop.Pale(0.35f));
        }
    }

    // Baulks follow the lie of the land.
    static Vector2 Bent(Vector2 point) => Noise.Warp(point, 130, 17, 1);
}
