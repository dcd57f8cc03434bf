namespace Fenggu.Graphics.Atlas;

/// <summary>The sea, the lakes and the rivers, with their banks and ripples.</summary>
sealed class Waters(Brush brush, Survey survey, Palette palette)
{
    static readonly Color Silt = Color.Rgb(0xCFA45E), Edge = Color.Rgb(0x3C4F4B).WithAlpha(0.75f), Ripple = Color.Rgb(0x2C5A66);

    readonly Chance chance = new("水");

    /// <param name="land">The wash of the land, for the islands.</param>
    public void Paint(SKShader land, SKShader sea)
    {
        // Each coat goes over all the waters before the next, so that no bank runs across a confluence.
        PaintBanks(11, palette.Slope.WithAlpha(0.16f));
        PaintBanks(4.5f, palette.Foot.Deep(0.15f).WithAlpha(0.5f));
        PaintBanks(1.3f, Edge);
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
    }

    void PaintBanks(float width, Color color)
    {
        foreach (var river in survey.Rivers) brush.Fill(river.Outline(width), color);
        foreach (var shore in survey.Seas.Concat(survey.Lakes)) brush.Fill(Brush.Ribbon(shore, _ => 2.4f * width), color);
    }

    void PaintRiver(River river)
    {
        var color = river.IsYellow ? Silt : palette.Water;
        brush.Fill(river.Outline(), color.Deep(0.06f));
        brush.Fill(Brush.Ribbon(river.Course, i => river.WidthAt(i) * 0.68f), color.Pale(0.1f));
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
        var color = (river.IsYellow ? Silt.Deep(0.6f) : Ripple).WithAlpha(0.33f);
        for (var start = 20; start < river.Course.Length - 12; start += river.Landform.NeedsFerry ? 2 : 6)
        {
            var aside = chance.Within(0.34f);
            Vector2 At(int i) => river.Course[i] + Contour.Across(river.Course, i) * (aside * river.WidthAt(i) + MathF.Sin(i * 1.7f));
            brush.Stroke([.. Enumerable.Range(start, (int)chance.Range(4, 9)).Select(At)], 1.1f, color);
        }
    }
}
