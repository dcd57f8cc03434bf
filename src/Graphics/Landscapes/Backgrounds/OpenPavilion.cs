using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>Debates: two mats before two screens, in a pavilion that opens on the hills.</summary>
sealed class OpenPavilion(Brush brush)
{
    const float Back = 1.9f;

    static readonly Color Wood = Color.Rgb(0x6E3D2A), Straw = Color.Rgb(0xD2BC82);

    readonly Room room = new(brush, horizon: 520, eye: 800);

    public static void Paint(Brush brush) => new OpenPavilion(brush).Paint();

    void Paint()
    {
        View();
        room.Floor(Back, 150, Color.Rgb(0xC2A372), Color.Rgb(0x83603E));
        brush.Haze(new(1280, 1040), 640, 300, Air.Mist.WithAlpha(0.4f));
        using (room.Standing(0, 0, Back)) Balustrade();
        Blinds();
        foreach (var x in new[] { -2280, -900, 900, 2280 })
            using (room.Standing(x, 0, Back - 0.04f)) brush.Column(120, 1480, Wood);
        brush.Panel(Band(-8, 30), Wood.Deep(0.4f));
        brush.Panel(Band(60, 92), Wood);
        brush.Frieze(Band(28, 64));
        brush.Wash(Corners(Band(0, 300)), 0, 300, [Furnishings.Black.WithAlpha(0.5f), Furnishings.Black.WithAlpha(0)]);
        Seat(-1);
        Seat(1);
        using (room.Standing(0, 0, 1.45f)) brush.Censer();
    }

    void View()
    {
        brush.Ground(Air.Silk, Air.Mist, Air.Silk);
        brush.Range("-40 560, 300 440!, 700 560, 1100 500, 1600 400!, 1900 520, 2300 430, 2600 520", 760, Air.Distance.WithAlpha(0.35f));
        brush.River(720, Waters.Green);
        Crag.Paint(brush, "760 800, 900 620, 960 440!, 1030 460, 1100 330!, 1190 420, 1240 580, 1420 800", RockStyle.BlueGreen.Far(0.55f));
        Crag.Paint(brush, "1080 850, 1220 720, 1290 590!, 1360 620, 1420 720, 1600 850", RockStyle.BlueGreen.Far(0.35f));
        brush.Skiff(new(1630, 770), 0.36f);
        new OldPine(brush, 30)
            .Paint("1960 900, 1920 640, 1860 460, 1850 300", "1890 540, 1740 470, 1560 480", "1855 400, 1740 340, 1640 345");
        new OldTree(brush, Palette.Bark, Pigments.Peach, Pigments.Peach.Pale(0.5f)).Paint("260 940, 300 700, 380 520, 400 380", 34, 150);
    }

    void Balustrade()
    {
        for (var x = -2500; x < 2500; x += 200)
        {
            brush.Line([new(x, -110), new(x + 100, -180), new(x + 200, -110), new(x + 100, -40), new(x, -110)], 9, Wood);
            brush.Panel(new(x - 9, -250, x + 9, 0), Wood);
        }
        foreach (var y in new[] { -270, -200, -40 }) brush.Panel(new(-2500, y, 2500, y + 24), Wood.Pale(0.08f));
    }

    void Blinds()
    {
        brush.Fill(Corners(Band(90, 220)), Straw.Deep(0.12f).WithAlpha(0.9f));
        brush.Lines(Many(22, i => Corners(Band(90 + i * 6, 0))[..2]), 1.3f, Wood.WithAlpha(0.45f));
        brush.Wash(Corners(Band(210, 244)), 210, 244, [Straw.Pale(0.2f), Straw.Deep(0.5f)]);
        for (var x = 80; x < LandscapePainter.Width; x += 300)
        {
            brush.Box(x - 9, 90, 18, 156, Pigments.Teal);
            brush.Stroke(Brush.Bow(new(x, 320), new(x, 290), new(x, 244)), 11, Pigments.Cinnabar);
        }
    }

    void Seat(int side)
    {
        var x = side * 900;
        using (room.Standing(side * 1330, 0, 1.56f)) Screen(side);
        brush.Bleed(room.Level(x - 400, x + 430, 0, 1.025f, 1.36f), 10, Furnishings.Black.WithAlpha(0.4f));
        room.Slab(x - 400, x + 400, 0, 14, 1.04f, 1.36f, side < 0 ? Furnishings.Red.Deep(0.15f) : Pigments.Teal);
        var mat = room.Level(x - 365, x + 365, 14, 1.06f, 1.335f);
        brush.Fill(mat, Straw);
        brush.Mottle(mat, new(40, 3), Wood.WithAlpha(0.3f));
        brush.Lines(Many(24, i => room.Level(x - 365, x - 365 + i * 31, 14, 1.06f, 1.335f)[1..3]), 1, Wood.WithAlpha(0.25f));
        using (room.Standing(side * 800, 14, 1.26f)) Desk();
    }

    void Screen(int side)
    {
        var silk = new SKRect(-360, -760, 360, -110);
        brush.Haze(new(40, 0), 520, 44, Furnishings.Black.WithAlpha(0.4f));
        foreach (var x in new[] { -300, 300 }) brush.Panel(new(x - 40, -90, x + 40, 0), Furnishings.Black);
        brush.Panel(SKRect.Inflate(silk, 40, 40), Furnishings.Black);
        brush.Panel(SKRect.Inflate(silk, 18, 18), Furnishings.Red.Deep(0.2f));
        brush.Frieze(new(-400, -812, 400, -776));
        brush.Panel(silk, Air.Silk);
        using var inside = brush.Inside(Corners(silk));
        using var mirrored = brush.Facing(default, side);
        brush.Mottle(Corners(silk), new(160), Pigments.Ochre.WithAlpha(0.14f));
        if (side < 0) brush.Reeds("60 -100, 340 -100", 600, Palette.Ink);
        else new OldTree(brush, Palette.Ink, Pigments.Rouge).Paint("330 -100, 240 -280, 100 -380, 50 -520", 30, 125);
        brush.Skein("-220 -620, -120 -660, 0 -640", 3, -0.8f);
    }

    void Desk()
    {
        brush.Haze(new(14, 0), 280, 22, Furnishings.Black.WithAlpha(0.4f));
        foreach (var x in new[] { -170, -145, 145, 170 })
            brush.Line(Brush.Bow(new(x, -90), new(x * 0.9f, -30), new(x * 1.1f, 0)), 11, Furnishings.Black);
        brush.Shape("-200 -128!, 200 -128!, 226 -100!, -226 -100!", Furnishings.Red, 2);
        brush.Frieze(new(-226, -100, 226, -78));
        for (var slip = 0; slip < 12; slip++) brush.Inked(Corners(SKRect.Create(-90 + slip * 11, -125, 11, 21)), Straw, Wood, 1);
        foreach (var roll in new Vector2[] { new(110, -120), new(138, -120), new(124, -143) })
        {
            brush.Oval(roll, 14, 14, Straw);
            brush.Line(Furnishings.Scroll(roll, 12, 0), 2, Wood);
        }
    }
}
