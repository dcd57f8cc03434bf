using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>
/// The government hall from the governor's seat: over his desk and through the open doors to the courtyard and the gate tower. The
/// sides are left to the aides.
/// </summary>
sealed class GovernmentHall(Brush brush)
{
    const float Back = 2.3f, Ceiling = 1500, Door = 900, DoorTop = 1380, Wall = 3100, DeskTop = 1020;

    static readonly Color Red = Furnishings.Red, Black = Furnishings.Black, Wood = Color.Rgb(0x6E3D2A), Curtain = Color.Rgb(0x2F4A5C);

    readonly Room room = new(brush, horizon: 480, eye: 800);

    public static void Paint(Brush brush) => new GovernmentHall(brush).Paint();

    void Paint()
    {
        Courtyard();
        room.Floor(Back, 200, Color.Rgb(0xA88758), Color.Rgb(0x54402E));
        brush.Bleed(room.Level(-Door, Door, 0, 1.45f, Back), 24, Furnishings.Flame.WithAlpha(0.28f));
        using (room.Standing(0, 0, Back)) FrontWall();
        Bay(2.2f, 1000);
        Bay(1.5f, 1750);
        brush.Wash(Corners(Band(0, 360)), 0, 360, [Black.WithAlpha(0.75f), Black.WithAlpha(0)]);
        Desk();
    }

    void Courtyard()
    {
        brush.Ground(Air.Silk, Air.Mist, Air.Silk);
        brush.Range("800 420, 1000 330!, 1180 400, 1400 310!, 1600 390, 1760 350", 600, Air.Distance.WithAlpha(0.45f));
        brush.Grove("860 600, 1280 590, 1700 600", 70, Air.Distance, Pigments.Teal.Pale(0.3f));
        brush.Wash(Corners(Band(650, 840)), 650, 840, [Color.Rgb(0xD9CBA4), Color.Rgb(0xC4B086)]);
        brush.Fill([new(1240, 650), new(1320, 650), new(1440, 840), new(1120, 840)], Air.Mist.WithAlpha(0.8f));
        brush.Pass(new(1280, 655), 0.9f);
        new OldPine(brush, 16)
            .Paint("1650 780, 1630 620, 1600 500, 1610 400", "1615 560, 1540 520, 1460 530", "1604 460, 1550 420, 1490 425");
        new OldTree(brush, Palette.Bark, Pigments.Peach, Pigments.Peach.Pale(0.5f)).Paint("910 790, 925 680, 960 590, 975 520", 16, 70);
    }

    void FrontWall()
    {
        foreach (var side in new[] { -1, 1 })
        {
            brush.Panel(new SKRect(side * Door, -2000, side * Wall, 0).Standardized, Red.Deep(0.55f));
            for (var x = Door + 290; x < Wall; x += 520) Lattice(side * x);
        }
        brush.Panel(new(-Wall, -2000, Wall, -DoorTop), Wood.Deep(0.45f));
        brush.Frieze(new(-Wall, -DoorTop - 20, Wall, -DoorTop + 70));
        brush.Panel(new(-Door, -44, Door, 0), Wood);
    }

    void Lattice(float middle)
    {
        var left = middle - 210;
        var right = middle + 210;
        brush.Panel(new(left, -1240, right, -420), Color.Rgb(0xE6CC92));
        brush.Lines(Many(7, i => new Vector2[] { new(left + i * 70, -1240), new(left + i * 70, -420) }), 12, Wood.Deep(0.3f));
        brush.Lines(Many(9, i => new Vector2[] { new(left, -1240 + i * 102), new(right, -1240 + i * 102) }), 9, Wood.Deep(0.3f));
        brush.Panel(new(left, -360, right, -70), Red.Deep(0.35f));
        brush.Stroke(Furnishings.Scroll(new(middle, -215), 90, 0), 10, Pigments.Gold.WithAlpha(0.6f));
    }

    /// <summary>A pair of columns with their curtains.</summary>
    void Bay(float z, float half)
    {
        foreach (var side in new[] { -1, 1 })
            using (room.Standing(side * half, 0, z)) brush.Drape(-side * 260, Ceiling, Curtain);
        using (room.Standing(0, Ceiling, z)) brush.Swags(half, 5, 130, Curtain);
        foreach (var side in new[] { -1, 1 })
            using (room.Standing(side * half, 0, z)) brush.Column(140, Ceiling + 200, Red);
    }

    void Desk()
    {
        var top = Band(DeskTop, LandscapePainter.Height + 8);
        brush.Wash(Corners(Band(DeskTop - 50, DeskTop)), DeskTop - 50, DeskTop, [Black.WithAlpha(0), Black.WithAlpha(0.5f)]);
        brush.Wash(Corners(top), top.Top, top.Bottom, [Color.Rgb(0x5A1E16), Black]);
        brush.Mottle(Corners(top), new(220, 8), Black.WithAlpha(0.3f));
        brush.Panel(Band(DeskTop - 4, DeskTop + 8), Pigments.Gold.Deep(0.2f));
    }
}
