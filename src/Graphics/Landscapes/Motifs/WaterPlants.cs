using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>What grows in and over the water: reeds, willow and lotus.</summary>
static class WaterPlants
{
    static readonly Color Leaf = Color.Rgb(0x477B66), Vein = Color.Rgb(0x1F4238), Petal = Color.Rgb(0xFBEFE2), Blush = Color.Rgb(0xCB6670);

    extension(Brush brush)
    {
        /// <summary>Plumed reeds along a line, leaning to the left.</summary>
        public void Reeds(Contour line, float height, Color color)
        {
            foreach (var place in line.Every(height / 16))
            {
                var chance = ChanceAt(place);
                var foot = place + chance.Scatter(20, 8);
                var tall = height * chance.Range(0.45f, 1);
                var cane = Brush.Bow(foot, foot - new Vector2(0, tall * 0.7f), foot - new Vector2(chance.Range(0, 0.4f), 1) * tall, 10);
                var blades = Many(4, i =>
                {
                    var blade = new Vector2(chance.Pick(-1, -1, 0.7f), chance.Range(-0.7f, 0.3f)) * tall * 0.24f;
                    return Brush.Bow(cane[2 + i], cane[2 + i] + new Vector2(blade.X * 0.4f, -tall * 0.14f), cane[2 + i] + blade);
                });
                var ink = color.WithAlpha(color.A * chance.Range(0.4f, 1));
                brush.Stroke(cane, 1 + height / 150, ink);
                brush.Strokes(blades, 1 + height / 70, ink);
                var plume = Many(9, () =>
                    Brush.Bow(cane[^2], cane[^1], cane[^1] + new Vector2(-0.1f, 0) * tall + chance.Scatter(tall, tall) * 0.05f));
                if (chance.OneIn(2)) brush.Strokes(plume, 1 + height / 160, Pigments.Hemp.WithAlpha(0.7f * color.A));
            }
        }

        /// <summary>A willow bough with its hanging withes.</summary>
        public void Withes(Contour bough, float length, Color color)
        {
            var wood = bough.Every(15).Roughened(60, 8);
            brush.Fill(Brush.Ribbon(wood, i => 1.5f + 15f * (wood.Length - i) / wood.Length), Palette.Bark.Deep(0.3f));
            foreach (var knot in wood)
            {
                var chance = ChanceAt(knot);
                var drop = length * chance.Range(0.3f, 1);
                var tint = color.Deep(chance.Range(0, 0.4f)).WithAlpha(chance.Range(0.45f, 0.95f));
                var withe = Brush.Bow(knot, knot + new Vector2(chance.Range(-70, 20), 10), knot + new Vector2(-drop * 0.16f - 30, drop),
                    6 + (int)(drop / 13));
                brush.Line(withe, 1.1f, tint.Mix(Palette.Bark, 0.4f));
                brush.Strokes(withe[2..].Select((stalk, i) =>
                {
                    var blade = Heading(3.3f + (i % 2 - 0.5f) * chance.Range(0.4f, 1.4f)) * chance.Range(18, 32);
                    return new[] { stalk, stalk + blade * 0.4f, stalk + blade };
                }), 5, tint);
            }
        }

        public void Stalk(Vector2 head, Vector2 root)
        {
            var chance = ChanceAt(head);
            var spine = Brush.Bow(head, new(root.X + chance.Within(90), (head.Y + root.Y) / 2), root, 30);
            brush.Lines(Many(3, ring => Brush.Trace(14, part => root + Heading(1 + part * 4.6f) * new Vector2(26, 5) * (1 + ring))), 1.2f,
                Waters.Deep.WithAlpha(0.25f));
            foreach (var (width, color) in new[] { (11, Vein), (8, Leaf.Pale(0.25f)) })
                brush.Wash(Brush.Ribbon(spine, _ => width), root.Y - 70, root.Y, [color, color.WithAlpha(0)]);
            brush.Dots(spine.Select(point => point + chance.Scatter(4, 5)), 1.1f, 1.1f, Vein);
        }

        /// <param name="openness">Its height over its width: small for a leaf that floats.</param>
        public void LotusLeaf(Vector2 centre, float radius, float openness, float tilt = 0, float paleness = 0)
        {
            using var _ = brush.At(centre, 1, tilt);
            var seed = centre.X;
            var green = Leaf.Pale(paleness);
            var vein = Vein.Pale(paleness);
            Vector2 Rim(float part)
            {
                var way = Heading(part * MathF.Tau);
                var frill = Noise.Rough(seed + way.X * 2.6f, way.Y * 2.6f);
                return (way * new Vector2(1, openness) * (1 + 0.12f * frill) + new Vector2(0,
                    0.26f * openness * Noise.At(way.X * 3, seed + way.Y * 3))) * radius;
            }
            var rim = Brush.Trace(120, Rim);
            var heart = new Vector2(0, radius * openness * 0.2f);
            brush.Inked(Array.ConvertAll(rim, point =>
                point * 0.99f + new Vector2(0, radius * 0.13f * openness * Noise.Ramp(point.Y, 0, 60))), green.Pale(0.42f), vein, 1.4f);
            brush.Fill(rim, green.Mix(Pigments.Gamboge, 0.14f).Pale(0.12f));
            using (brush.Inside(rim))
            {
                brush.Haze(heart, radius * 1.15f, radius * openness * 1.15f, vein.Mix(Pigments.Teal.Pale(paleness), 0.5f).WithAlpha(0.85f));
                brush.Mottle(rim, new(radius / 4), green.Pale(0.4f).WithAlpha(0.25f));
                Vector2[] Rib(float part, float turn) => Brush.Bow(heart, Rim(part) * 0.6f - heart, Rim(part + turn), 10);
                foreach (var rib in Many(17, i => Rib((i + 0.5f) / 17, 0)))
                    brush.Bleed(Brush.Ribbon(rib, i => radius * 0.014f * i), 4, vein.WithAlpha(0.3f));
                brush.Strokes(Many(34, i => Rib(i / 2 / 17f, i % 2 * 0.03f - 0.015f)), 1 + radius / 110, green.Pale(0.5f).WithAlpha(0.6f));
                brush.Oval(heart, radius * 0.05f, radius * 0.05f * openness, green.Pale(0.5f));
            }
            brush.Strokes(rim.Broken(ChanceAt(centre), 24), 1.4f + radius / 130, vein);
        }

        public void LotusFlower(Vector2 foot, float size, float tilt)
        {
            using var _ = brush.At(foot, size, tilt);
            foreach (var turn in new[] { -1.3f, 1.25f, -0.85f, 0.8f, -0.36f, 0.4f, 0 })
                brush.LotusPetal(turn, 1 + 0.16f * Noise.At(turn * 5, foot.X));
            var chance = ChanceAt(foot);
            brush.Strokes(Many(40, () => Brush.Bow(new(0, -30), new(chance.Within(30), -40), new Vector2(0, -58) + chance.Scatter(34, 9))),
                1.5f, Pigments.Gamboge);
            brush.Shape("-17 -64!, 0 -70, 17 -64!, 8 -36, -8 -36", Pigments.Jade.Mix(Pigments.Gamboge, 0.5f), 0.6f);
            brush.Dots([new(-9, -64), new(0, -66), new(9, -64), new(0, -61)], 2, 1.2f, Vein);
            foreach (var (turn, length) in new[] { (-1.85f, 0.92f), (1.7f, 0.95f), (-0.95f, 0.74f), (1, 0.72f), (0.05f, 0.5f) })
                brush.LotusPetal(turn, length);
        }

        public void LotusBud(Vector2 foot, float size, float tilt)
        {
            using var _ = brush.At(foot, size, tilt);
            foreach (var (turn, length) in new[] { (0, 1), (-0.17f, 0.9f), (0.2f, 0.8f) }) brush.LotusPetal(turn, length);
        }

        void LotusPetal(float turn, float length)
        {
            using var _ = brush.At(default, 1, turn);
            var tip = 14 * Noise.At(turn * 7 + 3) - 7 * turn;
            Vector2[] Edge(float bulge) => Brush.Bow(default, new(bulge, -58 * length), new(tip, -108 * length), 14);
            brush.Wash([.. Edge(-52), .. Edge(52).Reverse()], -108 * length, 0,
                [Blush, Blush.Mix(Petal, 0.66f), Petal, Petal.Mix(Pigments.Jade, 0.3f)]);
            brush.Lines(Many(7, i => Edge(13 * (i - 3))), 0.35f, Blush.WithAlpha(0.45f));
            brush.Lines([Edge(-52), Edge(52)], 0.8f, Blush.Deep(0.25f));
        }
    }
}
