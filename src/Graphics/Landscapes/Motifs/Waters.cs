using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Rivers, shores and falls.</summary>
static class Waters
{
    public static readonly Color Green = Color.Rgb(0x6E9C98), Deep = Color.Rgb(0x2C5560);

    extension(Brush brush)
    {
        /// <summary>Water from a misty horizon to the bottom of the picture.</summary>
        public void River(float horizon, Color color)
        {
            var area = Band(horizon, LandscapePainter.Height + 8);
            brush.Wash(Corners(area), horizon, area.Bottom, [color.WithAlpha(0), color.WithAlpha(color.A * 0.5f), color]);
            brush.Ripples(area, Deep.WithAlpha(0.36f));
        }

        /// <summary>Patches of wavy lines, which grow longer and clearer as they come nearer.</summary>
        void Ripples(SKRect area, Color color)
        {
            var chance = ChanceAt(new(area.Left, area.Top));
            for (var y = area.Top + 20; y < area.Bottom;)
            {
                var near = (y - area.Top) / area.Height;
                var wave = 22 + 60 * near;
                var row = Brush.Trace((int)(area.Width / wave * 6), part => new(area.Left + part * area.Width, y));
                var waves = row.Select(point =>
                    point with { Y = y + wave * 0.05f * MathF.Sin(point.X / wave * MathF.Tau + 9 * Noise.At(point.X / 400, y / 14)) });
                var shown = waves.ToArray().Broken(chance, 20).Where(piece =>
                    Noise.Rough(piece[0].X / 420, y / 46) > chance.Range(-0.15f, 0.3f));
                brush.Strokes(shown, 1.1f + 1.1f * near, color.WithAlpha(color.A * (0.3f + 0.7f * near)));
                y += 5 + 7 * near;
            }
        }

        /// <summary>The broken light of a low sun on the water, from a place downward.</summary>
        public void Glitter(Vector2 top, float length, Color color)
        {
            var chance = ChanceAt(top);
            foreach (var down in Many(90, () => chance.Range(0, 1)))
            {
                var middle = top + new Vector2(chance.Within(40 + 90 * down), down * length);
                var half = new Vector2(chance.Range(10, 50), 0);
                brush.Stroke(Brush.Bow(middle - half, middle + chance.Scatter(0, 4), middle + half), 2 + 3 * down,
                    color.WithAlpha(0.7f * (1 - down)));
            }
        }

        /// <summary>A low tongue of land that lies in the water.</summary>
        public void Shoal(Vector2 centre, float half, Color color)
        {
            var chance = ChanceAt(centre);
            var rise = 5 + half * 0.05f;
            Vector2[] Edge(float bulge) => Brush.Trace(40, part => centre + new Vector2((2 * part - 1) * half,
                bulge * MathF.Sin(part * MathF.PI) * (1 + 0.8f * Noise.Rough(part * 7 + centre.X, bulge))));
            Vector2[] back = Edge(-rise), front = Edge(rise * 0.5f);
            brush.Haze(centre + new Vector2(0, rise), half * 1.1f, rise * 2, Deep.WithAlpha(0.2f * color.A));
            brush.Wash([.. back, .. front.Reverse()], centre.Y - rise, centre.Y + rise,
                [color, color.Mix(Pigments.Apricot.WithAlpha(color.A), 0.6f)]);
            brush.Mottle([.. back, .. front.Reverse()], new(50, 5), Palette.Ink.WithAlpha(0.35f * color.A));
            brush.Strokes([.. front.Broken(chance), .. back.Broken(chance).Where(_ => chance.OneIn(2))], 2,
                Palette.Ink.WithAlpha(0.5f * color.A));
        }

        /// <summary>The dark of what stands on a shore, in the water under it.</summary>
        public void Reflection(Vector2 shore, float half, float length) =>
            brush.Billow(shore + new Vector2(0, length / 4), half, length, Deep.WithAlpha(0.34f));

        /// <summary>A fall in its dark cleft, which widens as it drops.</summary>
        public void Waterfall(Contour course, float width)
        {
            var spine = course.Every(8).Roughened(30, 3);
            var chance = ChanceAt(spine[0]);
            float Spread(int i) => width * (0.3f + 0.7f * i / spine.Length);
            brush.Bleed(Brush.Ribbon(spine, i => Spread(i) * 2 + 22), 10, Palette.Ink.WithAlpha(0.62f));
            brush.Wash(Brush.Ribbon(spine, Spread), spine[0].Y, spine[^1].Y, [Air.Mist.WithAlpha(0.3f), Air.Mist, Air.Mist], [0, 0.15f, 1]);
            brush.Strokes(Many(4, thread => Many(spine.Length, i => spine[i] + new Vector2(Spread(i) * (thread - 1.5f) / 4, 0)))
                .SelectMany(thread => thread.Broken(chance, 20)).Where(_ => chance.OneIn(2)), 1.4f, Deep.WithAlpha(0.5f));
            brush.Fog(spine[^1], width * 6, width * 3);
        }
    }
}
