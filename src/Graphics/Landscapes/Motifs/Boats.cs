using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Boats, each lying on its waterline and heading to the right; a negative size turns one round.</summary>
static class Boats
{
    static readonly Color Timber = Color.Rgb(0x54412F), Matting = Color.Rgb(0xD9BC84);

    extension(Brush brush)
    {
        /// <summary>楼船: a tower ship, 220 long.</summary>
        public void Warship(Vector2 place, float size)
        {
            using var _ = brush.Facing(place, size);
            brush.Wake(130);
            brush.Sail(new(42, -30), 1);
            brush.Sail(new(90, -30), 0.6f);
            brush.Tower(new(-42, -32), 64, storeys: 2);
            brush.Banner(new(-100, -44), 78, Pigments.Cinnabar, wind: -1);
            brush.Lines(Many(16, i => new Vector2[] { new(-4 + i * 6, -28), new(-3 + i * 6, -47 - i % 3 * 2) }), 0.7f, Palette.Ink);
            brush.Shape("-114 -50!, -80 -35, 0 -29, 76 -32, 118 -45!, 100 -16, 78 0!, -84 0!, -102 -20", Timber);
            brush.Line(Brush.Bow(new(-103, -28), new(0, -2), new(104, -25), 12), 1.2f, Matting.WithAlpha(0.6f));
            var shields = Brush.Bow(new(-84, -30), new(0, -16), new(88, -29), 16);
            brush.Dots(shields, 3.6f, 4.6f, Pigments.Crimson);
            brush.Dots(shields, 1.2f, 1.2f, Pigments.Gold);
            brush.Lines(Many(12, i => new Vector2[] { new(-60 + i * 11, -11), new(-76 + i * 11, 9) }), 1.3f, Palette.Ink);
        }

        /// <summary>A river boat with an awning and a boatman, 130 long.</summary>
        public void Skiff(Vector2 place, float size, bool underSail = true)
        {
            using var _ = brush.Facing(place, size);
            brush.Wake(80);
            if (underSail) brush.Sail(new(18, -8), 0.85f);
            brush.Shape("-32 -7!, -28 -23, -16 -27, 4 -26!, 12 -7!", Palette.Thatch, 0.9f);
            brush.Lines(Many(4, i => Brush.Bow(new(-24 + i * 8, -8), new(-24 + i * 8, -22), new(-18 + i * 7, -26))), 0.6f, Timber);
            brush.Wanderer(new(-47, -10), 0.32f, Pigments.Azurite);
            brush.Line([new(-40, -34), new(-76, 8)], 1, Palette.Ink);
            brush.Shape("-66 -17!, -36 -9, 30 -8, 68 -16!, 44 0, -44 0", Timber, 0.9f);
        }

        void Sail(Vector2 step, float size)
        {
            using var _ = brush.At(step, size);
            Vector2[] luff = Brush.Bow(new(-30, -112), new(-18, -64), new(-34, -20), 8),
                leech = Brush.Bow(new(20, -128), new(42, -70), new(26, -18), 8);
            brush.Line([default, new(0, -142)], 2, Timber);
            brush.Wash([.. luff, .. leech.Reverse()], -128, -18, [Matting.Pale(0.55f), Matting.Deep(0.12f)]);
            brush.Mottle([.. luff, .. leech.Reverse()], new(7, 16), Timber.WithAlpha(0.28f));
            brush.Lines([luff, leech, .. luff.Zip(leech, (a, b) => Brush.Bow(a, (a + b) / 2 - new Vector2(0, 4), b))], 0.9f, Timber);
            brush.Lines(luff[..6].Select(batten => new[] { batten, new(-46, 0) }), 0.35f, Timber);
            brush.Stroke(Brush.Bow(new(0, -141), new(12, -147), new(30, -139)), 4, Pigments.Cinnabar);
        }

        void Wake(float half)
        {
            var chance = new Chance("wake");
            brush.Haze(new(0, 6), half, half * 0.16f, Waters.Deep.WithAlpha(0.45f));
            brush.Strokes(Many(9, () => chance.Scatter(half * 0.8f, 8) + new Vector2(-20, 9))
                .Select(from => Brush.Bow(from, from + new Vector2(20, 3), from + new Vector2(46, 0))), 1.3f, Air.Mist.WithAlpha(0.8f));
        }
    }
}
