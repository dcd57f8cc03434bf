using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Duels: open ground between two armies drawn up under their banners.</summary>
static class FieldOfArmies
{
    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xBDB59A), Color.Rgb(0xE8D2A2), Air.Silk, Air.Silk);
        brush.Sun(new(1280, 380), 84);
        brush.Range("-40 440, 240 330!, 500 450, 800 400, 1100 480, 1400 470, 1750 350!, 2000 440, 2300 310!, 2600 420", 700, Air.Distance.Pale(0.45f));
        var rock = RockStyle.Ochre.Far(0.35f) with { Steepness = 1.4f, Summit = RockStyle.BlueGreen.Far(0.4f).Summit };
        Crag.Paint(brush, "-80 760, -40 380, 120 290!, 280 420, 420 440, 600 580, 950 760", rock);
        Crag.Paint(brush, "1650 760, 1950 570, 2120 430!, 2260 470, 2420 340!, 2620 400, 2660 760", rock);
        brush.Plain(680, Color.Rgb(0xDCC893), Color.Rgb(0xB49B63));
        Army(brush, 1, Pigments.Cinnabar);
        Army(brush, -1, Pigments.Azurite);
        brush.Haze(new(1280, 1090), 1000, 210, Air.Silk.WithAlpha(0.6f));
        brush.Grass("-20 1440, 300 1420, 640 1450", 90, Palette.Bark);
        brush.Grass("1950 1450, 2300 1420, 2580 1430", 90, Palette.Bark);
    }

    /// <param name="facing">1 for the army on the left, -1 for the one on the right.</param>
    static void Army(Brush brush, int facing, Color color)
    {
        Vector2 At(float fromEdge, float y) => new(1280 + facing * (fromEdge - 1280), y);
        for (var rank = 0; rank < 5; rank++)
        {
            var (dust, y) = (0.6f - rank * 0.13f, 770 + rank * (14 + rank * 5));
            var line = new Contour([At(-20, y + 16), At(1060 - rank * 110, y - 16)]);
            foreach (var foot in line.Spaced(8 - rank))
                brush.Banner(foot + ChanceAt(foot).Scatter(50, 0), 130 + rank * 36, color.Mix(Air.Silk, dust), facing);
            brush.Rank(line, 44 + rank * 12, color, dust);
            brush.Fog(At(700 - rank * 60, y + 6), 620, 26, Air.Silk.WithAlpha(0.6f));
        }
        brush.Rider(At(690, 930), facing * 0.9f, Pigments.Leather, color);
        brush.Banner(At(110, 1090), 800, color, facing, "帅");
    }
}
