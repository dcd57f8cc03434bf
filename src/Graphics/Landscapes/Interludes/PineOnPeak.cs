namespace Fenggu.Graphics.Landscapes;

/// <summary>亭亭山上松: one pine holds to a summit above the clouds.</summary>
static class PineOnPeak
{
    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xCFCDB0), Air.Silk, Air.Mist, Air.Mist);
        brush.Range("-40 1200, 150 1080!, 300 1150, 520 1110, 800 1220, 1000 1300", 1320, Air.Distance.WithAlpha(0.3f));
        brush.Range("2000 900, 2200 620, 2300 520!, 2400 640, 2500 580!, 2620 700", 960, Air.Distance.WithAlpha(0.35f));
        Crag.Paint(brush, "860 1300, 960 1050, 1000 900!, 1060 940, 1110 800!, 1180 900, 1230 1060, 1360 1300",
            RockStyle.BlueGreen.Far(0.6f));
        Crag.Paint(brush, "2200 1400, 2300 1040, 2370 860!, 2450 900, 2520 800!, 2640 900, 2680 1400", RockStyle.BlueGreen.Far(0.42f));
        brush.Fog(new(1100, 1200), 700, 120);
        new OldPine(brush, 70).Paint("1960 900, 1930 740, 1990 590, 1900 430, 1800 320, 1790 190",
            "1960 520, 1790 520, 1600 570, 1420 560, 1270 640", "1880 410, 1700 370, 1540 400, 1420 370", "1950 490, 2080 410, 2260 420",
            "1810 330, 1940 250, 2090 250", "1795 260, 1690 210, 1590 220");
        Crag.Paint(brush,
            "1420 1560, 1560 1260, 1640 1130, 1600 990, 1560 920!, 1760 895, 1880 850, 2040 840!, 2140 960, 2200 1160, 2400 1560",
            RockStyle.BlueGreen with { Summit = Pigments.Teal.Pale(0.12f), Fold = 135, Line = 4, Trees = 0, Lean = -0.2f, Solid = 0.55f });
        brush.Grass("1800 885, 1900 860, 2060 860", 44, Palette.Ink, wind: -0.4f);
        brush.Wanderer(new(1670, 915), -0.95f, Pigments.Apricot);
        brush.Fog(new(1600, 1380), 800, 170);
    }
}
