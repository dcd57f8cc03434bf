namespace Fenggu.Graphics.Atlas;

/// <summary>What lies flat on the ground: fields, dunes, reeds, tufts of grass.</summary>
sealed class Plains(Brush brush, Survey survey, Relief relief, Palette palette)
{
    static readonly Color Dune = Color.Rgb(0xB07E42), Baulk = Color.Rgb(0x6E6A3C);

    readonly Chance chance = new("原");

    public void Paint()
    {
        for (var row = 0; row < Sheet.Height / 17; row++)
            for (var column = -60; column < Sheet.Width / 31; column++)
                if (IsTilled(Corner(column + 0.5f, row + 0.5f))) PaintField(column, row);
        foreach (var place in Sheet.Scatter(chance, 58).Where(place => survey.Desert[place] > 0.55f && survey.HasRoom(place, 90, 22)))
            PaintDune(place, chance.Range(50, 80) * (1 + 0.5f * Noise.At(place.X / 260, place.Y / 160)));
        foreach (var place in Sheet.Scatter(chance, 21).Where(IsFallow))
            if (survey.Marsh[place] > chance.Range(0.2f, 0.9f)) PaintReeds(place);
            else if (chance.Range(0, 1) < Grassiness(place)) PaintTuft(place, 3, 7, palette.Slope.Deep(0.35f).WithAlpha(0.5f));
            else if (chance.OneIn(14) && survey.Desert[place] < 0.3f) PaintScrub(place);
            else if (chance.OneIn(17) && survey.Desert[place] < 0.3f && survey.HasRoom(place, 90, 9)) PaintSwell(place);
    }

    // The baulks follow one slanting, gently bent net all over the realm, so that fields fit together.
    static Vector2 Corner(float column, float row) => Noise.Warp(new(column * 31 + row * 6.5f, row * 17), 170, 30, layers: 1);

    bool IsFallow(Vector2 place) => survey.Taken[place] < 0.1f && relief.Cover[place] < 0.1f && !IsTilled(place);

    bool IsTilled(Vector2 place) =>
        survey.Settled[place] > 0.02f && survey.Wild[place] < 0.2f && relief.Cover[place] < 0.1f && survey.Forest[place] < 0.3f
        && survey.Settled[place] * 0.6f + Noise.At(place.X / 95, place.Y / 60) * 0.6f > 0.3f
        && survey.HasRoom(place + new Vector2(0, 9), 44, 20);

    float Grassiness(Vector2 place) => (1 - survey.Desert[place])
        * (0.4f * survey.Steppe[place] + 0.3f * Noise.Ramp(Noise.At(place.X / 140, place.Y / 80 + 50), 0.2f, 0.9f));

    void PaintField(int column, int row)
    {
        Vector2 At(float across, float down) => Corner(column + 0.04f + 0.92f * across, row + 0.06f + 0.88f * down);
        var crop = chance.Pick<Color>(palette.Crops);
        if (palette.Season < Season.Autumn && Climate.Warmth(At(0, 0)) > 0.1f && chance.OneIn(4)) crop = palette.Water.Pale(0.2f);
        crop = crop.Mix(Palette.Snow, Climate.Snow(At(0, 0), palette.Season) * 0.7f);
        brush.Inked([At(0, 0), At(1, 0), At(1, 1), At(0, 1)], crop.WithAlpha(0.7f), Baulk.WithAlpha(0.26f), 0.8f);
        float[] rows = [0.25f, 0.5f, 0.75f], columns = [0.16f, 0.33f, 0.5f, 0.67f, 0.84f];
        var furrows = chance.OneIn(2)
            ? rows.Select(y => new[] { At(0.08f, y), At(0.92f, y) })
            : columns.Select(x => new[] { At(x, 0.14f), At(x, 0.86f) });
        brush.Lines(furrows, 0.8f, crop.Deep(0.5f).WithAlpha(0.26f));
    }

    void PaintDune(Vector2 foot, float half)
    {
        var crest = foot + new Vector2(chance.Range(-0.15f, 0.3f), -chance.Range(0.3f, 0.44f)) * half;
        var windward = Brush.Bow(crest, crest + new Vector2(-0.45f, 0.02f) * half, foot - new Vector2(half, 0), 9);
        var lee = Brush.Bow(crest, crest + new Vector2(0.3f, 0.24f) * half, foot + new Vector2(half, 0), 9);
        var ridge = Brush.Trace(9, part =>
            crest + new Vector2((-0.13f * MathF.Sin(part * MathF.Tau) - 0.3f * part * part) * half, (foot.Y + 5 - crest.Y) * part));
        var snow = Climate.Snow(foot, palette.Season);
        var light = Dune.Pale(0.7f).Mix(Palette.Snow, snow);
        var shade = Dune.Mix(palette.Summit, 0.55f * snow);
        brush.Wash([.. windward.Reverse(), .. lee], crest.Y, foot.Y, [light, light.WithAlpha(0)]);
        brush.Wash([.. ridge.Reverse(), .. lee], crest.Y, foot.Y + 3, [shade.WithAlpha(0.55f), shade.WithAlpha(0)]);
        brush.Strokes([windward, ridge, lee[..6]], 1.3f, shade.Deep(0.3f).WithAlpha(0.6f));
    }

    void PaintReeds(Vector2 place)
    {
        if (chance.OneIn(2))
        {
            var half = chance.Range(10, 22);
            brush.Oval(place, half, half * 0.24f, palette.Water.Deep(0.05f));
            brush.Stroke(Brush.Bow(place - new Vector2(half, 0), place - new Vector2(0, half / 2), place + new Vector2(half, 0)), 1, Baulk);
        }
        PaintTuft(place + new Vector2(chance.Within(8), 2), 6, 15, palette.Leaves[0].Deep(0.4f));
    }

    void PaintTuft(Vector2 root, int blades, float height, Color color) => brush.Strokes(Enumerable.Range(0, blades).Select(blade =>
    {
        var aside = blade - (blades - 1) / 2f;
        var tall = height * chance.Range(0.6f, 1.1f);
        var start = root + new Vector2(aside * 1.6f, 0);
        return Brush.Bow(start, start - new Vector2(0, tall * 0.6f), start + new Vector2(aside * 1.8f + 1, -tall), 4);
    }), 1.3f, color);

    void PaintScrub(Vector2 place) => brush.Dots(
        Enumerable.Range(0, chance.Pick(3, 5, 8)).Select(_ => place + new Vector2(chance.Within(13), chance.Within(3.5f))),
        1.9f, 1.1f, palette.Leaves[0].Deep(0.4f).WithAlpha(0.42f));

    /// <summary>The line of a slight rise in level ground.</summary>
    void PaintSwell(Vector2 place)
    {
        var half = chance.Range(26, 58);
        var line = Brush.Trace(12, part =>
            place + new Vector2((2 * part - 1) * half, 3 * Noise.At(place.X + part * 4) - 0.12f * half * MathF.Sin(part * MathF.PI)));
        Color[] shade = [palette.Slope.WithAlpha(0.3f), palette.Slope.WithAlpha(0)];
        brush.Wash([.. line, place + new Vector2(0, 10)], place.Y - 8, place.Y + 6, shade);
        brush.Stroke(line, 1.2f, Baulk.WithAlpha(0.35f));
    }
}
