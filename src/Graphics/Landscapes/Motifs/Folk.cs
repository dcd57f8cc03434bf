using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>点景: the small people and banners that give a landscape its scale.</summary>
static class Folk
{
    public static readonly Color Skin = Color.Rgb(0xE6C39A);

    extension(Brush brush)
    {
        /// <summary>A robed man 100 high, looking to the right.</summary>
        public void Wanderer(Vector2 foot, float size, Color robe)
        {
            using var _ = brush.Facing(foot, size);
            brush.Shape("-3 -80!, -12 -70, -14 -40, -26 -2!, -4 0, 16 0!, 11 -36, 11 -66, 5 -79!", robe, 1.6f);
            brush.Shape("-4 -73, 8 -60, 22 -56!, 16 -32!, 0 -40, -8 -58", robe.Pale(0.15f), 1.4f);
            brush.Lines([Brush.Bow(new(-5, -38), new(-6, -16), new(-13, -3)), [new(5, -30), new(6, -3)]], 1, robe.Deep(0.6f));
            brush.Oval(new(3, -86), 6.5f, 8, Skin.Deep(0.08f));
            brush.Shape("-3 -81!, -5 -90, -2 -95!, -3 -100, 2 -101, 3 -95!, 8 -91!, 1 -88", Palette.Ink);
            brush.Strokes([Brush.Bow(new(-3, -92), new(-8, -80), new(-18, -74)), Brush.Bow(new(7, -81), new(10, -77), new(8, -70))], 2.4f,
                Palette.Ink);
        }

        /// <summary>A war banner with streaming tails, and the name of its lord if it is near enough to read.</summary>
        public void Banner(Vector2 foot, float height, Color color, float wind = 1, string? name = null)
        {
            var phase = ChanceAt(foot).Range(0, 6);
            using var _ = brush.At(foot, height / 100);
            Vector2 Cloth(float across, float down) => new(
                wind * across * (25 + 2.5f * MathF.Sin(down * 6 + phase)),
                -92 + down * (33 - 4 * across) + across * (5 + 2.6f * MathF.Sin(across * 7 + phase + down * 2)));
            Vector2[] Streamer(Vector2 from, float length) => Brush.Trace(24, part =>
                from + new Vector2(wind * part * length, 2.6f * part * MathF.Sin(part * 9 + phase + from.Y)));

            Vector2[] hem =
                [.. Brush.Trace(16, x => Cloth(x, 0)), .. Brush.Trace(16, y => Cloth(1, y)), .. Brush.Trace(16, x => Cloth(1 - x, 1))];
            var line = 0.2f + 45 / height;
            var shade = color.Deep(0.55f);
            brush.Strokes(Many(6, tail => Streamer(Cloth(0.8f, 0.06f + tail * 0.176f), 19)), 3, color.Mix(Pigments.Apricot, 0.5f));
            brush.Wash(hem, -92, -56, [color.Pale(0.14f), color.Deep(0.2f)]);
            if (name != null) brush.Write(name, Cloth(0.5f, 0.48f), 18, Air.Silk);
            foreach (var fold in new[] { 0.1f, 0.38f, 0.68f })
                brush.Stroke(Brush.Trace(12, y => Cloth(fold + 0.26f * y * y, y)), 3, shade.WithAlpha(0.26f));
            brush.Mottle(hem, new(3, 7), shade.WithAlpha(0.22f));
            brush.Line(hem, line * 0.6f, shade);
            brush.Line([default, new(0, -97)], line * 2.4f, Palette.Bark.Mix(color, 0.2f));
            brush.Fill([new(-1, -97), new(0, -104), new(1, -97), new(0, -95)], Pigments.DarkIron);
            brush.Stroke(Streamer(new(0, -95), 30), 1.3f, color);
        }
    }
}
