namespace Fenggu.Graphics;

/// <summary>A battle's ground, painted so that each terrain keeps to its cell. The margin carries on what lies at the edge.</summary>
sealed class Battlefield(Diorama diorama, TileLayout layout)
{
    public const int Columns = 5, Rows = 10;
    public const float Side = 120;
    public const string Signs = "平林水山路支主";

    static readonly Vector2[] Steps = [new(0, 1), new(1, 0), new(0, -1), new(-1, 0)];
    static readonly Vector2[] Cells = [.. TileLayout.Positions(Columns + 2, Rows + 2).Select(cell => cell - Vector2.One)];

    Site Land => diorama.Origin;

    Brush Brush => diorama.Brush;

    public void Paint(SKSize size)
    {
        Countryside.Meadow(Land, size);
        PaintFloor('林', Land.Snowed(Land.Palette.Slope.Mix(Land.Palette.Grass, 0.3f).Deep(0.22f), 0.55f));
        PaintFloor('山', Land.Snowed(Land.Palette.Foot.Mix(Pigments.Ash, 0.35f), 0.4f));
        PaintRoads();
        if (Cells.Any(IsWet)) Land.Water([.. Cells.Where(IsWet).Select(cell => Outline(cell, IsWet))]);
        PaintGrid();
        foreach (var cell in Cells) Furnish(cell);
        diorama.PaintStanding();
        VeilMargin(size);
        Countryside.Weather(Land, size);
    }

    static Vector2 CentreOf(Vector2 cell) => Side * new Vector2(cell.X + 1.5f, Rows + 0.5f - cell.Y);

    char SignAt(Vector2 cell) => layout.SignAt(Vector2.Clamp(cell, Vector2.Zero, new(Columns - 1, Rows - 1)));

    bool IsBridge(Vector2 cell) => SignAt(cell) == '路' && SignAt(cell - Vector2.UnitX) == '水' && SignAt(cell + Vector2.UnitX) == '水';

    bool IsWet(Vector2 cell) => SignAt(cell) == '水' || IsBridge(cell);

    bool IsOnRoad(Vector2 cell) => SignAt(cell) is '路' or '支' or '主';

    /// <summary>The place at a part of the way from a cell's centre to its edges, y up.</summary>
    Site In(Vector2 cell, float x, float y) => diorama.Under(CentreOf(cell) + Side / 2 * new Vector2(x, -y));

    /// <summary>A cell with an uneven edge, its corners rounded where none of its like adjoins.</summary>
    static Vector2[] Outline(Vector2 cell, Func<Vector2, bool> isAlike) => Brush.Trace(49, part =>
    {
        var ray = new Vector2(MathF.Cos(part * MathF.Tau), MathF.Sin(part * MathF.Tau));
        var isJoined = isAlike(cell + new Vector2(MathF.Sign(ray.X), 0)) || isAlike(cell - new Vector2(0, MathF.Sign(ray.Y)));
        var reach = isJoined ? Math.Max(MathF.Abs(ray.X), MathF.Abs(ray.Y)) : MathF.Cbrt(MathF.Pow(MathF.Abs(ray.X), 3) + MathF.Pow(MathF.Abs(ray.Y), 3));
        return Noise.Warp(CentreOf(cell) + ray / reach * (Side / 2 + 2), 55, 17);
    });

    void PaintFloor(char sign, Color color)
    {
        foreach (var cell in Cells.Where(cell => SignAt(cell) == sign)) Brush.Fill(Outline(cell, other => SignAt(other) == sign), color);
    }

    void PaintRoads()
    {
        var stretches = Cells.Where(IsOnRoad).SelectMany(Stretches).ToList();
        var earth = Land.IsSnowy ? Color.Rgb(0xD5C7AB) : Land.Style.Earth.Pale(0.3f);
        Brush.Lines(stretches, 56, earth.Deep(0.35f).WithAlpha(0.3f));
        Brush.Lines(stretches, 48, earth);
        foreach (var aside in new[] { -9, 9 })
            Brush.Strokes(stretches.Select(stretch => new Contour(stretch).Beside(aside).Trace()), 1.8f, earth.Deep(0.25f));
    }

    /// <summary>The ways through a cell, from each side that the road enters by to each other.</summary>
    IEnumerable<Vector2[]> Stretches(Vector2 cell)
    {
        var ends = Steps.Where(step => IsOnRoad(cell + step)).Select(step => CentreOf(cell + step / 2)).ToList();
        if (ends.Count == 1) ends.Add(CentreOf(cell));
        return ends.SelectMany((from, i) => ends.Skip(i + 1).Select(to =>
            Array.ConvertAll(Brush.Bow(from, CentreOf(cell), to, 11), point => Noise.Warp(point, 90, 9))));
    }

    void PaintGrid()
    {
        var upright = Enumerable.Range(1, Columns + 1).Select(x => new Vector2[] { new(x * Side, Side), new(x * Side, (Rows + 1) * Side) });
        var level = Enumerable.Range(1, Rows + 1).Select(y => new Vector2[] { new(Side, y * Side), new((Columns + 1) * Side, y * Side) });
        Brush.Lines(upright.Concat(level), 1, Site.Ink.WithAlpha(0.16f));
    }

    void Furnish(Vector2 cell)
    {
        var chance = In(cell, 0, 0).Chance;
        switch (SignAt(cell))
        {
            case '林':
                foreach (var (x, y) in new[] { (-0.55f, 0.25f), (0, 0.3f), (0.55f, 0.2f), (-0.3f, -0.25f), (0.35f, -0.25f), (-0.6f, -0.7f), (0, -0.8f), (0.6f, -0.7f) })
                    In(cell, x + chance.Within(0.14f), y + chance.Within(0.12f)).Tree(chance.OneIn(Land.IsSnowy ? 2 : 5) ? TreeKind.Fir : null, 1.25f);
                break;
            case '山':
                In(cell, chance.Within(0.15f), -0.5f).Crag(3.9f, chance.Range(2.1f, 2.6f), 5);
                break;
            case '水' when chance.OneIn(3) && SignAt(cell + Vector2.UnitY) != '水':
                for (var i = 0; i < 4; i++) In(cell, chance.Within(0.7f), 0.75f).Reeds();
                break;
            case '平' when chance.OneIn(2):
                In(cell, chance.Within(0.6f), chance.Within(0.6f)).Swell(1.6f);
                break;
            case '路' when IsBridge(cell):
                Strongholds.Causeway(Land, CentreOf(cell), Side);
                break;
            case '支':
                In(cell, -0.2f, -0.75f).Miniature(0.55f, Strongholds.Outwork);
                break;
            case '主':
                In(cell, -0.25f, -0.85f).Miniature(0.46f, Strongholds.Citadel);
                break;
        }
    }

    void VeilMargin(SKSize size)
    {
        using var saved = new SKAutoCanvasRestore(Brush.Canvas);
        Brush.Canvas.ClipRect(new(Side, Side, size.Width - Side, size.Height - Side), SKClipOperation.Difference);
        Brush.Box(0, 0, size.Width, size.Height, (Land.IsSnowy ? Pigments.Mist : Palette.Paper).WithAlpha(0.45f));
    }
}
