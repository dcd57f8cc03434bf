/*
 * Draws two pictures for family events: a swaddled newborn and a ring of rays. Newborn works from
 * back to front, calling SleepingHead, Fist and Bow between layers of cloth, all within one tilted
 * placement. Rays repeats a single wedge around the centre. They are registered separately because
 * the rays take the plain finish.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>A newborn in its swaddling, and the rays behind a happy day.</summary>
sealed class FamilyPainter : IconPainter
{
    const int RayCount = 20;

    public FamilyPainter()
    {
        Add(PictureFolder.Family, new() { ["襁褓"] = Newborn });
        Add(PictureFolder.Family, new() { ["光芒"] = Rays }, Finish.Plain);
    }

    static void Newborn(Pen pen)
    {
        // Stays in force to the end of the method, so the helpers draw in the same tilted space
        // and need no angle of their own for it.
        using var cradled = pen.Placed(0, 2, 0.95f, -14);
        pen.Solid(Gamboge, "0 -100!, 34 -84, 62 -46, 66 -6, 30 20, -30 20, -66 -6, -62 -46, -34 -84");
        pen.Solid(Paper, "0 -89!, 28 -76, 52 -44, 54 -8, 0 16, -54 -8, -52 -44, -28 -76");
        SleepingHead(pen);
        pen.Solid(Red, "-50 -2, -22 12, 4 20, 30 12, 54 -8, 68 22, 58 56, 40 80, 18 96, -16 96, -38 80, -58 58, -68 24, -60 -4");
        Fist(pen);
        Contour flap = "60 -14!, 36 8, 0 28, -40 40, -66 40!, -56 62, -38 82, -16 98, 18 98, 42 82, 60 56, 70 20";
        pen.Solid(Red, flap);
        // The clouds and the sash overrun the cloth: the sash spans x from -70 to 74, the flap
        // about -66 to 70. Clipping trims them, and the block must close before Bow so that the
        // knot isn't cut.
        using (pen.Inside(flap))
        {
            foreach (var (x, y) in ((float, float)[])[(50, 25), (14, 43), (-28, 82), (38, 74)]) pen.Put(Nature.Cloud(Brass), x, y, 0.12f);
            pen.Border("60 -14, 36 8, 0 28, -40 40, -66 40", -11, Gamboge, 0);
            pen.Solid(Gamboge, "-70 54, -20 64, 30 54, 74 34, 74 46, 32 66, -20 76, -70 66");
        }
        Bow(pen);
    }

    static void Bow(Pen pen)
    {
        // The origin (4, 65) lies midway across the sash, and the tilt roughly follows its slope.
        // Moving the sash means moving the knot.
        using var knot = pen.Placed(4, 65, degrees: -8);
        pen.Solid(Gamboge, "-2 2, -16 26!, -9 24, -4 30!, 4 4");
        pen.Solid(Gamboge, "0 4, 10 30!, 15 23, 22 25!, 6 2");
        pen.BothSides(_ => pen.Solid(Gamboge, "2 -2, 16 -14, 29 -10, 28 4, 16 9, 2 4"));
        pen.Bead(0, 1, 6, Gamboge);
    }

    static void SleepingHead(Pen pen)
    {
        var skin = Complexion.Pale(0.3f);
        // Ears go first so that the face covers their inner edges.
        pen.BothSides(_ => pen.Solid(skin, Oval(44, -34, 8, 10)));
        pen.Solid(skin, Mirrored("0 -78, 26 -72, 42 -50, 46 -28, 34 -6, 0 4"));
        pen.Fill(Mirrored("0 -79, 12 -77, 19 -70, 15 -62, 6 -59, 0 -52!"), BlackHair);
        pen.Line(1.2f, WhiteHair.WithAlpha(0.35f), "-2 -75, -9 -72, -13 -66", "1 -75, 0 -66, 0 -58", "4 -75, 10 -72, 13 -66");
        pen.Line(2, BlackHair, "8 -64, 13 -58, 20 -58", "-8 -64, -13 -58, -20 -58", "0 -76, 3 -84, 10 -86");
        // Coordinates are for the right half and are repeated on the left. The lid line dips in
        // the middle, from -34 to -28, which makes the eye look closed.
        pen.BothSides(_ =>
        {
            pen.Glow(28, -20, 16, 11, Rouge.WithAlpha(0.5f));
            pen.Line(3, SkinInk, "10 -34, 19 -28, 29 -33");
            pen.Line(1.8f, SkinInk.WithAlpha(0.5f), "12 -46, 19 -49, 27 -46");
        });
        pen.Line(1.8f, SkinInk.WithAlpha(0.7f), "-3 -23, 0 -21, 3 -23");
        pen.Line(2.6f, SkinInk, "-9 -13, 0 -8, 9 -13");
    }

    static void Fist(Pen pen)
    {
        pen.Solid(Complexion.Pale(0.3f), "-38 18, -37 10, -31 7, -27 10!, -23 6, -19 9!, -14 6, -9 11, -10 24, -20 32, -34 30");
        pen.Line(1.4f, SkinInk, "-27 10, -27 18", "-19 9, -18 18");
    }

    static void Rays(Pen pen)
    {
        for (var ray = 0; ray < RayCount; ray++)
        {
            // Released at the end of each pass, so turns don't add up: ray 3 stands at 3 * 360 /
            // 20 = 54 degrees. A wedge is about 9 degrees wide and the step is 18, so gaps and
            // rays are nearly equal. Changing RayCount alters that balance.
            using var turned = pen.Placed(0, 0, degrees: ray * 360f / RayCount);
            pen.Wash("0 0!, -8 -100!, 8 -100!", Brass.WithAlpha(0.13f), 0.6f);
        }
        // Comes after the loop to cover the point where the wedges meet.
        pen.Glow(0, 0, 60, 60, Brass.WithAlpha(0.55f));
    }
}
