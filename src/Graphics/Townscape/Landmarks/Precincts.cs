using static Fenggu.Graphics.Townscape.Landmarks;

namespace Fenggu.Graphics.Townscape;

/// <summary>The landmarks that spread over their ground: shrines, tombs and the works that a town lives by.</summary>
static class Precincts
{
    public static void Shrine(Site site)
    {
        site.Paving(new(-0.6f, 0, 0.6f, 2.4f));
        site.YardWall(Premises, 1.6f);
        site.At(0, 2.4f).Terrace(3.4f, 1.5f, 0.35f).At(0, 0.3f).Hall(2.6f, 1, storeys: 2);
        site.At(0, 1.3f).Cauldron(0.65f);
        Flank(site, 1.7f, 0.8f, flank => flank.Tree(TreeKind.Fir, 1.8f));
        Flank(site, 2.1f, 4, flank => flank.Tree(TreeKind.Pine, 2.6f));
    }

    public static void Mound(Site site)
    {
        var turf = site.Palette.Grass.Mix(site.Style.Earth, 0.3f).Deep(0.1f);
        var foot = site.At(0, 2);
        site.Paving(new(-0.5f, 0, 0.5f, 2));
        foot.Stand(4.8f, 2.6f, 1.7f, () =>
        {
            foot.Block(4.8f, 2.6f, 1.7f, site.Snowed(turf, 0.6f), 0.85f);
            Ramparts.Courses(foot, 4.8f, 1.7f, 0.85f, turf, bricks: false);
            Buildings.Stairs(foot.At(0, 0.85f), 0.7f, 1.7f);
        });
        foot.At(0, 1, 1.7f).Hall(1.5f, 0.6f);
        Flank(foot.Up(1.7f), 1.25f, 1.1f, flank => flank.Tree(TreeKind.Pine, 1.3f));
        foreach (var side in new[] { -1, 1 }) site.At(side * 1.1f, 0.1f).Que(side, 1.3f);
        Flank(site, 2.2f, 1.2f, flank => flank.Tree(TreeKind.Fir, 1.7f));
    }

    public static void Granary(Site site)
    {
        site.Earth(Premises);
        site.Pen(Premises, 1.6f);
        foreach (var north in new[] { 3.4f, 1.8f })
            foreach (var east in Site.Spread(-1.7f, 1.7f, 1.7f))
                site.At(east, north).Figure("silo", 1.8f, brush =>
                {
                    brush.Oval(new(14, 0), 44, 9, Site.Shadow);
                    brush.Shape("-30 -3!, -34 -56!, 34 -56!, 30 -3!, 0 4", site.Style.Plaster, 1);
                    brush.Box(-7, -44, 14, 16, Buildings.Indoors);
                    brush.Shape("-44 -54!, -20 -74, 0 -100!, 20 -74, 44 -54!, 0 -47", site.Snowed(Palette.Thatch), 1);
                    brush.Lines(Site.Spread(-36, 36, 8).Select(x => new Vector2[] { new(x / 6, -88), new(x, -52) }), 0.6f, Pigments.Ochre);
                });
        site.At(-1, 0.5f).Cart();
        site.Crowd(new(0.4f, 0.2f, 2, 1), 3);
    }

    public static void Foundry(Site site)
    {
        site.Earth(Premises, site.Style.Earth.Deep(0.25f));
        foreach (var (east, north, height) in new[] { (-1.5f, 3.2f, 2.2f), (0.4f, 3.5f, 2.6f), (1.7f, 2, 1.7f) })
            site.At(east, north).Kiln(height);
        site.At(-1.3f, 0.9f).Forge();
        site.At(-1.3f, 0.7f).Shelter(1.6f, 0.8f, Roofing.Thatch, height: 1);
        site.At(1.6f, 0.4f).Logs();
        site.Crowd(new(-0.2f, 0.2f, 1, 1.6f), 4);
    }

    public static void Brocade(Site site)
    {
        site.Paving(Premises);
        site.At(0, 3).Terrace(4, 1.5f, 0.3f).At(0, 0.25f).Hall(3, 1, storeys: 3);
        foreach (var north in new[] { 0.3f, 1.5f })
            foreach (var east in Site.Spread(-1.9f, 1.9f, 1.25f)) site.At(east, north).SilkRail();
    }

    // A long house, and bronze drums round a bronze pillar.
    public static void Drums(Site site)
    {
        site.Earth(Premises);
        site.At(0, 3.1f).StiltHouse(3.8f, 1.3f, Roofing.Thatch);
        site.At(0, 1.2f).Figure("pillar", 3, brush =>
        {
            brush.Shape("-9 0!, -4 -6!, -3 -92!, -7 -95!, 0 -102!, 7 -95!, 3 -92!, 4 -6!, 9 0!", Pigments.Celadon, 0.6f);
            brush.Dots(Site.Spread(-84, -14, 10).Select(y => new Vector2(0, y)), 3.6f, 0.9f, Pigments.Gold);
        });
        Flank(site, 1.3f, 0.8f, flank => flank.Figure("bronze drum", 0.75f, brush =>
        {
            brush.Shape("-52 0!, -38 -34, -56 -62, -48 -80!, 48 -80!, 56 -62, 38 -34, 52 0!, 0 9", Pigments.Celadon.Deep(0.2f));
            brush.Shape(Contour.Oval(0, -80, 48, 17), Pigments.Celadon.Pale(0.2f));
            brush.Oval(new(0, -80), 15, 6, Pigments.Gold);
        }));
        site.Crowd(new(-2, 0, 2, 0.5f), 6);
        Flank(site, 2.4f, 2, flank => flank.Tree(height: 2));
    }
}
