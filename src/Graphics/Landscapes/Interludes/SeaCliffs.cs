namespace Fenggu.Graphics.Landscapes;

/// <summary>观沧海: a man on a headland watches the sun rise out of the sea.</summary>
static class SeaCliffs
{
    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xD9CBA6), Color.Rgb(0xF0D9AC), Air.Silk, Air.Silk);
        brush.Sun(new(1280, 640), 120);
        brush.Fog(new(1200, 745), 520, 50, Color.Rgb(0xF3DDB4));
        var rock = RockStyle.BlueGreen with { Solid = 0.85f, Lean = -0.15f };
        Crag.Paint(brush, "1480 830, 1530 700, 1570 610!, 1610 680, 1650 660!, 1730 830", rock.Far(0.62f) with { Fold = 60 });
        brush.Swell(800, 1090, 780);
        brush.Glitter(new(1280, 790), 300, Air.Vermilion);
        Crag.Paint(brush, "1500 1130, 1545 980, 1560 860!, 1620 820!, 1660 940, 1740 1130", rock with { Trees = 0, Fold = 70 });
        brush.Swell(1090, 1280, 780);
        new OldPine(brush, 34).Paint("2400 470, 2370 350, 2400 250, 2320 160, 2270 100", "2385 290, 2270 250, 2130 265",
            "2375 215, 2460 160, 2560 170", "2320 160, 2220 150, 2140 120");
        brush.Banner(new(2140, 500), 190, Pigments.Cinnabar);
        Crag.Paint(brush,
            "1720 1460, 1830 1200, 1900 1100, 1930 860, 1990 720, 1900 600, 1850 510!, 2000 490, 2200 480, 2380 440, 2620 400, 2660 1460",
            rock with { Fold = 170, Line = 4.2f, Trees = 0, Solid = 1 });
        brush.Wanderer(new(1950, 502), -1.15f, Pigments.Cinnabar);
        foreach (var surf in new Vector2[] { new(1530, 1085), new(1700, 1090), new(1830, 1270), new(2000, 1300), new(2250, 1290) })
            brush.Foam(surf, 110);
        brush.Swell(1320, 1540, 780);
        brush.Fog(new(300, 860), 1100, 190, Air.Silk);
        brush.Skein("1620 380, 1520 330, 1380 350", 5, 0.5f);
    }
}
