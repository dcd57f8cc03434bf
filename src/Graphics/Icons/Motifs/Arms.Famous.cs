/*
 * Paints four particular weapons as further methods of the same static class that holds the common
 * ones. Each takes the pen and draws at once, leaning on Shaft, Tufted or Grip from the class's
 * other part for its handle. Calls run from the back of the picture to the front, so reordering
 * them changes what hides what.
 */
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

// The weapons that have a shape of their own.
static partial class Arms
{
    /// <summary>吴钩: a sword as curved as the new moon.</summary>
    public static void Crescent(Pen pen)
    {
        pen.Solid(Red, "4 118!, 20 102, 22 80, 40 58!, 37 80, 45 80!, 32 106");
        pen.Polished(Steel, "-12 54!, 12 54!, 31 16, 36 -34, 18 -86, -34 -130!, -8 -84, 6 -36, 4 10");
        // Keeps the last three points of the blade's outline and pulls the outer curve in, from 36
        // to 20 at its widest, so a bright strip of steel is left along the edge.
        pen.Fill("-12 54!, 2 54!, 17 12, 20 -36, 6 -84, -30 -126!, -8 -84, 6 -36, 4 10", Iron.WithAlpha(0.55f));
        pen.Line(2.2f, Shine, "26 10, 30 -34, 16 -78");
        Grip(pen, 58, 104);
        pen.Polished(Brass, Oval(0, 56, 22, 7));
        pen.Polished(Brass, Mirrored("8 102!, 15 114!, 0 122"));
        pen.Glint(26, -50, 15);
    }

    /// <summary>三尖两刃刀.</summary>
    public static void Trident(Pen pen)
    {
        Shaft(pen, -20);
        pen.Tassel(-12, -12, 0.8f, 14);
        pen.Polished(Steel, Mirrored("0 -140!, 12 -112, 8 -84!, 22 -86, 34 -102!, 36 -72, 25 -48, 9 -24!"));
        pen.Fill("0 -138!, 12 -112, 8 -84!, 22 -86, 33 -99!, 34 -72, 23 -48, 9 -24!, 0 -24!", Iron.WithAlpha(0.5f));
        pen.Line(2.4f, Crease, "0 -130, 0 -36");
        pen.Polished(Brass, "-15 -32!, 0 -24!, 15 -32!, 13 -10, 8 4!, -8 4!, -13 -10");
        pen.Bead(0, -12, 4, Red);
        pen.Glint(-14, -70, 13);
    }

    /// <summary>蛇矛.</summary>
    public static void SerpentSpear(Pen pen)
    {
        Tufted(pen);
        pen.Polished(Steel, "-4 -142!, 12 -126, 4 -112, 21 -94, 5 -76, 19 -60, 9 -46!, " +
            "-9 -46!, -2 -60, -19 -76, -4 -94, -17 -112, -3 -126");
        // Runs midway between the wavy sides: at y -94 they stand at 21 and -4, and the line
        // passes 8.
        pen.Line(2.4f, Crease, "-1 -134, 4 -126, -6 -112, 8 -94, -7 -76, 8 -60, 0 -50");
        pen.Polished(Brass, Oval(0, -44, 12, 8));
        pen.Glint(14, -92, 12);
    }

    /// <summary>禹王槊: a fist that holds a writing brush.</summary>
    public static void IronFist(Pen pen)
    {
        Shaft(pen, -20);
        // Lowers what follows by 24 until the method returns; the shaft above stays outside this
        // shift.
        using var head = pen.Placed(0, 24);
        pen.Rod(9, Timber, "-48 -84, 54 -84");
        pen.Polished(Steel, "-74 -84!, -58 -94, -44 -91!, -44 -77!, -58 -74");
        pen.Polished(Iron.Pale(0.2f), Mirrored("32 -74!, 34 -56, 18 -38!"));
        // The outer fingers hang lower: at x 27 the drop is 4.5, at x 9 it is 1.5.
        foreach (var x in Steps(-27, 27, 4))
            pen.Polished(Iron.Pale(0.35f), Mirrored("0 -114, 9 -108, 9 -70, 0 -62").Moved(x, Math.Abs(x) / 6));
        pen.Polished(Iron.Pale(0.5f), "-32 -62, -8 -66, 18 -62, 16 -50, -10 -50, -32 -48");
        pen.Polished(Brass, Mirrored("18 -40!, 14 -20!"));
    }
}
