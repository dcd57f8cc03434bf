/*
 * Draws vessels for wine, food, medicine, incense and light as layers from back to front. Smoke,
 * glows and far legs come first, then the body, whose shape covers the places where other parts
 * join it, and last the mouth, ornament and highlights. An opening is not cut out but painted as a
 * darker or differently coloured oval inside the rim. Where a vessel leans, one placement at the
 * start of the method tilts all that follows.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>Jars, cups and bronzes.</summary>
static class Vessels
{
    public static void WineJar(Pen pen)
    {
        pen.Polished(Timber, Mirrored("30 -58!, 34 -44, 68 -20, 72 24, 44 86!, 0 93"));
        pen.Line(3, Crease, "-62 -22, 0 -10, 62 -22", "-54 64, 0 75, 54 64");
        pen.Solid(Red, Mirrored("0 -92, 30 -86, 36 -70, 30 -58!, 52 -36!, 28 -38!, 16 -26!, 0 -38!"));
        pen.Rod(4, Straw, "-31 -59, 0 -54, 31 -59", "22 -56, 44 -60, 54 -48");
        // The diamond is centred on (0, 28), the same point that Write is given, so move both
        // together.
        pen.Solid(Red, "0 -8!, 36 28!, 0 64!, -36 28!");
        pen.Write("酒", 0, 28, 42, Ink);
    }

    /// <summary>A glazed pot without a lid.</summary>
    public static void Pot(Pen pen)
    {
        pen.Polished(Patina.Pale(0.3f), Mirrored("34 -70!, 32 -54, 66 -30, 76 8, 46 82!, 44 92!, 0 96"));
        pen.Polished(Patina.Pale(0.45f), Oval(0, -70, 42, 13));
        pen.Form(Oval(0, -71, 31, 7), Patina.Deep(0.7f), 1);
        pen.Border("-66 -14, 0 0, 66 -14", 20, Patina.Pale(0.1f), 2);
        pen.BothSides(_ => pen.Rod(6, Patina, "40 -44, 60 -56, 66 -32"));
        pen.Glint(-40, 22, 24);
    }

    /// <summary>A hot draught in a bowl.</summary>
    public static void Draught(Pen pen)
    {
        // Steam comes first because its feet at y = -34 lie inside the rim, whose back edge is
        // near -40 there; the bowl covers them.
        pen.Line(7, Silk.WithAlpha(0.9f), "-26 -34, -38 -52, -20 -70, -32 -92", "20 -34, 32 -54, 14 -72, 26 -96");
        pen.Polished(Straw, Mirrored("90 -16!, 76 36, 38 68!, 42 86!, 0 90"));
        pen.Solid(Straw.Pale(0.3f), Oval(0, -16, 90, 25));
        // Set 4 lower than the rim's oval, so the rim is 12 deep at the back and 4 in front, as if
        // seen from above.
        pen.Form(Oval(0, -12, 76, 17), Leather);
        pen.Motifs("-70 24, 0 38, 70 24", 20, Straw, 0);
        pen.Glint(-52, 14, 16);
    }

    /// <summary>爵: the three-legged cup.</summary>
    public static void Goblet(Pen pen)
    {
        var bronze = Brass.Mix(Patina, 0.35f);
        // The third leg is darker and painted first, so it stands behind the other two; the body
        // then covers the upper ends of all three.
        pen.Solid(bronze.Deep(0.3f), "-6 30!, 12 30!, 6 82!");
        pen.BothSides(_ => pen.Polished(bronze, "10 34!, 32 22!, 38 60, 56 96!, 26 68"));
        pen.Rod(7, bronze, "30 -26, 58 -22, 60 8, 32 16");
        pen.Rod(5, bronze, "-20 -56, -20 -80", "8 -56, 8 -80");
        pen.Studs("-20 -84, 8 -84", 2, 8, bronze);
        pen.Polished(bronze, "-94 -72!, -40 -58, 20 -56, 88 -76!, 42 -40, 33 -14, 35 24, 0 44, -35 24, -34 -16, -48 -42, -86 -58");
        pen.Fill("-84 -68!, -40 -56, 20 -54, 74 -70!, 24 -45, -38 -47", bronze.Deep(0.75f));
        pen.Border("-34 -16, 0 -12, 34 -16", 28, Patina, 2);
    }

    /// <summary>耳杯: a lacquer cup with two wings.</summary>
    public static void EarCup(Pen pen)
    {
        using var tilt = pen.Placed(0, 0, 1, -24);
        var wings = Mirrored("0 -76, 42 -72!, 46 -34!, 46 38!, 42 78!, 0 82");
        pen.Solid(Leather, Oval(0, 10, 90, 50));
        pen.Solid(Timber, wings);
        pen.Motifs("-42 -69, 0 -73, 42 -69", 20, Leather, 1);
        pen.Motifs("-42 52, 0 56, 42 52", 20, Leather, 1);
        // Covers the middle of the wings: the oval ends at 48 above and below, while they run from
        // -76 to 82, so the parts beyond it stay visible with their patterned bands.
        pen.Solid(Leather, Oval(0, 0, 92, 48));
        pen.Fill(Oval(0, 0, 84, 41), new(-20, -40), new(10, 36), Wine, Red, Red.Pale(0.2f));
        pen.Write("君幸酒", 0, 6, 30, Ink);
    }

    public static void GlassBowl(Pen pen)
    {
        pen.Polished(Water, Mirrored("88 -34!, 76 22, 38 58!, 42 72!, 0 76"));
        pen.Solid(Water.Deep(0.2f), Oval(0, -34, 88, 24));
        pen.Glow(10, -28, 60, 14, Shine);
        // The facets follow the curve of the bowl: at x = 0 one sits at y = 18 with a width of 12,
        // at 58 to either side it is up at about 6.8 with 8.4.
        foreach (var x in Steps(-58, 58, 5)) pen.Form(Oval(x, 18 - x * x / 300, 12 - Math.Abs(x) / 16, 17), Water.Pale(0.45f), 1.2f);
        pen.Glint(-60, -14, 20);
    }

    public static void Gourd(Pen pen)
    {
        using var tilt = pen.Placed(0, 0, 1, 14);
        pen.Solid(Leather, Mirrored("11 -98!, 8 -76!"));
        pen.Polished(Straw.Mix(Red, 0.14f), Mirrored("11 -80!, 17 -68, 36 -46, 32 -20, 21 -8, 48 12, 60 48, 40 84, 0 93"));
        pen.Rod(4, Red, "-22 -9, 0 -4, 22 -9", "14 -6, 44 -30, 54 -14, 14 -6", "14 -6, 50 0, 68 16");
        // The turn of -18 more than undoes the tilt of 14 around it, so the tassel hangs almost
        // straight, at -4 degrees.
        pen.Tassel(69, 18, 0.9f, -18);
        pen.Line(4, Crease, "-38 58, -10 64, 18 54, 18 34, -2 32, -4 46, 6 46");
    }

    /// <summary>鼎.</summary>
    public static void Cauldron(Pen pen)
    {
        // Back leg, handles and front legs come before the body and the rim, which cover their
        // joints.
        pen.Solid(Patina.Deep(0.35f), Mirrored("11 30!, 8 70, 12 82!"));
        pen.BothSides(_ =>
        {
            pen.Rod(9, Patina, "42 -48!, 44 -86!, 68 -84!, 64 -46!");
            pen.Polished(Patina, "30 36!, 62 22!, 62 50, 54 72, 62 94!, 36 94!, 39 70");
        });
        pen.Polished(Patina, Mirrored("72 -46!, 76 0, 52 42, 0 54"));
        pen.Polished(Patina, Oval(0, -48, 80, 14));
        pen.Form(Oval(0, -49, 66, 8), Patina.Deep(0.8f), 1);
        pen.Border("-73 -28, 0 -20, 73 -28", 24, Patina.Deep(0.25f), 2);
        pen.Put(_ => pen.Beast(Brass), 0, 10, 0.6f);
    }

    /// <summary>博山炉: its lid is a mountain.</summary>
    public static void Censer(Pen pen)
    {
        pen.Line(8, Silk.WithAlpha(0.9f), "10 -56, 38 -66, 36 -84, 62 -98", "-18 -40, -48 -54, -44 -74, -62 -90");
        pen.Polished(Brass, Mirrored("12 36!, 8 56, 15 62, 9 70, 52 86!, 50 93!, 0 97"));
        // The peaks run from the far one at -40 to the near ones at 6, so nearer ones overlap
        // those behind. They also hide the feet of the smoke, and the bowl painted next hides
        // theirs.
        foreach (var (x, y) in ((float, float)[])[(0, -40), (-18, -22), (18, -22), (0, -14), (-36, 0), (36, 0), (-14, 6), (14, 6)])
        {
            pen.Polished(Patina, Mirrored("0 -36!, 12 -20, 19 8!").Moved(x, y));
            pen.Fill(Oval(x, y - 14, 2.6f, 4.6f), Ink);
        }
        pen.Polished(Brass, Mirrored("0 10, 57 4!, 44 32, 0 46"));
        pen.Motifs("-48 12, 0 18, 48 12", 20, Brass, 0);
    }

    /// <summary>宫灯: a kneeling maid holds it, her sleeve its flue.</summary>
    public static void Lamp(Pen pen)
    {
        pen.Glow(-44, -14, 58, 58, Color.Rgb(0xFFE9A0).WithAlpha(0.8f));
        pen.Polished(Brass, "14 -38!, 46 -36, 60 0, 62 46, 84 74, 82 92!, -22 92!, -20 68, 6 48, 4 0");
        pen.Polished(Brass, "24 -34!, -8 -62, -38 -78, -52 -66, -72 -38!, -16 -38!, -24 -52!, 10 -10!");
        pen.Solid(Paper, Box(-66, -38, -22, 8));
        // At 0.22 the flame spans about -36 to 6 in height and fits the paper box, which runs from
        // -38 to 8 around the same x of -44.
        pen.Put(Nature.Flame, -44, -14, 0.22f);
        // Mirrored works only about x = 0, so the stand is written there and moved to the lamp's
        // axis afterwards.
        pen.Polished(Brass, Mirrored("31 6!, 28 16!, 6 20, 7 34, 18 44!").Moved(-44, 0));
        pen.Polished(Brass, "46 -16, 48 30, 24 66, -8 58, -40 52!, -40 42!, 14 28");
        pen.Solid(Bronze.Deep(0.4f), Oval(35, -63, 22, 23), Oval(58, -56, 10));
        pen.Solid(Brass.Pale(0.4f), "14 -66, 28 -72, 42 -62, 42 -46, 28 -36, 16 -44");
        pen.Line(2.4f, "17 -58, 24 -57", "29 -57, 37 -58", "23 -45, 29 -45");
        pen.Line(2.6f, Crease, "58 56, 30 76, -10 78", "40 -32, 26 -14, 14 -30");
    }

    /// <summary>A paper packet of powder, tied with string.</summary>
    public static void Packet(Pen pen)
    {
        using var tilt = pen.Placed(0, 6, 1, -12);
        pen.Polished(Paper.Deep(0.1f), "-72 -46!, 66 -52!, 78 58!, -64 66!");
        pen.Fill("-72 -46!, -40 -49!, -32 64!, -64 66!", Paper.Deep(0.3f));
        pen.Line(2.6f, Crease, "-40 -49, -32 64", "66 -52, 34 -34, 40 -50");
        pen.Rod(6, Red, "-4 -50, 4 62", "-68 8, 72 2");
        pen.BothSides(_ => pen.Rod(5, Red, "0 2, 22 -30, 44 -26, 34 -6, 0 2"));
        // Painted last to cover the knot: both strings and both loops meet near this point.
        pen.Bead(0, 3, 9, Red);
    }

    /// <summary>An open box with a pill in it.</summary>
    public static void Elixir(Pen pen)
    {
        pen.Solid(Crimson, Oval(20, -30, 62, 58));
        pen.Wire(3, Brass, Arc(20, -30, 48));
        pen.Solid(Crimson, Mirrored("80 26!, 74 64, 40 84, 0 88"));
        pen.Solid(Brass, Oval(0, 26, 80, 28));
        pen.Form(Oval(0, 26, 68, 20), Wine);
        pen.Motifs("-70 50, 0 62, 70 50", 20, Crimson, 0);
        pen.Glow(0, -2, 66, 66, Shine);
        // The pill reaches down to 38, short of the dark inside's lower edge at 46, so it seems to
        // rest in the box.
        pen.Polished(Straw.Pale(0.4f), Oval(0, 0, 38));
        pen.Line(3.4f, Ochre, "-26 14, 0 22, 20 6, 10 -12, -6 -4, 2 6");
        pen.Glint(-16, -18, 20);
    }
}
