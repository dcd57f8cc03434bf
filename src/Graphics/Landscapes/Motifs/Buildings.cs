using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>界画: towers and gates, drawn along the ruler.</summary>
static class Buildings
{
    static readonly Color Timber = Color.Rgb(0x96452F), Tiles = Color.Rgb(0x56636A), Gloom = Color.Rgb(0x3A302A),
        Stone = Color.Rgb(0xB3A380);

    extension(Brush brush)
    {
        /// <summary>楼阁: open storeys with balconies and brackets under wide eaves.</summary>
        public void Tower(Vector2 foot, float width, int storeys, Color? roof = null)
        {
            using var _ = brush.At(foot, width / 100);
            var line = 0.22f + 36 / width;
            for (var storey = 0; storey < storeys; storey++)
            {
                var isTop = storey == storeys - 1;
                brush.Storey(line);
                brush.Eaves(isTop ? 28 : 13, isTop ? 30 : 44, roof ?? Tiles, line);
                brush.Canvas.Translate(0, -43);
                brush.Canvas.Scale(0.82f);
            }
        }

        /// <summary>关: a wall with a gate tower and banners, 300 wide.</summary>
        public void Pass(Vector2 foot, float size, Color? roof = null)
        {
            using var _ = brush.At(foot, size);
            foreach (var x in new[] { -135, -98, 76, 112 }) brush.Banner(new(x, -40), 70, Pigments.Cinnabar);
            brush.Rampart(default, 300, 46);
            brush.Tower(new(0, -70), 84, storeys: 2, roof);
            brush.Rampart(new(0, 4), 112, 72);
            new Houses(brush).Archway(new(0, 4), 26, 42);
        }

        public void Rampart(Vector2 foot, float width, float height)
        {
            new Houses(brush, 0.9f).Rampart(foot, width, height, Stone);
            var face = SKRect.Create(foot.X - width / 2, foot.Y - height, width, height);
            brush.Mottle(Corners(face), new(9, 34), Gloom.WithAlpha(0.26f));
            brush.Mottle(Corners(face), new(6, 2), Gloom.WithAlpha(0.2f));
        }

        void Storey(float line)
        {
            brush.Wash(Corners(new(-42, -32, 42, 0)), -30, 0, [Gloom, Stone]);
            brush.Lines(Many(29, i => Upright(-42 + i * 3, -28, -8)), line * 0.7f, Gloom.WithAlpha(0.7f));
            brush.Box(-7, -26, 14, 26, Gloom);
            brush.Lines([.. Many(6, i => Upright(-48 + i * 19.2f, -28, 0)), [new(-50, -25), new(50, -25)]], 2.2f, Timber);
            brush.Fill([new(-62, -33), new(62, -33), new(49, -26), new(-49, -26)], Gloom);
            brush.Lines(Many(13, i => Brush.Bow(new(-51 + i * 8, -30), new(-48 + i * 8, -25), new(-45 + i * 8, -30))), 1, Pigments.Bronze);
            brush.Lines([.. Many(20, i => Upright(-57 + i * 6, -7, 0)), [new(-59, -7), new(59, -7)], [new(-57, -4), new(57, -4)]],
                line * 1.3f, Timber.Deep(0.2f));
            brush.Box(-58, -1, 116, 2.4f, Gloom);
        }

        void Eaves(float rise, float ridge, Color color, float line)
        {
            var lip = Brush.Trace(37, part => new((part * 2 - 1) * 76, -31 - 5 * MathF.Pow(MathF.Abs(part * 2 - 1), 4)));
            var top = -31 - rise;
            var rows = Array.ConvertAll(lip, end => Brush.Bow(new(end.X * ridge / 76, top), new(end.X * 0.68f, end.Y - rise * 0.15f), end));
            Vector2[] outline = [.. rows[0], .. lip, .. rows[^1].Reverse()];
            brush.Wash(outline, top, -31, [color.Deep(0.25f), color.Pale(0.25f)]);
            brush.Lines(rows, line * 0.7f, Palette.Ink.WithAlpha(0.45f));
            brush.Lines([outline, [new(-ridge - 3, top - 4), new(-ridge, top), new(ridge, top), new(ridge + 3, top - 4)]], 0.5f + line,
                Palette.Ink);
        }
    }

    static Vector2[] Upright(float x, float top, float bottom) => [new(x, top), new(x, bottom)];
}
