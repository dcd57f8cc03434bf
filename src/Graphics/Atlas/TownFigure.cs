namespace Fenggu.Graphics.Atlas;

/// <summary>A walled town on its four cells, painted from back to front. Its plan follows from its name.</summary>
sealed class TownFigure(Brush brush, Town town, Palette palette)
{
    const float Back = -24, Front = 42, Splay = 7;

    static readonly Color Court = Color.Rgb(0xD6C79E), Glaze = Color.Rgb(0xC8973C), GreenGlaze = Color.Rgb(0x3F7468);

    readonly Chance chance = new(town.Name);
    readonly bool snowy = Climate.Snow(town.Centre, palette.Season) > 0.5f;
    readonly Color stone = Settlements.StoneAt(town.Centre);
    readonly float half = town.IsGrand ? 52 : 47;

    Houses Houses => field ??= new(brush, snowy: snowy);

    public void Paint()
    {
        using var _ = brush.At(town.Centre, town.IsGrand ? 1.14f : 1.05f);
        brush.Haze(new(10, 14), half + 36, 58, Palette.Ink.WithAlpha(0.3f));
        Vector2[] yard = [new(Splay - half, Back), new(half - Splay, Back), new(half, Front), new(-half, Front)];
        brush.Fill(yard, snowy ? Palette.Snow.Mix(Palette.Tiles, 0.16f) : Court);
        Houses.Rampart(new(0, Back), 2 * (half - Splay), 11, stone.Deep(0.1f));
        PaintSideWall(-1);
        PaintSideWall(1);
        brush.Box(-4.5f, -8, 9, 36, Palette.Plaster);
        brush.Box(10 - half, 5, 2 * half - 20, 4, Palette.Plaster);
        PaintSeat();
        PaintWards();
        PaintFrontWall();
    }

    void PaintSideWall(int side)
    {
        Vector2 At(float inset, float y) => new(side * (half - inset), y);
        var top = Back - 11;
        var bottom = Front - 14;
        brush.Fill([At(Splay + 10, Back), At(Splay, top), At(0, bottom), At(11, bottom)], Palette.Ink.WithAlpha(side < 0 ? 0.3f : 0.1f));
        Vector2[] walk = [At(Splay + 4, top), At(Splay - 2, top), At(-3, bottom), At(4, bottom)];
        brush.Inked(walk, snowy ? Palette.Snow : stone.Pale(0.3f), Palette.Ink, 0.7f);
        brush.Dots(Brush.Trace(12, part => Vector2.Lerp(At(Splay - 1.4f, top), At(-2.4f, bottom), part)), 1, 1.4f, stone.Deep(0.6f));
        Houses.Hall(At(Splay + 1, top + 2), 10, Palette.Tiles);
        Houses.Hall(At(Splay / 2 + 0.5f, 1), 9, Palette.Tiles, town.IsGrand ? 2 : 1);
    }

    /// <summary>The palace or the governor's hall, on a terrace, and perhaps a watchtower beside it.</summary>
    void PaintSeat()
    {
        var (width, roof) = town.IsGrand ? (32f, Glaze) : (chance.Range(22, 27), chance.Pick(Palette.Tiles, GreenGlaze));
        if (chance.OneIn(2)) Houses.Hall(new(chance.Pick(-1, 1) * (half - 21), -22), 11, roof, storeys: chance.Pick(3, 4));
        var edge = width * 0.62f;
        brush.Inked([new(-edge, -13), new(edge, -13), new(edge + 2, -8), new(-edge - 2, -8)], Palette.Plaster, Palette.Ink, 0.6f);
        Houses.Hall(new(0, -13), width, roof, town.IsGrand || chance.OneIn(2) ? 2 : 1);
    }

    void PaintWards()
    {
        var trees = new Trees(brush, chance);
        foreach (var y in new[] { -10f, 2, 16, 26 })
            foreach (var x in new[] { 17 - half, half - 17, 31 - half, half - 31 }.Take(y < 0 ? 2 : 4))
            {
                var foot = new Vector2(x * (1 + y / 220) + chance.Within(1.5f), y + chance.Within(1.5f));
                var roof = Palette.Tiles.Pale(chance.Range(0, 0.2f));
                if (chance.OneIn(4))
                    using (brush.At(foot, 0.19f))
                        trees.Paint(snowy ? TreeKind.Bare : TreeKind.Leafy, chance.Pick<Color>(palette.Leaves));
                else if (chance.OneIn(5)) Houses.Hall(foot, 9, roof);
                else Houses.Cottage(foot, chance.Range(8.5f, 11.5f), roof);
            }
    }

    void PaintFrontWall()
    {
        Vector2[] approach = [new(-6, Front), new(6, Front), new(10, Front + 14), new(-10, Front + 14)];
        brush.Wash(approach, Front, Front + 14, [Court, Court.WithAlpha(0)]);
        Houses.Rampart(new(0, Front - 1), 2 * half, 13, stone);
        Houses.Rampart(new(0, Front + 2), town.IsGrand ? 42 : 28, 18, stone.Pale(0.08f));
        Houses.Archway(new(0, Front + 2), 10, 13);
        Houses.Hall(new(0, Front - 17), town.IsGrand ? 25 : 20, Palette.Tiles, town.IsGrand ? 2 : 1);
        foreach (var side in new[] { -1, 1 })
        {
            if (town.IsGrand) Houses.Archway(new(side * 13, Front + 2), 6, 9);
            Houses.Rampart(new(side * (half - 1), Front + 1), 13, 17, stone.Pale(0.08f));
            Houses.Hall(new(side * (half - 1), Front - 17), 11, Palette.Tiles);
        }
    }
}
