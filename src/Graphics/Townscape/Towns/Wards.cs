namespace Fenggu.Graphics.Townscape;

/// <summary>里坊: the wards where the townsfolk live, which fill whatever ground is left between streets and facilities.</summary>
static class Wards
{
    const float Lane = 0.22f, LotWidth = 2.7f, LotDepth = 2.4f;

    public static void Fill(Site site, Plot band, IEnumerable<Plot> taken)
    {
        var west = band.West;
        foreach (var plot in taken.Where(plot => plot.South < band.North - 1 && plot.North > band.South + 1).OrderBy(plot => plot.West))
        {
            Ward(site, band with { West = west, East = Math.Min(plot.West, band.East) });
            west = Math.Max(west, plot.East);
        }
        Ward(site, band with { West = west });
    }

    /// <summary>A few thatched cottages outside the walls.</summary>
    public static void Hamlet(this Site site)
    {
        site.Earth(new(-1.6f, -0.3f, 1.8f, 1.4f));
        if (site.Style.Homes == Dwelling.Gabled) site.At(-0.3f, 0.9f).House(1.5f, 0.7f, Roofing.Thatch);
        else site.At(-0.3f, 0.9f).Home(1.5f, 0.7f);
        site.At(1.3f, 0).House(0.75f, 1.1f, Roofing.Thatch);
        site.At(-1.3f, 0.2f).Haystack();
        site.At(-1.7f, -0.3f).Fence(1.5f, 0);
        site.At(0.1f, 0.3f).Person();
        site.Fowl(new(-0.8f, -0.1f, 0.6f, 0.6f));
        site.At(-1.6f, 1.5f).Tree();
        site.At(1.2f, 1.7f).FineTree();
    }

    static void Ward(Site site, Plot ward)
    {
        if (ward.Width < 0.5f) return;
        var chance = site.At(ward.West, ward.South).Chance;
        if (ward.Width < 1.7f)
        {
            foreach (var north in Site.Spread(ward.South + 0.4f, ward.North - 0.6f, 1.5f)) site.At(ward.Middle, north).Tree(height: 1.3f);
            return;
        }
        var rows = Site.Spread(ward.South, ward.North + Lane, LotDepth).ToList();
        foreach (var (south, north) in rows.Zip(rows.Skip(1)))
        {
            var edges = Site.Spread(ward.West + Lane, ward.East, LotWidth * chance.Range(0.8f, 1.05f)).ToList();
            foreach (var (west, east) in edges.Zip(edges.Skip(1)))
            {
                Action<Site, Plot> build = (site.Style.Size, IsOnStreet: south == ward.South) switch
                {
                    (TownSize.Small, true) => chance.Pick(Shops, Cottage, Courtyard),
                    (TownSize.Small, false) => chance.Pick(Cottage, Cottage, Allotment, Allotment, Courtyard),
                    (TownSize.Great, true) => chance.Pick(Shops, Shops, Shops, Shops, Manor),
                    (TownSize.Great, false) => chance.Pick(Courtyard, Courtyard, Courtyard, Manor),
                    (_, true) => chance.Pick(Shops, Shops, Courtyard),
                    _ => chance.Pick(Courtyard, Courtyard, Courtyard, Courtyard, Courtyard, Manor, Cottage),
                };
                var half = (east - west - Lane) / 2;
                build(site.At(west + half, south), new(-half, 0, half, north - south - Lane));
            }
        }
    }

    static Roofing? RoofOf(Site site) => site.Chance.OneIn(site.Style.ThatchOneIn) ? Roofing.Thatch : null;

    static void Courtyard(Site site, Plot lot)
    {
        var side = site.Chance.Pick(-1, 1);
        var width = Math.Min(2.1f, lot.Width * site.Chance.Range(0.62f, 0.85f));
        site.Earth(lot.Grown(-0.1f), site.Style.Earth.Deep(0.06f));
        site.YardWall(lot, 0.5f);
        site.At(-side * (lot.East - 0.12f - width / 2), lot.North - 0.85f).Home(width, 0.72f);
        if (lot.Width > 2) site.At(side * (lot.East - 0.44f), 0.2f).Home(0.62f, 1, 0.5f);
        site.At(0, -0.08f).Shelter(0.44f, 0.16f, new(site.Style.Tiles), height: 0.46f);
        var corner = site.At(-side * (lot.East - 0.35f), 0.55f);
        if (site.Chance.OneIn(3)) corner.Jars(1);
        else corner.Tree(height: 1.2f);
        if (site.Chance.OneIn(2)) site.At(0, 0.8f).Person();
        if (site.Chance.OneIn(site.IsSnowy ? 2 : 5))
            site.At(0, lot.North - 0.5f, 1).Smoke(1.2f, site.IsSnowy ? Pigments.Mist : Palette.Snow);
    }

    /// <summary>A rich household with its watchtower.</summary>
    static void Manor(Site site, Plot lot)
    {
        site.Paving(lot);
        site.YardWall(lot, 0.5f);
        var tower = site.At(lot.West + 0.65f, lot.North - 0.85f);
        var storeys = site.Chance.Pick(2, 2, 2, 3);
        tower.Hall(0.85f, 0.6f, tower.Headroom < 3 ? 1 : storeys, site.Style.Tiles, Buildings.Timber);
        if (lot.Width > 2.8f) site.At(0.62f, lot.North - 0.9f).House(lot.Width - 1.6f, 0.75f);
        else if (lot.Width > 2) site.At(lot.East - 0.45f, 0.6f).House(0.65f, 1.3f);
        site.At(0.3f, 0.5f).Person();
        site.At(lot.West + 0.4f, 0.4f).FineTree(1.1f);
    }

    static void Cottage(Site site, Plot lot)
    {
        if (site.Style.Barrenness < 1) site.Lawn(lot);
        site.Bed(new(lot.West + 0.1f, 0.1f, 0.2f, 1));
        site.At(lot.West + 0.75f, lot.North - 0.8f).Home(1.2f, 0.65f);
        site.At(lot.West, 0).Fence(lot.Width, 0);
        site.Grove(new(0.5f, 0.4f, lot.East, lot.North), 2);
    }

    /// <summary>A small town has room for greens and fruit trees within its walls.</summary>
    static void Allotment(Site site, Plot lot)
    {
        site.Bed(lot with { North = lot.North - 0.7f });
        site.At(lot.West + 0.4f, lot.North - 0.3f).Haystack();
        site.Grove(new(0, lot.North - 0.5f, lot.East, lot.North), 2);
    }

    static void Shops(Site site, Plot lot)
    {
        var count = lot.Width > 2.3f ? 2 : 1;
        var width = lot.Width / count;
        for (var shop = 0; shop < count; shop++)
        {
            var front = site.At(lot.West + width * (shop + 0.5f), 0.3f);
            if (site.Style.Size > TownSize.Small && site.Chance.OneIn(3))
                front.Hall(Math.Min(1.5f, width - 0.35f), 0.7f, 2, site.Style.Tiles, Buildings.Timber);
            else front.House(width - 0.2f, 0.7f, RoofOf(site), site.Chance.Range(0.6f, 0.75f), open: true);
            if (site.Chance.OneIn(2)) front.At(0, -0.32f).Table();
            else front.At(width / 2 - 0.2f, -0.2f).ShopFlag(site.Chance.Pick("米", "布", "盐", "饼", "漆"), Pigments.Ochre, 1.15f);
        }
        site.At(lot.West + 0.75f, lot.North - 0.65f).Home(1.3f, 0.6f);
        site.At(lot.East - 0.3f, lot.North - 0.3f).Tree();
    }
}
