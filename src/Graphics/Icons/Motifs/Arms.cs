/*
 * Paints weapons, armour and a war flag on a pen whose origin lies in the middle of the picture,
 * with negative y towards the top. Plain methods draw as soon as they get the pen; those that
 * return a Motif capture a colour, a length or another motif and draw nothing until that delegate
 * is run. Shaft, Tufted and Grip supply the handles, and Put sets one finished motif inside
 * another, shifted, scaled or turned. Nothing is remembered between calls, but their order is the
 * stacking order: joints are hidden by whatever is painted after them.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>兵器. The long ones stand upright from -130 to 130, their edge to the right.</summary>
static partial class Arms
{
    /// <summary>
    /// Works from the back forwards: cord and tassel, blade, grip, then the guard. The blade ends
    /// at y 54 and the grip starts at 64, so the guard, from 40 to 72, has to come after both to
    /// close the gap.
    /// </summary>
    public static void Sword(Pen pen)
    {
        pen.Rod(2.5f, Red, "0 118, 20 110, 27 94");
        pen.Tassel(27, 92, 0.85f, -165);
        pen.Polished(Steel, Mirrored("0 -134!, 11 -110, 13 -30, 15 54!"));
        // Covers the right half of the blade alone, closed along x 0, so that a symmetrical blade
        // looks like two planes meeting at a ridge.
        pen.Fill("0 -132!, 11 -110, 13 -30, 15 54!, 0 54!", Iron.WithAlpha(0.4f));
        pen.Line(2.4f, Shine, "-1 -126, -1 50");
        Grip(pen, 64, 112);
        pen.Polished(Brass, Mirrored("0 40!, 12 49, 30 46!, 28 62, 10 67, 0 72!"));
        pen.BothSides(_ => pen.Line(2, Crease, "7 60, 16 55, 23 56, 19 60"));
        pen.Bead(0, 56, 5, Jade);
        pen.Polished(Brass, Mirrored("8 110!, 18 122!, 0 128"));
        pen.Glint(-6, -84, 15);
    }

    /// <summary>环首刀.</summary>
    public static void Sabre(Pen pen)
    {
        pen.Solid(Red, "4 118!, 20 102, 22 80, 40 58!, 37 80, 45 80!, 32 106");
        pen.Polished(Steel, "-16 -134!, 8 -112, 17 -70, 14 0, 12 54!, -11 54!, -10 -50");
        // Follows the back of the blade but stops short of its edge, at 4 instead of 17 near the
        // widest point; the strip left uncovered reads as the ground edge.
        pen.Fill("-15 -130!, -1 -100, 4 -60, 2 54!, -11 54!, -10 -50", Iron.WithAlpha(0.55f));
        pen.Line(2.2f, Shine, "-6 -118, 9 -76, 7 40");
        Grip(pen, 58, 102);
        pen.Polished(Brass, Box(-12, 38, 13, 54), Oval(0, 56, 21, 6));
        // The ring's top is at 116 - 14 = 102, just where the grip ends, so the two must be moved
        // together.
        pen.Rod(6, Brass, Arc(0, 116, 14));
        pen.Glint(8, -78, 15);
    }

    public static void Glaive(Pen pen)
    {
        Shaft(pen, 0);
        pen.Tassel(-18, -52, 0.7f, 10);
        pen.Polished(Steel, "-22 -134!, 14 -112, 32 -72, 28 -30, 12 0!, -8 0!, -8 -42!, -28 -62!, -6 -64!, -6 -100");
        pen.Fill("-20 -131!, 6 -102, 16 -66, 6 0!, -8 0!, -8 -42!, -26 -61!, -6 -64!, -6 -100", Iron.WithAlpha(0.5f));
        pen.Line(3, Brass, "2 -14, 10 -32, 0 -48, 9 -66, 3 -84");
        pen.Polished(Brass, "-14 -14!, 0 -4!, 20 -18!, 18 4, 8 22!, -8 22!, -15 6");
        pen.Bead(5, 5, 3.5f, Red);
        pen.Glint(22, -80, 14);
    }

    public static void Spear(Pen pen)
    {
        Tufted(pen);
        pen.Polished(Steel, Mirrored("0 -136!, 10 -102, 20 -74!, 10 -62, 6 -48!"));
        pen.Fill("0 -134!, 10 -102, 20 -74!, 10 -62, 6 -48!, 0 -48!", Iron.WithAlpha(0.5f));
        // Spans y -52 to -36 and so bridges the blade's foot at -48 and the shaft's top at -40.
        pen.Polished(Brass, Oval(0, -44, 12, 8));
        pen.Glint(-6, -92, 13);
    }

    public static void Halberd(Pen pen)
    {
        Shaft(pen, -80);
        pen.Tassel(-6, -24, 0.95f, 16);
        // These bars carry the crescent on the right; the upper one also runs left to hold the
        // small blade. They are painted first so that the blades and the brass socket cover their
        // ends.
        pen.Rod(6, Brass, "-16 -76, 28 -76", "0 -50, 28 -50");
        pen.Polished(Steel, "46 -104!, 39 -84, 38 -62, 42 -40, 54 -18!, 30 -36, 21 -62, 30 -90");
        pen.Polished(Steel, "-8 -84!, -24 -82, -42 -62!, -22 -68, -8 -66!");
        pen.Polished(Steel, Mirrored("0 -136!, 14 -96!, 6 -82!"));
        pen.Line(2, Crease, "0 -130, 0 -84");
        pen.Polished(Brass, Box(-8, -84, 8, -30));
        pen.Studs("0 -76, 0 -38", 3, 3, Red);
    }

    public static void Axe(Pen pen)
    {
        Shaft(pen, -100);
        pen.Polished(Steel, Mirrored("0 -132!, 9 -108!, 4 -94!"));
        pen.Polished(Steel, "-8 -82!, -38 -68!, -8 -52!");
        pen.Polished(Iron.Pale(0.2f), "4 -84!, 26 -88, 42 -108!, 64 -78, 66 -40, 46 -4!, 32 -38, 4 -48!");
        // Here the cutting edge is laid on in a paler steel, set a unit or two inside the outline,
        // instead of darkening the body as on the swords.
        pen.Fill("42 -106!, 63 -78, 65 -40, 46 -6!, 52 -42, 52 -76", Steel.Pale(0.6f));
        pen.Wire(3, Brass, "16 -56, 34 -54, 40 -68, 30 -76, 22 -68, 30 -64");
        pen.Polished(Brass, Box(-10, -92, 10, -40));
        pen.Studs("0 -82, 0 -50", 3, 3, Red);
    }

    public static void Mace(Pen pen)
    {
        Shaft(pen, -40);
        pen.Tassel(8, -24, 0.8f, -30);
        // Moves the origin to the centre of the head, since Around turns its shapes about the
        // origin. The collar after the block is in the picture's own coordinates again.
        using (pen.Placed(0, -72))
        {
            // The spikes start 34 from the centre, under the ball of radius 40 that is painted
            // next, and stick out of it by 17.
            pen.Around(8, _ => pen.Polished(Steel, "-9 -34!, 0 -57!, 9 -34!"));
            pen.Polished(Iron.Pale(0.3f), Oval(0, 0, 40));
            pen.BothSides(_ => pen.Line(3, Crease, "3 -39, 15 0, 3 39", "12 -37, 31 0, 12 37"));
            pen.Studs("-23 0, 23 0", 3, 6, Brass);
        }
        pen.Polished(Brass, Mirrored("16 -36!, 8 -18!"));
    }

    public static void Bow(Pen pen)
    {
        pen.Rod(1.2f, Silk, "-30 -108, -30 108");
        // The lower half repeats the upper with y negated and is written out in full, because
        // Mirrored reflects left to right, not top to bottom. Change both halves alike.
        pen.Solid(Timber, "-24 -124!, -22 -104, 8 -78, 32 -44, 27 0, 32 44, 8 78, -22 104, -24 124!, -34 106, -4 70, " +
            "17 40, 13 0, 17 -40, -4 -70, -34 -106");
        pen.Rod(13, Red, "21 -13, 21 13");
        pen.Rod(4, Brass, "8 -56, 22 -62", "8 56, 22 62", "-22 -90, -14 -97", "-22 90, -14 97");
    }

    public static void Arrow(Pen pen)
    {
        pen.BothSides(_ => pen.Solid(Paper, "1 62!, 16 82, 17 122!, 1 108!"));
        pen.BothSides(_ => pen.Fill("1 84!, 17 100!, 17 110!, 1 94!", Red));
        // Comes after the feathers to cover the narrow gap between their inner edges at x 1 and
        // -1.
        pen.Rod(5, Timber, "0 -96, 0 120");
        pen.Polished(Steel, Mirrored("0 -132!, 16 -86!, 0 -95!"));
    }

    /// <summary>A long weapon with so much more shaft below it, for a soldier's hands.</summary>
    public static Motif Lengthened(Motif weapon, float more) => pen =>
    {
        // Lifts the whole weapon, its own shaft and foot included, by the extra length.
        pen.Put(weapon, 0, -more);
        // The lifted weapon's brass foot begins at 106 - more, so a shaft from 100 - more overlaps
        // it by six units and leaves no gap. With 60 more, the old foot begins at 46 and the new
        // shaft at 40, running down to the usual foot.
        Shaft(pen, 100 - more);
    };

    /// <summary>A bow with an arrow on it, in the usual square.</summary>
    public static void Archery(Pen pen)
    {
        // In their own pictures the bow bulges to the right and the arrow points up, a quarter
        // turn apart, so turns of -45 and 45 make both face the same corner.
        pen.Put(Bow, 8, -8, 0.96f, -45);
        pen.Put(Arrow, 0, 0, 0.86f, 45);
    }

    public static void Crossbow(Pen pen)
    {
        pen.Rod(1.5f, Silk, "-84 -28!, 0 24!, 84 -28!");
        pen.Solid(Timber, Mirrored("10 -80!, 10 40, 15 96!"));
        pen.Solid(Crimson, Mirrored("0 -68, 48 -58, 90 -32!, 86 -24!, 46 -45, 0 -53"));
        pen.Polished(Brass, Box(-12, 20, 12, 44));
        // At this scale the arrow's tail lands at 122 * 0.52 - 40, about 23, where the drawn
        // string has its lowest point at 24.
        pen.Put(Arrow, 0, -40, 0.52f);
    }

    public static Motif Shield(Color face) => pen =>
    {
        var outline = Mirrored("0 -96!, 20 -78, 48 -70!, 44 -30, 54 0, 48 36, 56 84!, 0 94");
        pen.Polished(Brass, outline);
        // The same outline, squeezed about the centre, leaves the brass below showing as a rim: a
        // half width of 56 shrinks to 47.
        using (pen.At(0, 0, 0, 0.84f, 0.9f)) pen.Solid(face, outline);
        pen.BothSides(_ => pen.Line(5, Brass, "4 -70, 26 -56, 24 -40, 12 -42, 16 -52", "4 72, 32 66, 30 46, 16 46, 20 58"));
        pen.Put(_ => pen.Beast(Brass), 0, 2, 0.66f);
    };

    public static void Cuirass(Pen pen)
    {
        pen.Plates("-50 30, 0 38, 50 30", "-66 84, 0 96, 66 84", 3, 8, Steel);
        pen.BothSides(_ => pen.Plates("40 -76, 66 -70, 84 -50", "52 -14, 76 -12, 96 -18", 3, 3, Steel, scales: true));
        pen.Solid(Crimson, Mirrored("0 -84, 28 -90!, 36 -70!, 0 -40"));
        // The upper and lower lines of this plate field return as the red trim and the leather
        // belt below, which hide its raw edges; alter the points in step.
        pen.Plates("-52 -72, -26 -70, 0 -52, 26 -70, 52 -72", "-46 28, 0 34, 46 28", 6, 7, Steel, scales: true);
        pen.Rod(7, Red, "-52 -72, -26 -70, 0 -52, 26 -70, 52 -72", "-66 84, 0 95, 66 84");
        pen.BothSides(_ => pen.Polished(Brass, Oval(25, -24, 17)));
        pen.Rod(13, Leather, "-46 28, 0 34, 46 28");
        pen.Put(_ => pen.Beast(Brass), 0, 34, 0.42f);
    }

    public static void Helmet(Pen pen)
    {
        pen.Solid(Red, "-4 -62!, -4 -88, 22 -98, 54 -84, 76 -48!, 54 -60!, 52 -42!, 32 -68, 8 -72");
        pen.Solid(Soot, Box(-44, 0, 44, 66));
        pen.BothSides(_ => pen.Plates("32 8, 60 4", "28 88, 58 86, 84 66", 4, 3, Steel));
        pen.Polished(Steel, Mirrored("0 -58, 42 -40, 60 10!"));
        pen.BothSides(_ => pen.Line(2.4f, Crease, "4 -56, 18 -30, 22 4", "12 -54, 38 -28, 44 4"));
        pen.Polished(Brass, Mirrored("0 -26!, 18 -6, 63 -2!, 63 14!, 20 12, 0 28!"));
        pen.Polished(Brass, Mirrored("5 -76!, 6 -62, 16 -54!"));
        pen.Bead(0, 2, 8, Red);
    }

    /// <summary>A war flag with a flame-toothed edge, its pole at the left.</summary>
    public static Motif Banner(Color cloth, Motif? device = null) => pen =>
    {
        pen.Solid(Brass, "-56 -78!, 0 -84, 60 -74!, 92 -80!, 76 -58!, 96 -48!, 76 -34!, 94 -18!, 72 -10!, 86 12!, " +
            "62 12!, 66 36!, 40 22!, 30 40!, 14 20!, -2 36!, -14 20!, -34 38!, -56 20!");
        pen.Solid(cloth, "-56 -72!, 0 -77, 68 -66!, 66 -24, 56 12!, 0 10, -56 16!");
        pen.Soft(12, cloth.Deep(0.7f).WithAlpha(0.4f), "-20 -76, -24 -30, -32 16", "44 -70, 42 -30, 32 12");
        // Without a device the flag gets a brass cloud, set slightly larger and lower than a
        // device would be.
        if (device != null) pen.Put(device, 4, -31, 0.4f);
        else pen.Put(Nature.Cloud(Brass), 4, -28, 0.5f);
        // Cloth and flame edge both end at x -56, so the pole, 7 wide around -58, has to be
        // painted after them to cover the seam.
        pen.Rod(7, Leather, "-58 -78, -58 96");
        pen.Polished(Brass, "-58 -103!, -49 -84!, -58 -74!, -67 -84!");
        pen.Tassel(-68, -72, 0.7f, 14);
    };

    /// <summary>
    /// The top is the one thing that varies; the paper winding and the brass foot keep fixed
    /// heights, so that different weapons stand equally tall from the ground. Callers cover the
    /// bare upper end with a head or collar.
    /// </summary>
    static void Shaft(Pen pen, float top)
    {
        pen.Rod(10, Timber.Mix(Red, 0.35f), Segment(0, top, 0, 112));
        foreach (var y in Steps(48, 80, 6)) pen.Wire(2.6f, Paper, Segment(-5, y, 5, y + 3));
        pen.Polished(Brass, Mirrored("7 106!, 8 118!, 0 134!"));
    }

    /// <summary>The shaft of a spear with its red tuft.</summary>
    static void Tufted(Pen pen)
    {
        Shaft(pen, -40);
        pen.Solid(Red, "-7 -40!, 7 -40!, 24 -22, 30 10!, 17 0!, 13 20!, 3 4!, -6 18!, -12 0!, -24 8!, -21 -20");
        pen.Line(2, Crease, "-4 -32, -12 -16, -12 0", "2 -32, 3 4", "6 -32, 16 -16, 17 0");
    }

    static void Grip(Pen pen, float top, float bottom)
    {
        pen.Rod(13, Leather, Segment(0, top, 0, bottom));
        // Two slanting strokes make one cross, 6 high. The last starts 8 above the bottom, so it
        // ends 2 short of it: for a grip from 58 to 102 the crosses start from 64 to 94.
        foreach (var y in Steps(top + 6, bottom - 8, 5)) pen.Wire(2, Straw, Segment(-6, y, 6, y + 6), Segment(6, y, -6, y + 6));
    }
}
