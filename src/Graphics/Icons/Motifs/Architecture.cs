using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>Han buildings from the front; they stand at about 80.</summary>
static class Architecture
{
    /// <summary>A hipped roof above the middle of its eaves.</summary>
    public static void Roof(Pen pen, float y, float half, float height, Color color)
    {
        using var shape = pen.At(0, y, 0, half / 100, height / 40);
        pen.Solid(color, Mirrored("56 -40!, 72 -18, 102 -10!, 88 2!, 0 3"));
        foreach (var x in Steps(-52, 52, (int)(half / 7)))
            pen.Line(2.6f, color.Deep(0.6f), new Contour([new(x, -39), new(x * 1.2f, -16), new(x * 1.55f, 2)]));
        pen.Wire(2.4f, color.Pale(0.55f), "-96 -7, -86 -1, 0 0, 86 -1, 96 -7");
        pen.Rod(3.6f, color.Deep(0.3f), "-66 -51, -56 -41, 0 -40, 56 -41, 66 -51");
    }

    /// <summary>Red pillars with plaster and a door between them.</summary>
    public static void Storey(Pen pen, float top, float foot, float half)
    {
        pen.Solid(Paper, Box(-half, top, half, foot));
        pen.Form(Box(-half * 0.3f, top, half * 0.3f, foot), Wine.Deep(0.3f), 1);
        pen.BothSides(_ => pen.Form(Box(half * 0.52f, float.Lerp(top, foot, 0.35f), half * 0.8f, float.Lerp(top, foot, 0.68f)),
            Timber.Deep(0.4f), 1));
        foreach (var x in (float[])[-0.96f, -0.34f, 0.34f, 0.96f]) pen.Form(Box(x * half - 3.6f, top, x * half + 3.6f, foot), Red, 1.2f);
        pen.Fill(Box(-half, top, half, top + 16), new(0, top), new(0, top + 16), Crease, Ink.WithAlpha(0));
    }

    public static Motif Hall(Color roof) => pen =>
    {
        Terrace(pen);
        Storey(pen, 2, 62, 66);
        Roof(pen, 6, 98, 56, roof);
    };

    public static Motif Palace(Color roof) => pen =>
    {
        Terrace(pen);
        Storey(pen, 16, 62, 68);
        Roof(pen, 18, 98, 30, roof);
        Storey(pen, -44, -12, 46);
        Roof(pen, -40, 76, 42, roof);
    };

    public static void Cottage(Pen pen)
    {
        pen.Solid(Earth.Pale(0.4f), Box(-64, 0, 64, 76));
        pen.Form(Box(-40, 28, -6, 76), Leather);
        pen.Form(Box(16, 28, 46, 52), Leather);
        pen.Solid(Straw, Mirrored("52 -54!, 70 -16, 94 16!, 0 20"));
        foreach (var x in Steps(-46, 46, 9)) pen.Line(2.6f, Ochre, Segment(x, -48, x * 1.7f, 16));
        pen.Rod(7, Ochre, "-56 -54, 56 -54");
    }

    /// <summary>Rammed earth faced with brick, under battlements.</summary>
    public static Motif Wall(Color stone, float top = 10, float half = 92) => pen =>
    {
        var merlons = Steps(16 - half, half - 16, (int)(half / 14)).Select(x => Box(x - 9, top - 14, x + 9, top + 2));
        pen.Solid(stone, [Polygon(new(7 - half, top), new(half - 7, top), new(half, 82), new(-half, 82)), .. merlons]);
        var row = 0;
        for (var y = top + 10; y < 72; y += 14)
        {
            pen.Wire(1.5f, Ink.WithAlpha(0.35f), Segment(7 - half, y, half - 7, y));
            for (var x = 20 - half + row % 2 * 13; x < half - 8; x += 26) pen.Wire(1.5f, Ink.WithAlpha(0.35f), Segment(x, y, x, y + 14));
            row++;
        }
    };

    public static Motif Gate(Color roof) => pen =>
    {
        Storey(pen, -38, 8, 50);
        Roof(pen, -36, 80, 44, roof);
        Wall(Stone)(pen);
        Door(pen);
    };

    public static void Door(Pen pen)
    {
        pen.Solid(Crimson, Mirrored("0 28, 19 35, 25 52!, 25 82!"));
        pen.Wire(2, Ink, "0 28, 0 82");
        pen.BothSides(_ => pen.Studs("12 48, 12 74", 3, 2.8f, Brass));
    }

    public static void Watchtower(Pen pen)
    {
        pen.BothSides(_ => pen.Rod(5, Timber, "26 -4, -34 38", "34 38, -42 80", "0 38, 34 38"));
        pen.BothSides(_ => pen.Rod(8, Timber.Mix(Red, 0.3f), "26 -50, 27 -6, 44 84"));
        pen.Solid(Red, Box(-42, -28, 42, -2));
        pen.Motifs("-46 -26, 46 -26", 22, Red, 2);
        Roof(pen, -54, 64, 34, Tile);
    }

    public static void Beacon(Pen pen)
    {
        pen.Put(Nature.Flame, 0, -56, 0.48f);
        Wall(Earth, -10, 50)(pen);
        pen.Rod(3, Leather, "14 -8, 26 82", "32 -8, 44 82");
        foreach (var y in Steps(2, 70, 6)) pen.Rod(2, Leather, Segment(15 + y / 7.5f, y, 33 + y / 7.5f, y));
    }

    public static Motif Tent(Color trim) => pen =>
    {
        pen.Rod(4, Leather, "0 -50, 0 -88");
        pen.Solid(trim, "2 -90!, 24 -88, 48 -78!, 24 -72, 2 -68!");
        pen.Solid(Paper, Mirrored("74 6!, 84 76!, 0 82"));
        pen.Form(Mirrored("0 10!, 12 46, 30 81!"), Wine.Deep(0.5f));
        pen.BothSides(_ =>
        {
            pen.Solid(trim, "0 10!, 20 14!, 28 50, 38 80!, 24 74, 10 44");
            pen.Line(2.4f, Crease, "52 16, 58 78");
        });
        pen.Solid(Paper, Mirrored("0 -58!, 32 -24, 86 2!, 0 12"));
        pen.BothSides(_ => pen.Line(2.4f, Crease, "0 -56, 16 -18, 36 8"));
        pen.Border("-86 0, 0 9, 86 0", 15, trim, 1);
    };

    public static void Palisade(Pen pen)
    {
        foreach (var x in Steps(-88, 88, 12)) pen.Solid(Timber, Mirrored("0 -26!, 7 -12!, 7 22!").Moved(x, pen.Chance.Within(3)));
        pen.Rod(4, Leather, "-94 6, 94 6");
    }

    /// <summary>A robbers' den: stakes around the top of a crag, under a flag that has seen better days.</summary>
    public static void Lair(Pen pen)
    {
        pen.Rod(6, Leather, "14 0, 18 -96");
        pen.Solid(Gamboge, "18 -97!, 42 -103, 62 -92, 92 -98!, 82 -84!, 97 -73!, 78 -68!, 86 -51!, 66 -60!, " +
            "58 -41!, 47 -56!, 35 -40!, 29 -52!, 16 -46!");
        pen.Line(3, Crease, "31 -97, 27 -78, 33 -60", "54 -92, 50 -76, 56 -62", "73 -90, 69 -78");
        pen.Rod(7, Timber, "-62 0, -58 -62", "-22 0, -26 -62");
        pen.Solid(Timber, Box(-70, -44, -14, -30));
        pen.Solid(Straw, "-42 -96!, -26 -80, -6 -62!, -42 -56, -78 -62!, -58 -80");
        pen.Line(2.6f, Ochre, "-46 -90, -62 -64", "-42 -92, -42 -60", "-38 -90, -22 -64");
        Contour crag = "-68 4!, -82 24!, -76 42!, -90 58!, -97 90!, -52 98!, 46 98!, 97 90!, 87 62!, 73 48!, 81 26!, 68 4!";
        pen.Solid(Patina, crag);
        pen.Fill(crag, new(0, 0), new(0, 98), Blue, Patina.WithAlpha(0.25f), Earth);
        pen.Line(4, Crease, "-76 42!, -56 40!, -62 62!, -52 96", "-44 28!, -40 46!, -48 56", "-90 58!, -78 66!, -80 88",
            "73 48!, 56 44!, 62 66!, 46 96", "44 28!, 38 44!, 48 56", "87 62!, 78 70!, 80 88");
        foreach (var (i, x) in Steps(-70, 70, 10).Index())
            pen.Solid(Timber.Deep(i % 3 * 0.1f), Mirrored("0 -34!, 8 -18!, 8 32!").Moved(x, pen.Chance.Within(5) - x * x / 700));
        pen.Rod(6, Leather, "-76 -8, 0 2, 76 -8");
        pen.Form(Box(-18, -10, 18, 34), Soot, 3);
        pen.Rod(8, Timber, "-20 -16, -20 34", "20 -16, 20 34", "-28 -13, 28 -13");
        pen.Put(Crossed(Arms.Axe, Arms.Sabre), 0, 58, 0.5f);
    }

    public static Motif Stall(Color awning) => pen =>
    {
        pen.BothSides(_ => pen.Rod(7, Timber, "68 -40, 68 80"));
        pen.Put(Vessels.WineJar, -34, 14, 0.32f);
        pen.Put(Goods.Sack(Hemp, Straw), 26, 14, 0.34f);
        pen.Solid(Timber, Box(-78, 40, 78, 80));
        pen.Line(2.4f, Crease, "-78 53, 78 53", "-78 67, 78 67");
        pen.Solid(Rattan.Pale(0.2f), Mirrored("52 -78!, 66 -54, 94 -36!, 0 -32"));
        foreach (var x in Steps(-46, 46, 10)) pen.Line(2.4f, Ochre, Segment(x, -76, x * 1.75f, -34));
        pen.Rod(5, Leather, "-60 -78, 60 -78", "-72 -52, 72 -52");
        pen.Solid(awning, "-74 -34!, 74 -34!, 74 -18!, 50 -13, 25 -22!, 0 -13, -25 -22!, -50 -13, -74 -18!");
        pen.Solid(awning, "70 -30!, 92 -34!, 94 32!, 82 24!, 72 34!");
        pen.Studs("82 -16, 83 12", 3, 4, Paper);
    };

    /// <summary>囷: a round granary on stilts.</summary>
    public static void Granary(Pen pen)
    {
        pen.Rod(9, Leather, "-40 56, -42 82", "0 56, 0 86", "40 56, 42 82");
        pen.Solid(Earth.Pale(0.3f), Mirrored("60 -18!, 56 58!, 0 68"));
        pen.Line(2.4f, Crease, "-58 14, 0 24, 58 14", "-57 38, 0 48, 57 38");
        pen.Solid(Red, Box(-16, 10, 16, 44));
        pen.Solid(Straw, Mirrored("0 -86!, 34 -46, 84 -14!, 0 2"));
        foreach (var x in Steps(-66, 66, 9)) pen.Line(2.4f, Ochre, Segment(x / 10, -76, x, -8));
        pen.Bead(0, -84, 7, Ochre);
    }

    /// <summary>Plots between dykes, in the lower half of the square.</summary>
    public static Motif Fields(Color soil, Color crop) => pen =>
    {
        pen.Solid(Earth.Deep(0.25f), "-66 2!, 66 2!, 98 74!, 96 86!, -96 86!, -98 74!");
        pen.Form("-64 4!, 64 4!, 94 74!, -94 74!", soil, 1);
        pen.Rod(3.6f, Earth, "0 4, 0 74", "-78 36, 78 36");
        foreach (var y in Steps(18, 68, 4))
            foreach (var x in Steps(-1, 1, 6))
                using (pen.Placed(x * (50 + y * 0.42f), y))
                    pen.Line(3.4f, crop, "-3 0, -5 -7, -10 -10", "0 0, -1 -14", "3 0, 5 -8, 10 -11");
    };

    /// <summary>擂台: a stage for bouts.</summary>
    public static void Ring(Pen pen)
    {
        pen.BothSides(_ => pen.Rod(3, Leather, "36 -10, 36 30"));
        pen.BothSides(_ => pen.Put(Arms.Banner(Blue), 60, -44, 0.42f));
        pen.Put(Instruments.Drum, 0, -14, 0.56f);
        pen.Solid(Red, Mirrored("70 28!, 92 50!"));
        pen.Solid(Timber, Box(-92, 50, 92, 84));
        Stairs(pen, 50);
    }

    static void Terrace(Pen pen)
    {
        pen.Solid(Stone, Mirrored("82 62!, 88 84!"));
        Stairs(pen, 62);
    }

    static void Stairs(Pen pen, float top)
    {
        pen.Solid(Stone.Pale(0.5f), Polygon(new(-20, top), new(20, top), new(28, 88), new(-28, 88)));
        for (var y = top + 8; y < 86; y += 8) pen.Wire(1.6f, Crease, Segment(-22, y, 22, y));
    }
}
