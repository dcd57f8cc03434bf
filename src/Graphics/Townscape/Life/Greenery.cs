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

    /// <summary>From a garden rock to a mountain, by its size.</summary>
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

    static Color LeavesOf(Site site, TreeKind kind) => kind switch
    {
        TreeKind.Pine or TreeKind.Fir => Palette.Pine.Pale(0.08f),
        TreeKind.Bamboo => Color.Rgb(0x5F9660),
        TreeKind.Willow => site.Season switch
        {
            Season.Spring => Color.Rgb(0xA9C468), Season.Summer => Color.Rgb(0x6FA35C), _ => Color.Rgb(0xC9B85A),
        },
        _ => site.Chance.Pick<Color>(site.Palette.Leaves),
    };

    static void Plant(Site site, TreeKind kind, Color leaves, float height)
    {
        var key = (kind, leaves, Variant: (int)site.Chance.Range(0, Variants));
        site.Figure(key, height * site.Chance.Range(0.8f, 1.2f),
            brush => new Trees(brush, new($"{kind}{key.Variant}{leaves.Hex}"), 4).Paint(kind, leaves, site.IsSnowy));
    }
}
