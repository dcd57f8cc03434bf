namespace Fenggu.Graphics.Townscape;

/// <summary>A battle's ground as a landscape: each cell shows its terrain at its heart, and nothing shows where cells meet.</summary>
sealed class Battlefield(Diorama diorama, Lie lie)
{
    const float TreePitch = 25, Skyline = 150, Distance = 0.85f;

    readonly record struct Rock(Site Foot, float Width, float Height, int Spurs);

    Site Land => diorama.Origin;

    Brush Brush => diorama.Brush;

    /// <summary>Greyer than the far hills, so that rock that bars the way is never taken for a wood.</summary>
    MountainStyle BareRock => Land.IsSnowy
        ? new(Palette.Snow, Color.Rgb(0x8DA3AF), Color.Rgb(0xD5DCDC))
        : new(Color.Rgb(0x416F88), Color.Rgb(0x8FA394), Color.Rgb(0xB8A581));

    public void Paint(SKSize size)
    {
        var crags = Lie.Cells.Where(cell => cell.X >= 0 && lie.SignAt(cell) == '山').SelectMany(Crags).ToList();
        Countryside.Meadow(Land, size);
        PaintFloor(size, '林', Land.Snowed(Land.Palette.Slope.Deep(0.3f), 0.4f).WithAlpha(0.3f));
        PaintFloor(size, '山', Land.Snowed(Land.Palette.Foot.Mix(Pigments.Ash, 0.4f), 0.3f).WithAlpha(0.35f));
        PaintHeath(size);
        PaintRoads();
        PaintWater(size, crags);
        using (Brush.At(default, Distance)) Horizons.Paint(Land, new(size.Width / Distance, size.Height), Backdrop.Peaks);
        PlantWoods(size);
        foreach (var cell in Lie.Cells.Where(cell => cell.X >= 0)) Furnish(cell);
        foreach (var (foot, width, height, spurs) in crags) foot.Crag(width, height, spurs, BareRock);
        foreach (var (source, _) in lie.Springs) Spring(diorama.Under(source));
        foreach (var shore in lie.Landings) Landing(diorama.Under(shore));
        diorama.PaintStanding();
        Skies.Weather(Land, size);
    }

    /// <summary>The place at a part of the way from a cell's centre to its edges, y up.</summary>
    Site In(Vector2 cell, float x, float y) => diorama.Under(Lie.CentreOf(cell) + FieldLayout.CellSize / Lie.Zoom / 2 * new Vector2(x, -y));

    /// <summary>Points all over the picture, about a pitch apart, in no order that the eye could find.</summary>
    IEnumerable<Vector2> Strewn(SKSize size, float pitch) =>
        from knot in TileLayout.Positions((int)(size.Width / pitch) + 2, (int)(size.Height / pitch) + 2)
        select pitch * (knot + new Vector2(Land.Chance.Within(0.7f), Land.Chance.Within(0.7f)));

    void PaintFloor(SKSize size, char sign, Color color)
    {
        foreach (var point in Strewn(size, 44).Where(point => lie.Share(sign, point) > 0.5f)) Brush.Haze(point, 70, 52, color);
    }

    void PaintHeath(SKSize size)
    {
        foreach (var spot in Strewn(size, 92).Where(point => point.Y > Skyline && lie.Share('平', point) > 0.6f).Select(diorama.Under))
        {
            if (!spot.Chance.OneIn(3)) spot.Swell(spot.Chance.Range(1.4f, 3.4f));
            if (spot.Chance.OneIn(2)) spot.At(0.6f, -0.4f).Flowers();
            if (spot.Chance.OneIn(5)) spot.At(-0.5f, 0.2f).Shrub();
            else if (spot.Chance.OneIn(9)) spot.Boulders(0.3f);
        }
    }

    void PaintRoads()
    {
        var earth = Land.IsSnowy ? Color.Rgb(0xD5C7AB) : Land.Style.Earth.Pale(0.35f);
        var roads = lie.Roads().ToList();
        var trails = lie.Trails.ToList();
        float Wear(Vector2 point) => trails.Select(end => Noise.Ramp(Vector2.Distance(end, point), -20, 90)).Append(1).Min();
        foreach (var (width, color) in new[] { (30, earth.Deep(0.45f).WithAlpha(0.07f)), (22, earth.WithAlpha(0.55f)) })
            foreach (var point in roads.SelectMany(road => road))
            {
                var swell = Wear(point) * (1 + 0.35f * Noise.At(point.X / 70, point.Y / 70));
                Brush.Oval(Noise.Warp(point, 9, 7), width * swell * 1.15f, width * swell * 0.85f, color);
            }
        foreach (var aside in new[] { -7, 7 })
            Brush.Strokes(roads.Select(road => new Contour(road).Beside(aside).Trace()), 1.3f, earth.Deep(0.3f).WithAlpha(0.7f));
    }

    void PaintWater(SKSize size, List<Rock> crags)
    {
        var springs = lie.Springs.ToList();
        var feet = crags.ConvertAll(crag => (crag.Foot.Point(up: -0.1f * crag.Height), crag.Width));
        float DepthAt(Vector2 point)
        {
            // Rivers run out into the haze before the far hills.
            var depth = lie.Share('水', point) * Noise.Ramp(point.Y, 60, Skyline);
            if (depth < 0.5f) return depth;
            Vector2 bent = Noise.Warp(point, 70, 26), ragged = Noise.Warp(point, 60, 12);
            foreach (var (source, course) in springs) depth = Math.Min(depth, River(bent, source, course));
            foreach (var (foot, width) in feet) depth = Math.Min(depth, Shore(ragged, foot, width));
            return depth;
        }
        var shores = Shorelines.Trace(size, DepthAt);
        if (shores.Length == 0) return;
        Land.Water([Shorelines.Joined(shores)], shores);
        foreach (var shore in shores) Land.Banks(shore, spot => spot.Point().Y > Skyline && lie.Share('路', spot.Point()) < 0.3f);
    }

    /// <summary>The depth that a river allows near its source: it widens on its way to the next cell.</summary>
    static float River(Vector2 point, Vector2 source, Vector2 course)
    {
        var way = course - source;
        var there = point - source;
        var along = Vector2.Dot(there, way) / way.LengthSquared();
        var aside = Math.Abs(there.X * way.Y - there.Y * way.X) / way.Length();
        return along is < -0.5f or > 1 || aside > 120 ? 1 : 0.5f + (95 * Noise.Ramp(along, -0.1f, 0.5f) - aside) / 100;
    }

    /// <summary>The depth that a crag allows around its foot, which always stands on land.</summary>
    static float Shore(Vector2 point, Vector2 foot, float width) =>
        0.5f * ((point - foot) / (width * Diorama.Cell * new Vector2(0.66f, 0.26f))).Length();

    static void Spring(Site source)
    {
        source.At(-0.4f, 0.1f).Boulders(0.7f);
        source.At(0.5f, 0.2f).Boulders(0.9f);
        source.At(0.2f, -0.5f).Boulders(0.45f);
    }

    static void Landing(Site shore)
    {
        shore.At(0.35f, -0.3f).Bridge(1.3f, 0.6f, hump: 0);
        shore.At(1.5f, -1).Boat();
    }

    void PlantWoods(SKSize size)
    {
        foreach (var foot in Strewn(size, TreePitch).Where(point => point.Y > Skyline + 10))
        {
            var spot = diorama.Under(foot);
            var depth = lie.Share('林', foot - new Vector2(0, 22));
            var thickness = 0.5f + 0.35f * Noise.At(foot.X / 60, foot.Y / 60);
            if (!spot.IsClear || spot.Chance.Range(0, 1) > thickness * Noise.Ramp(depth, 0.35f, 0.7f)) continue;
            spot.Tree(spot.Chance.OneIn(Land.IsSnowy ? 2 : 6) ? TreeKind.Fir : null, spot.Chance.Range(1.1f, 1.6f));
        }
    }

    void Furnish(Vector2 cell)
    {
        var chance = In(cell, 0, 0).Chance;
        switch (lie.SignAt(cell))
        {
            case '山':
                In(cell, chance.Within(0.8f), -0.9f).Boulders(0.5f);
                break;
            case '路' when lie.IsBridge(cell):
                In(cell, -0.1f, -0.3f).Bridge(5.6f, 1, 0.4f);
                break;
            case '支' when !Lie.IsMargin(cell):
                In(cell, -0.3f, -0.5f).Miniature(0.78f, Strongholds.Outwork);
                break;
            case '主' when !Lie.IsMargin(cell):
                In(cell, -0.35f, -0.6f).Miniature(0.72f, Strongholds.Citadel);
                break;
        }
    }

    /// <summary>A low crag before a high one, both narrower where they must leave room for water.</summary>
    IEnumerable<Rock> Crags(Vector2 cell)
    {
        var chance = In(cell, 0, 0).Chance;
        var room = lie.IsByWater(cell) ? 0.7f : 1;
        yield return new(In(cell, chance.Pick(-0.55f, 0.55f) * room, chance.Range(-0.1f, 0.2f)),
            chance.Range(3, 4) * room, chance.Range(1.5f, 2.4f), 2);
        yield return new(In(cell, chance.Within(0.3f) * room, chance.Range(-0.8f, -0.45f)),
            chance.Range(4.2f, 5.6f) * room, chance.Range(2.3f, 3.4f), 5);
    }
}
