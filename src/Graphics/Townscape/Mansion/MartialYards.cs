namespace Fenggu.Graphics.Townscape;

/// <summary>The yards of the mansion for soldiers, arms and horses, each as far grown as its level.</summary>
static class MartialYards
{
    static readonly Plot Grounds = Yard.Grounds;
    static readonly Color[] Flags = [Pigments.Cinnabar, Pigments.Azurite, Pigments.Gamboge, Pigments.Malachite, Pigments.Purple];

    /// <summary>练武场: a rank of soldiers and a banner for every level.</summary>
    public static void TrainingGround(Site site, int level)
    {
        site.Earth(Grounds, Color.Rgb(0xD9BF8C));
        site.At(0, 2).Round(1.6f, Color.Rgb(0xE2CDA0));
        site.Pen(Grounds, 1.8f);
        if (level < 3) site.At(0, 4.2f).Tent();
        else ReviewingStand(site.At(0, 3.9f).Terrace(2.3f, 1.2f, 0.2f + level * 0.06f), level);
        for (var rank = 0; rank < level; rank++)
        {
            site.At(-1.9f + rank * 0.95f, 5.3f).Banner(Flags[rank % Flags.Length], 2);
            foreach (var east in Site.Spread(-0.9f, 0.9f, 0.36f)) site.At(east, 3.1f - rank * 0.5f).Soldier();
        }
        site.At(-1.7f, 2.4f).WeaponRack();
        if (level >= 2) foreach (var north in new[] { 1.4f, 2.6f }) site.At(1.7f, north).Target();
        if (level >= 4) foreach (var east in new[] { -1.7f, 1.7f }) site.At(east, 4.2f).Tent();
    }

    /// <summary>演武堂: companions spar in a ring before it.</summary>
    public static void DrillHall(Site site, int level)
    {
        site.Floor(level + 1);
        site.At(0, 1.8f).Round(1.1f, Color.Rgb(0xD9BF8C));
        site.At(0, 3.3f).Building(level + 1, 2.3f + level * 0.26f);
        foreach (var side in new[] { -1, 1 })
        {
            site.At(side * 1.65f, 1.6f).WeaponRack();
            if (level >= 2) site.At(side * 1.9f, 3).Banner(Flags[1 + side], 1.7f);
            if (level >= 3) site.At(side * 1.2f, 2.7f).WarDrum();
        }
        for (var man = 0; man <= level; man++) site.At(-0.6f + man * 0.32f, 1.5f + man % 2 * 0.5f).Soldier();
    }

    public static void Armoury(Site site, int level)
    {
        site.Floor(3);
        site.At(0, 3.4f).Bastion(3, 1.4f, 0.75f).At(0, 0.3f).Hall(2.2f, 0.85f, tiles: site.Style.Tiles, pillars: Pigments.Soot);
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var north in new[] { 1.2f, 2.4f }) site.At(side * 1.4f, north).WeaponRack();
            site.At(side * 0.5f, 3).Soldier();
            site.At(side * 1.9f, 4.9f).Banner(Pigments.Soot, 1.9f);
        }
        site.At(0, 1.6f).Cart();
    }

    /// <summary>冶兵坊: a hearth under a shed, then kilns, a water wheel for the bellows, and a hall.</summary>
    public static void Smithy(Site site, int level)
    {
        site.Earth(Grounds, site.Style.Earth.Deep(0.12f));
        site.At(-0.9f, 2.6f).Forge();
        site.At(-0.9f, 2.4f).Shelter(1.5f, 0.7f, level < 3 ? Roofing.Thatch : new(site.Style.Tiles), height: 0.95f);
        site.At(-0.9f, 2.9f, 1.3f).Smoke(1.2f, Pigments.Ash);
        site.At(-1.7f, 1.1f).Logs();
        for (var smith = 0; smith <= level / 2; smith++)
        {
            site.At(-0.7f + smith * 0.8f, 1.5f).Anvil();
            site.At(-0.95f + smith * 0.8f, 1.55f).Person(Pigments.Hemp);
        }
        site.At(-0.5f, 4.1f).Building(level - (level < 4 ? level / 2 : 1), 1.5f + level * 0.16f, Buildings.Timber);
        if (level >= 2) Furnace(site.At(1.1f, 2.8f), 0.8f + level * 0.12f);
        if (level >= 3) site.Water(site.At(1.7f, 4.5f).Pool(0.5f, 0.7f));
        if (level >= 3) site.At(1.65f, 4.3f).WaterWheel();
        if (level >= 4) Furnace(site.At(1.75f, 1.9f), 0.9f);
        if (level >= 5) site.At(1.4f, 0.8f).WeaponRack();
    }

    /// <summary>马舍: longer stalls and more horses in the paddock.</summary>
    public static void Stable(Site site, int level)
    {
        site.Lawn(Grounds);
        site.Earth(new(-2, 3.3f, 2, 5.3f));
        site.Pen(Grounds, 1.2f);
        site.At(-0.3f, 4.1f).Shelter(1.3f + level * 0.6f, 0.9f, level == 1
            ? Roofing.Thatch : new(level == 2 ? site.Style.Tiles : site.Style.Glaze), height: 0.9f);
        site.At(1.75f, 3.7f).Haystack();
        if (level >= 2) site.At(-1.7f, 3.2f).Well();
        if (level >= 3) site.At(1.8f, 5.2f).Tree(TreeKind.Willow, 2.2f);
        (float East, float North)[] places = [(-0.4f, 2.2f), (0.9f, 1.5f), (0.6f, 3.1f), (-1.3f, 1.3f), (1.5f, 2.4f), (-0.6f, 3.7f)];
        foreach (var (east, north) in places.Take(level * 2)) site.At(east, north).Horse(height: 0.68f);
        site.At(0.2f, 3.7f).Person(Pigments.Hemp);
    }

    static void ReviewingStand(Site top, int level)
    {
        top.At(0, 0.3f).Hall(1.5f, 0.7f, level < 5 ? 1 : 2, top.Style.Tiles);
        top.At(0.95f, 0.15f).WarDrum();
    }

    static void Furnace(Site site, float height)
    {
        site.Kiln(height);
        site.Up(height).Smoke(1.3f, Pigments.Ash);
    }
}
