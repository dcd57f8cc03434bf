using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>点景: the small people, banners and gates that give a landscape its scale.</summary>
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
            brush.Oval(new(3, -86), 6.5f, 8, Skin);
            brush.Shape("-4 -82!, -5 -92, -3 -101, 3 -101, 4 -95, 9 -91!, 1 -89", Palette.Ink);
            brush.Strokes([Brush.Bow(new(-3, -96), new(-14, -90), new(-24, -92)), Brush.Bow(new(7, -81), new(10, -77), new(8, -70))], 2.4f, Palette.Ink);
        }

        /// <summary>A war banner with a toothed border, and the name of its lord if it is near enough to read.</summary>
        public void Banner(Vector2 foot, float height, Color color, float wind = 1, string? name = null)
        {
            var phase = ChanceAt(foot).Range(0, 6);
            using var _ = brush.At(foot, height / 100);
            Vector2 Cloth(float across, float down) =>
                new(wind * across * (33 + 2 * MathF.Sin(down * 5 + phase)), -92 + down * 32 + across * (5 + 3 * MathF.Sin(across * 6 + phase)));
            Vector2[] hem = [.. Brush.Trace(11, x => Cloth(x, 0)), .. Brush.Trace(11, y => Cloth(1, y))[1..], .. Brush.Trace(11, x => Cloth(1 - x, 1))[1..]];
            var (middle, line) = (Cloth(0.48f, 0.5f), 0.25f + 45 / height);
            brush.Fill([.. hem.Select((point, i) => point + (point - middle) * (i % 2 * 0.24f) + new Vector2(wind * (i % 2), 0))], Pigments.Apricot.Mix(color, 0.25f).WithAlpha(color.A));
            brush.Inked(hem, color, color.Deep(0.6f).WithAlpha(color.A), line * 0.6f);
            foreach (var fold in new[] { 0.25f, 0.7f })
                brush.Stroke(Brush.Trace(7, y => Cloth(fold + 0.18f * y, y)), 4, Palette.Ink.WithAlpha(0.14f * color.A));
            if (name != null) brush.Write(name, middle, 23, Pigments.Silk);
            brush.Line([default, new(0, -97)], line * 2, Palette.Bark.WithAlpha(color.A));
            brush.Fill([new(-1.3f, -97), new(0, -105), new(1.3f, -97), new(0, -95)], Pigments.DarkIron.WithAlpha(color.A));
            brush.Stroke(Brush.Trace(12, part => new(wind * part * 34, -96 + 2.4f * MathF.Sin(part * 9 + phase) - 3 * part)), 1.6f, color);
        }

        /// <summary>关: a wall with a gate tower and banners, 300 wide.</summary>
        public void Pass(Vector2 foot, float size, bool snowy = false)
        {
            using var _ = brush.At(foot, size);
            var houses = new Houses(brush, 1.1f, snowy);
            foreach (var x in new[] { -135, -98, 76, 118 }) brush.Banner(new(x, -40), 74, Pigments.Cinnabar);
            houses.Rampart(default, 300, 46, Palette.Masonry);
            houses.Hall(new(0, -70), 84, Palette.Tiles, storeys: 2);
            houses.Rampart(new(0, 4), 112, 72, Palette.Masonry.Pale(0.15f));
            houses.Archway(new(0, 4), 30, 46);
            brush.Mottle(Corners(new(-150, -44, 150, 0)), new(14, 30), Palette.Ink.WithAlpha(0.2f));
        }
    }
}
