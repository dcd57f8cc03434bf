using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Waves and surf.</summary>
static class Sea
{
    static readonly Color Green = Waters.Green, Deep = Waters.Deep;

    extension(Brush brush)
    {
        /// <summary>The open sea: rank before rank of combed swells, each with its foam.</summary>
        public void Swell(float top, float bottom, float horizon)
        {
            for (var y = top; y < bottom;)
            {
                var near = (y - horizon) / (LandscapePainter.Height - horizon);
                var width = 70 + 400 * near;
                var chance = ChanceAt(new(0, y));
                for (var x = -chance.Range(0, width); x < LandscapePainter.Width + width; x += width * chance.Range(0.6f, 0.95f))
                    brush.Wave(new(x, y + chance.Within(width * 0.04f)), width * chance.Range(0.85f, 1.25f),
                        near * (0.3f + 0.7f * Noise.Ramp(x, 200, 1400)));
                y += width * 0.1f;
            }
        }

        void Wave(Vector2 foot, float width, float strength)
        {
            var chance = ChanceAt(foot);
            var color = Air.Silk.Mix(Green, MathF.Min(1, 0.15f + strength * 1.6f)).Mix(Deep, strength * 0.6f);
            var height = width * chance.Range(0.11f, 0.27f);
            Vector2[] Comb(float level) => Brush.Trace(23, part =>
            {
                var rise = level * MathF.Pow(MathF.Abs(MathF.Sin(MathF.PI * MathF.Pow(part, 1.3f))), 2.6f);
                return Noise.Warp(foot + new Vector2((part - 0.5f) * width * 1.3f + rise * rise * height * 0.7f, -height * rise), 130,
                    height / 5);
            });
            var crest = Comb(1);
            brush.Wash(crest.DownTo(foot.Y + height * 2), foot.Y - height, foot.Y + height * 2,
                [color.Pale(0.5f), color, color, color.WithAlpha(0)]);
            var lines = 2 + (int)(width / 70);
            brush.Strokes(Many(lines, i => Comb(1 - (float)i / lines)), 1 + width / 300, Deep.WithAlpha(0.14f + 0.6f * strength));
            if (strength > 0.3f && chance.OneIn(4)) brush.Foam(crest[13], width * 0.13f);
        }

        public void Foam(Vector2 centre, float half)
        {
            var chance = ChanceAt(centre);
            brush.Billow(centre, half * 1.3f, half * 0.5f, Palette.Snow);
            brush.Strokes(Many(10 + (int)(half / 2), () =>
            {
                var root = centre + chance.Cluster(half, half / 5);
                var curl = MathF.Sqrt(half) * chance.Range(1, 2.4f);
                return Brush.Bow(root, root + new Vector2(0.6f, -1.1f) * curl, root + new Vector2(1.3f, -0.1f) * curl);
            }), MathF.Sqrt(half) * 0.42f, Palette.Snow);
            brush.Dots(Many(14, () => centre + chance.Cluster(half * 1.2f, half * 0.5f) - new Vector2(0, half / 4)), 1.8f, 1.8f,
                Palette.Snow);
        }
    }
}
