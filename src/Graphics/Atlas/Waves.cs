namespace Fenggu.Graphics.Atlas;

/// <summary>What is drawn on the water: swell, surf, ripples and sandbanks.</summary>
sealed class Waves(Brush brush, Survey survey)
{
    static readonly Color Ripple = Color.Rgb(0x2C5A66);

    readonly Chance chance = new("水");

    public void Paint()
    {
        PaintSwell();
        foreach (var shore in survey.Seas.Concat(survey.Islands)) PaintSurf(shore);
        foreach (var lake in survey.Lakes) PaintRipples(lake);
        foreach (var river in survey.Rivers.Where(river => river.Landform.Width > 0.55f)) PaintCurrent(river);
        foreach (var river in survey.Rivers.Where(river => river.Landform.NeedsFerry)) PaintShoals(river);
    }

    // Rows of fish scales that gather in swells.
    void PaintSwell()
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
    }

    static SKPicture Wave(float strength) => Brush.Record(new(-24, -16, 24, 6), small =>
    {
        static Vector2[] Arc(int ring) => Brush.Bow(new(ring * 5 - 22, ring), new(0, ring * 8 - 23), new(22 - ring * 5, ring));
        small.Strokes([Arc(0), Arc(1), Arc(2)], 1.3f, Ripple.WithAlpha(strength));
        var foam = Array.ConvertAll(Arc(0)[1..6], point => point - new Vector2(0, 1.5f));
        if (strength > 0.3f) small.Stroke(foam, 1.5f, Palette.Mist.WithAlpha(0.4f));
    });

    void PaintSurf(Vector2[] shore)
    {
        const int span = 9;
        foreach (var distance in new[] { -40f, -25, -12, 12, 25, 40 })
            for (var start = span; start < shore.Length - 45 - span; start += (int)chance.Range(30, 55))
            {
                var line = Enumerable.Range(start, (int)chance.Range(20, 45)).Select(i =>
                    (shore[i - 4] + shore[i] + shore[i + 4]) / 3
                    + Contour.Across([shore[i - span], shore[i + span]], 0) * distance).ToArray();
                if (line.All(place => survey.Water[place] > 0.9f && survey.Shore[place] > 0.3f))
                    brush.Stroke(line, 2.2f, Palette.Mist.WithAlpha(0.75f - MathF.Abs(distance) / 85));
            }
    }

    void PaintCurrent(River river)
    {
        var color = (river.IsYellow ? Waters.Silt.Deep(0.55f) : Ripple).WithAlpha(0.36f);
        for (var i = 20; i < river.Course.Length - 12; i += river.Landform.NeedsFerry ? 2 : 6)
        {
            var half = river.WidthAt(i) / 5;
            var centre = river.Course[i] + Contour.Across(river.Course, i) * chance.Within(1.3f * half);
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
            brush.Stroke(spine, 17, Waters.Edge.WithAlpha(0.4f));
            brush.Stroke(spine, 14, Palette.Paper);
            brush.Stroke(spine[1..7], 7, Palette.Of(Season.Winter).Grass);
            start += (int)chance.Range(24, 60);
        }
    }

    void PaintRipples(Vector2[] shore)
    {
        var centre = Lines.CentreOf(shore);
        var places = shore.Where((_, i) => i % 12 == 0).Select(place => Vector2.Lerp(centre, place, chance.Range(0.1f, 0.7f)));
        var ripples = places.Select(place => Brush.Trace(9, part => place + new Vector2(24 * part - 12, MathF.Sin(part * 12))));
        brush.Strokes(ripples, 1.1f, Ripple.WithAlpha(0.4f));
    }
}
