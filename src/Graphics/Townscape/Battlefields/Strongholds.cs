namespace Fenggu.Graphics.Townscape;

/// <summary>What is built on a battlefield.</summary>
static class Strongholds
{
    /// <summary>Stands a scene of its own here, drawn smaller.</summary>
    public static void Miniature(this Site site, float scale, Action<Site> build) => site.Stand(5 * scale, 3 * scale, 3 * scale, () =>
    {
        using var shrunk = site.Brush.At(site.Point(), scale);
        using var scene = new Diorama(site.Brush, site.Palette, site.Style, "miniature", default);
        build(scene.Origin);
        scene.PaintStanding();
    });

    /// <summary>主城: a square of walls with gate tower and hall.</summary>
    public static void Citadel(Site site)
    {
        const float Half = 2.4f, Depth = 3.6f;
        site.Earth(new(-Half - 0.4f, -0.4f, Half + 0.4f, Depth + 0.6f));
        foreach (var north in new[] { 0.2f, Depth }) site.At(0, north).Wall(2 * Half - 1, 0.5f);
        foreach (var side in new[] { -Half, Half })
        {
            site.At(side, 0.9f).Wall(0.5f, Depth - 1.1f);
            foreach (var north in new[] { 0, Depth - 0.2f })
                site.At(side, north).Bastion(1, 0.9f, 1.6f).At(0, 0.4f).Banner(Pigments.Cinnabar, 1.5f);
        }
        site.At(0, -0.2f).Gatehouse(3.2f, storeys: 2);
    }

    /// <summary>支城: a stockade with a watchtower and tents.</summary>
    public static void Outwork(Site site)
    {
        var yard = new Plot(-2, 0, 2, 3);
        site.Earth(yard.Grown(0.25f), site.Style.Earth.Deep(0.12f));
        foreach (var east in Site.Spread(yard.West, yard.East, 0.22f))
        {
            Stake(site.At(east, yard.North));
            if (MathF.Abs(east) > 0.55f) Stake(site.At(east, yard.South));
        }
        foreach (var north in Site.Spread(yard.South, yard.North, 0.25f))
            foreach (var east in new[] { yard.West, yard.East }) Stake(site.At(east, north));
        site.At(0, -0.05f).Shelter(1.2f, 0.3f, new(site.Style.Tiles), Palette.Pillar, 1.1f);
        site.At(0.8f, 1.7f).Bastion(1.5f, 1, 1.1f).At(0, 0.3f).Hall(0.9f, 0.5f, tiles: site.Style.Tiles);
        site.At(-1, 1.1f).Tent();
        site.At(-1.2f, 2.5f).Banner(Pigments.Gamboge, 2.2f);
    }

    static void Stake(Site site) =>
        site.Figure("stake", 0.62f, brush => brush.Shape("-15 0!, -15 -72!, 0 -100!, 15 -72!, 15 0!", Pigments.Rattan, 4));
}
