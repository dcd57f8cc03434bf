namespace Fenggu.Graphics.Landscapes;

/// <summary>方舟溯大江: a lone sail makes for the gorge as the sun goes down.</summary>
static class RiverAtDusk
{
    public static void Paint(Brush brush)
    {
        var dusk = Color.Rgb(0x76728C);
        brush.Ground(Color.Rgb(0xBDB4A8), Color.Rgb(0xEBC797), Color.Rgb(0xF2CE9A), Color.Rgb(0xE2CDA6));
        brush.Sun(new(1310, 672), 92);
        brush.Fog(new(1500, 480), 620, 50, Color.Rgb(0xF5DDB8));
        brush.Range("-40 880, 250 850, 600 870, 900 800, 1100 730!, 1300 775, 1500 720, 1700 560!, 1900 660, 2200 900", 900,
            dusk.Mix(Air.Silk, 0.42f));
        brush.River(860, dusk.Mix(Waters.Green, 0.5f).WithAlpha(0.75f));
        brush.Glitter(new(1310, 890), 420, Air.Vermilion);
        var rock = new RockStyle(Color.Rgb(0xC28A56), Color.Rgb(0x66706C), Color.Rgb(0x46525C), Color.Rgb(0x1A1C28))
        {
            Solid = 0.8f, Lean = 0.12f,
        };
        Crag.Paint(brush, "1500 960, 1660 820, 1740 620, 1830 540!, 1900 400!, 2000 480, 2200 960", rock.Far(0.55f, dusk.Pale(0.45f)));
        brush.Tower(new(2045, 614), 84, storeys: 3);
        Crag.Paint(brush, "1740 1130, 1880 980, 1930 760, 1970 620!, 2120 610!, 2190 420, 2280 350!, 2340 190, 2450 130!, 2620 260, "
            + "2660 1130", rock with { Fold = 125, Trees = 32 });
        brush.Reflection(new(2200, 1150), 560, 150);
        brush.Shoal(new(2200, 1115), 560, rock.Slope);
        brush.Grove("1800 1110, 2200 1100, 2580 1108", 76, Palette.Ink, rock.Summit.Deep(0.2f));
        brush.Skiff(new(1090, 1210), 1.5f);
        brush.Reeds("1700 1470, 2150 1460", 230, Palette.Ink);
        brush.Skein("1640 380, 1500 330, 1340 360", 7, 0.42f);
    }
}
