/*
 * Paints six musical instruments as motifs: a method receives a pen, issues its strokes and fills
 * at once and hands nothing back. Later strokes cover earlier ones, so the order of statements is
 * the order of depth, from back to front. Symmetrical outlines come from Mirrored, which is given
 * the right half only, and paired parts from BothSides.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>乐器. Zither and flute stand upright from -130 to 130.</summary>
static class Instruments
{
    public static void Zither(Pen pen)
    {
        foreach (var x in Steps(18, 34, 2)) pen.Tassel(x + 8, -74, 0.7f, -16 - x / 2);
        var body = Mirrored("0 -110, 26 -106!, 28 -88!, 22 -78, 32 -62!, 28 42!, 20 54, 26 68!, 21 108!, 0 114");
        // Has to precede the body: the same outline, shifted by (7, 3), then shows only as an edge
        // at the right and below.
        pen.Solid(Wine, body.Moved(7, 3));
        pen.Polished(Timber.Mix(Red, 0.25f), body);
        foreach (var x in Steps(-14, 18, 7)) pen.Wire(1.3f, Paper, Segment(x, -92, x * 0.6f, 106));
        pen.Rod(5, Soot, "-21 -93, 22 -93", "-12 105, 13 105");
        pen.Studs("-24 -56, -16 88", 9, 2.2f, Paper);
    }

    public static void Flute(Pen pen)
    {
        pen.Rod(19, Straw, "0 -116, 0 116");
        foreach (var y in (float[])[-110, -100, -48, 78, 104, 112]) pen.Wire(4, Crimson, Segment(-10, y, 10, y));
        // Six holes lie 17.6 apart, from -28 to 60; the appended one at -76 stands alone above the
        // band at -48.
        foreach (var y in Steps(-28, 60, 6).Append(-76)) pen.Fill(Oval(-1, y, 4.4f, 5.2f), Ink);
        pen.Rod(2.4f, Red, "8 -48, 26 -28, 40 -14");
        pen.Tassel(46, -8, 1, -45);
        pen.Polished(Jade, Oval(30, -24, 10));
    }

    /// <summary>箜篌.</summary>
    public static void Harp(Pen pen)
    {
        // The square root bends the row of upper ends: they climb from -6 to -41 in the first
        // quarter and only to -76 by the last string, while the lower ends stay at 58.
        foreach (var part in Steps(0, 1, 9))
            pen.Wire(1.8f, Paper, Segment(-46 + part * 56, -6 - MathF.Sqrt(part) * 70, -34 + part * 104, 58));
        pen.Rod(9, Leather, "-56 60, 82 58", "-50 50, -46 92");
        pen.Polished(Timber.Mix(Red, 0.3f), "-62 58!, -72 0, -54 -58, -8 -92, 36 -86!, 24 -72, -8 -68, -34 -42, -44 4, -40 58!");
        pen.Motifs("-46 44, -48 0, -36 -46, -6 -72", -20, Timber, 0);
        pen.Tassel(78, 60, 0.75f);
        pen.Bead(34, -82, 8, Brass);
    }

    public static void Ocarina(Pen pen)
    {
        pen.Polished(Earth, Mirrored("12 -86!, 40 -50, 66 20, 56 68, 30 86!"));
        pen.Form(Oval(0, -85, 12, 5), Soot);
        pen.Motifs("-56 52, 0 62, 56 52", 17, Earth, 2);
        pen.Line(3, Crease, "-34 -56, 0 -48, 34 -56", "-30 -63, 0 -56, 30 -63");
        pen.BothSides(_ => pen.Studs("17 -22, 30 4, 24 34", 3, 7.5f, Soot));
    }

    public static void Drum(Pen pen)
    {
        // The legs cross, from 56 to -26 and from -56 to 26, and the drum painted later hides
        // their upper ends.
        pen.BothSides(_ => pen.Rod(10, Leather, "56 90, -26 30"));
        pen.Rod(8, Leather, "-58 90, 58 90");
        pen.Solid(Red, Mirrored("0 -62, 66 -44!, 80 0, 68 44!, 0 64"));
        pen.Solid(Paper.Deep(0.08f), Oval(0, -44, 66, 26));
        pen.Line(5, Crimson, "-30 -42, -4 -56, 28 -48, 12 -34, -10 -40, 4 -46");
        pen.Studs("-66 -24, -36 -10, 0 -6, 36 -10, 66 -24", 9, 4, Brass);
        pen.Studs("-62 36, 0 53, 62 36", 9, 4, Brass);
        pen.Rod(4, Brass, Arc(0, 24, 13));
        pen.BothSides(_ =>
        {
            pen.Rod(5, Timber, "88 -92, 34 -72");
            pen.Solid(Red, Oval(30, -71, 10));
        });
    }

    public static void Bell(Pen pen)
    {
        pen.Rod(11, Crimson, "-82 -84, 82 -84");
        pen.BothSides(_ => pen.Polished(Brass, "70 -94!, 92 -98!, 92 -72!, 70 -75!"));
        pen.Polished(Patina, Mirrored("8 -80!, 11 -40!"));
        pen.Polished(Patina, Mirrored("0 -50, 42 -44!, 56 20, 64 94!, 34 74, 0 68"));
        pen.BothSides(_ =>
        {
            // Rows at -26, -2 and 22 reach out to about 36.7, 40.7 and 44.7, as y / 6 lets them
            // widen with the bell.
            foreach (var y in Steps(-26, 22, 3)) pen.Studs(Segment(20, y, 41 + y / 6, y), 3, 4.6f, Brass);
            pen.Wire(2, Crease, "11 -46!, 12 36!, 56 36!");
            pen.Line(4, Brass, "2 58, 16 46, 32 50, 28 60, 20 56");
        });
    }
}
