namespace Fenggu.Graphics.Townscape;

/// <summary>Town walls of rammed earth or brick with their gates and towers.</summary>
static class Ramparts
{
    public const float Height = 1.35f, Thickness = 0.7f;
    const float GateWidth = 4.6f, TowerWidth = 1.7f, Batter = 0.12f;

    /// <summary>The whole circuit, with corner towers and a gate in the south.</summary>
    public static void TownWall(this Site site, Plot town, float gate, int storeys = 2)
    {
        var west = town.West + TowerWidth / 2;
        var east = town.East - TowerWidth / 2;
        Curtain(site.At(0, town.South), west, gate - GateWidth / 2);
        Curtain(site.At(0, town.South), gate + GateWidth / 2, east);
        // The far wall is kept low and thin, so that the hills show over it.
        site.At(town.Middle, town.North).Wall(east - west, Thickness / 3, Height * 0.6f);
        foreach (var side in new[] { town.West, town.East })
        {
            site.At(side, town.South + 1).Wall(Thickness, town.Depth - 1.25f);
            foreach (var north in Site.Spread(town.South + 4, town.North - 4, 4))
            {
                site.At(side, north, Height).Soldier();
                site.At(side, north + 1.5f, Height).Standard(1.2f);
            }
            foreach (var north in new[] { town.South, town.North })
            {
                var top = site.At(side, north - 0.25f).Bastion(TowerWidth, 1.25f, Height + 0.25f).At(0, 0.35f);
                if (storeys == 1) top.Shelter(0.9f, 0.5f, Roofing.Thatch);
                else top.Hall(1, 0.6f, north == town.South ? storeys : 1);
            }
        }
        site.At(gate, town.South - 0.35f).Gatehouse(GateWidth, storeys);
    }

    public static void Gatehouse(this Site site, float width, int storeys)
    {
        const float Depth = 1.6f, Tall = Height + 0.4f;
        var top = site.Bastion(width, Depth, Tall);
        site.Stand(width, Depth, Tall, () =>
        {
            Gateway(site, 1, 1.15f);
            if (storeys > 2) foreach (var east in new[] { -1.35f, 1.35f }) Gateway(site.At(east, 0), 0.7f, 0.9f);
            site.Inked(site.Front(-0.34f, 0.42f, 1.3f, 1.6f), Pigments.Lacquer);
            // A tablet is read from the right.
            site.Brush.Write(string.Concat(site.Style.GateName.Reverse()), site.Point(0.04f, 0, 1.45f), 10.5f, Pigments.Apricot);
        });
        top.At(0, 0.45f).Hall(width * 0.68f, 0.95f, storeys);
        foreach (var side in new[] { -1, 1 }) top.At(side * (width / 2 - 0.3f), 0.3f).Standard(2);
    }

    /// <summary>A block of wall with battlements. Gives the middle of its top's front edge.</summary>
    public static Site Bastion(this Site site, float width, float depth, float height)
    {
        var color = site.Style.Rampart;
        site.CastShadow(width, depth, height);
        site.Stand(width, depth, height + 0.2f, () =>
        {
            site.Block(width, depth, height, color, Batter);
            Courses(site, width, height, Batter, color, site.Style.HasBrickWalls);
            Merlons(site.At(0, Batter, height), width - 2 * Batter, depth - 2 * Batter, returns: true);
        });
        return site.Up(height);
    }

    /// <summary>A stretch of wall that runs the longer way.</summary>
    public static void Wall(this Site site, float width, float depth, float height = Height)
    {
        var color = site.Style.Rampart;
        Vector2[] SideCourse(float up) => [site.Point(width / 2, 0, up), site.Point(width / 2, depth, up)];
        site.CastShadow(width, depth, height);
        site.Stand(width, depth, height + 0.2f, () =>
        {
            site.Block(width, depth, height, color, top: color.Deep(0.06f));
            if (width > depth) site.Inked(site.At(0, depth).Front(-width / 2, width / 2, height - 0.04f, height + 0.09f), color.Deep(0.2f));
            if (IsStockade(site)) Stakes(site, width, depth, height);
            else if (width > depth) Courses(site, width, height, 0, color, site.Style.HasBrickWalls);
            else site.Brush.Lines(Site.Spread(0, height, 0.17f).Select(SideCourse), 0.4f, color.Deep(0.5f));
            if (!IsStockade(site)) Merlons(site.Up(height), width, depth, returns: width < depth);
        });
    }

    /// <summary>The layers of a south face, damp at the foot and streaked by rain.</summary>
    public static void Courses(Site site, float width, float height, float batter, Color color, bool bricks)
    {
        Vector2 On(float across, float part) => site.Point(across * (width / 2 - batter * part), batter * part, height * part);
        var brush = site.Brush;
        var step = 0.14f / height;
        Color[] damp = [color.Pale(0.5f).WithAlpha(0.3f), color.WithAlpha(0), color.Deep(0.6f).WithAlpha(0.45f)];
        brush.Wash([On(-1, 0), On(1, 0), On(1, 1), On(-1, 1)], On(0, 1).Y, On(0, 0).Y, damp);
        foreach (var (row, part) in Site.Spread(0, 1, step).SkipLast(1).Index())
        {
            var joints = Site.Spread(-1, 1, (bricks ? 0.32f : 1.1f) / width).Where((_, i) => (i + row) % 2 == 0 && !site.Chance.OneIn(3));
            var lines = joints.Select(across => new[] { On(across, part), On(across, Math.Min(1, part + step * (bricks ? 1 : 0.2f))) });
            brush.Lines([[On(-1, part), On(1, part)], .. lines], 0.45f, color.Deep(0.6f).WithAlpha(0.45f));
        }
        for (var streak = 0; streak < width * height * 1.5f; streak++)
        {
            var across = site.Chance.Within(0.94f);
            var top = site.Chance.Range(0.6f, 1);
            brush.Stroke(Brush.Trace(5, part => On(across, top - part * 0.55f)), site.Chance.Range(2, 6), color.Deep(0.7f).WithAlpha(0.1f));
        }
    }

    static bool IsStockade(Site site) => site.Style is { Size: TownSize.Small, Homes: Dwelling.Stilted };

    // Pointed logs that face a bank of earth.
    static void Stakes(Site site, float width, float depth, float height)
    {
        const float Pitch = 0.17f;
        var feet = width > depth
            ? Site.Spread(-width / 2, width / 2, Pitch).Select(east => site.At(east, 0))
            : Site.Spread(0, depth, Pitch * 1.5f).Reverse().Select(north => site.At(width / 2, north));
        foreach (var foot in feet)
        {
            var tall = height + site.Chance.Range(0, 0.16f);
            var half = Pitch / 2;
            var log = foot.Front(-half, half, 0, tall);
            site.Inked([.. log[..3], foot.Point(up: tall + 0.16f), log[3]], Buildings.Timber.Pale(site.Chance.Range(0.1f, 0.35f)));
        }
        if (width < depth) return;
        foreach (var up in new[] { height * 0.3f, height * 0.8f })
            site.Brush.Line([site.Point(-width / 2, 0, up), site.Point(width / 2, 0, up)], 2, Palette.Bark);
    }

    static void Curtain(Site site, float west, float east)
    {
        var joints = Site.Spread(west, east, 6.5f).ToList();
        site.At((west + east) / 2, 0).Wall(east - west, Thickness);
        foreach (var (from, to) in joints.Zip(joints.Skip(1)))
        {
            site.At(site.Chance.Range(from + 1, to - 1), 0.35f, Height).Soldier();
            site.At(site.Chance.Range(from + 1, to - 1), 0.35f, Height).Soldier();
        }
        // 马面: bastions from which the foot of the wall can be shot at.
        foreach (var joint in joints[1..^1])
        {
            var top = site.Style.Size == TownSize.Small
                ? site.At(joint, 0.35f, Height)
                : site.At(joint, -0.55f).Bastion(1.3f, 0.8f, Height + 0.1f).At(0, 0.4f);
            top.Standard(1.45f);
        }
    }

    static void Merlons(Site site, float width, float depth, bool returns)
    {
        var color = site.Style.Rampart;
        if (returns)
            foreach (var east in new[] { -width / 2, width / 2 })
                foreach (var north in Site.Spread(0, depth - 0.16f, 0.3f).Reverse()) site.At(east, north).Block(0.07f, 0.16f, 0.16f, color);
        foreach (var east in Site.Spread(-width / 2 + 0.1f, width / 2 - 0.1f, 0.32f))
        {
            site.Inked(site.Front(east - 0.1f, east + 0.1f, 0, 0.17f), color.Pale(0.22f));
            if (site.IsSnowy) site.Brush.Line(site.Front(east - 0.09f, east + 0.09f, 0.17f, 0.17f).AsSpan(0, 2), 1.8f, Palette.Snow);
        }
    }

    // Gates of the Han are not arched: posts carry a flat lintel with slanted shoulders.
    static void Gateway(Site site, float width, float height)
    {
        var half = width / 2;
        Vector2[] opening =
        [
            site.Point(-half), site.Point(-half + 0.06f, 0, height * 0.82f), site.Point(-half * 0.5f, 0, height),
            site.Point(half * 0.6f, 0, height), site.Point(half, 0, height * 0.82f), site.Point(half),
        ];
        site.Brush.Fill(opening, Buildings.Indoors.Deep(0.4f));
        site.Brush.Fill([site.Point(-half), site.Point(-half, 0.5f), site.Point(half - 0.23f, 0.5f), site.Point(half)],
            site.Style.Earth.Deep(0.5f));
        site.Inked(site.At(-half + 0.03f, 0).Side(0, 0.42f, 0, height * 0.6f), Palette.Pillar);
        site.Brush.Line(opening, 2.2f, Buildings.Timber);
    }
}
