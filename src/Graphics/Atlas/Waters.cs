namespace Fenggu.Graphics.Atlas;

/// <summary>The sea, the lakes and the rivers, with their banks and ripples.</summary>
sealed class Waters(Brush brush, Survey survey, Palette palette)
{
    static readonly Color Silt = Color.Rgb(0xC6A062), Edge = Color.Rgb(0x3C4F4B).WithAlpha(0.62f), Ripple = Color.Rgb(0x2C5A66);

    readonly Chance chance = new("水");

    Color SiltColor => palette.Season == Season.Winter ? Silt.Mix(palette.Water, 0.35f) : Silt;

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
        foreach (var river in survey.Rivers.Where(river => river.IsYellow)) PaintSilt(river);
        foreach (var shore in survey.Seas.Concat(survey.Islands)) PaintSurf(shore);
        foreach (var island in survey.Islands)
        {
            brush.Line(island, 16, Palette.Mist.WithAlpha(0.3f));
            brush.Line(island, 2.6f, Edge);
            brush.Fill(island, land);
        }
    }

    /// <summary>Rows of fish-scale waves that gather in swells, and the lines of the current in the great rivers.</summary>
    public void PaintWaves()
    {
        const float width = 42, rise = 13;
        var waves = Array.ConvertAll([0.09f, 0.17f, 0.27f, 0.38f], Wave);
        for (var row = 0; row < Sheet.Height / rise; row++)
            for (var x = row % 2 * width / 2; x < Sheet.Width + width; x += width)
            {
                var place = new Vector2(x, row * rise);
                var swell = (Noise.Rough(x / 260, place.Y / 80, layers: 2) + 0.3f) * Noise.Ramp(survey.Shore[place], 0.85f, 1);
                if (swell > 0.05f) brush.Stamp(waves[Math.Min(3, (int)(swell * 5))], Noise.Warp(place, 150, 11));
            }
        foreach (var river in survey.Rivers.Where(river => river.Landform.Width > 0.55f)) PaintCurrent(river);
        foreach (var river in survey.Rivers.Where(river => river.Landform.NeedsFerry)) PaintShoals(river);
    }

    static SKPicture Wave(float strength) => Brush.Record(new(-24, -16, 24, 6), small =>
    {
        static Vector2[] Arc(int ring) => Brush.Bow(new(ring * 5 - 22, ring), new(0, ring * 8 - 23), new(22 - ring * 5, ring));
        small.Strokes([Arc(0), Arc(1), Arc(2)], 1.3f, Ripple.WithAlpha(strength));
        if (strength > 0.3f) small.Stroke([.. Arc(0)[1..6].Select(point => point - new Vector2(0, 1.5f))], 1.5f, Palette.Mist.WithAlpha(0.4f));
    });

    void PaintBanks(float width, Color color)
    {
        float Margin(Vector2 place) => width * (1 + 0.9f * Noise.Rough(place.X / 45 + width, place.Y / 45, layers: 2));
        foreach (var river in survey.Rivers) brush.Fill(river.Outline(Margin), color);
        foreach (var shore in survey.Seas.Concat(survey.Lakes)) brush.Fill(Brush.Ribbon(shore, i => 2.6f * Margin(shore[i])), color);
    }

    void PaintRiver(River river)
    {
        var color = river.IsYellow ? SiltColor : palette.Water;
        brush.Fill(river.Outline(), color.Deep(0.1f));
        var lit = Array.ConvertAll(river.Course, place => place + new Vector2(2, 3) * river.Landform.Width);
        brush.Fill(Brush.Ribbon(lit, i => river.WidthAt(i) * 0.74f), color.Pale(0.08f));
    }

    void PaintLake(Vector2[] shore)
    {
        var (top, bottom) = (shore.Min(place => place.Y), shore.Max(place => place.Y));
        brush.Wash(shore, top, bottom, [palette.Water.Deep(0.14f), palette.Water, palette.Water.Pale(0.12f)]);
        var centre = shore.Aggregate(Vector2.Add) / shore.Length;
        var ripples = shore.Where((_, i) => i % 12 == 0).Select(place => Vector2.Lerp(centre, place, chance.Range(0.1f, 0.7f)));
        brush.Strokes(ripples.Select(at => Brush.Trace(9, part => at + new Vector2(24 * part - 12, MathF.Sin(part * 12)))), 1.1f, Ripple.WithAlpha(0.4f));
    }

    /// <summary>The river's colour carries on into the sea and thins out there.</summary>
    void PaintSilt(River river)
    {
        var mouth = Array.FindIndex(river.Course, place => survey.Shore[place] > 0.25f);
        var heading = Vector2.Normalize(river.Course[^1] - river.Course[mouth]);
        for (var i = 0; i < 7; i++)
        {
            var color = SiltColor.Pale(0.08f).WithAlpha(0.95f - 0.13f * i);
            brush.Haze(river.Course[mouth] + heading * (16 + 15 * i), 52 + 9 * i, 44 + 5 * i, color);
        }
    }

    void PaintSurf(Vector2[] shore)
    {
        const int span = 9;
        foreach (var distance in new[] { -40f, -25, -12, 12, 25, 40 })
            for (var start = span; start < shore.Length - 45 - span; start += (int)chance.Range(30, 55))
            {
                var line = Enumerable.Range(start, (int)chance.Range(20, 45)).Select(i =>
                    (shore[i - 4] + shore[i] + shore[i + 4]) / 3 + Contour.Across([shore[i - span], shore[i + span]], 0) * distance).ToArray();
                if (line.All(place => survey.Water[place] > 0.9f && survey.Shore[place] > 0.3f))
                    brush.Stroke(line, 2.2f, Palette.Mist.WithAlpha(0.75f - MathF.Abs(distance) / 85));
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
