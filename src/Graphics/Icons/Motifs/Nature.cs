/*
 * Draws plants, weather and land, either directly with a pen or through factories that return a
 * Motif. The factories Fire, Cloud and Ear capture a phase or colour and draw nothing until the
 * result is given a pen, which lets other motifs reuse them: Sheaf turns three ears around one
 * point and Sky lays a cloud across its disc. Parts are painted from back to front. A placement or
 * warp taken with using holds until its scope ends, so drawing that depends on it must stay
 * inside.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>Plants, weather and land.</summary>
static class Nature
{
    public static void Flame(Pen pen) => Fire(0)(pen);

    /// <summary>The tongues lean another way for each phase from 0 to 1.</summary>
    public static Motif Fire(float phase) => pen =>
    {
        Contour tongues = "0 90, -50 72, -68 26, -54 -28!, -38 2!, -32 -44, 6 -98!, 8 -56, 28 -22!, 48 -56!, 54 -14, 68 30, 50 74";
        // The sway is zero at the foot, where 90 - y is 0, and can reach 188 / 16, about 11.8, at
        // the tip at y = -98. A phase of 1 adds a full turn to the sine, so it matches phase 0 and
        // the flicker can loop.
        using var flicker = pen.Warped(point => point + new Vector2(MathF.Sin(point.Y / 30 + phase * MathF.Tau) * (90 - point.Y) / 16, 0));
        pen.Fill(tongues, new(0, -90), new(0, 90), Red, Color.Rgb(0xEE7A26));
        pen.Line(4, Crimson.Deep(0.3f), "0 90, -50 72, -68 26, -54 -28", "-38 2, -32 -44, 6 -98", "48 -56, 54 -14, 68 30, 50 74, 0 90");
        using (pen.At(0, 28, 0, -0.66f)) pen.Fill(tongues, Color.Rgb(0xFAB637));
        using (pen.At(0, 54, 0, 0.34f)) pen.Fill(tongues, Color.Rgb(0xFFF3B8));
    };

    public static Motif Cloud(Color color) => pen =>
    {
        pen.Solid(color, "-96 34!, -62 20!, -68 -6, -44 -22!, -30 -52, 6 -56, 26 -34!, 56 -36, 70 -10!, 90 8, 78 36, 30 42, -30 34");
        pen.Line(4, Crease, "-44 -22, -24 -14, -24 6, -42 6, -38 -4", "26 -34, 22 -14, 2 -12, 0 -28, 10 -28", "70 -10, 48 0, 48 20, 64 18");
    };

    public static void Waves(Pen pen)
    {
        Contour crest = "-36 20!, -24 2, -6 -16, 14 -20, 26 -8!, 14 -8, 12 4, 24 12, 38 20!";
        // The back row at -8 comes first, so the front row at 4 overlaps it; the sign of y also
        // picks the colour.
        foreach (var (x, y) in ((float, float)[])[(28, -8), (-30, -8), (58, 4), (0, 4), (-58, 4)])
        {
            pen.Solid(y < 0 ? Blue.Pale(0.15f) : Water, crest.Moved(x, y));
            using (pen.Placed(x, y)) pen.Line(3.6f, Paper, "-26 10, -6 -12, 14 -16, 22 -10", "-16 16, -2 -2, 8 -6", "-4 18, 4 8");
        }
    }

    public static void Peaks(Pen pen)
    {
        // The big peak goes first and the small ones stand in front: its foot lies at 76 - 8 = 68,
        // theirs at about 76.
        foreach (var (x, y, scale) in ((float, float, float)[])[(-4, -8, 1), (-52, 26, 0.66f), (48, 20, 0.74f)])
        {
            using var place = pen.Placed(x, y, scale);
            Contour peak = "-66 76!, -46 20, -32 4, -22 -54, 0 -86, 20 -56, 26 -16, 44 4, 66 76!";
            pen.Solid(Patina, peak);
            // The middle colour is nearly transparent, so the Patina laid beneath shows through
            // there.
            pen.Fill(peak, new(0, -86), new(0, 76), Blue, Patina.WithAlpha(0.2f), Earth);
            pen.Line(3.4f, Crease, "0 -80, -4 -36, -18 6, -22 50", "26 -16, 14 16, 20 56");
        }
    }

    /// <summary>One ear of grain with its stalk; its foot is at (0, 90).</summary>
    public static Motif Ear(Color color) => pen =>
    {
        pen.Solid(Green, "0 70!, 18 24, 48 6!, 22 42");
        pen.Rod(3.4f, color, "0 92, 0 -60");
        foreach (var y in Steps(-58, 0, 5))
            pen.BothSides(_ =>
            {
                pen.Line(1.6f, Ochre, Segment(14, y - 16, 24, y - 40));
                pen.Solid(color, ((Contour)"0 6!, 3 -10, 17 -20!, 15 -3").Moved(0, y));
            });
        pen.Solid(color, Mirrored("0 -92!, 7 -74, 0 -60!"));
    };

    public static void Sheaf(Pen pen)
    {
        // Lifting the ear by 46 brings its point (0, 46) to the origin, so the turn happens about
        // that point and the ears cross there, under the red band. The upright ear comes last, in
        // front.
        foreach (var degrees in (float[])[-32, 32, 0]) pen.Put(Put(Ear(Straw), 0, -46), 0, 46, 1, degrees);
        pen.Rod(8, Red, "-9 50, 9 50");
    }

    /// <summary>灵芝 among leaves.</summary>
    public static void Herb(Pen pen)
    {
        foreach (var degrees in (float[])[-62, -36, 40, 68])
            pen.Put(_ =>
            {
                pen.Solid(Green.Pale(0.2f), Mirrored("0 -100!, 16 -62, 2 0!"));
                pen.Line(2, Crease, "0 -92, 0 0");
            }, 0, 84, 1, degrees);
        pen.Rod(12, Timber, "0 84, 14 40, 44 8", "0 84, -12 30, -10 -36");
        foreach (var (x, y, scale) in ((float, float, float)[])[(-14, -50, 1), (50, 2, 0.62f)])
        {
            using var place = pen.Placed(x, y, scale, x / 3);
            pen.Polished(Red.Mix(Straw, 0.35f), Mirrored("0 -40, 34 -34, 60 -12, 54 16, 24 22, 0 10!"));
            pen.Line(3.4f, Crease, "-44 8, -40 -14, 0 -27, 40 -14, 44 8", "-24 8, -20 -6, 0 -13, 20 -6, 24 8");
        }
    }

    public static void Tree(Pen pen)
    {
        pen.Solid(Timber, "-20 92!, -9 50, -12 0!, 12 0!, 9 50, 22 92!");
        foreach (var (x, y) in ((float, float)[])[(0, -54), (-42, -22), (42, -22), (0, -6)])
        {
            // Higher clumps are paler: y = -54 gives 0.18, y = -6 gives 0.02. A y above zero would
            // make the share negative.
            pen.Solid(Green.Pale(y / -300), Oval(x - 18, y + 6, 24), Oval(x + 18, y + 6, 24), Oval(x, y - 12, 25), Oval(x, y + 14, 22));
            pen.Studs(new([new(x - 18, y + 6), new(x, y - 6), new(x + 16, y + 10)]), 3, 4.4f, Wine);
        }
    }

    public static void PineSprig(Pen pen)
    {
        pen.Rod(7, Leather, "-80 60, -20 20, 50 0", "-20 20, -14 -34");
        foreach (var (x, y) in ((float, float)[])[(-14, -34), (48, 0), (-52, 24)])
        {
            // Angles grow clockwise from the right, so -190 to 10 fans over the top and 10 degrees
            // below the level on both sides. The array is kept because it is stroked twice, a wide
            // dark line under a thin green one.
            Contour[] needles = [.. Steps(-190, 10, 13).Select(Toward).Select(way => Segment(x, y, x + way.X * 48, y + way.Y * 44))];
            pen.Line(8, Malachite.Deep(0.4f), needles);
            pen.Line(4, Green, needles);
        }
    }

    public static void Sky(Pen pen)
    {
        pen.Solid(Azurite, Oval(0, -4, 88));
        pen.Solid(Straw.Pale(0.4f), "10 -74!, 50 -66, 68 -32, 52 0, 22 4!, 42 -18, 40 -50");
        Contour dipper = "-70 -18!, -50 -34!, -30 -28!, -14 -14!, -20 12!, 6 22!, 14 -4!, -14 -14!";
        pen.Wire(2, Paper, dipper);
        foreach (var star in dipper.Spaced(8)) pen.Glint(star.X, star.Y, 11);
        pen.Put(Cloud(Paper), 22, 62, 0.74f);
    }
}
