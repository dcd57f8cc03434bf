namespace Fenggu.Graphics.Townscape;

/// <summary>What lies before a town's south wall, on either side of the gate: the life of a river, or that of the land.</summary>
static class Outskirts
{
    /// <summary>The outline of a water through points of the plan.</summary>
    public static Vector2[] Shore(this Site land, params (float East, float North)[] points)
    {
        var shore = new Contour([.. points.Select(point => land.Point(point.East, point.North))]);
        return Array.ConvertAll(shore.Spaced((int)(shore.Length / 12)), point => Noise.Warp(point, 70, 12));
    }

    /// <summary>A stretch of river with a landing, and more boats the greater the town.</summary>
    public static void Reach(this Site land, float west, float east)
    {
        var site = land.At(west, 0);
        var chance = site.Chance;
        var length = east - west;
        foreach (var along in Site.Spread(1.5f, length - 1.5f, 6.4f - 1.4f * (int)site.Style.Size))
            site.At(along + chance.Within(0.6f), chance.Range(0.8f, 3.2f))
                .Boat(sails: chance.OneIn(site.Style.Size == TownSize.Small ? 4 : 2));
        for (var swell = 0; swell < length * 2; swell++)
        {
            var crest = site.Somewhere(new(0, 0.4f, length, 3.2f)).Point();
            Vector2[] Wave(float below) =>
                Brush.Bow(crest + new Vector2(-13, below), crest + new Vector2(0, below - 7), crest + new Vector2(13, below));
            site.Brush.Strokes([Wave(0), Wave(4)], 1.2f, Palette.Snow.WithAlpha(0.55f));
        }
        var landing = site.At(length * chance.Range(0.25f, 0.75f), 4.2f);
        landing.Bridge(0.8f, 1.6f, hump: 0);
        landing.At(0, 0.5f).Person();
        landing.At(0.8f, 1.3f).Jars(3);
        if (site.Style.GrowsRice) site.At(chance.Range(0, length - 4), 3.6f).Lotus(new(0, 0, 4, 1));
        if (site.Style.Homes == Dwelling.Stilted)
            foreach (var aside in new[] { -4.2f, -2.2f, 2.8f }) landing.At(aside, chance.Within(0.3f)).Home(1.4f, 0.7f);
        site.At(chance.Range(0, length - 2), 2.6f).Fowl(new(0, 0, 1.8f, 0.9f));
    }

    /// <summary>A strip of land between moat and road, in lots of which no two neighbours are alike.</summary>
    public static void Suburb(this Site land, float west, float east)
    {
        List<Action<Site, Plot>> uses = [Crops, Orchard, Village, Crops, land.Style.HasHerds ? Caravan : Pond];
        if (land.Style.Size == TownSize.Great) uses[3] = Fair;
        var turn = (int)land.At(west, 0).Chance.Range(0, uses.Count);
        var edges = Site.Spread(west, east, 5.5f).ToList();
        foreach (var (from, to) in edges.Zip(edges.Skip(1)))
        {
            var use = uses[turn % uses.Count];
            use(land.At((from + to) / 2, 1), new((from - to) / 2 + 0.2f, 0, (to - from) / 2 - 0.2f, 2.5f));
            turn++;
        }
    }

    static void Crops(Site site, Plot lot) => site.Fields(lot);

    static void Village(Site site, Plot lot) => site.At(0, 0.5f).Hamlet();

    static void Orchard(Site site, Plot lot)
    {
        foreach (var north in new[] { 0.3f, 1.5f })
            foreach (var east in Site.Spread(lot.West + 0.6f, lot.East - 0.6f, 1.3f))
                if (site.Style.IsEvergreen || site.Style.HasHerds) site.At(east, north).Tree();
                else site.At(east, north).FineTree(1.3f);
    }

    static void Pond(Site site, Plot lot)
    {
        site.Water(site.At(0, 1.1f).Pool(lot.East - 0.5f, 0.95f));
        site.Lotus(new(-1.2f, 0.7f, 0.3f, 1.5f));
        site.Fowl(new(0.3f, 0.7f, 1.3f, 1.4f));
        site.At(lot.West, 1.8f).Tree(TreeKind.Willow, 1.9f);
        site.At(lot.East, 0.2f).Ox();
    }

    static void Caravan(Site site, Plot lot)
    {
        foreach (var east in Site.Spread(lot.West + 0.5f, lot.East - 0.8f, 1.1f)) site.At(east, 0.3f).Camel();
        site.At(lot.East, 0.3f).Person();
        foreach (var east in new[] { -1.2f, 0.9f }) site.At(east, 1.6f).Tent();
    }

    static void Fair(Site site, Plot lot)
    {
        site.Earth(lot);
        foreach (var east in Site.Spread(lot.West + 0.8f, lot.East - 0.8f, 1.6f)) site.At(east, 1.5f).Stall();
        site.Crowd(lot with { North = 1.2f }, 12);
    }
}
