namespace Fenggu.Graphics.Landscapes;

/// <summary>Loading: blue-green ranges along a wide lake, composed around the middle, which the screen draws nearer to.</summary>
static class ThousandMiles
{
    static readonly RockStyle Rock = RockStyle.BlueGreen with { Steepness = 1.6f, Fold = 100, Trees = 20, Line = 2.6f, Solid = 0.75f };
    static readonly Color Pines = Color.Rgb(0x1E3A35), Leaves = Color.Rgb(0x5C8A62), Blossom = Color.Rgb(0xE2A59B);

    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xD3BA84), Air.Silk, Air.Silk, Air.Silk);
        brush.Range("-40 560, 160 440, 330 520, 520 400, 700 500, 900 450, 1200 560, 1700 480, 1900 370, 2080 480, 2300 430, 2600 560",
            720, Air.Distance.WithAlpha(0.24f));
        brush.River(640, Waters.Green);
        Crag.Paint(brush, "620 760, 820 520, 900 380!, 980 430, 1060 300!, 1160 420, 1400 760", Rock.Far(0.62f));
        Crag.Paint(brush, "1450 760, 1620 440, 1720 340!, 1800 460, 2000 760", Rock.Far(0.62f));
        Crag.Paint(brush, "60 800, 240 660, 330 560, 420 620, 520 540, 620 640, 820 800", Rock.Far(0.5f));
        Crag.Paint(brush, "1700 800, 1880 640, 1990 520, 2070 600, 2200 570, 2320 690, 2540 800", Rock.Far(0.45f));
        Crag.Paint(brush, "940 860, 1090 660, 1150 500, 1215 460!, 1270 300, 1350 215!, 1410 280, 1440 400, "
            + "1530 370!, 1600 480, 1690 640, 1900 860",
            Rock with { Solid = 0.6f });
        brush.Waterfall("1440 540, 1446 600, 1438 740", 13);
        Crag.Paint(brush, "600 920, 760 780, 850 620, 930 570, 1000 660, 1080 700, 1260 920", Rock);
        brush.Fog(new(1330, 790), 460, 80);
        Crag.Paint(brush, "1420 970, 1560 850, 1660 730, 1740 720, 1820 830, 1920 860, 2080 970", Rock with { Solid = 0.85f });
        brush.Reflection(new(920, 950), 380, 100);
        brush.Reflection(new(1740, 990), 360, 80);
        Village(brush);
        brush.Skiff(new(1380, 1030), 0.6f);
        brush.Skiff(new(1240, 990), 0.4f);
        brush.Skiff(new(2200, 900), -0.34f);
        Crag.Paint(brush, "-100 1480, -60 1020, 80 930, 200 1000, 290 1140, 460 1220, 720 1480",
            Rock with { Solid = 1, Fold = 150, Trees = 56, Line = 4 });
        Crag.Paint(brush, "1900 1480, 2140 1270, 2300 1200, 2420 1080, 2620 1040, 2660 1480",
            Rock with { Solid = 1, Fold = 150, Trees = 56, Line = 4 });
        brush.Skein("900 330, 780 300, 620 320", 7, 0.42f);
    }

    static void Village(Brush brush)
    {
        var houses = new Houses(brush, 0.9f);
        brush.Shoal(new(900, 925), 400, Rock.Slope);
        brush.Shoal(new(1760, 965), 380, Rock.Slope);
        brush.Shoal(new(400, 810), 360, Rock.Slope.WithAlpha(0.5f));
        brush.Grove("620 918, 900 905, 1200 918", 48, Pines, Leaves, Blossom);
        brush.Tower(new(1010, 925), 54, storeys: 3);
        foreach (var foot in new Vector2[] { new(860, 928), new(920, 935), new(1100, 932) })
            houses.Cottage(foot, 28, Palette.Thatch.Deep(0.2f));
        brush.Grove("1500 960, 1760 955, 2040 962", 50, Pines, Leaves, Blossom);
    }
}
