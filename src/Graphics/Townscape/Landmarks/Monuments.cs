using static Fenggu.Graphics.Townscape.Landmarks;

namespace Fenggu.Graphics.Townscape;

/// <summary>The landmarks that rise over a town: towers, terraces, palaces and keeps.</summary>
static class Monuments
{
    public static void Tower(Site site)
    {
        site.At(0, 1.4f).Terrace(3.4f, 2, 0.8f).At(0, 0.4f).Hall(2.2f, 1.2f, storeys: 4);
        Flank(site, 2.2f, 1, flank => flank.FineTree(1.8f));
        site.Crowd(new(-1.2f, 0.1f, 1.2f, 0.7f), 4);
    }

    public static void Terrace(Site site)
    {
        var lower = site.At(0, 0.9f).Terrace(4.6f, 3, 0.8f, 1.2f);
        lower.At(0, 0.8f).Terrace(3.1f, 1.9f, 0.8f, 0.9f).At(0, 0.4f).Hall(2, 1, site.Style.Size == TownSize.Small ? 1 : 2);
        Flank(lower, 1.95f, 0.3f, flank => flank.Standard(1.5f));
        site.Crowd(new(-1.8f, 0, 1.8f, 0.4f), 3);
    }

    // Joined by flying galleries, under the bronze bird.
    public static void ThreeTerraces(Site site)
    {
        site.Paving(Premises);
        Flank(site, 2, 2, flank => flank.Bastion(1.4f, 1.2f, 1.7f).At(0, 0.3f).Hall(0.9f, 0.65f, storeys: 2));
        Flank(site.Up(1.55f), 1.15f, 2.2f, flank => flank.Shelter(0.5f, 0.4f, new(site.Style.Glaze), Palette.Pillar, 0.5f));
        var top = site.At(0, 0.8f).Terrace(2.2f, 1.7f, 2, 0.8f).At(0, 0.35f);
        top.Hall(1.6f, 1, storeys: 3);
        top.At(0, 0.5f, 3.1f).Figure("bronze bird", 0.95f, brush =>
        {
            brush.Shape("-4 -30!, -46 -44, -70 -84!, -40 -70, -30 -96!, -6 -56", Pigments.Gold.Deep(0.2f));
            brush.Shape("-3 0!, -6 -22, -30 -24, -62 -34!, -22 -42, 8 -48, 14 -76, 26 -82, 42 -72!, 28 -68, 26 -36, 6 -20, 4 0!",
                Pigments.Gold);
        });
    }

    public static void Palace(Site site)
    {
        site.Paving(Premises);
        var lower = site.At(0, 1.3f).Terrace(5, 3.2f, 0.55f, 1.5f);
        lower.At(0, 0.7f).Terrace(4.4f, 2.2f, 0.55f, 1.2f).At(0, 0.4f).Hall(3.6f, 1.4f, storeys: 3);
        foreach (var side in new[] { -1, 1 }) site.At(side * 1.9f, 0.1f).Que(side, 1.8f);
        Flank(site, 1, 0.5f, flank => flank.Soldier());
    }

    public static void Pagoda(Site site)
    {
        site.Paving(Premises);
        site.YardWall(Premises, 1.4f, Palette.Pillar.Pale(0.12f));
        var floor = site.At(0, 1.3f).Terrace(2.6f, 1.7f, 0.3f).At(0, 0.3f);
        floor.Hall(1.8f, 1.1f, storeys: 5);
        floor.At(0, 0.55f, 4.3f).Figure("finial", 0.9f, brush =>
        {
            brush.Line([default, new(0, -100)], 4, Pigments.Bronze);
            foreach (var ring in Site.Spread(0, 1, 0.2f)) brush.Oval(new(0, -22 - 58 * ring), 17 - 10 * ring, 3.6f, Pigments.Gold);
        });
        Flank(site, 1.9f, 2.4f, flank => flank.Tree(TreeKind.Fir, 2));
        site.At(-1.5f, 0.6f).Horse();
        site.At(1.2f, 0.6f).Cauldron();
    }

    public static void Keep(Site site)
    {
        site.At(0, 4).Crag(6.4f, 3.4f, 3);
        var top = site.At(0, 1.2f).Bastion(3.6f, 1.5f, 1.5f);
        top.At(-0.3f, 0.35f).Bastion(2, 1, 0.9f).At(0, 0.25f).Hall(1.3f, 0.6f, storeys: 2);
        top.At(1.3f, 0.3f).Standard(1.8f);
        top.At(1.2f, 1, 0.2f).Smoke(2.2f, Pigments.Ash);
        Flank(site, 2, 0.8f, flank => flank.Boulders(0.7f));
        Flank(site, 0.6f, 0.5f, flank => flank.Soldier());
    }
}
