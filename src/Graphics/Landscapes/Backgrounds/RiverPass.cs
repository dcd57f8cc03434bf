namespace Fenggu.Graphics.Landscapes;

/// <summary>
/// The title: a fleet on the great river, under crags that hold a pass. Both sides are left to mist, for the name and the menu.
/// </summary>
static class RiverPass
{
    static readonly RockStyle Rock = RockStyle.BlueGreen;
    static readonly Color Pines = Color.Rgb(0x1E3A35), Maple = Color.Rgb(0xB05E3A), Leaves = Color.Rgb(0x5C8062);

    // The start of the program waits for this picture.
    public static void Paint(Brush brush) => brush.Coats(
        new(0, 0, LandscapePainter.Width, LandscapePainter.Height), Sky, Distance, Water, Crags, Pass, Shore, Fleet, Foreground, Geese);

    static void Sky(Brush brush)
    {
        brush.Ground(Color.Rgb(0xDFC99A), Air.Silk, Air.Mist, Air.Silk);
        brush.Sun(new(1965, 300), 112);
        brush.Fog(new(2030, 385), 300, 34, Color.Rgb(0xF1D9AE));
    }

    static void Water(Brush brush)
    {
        brush.River(980, Waters.Green.WithAlpha(0.8f));
        brush.Reflection(new(1120, 1130), 460, 130);
        brush.Reflection(new(1760, 1130), 380, 100);
    }

    static void Geese(Brush brush)
    {
        brush.Skein("2130 250, 2260 180, 2460 150", 6, -0.62f);
        brush.Skein("2200 290, 2300 300, 2420 285", 4, -0.55f);
    }

    static void Distance(Brush brush)
    {
        brush.Range("1500 760, 1740 420, 1830 400!, 1920 470, 2020 480, 2110 440!, 2200 500, 2330 450!, 2460 530, 2600 470", 760,
            Air.Distance.Mix(Air.Silk, 0.58f));
        brush.Range("-40 800, 90 720!, 200 790, 380 830, 560 750, 660 690, 760 500, 830 440!, 900 520, 1100 940", 940,
            Air.Distance.WithAlpha(0.24f));
        brush.Range("1800 940, 2100 700, 2170 670!, 2260 740, 2400 620, 2480 560!, 2600 680", 940, Air.Distance.WithAlpha(0.45f));
        brush.Range("-40 930, 80 880!, 220 950, 420 975, 640 930, 760 860!, 1000 1020", 1020, Air.Distance.WithAlpha(0.42f));
    }

    static void Crags(Brush brush)
    {
        Crag.Paint(brush, "1300 760, 1440 330, 1500 190!, 1550 230, 1580 330, 1640 300!, 1700 440, 1760 480, 1880 760", Rock.Far(0.62f));
        Crag.Paint(brush, "640 960, 760 800, 810 640, 860 600, 890 450, 940 390!, 1010 480, 1160 960", Rock.Far(0.45f));
        Crag.Paint(brush,
            "860 940, 950 700, 975 470, 1020 400!, 1040 250, 1090 215!, 1130 95, 1190 50!, 1250 110, 1290 190!, 1350 165!, 1405 260, "
            + "1430 420, 1490 470!, 1520 640, 1620 940", Rock);
        brush.Waterfall("1318 380, 1322 460, 1312 490, 1314 780", 20);
        Crag.Paint(brush, "1520 1000, 1600 760, 1615 590, 1660 540!, 1700 440!, 1770 490, 1810 620, 1870 640!, 1920 790, 2010 860, "
            + "2140 1000", Rock.Far(0.2f));
        brush.Fog(new(900, 760), 340, 100);
        brush.Fog(new(1480, 790), 440, 130);
        brush.Fog(new(1600, 530), 300, 44, Air.Mist.WithAlpha(0.8f));
        brush.Haze(new(1170, 720), 330, 170, Air.Mist.WithAlpha(0.75f));
    }

    static void Pass(Brush brush)
    {
        brush.Grove("1380 915, 1480 900, 1660 910", 50, Pines.Pale(0.4f));
        brush.Pass(new(1490, 960), 1);
        var near = Rock with { Solid = 0.84f, Trees = 34, Steepness = 1.7f, Fold = 90, Lean = 0.15f };
        Crag.Paint(brush, "760 1120, 880 1050, 940 950, 1010 920!, 1060 770, 1130 660!, 1200 650!, 1240 760, 1320 800!, 1385 900, "
            + "1420 950, 1560 955!, 1660 1120", near);
        Crag.Paint(brush, "1400 1125, 1480 1030, 1570 975!, 1635 930, 1680 810!, 1740 770!, 1800 900, 1880 950, 1950 1040, 2040 1125",
            near with { Lean = -0.15f });
        Stairs(brush, "1490 962, 1478 985, 1510 1010, 1505 1030, 1462 1055, 1466 1078, 1500 1100");
        brush.Grove("1500 1052, 1530 1040, 1560 1050", 44, Pines, Maple);
    }

    static void Stairs(Brush brush, Contour course)
    {
        var steps = course.Every(3);
        brush.Line(steps, 12, Palette.Ink.WithAlpha(0.5f));
        brush.Line(steps, 9, Rock.Foot);
        foreach (var step in course.Every(5)) brush.Box(step.X - 5, step.Y, 10, 1.2f, Palette.Ink.WithAlpha(0.5f));
    }

    static void Shore(Brush brush)
    {
        foreach (var (x, y, half) in new[] { (790, 1085, 170), (2030, 1112, 190), (1020, 1100, 280), (1740, 1104, 340), (1240, 1122, 170),
            (1900, 1128, 130) })
            brush.Shoal(new(x, y), half, Rock.Slope.Deep(0.15f));
        brush.Grove("800 1098, 1050 1088, 1280 1100", 58, Pines, Maple, Leaves, Leaves);
        brush.Grove("1540 1102, 1750 1094, 2030 1102", 50, Pines, Maple, Leaves);
    }

    static void Fleet(Brush brush)
    {
        foreach (var place in new Vector2[] { new(90, 1040), new(160, 1052), new(690, 1040), new(2460, 1020) }) brush.Skiff(place, 0.26f);
        brush.Warship(new(1420, 1152), 0.34f);
        brush.Warship(new(1030, 1156), 0.34f);
        brush.Warship(new(1290, 1190), 0.42f);
        brush.Warship(new(690, 1190), 0.44f);
        brush.Warship(new(1140, 1262), 0.6f);
        brush.Warship(new(860, 1320), 0.92f);
    }

    static void Foreground(Brush brush)
    {
        new OldPine(brush, 42).Paint("1900 1370, 1810 1300, 1730 1275, 1670 1225, 1560 1215",
            "1750 1282, 1650 1310, 1540 1300, 1400 1350", "1720 1265, 1750 1215, 1850 1200", "1660 1225, 1570 1260, 1470 1255");
        Crag.Paint(brush, "1400 1500, 1520 1420, 1660 1395!, 1730 1335, 1860 1305!, 1980 1345, 2200 1340, 2400 1280, 2480 1160, "
            + "2640 1100, 2660 1500", RockStyle.Mossy);
        Crag.Paint(brush, "-80 1500, -60 1300, 50 1280!, 150 1365, 320 1400, 480 1500", RockStyle.Mossy);
    }
}
