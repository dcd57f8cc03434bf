using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Birds in flight, heading to the right; a negative size turns one round.</summary>
static class Birds
{
    extension(Brush brush)
    {
        /// <summary>Geese along a line, which dwindle from its start to its end.</summary>
        public void Skein(Contour line, int count, float size)
        {
            foreach (var (index, place) in line.Spaced(count).Index())
            {
                var chance = ChanceAt(place);
                var near = 1 - 0.55f * index / count;
                brush.Goose(place + chance.Scatter(14 * size, 14 * size), size * near, chance.Pick(1, 0.8f, 0.45f, -0.6f), Palette.Ink.WithAlpha(near));
            }
        }

        /// <param name="beat">1 with the wings up, -1 with them down.</param>
        public void Goose(Vector2 place, float size, float beat, Color color)
        {
            using var _ = brush.Facing(place, size);
            Vector2[] Wing(float sweep, float span) =>
                [.. Brush.Bow(new(10, 0), new(16 + sweep, -span * 0.6f), new(sweep - 18, -span)), .. Brush.Bow(new(sweep - 18, -span), new(sweep - 4, -span * 0.4f), new(-10, 1))];
            brush.Fill(Wing(16, 34 * beat), color.WithAlpha(color.A * 0.6f));
            brush.Fill(((Contour)"-30 3!, -10 -3, 12 -3, 30 -5, 36 -7, 46 -4!, 34 -2, 16 3, -4 8").Trace(closed: true), color);
            brush.Fill(Wing(-4, 44 * beat), color);
        }
    }
}
