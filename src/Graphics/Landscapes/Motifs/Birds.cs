using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Birds in flight, heading to the right; a negative size turns one round.</summary>
static class Birds
{
    static readonly Color Plumage = Color.Rgb(0x161C24);

    extension(Brush brush)
    {
        /// <summary>Geese along a line, which dwindle from its start to its end.</summary>
        public void Skein(Contour line, int count, float size)
        {
            foreach (var (index, place) in line.Spaced(count).Index())
            {
                var chance = ChanceAt(place);
                var near = 1 - 0.55f * index / count;
                brush.Goose(place + chance.Scatter(14 * size, 14 * size), size * near, chance.Pick(1, 0.85f, 0.6f, 0.75f, -0.8f),
                    Palette.Ink.Mix(Air.Silk, 1 - near));
            }
        }

        /// <param name="beat">1 with the wings up, -1 with them down.</param>
        public void Goose(Vector2 place, float size, float beat, Color color)
        {
            using var _ = brush.Facing(place, size);
            Vector2[] Wing(float sweep, float span) =>
                [.. Brush.Bow(new(10, 0), new(16 + sweep, -span * 0.6f), new(sweep - 18, -span)),
                    .. Brush.Bow(new(sweep - 18, -span), new(sweep - 4, -span * 0.4f), new(-10, 1))];
            brush.Fill(Wing(16, 34 * beat), color.Mix(Air.Silk, 0.3f));
            brush.Fill(((Contour)"-30 3!, -10 -3, 12 -3, 30 -5, 36 -7, 46 -4!, 34 -2, 16 3, -4 8").Trace(closed: true), color);
            brush.Stroke(Brush.Bow(new(20, 0), new(2, 8), new(-22, 4)), 3.6f, Air.Mist.WithAlpha(0.7f));
            var wing = Wing(-4, 44 * beat);
            brush.Fill(wing, color);
            brush.Strokes(wing[1..7].Select(bone => Brush.Bow(bone, bone - new Vector2(10, 0), bone - new Vector2(21, 4 * beat))), 4.4f,
                color);
        }

        public void Magpie(Vector2 place, float size, float beat, float tilt)
        {
            using var _ = brush.Facing(place, size, tilt);
            brush.Pinions(new(14, -3), 0.55f, beat * 0.75f);
            brush.Strokes(Many(4, i => Brush.Bow(new(-14, 2), new(-44, 4 + i), new(-92 + i * 7, 2 + i * 4))), 5,
                Plumage.Mix(Pigments.Azurite, 0.4f));
            brush.Shape("-26 3!, -4 -7, 16 -7, 27 -12, 36 -9, 47 -6!, 35 -3, 22 8, 0 12", Plumage, 0.5f);
            brush.Shape("-18 4!, 0 -1, 18 2!, 10 10, -4 11", Color.White, 0.4f);
            brush.Oval(new(32, -8), 1, 1, Palette.Snow);
            brush.Pinions(new(4, -3), -0.55f, beat * 1.15f);
        }

        void Pinions(Vector2 shoulder, float sweep, float beat)
        {
            var quills = Many(10, i => Brush.Bow(shoulder - new Vector2(i, 0), shoulder + Quill(i - 1) * 0.6f, shoulder + Quill(i)));
            brush.Strokes(quills, 8, Plumage);
            brush.Strokes(quills[..6].Select(quill => quill[3..6]), 2.2f, Palette.Snow.WithAlpha(0.85f));

            Vector2 Quill(int i) => Heading(sweep + 0.3f - i * 0.1f) * (62 - i * 3) * new Vector2(1, beat);
        }
    }
}
