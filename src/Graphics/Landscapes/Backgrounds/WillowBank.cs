namespace Fenggu.Graphics.Landscapes;

/// <summary>Conversations: a pavilion on a lake under willows, pale enough for words and faces to stand before it.</summary>
static class WillowBank
{
    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xDDCFA6), Air.Silk, Air.Mist, Air.Silk);
        var rock = RockStyle.BlueGreen with { Steepness = 1.6f };
        var willow = Color.Rgb(0x86A35E);
        brush.Range("-40 560, 200 420!, 420 520, 700 470, 1000 600, 1500 560, 1800 440!, 2050 540, 2300 480, 2600 560", 760,
            Air.Distance.WithAlpha(0.33f));
        brush.River(740, Waters.Green.WithAlpha(0.75f));
        Crag.Paint(brush, "480 820, 700 620, 800 430, 900 330!, 990 450, 1080 420!, 1180 600, 1480 820", rock.Far(0.5f));
        Crag.Paint(brush, "-80 880, -40 600, 120 540!, 260 660, 400 700, 680 880", rock.Far(0.38f));
        brush.Fog(new(900, 780), 600, 60);
        Crag.Paint(brush, "1560 890, 1700 760, 1790 660!, 1870 720, 1960 740, 2120 890", rock.Far(0.25f) with { Solid = 0.85f });
        brush.Shoal(new(1620, 880), 420, rock.Slope);
        brush.Grove("1330 874, 1600 860, 1960 874", 110, Palette.Pine.Pale(0.15f), willow, Pigments.Peach);
        brush.Reflection(new(1620, 920), 380, 70);
        brush.Tower(new(1600, 868), 140, storeys: 2);
        brush.Rampart(new(1600, 892), 190, 22);
        brush.Shoal(new(380, 1010), 460, rock.Slope);
        new OldTree(brush, Palette.Bark, Pigments.Peach, Pigments.Peach.Pale(0.5f)).Paint("260 1005, 280 920, 340 850, 350 770", 18, 100);
        brush.Reeds("520 1015, 700 1012", 80, Palette.Pine);
        brush.Skiff(new(1080, 960), 0.8f, underSail: false);
        brush.Withes("2600 40, 2380 20, 2150 70, 1900 60", 640, willow);
        brush.Withes("2600 260, 2450 190, 2280 220", 640, willow);
        Crag.Paint(brush, "-80 1500, -60 1200, 120 1170!, 260 1290, 480 1350, 700 1500", RockStyle.Mossy.Far(0.15f));
        brush.Reeds("2150 1470, 2580 1460", 300, Palette.Pine);
    }
}
