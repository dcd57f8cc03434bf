using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>
/// Court meetings: a Han audience hall, looking up the carpet to the throne. The floor on both sides is left to the officials.
/// </summary>
sealed class AudienceHall(Brush brush)
{
    const float Back = 2.9f, Ceiling = 1500, Wall = 1900, Aisle = 1210;

    static readonly Color Red = Furnishings.Red, Black = Furnishings.Black, Curtain = Color.Rgb(0x31524F);

    readonly Room room = new(brush, horizon: 590, eye: 800);

    public static void Paint(Brush brush) => new AudienceHall(brush).Paint();

    void Paint()
    {
        brush.Ground(Black, Color.Rgb(0x3E2820), Black);
        Floor();
        foreach (var side in new[] { -1, 1 }) Windows(side);
        BackWall();
        Dais();
        foreach (var z in new[] { 2.5f, 1.85f, 1.38f, 1.02f }) Bay(z);
        foreach (var z in new[] { 1.5f, 2 })
            brush.Bleed([room.At(-Wall, 1150, z), room.At(-200, 0, z), room.At(-900, 0, z), room.At(-Wall, 700, z)], 20,
                Furnishings.Flame.WithAlpha(0.11f));
        brush.Wash(Corners(Band(0, 420)), 0, 420, [Black.WithAlpha(0.7f), Black.WithAlpha(0)]);
    }

    void Floor()
    {
        room.Floor(Back, 240, Color.Rgb(0x8A7050), Color.Rgb(0x4C4036));
        brush.Lines(Many(13, i => room.Level(-4000, 4000, 0, 1, 1 + i * 0.15f)[..2]), 1.5f, Black.WithAlpha(0.4f));
        foreach (var (half, color) in new[] { (430, Black), (415, Pigments.Gold.Deep(0.2f)), (400, Red.Deep(0.35f)), (345, Pigments.Gold),
            (338, Red) })
            brush.Fill(room.Level(-half, half, 0, 0.9f, 2.3f), color);
        foreach (var z in Many(6, i => 1.02f + i * 0.2f))
            brush.Strokes(Many(8, petal =>
                Array.ConvertAll(Furnishings.Scroll(Heading(petal * MathF.Tau / 8) * 130, 48, petal * MathF.Tau / 8),
                point => room.At(point.X, 0, z + point.Y / 2400))), 5 / z, Pigments.Gold.WithAlpha(0.6f));
        brush.Mottle(room.Level(-430, 430, 0, 0.9f, 2.3f), new(60, 14), Black.WithAlpha(0.2f));
    }

    void Windows(int side)
    {
        var x = side * Wall;
        var daylight = side < 0 ? Color.Rgb(0xF3DCA4) : Color.Rgb(0xB8935E);
        brush.Fill(room.Side(x, 0, Ceiling, 1, Back), Red.Deep(0.6f));
        foreach (var z in Many(4, i => 1.3f + i * 0.4f))
        {
            brush.Inked(room.Side(x, 280, 1200, z, z + 0.32f), daylight, Black, 6 / z);
            brush.Lines(Many(16, i => room.Side(x, 280, 1200, z + i * 0.02f, z)[1..3]), 9 / z, Red.Deep(0.7f));
            brush.Lines([room.Side(x, 480, 1000, z, z + 0.32f)], 10 / z, Red.Deep(0.7f));
            if (side < 0) brush.Bleed(room.Level(x + 200, -560, 0, z - 0.14f, z + 0.06f), 12, daylight.WithAlpha(0.2f));
        }
    }

    void BackWall()
    {
        using var _ = room.Standing(0, 0, Back);
        brush.Panel(new(-Wall, -Ceiling, Wall, 0), Color.Rgb(0x8A6640));
        for (var x = -Wall; x < Wall; x += Wall / 5)
        {
            brush.Panel(new(x - 18, -Ceiling, x + 18, 0), Red.Deep(0.4f));
            brush.Strokes(Many(5, i => Furnishings.Scroll(new(x + Wall / 10, -480 - i * 170), 76, i * MathF.PI)), 10,
                Red.Deep(0.2f).WithAlpha(0.45f));
        }
        brush.Frieze(new(-Wall, -340, Wall, -250));
        brush.Haze(new(0, -700), 1500, 900, Furnishings.Flame.WithAlpha(0.35f));
    }

    void Dais()
    {
        for (var step = 0; step < 4; step++)
        {
            var half = 1000 - step * 70;
            var near = 2.2f + step * 0.07f;
            var top = 55 * (step + 1);
            room.Slab(-half, half, top - 55, top, near, Back, Color.Rgb(0xA88F68));
            room.Slab(-340, 340, top - 55, top, near, Back, Red);
        }
        using (room.Standing(0, 220, 2.75f)) Screen();
        using (room.Standing(0, 220, 2.72f)) Throne();
        room.Slab(-400, 400, 220, 310, 2.56f, 2.74f, Red.Mix(Pigments.Gold, 0.25f));
        using (room.Standing(0, 220, 2.56f)) brush.Frieze(new(-400, -80, 400, 0));
        foreach (var side in new[] { -1, 1 })
        {
            using (room.Standing(side * 720, 220, 2.45f)) brush.LampTree();
            using (room.Standing(side * 560, 0, 2.1f)) brush.Censer();
        }
    }

    void Throne()
    {
        brush.Shape("-330 0!, -330 -250, -380 -290!, -200 -300, -110 -350, 0 -380, 110 -350, 200 -300, 380 -290!, 330 -250, 330 0!",
            Red.Deep(0.3f), 6);
        brush.Strokes(Many(6, i => Furnishings.Scroll(new(-250 + i * 100, -220), 40, i * MathF.PI)), 9, Pigments.Gold);
    }

    void Screen()
    {
        brush.Frieze(new(-600, -900, 600, -820));
        brush.Panel(new(-600, -820, 600, 0), Black);
        brush.Panel(new(-560, -790, 560, -40), Pigments.Gold.Pale(0.2f));
        using (brush.Inside(Corners(new(-560, -790, 560, -40))))
        {
            brush.Disc(new(0, -590), 105, Air.Vermilion, Air.Vermilion);
            Crag.Paint(brush, "-640 0, -560 -480, -440 -620!, -320 -420, -200 -340, 0 -200, 200 -360, 300 -400, 430 -600!, 560 -440, "
                + "640 0", RockStyle.BlueGreen with { Fold = 150, Line = 5, Solid = 0.7f });
        }
    }

    /// <summary>A pair of columns with their beam, curtain and lamps.</summary>
    void Bay(float z)
    {
        var color = Red.Mix(Color.Rgb(0x9A6A44), (z - 1) * 0.2f);
        foreach (var side in new[] { -1, 1 })
            using (room.Standing(side * Aisle, 0, z)) brush.Drape(-side * 300, Ceiling - 90, Curtain);
        using (room.Standing(0, Ceiling - 90, z)) brush.Swags(Aisle, 5, 130, Curtain);
        using (room.Standing(0, Ceiling, z))
        {
            brush.Panel(new(-2 * Wall, -150, 2 * Wall, 20), color.Deep(0.5f));
            brush.Frieze(new(-2 * Wall, 20, 2 * Wall, 90));
        }
        foreach (var side in new[] { -1, 1 })
        {
            using (room.Standing(side * Aisle, 0, z)) brush.Column(135, Ceiling - 210, color);
            if (z is < 1.2f or > 2) continue;
            using (room.Standing(side * (Aisle - 190), 0, z + 0.08f)) brush.LampTree();
        }
    }
}
