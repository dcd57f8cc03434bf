namespace Fenggu.Graphics.Townscape;

/// <summary>Houses, halls and towers of timber.</summary>
static class Buildings
{
    public static readonly Color Timber = Color.Rgb(0x7A5536), Stone = Color.Rgb(0xC4BCA6), Indoors = Color.Rgb(0x3D2C24);

    /// <summary>A plastered house; one that is deeper than wide turns its gable to the south and its door to the east.</summary>
    public static void House(this Site site, float width, float depth, Roofing? roofing = null, float height = 0.68f, bool open = false)
    {
        var tiles = site.Style.Tiles.Mix(site.Chance.Pick(Palette.Bark, Palette.Masonry, Palette.Tiles), site.Chance.Range(0, 0.3f));
        var roof = roofing ?? new(tiles);
        var wall = site.Style.Plaster.Deep(site.Chance.Range(0, 0.08f));
        var isTurned = depth > width * 0.9f;
        var rise = 0.14f + 0.24f * Math.Min(width * 0.8f, depth);
        site.CastShadow(width, depth, height);
        site.Stand(width, depth, height + rise, () =>
        {
            site.Block(width, depth, height, wall);
            var east = site.At(width / 2, 0);
            if (isTurned)
                site.Inked([site.Point(-width / 2, 0, height), site.Point(width / 2, 0, height), site.Point(0, 0, height + rise)], wall);
            else site.Inked([east.Point(0, 0, height), east.Point(0, depth, height), east.Point(0, depth / 2, height + rise)],
                wall.Deep(0.3f));
            site.Brush.Fill(site.Front(-width / 2, width / 2, 0, 0.07f), Stone.Deep(0.3f));
            if (isTurned) site.Brush.Fill(east.Side(depth * 0.4f, depth * 0.6f, 0, 0.38f), Indoors);
            if (isTurned) Facades.Lattice(site, -0.13f, 0.13f, 0.22f, 0.42f);
            else Facades.HouseFront(site, width, height, open);
            site.Brush.Fill(site.Front(-width / 2, width / 2, height - (isTurned ? 0.04f : 0.2f), height), Site.Shadow);
            new TiledRoof(site.At(0, depth / 2, height), width + 0.26f, depth + 0.14f, rise, roof).Paint();
        });
    }

    /// <summary>A pillared hall under a hipped roof; with more storeys, a tower with galleries.</summary>
    public static void Hall(this Site site, float width, float depth, int storeys = 1, Color? tiles = null, Color? pillars = null)
    {
        var height = Math.Min(1.15f, 0.64f + width * 0.13f);
        var roofing = new Roofing(tiles ?? site.Style.Glaze, Hipped: true);
        site.CastShadow(width, depth, height * MathF.Sqrt(storeys));
        site.Stand(width, depth, (height + 0.3f) * storeys + 0.8f, () =>
        {
            var floor = site;
            var wide = width;
            var deep = depth;
            for (var storey = 1; storey <= storeys; storey++)
            {
                var tall = storey == 1 ? height : height * 0.82f;
                var eaves = 0.2f + wide * 0.06f;
                Facades.Colonnade(floor, wide, deep, tall, pillars ?? Palette.Pillar);
                if (storey > 1) floor.At(0, -0.06f).Railing(wide + 0.2f, deep + 0.1f, pillars ?? Palette.Pillar);
                var rise = storey == storeys ? 0.22f + deep * 0.36f : 0.3f;
                new TiledRoof(floor.At(0, deep / 2, tall), wide + 2 * eaves, deep + eaves * 0.7f, rise, roofing).Paint();
                floor = floor.At(0, deep * 0.14f, tall + 0.13f);
                wide *= 0.78f;
                deep *= 0.72f;
            }
        });
    }

    /// <summary>A roof on four posts: a pavilion or a shed.</summary>
    public static void Shelter(this Site site, float width, float depth, Roofing roofing, Color? posts = null, float height = 0.72f)
    {
        site.CastShadow(width, depth, 0.3f);
        site.Stand(width, depth, height + 0.6f, () =>
        {
            foreach (var north in new[] { depth, 0 })
                foreach (var east in Site.Spread(-width / 2, width / 2, 0.9f)) site.At(east, north).Pole(height, posts ?? Timber, 1.8f);
            new TiledRoof(site.At(0, depth / 2, height), width + 0.4f, depth + 0.24f, 0.2f + depth * 0.4f, roofing).Paint();
        });
    }

    /// <summary>台: a stone platform with steps and a balustrade. Gives the middle of its top's front edge.</summary>
    public static Site Terrace(this Site site, float width, float depth, float height, float stairs = 1)
    {
        site.CastShadow(width, depth, height);
        site.Stand(width, depth, height + 0.2f, () =>
        {
            site.Block(width, depth, height, Stone, 0.04f);
            Ramparts.Courses(site, width, height, 0.04f, Stone, bricks: true);
            if (height > 0.25f) site.At(0, 0.05f, height).Railing(width - 0.1f, depth - 0.1f, Palette.Plaster);
            Stairs(site, stairs, height);
        });
        return site.Up(height);
    }

    /// <summary>阙: one of the pair of towers that flank an approach, with its lesser tower on the outer side.</summary>
    public static void Que(this Site site, int side, float height)
    {
        var roofing = new Roofing(site.Style.Glaze, Hipped: true);
        foreach (var (at, width, tall) in new[] { (site.At(side * 0.42f, 0.04f), 0.36f, height * 0.58f), (site, 0.5f, height) })
        {
            at.CastShadow(width, 0.3f, tall / 2);
            at.Stand(width - 0.03f, 0.3f, tall + 0.7f, () =>
            {
                at.Block(width + 0.12f, 0.34f, 0.14f, Stone.Deep(0.1f));
                at.At(0, 0.03f, 0.14f).Block(width, 0.28f, tall - 0.4f, Stone.Pale(0.3f), 0.03f);
                at.Brush.Inked(at.At(0, 0.04f).Front(-width * 0.24f, width * 0.24f, 0.3f, tall - 0.45f), Stone, Palette.Pillar, Site.Line);
                at.Brush.Dots(Site.Spread(0.42f, tall - 0.55f, 0.2f).Select(up => at.Point(0, 0.04f, up)), 1.8f, 2.2f, Stone.Deep(0.35f));
                Facades.Colonnade(at.Up(tall - 0.3f), width + 0.06f, 0.32f, 0.32f, Palette.Pillar);
                new TiledRoof(at.At(0, 0.16f, tall), width + 0.55f, 0.52f, 0.26f, roofing).Paint();
            });
        }
    }

    /// <summary>A low wall capped with tiles around a yard, open by a gap in the south.</summary>
    public static void YardWall(this Site site, Plot yard, float gap, Color? color = null)
    {
        const float Thick = 0.08f;
        var wall = color ?? site.Style.Plaster;
        var wing = (yard.Width - gap) / 2;
        WallRun(site.At(yard.Middle, yard.North - Thick), yard.Width, Thick, wall);
        foreach (var east in new[] { yard.West + Thick / 2, yard.East - Thick / 2 })
            WallRun(site.At(east, yard.South + Thick), Thick, yard.Depth - 2 * Thick, wall);
        foreach (var east in new[] { yard.West + wing / 2, yard.East - wing / 2 }) WallRun(site.At(east, yard.South), wing, Thick, wall);
    }

    /// <summary>Along the south and east edges of a floor; painted at once.</summary>
    public static void Railing(this Site site, float width, float depth, Color color)
    {
        const float Height = 0.16f;
        Vector2[] Rail(float up) => [site.Point(-width / 2, 0, up), site.Point(width / 2, 0, up), site.Point(width / 2, depth, up)];
        var feet = Site.Spread(-width / 2, width / 2, 0.2f).Select(east => site.At(east, 0))
            .Concat(Site.Spread(0, depth, 0.2f).Select(north => site.At(width / 2, north)));
        Vector2[][] bars = [Rail(0.02f), Rail(Height), .. feet.Select(foot => new[] { foot.Point(), foot.Point(up: Height + 0.03f) })];
        site.Brush.Lines(bars, 1.6f, color.Deep(0.65f));
        site.Brush.Lines(bars, 0.8f, color);
    }

    static void WallRun(Site site, float width, float depth, Color color)
    {
        const float Height = 0.3f;
        site.CastShadow(width, depth, Height);
        site.Stand(width, depth, Height, () =>
        {
            site.Block(width, depth, Height, color);
            site.Inked(site.Flat(new Plot(-width / 2, 0, width / 2, depth).Grown(0.025f), Height),
                site.Snowed(site.Style.Tiles.Pale(0.1f)));
        });
    }

    public static void Stairs(Site site, float width, float height)
    {
        var half = width / 2;
        var run = height * 0.6f;
        site.Inked([site.Point(half, -run), site.Point(half), site.Point(half, 0, height)], Stone.Deep(0.3f));
        Vector2[] Tread(float part) =>
            [site.Point(-half, (part - 1) * run, part * height), site.Point(half, (part - 1) * run, part * height)];
        site.Inked([.. Tread(0), .. Tread(1).Reverse()], Stone.Pale(0.45f));
        site.Brush.Lines(Site.Spread(0, 1, 0.06f / height).Select(Tread), 0.7f, Stone.Deep(0.4f));
    }
}
