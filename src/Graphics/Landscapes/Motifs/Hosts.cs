using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Horsemen, ranks of spearmen and their camp.</summary>
static class Hosts
{
    extension(Brush brush)
    {
        /// <summary>A horseman with a lance, 170 high, walking to the right.</summary>
        public void Rider(Vector2 foot, float size, Color coat, Color cloak)
        {
            using var _ = brush.Facing(foot, size);
            brush.Haze(default, 80, 8, Palette.Ink.WithAlpha(0.3f));
            brush.Shape("24 -60!, 40 -60, 56 -42!, 50 -18!, 43 -16!, 48 -39!, 34 -47", coat.Deep(0.2f), 0.9f);
            brush.Shape("-42 -62!, -20 -58, -26 -32!, -16 -4, -12 0!, -21 0!, -34 -32!", coat.Deep(0.2f), 0.9f);
            brush.Strokes(Many(12, i => Brush.Bow(new(-48, -82), new(-72, -90 + i), new(-92 + i * 2.4f, -52 + i * 2), 12)), 2, Palette.Ink);
            brush.Shape("-52 -76, -36 -89, -4 -84, 20 -90, 38 -114, 56 -122!, 59 -131!, 63 -120!, 72 -108, 82 -92, 75 -87!, 64 -97, "
                + "55 -101!, 47 -82, "
                + "42 -62, 34 -50, 31 -28, 30 -6, 35 0!, 25 0!, 24 -28, 21 -50!, -4 -48, -26 -54!, -36 -42, -48 -29!, -50 -6, -46 0!, "
                    + "-56 0!, -56 -33!, -50 -50", coat, 1.1f);
            brush.Strokes(Brush.Bow(new(22, -88), new(38, -116), new(57, -120), 26).Select(root =>
                Brush.Bow(root, root + new Vector2(-6, -4), root + new Vector2(-14, -1))), 2.6f, Palette.Ink);
            brush.Strokes([Brush.Bow(new(-28, -78), new(-22, -64), new(-30, -54)), Brush.Bow(new(28, -84), new(18, -66), new(25, -54)),
                Brush.Bow(new(58, -112), new(56, -102), new(66, -99))], 1.3f, coat.Deep(0.6f));
            brush.Dots([new(40, -66), new(32, -69), new(-34, -68), new(-43, -65)], 1.6f, 3.6f, Pigments.Cinnabar);
            brush.Shape("-20 -87!, 16 -88!, 16 -62, -18 -62", Pigments.Teal, 0.9f);
            brush.Lines([[new(16, -78), new(44, -70)], [new(-20, -78), new(-50, -68)], [new(60, -118), new(60, -100)],
                Brush.Bow(new(76, -93), new(44, -88), new(18, -104))], 1.5f, Pigments.Cinnabar);
            brush.Oval(new(67, -109), 1.4f, 1.4f, Palette.Ink);
            brush.Line([new(-22, -50), new(46, -200)], 1.6f, Palette.Bark);
            brush.Stroke(Brush.Bow(new(42, -190), new(34, -186), new(24, -188)), 5, Pigments.Cinnabar);
            brush.Shape("-8 -130!, 7 -130!, 9 -112, 20 -106!, 8 -98!, 18 -80!, 12 -58, 20 -53!, 5 -53!, 6 -76!, -12 -88", Pigments.Iron, 1);
            brush.Lines(Many(7, i => Brush.Bow(new(-7, -116 + i * 5), new(1, -113 + i * 5), new(9, -116 + i * 5))), 0.6f, Palette.Ink);
            brush.Shape("5 -131!, -10 -133, -30 -116, -58 -110!, -44 -98, -20 -90!, -6 -108", cloak, 1);
            brush.Strokes(Many(3, i => Brush.Bow(new(-6, -128), new(-16, -112 + i * 3), new(-50 + i * 12, -108 + i * 6))), 1.4f,
                cloak.Deep(0.5f));
            brush.Oval(new(2, -137), 6, 7, Folk.Skin);
            brush.Shape("-8 -131!, -6 -144, 1 -149, 8 -140!, 0 -139!", Pigments.DarkIron, 0.8f);
            brush.Stroke(Brush.Bow(new(1, -148), new(-2, -162), new(-16, -152)), 4.5f, cloak);
        }

        /// <summary>Spearmen shoulder to shoulder along a line, paled by the dust between them and the eye.</summary>
        public void Rank(Contour line, float height, Color color, float dust)
        {
            Color Dusty(Color paint) => paint.Mix(Air.Silk, dust);
            foreach (var place in line.Every(height * 0.3f))
            {
                var chance = ChanceAt(place);
                using var _ = brush.At(place + chance.Scatter(3, 6), height / 100 * chance.Range(0.94f, 1.06f));
                var point = new Vector2(15 + chance.Within(9), -chance.Range(150, 180));
                brush.Lines([[new(15, 0), point], [new(-6, -30), new(-7, -2)], [new(6, -30), new(7, -2)]], 2, Dusty(Palette.Bark));
                brush.Fill([point - new Vector2(2.5f, 0), point - new Vector2(0, 18), point + new Vector2(2.5f, 0)],
                    Dusty(Pigments.DarkIron));
                brush.Fill([new(-14, -76), new(0, -82), new(14, -76), new(12, -50), new(15, -18), new(-15, -18), new(-12, -50)],
                    Dusty(Pigments.DarkIron));
                brush.Oval(new(0, -90), 9, 10, Dusty(Pigments.Lacquer));
                brush.Oval(new(0, -85), 5.5f, 5.5f, Dusty(Folk.Skin.Deep(0.2f)));
                brush.Dots([new(0, -103), point + new Vector2(0, 4)], 3, 5, Dusty(color));
                brush.Inked([new(-15, -60), new(-4, -67), new(7, -60), new(7, -12), new(-15, -12)],
                    Dusty(color.Deep(chance.Range(0.1f, 0.5f))), Dusty(Palette.Ink), 1.4f);
                brush.Oval(new(-4, -40), 3.5f, 5, Dusty(Pigments.Gold));
            }
        }

        /// <summary>Open ground from a horizon down, with low swells and tufts that grow as they come nearer.</summary>
        public void Plain(float horizon, Color far, Color near)
        {
            var area = Band(horizon, LandscapePainter.Height + 8);
            brush.Wash(Corners(area), horizon, area.Bottom, [far.WithAlpha(0), far, near], [0, 0.14f, 1]);
            foreach (var depth in Many(9, i => MathF.Pow((i + 2) / 10.5f, 1.7f)))
                brush.Rise(horizon + depth * area.Height, depth, near.Mix(Pigments.Olive, 0.5f).Deep(0.3f));
            brush.Mottle(Corners(area with { Top = horizon + area.Height * 0.12f }), new(70, 7), near.Deep(0.5f).WithAlpha(0.11f));
        }

        void Rise(float y, float depth, Color shade)
        {
            var chance = ChanceAt(new(0, y));
            var height = 16 + 80 * depth;
            var brow = Brush.Trace(220, part => new(part * LandscapePainter.Width, y + height * Noise.Rough(part * (5 - 3 * depth), y)));
            brush.Wash(brow.DownTo(y + height), y - height / 2, y + height, [shade.WithAlpha(0.2f + 0.16f * depth), shade.WithAlpha(0)]);
            foreach (var stretch in brow.Broken(chance).Where(stretch => stretch[0].Y < y - height * chance.Range(0, 0.2f)))
            {
                brush.Stroke(stretch, 1.2f + 2 * depth, shade.WithAlpha(0.55f));
                brush.Dots(Many(14, () => stretch[2] + chance.Cluster(70, height / 3) + new Vector2(0, height / 3)), 1 + 2 * depth,
                    0.6f + depth, shade.WithAlpha(0.4f));
                if (chance.OneIn(2)) brush.Grass(new(stretch), 6 + 36 * depth, shade.WithAlpha(0.3f + 0.4f * depth), wind: 0.5f);
            }
        }
    }
}
