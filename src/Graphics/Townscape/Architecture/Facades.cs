using static Fenggu.Graphics.Townscape.Buildings;

namespace Fenggu.Graphics.Townscape;

/// <summary>The fronts of buildings, painted at once: doors, windows, pillars.</summary>
static class Facades
{
    public static void HouseFront(Site site, float width, float height, bool open)
    {
        var half = width / 2;
        var posts = Site.Spread(-half, half, width / 3).ToList();
        site.Inked(open ? site.Front(-half, half, 0, height) : site.Front(-0.12f, 0.12f, 0, 0.42f), open ? Indoors.Pale(0.12f) : Indoors);
        if (open) Shopfront(site, half, height);
        foreach (var east in new[] { -width / 3, width / 3 })
            if (open) site.Inked(site.Front(east - width / 6, east + width / 6, 0, 0.18f), Timber.Pale(0.3f));
            else Lattice(site, east - 0.11f, east + 0.11f, 0.2f, 0.4f);
        site.Brush.Lines(posts.Select(east => new[] { site.Point(east), site.Point(east, 0, height) }), 1.2f, Timber);
    }

    public static void Colonnade(Site site, float width, float depth, float height, Color pillars)
    {
        var half = width / 2;
        var bays = 1 + 2 * (int)(width / 1.25f + 0.3f);
        site.Block(width, depth, height, Palette.Plaster);
        for (var bay = 0; bay < bays; bay++)
        {
            var west = -half + width * bay / bays;
            var east = -half + width * (bay + 1) / bays;
            var door = (east - west) * (bays == 1 ? 0.22f : 0.5f);
            if (bay == bays / 2) site.Brush.Fill(site.Front(-door, door, 0, height * 0.7f), Indoors);
            else Lattice(site, west + 0.08f, east - 0.08f, height * 0.22f, height * 0.62f);
        }
        site.Brush.Fill(site.Front(-half, half, height * 0.66f, height), pillars.Deep(0.35f));
        var posts = Site.Spread(-half, half, width / bays).Select(east => site.At(east, 0))
            .Concat([site.At(half, depth / 2), site.At(half, depth)]);
        site.Brush.Lines(posts.Select(post => new[] { post.Point(up: 0.02f), post.Point(up: height) }), 1.5f + width * 0.3f, pillars);
        // 斗拱: the row of brackets under the eaves.
        site.Brush.Dots(Site.Spread(-half, half, 0.14f).Select(east => site.Point(east, 0, height * 0.73f)), 1.3f, 0.9f, Pigments.Apricot);
    }

    // 直棂窗: a window of upright bars.
    public static void Lattice(Site site, float west, float east, float low, float high)
    {
        site.Brush.Fill(site.Front(west, east, low, high), Indoors);
        var bars = Site.Spread(west, east, 0.05f).Select(bar => new[] { site.Point(bar, 0, low), site.Point(bar, 0, high) });
        site.Brush.Lines(bars, 0.7f, Color.Rgb(0xD2B07A));
    }

    // Shelves of wares within, under a short curtain.
    static void Shopfront(Site site, float half, float height)
    {
        var cloth = site.Chance.Pick(Pigments.Azurite, Pigments.Celadon, Pigments.Hemp, Pigments.Crimson).Pale(0.15f);
        site.Brush.Fill(site.Front(-half, half, 0, 0.1f), Timber);
        site.Brush.Fill(site.Front(-half, half, 0.25f, 0.27f), Timber.Pale(0.2f));
        foreach (var east in Site.Spread(-half + 0.1f, half - 0.1f, 0.14f))
        {
            site.Brush.Oval(site.Point(east, 0, 0.31f), 1.8f, 2, site.Chance.Pick(Pigments.Apricot, Pigments.Ochre, Pigments.Jade));
            site.Brush.Fill(site.Front(east - 0.065f, east + 0.065f, height - 0.26f, height), cloth);
        }
    }
}
