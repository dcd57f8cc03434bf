/*
 * Paints the head in layers, from the back hair through face and features to whatever covers it.
 * Paint does the common part and passes the hat to Cover, which hands both kinds of helmet on to
 * Helmet. Up is negative y, and later shapes hide earlier ones, so the order of calls is part of
 * the drawing.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The head of a small figure, around the origin and turned to the right.</summary>
static class Heads
{
    public static void Paint(Pen pen, Outfit outfit)
    {
        pen.Solid(BlackHair.Pale(0.08f), Oval(-2, -4, 16, 17));
        pen.Form("-5 -8!, 4 -13, 14 -10!, 15 -2, 18 5!, 15 7!, 13 15, 5 18, -5 12, -9 4, -8 -1, -4 1!", Complexion, 1.5f);
        pen.Glow(5, 7, 5, 4, Rouge.WithAlpha(0.35f));
        pen.Line(2, "3 -5, 7 -5.5, 12 -3.5");
        pen.Fill(Oval(8.5f, -0.5f, 2.2f, 1.5f), Ink);
        pen.Line(1.3f, Crimson, "9 11, 14 10.5");
        // A helmet takes the colour of the armour, and is iron for a figure that wears none.
        Cover(pen, outfit.Hat, outfit.Armour ?? Iron, outfit.Cloth);
    }

    static void Cover(Pen pen, Hat hat, Color metal, Color cloth)
    {
        // There is no default case: a new Hat value without a case here would leave the hair bare
        // and raise no error.
        switch (hat)
        {
            case Hat.Topknot:
                pen.Rod(2, Red, "-8 -22, -20 -18, -26 -8, -34 -4");
                pen.Solid(Soot, Oval(-3, -26, 7, 8));
                pen.Rod(1.6f, Jade, "-14 -24, 9 -27");
                pen.Polished(Brass, "-8 -20!, -6 -31, 3 -33!, 5 -20!");
                break;
            case Hat.Chignon:
                pen.Solid(Soot, Oval(-4, -25, 11, 8), Oval(-17, 4, 7, 11));
                pen.Rod(1.6f, Brass, "-22 -27, 8 -21", "-22 -27, -23 -15");
                pen.Studs("2 -18, 9 -16", 2, 3.6f, Peach);
                break;
            case Hat.Scarf:
                pen.Solid(cloth, "-14 -8!, -30 -2!, -24 2!, -28 12!, -14 0!");
                pen.Solid(cloth, "-13 -17!, -15 -29, -6 -33, 0 -27, 0 -19!");
                pen.Rod(4.6f, cloth, "-16 -5, 0 -12, 13 -13");
                break;
            // Both values share one drawing, and the comparison adds the plume.
            case Hat.Helmet or Hat.Plumed: Helmet(pen, metal, hat == Hat.Plumed); break;
            case Hat.Fur:
                pen.Solid(Timber, "-15 -12!, -9 -26, 1 -31, 10 -25, 14 -12!");
                pen.Bead(1, -32, 3, Brass);
                pen.Solid(Earth, "-19 -12!, 0 -19, 17 -17!, 17 -8!, -4 -7!, -8 8, -16 22!, -21 6");
                pen.Line(1.2f, Leather, "-12 -13, -14 -5", "-4 -16, -5 -9", "4 -17, 4 -10", "11 -16, 11 -10", "-14 0, -15 14");
                break;
            case Hat.Rattan:
                pen.Solid(Rattan, Mirrored("0 -36!, 13 -21, 29 -9!, 0 -8"));
                pen.Line(1.4f, Crease, "-9 -25, 9 -25", "-15 -19, 15 -19", "-22 -13, 22 -13");
                pen.Bead(0, -36, 3.4f, Red);
                break;
            case Hat.Feathers:
                // Feathers fan out from one root at (0, -12). Even indexes, from 0, are Patina and
                // odd ones Paper. The band follows the loop because it has to cover the roots.
                foreach (var (i, degrees) in Steps(-50, 10, 4).Index())
                    pen.Put(_ => pen.Solid(i % 2 == 0 ? Patina : Paper, Mirrored("0 -34!, 5 -20, 1 0!")), 0, -12, 1, degrees);
                pen.Rod(4, Red, "-16 -7, 0 -13, 14 -12");
                break;
        }
    }

    static void Helmet(Pen pen, Color metal, bool isPlumed)
    {
        // Plume and red crest start below the crown at -27, so they must come before the bowl,
        // which hides their feet.
        if (isPlumed) pen.Solid(Paper, "0 -26!, 2 -42, -10 -54!, -8 -40");
        pen.Solid(Red, "1 -24!, -2 -35, -15 -34, -26 -18!, -15 -23!, -8 -26");
        pen.Plates("-18 -8, -3 -8", "-23 15, -4 14", 3, 3, metal);
        pen.Polished(metal, "-18 -6!, -14 -21, 0 -27, 13 -21, 17 -9!");
        pen.Rod(2.6f, Brass, "-18 -6, 0 -9, 18 -9");
        pen.Bead(0, -27, 3, Brass);
    }
}
