namespace Fenggu.Graphics.Atlas;

/// <summary>What people have built outside the towns: gates in the passes, hamlets, tents and the Great Wall.</summary>
sealed class Settlements(Brush brush, Survey survey, Palette palette)
{
    static readonly Color Earth = Color.Rgb(0xC6A670);

    /// <summary>Free places along the roads and among the fields.</summary>
    public static IEnumerable<Vector2> Hamlets(Survey survey, Relief relief)
    {
        var chance = new Chance("村");
        return Sheet.Scatter(chance, 96).Where(place =>
            chance.Range(0, 1) < 0.07f + 0.75f * survey.Settled[place] + 0.3f * survey.Steppe[place] && survey.Desert[place] < 0.2f
            && (survey.Wild[place] < 0.2f || survey.Steppe[place] > 0.5f) && survey.Forest[place] + survey.Marsh[place] < 0.2f
            && relief.Cover[place] + relief.Cover[place - new Vector2(0, 16)] < 0.1f && survey.HasRoom(place + new Vector2(0, 8), 56, 30)
            && !Regions.IsWrittenAt(place));
    }

    public void PaintHamlet(Vector2 place)
    {
        var chance = new Chance($"{(int)place.X}");
        var houses = HousesAt(place);
        Vector2[] plots = [new(2, -9), new(-13, -2), new(13, 1), new(-2, 7)];
        foreach (var foot in plots.Skip(chance.Pick(0, 1, 1, 2)).Select(plot => place + plot + new Vector2(chance.Within(3), 0)))
            if (survey.Steppe[place] > 0.4f) PaintTent(foot);
            else houses.Cottage(foot, chance.Range(9, 12), chance.OneIn(3) ? Palette.Tiles : Palette.Thatch);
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
        var stone = StoneAt(foot[0]);
        var top = Array.ConvertAll(foot, place => place - new Vector2(0, 9));
        brush.Line(Array.ConvertAll(foot, place => place + new Vector2(2, 1)), 5, Palette.Ink.WithAlpha(0.18f));
        brush.Inked([.. foot, .. top.Reverse()], stone.Deep(0.2f), Palette.Ink.WithAlpha(0.7f), 0.8f);
        brush.Line(top, 4.6f, Palette.Ink.WithAlpha(0.75f));
        brush.Line(top, 3.2f, IsSnowy(foot[0]) ? Palette.Snow : stone.Pale(0.4f));
        foreach (var merlon in new Contour(top).Spaced(2 * top.Length)) brush.Box(merlon.X - 1.1f, merlon.Y, 2.2f, 2.6f, stone.Deep(0.55f));
    }

    void PaintTent(Vector2 foot)
    {
        using var _ = brush.At(foot);
        brush.Inked([new(-6, 0), .. Brush.Bow(new(-6, -4), new(0, -13), new(6, -4)), new(6, 0)], Palette.Plaster, Palette.Bark, 0.8f);
        brush.Line([new(-6, -4), new(6, -4)], 0.9f, Palette.Pillar);
        brush.Box(-1.2f, -3.6f, 2.4f, 3.6f, Palette.Bark);
    }

    public static Color StoneAt(Vector2 place) => Palette.Masonry.Mix(Earth, Climate.Loess(place));

    bool IsSnowy(Vector2 place) => Climate.Snow(place, palette.Season) > 0.5f;

    Houses HousesAt(Vector2 place) => new(brush, snowy: IsSnowy(place));
}
