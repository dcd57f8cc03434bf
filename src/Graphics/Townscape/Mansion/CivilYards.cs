namespace Fenggu.Graphics.Townscape;

/// <summary>The yards of the mansion for guests, books, stores and family, each as far grown as its level.</summary>
static class CivilYards
{
    static readonly Plot Grounds = Yard.Grounds;

    /// <summary>议事厅: the more retainers it seats, the larger the hall and the crowd before it.</summary>
    public static void Council(Site site, int level)
    {
        site.Floor(level);
        site.At(0, 3.3f).Building(level, 2.2f + level * 0.26f);
        if (level >= 2) site.At(-1.7f, 0.9f).House(0.75f, 1.7f);
        if (level >= 4) site.At(1.75f, 0.9f).House(0.75f, 1.7f);
        else site.At(1.7f, 1.6f).FineTree();
        foreach (var east in new[] { -0.6f, 0.6f }) site.At(east, 2.3f).Table(0.5f, Pigments.Apricot);
        site.Crowd(new(-1, 1, 1.1f, 2.1f), 1 + level * 2);
    }

    /// <summary>书斋: a hut in bamboo, in the end a studio of two storeys.</summary>
    public static void Study(Site site, int level)
    {
        site.Lawn(Grounds);
        site.Paving(new(-0.3f, 0, 0.3f, 2.8f));
        if (level >= 3) site.YardWall(Grounds, 1.4f, Palette.Plaster);
        site.At(0, 2.8f).Building(level, 1.6f + level * 0.26f, Buildings.Timber);
        site.Grove(new(-2, 4.6f, 2, 5.3f), 6 + level, TreeKind.Bamboo, 2.2f);
        site.Grove(new(-2, 1.4f, -1.6f, 3.6f), 2 + level, TreeKind.Bamboo, 1.7f);
        site.At(0.9f, 1.9f).Table(0.5f, Pigments.Silk);
        site.At(0.9f, 2.2f).Person(Pigments.Celadon);
        if (level >= 2) site.At(1.7f, 1.2f).Boulders(0.3f + level * 0.08f);
        if (level >= 4) site.At(-0.9f, 1.3f).FineTree(1.2f);
    }

    /// <summary>万卷楼: a storey more with every level.</summary>
    public static void Library(Site site, int level)
    {
        site.Lawn(Grounds);
        site.Paving(new(-0.9f, 0, 0.9f, 2.6f));
        if (level >= 2) site.YardWall(Grounds, 1.8f, Palette.Plaster);
        var floor = site.At(0, 2.5f).Terrace(2 + level * 0.3f, 1.7f, 0.1f + level * 0.08f);
        floor.At(0, 0.3f).Hall(1.2f + level * 0.32f, 1.1f, level + 1, level < 3 ? site.Style.Tiles : TownStyle.Royal.Glaze, level < 2
            ? Buildings.Timber : null);
        foreach (var side in new[] { -1, 1 }) site.At(side * 1.8f, 4.7f).Tree(TreeKind.Pine, 2.1f);
        for (var table = 0; table < Math.Min(level, 3); table++) site.At(1.5f, 0.8f + table * 0.55f).Table(0.55f, Pigments.Silk);
        site.At(-0.3f, 1.6f).Person(Pigments.Silk);
        site.At(-1.6f, 1.5f).FineTree(1.3f);
    }

    /// <summary>兰亭: a pavilion by the water, later with a bridge and a gathering of scholars.</summary>
    public static void Garden(Site site, int level)
    {
        site.Lawn(Grounds);
        site.Water(site.At(0, 2).Pool(1.8f, 1.15f));
        site.Lotus(new(-1.2f, 1.5f, 0, 2.5f));
        var roofing = level == 1 ? Roofing.Thatch : new(TownStyle.Royal.Glaze, Hipped: true);
        site.At(0, 3.5f).Terrace(1.7f, 1.1f, 0.2f, 0.5f).At(0, 0.15f)
            .Shelter(1.2f, 0.75f, roofing, level == 1 ? null : Palette.Pillar, 0.9f);
        site.At(-1.6f, 4.2f).Tree(TreeKind.Willow, 2.3f);
        site.Grove(new(0.9f, 4.4f, 2, 5.3f), 6, TreeKind.Bamboo, 2);
        site.At(1.7f, 3.3f).Boulders(0.6f);
        site.At(0, 3.8f, 0.2f).Person(Pigments.Silk);
        if (level < 2) return;
        site.At(0.6f, 0.7f).Bridge(0.5f, 2.6f);
        site.Crowd(new(-1.9f, 3.2f, -1, 3.5f), 3);
        site.At(1.9f, 0.9f).FineTree();
    }

    public static void Storehouse(Site site, int level)
    {
        site.Earth(Grounds);
        site.At(-0.4f, 3.6f).Terrace(2.8f, 1.2f, 0.22f, 0.6f).At(0, 0.15f).House(2.4f, 0.9f, height: 0.85f);
        site.At(1.6f, 3.7f).House(0.8f, 0.7f, Roofing.Thatch, 1.1f);
        foreach (var north in new[] { 1.4f, 2.2f }) site.At(-1.5f, north).Logs();
        site.At(1.2f, 2.5f).Jars(3);
        site.At(1.7f, 1.3f).Haystack();
        site.At(0, 1.6f).Cart();
        site.At(0.2f, 2.8f).Person(Pigments.Hemp);
    }

    /// <summary>学宫: only a ruler has one.</summary>
    public static void Academy(Site site, int level)
    {
        site.Paving(Grounds);
        site.YardWall(Grounds, 1.6f, Palette.Pillar.Pale(0.12f));
        site.At(0, 3.3f).Building(4, 3.2f);
        foreach (var east in new[] { -0.9f, 0, 0.9f })
            foreach (var north in new[] { 1.3f, 2.1f })
            {
                site.At(east, north).Table(0.45f, Pigments.Apricot);
                site.At(east, north - 0.14f).Person(Pigments.Celadon);
            }
        foreach (var side in new[] { -1, 1 }) site.At(side * 1.8f, 2).Tree(TreeKind.Fir, 1.6f);
    }

    /// <summary>内宅: it comes with the wedding, and has an upper floor once there are children.</summary>
    public static void Home(Site site, int level)
    {
        site.Lawn(Grounds);
        site.Paving(new(-0.9f, 0, 0.9f, 3.2f));
        site.YardWall(Grounds, 1.4f, Palette.Plaster);
        site.At(0, 3.2f).Terrace(3.1f, 1.4f, 0.16f).At(0, 0.2f).Hall(2.6f, 1, Math.Min(level, 2), site.Style.Tiles);
        foreach (var side in new[] { -1, 1 })
        {
            site.At(side * 0.8f, 2.8f).Lantern();
            site.At(side * 1.7f, 4.9f).FineTree(2);
        }
        site.At(1.5f, 1.7f).SilkRail();
        site.Bed(new(-2, 0.9f, -1.1f, 2.4f), Pigments.Peach);
        site.At(-0.2f, 1.9f).Person(Pigments.Peach);
        if (level > 1) site.At(0.4f, 1.4f).KiteFlyer();
    }

    /// <summary>Trodden earth, paved and walled from the third level on.</summary>
    public static void Floor(this Site site, int level)
    {
        if (level < 3) site.Earth(Grounds);
        else site.Paving(Grounds);
        if (level >= 3) site.YardWall(Grounds, 1.8f, Palette.Plaster);
    }

    /// <summary>
    /// The chief building of a yard: thatch, then tiles, then a hall on a terrace, glazed, and at last with an upper storey.
    /// </summary>
    public static void Building(this Site site, int level, float width, Color? pillars = null)
    {
        if (level < 3) site.House(width, 1, level == 1 ? Roofing.Thatch : null, 0.78f);
        else site.Terrace(width + 0.5f, 1.5f, level * 0.07f).At(0, 0.25f)
            .Hall(width, 1.05f, level < 5 ? 1 : 2, level == 3 ? site.Style.Tiles : site.Style.Glaze, pillars);
    }
}
