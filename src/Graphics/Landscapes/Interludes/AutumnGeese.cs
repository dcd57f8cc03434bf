namespace Fenggu.Graphics.Landscapes;

/// <summary>燕歌行: geese go south over sandbanks, reeds and red leaves.</summary>
static class AutumnGeese
{
    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xD8C494), Air.Silk, Air.Mist, Air.Silk);
        brush.Range("700 900, 1100 780, 1300 660!, 1450 740, 1650 700, 1900 600!, 2200 720, 2600 640", 900, Air.Distance.WithAlpha(0.35f));
        brush.River(860, Waters.Green.WithAlpha(0.5f));
        var sand = Color.Rgb(0xC7A868);
        Color[] leaves = [Color.Rgb(0xA63A24), Color.Rgb(0xCF6230), Color.Rgb(0xE29B45)];
        Crag.Paint(brush, "1250 960, 1450 860, 1580 770, 1700 820, 1850 800, 2150 960",
            RockStyle.Ochre.Far(0.4f) with { Steepness = 1.2f });
        brush.Shoal(new(1500, 965), 480, sand.WithAlpha(0.7f));
        brush.Grove("1220 962, 1500 950, 1800 960", 52, Palette.Pine.Pale(0.2f), leaves[1].Pale(0.25f), leaves[2]);
        brush.Shoal(new(420, 1130), 420, sand.WithAlpha(0.45f));
        brush.Shoal(new(1250, 1200), 400, sand);
        brush.Reeds("1080 1195, 1250 1190", 110, Palette.Bark);
        new OldTree(brush, Palette.Bark.Pale(0.2f), Pigments.Gamboge.Deep(0.15f), Pigments.Gamboge.Pale(0.2f))
            .Paint("2420 1280, 2450 1050, 2410 860, 2450 680", 36, 170);
        new OldTree(brush, Palette.Bark.Deep(0.4f), leaves).Paint("2250 1330, 2230 1120, 2130 950, 2160 760, 2100 560", 58, 210);
        Crag.Paint(brush, "1640 1500, 1850 1370, 2030 1330, 2180 1270, 2380 1250, 2640 1170, 2660 1500",
            RockStyle.Mossy with { Summit = RockStyle.Ochre.Summit, Slope = sand.Deep(0.25f) });
        brush.Reeds("1450 1460, 1850 1450", 340, Palette.Bark.Deep(0.3f));
        brush.Skein("1180 470, 1420 330, 1700 230, 1980 190", 10, -1.3f);
        brush.Skein("1330 520, 1520 510, 1740 450", 5, -1.1f);
    }
}
