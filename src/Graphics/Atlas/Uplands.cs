namespace Fenggu.Graphics.Atlas;

/// <summary>Paints a peak in the manner of its region and season.</summary>
sealed class Uplands(Brush brush, Survey survey, Palette palette)
{
    static readonly Color LoessTop = Color.Rgb(0x6F9078), LoessSlope = Color.Rgb(0xC2A970), LoessFoot = Color.Rgb(0xDDBE88),
        Slate = Color.Rgb(0x9DB4B8), Scree = Color.Rgb(0xA9AC9C), Jade = Color.Rgb(0x2A7468), Fern = Color.Rgb(0x63A47C);

    /// <summary>The width of the ink; a broader one also means fewer strokes.</summary>
    public float Line { get; init; } = 1.55f;

    public void Paint(Peak peak)
    {
        var (foot, width, height, isHill) = peak;
        var chance = new Chance($"{(int)foot.X} {(int)foot.Y}");
        var style = StyleAt(foot, chance);
        if (width > 130 && !isHill && survey.Wild[foot - new Vector2(0, height * 0.8f)] > 0.8f) PaintMistBehind(peak, chance);
        if (height > 40 && Climate.Karst(foot) > chance.Range(0.2f, 0.8f)) PaintTowers(peak, style, chance);
        else if (isHill) PaintHill(peak, style, chance);
        else new Mountain(brush, style, chance).Paint(foot, width, height, spurs: Math.Min(6, (int)(width / 42)));
        if (width > 140 && !isHill && chance.OneIn(2))
            brush.Haze(foot + new Vector2(chance.Within(width / 3), 0), width * 0.75f, height * 0.2f, Palette.Mist.WithAlpha(0.5f));
    }

    /// <summary>Sets a great mountain off from those behind it.</summary>
    void PaintMistBehind(Peak peak, Chance chance)
    {
        var centre = peak.Foot - new Vector2(chance.Within(peak.Width / 4), peak.Height * 0.56f);
        brush.Haze(centre, peak.Width * 0.8f, peak.Height * 0.32f, Palette.Mist.WithAlpha(0.85f));
    }

    MountainStyle StyleAt(Vector2 foot, Chance chance)
    {
        var loess = Climate.Loess(foot) * chance.Range(0.75f, 1);
        var warmth = 0.2f + Climate.Warmth(foot) * 0.3f;
        var style = new MountainStyle(
            palette.Summit.Mix(Jade, warmth + chance.Range(-0.2f, 0.2f)).Mix(LoessTop, loess),
            palette.Slope.Mix(Fern, warmth - 0.2f).Mix(LoessSlope, loess),
            palette.Foot.Mix(LoessFoot, loess),
            Roundness: chance.Range(0.2f, 0.6f) + 0.3f * loess);
        var alpine = Climate.Alpine(foot);
        var isWinter = palette.Season == Season.Winter;
        var cold = MathF.Max(alpine, Climate.Snow(foot, palette.Season)) + chance.Within(0.12f);
        var cap = Noise.Ramp(cold, 0.18f, 0.42f);
        var cover = Noise.Ramp(cold, 0.2f, 0.9f);
        return style with
        {
            Summit = style.Summit.Mix(Color.White, cap),
            Slope = style.Slope.Mix(Slate.Mix(Palette.Snow, isWinter ? 0.25f : 0), cover),
            Foot = style.Foot.Mix(isWinter ? Slate.Pale(0.3f) : Scree, cover),
            Shade = style.Shade.Mix(palette.Summit.Deep(0.15f).WithAlpha(0.45f), cap),
            Line = Line,
            Roundness = style.Roundness * (1 - 0.9f * alpine),
            Moss = alpine > 0.5f ? null : style.Moss,
        };
    }

    void PaintHill(Peak hill, MountainStyle style, Chance chance)
    {
        var gentle = style with
        {
            Summit = style.Summit.Mix(style.Slope, 0.8f).Pale(0.08f),
            Slope = style.Slope.Mix(style.Foot, 0.6f),
            Roundness = 0.35f,
            Cragginess = 0.5f,
            Line = 1.3f,
            Ink = style.Ink.WithAlpha(0.6f),
            Shade = style.Shade.WithAlpha(0.12f),
        };
        var mountain = new Mountain(brush, gentle, chance);
        var side = chance.Pick(-0.18f, 0.18f) * hill.Width;
        mountain.Crag(hill.Foot - new Vector2(side, 2), hill.Width * 0.75f, hill.Height);
        mountain.Crag(hill.Foot + new Vector2(side, 4), hill.Width * 0.65f, hill.Height * 0.75f);
    }

    void PaintTowers(Peak peak, MountainStyle style, Chance chance)
    {
        var mountain = new Mountain(brush, style with { Roundness = 1.15f, Cragginess = 0.8f }, chance);
        var count = peak.IsHill ? 2 : (int)(peak.Width / 32);
        var side = chance.Pick(-1, 1);
        for (var tower = 0; tower < count; tower++)
        {
            var down = (float)tower / count;
            side = -side;
            var foot = peak.Foot + new Vector2(side * peak.Width * chance.Range(0.4f, 1) * (0.1f + 0.3f * down), 14 * down);
            var height = peak.Height * (1 - 0.55f * down);
            mountain.Crag(foot, 24 + height * chance.Range(0.4f, 0.56f), height, peak.IsHill ? 0.8f : down * 0.7f);
        }
    }
}
