using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>The silk itself, and what is in the sky: mist, sun, and ranges too far away for any line.</summary>
static class Air
{
    public static readonly Color Silk = Color.Rgb(0xE9DBB6), Mist = Color.Rgb(0xF3EAD0), Vermilion = Color.Rgb(0xC4452C),
        Distance = Color.Rgb(0x5F8490);

    extension(Brush brush)
    {
        /// <summary>Old silk, toned from top to bottom.</summary>
        public void Ground(params Color[] tones)
        {
            // It has no detail, so it is painted small and enlarged, which is several times quicker.
            var whole = SKRect.Create(LandscapePainter.Width, LandscapePainter.Height);
            using var small = SKSurface.Create(new SKImageInfo((int)whole.Width / 8, (int)whole.Height / 8));
            using var sketch = new Brush(small.Canvas);
            small.Canvas.Scale(1 / 8f);
            sketch.Wash(Corners(whole), 0, whole.Bottom, tones);
            sketch.Mottle(Corners(whole), new(240 + 200 * tones[0].G, 120), tones[0].Deep(0.45f).WithAlpha(0.12f));
            using var silk = small.Snapshot();
            brush.Canvas.DrawImage(silk, whole, new SKSamplingOptions(SKFilterMode.Linear));
        }

        /// <summary>A bank of mist.</summary>
        public void Fog(Vector2 centre, float halfWidth, float halfHeight, Color? color = null)
        {
            var tint = color ?? Mist;
            brush.Haze(centre, halfWidth, halfHeight, tint.WithAlpha(0.7f * tint.A));
            brush.Billow(centre, halfWidth * 1.1f, halfHeight * 1.4f, tint);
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
            var top = Bounds(line).Top;
            brush.Wash(line.DownTo(foot), top, foot, [color, color.WithAlpha(color.A * 0.62f), color.WithAlpha(0)]);
            var spurs = Array.ConvertAll(line, point =>
            {
                var rise = Math.Max(0, foot - point.Y) * (0.74f - 0.5f * MathF.Abs(Noise.Rough(point.X / 210, foot, layers: 5)));
                return point with { Y = Math.Max(point.Y, foot - rise) };
            });
            var shade = color.Mix(Distance.WithAlpha(color.A), 0.3f).Mix(Palette.Ink.WithAlpha(color.A), 0.1f);
            brush.Wash(spurs.DownTo(foot), Bounds(spurs).Top, foot, [shade.WithAlpha(color.A * 0.55f), shade.WithAlpha(0)]);
        }

        public void Moon(Vector2 centre, float radius)
        {
            brush.Haze(centre, radius * 4.5f, radius * 4, Mist.WithAlpha(0.5f));
            brush.Disc(centre, radius, Color.Rgb(0xFFF9E2), Color.Rgb(0xF8EAC0));
            brush.Mottle(Brush.Trace(48, part => centre + Heading(part * MathF.Tau) * radius), new(radius / 2), Distance.WithAlpha(0.13f));
        }

        public void Snowfall()
        {
            var chance = new Chance("snow");
            foreach (var size in new[] { 1.6f, 2.4f, 3.8f })
                foreach (var flake in Many((int)(3600 / size / size), () => chance.PointIn(Band(0, LandscapePainter.Height))))
                    brush.Oval(flake, size, size, Color.White.WithAlpha(0.8f));
        }
    }
}
