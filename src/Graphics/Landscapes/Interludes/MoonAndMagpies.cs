namespace Fenggu.Graphics.Landscapes;

/// <summary>月明星稀: magpies circle a bare tree under the full moon.</summary>
static class MoonAndMagpies
{
    public static void Paint(Brush brush)
    {
        var night = Color.Rgb(0x4A6274);
        brush.Ground(Color.Rgb(0x93A5AD), Color.Rgb(0xB4BFBB), Color.Rgb(0xD2D3C2), Color.Rgb(0xBFC6BA));
        brush.Haze(new(2300, 100), 1500, 900, night.WithAlpha(0.7f));
        brush.Dots([new(1080, 130), new(1230, 220), new(2040, 90), new(2380, 170), new(960, 330), new(2470, 60)], 3, 3, Air.Mist);
        brush.Moon(new(1600, 440), 210);
        brush.Fog(new(1450, 610), 480, 46, Color.Rgb(0xC3CAC2));
        brush.Range("-40 1130, 200 1090, 500 1130, 900 1040, 1130 930!, 1300 1020, 1600 970, 1900 1040, 2300 900, 2600 980", 1220,
            night.WithAlpha(0.42f));
        brush.River(1150, night.WithAlpha(0.5f));
        brush.Glitter(new(1600, 1190), 240, Air.Mist);
        brush.Shoal(new(1130, 1230), 380, night.WithAlpha(0.6f));
        brush.Grove("900 1226, 1100 1218, 1400 1228", 80, night.WithAlpha(0.8f));
        brush.Tower(new(1180, 1228), 80, storeys: 3, night);
        brush.Fog(new(1100, 1240), 600, 40, Color.Rgb(0xCDD1C2));
        new OldTree(brush, night).Paint("2430 1380, 2460 1150, 2420 950, 2450 760", 36, 170);
        new OldTree(brush, Color.Rgb(0x1E2226)).Paint("2230 1400, 2190 1180, 2090 1020, 2110 830, 2020 640, 2030 500", 72, 270);
        Crag.Paint(brush, "1640 1500, 1850 1390, 2050 1350, 2250 1330, 2400 1280, 2640 1290, 2660 1500", RockStyle.Mossy.Far(0.2f, night));
        brush.Grass("1800 1410, 2050 1355, 2500 1295", 60, Palette.Ink);
        brush.Magpie(new(1560, 400), -1.35f, 1, 0.15f);
        brush.Magpie(new(1290, 520), -1.1f, -0.8f, -0.1f);
        brush.Magpie(new(1150, 340), -0.8f, 0.8f, 0.2f);
        brush.Magpie(new(1480, 790), 0.95f, 0.9f, -0.35f);
    }
}
