namespace Fenggu.Graphics.Landscapes;

/// <summary>苦寒行: a column climbs towards a pass in the snow.</summary>
static class SnowyRoad
{
    public static void Paint(Brush brush)
    {
        var gloom = Color.Rgb(0xB9BFBA);
        brush.Ground(Color.Rgb(0xA3ABA9), gloom, Color.Rgb(0xD9DACF), Color.Rgb(0xE6E6DC));
        brush.Range("-40 1120, 200 1000!, 420 1080, 700 960, 900 760!, 1050 860, 1200 1000, 1450 1250", 1250, Palette.Snow.WithAlpha(0.8f));
        var rock = RockStyle.Snowy with { Fold = 150, Steepness = 1.7f, Trees = 30, Solid = 0.7f };
        Crag.Paint(brush, "950 1000, 1150 680, 1230 480, 1310 400!, 1400 520, 1480 560, 1700 1000", rock.Far(0.5f, gloom.Pale(0.4f)));
        Crag.Paint(brush, "1350 1060, 1520 700, 1600 450, 1700 360!, 1770 170, 1860 90!, 1960 220, 2030 380, 2150 300!, 2280 460, "
            + "2400 420!, 2620 700, 2660 1060", rock);
        brush.Fog(new(1800, 900), 700, 110, Palette.Snow);
        brush.Grove("1990 945, 2150 930, 2300 930", 90, Palette.Ink.Pale(0.3f));
        brush.Pass(new(2130, 960), 1.05f, Palette.Snow);
        Crag.Paint(brush, "1150 1400, 1380 1130, 1500 1010!, 1620 1040, 1760 940!, 1900 960, 2100 1400",
            rock.Far(0.3f, gloom) with { Steepness = 1.2f });
        Road(brush);
        Crag.Paint(brush, "2080 1500, 2200 1200, 2240 960, 2330 820!, 2450 850, 2620 700, 2660 1500",
            rock with { Solid = 1, Trees = 60, Line = 4 });
        new OldTree(brush, Palette.Ink).Paint("960 1480, 930 1370, 860 1290, 840 1190", 26, 110);
        brush.Snowfall();
    }

    static void Road(Brush brush)
    {
        Contour road = "700 1480, 1100 1350, 1400 1250, 1620 1130, 1850 1050, 2000 975, 2300 965";
        var edge = road.Every(8).Roughened(80, 7);
        Crag.Paint(brush, new([.. edge.Where((_, i) => i % 6 == 0), new(2400, 1480)]),
            RockStyle.Snowy with { Fold = 170, Steepness = 1.2f, Solid = 0.5f, Trees = 0, Lean = 0.3f });
        brush.Fill(Brush.Ribbon(edge, i => 56 - i * 0.2f).Roughened(50, 9), Palette.Snow);
        foreach (var (index, place) in road.Spaced(36)[10..28].Index())
        {
            var size = 0.56f - index * 0.016f;
            if (index % 6 == 2) brush.Banner(place + new Vector2(20 * size, 0), 250 * size, Pigments.Cinnabar, wind: -1);
            if (index % 6 == 4) brush.Rider(place, size, Pigments.Leather, Pigments.Cinnabar);
            else if (index % 6 != 5 && index % 6 != 3) brush.Wanderer(place, size, index % 2 == 0 ? Pigments.DarkIron : Pigments.Wine);
        }
    }
}
