namespace Fenggu.Graphics.Townscape;

/// <summary>Folds of the ground, stones and crags.</summary>
static class Rocks
{
    /// <summary>坡: a low fold of the ground, one line with a wash below it.</summary>
    public static void Swell(this Site site, float width)
    {
        var seed = site.Chance.Range(0, 99);
        var color = site.IsSnowy ? Pigments.Mist : site.Rock().Slope;
        var crest = Brush.Trace(17, part =>
            site.Point((part - 0.5f) * width, 0, width * 0.11f * MathF.Sin(part * MathF.PI) * (1 + Noise.Rough(seed + part * 3.5f))));
        site.Brush.Wash(crest, crest.Min(point => point.Y), crest[0].Y, [color.WithAlpha(0.6f), color.WithAlpha(0)]);
        site.Brush.Stroke(crest[1..^2], 1, Site.Ink.WithAlpha(0.45f));
        site.Brush.Dots(Enumerable.Range(0, 5).Select(_ => Noise.Warp(site.Chance.Pick<Vector2>(crest[3..9]), 1, 5)),
            1.5f, 0.9f, color.Deep(0.55f));
    }

    /// <summary>A few grey stones.</summary>
    public static void Boulders(this Site site, float height)
    {
        var variant = site.Chance.Pick(0, 1, 2);
        site.Figure(("boulders", variant), height, brush =>
        {
            var chance = new Chance("boulders" + variant);
            var stone = Color.Rgb(0x93A09A);
            brush.Oval(new(24, 0), 100, 14, Site.Shadow);
            foreach (var (x, y, size) in new[] { (0f, -6f, 1f), (chance.Pick(-52, 52), 2, 0.58f), (chance.Within(26), 9, 0.36f) })
            {
                var outline = Brush.Trace(8, part => new Vector2(x, y)
                    - size * chance.Range(0.75f, 1.1f) * new Vector2(58 * MathF.Cos(part * MathF.PI), 96 * MathF.Sin(part * MathF.PI)));
                brush.Wash(outline, y - 96 * size, y,
                    [site.Snowed(stone.Mix(site.Palette.Slope, 0.4f).Pale(0.2f)), stone.Mix(site.Palette.Foot, 0.5f)]);
                brush.Fill([.. outline[4..], new(x + 14 * size, y), new(x + 20 * size, y - 40 * size)], Site.Shadow.WithAlpha(0.3f));
                brush.Line(outline, 3.4f, Site.Ink);
            }
        });
    }

    /// <summary>From a knoll to a mountain, by its size.</summary>
    public static void Crag(this Site site, float width, float height, int spurs = 2, MountainStyle? rock = null)
    {
        var style = (rock ?? site.Rock()) with { Line = Math.Clamp(height * 0.4f, 0.7f, 1.3f), Roundness = site.Style.Roundness };
        var mountain = new Mountain(site.Brush, style, site.Chance);
        site.Stand(width * 0.6f, 0.1f, height, () =>
            mountain.Paint(site.Point(up: -height * 0.15f), width * Diorama.Cell, height * 1.15f * Diorama.Cell, spurs));
    }

    public static MountainStyle Rock(this Site site)
    {
        var palette = site.Palette;
        var barren = site.Style.Barrenness;
        return site.IsSnowy
            ? new(Palette.Snow, Color.Rgb(0xC3CFD2), Color.Rgb(0xA9B4B2))
            : new(palette.Summit.Mix(Pigments.Ochre, barren * 0.6f), palette.Slope.Mix(palette.Foot, barren), palette.Foot);
    }
}
