namespace Fenggu.Graphics.Townscape;

/// <summary>The places of trade and labour. Each is laid out around its yard, which stays free for those who are met there.</summary>
static class TradeFacilities
{
    static readonly Plot Grounds = Facility.Grounds;

    /// <summary>市集: shops and stalls under the market's drum tower.</summary>
    public static void Market(Site site)
    {
        site.Earth(Grounds);
        site.Paving(new(-2.1f, -1, 2.1f, 3));
        site.At(0, 4.6f).Hall(1.6f, 1, storeys: 2, site.Style.Tiles);
        site.At(1.1f, 4.4f).ShopFlag("市", Pigments.Cinnabar, 2.4f);
        foreach (var side in new[] { -1, 1 })
        {
            site.At(side * 2.45f, 4.8f).House(2.2f, 0.85f, height: 0.75f, open: true);
            foreach (var north in new[] { -0.9f, 2 }) site.At(side * 3.05f, north).Stall(1.1f);
            site.At(side * 3, 0.7f).Pedlar();
            site.Crowd(new Plot(-0.25f, -1.2f, 0.25f, 3).Moved(side * 2.2f, 0), 8);
        }
        foreach (var east in new[] { -3.05f, -0.5f, 1.8f }) site.At(east, 3.45f).Stall(1.05f);
        site.At(-1.8f, 3.6f).SilkRail();
        site.At(3.05f, 3.6f).Pedlar();
        site.At(0.4f, 3.6f).Jars(3);
        site.Crowd(new(-3.4f, 2.9f, 3.4f, 3.35f), 12);
    }

    /// <summary>酒馆: a house of two storeys under its wine flag, with jars and tables.</summary>
    public static void Tavern(Site site)
    {
        site.Earth(Grounds);
        site.Paving(new(-2, Grounds.South, 2, 3.7f));
        site.At(-0.3f, 3.7f).Hall(3.3f, 1.4f, storeys: 2, site.Style.Tiles, Color.Rgb(0x96502F));
        site.At(2.55f, 4.2f).House(1.9f, 0.9f, open: true);
        site.At(2.9f, 4.7f, 1).Smoke(1.3f, Palette.Snow);
        site.At(-3, 2.6f).House(1, 2.4f);
        site.At(1.9f, 3.3f).ShopFlag("酒", Pigments.Azurite, 3.2f);
        site.At(2.4f, 3.3f).Jars(5, 3);
        foreach (var east in new[] { -2.1f, -1, 0.4f }) site.At(east, 3.45f).Lantern();
        foreach (var east in new[] { -1.2f, -0.85f, 0.3f })
            site.At(east, 3.86f, 1.26f).Person(site.Chance.Pick(Pigments.Peach, Pigments.Silk));
        foreach (var north in new[] { 1.85f, 0.75f }) site.At(2.95f, north).Awning(1.25f);
        foreach (var (east, north) in new[] { (2.9f, 1.9f), (3, 0.8f), (-2.8f, 1.3f), (-2.9f, 0.2f) })
        {
            site.At(east, north).Table(0.5f, Pigments.Silk);
            foreach (var side in new[] { -0.42f, 0.42f })
                site.At(east + side, north + 0.1f).Person(site.Chance.Pick(Pigments.Teal, Pigments.Ochre));
        }
        site.At(3.3f, -0.7f).Tree(TreeKind.Willow, 1.7f);
        site.At(-2.9f, -0.9f).Horse();
        site.At(-3.4f, 5.4f).FineTree(1.9f);
    }

    /// <summary>工坊: kilns, a forge, timber and wares.</summary>
    public static void Workshop(Site site)
    {
        site.Earth(Grounds, site.Style.Earth.Mix(Pigments.Ash, 0.22f));
        site.Pen(Grounds, 4);
        site.Paving(new(-3.2f, 2.9f, 0.4f, 4.2f));
        site.At(1.6f, 3.4f).Round(1.1f, site.Style.Earth.Deep(0.3f));
        site.At(-1.4f, 4.6f).House(3.2f, 1, height: 1);
        site.At(-1.4f, 4.1f).Forge();
        site.At(-1.4f, 3.95f).Shelter(3, 0.55f, Roofing.Thatch, height: 0.95f);
        site.At(2.5f, 4.6f).Kiln(1.9f);
        site.At(1.2f, 3.7f).Kiln(1.45f);
        site.At(-3.25f, 3.6f).ShopFlag("工", Pigments.Soot, 2.2f);
        foreach (var east in new[] { -2, -0.7f })
        {
            site.At(east, 3.4f).Anvil();
            site.At(east - 0.35f, 3.42f).Peasant();
        }
        site.At(2.5f, 2.7f).Jars(4, 3);
        site.At(2.9f, 1.3f).WeaponRack();
        site.At(2.9f, -0.4f).Well();
        site.At(2.9f, 0.5f).Table(0.9f, Pigments.Celadon);
        site.At(2.25f, 0.55f).Person(Pigments.Hemp);
        site.At(3.3f, 3.7f).Boulders(0.4f);
        site.At(-2.3f, 0.2f).Peasant();
        site.At(-2.6f, -1.05f).Cart();
        foreach (var north in new[] { -0.6f, 0.4f }) site.At(-3, north).Logs();
        site.At(-2.95f, 1.5f).Table(0.8f, Pigments.Iron);
        site.At(-2.95f, 1.5f).Shelter(1, 0.7f, Roofing.Thatch);
    }

    /// <summary>医馆: a dispensary among herb beds and apricot trees.</summary>
    public static void Infirmary(Site site)
    {
        site.Lawn(Grounds);
        site.Earth(new(-1.8f, Grounds.South, 1.8f, 3.8f));
        site.Paving(new(-0.7f, Grounds.South, 0.1f, 3.9f));
        Color[] herbs = [Pigments.Silk, Pigments.Lilac, Pigments.Peach, Pigments.Gamboge, Pigments.Rouge];
        foreach (var (row, south) in Site.Spread(-1, 2, 1).Index())
        {
            site.Bed(new(-3.45f, south, -2.1f, south + 0.82f), herbs[row]);
            site.Bed(new(2.1f, south, 3.45f, south + 0.82f), herbs[^(row + 1)]);
        }
        site.Pen(Grounds, 3.6f);
        site.At(-0.3f, 3.9f).Hall(2.9f, 1.2f, tiles: site.Style.Tiles, pillars: Pigments.Malachite);
        site.At(2.5f, 4.4f).House(1.6f, 0.9f, Roofing.Thatch);
        site.At(1.5f, 3.6f).ShopFlag("药", Pigments.Malachite, 2.6f);
        foreach (var east in new[] { -2.4f, 2.9f }) site.At(east, 3.4f).DryingRack();
        site.At(-1.3f, 3.4f).Cauldron(0.4f);
        site.At(-1.3f, 3.4f, 0.35f).Smoke(0.9f, Palette.Snow);
        site.At(-2.7f, 0.9f).Peasant();
        site.Crowd(new(0.3f, 3.3f, 1.3f, 3.7f), 3);
        foreach (var (east, north) in new[] { (-3.1f, 4.4f), (-2.3f, 5.3f), (1.4f, 5.5f) }) site.At(east, north).FineTree(1.9f);
    }

    /// <summary>农场: a threshing floor, barns and fields, and a wheel that lifts the water.</summary>
    public static void Farm(Site site)
    {
        site.Earth(new(-2, -2.5f, 2, 5.2f));
        site.At(0.2f, 1.2f).Round(1.7f, site.Season == Season.Autumn ? Pigments.Gamboge.Pale(0.25f) : site.Style.Earth.Pale(0.3f));
        site.Fields(new(-4.9f, -2.4f, -2.3f, 3));
        site.Fields(new(2.3f, -2.4f, 3.9f, 2.2f));
        site.Water(site.At(2.8f, 3.5f).Pool(1.2f, 0.5f), site.Stream(0.3f, (3, 3.4f), (4.1f, 2.5f), (4.15f, 0), (4.1f, -2.4f)));
        site.At(1.75f, 3.8f).Reeds();
        site.At(2.8f, 3.5f).WaterWheel();
        site.At(-0.2f, 4).House(2.6f, 1.15f, Roofing.Thatch, 0.75f);
        site.At(0.3f, 4.6f, 1.2f).Smoke(1.3f, Palette.Snow);
        site.At(-2.5f, 3.6f).House(1.1f, 1.5f, Roofing.Thatch);
        foreach (var (east, north) in new[] { (1.4f, 3.3f), (-1.5f, 3.2f), (-3.6f, 3.5f) }) site.At(east, north).Haystack();
        site.At(-3, 1.2f).Ox();
        site.At(0.3f, 3.5f).Jars(2, 1);
        site.At(-0.7f, 3.5f).Person();
        site.Fowl(new(-1.2f, 2.7f, 1, 3.4f));
        foreach (var east in new[] { -2.15f, 2.15f }) site.At(east, -2.2f).Fence(0, 4.6f);
        foreach (var (east, north) in new[] { (-3.7f, 1.1f), (-2.9f, -1), (3, 0.6f), (3.4f, -1.2f) }) site.At(east, north).Peasant();
        site.Grove(new(-3.5f, 5.3f, 2, 5.8f), 5, height: 1.9f);
    }

    /// <summary>马场: stables and a paddock.</summary>
    public static void Stud(Site site)
    {
        var paddock = Grounds.Grown(0.5f);
        site.Lawn(paddock);
        site.Track(1.2f, (0, -2), (0, 0), (-0.6f, 4.4f));
        site.At(0, 1.2f).Round(2, site.Style.Earth);
        site.Pen(paddock, 3);
        foreach (var east in Site.Spread(-2.2f, 0.6f, 0.95f)) site.At(east, 4.55f).Horse(height: 0.7f);
        site.At(-0.8f, 4.5f).Shelter(3.8f, 0.95f, Roofing.Thatch, height: 0.95f);
        site.At(2.7f, 4.7f).Tent();
        site.At(1.6f, 5.2f).Banner(Pigments.Azurite, 2.2f);
        site.At(-3.5f, 4.6f).Haystack();
        site.At(-0.8f, 3.9f).Table(1.6f, Pigments.Gamboge);
        foreach (var north in Site.Spread(-1.1f, 3.5f, 0.92f))
            foreach (var side in new[] { -1, 1 })
                site.At(side * site.Chance.Range(2.2f, 3.7f), north + site.Chance.Within(0.4f)).Horse(height: 0.7f);
        site.At(1.4f, 3.5f).Horse(ridden: true);
    }
}
