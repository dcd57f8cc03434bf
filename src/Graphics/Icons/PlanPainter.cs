/*
 * Fills the table of upbringing pictures when constructed: each name is tied to a motif, borrowed
 * from other painters, combined with Pair or Put, or drawn here.
 */
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The five ways to raise a child.</summary>
sealed class PlanPainter : IconPainter
{
    public PlanPainter() => Add(PictureFolder.Upbringings, new()
    {
        ["自由"] = Kite,
        ["钻研"] = AbilityPainter.Emblems["经史"],
        ["名师"] = Pair(AbilityPainter.Emblems["经史"], AbilityPainter.Emblems["谋略"]),
        ["游历"] = Put(new Horse(Coat.Dun, Gait.Gallop[1]) { Trappings = Blue }.Paint, 4, 80, 0.86f),
        ["拜访"] = Pair(Books.Letter, Vessels.Goblet),
    });

    static void Kite(Pen pen)
    {
        pen.Line(2.4f, Soot, "20 -30, 34 30, 60 70, 88 88");
        pen.Wire(6, Blue, "-16 34, -44 46, -48 72, -82 84", "-16 34, -10 58, -26 74, -20 90");
        // Comes after the string and tails, so the kite covers the points where they are fastened.
        pen.Solid(Red, "42 -90!, 78 -14!, -16 34!, -42 -62!");
        pen.Wire(3, Brass, "42 -90, -16 34", "-42 -62, 20 -44, 78 -14");
    }
}
