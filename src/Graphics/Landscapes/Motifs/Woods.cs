using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Trees of the distance and the middle ground, and grasses.</summary>
static class Woods
{
    extension(Brush brush)
    {
        /// <summary>A trunk and a few dabs across it.</summary>
        public void FarPine(Vector2 foot, float height, Color color)
        {
            var chance = ChanceAt(foot);
            var top = foot + new Vector2(chance.Within(0.1f), -1) * height;
            var dabs = 4 + (int)(height * height / 200 + height / 12);
            var boughs = Many(dabs, dab =>
            {
                var down = (dab + 0.4f) / dabs;
                var spread = height * (0.05f + 0.2f * down);
                var middle = Vector2.Lerp(top, foot, down * 0.72f) + chance.Scatter(spread * 0.6f, 0);
                var half = MathF.Min(spread, 13) * chance.Range(0.6f, 1.2f);
                return new[] { middle + new Vector2(-half, half * 0.25f), middle, middle + new Vector2(half, half * 0.25f) };
            });
            var trunk = new Vector2(0.5f + height * 0.014f, 0);
            brush.Fill([foot - trunk, top, foot + trunk], color.Mix(Palette.Bark.WithAlpha(color.A), 0.3f));
            brush.Strokes(boughs, 2 + height * 0.025f, color.WithAlpha(color.A * 0.88f));
        }

        /// <summary>Pines and round crowns that stand along a line, in clumps.</summary>
        public void Grove(Contour line, float height, Color color, params Color[] leaves)
        {
            foreach (var place in line.Every(height * 0.22f))
            {
                var chance = ChanceAt(place);
                var vigour = Noise.At(place.X / height / 1.3f, place.Y / 90);
                if (vigour < -0.35f) continue;
                var foot = place + chance.Scatter(height * 0.1f, height * 0.1f);
                var tall = height * (0.8f + 0.3f * vigour + chance.Within(0.2f));
                if (leaves.Length == 0 || chance.OneIn(2)) brush.FarPine(foot, tall, color);
                else brush.FarTree(foot, tall * 0.8f, color, chance.Pick<Color>(leaves));
            }
        }

        public void FarTree(Vector2 foot, float height, Color ink, Color leaves)
        {
            var chance = ChanceAt(foot);
            var crown = foot - new Vector2(0, height * 0.66f);
            brush.Strokes(Many(3, () =>
                Brush.Bow(foot, crown + new Vector2(0, height * 0.2f), crown + chance.Scatter(height * 0.3f, 0), 4)), height * 0.05f, ink);
            brush.Haze(crown, height * 0.5f, height * 0.42f, leaves);
            foreach (var color in new[] { leaves.Mix(ink, 0.55f), leaves })
                brush.Dots(Many(12 + (int)(height / 2), () => crown + chance.Cluster(height * 0.4f, height * 0.32f)),
                    1.2f + height * 0.025f, 0.9f + height * 0.016f, color);
        }

        /// <summary>Tufts along a line, bent by a wind that blows to the right.</summary>
        public void Grass(Contour line, float height, Color color, float wind = 0.3f)
        {
            foreach (var place in line.Every(height * 0.7f))
            {
                var chance = ChanceAt(place);
                var root = place + chance.Scatter(height / 2, height / 4);
                var tall = height * chance.Range(0.4f, 1.2f);
                brush.Strokes(Many(7, () =>
                {
                    var foot = root + chance.Scatter(tall / 5, 2);
                    var blade = Heading(wind + chance.Within(0.6f)) * tall * chance.Range(0.5f, 1);
                    return Brush.Bow(foot, foot + blade * new Vector2(0.2f, 0.7f), foot + blade, 5);
                }), 1.2f + height / 40, color);
            }
        }
    }
}
