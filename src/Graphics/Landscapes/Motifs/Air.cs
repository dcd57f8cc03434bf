using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>The silk itself, and what is in the sky: mist, sun, and ranges too far away for any line.</summary>
static class Air
{
    public static readonly Color Silk = Color.Rgb(0xE9DBB6), Mist = Color.Rgb(0xF3EAD0), Vermilion = Color.Rgb(0xCB4128),
        Distance = Color.Rgb(0x5F8490);

    extension(Brush brush)
    {
        /// <summary>Old silk, toned from top to bottom.</summary>
        public void Ground(params Color[] tones)
        {
            var whole = Corners(Band(-8, LandscapePainter.Height + 8));
            brush.Wash(whole, 0, LandscapePainter.Height, tones);
            brush.Mottle(whole, new(380, 130), Pigments.Ochre.WithAlpha(0.11f));
        }

        /// <summary>A bank of mist, made of drifting wisps.</summary>
        public void Fog(Vector2 centre, float halfWidth, float halfHeight, Color? color = null)
        {
            var (chance, tint) = (ChanceAt(centre), color ?? Mist);
            brush.Haze(centre, halfWidth, halfHeight, tint.WithAlpha(0.8f * tint.A));
            for (var wisp = 0; wisp < 7; wisp++)
                brush.Haze(centre + chance.Scatter(halfWidth * 0.65f, halfHeight * 0.6f), halfWidth * chance.Range(0.3f, 0.55f),
                    halfHeight * chance.Range(0.14f, 0.36f), tint.WithAlpha(0.6f * tint.A));
        }

        public void Sun(Vector2 centre, float radius)
        {
            brush.Haze(centre, radius * 5, radius * 3.4f, Color.Rgb(0xEE9A55).WithAlpha(0.3f));
            brush.Disc(centre, radius, Vermilion, Color.Rgb(0xE57F48));
        }

        public void Disc(Vector2 centre, float radius, Color above, Color below)
        {
            var disc = Brush.Trace(72, part => centre + Heading(part * MathF.Tau) * radius);
            brush.Wash(disc, centre.Y - radius / 3, centre.Y + radius, [above, below]);
            brush.Mottle(disc, new(radius, radius / 3), Silk.WithAlpha(0.16f));
        }

        /// <summary>没骨: a far range in one wash, whose crest runs from left to right.</summary>
        public void Range(Contour crest, float foot, Color color)
        {
            var line = crest.Every(5).Roughened(70, 20).Roughened(16, 3);
            var area = Bounds(line) with { Bottom = foot };
            var (chance, body) = (ChanceAt(line[0]), line.DownTo(foot));
            brush.Wash(body, area.Top, foot, [color, color.WithAlpha(color.A * 0.62f), color.WithAlpha(0)]);
            using var _ = brush.Inside(body);
            for (var i = 0; i < line.Length; i += (int)chance.Range(8, 22))
            {
                var (top, drop) = (line[i], (foot - line[i].Y) * chance.Range(0.5f, 0.9f));
                var spur = Brush.Bow(top, top + new Vector2(-0.1f, 0.5f) * drop, top + new Vector2(-0.55f, 1) * drop, 16).Roughened(40, 12);
                var shade = color.Deep(0.4f).WithAlpha(color.A * 0.22f * Noise.Ramp(drop, 0, 160));
                brush.Wash([.. spur, top + new Vector2(0.5f, 1) * drop, top + new Vector2(0.2f, 0.1f) * drop], top.Y, top.Y + drop, [shade, shade.WithAlpha(0)]);
            }
        }
    }
}
