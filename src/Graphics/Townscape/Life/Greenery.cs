namespace Fenggu.Graphics;

/// <summary>Trees and rocks as the season and the land have them.</summary>
static class Greenery
{
    const int Variants = 3;

    public static void Tree(this Site site, TreeKind? wanted = null, float height = 1.5f)
    {
        var kind = wanted ?? site.Chance.Pick<TreeKind>(site.Style.Trees);
        var leaves = LeavesOf(site, kind);
        if (site.IsSnowy && kind is TreeKind.Leafy or TreeKind.Willow) (kind, leaves) = (TreeKind.Bare, default);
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
        site.Figure("plum", height, brush =>
        {
            var chance = new Chance("plum");
            new Trees(brush, chance, 3).Paint(TreeKind.Bare, default);
            brush.Dots(Enumerable.Range(0, 70).Select(_ => new Vector2(chance.Within(20) + chance.Within(20), -72 + chance.Within(24))), 1.9f, 1.9f,
                Pigments.Rouge);
        });
    }

    public static void Grove(this Site site, Plot plot, int count, TreeKind? kind = null, float height = 1.5f)
    {
        for (var i = 0; i < count; i++) site.Somewhere(plot).Tree(kind, height);
    }

    public static void Reeds(this Site site) => site.Figure("reeds", site.Chance.Range(0.4f, 0.65f), brush =>
    {
        var (chance, green) = (new Chance("reeds"), site.Season < Season.Autumn ? site.Palette.Slope.Deep(0.3f) : Pigments.Ochre);
        var blades = Site.Spread(-36, 36, 6).Select(x => Brush.Bow(new(x, chance.Within(5)), new(x, -55), new(x * 1.5f + 16, -chance.Range(50, 100)))).ToList();
        brush.Strokes(blades, 4.5f, green);
        if (site.Season >= Season.Autumn) brush.Dots(blades.Select(blade => blade[^1]), 7, 3.5f, Pigments.Silk);
    }, site.Chance.OneIn(3));

    /// <summary>A sprinkle of wild flowers, or of fallen leaves.</summary>
    public static void Flowers(this Site site)
    {
        if (site.IsSnowy || !site.IsClear) return;
        var color = site.Season == Season.Autumn ? site.Palette.Leaves[1] : site.Chance.Pick(Pigments.Silk, Pigments.Peach, Pigments.Gamboge);
        site.Brush.Dots(Enumerable.Range(0, 12).Select(_ => site.Somewhere(new(-0.4f, -0.18f, 0.4f, 0.18f)).Point()), 1.1f, 0.9f, color);
    }

    /// <summary>坡: a low fold of the ground, one line with a wash below it.</summary>
    public static void Swell(this Site site, float width)
    {
        var (seed, color) = (site.Chance.Range(0, 99), site.IsSnowy ? Pigments.Mist : site.Rock().Slope);
        var crest = Brush.Trace(17, part =>
            site.Point((part - 0.5f) * width, 0, width * 0.11f * MathF.Sin(part * MathF.PI) * (1 + Noise.Rough(seed + part * 3.5f))));
        site.Brush.Wash(crest, crest.Min(point => point.Y), crest[0].Y, [color.WithAlpha(0.6f), color.WithAlpha(0)]);
        site.Brush.Stroke(crest[1..^2], 1, Site.Ink.WithAlpha(0.45f));
        site.Brush.Dots(Enumerable.Range(0, 5).Select(_ => Noise.Warp(site.Chance.Pick<Vector2>(crest[3..9]), 1, 5)), 1.5f, 0.9f, color.Deep(0.55f));
    }

    /// <summary>A few grey stones.</summary>
    public static void Boulders(this Site site, float height)
    {
        var variant = site.Chance.Pick(0, 1, 2);
        site.Figure(("boulders", variant), height, brush =>
        {
            var (chance, stone) = (new Chance("boulders" + variant), Color.Rgb(0x93A09A));
            brush.Oval(new(24, 0), 100, 14, Site.Shadow);
            foreach (var (x, y, size) in new[] { (0f, -6f, 1f), (chance.Pick(-52, 52), 2, 0.58f), (chance.Within(26), 9, 0.36f) })
            {
                var outline = Brush.Trace(8, part => new Vector2(x, y)
                    - size * chance.Range(0.75f, 1.1f) * new Vector2(58 * MathF.Cos(part * MathF.PI), 96 * MathF.Sin(part * MathF.PI)));
                brush.Wash(outline, y - 96 * size, y, [site.Snowed(stone.Mix(site.Palette.Slope, 0.4f).Pale(0.2f)), stone.Mix(site.Palette.Foot, 0.5f)]);
                brush.Fill([.. outline[4..], new(x + 14 * size, y), new(x + 20 * size, y - 40 * size)], Site.Shadow.WithAlpha(0.3f));
                brush.Line(outline, 3.4f, Site.Ink);
            }
        });
    }

    /// <summary>From a knoll to a mountain, by its size.</summary>
    public static void Crag(this Site site, float width, float height, int spurs = 2)
    {
        var style = site.Rock() with { Line = Math.Clamp(height * 0.4f, 0.7f, 1.3f), Roundness = height < 1.5f ? 0.9f : site.Style.Roundness };
        var mountain = new Mountain(site.Brush, style, site.Chance);
        site.Stand(width * 0.6f, 0.1f, height, () => mountain.Paint(site.Point(up: -height * 0.15f), width * Diorama.Cell, height * 1.15f * Diorama.Cell, spurs));
    }

    public static MountainStyle Rock(this Site site)
    {
        var (palette, barren) = (site.Palette, site.Style.Barrenness);
        return site.IsSnowy
            ? new(Palette.Snow, Color.Rgb(0xC3CFD2), Color.Rgb(0xA9B4B2))
            : new(palette.Summit.Mix(Pigments.Ochre, barren * 0.6f), palette.Slope.Mix(palette.Foot, barren), palette.Foot);
    }

    // Jointed canes whose leaves hang in threes, like the character 个.
    static void Bamboo(Brush brush, Chance chance, Color leaves)
    {
        foreach (var color in new[] { leaves.Deep(0.4f), leaves.Pale(0.12f) })
            foreach (var x in Site.Spread(-12, 12, 12))
            {
                var cane = Brush.Bow(new(x + chance.Within(5), chance.Within(3)), new(x, -55), new(x * 1.8f + chance.Within(12), -chance.Range(75, 104)), 10);
                brush.Line(cane, 1.3f, color.Deep(0.15f));
                brush.Dots(cane, 1.2f, 0.4f, color.Deep(0.6f));
                var sprays = cane[4..].SelectMany(joint => new[] { joint + new Vector2(chance.Range(2, 11), -3), joint - new Vector2(chance.Range(2, 11), 0) });
                Vector2[] Leaf(Vector2 stem, Vector2 tip) => [stem, stem + tip / 2 + new Vector2(1, -0.8f), stem + tip, stem + tip / 2 - new Vector2(1, -0.8f)];
                foreach (var spray in sprays)
                    foreach (var aside in new[] { -7f, 0, 7 }) brush.Fill(Leaf(spray, new(aside + chance.Within(3), chance.Range(4, 9))), color);
            }
    }

    static Color LeavesOf(Site site, TreeKind kind) => kind switch
    {
        TreeKind.Pine or TreeKind.Fir => Palette.Pine,
        TreeKind.Bamboo => site.Snowed(Color.Rgb(0x6A9560).Mix(site.Palette.Slope, 0.3f), 0.25f),
        TreeKind.Willow => site.Season switch
        {
            Season.Spring => Color.Rgb(0xA9C468), Season.Summer => Color.Rgb(0x6FA35C), _ => Color.Rgb(0xC9B85A),
        },
        _ => site.Chance.Pick<Color>(site.Palette.Leaves),
    };

    static void Plant(Site site, TreeKind kind, Color leaves, float height)
    {
        var key = (kind, leaves, Variant: (int)site.Chance.Range(0, Variants));
        if (!site.IsClear) return;
        site.Figure(key, height * site.Chance.Range(0.8f, 1.2f), brush =>
        {
            var chance = new Chance($"{kind}{key.Variant}{leaves.Hex}");
            if (kind == TreeKind.Pine) Conifers.Pine(brush, chance, site.IsSnowy);
            else if (kind == TreeKind.Fir) Conifers.Cypress(brush, chance, site.IsSnowy);
            else if (kind == TreeKind.Bamboo) Bamboo(brush, chance, leaves);
            else new Trees(brush, chance, 4).Paint(kind, leaves, site.IsSnowy);
        });
    }
}
