namespace Fenggu.Graphics.Landscapes;

/// <summary>白马篇: a rider on a white horse crosses the steppe under the wall.</summary>
static class Frontier
{
    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xC9C6AA), Air.Silk, Color.Rgb(0xF0D9A8), Air.Silk);
        brush.Sun(new(1180, 640), 70);
        brush.Range("500 820, 900 740, 1150 700, 1400 560!, 1520 620, 1720 430!, 1860 520, 2050 380!, 2260 500, 2420 420, 2600 480", 820, Air.Distance.WithAlpha(0.4f));
        brush.Range("-40 830, 300 800, 700 830, 1100 790, 1500 880", 890, Pigments.Ochre.WithAlpha(0.3f));
        brush.Plain(830, Color.Rgb(0xE0C993), Color.Rgb(0xC2A468));
        var rock = RockStyle.Ochre with { Steepness = 1.1f, Trees = 0, Lean = 0.5f, Solid = 0.7f, Fold = 130 };
        Crag.Paint(brush, "1400 940, 1650 790, 1800 760, 2000 660, 2200 640, 2400 540, 2620 560, 2660 940", rock.Far(0.35f, Air.Silk));
        Wall(brush, "1800 790, 1900 745, 2010 680, 2200 662, 2390 562, 2580 570");
        brush.Pass(new(1740, 850), 0.7f);
        Crag.Paint(brush, "1350 990, 1560 880, 1700 850, 1900 845, 2100 790, 2300 830, 2620 760, 2660 990", rock.Far(0.15f, Air.Silk));
        brush.Fog(new(1900, 985), 700, 50, Air.Silk);
        brush.Rider(new(2060, 1090), -0.7f, Pigments.Leather, Pigments.Azurite);
        brush.Rider(new(2230, 1075), -0.62f, Pigments.Ochre, Pigments.Olive);
        brush.Rider(new(1600, 1250), -1.9f, Palette.Snow, Pigments.Cinnabar);
        brush.Grass("1200 1420, 1700 1390, 2100 1430, 2580 1370", 90, Palette.Bark.WithAlpha(0.7f), wind: 0.6f);
        brush.Skein("1380 250, 1520 290, 1740 240", 8, -0.5f);
    }

    static void Wall(Brush brush, Contour course)
    {
        var (foot, houses) = (course.Every(9), new Houses(brush, 0.9f));
        var top = foot.Moved(new(0, -30));
        brush.Inked([.. top, .. foot.Reverse()], Palette.Masonry, Palette.Ink.WithAlpha(0.5f), 1.2f);
        foreach (var merlon in top) brush.Box(merlon.X - 3, merlon.Y - 5, 5, 7, Palette.Masonry.Deep(0.3f));
        for (var i = 26; i < foot.Length; i += 23) houses.Rampart(foot[i] + new Vector2(0, 6), 38, 62, Palette.Masonry);
        var beacon = foot[49] - new Vector2(0, 60);
        var smoke = Brush.Bow(beacon, beacon - new Vector2(0, 260), beacon + new Vector2(110, -440), 40).Roughened(60, 12);
        brush.Bleed(Brush.Ribbon(smoke, i => 5 + 34 * MathF.Sin(i / 13f) * i / 30), 6, Pigments.Ash.WithAlpha(0.45f));
    }
}
