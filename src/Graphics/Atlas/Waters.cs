namespace Fenggu.Graphics.Atlas;

/// <summary>The sea, the lakes and the rivers, with their banks.</summary>
sealed class Waters(Brush brush, Survey survey, Palette palette)
{
    public static readonly Color Silt = Color.Rgb(0xC7A666), Edge = Color.Rgb(0x3C4F4B).WithAlpha(0.62f);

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
        foreach (var island in survey.Islands)
        {
            brush.Line(island, 16, Palette.Mist.WithAlpha(0.3f));
            brush.Line(island, 2.6f, Edge);
            brush.Fill(island, land);
        }
    }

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
        var top = shore.Min(place => place.Y);
        var bottom = shore.Max(place => place.Y);
        brush.Wash(shore, top, bottom, [palette.Water.Deep(0.14f), palette.Water, palette.Water.Pale(0.12f)]);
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
}
