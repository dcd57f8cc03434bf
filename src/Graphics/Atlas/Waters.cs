namespace Fenggu.Graphics.Atlas;

/// <summary>The sea, the lakes and the rivers, with their banks and ripples.</summary>
sealed class Waters(Brush brush, Survey survey, Palette palette)
{
    static readonly Color Silt = Color.Rgb(0xD3B473), Edge = Color.Rgb(0x3C4F4B).WithAlpha(0.62f), Ripple = Color.Rgb(0x2C5A66);

    readonly Chance chance = new("水");

    /// <param name="land">The wash of the land, for the islands.</param>
    public void Paint(SKShader land, SKShader sea)
    {
        // Each coat goes over all the waters before the next, so that no bank runs across a confluence.
        PaintBanks(17, palette.Slope.WithAlpha(0.17f));
        PaintBanks(5.5f, Palette.Paper.Pale(0.1f).WithAlpha(0.7f));
        PaintBanks(1.1f, Edge);
        foreach (var river in survey.Rivers.OrderBy(river => river.Landform.Width)) PaintRiver(river);
        foreach (var lake in survey.Lakes) PaintLake(lake);
        foreach (var coast in survey.Seas) brush.Fill(coast, sea);
        foreach (var river in survey.Rivers.Where(river => river.IsYellow)) PaintSilt(river.Course[^1]);
        foreach (var shore in survey.Seas.Concat(survey.Islands)) PaintSurf(shore);
        foreach (var island in survey.Islands)
        {
            brush.Line(island, 2.6f, Edge);
            brush.Fill(island, land);
        }
    }

    /// <summary>Rows of fish-scale waves that gather in swells, and the lines of the current in the great rivers.</summary>
    public void PaintWaves()
    {
        const float width = 34, rise = 11;
        var wave = Brush.Record(new(-20, -14, 20, 6), scale => scale.Strokes(Enumerable.Range(0, 3).Select(ring =>
            Brush.Bow(new(ring * 4 - 18, ring), new(0, ring * 7 - 19), new(18 - ring * 4, ring))), 1.2f, Ripple.WithAlpha(0.3f)));
        for (var row = 0; row < Sheet.Height / rise; row++)
            for (var x = row % 2 * width / 2; x < Sheet.Width + width; x += width)
            {
                var place = new Vector2(x, row * rise);
                if (survey.Shore[place] < 0.97f) continue;
                var swell = Noise.Rough(x / 210, place.Y / 75, layers: 2);
                if (swell > 0.04f) brush.Stamp(wave, Noise.Warp(place, 120, 7), MathF.Min(1, 0.6f + 2 * swell));
            }
        foreach (var river in survey.Rivers.Where(river => river.Landform.Width > 0.55f)) PaintCurrent(river);
        foreach (var river in survey.Rivers.Where(river => river.Landform.NeedsFerry)) PaintShoals(river);
    }

    void PaintBanks(float width, Color color)
    {
        float Margin(Vector2 place) => width * (1 + 0.9f * Noise.Rough(place.X / 45 + width, place.Y / 45, layers: 2));
        foreach (var river in survey.Rivers) brush.Fill(river.Outline(Margin), color);
        foreach (var shore in survey.Seas.Concat(survey.Lakes)) brush.Fill(Brush.Ribbon(shore, i => 2.6f * Margin(shore[i])), color);
    }

    void PaintRiver(River river)
    {
        var color = river.IsYellow ? Silt : palette.Water;
        brush.Fill(river.Outline(), color.Deep(0.1f));
        var lit = Array.ConvertAll(river.Course, place => place + new Vector2(2, 3) * river.Landform.Width);
        brush.Fill(Brush.Ribbon(lit, i => river.WidthAt(i) * 0.74f), color.Pale(0.08f));
    }

    void PaintLake(Vector2[] shore)
    {
        var (top, bottom) = (shore.Min(place => place.Y), shore.Max(place => place.Y));
        brush.Wash(shore, top, bottom, [palette.Water.Deep(0.14f), palette.Water, palette.Water.Pale(0.12f)]);
        var centre = shore.Aggregate(Vector2.Add) / shore.Length;
        var ripples = shore.Where((_, i) => i % 5 == 0).Select(place => Vector2.Lerp(centre, place, chance.Range(0.1f, 0.7f)));
        brush.Strokes(ripples.Select(at => Brush.Trace(9, part => at + new Vector2(24 * part - 12, MathF.Sin(part * 12)))), 1.1f, Ripple.WithAlpha(0.4f));
    }

    void PaintSilt(Vector2 mouth)
    {
        for (var i = 0; i < 4; i++) brush.Haze(mouth + i * new Vector2(16, -12), 40 + 14 * i, 30 + 8 * i, Silt.WithAlpha(0.8f - 0.2f * i));
    }

    void PaintSurf(Vector2[] shore)
    {
        foreach (var distance in new[] { -36f, -22, -10, 10, 22, 36 })
            for (var start = 4; start < shore.Length - 24; start += (int)chance.Range(14, 26))
            {
                var line = Enumerable.Range(start, (int)chance.Range(9, 20)).Select(i =>
                    (shore[i - 2] + shore[i] + shore[i + 2]) / 3 + Contour.Across([shore[i - 4], shore[i + 4]], 0) * distance).ToArray();
                if (line.All(place => survey.Water[place] > 0.9f && survey.Shore[place] > 0.3f))
                    brush.Stroke(line, 2.2f, Palette.Mist.WithAlpha(0.75f - MathF.Abs(distance) / 80));
            }
    }

    void PaintCurrent(River river)
    {
        var color = (river.IsYellow ? Silt.Deep(0.55f) : Ripple).WithAlpha(0.36f);
        for (var i = 20; i < river.Course.Length - 12; i += river.Landform.NeedsFerry ? 2 : 6)
        {
            var (centre, half) = (river.Course[i] + Contour.Across(river.Course, i) * chance.Within(0.26f) * river.WidthAt(i), river.WidthAt(i) / 5);
            var crests = Enumerable.Range(0, 2).Select(row => Brush.Trace(9, part =>
                centre + new Vector2(half * (2 * part - 1) + 2 * row, 3 * row - 1.3f * MathF.Sin(part * 10))));
            brush.Strokes(crests, 1.1f, chance.OneIn(3) ? Palette.Mist.WithAlpha(0.7f) : color);
        }
    }

    /// <summary>Sandbanks where a great river runs wide.</summary>
    void PaintShoals(River river)
    {
        for (var start = 0; start < river.Course.Length - 30; start++)
        {
            var middle = river.Course[start + 4];
            if (river.WidthAt(start + 4) < 52 || survey.IsNearRoad(middle, 70)) continue;
            var aside = chance.Within(12);
            var spine = Enumerable.Range(start, 9).Select(i => river.Course[i] + Contour.Across(river.Course, i) * aside).ToArray();
            brush.Stroke(spine, 17, Edge.WithAlpha(0.4f));
            brush.Stroke(spine, 14, Palette.Paper);
            brush.Stroke(spine[1..7], 7, palette.Grass);
            start += (int)chance.Range(24, 60);
        }
    }
}
