using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Duels: open ground between two armies drawn up under their banners.</summary>
static class FieldOfArmies
{
    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xBDB59A), Color.Rgb(0xE8D2A2), Air.Silk, Air.Silk);
        brush.Sun(new(1330, 350), 84);
        brush.Range("-40 440, 240 330!, 500 450, 800 400, 1100 480, 1400 470, 1750 350!, 2000 440, 2300 310!, 2600 420", 700,
            Air.Distance.Pale(0.45f));
        var rock = RockStyle.Ochre.Far(0.35f) with { Steepness = 1.4f, Summit = RockStyle.BlueGreen.Far(0.4f).Summit };
        Crag.Paint(brush, "-80 760, -40 380, 120 290!, 280 420, 420 440, 600 580, 950 760", rock);
        Crag.Paint(brush, "1650 760, 1950 570, 2120 430!, 2260 470, 2420 340!, 2620 400, 2660 760", rock);
        brush.Plain(680, Color.Rgb(0xDCC893), Color.Rgb(0xB49B63));
        Army(brush, 1, Pigments.Cinnabar.Mix(Pigments.Ochre, 0.25f));
        Army(brush, -1, Pigments.Azurite.Mix(Pigments.Teal, 0.5f));
        brush.Fog(new(1280, 1060), 900, 170, Air.Silk.WithAlpha(0.6f));
        var boulders = RockStyle.Mossy with { Summit = Pigments.Olive };
        Crag.Paint(brush, "-80 1500, -60 1190, 110 1170!, 220 1290, 400 1350, 620 1500", boulders);
        Crag.Paint(brush, "1980 1500, 2200 1370, 2340 1300, 2430 1175!, 2620 1180, 2660 1500", boulders);
        brush.Grass("300 1350, 500 1440, 760 1450", 80, Palette.Bark);
        brush.Grass("1850 1450, 2100 1430, 2260 1350", 80, Palette.Bark);
    }

    static void Drum(Brush brush, Vector2 foot, int facing)
    {
        using var _ = brush.Facing(foot, facing * 0.9f);
        brush.Haze(default, 130, 16, Palette.Ink.WithAlpha(0.35f));
        brush.Lines([[new(-70, 0), new(30, -110)], [new(60, 0), new(-40, -110)], [new(-48, -24), new(38, -24)]], 9, Palette.Bark);
        brush.Shape("24 -196!, -24 -202, -62 -186, -80 -134, -62 -82, -24 -66, 24 -72!", Pigments.Crimson, 2);
        brush.Dots(Brush.Bow(new(8, -192), new(-56, -134), new(8, -76), 11), 2.6f, 2.6f, Pigments.Gold);
        brush.Shape(Contour.Oval(24, -134, 38, 62), Pigments.Apricot.Pale(0.3f), 2);
        brush.Oval(new(26, -134), 11, 18, Pigments.Crimson);
    }

    /// <param name="facing">1 for the army on the left, -1 for the one on the right.</param>
    static void Army(Brush brush, int facing, Color color)
    {
        Vector2 At(float fromEdge, float y) => new(1280 + facing * (fromEdge - 1280), y);
        for (var rank = 0; rank < 5; rank++)
        {
            var dust = 0.6f - rank * 0.13f;
            var y = 770 + rank * (14 + rank * 5);
            var line = new Contour([At(-20, y + 16), At(1060 - rank * 110, y - 16)]);
            foreach (var foot in line.Spaced(8 - rank)[..^1])
            {
                var chance = ChanceAt(foot);
                var cloth = chance.Pick(color, color, color, Pigments.Gamboge, Pigments.Soot).Mix(Air.Silk, dust);
                brush.Banner(foot + chance.Scatter(50, 0), (140 + rank * 42) * chance.Range(0.75f, 1.25f), cloth, facing);
            }
            brush.Rank(line, 44 + rank * 12, color, dust);
            brush.Fog(At(700 - rank * 60, y + 6), 620, 36, Air.Silk.WithAlpha(0.8f));
        }
        brush.Rider(At(790, 925), facing * 0.9f, Pigments.Leather, color);
        brush.Banner(At(90, 1200), 1020, color, facing, "帅");
        Drum(brush, At(250, 1170), facing);
    }
}
