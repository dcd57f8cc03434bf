namespace Fenggu.Graphics.Townscape;

/// <summary>Trees, reeds and flowers as the season and the land have them.</summary>
static class Greenery
{
    const int Variants = 3;

    public static void Tree(this Site site, TreeKind? wanted = null, float height = 1.5f)
    {
        var kind = wanted ?? site.Chance.Pick<TreeKind>(site.Style.Trees);
        if (kind == TreeKind.Bamboo && site.Style.HasHerds) kind = TreeKind.Fir;
        var leaves = LeavesOf(site, kind);
        if (site.IsSnowy && kind is TreeKind.Leafy or TreeKind.Willow)
        {
            kind = TreeKind.Bare;
            leaves = default;
        }
        Plant(site, kind, leaves, height);
    }

    /// <summary>A garden's pride: peach in spring, maple in autumn, plum in the snow.</summary>
    public static void FineTree(this Site site, float height = 1.5f)
    {
        if (!site.IsSnowy)
        {
            Plant(site, TreeKind.Leafy, site.Palette.Leaves[site.Season == Season.Spring ? 3 : 2], height);
            return;
        }
        site.Figure("plum", Math.Min(height, site.Headroom), brush =>
        {
            var chance = new Chance("plum");
            new Trees(brush, chance, 3).Paint(TreeKind.Bare, default);
            var blossoms = Enumerable.Range(0, 70).Select(_ => Silhouettes.Around(chance.Range(0, 1), 38, 24) * chance.Range(0.2f, 1));
            brush.Dots(blossoms.Select(blossom => blossom - new Vector2(0, 68)), 1.7f, 1.7f, Pigments.Rouge);
        });
    }

    public static void Grove(this Site site, Plot plot, int count, TreeKind? kind = null, float height = 1.5f)
    {
        for (var i = 0; i < count; i++) site.Somewhere(plot).Tree(kind, height);
    }

    public static void Shrub(this Site site) => site.Figure("shrub", site.Chance.Range(0.25f, 0.5f), brush =>
    {
        var chance = new Chance("shrub");
        var leaves = site.Season == Season.Autumn ? site.Palette.Leaves[3] : site.Palette.Leaves[0];
        foreach (var (color, lift) in new[] { (leaves.Deep(0.45f), 0), (leaves, 10), (site.Snowed(leaves.Pale(0.3f)), 24) })
        {
            var dabs = Enumerable.Range(0, 34 - lift)
                .Select(_ => Silhouettes.Around(chance.Range(0.5f, 1), 62, 66) * chance.Range(0.2f, 1));
            brush.Dots(dabs.Select(dab => dab - new Vector2(lift / 3f, lift)), 12 - lift / 6f, 9 - lift / 8f, color);
        }
    }, site.Chance.OneIn(3));

    public static void Reeds(this Site site) => site.Figure("reeds", site.Chance.Range(0.4f, 0.65f), brush =>
    {
        var chance = new Chance("reeds");
        var green = site.Season < Season.Autumn ? site.Palette.Slope.Deep(0.3f) : Pigments.Ochre;
        var blades = Site.Spread(-36, 36, 6)
            .Select(x => Brush.Bow(new(x, chance.Within(5)), new(x, -55), new(x * 1.5f + 16, -chance.Range(50, 100)))).ToList();
        brush.Strokes(blades, 4.5f, green);
        if (site.Season >= Season.Autumn) brush.Dots(blades.Select(blade => blade[^1]), 7, 3.5f, Pigments.Silk);
    }, site.Chance.OneIn(3));

    /// <summary>A sprinkle of wild flowers, or of fallen leaves.</summary>
    public static void Flowers(this Site site)
    {
        if (site.IsSnowy || !site.IsClear) return;
        var color = site.Season == Season.Autumn
            ? site.Palette.Leaves[1]
            : site.Chance.Pick(Pigments.Silk, Pigments.Peach, Pigments.Gamboge);
        site.Brush.Dots(Enumerable.Range(0, 12).Select(_ => site.Somewhere(new(-0.4f, -0.18f, 0.4f, 0.18f)).Point()), 1.1f, 0.9f, color);
    }

    // Jointed canes whose leaves hang in threes, like the character 个.
    static void Bamboo(Brush brush, Chance chance, Color leaves)
    {
        foreach (var color in new[] { leaves.Deep(0.4f), leaves.Pale(0.12f) })
            foreach (var x in Site.Spread(-12, 12, 12))
            {
                var cane = Brush.Bow(new(x + chance.Within(5), chance.Within(3)), new(x, -55),
                    new(x * 1.8f + chance.Within(12), -chance.Range(75, 104)), 10);
                brush.Line(cane, 1.3f, color.Deep(0.15f));
                brush.Dots(cane, 1.2f, 0.4f, color.Deep(0.6f));
                var sprays = cane[4..].SelectMany(joint =>
                    new[] { joint + new Vector2(chance.Range(2, 11), -3), joint - new Vector2(chance.Range(2, 11), 0) });
                Vector2[] Leaf(Vector2 stem, Vector2 tip) =>
                    [stem, stem + tip / 2 + new Vector2(1, -0.8f), stem + tip, stem + tip / 2 - new Vector2(1, -0.8f)];
                foreach (var spray in sprays)
                    foreach (var aside in new[] { -7f, 0, 7 })
                        brush.Fill(Leaf(spray, new(aside + chance.Within(3), chance.Range(4, 9))), color);
            }
    }

    static Color LeavesOf(Site site, TreeKind kind) => kind switch
    {
        TreeKind.Pine or TreeKind.Fir => Palette.Pine,
        TreeKind.Bamboo => site.Snowed(Color.Rgb(0x6A9560).Mix(site.Palette.Slope, 0.3f), 0.25f),
        TreeKind.Palm => Color.Rgb(0x5C9A58),
        TreeKind.Willow => site.Season switch
        {
            Season.Spring => Color.Rgb(0xA9C468),
            Season.Summer => Color.Rgb(0x6FA35C),
            _ => Color.Rgb(0xC9B85A),
        },
        _ => site.Chance.Pick<Color>(site.Palette.Leaves),
    };

    static void Plant(Site site, TreeKind kind, Color leaves, float height)
    {
        var key = (kind, leaves, Variant: (int)site.Chance.Range(0, Variants));
        if (!site.IsClear) return;
        // Chance has the last word, or a grove that lacks headroom would look shorn.
        height = Math.Min((kind == TreeKind.Palm ? 1.3f : 1) * height, site.Headroom / 1.2f) * site.Chance.Range(0.8f, 1.2f);
        site.Figure(key, height, brush =>
        {
            var chance = new Chance($"{kind}{key.Variant}{leaves.Hex}");
            if (kind == TreeKind.Pine) Conifers.Pine(brush, chance, site.IsSnowy);
            else if (kind == TreeKind.Fir) Conifers.Cypress(brush, chance, site.IsSnowy);
            else if (kind == TreeKind.Palm) Palms.Paint(brush, chance, leaves);
            else if (kind == TreeKind.Bamboo) Bamboo(brush, chance, leaves);
            else new Trees(brush, chance, site.Style.LeafDetail).Paint(kind, leaves, site.IsSnowy);
        });
    }
}
