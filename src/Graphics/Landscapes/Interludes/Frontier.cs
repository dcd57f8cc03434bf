namespace Fenggu.Graphics.Landscapes;

/// <summary>白马篇: a rider on a white horse crosses the steppe under the wall.</summary>
static class Frontier
{
    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xC9C6AA), Air.Silk, Color.Rgb(0xF0D9A8), Air.Silk);
        brush.Sun(new(1080, 650), 70);
        brush.Range("500 820, 900 740, 1150 700, 1400 560!, 1520 620, 1720 430!, 1860 520, 2050 380!, 2260 500, 2420 420, 2600 480", 820,
            Air.Distance.WithAlpha(0.4f));
        brush.Range("-40 830, 300 800, 700 830, 1100 790, 1500 880", 890, Pigments.Ochre.WithAlpha(0.3f));
        brush.Plain(830, Color.Rgb(0xE0C993), Color.Rgb(0xC2A468));
        var rock = RockStyle.Ochre with { Steepness = 1.1f, Trees = 0, Lean = 0.5f, Solid = 0.7f, Fold = 130 };
        Crag.Paint(brush, "1400 940, 1650 790, 1800 760, 2000 660, 2200 640, 2400 540, 2620 560, 2660 940", rock.Far(0.35f, Air.Silk));
        Wall(brush, "1800 790, 1900 745, 2010 680, 2200 662, 2390 562, 2580 570");
        brush.Pass(new(1740, 850), 0.7f);
        Crag.Paint(brush, "1350 990, 1560 880, 1700 850, 1900 845, 2100 790, 2300 830, 2620 760, 2660 990", rock.Far(0.15f, Air.Silk));
        brush.Fog(new(1900, 985), 700, 50, Air.Silk);
        brush.Rider(new(1900, 1110), -0.8f, Pigments.Leather, Pigments.Azurite);
        brush.Rider(new(2080, 1070), -0.62f, Pigments.Ochre, Pigments.Olive);
        brush.Rider(new(1560, 1190), -1.45f, Pigments.Silk, Pigments.Cinnabar);
        new OldTree(brush, Palette.Bark.Deep(0.3f), Pigments.Gamboge.WithAlpha(0.7f))
            .Paint("2400 1340, 2370 1230, 2400 1130, 2350 1020", 34, 120);
        Crag.Paint(brush, "1750 1500, 1980 1400, 2200 1360, 2340 1300, 2620 1260, 2660 1500",
            RockStyle.Mossy with { Summit = Pigments.Olive, Lean = 0.4f });
        brush.Grass("1500 1450, 1900 1430, 2200 1365", 80, Palette.Bark, wind: 0.6f);
        brush.Skein("1380 250, 1520 290, 1740 240", 8, -0.5f);
    }

    static void Wall(Brush brush, Contour course)
    {
        var foot = course.Every(9);
        var top = foot.Moved(new(0, -30));
        brush.Inked([.. top, .. foot.Reverse()], Pigments.Hemp, Palette.Ink.WithAlpha(0.5f), 1.2f);
        brush.Mottle([.. top, .. foot.Reverse()], new(8, 24), Palette.Bark.WithAlpha(0.4f));
        foreach (var merlon in top) brush.Box(merlon.X - 3, merlon.Y - 5, 5, 7, Palette.Masonry.Deep(0.3f));
        for (var i = 26; i < foot.Length; i += 23) brush.Rampart(foot[i] + new Vector2(0, 6), 38, 62);
        var beacon = foot[49] - new Vector2(0, 60);
        var smoke = Brush.Bow(beacon, beacon - new Vector2(0, 260), beacon + new Vector2(110, -440), 40).Roughened(60, 12);
        foreach (var (i, puff) in smoke.Index()) brush.Haze(puff, 6 + i * 1.3f, 16 + i * 0.4f, Pigments.Ash.WithAlpha(0.4f - i * 0.0095f));
    }
}
