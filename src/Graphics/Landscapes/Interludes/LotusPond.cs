using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>朱华冒绿池: lotus in flower at the edge of a garden pond.</summary>
static class LotusPond
{
    public static void Paint(Brush brush)
    {
        brush.Ground(Color.Rgb(0xE0D0A4), Air.Silk, Air.Silk, Air.Silk);
        brush.River(760, Waters.Green.WithAlpha(0.6f));
        brush.Fog(new(700, 830), 1200, 190, Air.Silk);
        brush.Billow(new(2100, 1150), 900, 420, Waters.Green.WithAlpha(0.5f));
        Duckweed(brush);
        foreach (var (x, y, radius) in new[] { (1150, 1010, 70), (1010, 1070, 46), (930, 1270, 100), (1130, 1350, 140), (640, 1370, 70) })
            brush.LotusLeaf(new(x, y), radius, 0.24f, paleness: 0.3f);
        brush.Reeds("2250 1200, 2580 1180", 900, Palette.Pine.WithAlpha(0.4f));
        Leaf(brush, new(1900, 760), 230, -0.2f, 0.5f);
        Leaf(brush, new(2400, 800), 220, 0.2f, 0.4f);
        brush.Stalk(new(1400, 640), new(1520, 1290));
        brush.LotusBud(new(1400, 645), 1.35f, -0.2f);
        brush.Stalk(new(1740, 520), new(1800, 1330));
        Leaf(brush, new(2230, 500), 300, 0.25f, 0.08f);
        brush.LotusFlower(new(1740, 525), 2.1f, -0.16f);
        Leaf(brush, new(1600, 990), 290, -0.2f, 0.05f);
        brush.Stalk(new(2070, 1010), new(2040, 1400));
        Leaf(brush, new(2340, 1180), 340, 0.12f, 0);
        brush.LotusFlower(new(2070, 1015), 1.55f, 0.2f);
        Dragonfly(brush, new(1290, 440));
    }

    static void Leaf(Brush brush, Vector2 centre, float radius, float tilt, float paleness)
    {
        brush.Stalk(centre, new(centre.X - tilt * 300, 1420 - paleness * 520));
        brush.LotusLeaf(centre, radius, 0.36f + radius / 2000, tilt, paleness);
    }

    static void Duckweed(Brush brush)
    {
        var chance = new Chance("duckweed");
        foreach (var patch in Many(26, () => chance.PointIn(new(900, 1150, 2560, 1440))))
            brush.Dots(Many(30, () => patch + chance.Cluster(80, 16)), 4.5f, 2.2f, Pigments.Malachite.WithAlpha(chance.Range(0.2f, 0.6f)));
    }

    static void Dragonfly(Brush brush, Vector2 place)
    {
        using var _ = brush.At(place, 1.2f, 2.1f);
        foreach (var turn in new[] { -1.8f, -1.3f, 1.3f, 1.8f })
            using (brush.At(default, 1, turn))
                brush.Shape("0 0!, -7 -36, 0 -62, 7 -40", Color.White.WithAlpha(0.5f), 0.8f);
        brush.Stroke(Brush.Bow(new(0, -12), new(0, 30), new(4, 72), 12), 7, Air.Vermilion);
        brush.Dots([new(-3, -13), new(3, -13)], 4, 4, Pigments.Wine);
    }
}
