namespace Fenggu.Graphics.Townscape;

/// <summary>The seats of rule, war and learning. Each is laid out around its yard, which stays free for those who are met there.</summary>
static class CivicFacilities
{
    static readonly Plot Grounds = Facility.Grounds;

    /// <summary>官署: a great hall on its terrace, behind a pair of 阙.</summary>
    public static void Office(Site site)
    {
        site.Paving(Grounds);
        site.Brush.Fill(site.Flat(new(-0.55f, Grounds.South, 0.55f, 3.2f)), Palette.Plaster.WithAlpha(0.45f));
        site.YardWall(Grounds, 6, Palette.Pillar.Pale(0.12f));
        var terrace = site.At(0, 3.3f).Terrace(6.4f, 1.9f, 0.5f, stairs: 1.4f);
        var isSmall = site.Style.Size == TownSize.Small;
        terrace.At(0, 0.45f).Hall(isSmall ? 3.8f : 4.8f, 1.15f, storeys: isSmall ? 1 : 2);
        foreach (var side in new[] { -1, 1 })
        {
            if (!isSmall) site.At(side * 2.95f, 2.1f).Que(side, 1.9f);
            foreach (var north in new[] { -0.8f, 0.4f }) site.At(side * 3.3f, north).Tree(TreeKind.Fir, 1.2f);
            site.At(side * 2.9f, 5.5f).Tree(site.Style.IsEvergreen ? TreeKind.Palm : TreeKind.Pine, 2.6f);
            site.At(side * 1.4f, 2.85f).Cauldron();
            terrace.At(side * 2.85f, 0.2f).Standard(1.6f);
            terrace.At(side * 0.95f, 0.25f).Soldier();
            foreach (var north in Site.Spread(-0.6f, 1.5f, 0.7f)) site.At(side * 2.7f, north).Soldier();
        }
    }

    /// <summary>官邸: halls beside a garden with pond, rocks and pavilion.</summary>
    public static void Residence(Site site)
    {
        site.Lawn(Grounds);
        site.Paving(new(-2.2f, Grounds.South, 1.1f, 3.4f));
        site.Water(site.At(2.4f, 2.6f).Pool(1.05f, 1.7f));
        site.Lotus(new(1.9f, 1.4f, 2.9f, 2.4f));
        site.At(2.4f, 2.7f).Bridge(2.2f, 0.36f);
        site.YardWall(Grounds, 3.3f, Palette.Plaster);
        site.At(-0.55f, 3.5f).Terrace(3.6f, 1.3f, 0.2f).At(0, 0.25f).Hall(3, 0.95f, tiles: site.Style.Tiles);
        site.At(-2.95f, 4.3f).Hall(1.15f, 0.75f, storeys: site.Style.Size == TownSize.Small ? 2 : 3);
        site.At(-0.4f, 5.1f).House(2.6f, 0.55f, height: 1.05f);
        site.At(-3.05f, 0.6f).House(0.9f, 2.2f);
        site.At(2.3f, 4.5f).Terrace(1.2f, 0.8f, 0.16f, 0.4f).At(0, 0.1f)
            .Shelter(0.85f, 0.55f, new(site.Style.Glaze, Hipped: true), Palette.Pillar);
        site.At(3, 0.5f).Boulders(0.7f);
        site.At(1.45f, 1.5f).Boulders(0.35f);
        site.At(3.45f, 5.3f).Tree(TreeKind.Willow, 2.1f);
        site.At(1.3f, 5.4f).Tree(TreeKind.Pine, 2.3f);
        foreach (var (east, north) in new[] { (-3, -0.6f), (2.9f, -0.8f), (-3.1f, 3.3f) }) site.At(east, north).FineTree();
        foreach (var east in new[] { -1.5f, 0.3f }) site.At(east, 3.2f).Lantern();
        site.At(1.4f, 3.7f).Person(Pigments.Peach);
    }

    /// <summary>校场: a reviewing stand, ranks at drill, targets and racks.</summary>
    public static void DrillGround(Site site)
    {
        site.Earth(Grounds, Color.Rgb(0xD9BF8C));
        site.At(-0.2f, 1).Round(2, Color.Rgb(0xE2CDA0));
        site.Pen(Grounds, 3.5f);
        var stand = site.At(-0.4f, 3.7f).Terrace(3.2f, 1.7f, 0.6f);
        stand.At(0, 0.6f).Hall(2.1f, 0.85f, tiles: site.Style.Tiles);
        stand.At(0, 0.25f).Soldier();
        foreach (var east in new[] { -1.3f, 1.3f }) stand.At(east, 0.25f).WarDrum();
        Color[] quarters = [Pigments.Azurite, Pigments.Cinnabar, Pigments.Gamboge, Pigments.Malachite];
        foreach (var (color, east) in quarters.Zip([-3.4f, -2.3f, 1.5f, 2.9f])) site.At(east, 5.4f).Banner(color, 1.9f);
        foreach (var east in Site.Spread(1.8f, 3.2f, 0.7f)) site.At(east, 4.2f).Target();
        site.At(-2.85f, 4.2f).Tent();
        foreach (var north in new[] { 0.3f, 1.6f, 2.9f }) site.At(-3.05f, north).WeaponRack();
        foreach (var north in Site.Spread(0.2f, 2.6f, 0.6f))
            foreach (var east in Site.Spread(2.3f, 3.3f, 0.33f)) site.At(east, north).Soldier();
        foreach (var east in new[] { -1.8f, 3.1f }) site.At(east, Grounds.South).Standard(1.6f);
    }

    /// <summary>学舍: a lecture hall in bamboo, with pupils at their desks.</summary>
    public static void School(Site site)
    {
        site.Lawn(Grounds);
        site.Earth(new(-1.9f, -0.4f, 1.9f, 3.5f));
        site.Paving(new(-0.4f, Grounds.South, 0.4f, 3.5f));
        site.YardWall(Grounds, 3, Palette.Plaster);
        site.At(0, 3.6f).Terrace(4, 1.6f, 0.2f).At(0, 0.3f).Hall(3.3f, 1.1f, tiles: site.Style.Tiles, pillars: Buildings.Timber);
        site.At(0, 3.72f, 0.2f).Person(Pigments.Silk);
        site.At(2.85f, 1.6f).Shelter(0.9f, 0.6f, Roofing.Thatch);
        site.At(2.85f, 1.55f).Table(0.5f, Pigments.Silk);
        foreach (var north in Site.Spread(0.4f, 2.6f, 0.75f))
        {
            site.At(-2.4f, north).Table(0.5f, Pigments.Apricot);
            site.At(-2.4f, north - 0.14f).Person(Pigments.Celadon);
        }
        site.Grove(new(-3.5f, 3, -2.3f, 5.6f), 8, TreeKind.Bamboo, 2);
        site.Grove(new(2.3f, 3.2f, 3.5f, 5.6f), 8, TreeKind.Bamboo, 2);
        site.Grove(new(-2, 5.3f, 2, 5.6f), 6, TreeKind.Bamboo, 2.4f);
        site.Grove(new(-3.5f, -1, -3.1f, 2.6f), 6, TreeKind.Bamboo);
        site.At(2.9f, -0.7f).FineTree();
        site.At(2.6f, 0.4f).Boulders(0.5f);
    }

    /// <summary>观星台: a tower on a terrace that carries the armillary.</summary>
    public static void Observatory(Site site)
    {
        site.Lawn(Grounds);
        site.Paving(new(-2.4f, Grounds.South, 2.4f, 3.3f));
        Trigrams(site.At(0, 1));
        site.YardWall(Grounds, 4, Palette.Pillar.Pale(0.12f));
        var top = site.At(0, 3.2f).Terrace(4.8f, 1.9f, 0.55f).At(0, 0.6f).Bastion(2.6f, 1.1f, 1.35f);
        site.At(0, 3.5f, 0.55f).Hall(1.1f, 0.3f);
        top.At(0, 0.5f).Armillary(1.7f);
        top.At(-0.85f, 0.4f).Person(Pigments.Silk);
        foreach (var side in new[] { -1, 1 })
        {
            site.At(side * 2, 3.45f, 0.55f).Banner(Pigments.Azurite, 1.4f);
            site.At(side * 2.9f, 2.4f).Cauldron(0.6f);
            site.At(side * 2.9f, 2.4f, 0.5f).Smoke(1, Palette.Snow);
            foreach (var north in new[] { -0.6f, 0.8f, 4, 5.2f })
                site.At(side * 3.1f, north).Tree(north > 3 ? TreeKind.Pine : TreeKind.Fir, 1.4f + north / 8);
        }
    }

    // 八卦, inlaid in the paving.
    static void Trigrams(Site site)
    {
        Vector2 On(float turn, float radius) => site.Point(new Vector3(Silhouettes.Around(turn, radius, 0.7f * radius), 0));
        var inlay = Pigments.Teal.WithAlpha(0.55f);
        foreach (var radius in new[] { 0.9f, 1.9f }) site.Brush.Line(Brush.Trace(41, part => On(part, radius)), 1.2f, inlay);
        for (var trigram = 0; trigram < 8; trigram++)
            for (var line = 0; line < 3; line++)
            {
                var turn = trigram / 8f;
                var radius = 1.2f + 0.2f * line;
                var gap = (trigram >> line & 1) * 0.012f;
                site.Brush.Lines([[On(turn - 0.04f, radius), On(turn - gap, radius)], [On(turn + gap, radius), On(turn + 0.04f, radius)]],
                    2.4f, inlay);
            }
    }
}
