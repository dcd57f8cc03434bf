namespace Fenggu.Graphics.Townscape;

/// <summary>A battle's ground, painted so that each terrain keeps to its cell. The margin carries on what lies at the edge.</summary>
sealed class Battlefield(Diorama diorama, TileLayout layout)
{
    public const int Columns = 5, Rows = 10;
    public const float Side = 120;
    public const string Signs = "平林水山路支主";

    static readonly Vector2[] Steps = [new(0, 1), new(1, 0), new(0, -1), new(-1, 0)];
    static readonly Vector2[] Corners = [new(1, 1), new(1, -1), new(-1, -1), new(-1, 1)];

    static readonly Vector2[] TreeSpots =
    [
        new(-0.6f, 0.2f), new(0, 0.3f), new(0.6f, 0.2f), new(-0.7f, -0.3f), new(-0.2f, -0.2f), new(0.3f, -0.25f), new(0.7f, -0.35f),
        new(-0.5f, -0.7f), new(0, -0.8f), new(0.5f, -0.7f),
    ];

    static readonly Vector2[] Cells = [.. TileLayout.Positions(Columns + 2, Rows + 2).Select(cell => cell - Vector2.One)];

    Site Land => diorama.Origin;

    Brush Brush => diorama.Brush;

    /// <summary>Grey, so that rock that bars the way is never taken for a wood.</summary>
    MountainStyle BareRock => new(Land.Snowed(Color.Rgb(0x55748A)), Land.Snowed(Color.Rgb(0xA3A79C), 0.3f), Color.Rgb(0xB8A581));

    public void Paint(SKSize size)
    {
        Countryside.Meadow(Land, size);
        PaintFloor('林', Land.Snowed(Land.Palette.Slope.Deep(0.3f), 0.4f).WithAlpha(0.8f));
        PaintFloor('山', Land.Snowed(Land.Palette.Foot.Mix(Pigments.Ash, 0.45f), 0.3f).WithAlpha(0.85f));
        PaintRoads();
        if (Cells.Any(IsWet)) PaintWater();
        PaintGrid();
        foreach (var cell in Cells) Furnish(cell);
        diorama.PaintStanding();
        VeilMargin(size);
        Skies.Weather(Land, size);
    }

    static Vector2 CentreOf(Vector2 cell) => Side * new Vector2(cell.X + 1.5f, Rows + 0.5f - cell.Y);

    static Vector2 NearestInside(Vector2 cell) => Vector2.Clamp(cell, Vector2.Zero, new(Columns - 1, Rows - 1));

    static bool IsMargin(Vector2 cell) => NearestInside(cell) != cell;

    char SignAt(Vector2 cell) => layout.SignAt(NearestInside(cell));

    bool IsBridge(Vector2 cell) => SignAt(cell) == '路' && SignAt(cell - Vector2.UnitX) == '水' && SignAt(cell + Vector2.UnitX) == '水';

    bool IsWet(Vector2 cell) => SignAt(cell) == '水' || IsBridge(cell);

    bool IsOnRoad(Vector2 cell) => SignAt(cell) is '路' or '支' or '主';

    /// <summary>The place at a part of the way from a cell's centre to its edges, y up.</summary>
    Site In(Vector2 cell, float x, float y) => diorama.Under(CentreOf(cell) + Side / 2 * new Vector2(x, -y));

    void PaintFloor(char sign, Color color)
    {
        foreach (var cell in Cells.Where(cell => SignAt(cell) == sign)) Brush.Haze(CentreOf(cell), Side * 0.85f, Side * 0.8f, color);
    }

    void PaintWater()
    {
        var outlines = Cells.SelectMany(cell => Corners.Select(corner => WetPart(cell, corner))).Where(outline => outline.Length > 0);
        Land.Water([.. outlines.Select(outline => Array.ConvertAll(outline, point => Noise.Warp(point, 60, 19, 3)))]);
    }

    /// <summary>The water in one quarter of a cell. Where the shore turns there, the corner is rounded off, of water or of land.</summary>
    Vector2[] WetPart(Vector2 cell, Vector2 corner)
    {
        bool beside = IsWet(cell + corner with { Y = 0 }), beyond = IsWet(cell + corner with { X = 0 });
        Vector2 At(float x, float y) => CentreOf(cell) + Side / 2 * corner * new Vector2(x, -y);
        Vector2[] Edge(Vector2 from, Vector2 to) => Brush.Trace(8, part => Vector2.Lerp(from, to, part));
        var (bend, tip) = (Brush.Bow(At(1, 0), At(1, 1), At(0, 1), 13), At(1, 1));
        if (!IsWet(cell)) return beside && beyond ? [.. bend, At(0, 1.05f), At(1.05f, 1.05f), At(1.05f, 0)] : [];
        Vector2[] shore = beside || beyond || IsWet(cell + corner) ? [.. Edge(At(1, 0), tip), .. Edge(tip, At(0, 1))] : bend;
        // The quarters overlap a little, or their seams would show.
        return Array.ConvertAll([At(0, 0), .. shore], point => At(0.5f, 0.5f) + (point - At(0.5f, 0.5f)) * 1.1f);
    }

    void PaintRoads()
    {
        var stretches = Cells.Where(IsOnRoad).SelectMany(Stretches).ToList();
        var earth = Land.IsSnowy ? Color.Rgb(0xD5C7AB) : Land.Style.Earth.Pale(0.4f);
        Brush.Lines(stretches, 58, earth.Deep(0.5f).WithAlpha(0.22f));
        Brush.Lines(stretches, 42, earth);
        foreach (var verge in stretches.SelectMany(stretch => stretch)) Brush.Oval(Noise.Warp(verge, 9, 9), 22, 19, earth.WithAlpha(0.6f));
        foreach (var aside in new[] { -9, 9 })
            Brush.Strokes(stretches.Select(stretch => new Contour(stretch).Beside(aside).Trace()), 1.8f, earth.Deep(0.25f));
    }

    /// <summary>The ways through a cell, from each side that the road enters by to each other.</summary>
    IEnumerable<Vector2[]> Stretches(Vector2 cell)
    {
        var ends = Steps.Where(step => IsOnRoad(cell + step)).Select(step => CentreOf(cell + step / 2)).ToList();
        if (ends.Count == 1) ends.Add(CentreOf(cell));
        return ends.SelectMany((from, i) => ends.Skip(i + 1).Select(to =>
            Array.ConvertAll(Brush.Bow(from, CentreOf(cell), to, 11), point => Noise.Warp(point, 110, 16, 1))));
    }

    void PaintGrid()
    {
        var upright = Enumerable.Range(1, Columns + 1).Select(x => new Vector2[] { new(x * Side, Side), new(x * Side, (Rows + 1) * Side) });
        var level = Enumerable.Range(1, Rows + 1).Select(y => new Vector2[] { new(Side, y * Side), new((Columns + 1) * Side, y * Side) });
        Brush.Lines(upright.Concat(level), 1, Site.Ink.WithAlpha(0.24f));
    }

    void Furnish(Vector2 cell)
    {
        var chance = In(cell, 0, 0).Chance;
        switch (SignAt(cell))
        {
            case '林':
                foreach (var spot in TreeSpots.Where((_, index) => !IsMargin(cell) || index % 2 == 0))
                    In(cell, spot.X + chance.Within(0.14f), spot.Y + chance.Within(0.12f))
                        .Tree(chance.OneIn(Land.IsSnowy ? 2 : 7) ? TreeKind.Fir : null, 1.3f);
                break;
            case '山':
                In(cell, chance.Pick(-0.45f, 0.45f), 0.1f).Crag(2.8f, chance.Range(1.3f, 2), 2, BareRock);
                In(cell, chance.Within(0.2f), -0.5f).Crag(chance.Range(3.6f, 4.4f), chance.Range(1.9f, 2.9f), 5, BareRock);
                In(cell, chance.Within(0.6f), -0.8f).Boulders(0.45f);
                break;
            case '水' when chance.OneIn(2) && SignAt(cell + Vector2.UnitY) == '平':
                for (var i = 0; i < 4; i++) In(cell, chance.Within(0.7f), 0.75f).Reeds();
                break;
            case '平':
                In(cell, chance.Within(0.4f), chance.Within(0.7f)).Swell(chance.Range(1.4f, 2.6f));
                In(cell, 0, 0).Tufts(new(-1.2f, -1.2f, 1.2f, 1.2f), 5);
                In(cell, chance.Within(0.6f), chance.Within(0.6f)).Flowers();
                break;
            case '路' when IsBridge(cell):
                Strongholds.Causeway(Land, CentreOf(cell), Side);
                break;
            case '支':
                In(cell, -0.25f, -0.75f).Miniature(0.6f, Strongholds.Outwork);
                break;
            case '主':
                In(cell, -0.25f, -0.85f).Miniature(0.5f, Strongholds.Citadel);
                break;
        }
    }

    void VeilMargin(SKSize size)
    {
        var (mist, length) = ((Land.IsSnowy ? Pigments.Mist.Pale(0.5f) : Palette.Mist).WithAlpha(0.75f), size.Height);
        (Vector2 Corner, float Turns)[] edges =
            [(default, 0), (new(size.Width, 0), 0.25f), (new(size.Width, size.Height), 0.5f), (new(0, size.Height), 0.75f)];
        foreach (var (corner, turns) in edges)
            using (Brush.At(corner, 1, turns * MathF.Tau))
                Brush.Wash([default, new(length, 0), new(length, Side), new(0, Side)], 0, Side, [mist, mist.WithAlpha(0.12f)]);
    }
}
