using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>What stands and hangs in a Han hall, each about the origin: see <see cref="Room.Standing"/>.</summary>
static class Furnishings
{
    public static readonly Color Red = Color.Rgb(0x9C3224), Black = Color.Rgb(0x251B19), Flame = Color.Rgb(0xFFD98A);

    extension(Brush brush)
    {
        public void Panel(SKRect box, Color color) => brush.Inked(Corners(box), color, Pigments.Ink.WithAlpha(0.8f), 2.5f);

        /// <summary>A lacquered column on a stone base, with a bracket set on top.</summary>
        public void Column(float width, float height, Color color)
        {
            var half = width / 2;
            brush.Haze(new(half, 6), width * 1.8f, width * 0.36f, Black.WithAlpha(0.55f));
            brush.Panel(new(-half * 1.55f, -half * 0.4f, half * 1.55f, half * 0.2f), Pigments.Hemp.Deep(0.5f));
            brush.Oval(new(0, -half * 0.5f), half * 1.35f, half * 0.4f, Pigments.Hemp.Deep(0.3f));
            var shaft = new SKRect(-half, -height, half, -half * 0.55f);
            brush.Haze(new(0, width), half * 1.2f, width * 2, color.WithAlpha(0.3f));
            brush.Panel(shaft, color);
            foreach (var y in new[] { -width * 1.2f, -height * 0.72f }) brush.Frieze(new(-half, y, half, y + half * 0.7f));
            brush.Mottle(Corners(shaft), new(14, 220), Black.WithAlpha(0.2f));
            SKColor[] light = [new(20, 8, 8, 60), new(255, 210, 160, 50), new(20, 8, 8, 40), new(20, 8, 8, 150)];
            using var roundness =
                SKShader.CreateLinearGradient(new(-half, 0), new(half, 0), light, [0, 0.25f, 0.6f, 1], SKShaderTileMode.Clamp);
            brush.Fill(Corners(shaft), roundness);
            using var _ = brush.At(new(0, -height), width / 100);
            brush.Shape("-170 -74!, -126 -74!, -110 -48, 110 -48, 126 -74!, 170 -74!, 150 -24, 90 -6, -90 -6, -150 -24", color.Deep(0.2f),
                2.5f);
            brush.Panel(new(-14, -60, 14, 0), color.Deep(0.2f));
            brush.Shape("-72 -24!, 72 -24!, 72 6!, 52 34!, -52 34!, -72 6!", Pigments.Bronze, 2.5f);
            foreach (var x in new[] { -148, 0, 148 }) brush.Panel(new(x - 32, -104, x + 32, x == 0 ? -48 : -72), Pigments.Bronze);
        }

        /// <summary>A band of black lacquer with running cloud scrolls in gold.</summary>
        public void Frieze(SKRect box)
        {
            brush.Panel(box, Black);
            var count = Math.Max(1, (int)(box.Width / box.Height / 1.1f));
            var scrolls = Many(count, i =>
                Scroll(new(box.Left + box.Width * (i + 0.5f) / count, box.MidY), box.Height * 0.42f, i % 2 * MathF.PI));
            brush.Strokes(scrolls, box.Height * 0.09f, Pigments.Gold);
            brush.Line([.. Corners(box), new(box.Left, box.Top)], box.Height * 0.06f, Pigments.Gold.Deep(0.2f));
        }

        /// <summary>帷幔: a curtain gathered in swags, with a jade ring and ribbons at each tie.</summary>
        public void Swags(float half, int count, float drop, Color color)
        {
            var width = 2 * half / count;
            foreach (var left in Many(count, i => i * width - half))
            {
                Vector2[] Sag(float depth) => Brush.Bow(new(left, drop * 0.25f * depth), new(left + width / 2, drop * 1.75f * depth),
                    new(left + width, drop * 0.25f * depth), 16);
                brush.Wash(Sag(1).DownTo(0), 0, drop, [color.Deep(0.5f), color]);
                brush.Strokes(Many(5, i => Sag(0.2f + 0.16f * i)), drop * 0.035f, color.Deep(0.7f).WithAlpha(0.6f));
                brush.Strokes(Many(5, i => Sag(0.27f + 0.16f * i)), drop * 0.04f, color.Pale(0.4f).WithAlpha(0.25f));
                brush.Line(Sag(1), drop * 0.03f, Pigments.Gold);
            }
            foreach (var x in Many(count + 1, i => i * width - half))
            {
                brush.Strokes(Many(2, i => Brush.Bow(new(x, 0), new(x, drop), new(x + (i - 0.5f) * drop * 0.2f, drop * 1.5f))),
                    drop * 0.07f, Pigments.Cinnabar);
                brush.Line(Brush.Trace(20, part => new Vector2(x, drop * 0.7f) + Heading(part * MathF.Tau) * drop * 0.09f), drop * 0.08f,
                    Pigments.Jade);
            }
        }

        /// <summary>A long curtain that hangs from a height and is tied back to the column at the origin.</summary>
        public void Drape(float reach, float height, Color color)
        {
            Vector2[] Pleat(float part)
            {
                Vector2 top = new(reach * part, -height), tie = new(reach * (0.2f + 0.08f * part), -height * 0.42f);
                return [.. Brush.Bow(top, top with { Y = -height * 0.6f }, tie, 14),
                    .. Brush.Bow(tie, new(reach * 0.5f * part, -height * 0.3f), new(reach * 0.46f * part, -height * 0.1f))];
            }
            brush.Wash([.. Pleat(1), .. Pleat(0).Reverse()], -height, 0, [color.Deep(0.4f), color.Pale(0.1f), color.Deep(0.2f)]);
            brush.Strokes(Many(6, i => Pleat(0.2f + i * 0.14f)), 9, color.Deep(0.7f).WithAlpha(0.55f));
            brush.Line(Pleat(1), 5, Pigments.Gold.Deep(0.15f));
        }

        /// <summary>连枝灯: a bronze tree of lamps, 460 high.</summary>
        public void LampTree()
        {
            var bronze = Pigments.Bronze.Deep(0.5f);
            brush.Haze(new(0, -330), 330, 330, Flame.WithAlpha(0.3f));
            brush.Haze(new(0, 20), 240, 60, Flame.WithAlpha(0.2f));
            brush.Shape("-64 0!, -22 -24, -6 -70, -5 -440!, 5 -440!, 6 -70, 22 -24, 64 0!", bronze, 2);
            var cups = Many(6, i => new Vector2((i % 2 * 2 - 1) * (120 - i / 2 * 30), -230 - i / 2 * 72));
            brush.Lines(cups.Select(cup => Brush.Bow(new(0, cup.Y + 40), cup + new Vector2(0, 90), cup, 10)), 6, bronze);
            foreach (var cup in cups.Append(new(0, -440)))
            {
                brush.Oval(cup, 22, 6, Pigments.Gold);
                brush.Haze(cup - new Vector2(0, 18), 44, 50, Flame.WithAlpha(0.6f));
                brush.Stroke(Brush.Bow(cup, cup + new Vector2(-3, -18), cup + new Vector2(3, -40)), 12, Flame.Pale(0.6f));
            }
        }

        /// <summary>博山炉: a hill censer 150 high, and its thread of smoke.</summary>
        public void Censer()
        {
            brush.Haze(new(14, 0), 80, 14, Black.WithAlpha(0.4f));
            brush.Shape("-46 0!, -12 -16, -7 -50!, -38 -66, -44 -88!, 44 -88!, 38 -66, 7 -50!, 12 -16, 46 0!", Pigments.Bronze, 2);
            brush.Shape("-42 -88!, -34 -114!, -24 -106!, -16 -134!, -9 -126!, 0 -152!, 10 -124!, 18 -132!, 25 -104!, 34 -112!, 42 -88!",
                Pigments.Bronze.Mix(Pigments.Malachite, 0.5f), 2);
            foreach (var phase in new[] { 0, 1.2f })
                brush.Stroke(Brush.Trace(40, part => new(MathF.Sin(part * 11 + phase) * 34 * part, -150 - 330 * part)), 6,
                    Air.Mist.WithAlpha(0.4f));
        }
    }

    public static Vector2[] Scroll(Vector2 centre, float radius, float turn) =>
        Brush.Trace(26, part => centre + Heading(turn - 2.6f + part * 9.5f) * radius * (1 - part * 0.9f) * new Vector2(1.25f, 1));
}
