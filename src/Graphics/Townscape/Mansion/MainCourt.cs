namespace Fenggu.Graphics.Townscape;

/// <summary>将军府: from a cottage with a well to a hall of three storeys on its terraces.</summary>
static class MainCourt
{
    public static Color Tiles(Site site, int rank) => rank switch
    {
        6 => Color.Rgb(0xC99A3C),
        >= 4 => site.Style.Glaze,
        _ => site.Style.Tiles,
    };

    public static void Paint(Site site, int level)
    {
        if (level < 3) Homestead(site, level);
        else Seat(site, level);
    }

    static void Homestead(Site site, int level)
    {
        var yard = new Plot(-2.6f, 0.4f, 2.6f, 6.4f);
        site.Earth(yard);
        if (level == 1) site.Pen(yard, 1.4f);
        else site.YardWall(yard, 1.4f);
        if (level == 1) site.At(0, 3.8f).House(2.6f, 1.2f, Roofing.Thatch, 0.85f);
        else site.At(0, 3.9f).Terrace(3.3f, 1.5f, 0.16f).At(0, 0.2f).Hall(2.8f, 1.1f, tiles: site.Style.Tiles, pillars: Buildings.Timber);
        site.At(-1.9f, 1.6f).House(0.85f, 1.5f, level == 1 ? Roofing.Thatch : null);
        if (level > 1) site.At(1.95f, 1.6f).House(0.85f, 1.5f);
        else site.At(1.6f, 2).Well();
        site.At(-1.9f, 2.6f, 1).Smoke(1.3f, Palette.Snow);
        site.At(2, 5.6f).Tree(TreeKind.Leafy, 2.6f);
        site.At(-1.9f, 5.4f).FineTree(2);
        site.At(1.7f, 3.5f).Jars(2, 1);
        site.Fowl(new(-0.8f, 1.4f, 0.8f, 2.4f));
        site.At(0.4f, 3).Person();
        site.At(-2, -2.4f).Tree(TreeKind.Willow, 2.1f);
        site.At(2.1f, -1.8f).FineTree(1.7f);
    }

    static void Seat(Site site, int level)
    {
        var court = new Plot(-3.4f, -0.2f, 3.4f, 8.1f);
        var grand = level - 3;
        var tiles = Tiles(site, level);
        site.Paving(court);
        site.Brush.Fill(site.Flat(new(-0.45f, court.South, 0.45f, 3.8f)), (level == 6 ? Palette.Pillar : Palette.Plaster).WithAlpha(0.5f));
        site.YardWall(court, 3, level >= 5 ? Palette.Pillar.Pale(0.12f) : Palette.Plaster);
        var floor = site.At(0, 3.7f).Terrace(4.4f + grand * 0.6f, 2.3f, 0.26f + grand * 0.1f, stairs: 1.2f);
        if (level >= 5) floor = floor.At(0, 0.45f).Terrace(4.2f + grand * 0.35f, 1.7f, 0.28f);
        floor.At(0, 0.35f).Hall(3.4f + grand * 0.4f, 1.2f, level switch { 3 => 1, 6 => 3, _ => 2 }, tiles);
        if (level < 5) site.At(0, 7).House(3.6f, 0.8f, height: 0.9f);
        foreach (var side in new[] { -1, 1 })
        {
            site.At(side * 2.8f, 0.8f).House(0.85f, 2.1f, new(tiles));
            site.At(side * 1.1f, 3.1f).Lantern();
            if (level >= 5) site.At(side * 2.7f, 6.9f).Hall(0.95f, 0.7f, 3, tiles);
            else site.At(side * 2.7f, 7.2f).Tree(TreeKind.Pine, 2.5f);
            if (level >= 4) site.At(side * 1.8f, 2.9f).Cauldron();
            if (level >= 4) floor.At(side * 2.3f, 0.15f).Banner(level == 6 ? Pigments.Gamboge : Pigments.Cinnabar, 1.3f);
            for (var guard = 0; guard <= grand; guard++) site.At(side * 0.85f, 2.5f - guard * 0.55f).Soldier();
            PaintForecourt(site.At(side * 2.1f, -2.6f), level);
        }
    }

    static void PaintForecourt(Site side, int level)
    {
        if (level >= 4)
        {
            side.Water(side.Pool(0.95f, 1));
            side.Lotus(new(-0.5f, -0.5f, 0.5f, 0.5f));
        }
        side.At(0.3f, 1.5f).FineTree(1.5f);
        side.At(-0.7f, -1).Boulders(0.35f);
    }
}
