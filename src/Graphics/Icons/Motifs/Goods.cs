/*
 * Paints raw materials and stores: wood, stone, metal, grain, hides, cloth and pearls. Methods
 * that take colours return a Motif, so one shape serves several materials, and the rest draw
 * directly with fixed colours. Piles come from a loop over positions, where each pass moves the
 * origin with Placed and the using declaration puts it back at the end of the pass. List order is
 * therefore depth order, the last entry lying in front. Sack and Salt scatter their grains through
 * pen.Chance and so differ with its draws.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>材料: what is felled, mined, grown and woven.</summary>
static class Goods
{
    public static Motif Logs(Color bark, Color heart) => pen =>
    {
        foreach (var (x, y) in ((float, float)[])[(-62, 46), (-34, -2), (-4, 52)])
        {
            using var place = pen.Placed(x, y);
            // The log's side leaves the end face at (-16, -24) and (16, 24), both about 29 from
            // the centre, which is the radius of the oval below. Resize the two together.
            pen.Solid(bark, "-16 -24!, 66 -70, 88 -62, 94 -36!, 16 24!");
            pen.Line(2.6f, Crease, "10 -26, 40 -42, 70 -62", "26 -8, 56 -30, 84 -48", "28 6, 60 -18");
            pen.Solid(bark, Oval(0, 0, 29));
            pen.Form(Oval(0, 0, 24), heart, 0);
            pen.Wire(1.6f, heart.Deep(0.45f), Arc(0, 0, 17), Arc(1, 0, 10), Arc(1, 0, 3), "2 2, 14 18");
        }
    };

    public static Motif Planks(Color wood, Color grain) => pen =>
    {
        // Runs from the lowest plank to the highest, 32 apart, so that each new one lies on top of
        // those already painted.
        foreach (var (x, y) in ((float, float)[])[(0, 42), (6, 10), (-4, -22)])
        {
            using var place = pen.Placed(x, y);
            // One dark shape takes in the whole plank; the lighter top face painted next leaves
            // just the two sides visible.
            pen.Solid(wood.Deep(0.3f), "-86 6!, -30 22!, 88 -36!, 88 -14!, -30 46!, -86 28!");
            pen.Solid(wood, "-86 6!, 34 -48!, 88 -36!, -30 22!");
            pen.Line(2.6f, grain, "-68 6, -20 -12, 6 -28, 46 -42", "-54 12, -4 -6, 20 -24, 62 -38", "-38 16, 20 -10, 72 -34");
            pen.Line(2, Crease, "-30 22, -30 46");
        }
    };

    public static void Bamboo(Pen pen)
    {
        foreach (var (x, degrees) in ((float, float)[])[(-34, 6), (34, 20), (0, 13)])
        {
            using var place = pen.Placed(x, 4, 1, degrees);
            // Gives centres 58, 2 and -54. A joint is 56 high, so they meet end to end, and the
            // top one ends at -82, where the pale cut face is set.
            foreach (var y in Steps(58, -54, 3)) pen.Polished(Green.Pale(0.12f), Mirrored("16 -28!, 13 0, 16 28!").Moved(0, y));
            pen.Form(Oval(0, -82, 15, 6), Straw.Pale(0.4f));
        }
        foreach (var degrees in Steps(-130, -60, 3)) pen.Put(_ => pen.Solid(Green, Mirrored("0 -62!, 9 -26, 0 0!")), -34, -24, 1, degrees);
    }

    public static void Agarwood(Pen pen)
    {
        // The smoke comes first so that the wood hides where its lower ends begin.
        pen.Line(8, Silk, "20 -20, 48 -44, 36 -68, 64 -96", "-6 -40, -20 -62, -4 -78, -14 -98");
        pen.Polished(Patina, Mirrored("0 46, 92 56!, 60 84, 0 90"));
        pen.Solid(Leather, "-76 54!, -62 20, -68 -8!, -42 4, -26 -44!, -12 -14, 8 -28!, 20 4, 56 -16!, 52 18, 76 50!, 0 66");
        pen.Line(4, "-54 50, -46 22, -28 -24", "-8 58, -10 20, 4 -12", "30 54, 32 24, 48 -2");
        pen.Line(3, Straw, "-36 52, -30 20, -20 -4", "10 56, 12 18", "52 48, 44 28");
    }

    /// <summary>Lumps of rock, with veins or crystals of another colour.</summary>
    public static Motif Ore(Color rock, Color vein) =>
        Put(Lump(rock, vein), 0, -6) + Put(Lump(rock, vein), -56, 56, -0.46f) + Put(Lump(rock, vein), 50, 60, 0.5f, 20);

    /// <summary>
    /// The shape is fixed and just the colours vary. Ore adds three of these delegates together,
    /// and they run from left to right, so the large lump is painted first and the two small ones
    /// stand in front.
    /// </summary>
    public static Motif Lump(Color rock, Color vein) => pen =>
    {
        pen.Solid(rock, "-80 34!, -66 -8!, -48 -16!, -38 -54!, 0 -76!, 20 -50!, 48 -52!, 62 -12!, 80 8!, 68 52!, 14 66!, -50 60!");
        // The light and dark faces reuse the rock's corners, drawn in by about a unit, as -38 -54
        // becomes -37 -53, so the outline stays visible. A change to the rock's outline has to be
        // carried over to both.
        pen.Fill("-47 -16!, -37 -53!, 0 -75!, 19 -50!, 2 -30!, -14 4!, -40 10!, -65 -7!", rock.Pale(0.45f).WithAlpha(0.5f));
        pen.Fill("47 -50!, 61 -12!, 79 8!, 67 51!, 14 65!, 26 22!, 22 -10!", rock.Deep(0.7f).WithAlpha(0.45f));
        pen.Line(3, Crease, "20 -50!, 2 -30!, -14 4!, -40 10!, -52 44!", "46 -48!, 22 -10!, 26 22!, 14 64!", "-14 4, 4 26",
            "62 -12, 48 12");
        pen.Line(10, vein, "-64 30!, -34 20!, -22 34!, 6 2!, 24 0!, 52 -30!", "-34 -24!, -20 -44!, -6 -42!, 2 -62!",
            "26 46!, 46 28!, 68 26!");
        pen.Line(2.6f, vein.Pale(0.7f), "-22 30, 6 -1", "26 -4, 46 -26", "-30 -32, -20 -46");
    };

    public static void Cinnabar(Pen pen)
    {
        foreach (var (degrees, scale) in ((float, float)[])[(-44, 0.8f), (42, 0.86f), (-4, 1.14f), (-20, 0.6f), (24, 0.54f)])
        {
            // The angle also sets the foot: a crystal leaning 42 degrees stands at x 14, so the
            // cluster fans out from a narrow root.
            using var place = pen.Placed(degrees / 3, 58, scale, degrees);
            pen.Polished(Red, Mirrored("0 -128!, 24 -98!, 18 0!"));
            pen.Fill("0 -127!, 23 -98!, 17 0!, 5 0!, 6 -92!", Wine.WithAlpha(0.55f));
        }
        // Painted after the crystals to bury their blunt feet at y 58.
        pen.Solid(Stone, "-76 84!, -58 52!, -20 58!, 10 46!, 60 54!, 78 84!");
        pen.Glint(-16, -48, 16);
    }

    public static Motif Pebble(Color jade, Color rind) => pen =>
    {
        pen.Solid(Leather, Mirrored("66 56!, 76 88!, 50 80!, 0 82"));
        pen.Polished(jade, "-78 40, -70 2, -48 -12!, -40 -52, -6 -80, 22 -62, 30 -36!, 58 -32, 76 14, 62 58, -10 66");
        pen.Soft(18, rind.WithAlpha(0.7f), "4 -56, 14 -24, 48 -4, 40 44", "-58 36, -20 20, -10 -30");
        pen.Line(3, jade.Deep(0.45f), "-48 -12, -38 14, -44 44", "30 -36, 18 -4, 26 36");
        pen.Line(7, Shine, "-36 -22, -28 -50, -8 -68", "-68 30, -62 6");
        pen.Glint(-34, -42, 18);
    };

    public static Motif Ingots(Color metal, bool isPatterned = false) => pen =>
    {
        // The two lower ingots come first and the third is laid on them.
        foreach (var (x, y) in ((float, float)[])[(-38, 44), (34, 52), (-2, -4)])
        {
            using var place = pen.Placed(x, y);
            // Side, front and top share the corners 14 -6, 52 -54 and 24 28, so moving one corner
            // in a single face would open a crack.
            pen.Solid(metal.Deep(0.35f), "14 -6!, 52 -54!, 62 -26!, 24 28!");
            pen.Polished(metal, "-42 -6!, 14 -6!, 24 28!, -52 28!");
            pen.Polished(metal.Pale(0.2f), "-42 -6!, 4 -54!, 52 -54!, 14 -6!");
            if (isPatterned)
                pen.Line(2.4f, Paper, "-26 -12, -4 -18, 0 -36, 22 -38, 30 -50", "-8 -10, 12 -18, 16 -28", "-38 16, -24 6, -10 18, 10 8");
        }
        pen.Glint(-6, -48, 17);
    };

    /// <summary>马蹄金 and gold cakes.</summary>
    public static void GoldHoard(Pen pen)
    {
        foreach (var (x, y) in ((float, float)[])[(0, -34), (-44, 28), (44, 34)])
        {
            using var place = pen.Placed(x, y);
            pen.Polished(Brass, "-34 -26!, 34 -34!, 50 28, 0 46, -48 28");
            pen.Polished(Brass.Pale(0.2f), "-34 -26, 0 -44, 34 -34, 2 -14");
            pen.Line(3, Ochre, "-36 -10, 0 0, 38 -18", "-42 12, 0 24, 44 8");
        }
        pen.Glint(-20, -56, 20);
    }

    public static Motif Sack(Color cloth, Color content) => pen =>
    {
        pen.Solid(cloth, Mirrored("52 -30!, 72 20, 70 74, 0 90"));
        pen.Solid(content, Mirrored("0 -82, 26 -66, 54 -32!, 0 -20"));
        // Grains spread wider on the way down, as the heap does: the first lies within 6 of the
        // middle at y -74, the last within about 37 at y -31.
        for (var i = 0; i < 40; i++) pen.Fill(Oval(pen.Chance.Within(i * 0.8f + 6), -74 + i * 1.1f, 2.4f, 1.6f), content.Deep(0.35f));
        // The rolled rim covers the line where the heap meets the cloth.
        pen.Rod(14, cloth.Pale(0.15f), "-56 -32, -28 -20, 28 -20, 56 -32");
        pen.Line(3, Crease, "-46 -6, -56 30, -48 66", "48 -4, 56 36, 44 72");
        pen.Solid(Red, "0 4!, 32 36!, 0 68!, -32 36!");
        pen.Put(Nature.Ear(Paper), 0, 40, 0.3f);
    };

    public static void Salt(Pen pen)
    {
        pen.Solid(Color.White, Mirrored("0 -66!, 30 -42, 74 12!, 0 30"));
        for (var i = 0; i < 26; i++) pen.Fill(Oval(pen.Chance.Within(i * 2 + 4), -50 + i * 2.3f, 1.8f), Mist);
        pen.Solid(Rattan, Mirrored("0 22, 88 6!, 72 56, 44 80!, 0 84"));
        // The lower end is drawn in to 0.66 of x, so a strip at 66 ends near 44, the half width of
        // the basket at its foot.
        foreach (var x in Steps(-66, 66, 9)) pen.Line(2.4f, Crease, Segment(x, 18, x * 0.66f, 80));
        pen.Rod(8, Straw, "-86 6, 0 23, 86 6");
        pen.Line(2.4f, Crease, "-78 36, 0 48, 78 36", "-66 58, 0 68, 66 58");
        pen.Glint(-14, -40, 16);
    }

    public static void Pelt(Pen pen)
    {
        var hide = Mirrored("0 -94, 18 -84, 24 -62!, 48 -64, 78 -78!, 76 -52, 50 -26, 48 20, 76 44, 82 74!, 50 60, 14 62!, 0 100!");
        pen.Solid(Straw.Mix(Red, 0.18f), hide);
        pen.Soft(20, Leather.WithAlpha(0.6f), "0 -88, 0 90");
        // Rows are 20 apart. Their points depend on y, so the contour is built from vectors and
        // not from text.
        foreach (var y in Steps(-54, 46, 6))
            pen.BothSides(_ => pen.Line(8, Soot, new Contour([new(2, y), new(22, y - 3), new(44, y + 8)])));
    }

    public static void LacquerPot(Pen pen)
    {
        pen.Solid(Timber, Mirrored("66 -26!, 56 76!, 0 90"));
        foreach (var x in Steps(-44, 44, 5)) pen.Line(2.4f, Crease, Segment(x, -10, x * 0.86f, 86));
        pen.Rod(6, Straw, "-62 20, 0 34, 62 20", "-57 60, 0 74, 57 60");
        pen.Solid(Timber.Pale(0.2f), Oval(0, -26, 67, 25));
        // The second outline is a run of lacquer that spills from the pool over the rim, which
        // ends at y -1, and down to 24.
        pen.Polished(Soot, Oval(0, -26, 56, 18), "-40 -20!, -10 -14!, -14 6, -20 24, -27 4, -36 2");
        pen.Rod(8, Red, "14 -28, 62 -90");
        pen.Line(4, Shine, "-42 -28, -24 -36, 0 -37");
    }

    public static void Horn(Pen pen)
    {
        pen.Polished(Paper.Deep(0.1f), "-84 10!, -30 14, 26 -14, 54 -90!, 72 -30, 42 36, -20 66, -70 64!");
        // Fades from soot near the tip to the same colour fully transparent, so the dark point
        // melts into the horn without a visible edge.
        pen.Fill("36 -32!, 54 -89!, 71 -30, 64 -4!", new(56, -70), new(46, -10), Soot, Soot.WithAlpha(0));
        pen.Line(2.6f, Crease, "-56 14, -46 40, -46 66", "-36 14, -26 38, -24 66", "-16 10, -4 34, 0 60");
        pen.Solid(Ochre, "-84 10, -70 32, -70 64, -86 42");
        foreach (var x in Steps(34, 50, 3)) pen.Rod(4, Apricot, Arc(x, 58, 28));
        pen.Rod(6, Red, "40 78, 44 92");
    }

    public static Motif Bolt(Color silk, bool isFigured) => pen =>
    {
        Contour drape = "-50 -20!, 66 -56!, 74 0, 92 54!, 40 62, -18 90!, -38 40";
        pen.Polished(silk, drape);
        pen.Line(3, silk.Deep(0.5f), "0 -20, 8 30, 22 68", "40 -30, 48 14, 62 56");
        if (isFigured)
            foreach (var y in Steps(0, 44, 3)) pen.Motifs(Segment(-42 + y / 3, y + 12, 80 + y / 4, y - 22), 22, silk, (int)y / 22);
        // The roll lies over the upper edge of the hanging cloth, so it has to follow it.
        pen.Polished(silk, "-76 -46!, 50 -86, 70 -72, 68 -42!, -62 4!");
        pen.Solid(silk.Pale(0.3f), Oval(-69, -21, 19, 26));
        pen.Wire(2, Crease, "-68 2, -82 -18, -72 -38, -58 -22, -68 -10, -72 -24");
        pen.Rod(6, Brass, "-8 -66, 6 -46, 6 -21");
    };

    public static void Oyster(Pen pen)
    {
        pen.Polished(Lilac.Pale(0.5f), Mirrored("0 -86, 22 -78!, 48 -74, 58 -56!, 80 -38, 76 -14!, 40 28!"));
        // Ribs spread from a narrow base, a quarter of x, and end on a curve that sinks towards
        // the sides like the shell's rim: about -77 at x 12, about -50 at x 60.
        foreach (var x in Steps(-60, 60, 6)) pen.Line(2.4f, Violet, Segment(x / 4, 24, x, -78 + x * x / 130));
        pen.Solid(Mist, Mirrored("0 12, 60 18, 90 38!, 60 74, 0 86"));
        pen.Form(Oval(0, 40, 72, 23), Peach.Pale(0.4f));
        Treasures.Orb(pen, -44, 38, 14);
        Treasures.Orb(pen, 44, 40, 16);
        Treasures.Orb(pen, 0, 22, 30);
    }
}
