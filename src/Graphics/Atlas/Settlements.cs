namespace Fenggu.Graphics.Atlas;

/// <summary>What people have built: walled towns, gates in the passes, hamlets, tents and the Great Wall.</summary>
sealed class Settlements(Brush brush, Survey survey, Relief relief, Palette palette)
{
    static readonly Color Court = Color.Rgb(0xD9CAA2), Glaze = Color.Rgb(0xC8973C), Earth = Color.Rgb(0xC6A670);

    /// <summary>Free places along the roads and among the fields.</summary>
    public IEnumerable<Vector2> Hamlets()
    {
        var chance = new Chance("村");
        return Sheet.Scatter(chance, 96).Where(place =>
            chance.Range(0, 1) < 0.07f + 0.75f * survey.Settled[place] + 0.3f * survey.Steppe[place] && survey.Desert[place] < 0.2f
            && (survey.Wild[place] < 0.2f || survey.Steppe[place] > 0.5f) && survey.Forest[place] + survey.Marsh[place] < 0.2f
            && relief.Cover[place] + relief.Cover[place - new Vector2(0, 16)] < 0.1f && survey.HasRoom(place + new Vector2(0, 8), 56, 30));
    }

    public void PaintHamlet(Vector2 place)
    {
        var (chance, houses) = (new Chance($"{(int)place.X}"), HousesAt(place));
        Vector2[] plots = [new(2, -9), new(-13, -2), new(13, 1), new(-2, 7)];
        foreach (var foot in plots.Skip(chance.Pick(0, 1, 1, 2)).Select(plot => place + plot + new Vector2(chance.Within(3), 0)))
            if (survey.Steppe[place] > 0.4f) PaintTent(foot);
            else houses.Cottage(foot, chance.Range(9, 12), chance.OneIn(3) ? Palette.Tiles : Palette.Thatch);
    }

    public void PaintTown(Town town)
    {
        var (chance, houses, stone) = (new Chance(town.Name), HousesAt(town.Centre), StoneAt(town.Centre));
        var roof = town.IsGrand ? Glaze : Palette.Tiles;
        using var _ = brush.At(town.Centre, town.IsGrand ? 1.1f : 1);
        brush.Haze(new(8, 10), 86, 62, Palette.Ink.WithAlpha(0.3f));
        brush.Fill([new(-44, -26), new(44, -26), new(52, 40), new(-52, 40)], IsSnowy(town.Centre) ? Palette.Snow.Deep(0.08f) : Court);
        houses.Rampart(new(0, -22), 86, 11, stone.Deep(0.12f));
        foreach (var side in new[] { -1, 1 })
        {
            brush.Inked([new(side * 39, -33), new(side * 46, -33), new(side * 54, 27), new(side * 46, 27)], stone.Pale(0.25f), Palette.Ink, 0.8f);
            houses.Hall(new(side * 42, -31), 10, Palette.Tiles);
        }
        brush.Box(-4, -6, 8, 32, Palette.Plaster);
        houses.Hall(new(0, -9), town.IsGrand ? 31 : 25, roof, town.IsGrand || chance.OneIn(2) ? 2 : 1);
        PaintWards(houses, chance);
        houses.Rampart(new(0, 41), 100, 14, stone);
        houses.Rampart(new(0, 44), 30, 19, stone.Pale(0.08f));
        houses.Archway(new(0, 44), 10, 13);
        houses.Hall(new(0, 24), 21, Palette.Tiles, town.IsGrand ? 2 : 1);
        foreach (var side in new[] { -1, 1 })
        {
            houses.Rampart(new(side * 49, 43), 14, 18, stone.Pale(0.08f));
            houses.Hall(new(side * 49, 24), 11, Palette.Tiles);
        }
    }

    public void PaintPass(Vector2 place)
    {
        var houses = HousesAt(place);
        using var _ = brush.At(place + new Vector2(0, 10));
        brush.Haze(new(4, 0), 38, 10, Palette.Ink.WithAlpha(0.35f));
        houses.Rampart(new(0, -1), 52, 10, StoneAt(place).Deep(0.08f));
        houses.Rampart(new(0, 1), 22, 16, StoneAt(place));
        houses.Archway(new(0, 1), 8, 11);
        houses.Hall(new(0, -16), 16, Palette.Tiles);
    }

    public void PaintGreatWall(Vector2[] course)
    {
        for (var start = 0; start < course.Length - 1; start += 12)
        {
            var piece = course[start..Math.Min(course.Length, start + 13)];
            foreach (var run in Lines.Stretches(piece, place => survey.Taken[place] < 0.5f)) PaintCurtain(run);
        }
        for (var i = 6; i < course.Length; i += 15)
        {
            if (survey.Taken[course[i]] > 0.1f) continue;
            HousesAt(course[i]).Rampart(course[i] + new Vector2(0, 3), 13, 18, StoneAt(course[i]).Pale(0.1f));
            HousesAt(course[i]).Archway(course[i] - new Vector2(0, 6), 3.4f, 5.5f);
        }
    }

    void PaintCurtain(Vector2[] foot)
    {
        var (stone, top) = (StoneAt(foot[0]), Array.ConvertAll(foot, place => place - new Vector2(0, 9)));
        brush.Line(Array.ConvertAll(foot, place => place + new Vector2(2, 1)), 5, Palette.Ink.WithAlpha(0.18f));
        brush.Inked([.. foot, .. top.Reverse()], stone.Deep(0.2f), Palette.Ink.WithAlpha(0.7f), 0.8f);
        brush.Line(top, 4.6f, Palette.Ink.WithAlpha(0.75f));
        brush.Line(top, 3.2f, IsSnowy(foot[0]) ? Palette.Snow : stone.Pale(0.4f));
        foreach (var merlon in new Contour(top).Spaced(2 * top.Length)) brush.Box(merlon.X - 1.1f, merlon.Y, 2.2f, 2.6f, stone.Deep(0.55f));
    }

    void PaintWards(Houses houses, Chance chance)
    {
        for (var y = -13f; y < 26; y += 11)
            foreach (var x in new[] { -34f, 34, -20, 20 }.Where(x => y > -5 || MathF.Abs(x) > 30))
            {
                var foot = new Vector2(x * (1 + y / 200) + chance.Within(2), y + chance.Within(1.5f));
                if (!chance.OneIn(5)) houses.Cottage(foot, chance.Range(8, 11), Palette.Tiles.Pale(chance.Range(0, 0.2f)));
                else
                    using (brush.At(foot, 0.19f))
                        new Trees(brush, chance).Paint(palette.Season == Season.Winter ? TreeKind.Bare : TreeKind.Leafy, chance.Pick<Color>(palette.Leaves));
            }
    }

    void PaintTent(Vector2 foot)
    {
        using var _ = brush.At(foot);
        brush.Inked([new(-6, 0), .. Brush.Bow(new(-6, -4), new(0, -13), new(6, -4)), new(6, 0)], Palette.Plaster, Palette.Bark, 0.8f);
        brush.Line([new(-6, -4), new(6, -4)], 0.9f, Palette.Pillar);
        brush.Box(-1.2f, -3.6f, 2.4f, 3.6f, Palette.Bark);
    }

    static Color StoneAt(Vector2 place) => Palette.Masonry.Mix(Earth, Climate.Loess(place));

    bool IsSnowy(Vector2 place) => Climate.Snow(place, palette.Season) > 0.5f;

    Houses HousesAt(Vector2 place) => new(brush, snowy: IsSnowy(place));
}
