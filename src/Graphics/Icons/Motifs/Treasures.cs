/*
 * Draws precious things and tokens of office, layer upon layer from back to front. Larger pieces
 * are built from smaller ones: Seal sets Tortoise on its top face in the same colour, Pearl shades
 * its ball with Orb, and Money scatters two turned copies of Coin. Rings of ornament come from
 * Around, which turns one motif about the current origin, so such a motif is written at the top of
 * its circle.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>宝物: jade, gold and tokens of office.</summary>
static class Treasures
{
    /// <summary>玉璧, with its pattern of grains.</summary>
    public static void Disc(Pen pen)
    {
        // Drawn before the placement below, so it keeps the icon's own coordinates; the disc,
        // whose lower edge comes to 66, then covers the tassel's top at 62.
        pen.Tassel(0, 62, 0.85f);
        using var place = pen.Placed(0, -10);
        pen.Polished(Jade.Pale(0.15f), Contour.Between(Arc(0, 0, 76, -90, 270), Arc(0, 0, 22, -90, 270)));
        pen.Wire(1.8f, Malachite, Arc(0, 0, 68), Arc(0, 0, 29));
        // Twelve grains at radius 40 and eighteen at 57 both come out about 20 apart, and both
        // rings stay between the wires at 29 and 68.
        pen.Around(12, _ => pen.Bead(0, 40, 3.8f, Jade.Pale(0.3f)));
        pen.Around(18, _ => pen.Bead(0, 57, 4, Jade.Pale(0.3f)));
        pen.Rod(5, Red, "0 -22, 0 -78", "0 -78, -14 -88, 0 -90, 14 -88, 0 -78");
        pen.Glint(-46, -44, 16);
    }

    /// <summary>龟钮印: a seal with a tortoise for its knob.</summary>
    public static Motif Seal(Color stuff) => pen =>
    {
        pen.Polished(stuff, "-72 8!, 38 8!, 38 82!, -72 82!");
        // Side and top share corners with the front, such as (38, 8), so a moved corner must
        // change in every face that touches it. The darker side and paler top give the block its
        // depth.
        pen.Solid(stuff.Deep(0.3f), "38 8!, 72 -20!, 72 52!, 38 82!");
        pen.Solid(stuff.Pale(0.25f), "-72 8!, -38 -20!, 72 -20!, 38 8!");
        pen.Wire(3.4f, stuff.Deep(0.55f), "-60 22!, -22 22!, -22 66!, -60 66!, -60 34!, -34 34!, -34 55!, -48 55!, -48 45!",
            "26 66!, -12 66!, -12 22!, 26 22!, 26 55!, 0 55!, 0 34!, 14 34!, 14 45!");
        pen.Wire(5, Red, "-72 80!, 38 80!, 72 50!");
        pen.Rod(6, Red, "0 -26, 8 -8, 40 10, 66 14, 80 30");
        pen.Tassel(81, 32, 1, -4);
        pen.Put(Tortoise(stuff), 4, -4);
    };

    /// <summary>
    /// Legs, then neck and tail, then shell: the shell hides where the limbs join. The feet reach
    /// down to about y = 0, which Seal sets on its top face.
    /// </summary>
    static Motif Tortoise(Color stuff) => pen =>
    {
        pen.Polished(stuff, "-36 -34!, -16 -30!, -20 -12, -20 0!, -44 0!, -36 -12", "20 -30!, 42 -34!, 42 -14, 46 -2!, 20 -2!, 24 -14");
        pen.Polished(stuff, "-34 -30, -56 -42, -64 -58!, -82 -62, -84 -74, -66 -84, -50 -74, -46 -58, -30 -50",
            "44 -42!, 68 -26!, 42 -30!");
        pen.Polished(stuff, "-44 -38!, -28 -70, 6 -84, 38 -68, 54 -38!, 4 -26");
        pen.Line(3, Crease, "-14 -64!, 4 -74!, 22 -64!, 22 -48!, 4 -40!, -14 -48!, -14 -64!", "-14 -64, -28 -68", "22 -64, 36 -68",
            "-14 -48, -34 -40", "22 -48, 44 -40", "-84 -68, -70 -66");
        pen.Rod(4, stuff.Pale(0.2f), "-44 -37, 4 -27, 54 -37");
        pen.Bead(-68, -75, 2.6f, Ink);
    };

    public static void Mirror(Pen pen)
    {
        pen.Polished(Brass.Mix(Steel, 0.35f), Oval(0, 0, 88));
        pen.Form(Oval(0, 0, 72), Patina.Deep(0.15f));
        pen.Around(32, _ => pen.Fill("-6 -74!, 0 -84!, 6 -74!", Crease));
        // A swag ends at 25 to each side and 62 up, about 22 degrees off the axis. That is just
        // under half of the 45-degree step, so neighbours nearly touch.
        pen.Around(8, _ => pen.Wire(3, Brass, "-25 -62, 0 -52, 25 -62"));
        pen.Around(8, _ => pen.Bead(0, -62, 4.4f, Brass));
        pen.Around(4, _ => pen.Polished(Brass, Mirrored("0 -46!, 17 -28, 5 -14!")));
        pen.Polished(Brass, Oval(0, 0, 14));
        pen.Glint(-56, -56, 20);
    }

    /// <summary>A great pearl on a lotus stand.</summary>
    public static void Pearl(Pen pen)
    {
        pen.Glow(0, -26, 84, 76, Shine);
        pen.Polished(Timber, Mirrored("20 46!, 16 62, 50 76, 58 94!, 34 86, 0 90"));
        Orb(pen, 0, -24, 54);
        // The outer pairs come first and the upright petal last, in front. degrees / 4 spreads the
        // feet from -14.5 to 14.5, and the middle tip rises to 6, over the pearl's lower edge at
        // 30.
        foreach (var degrees in (float[])[-58, 58, -30, 30, 0])
            pen.Put(_ => pen.Polished(Brass, Mirrored("0 -52!, 17 -28, 8 0!")), degrees / 4, 58, 1, degrees);
        pen.Glint(-22, -48, 24);
    }

    /// <summary>
    /// Offsets and sizes are shares of the radius, so the shading keeps its place at any size. With
    /// radius 54 at (0, -24) the white light sits at about (-16, -43), up and left, and the violet
    /// shade lies down and right.
    /// </summary>
    public static void Orb(Pen pen, float x, float y, float radius)
    {
        pen.Solid(Silk.Mix(Mist, 0.25f), Oval(x, y, radius));
        pen.Glow(x + radius * 0.2f, y + radius * 0.25f, radius * 0.7f, radius * 0.65f, Violet.WithAlpha(0.5f));
        pen.Glow(x - radius * 0.3f, y - radius * 0.35f, radius * 0.5f, radius * 0.45f, Color.White);
    }

    public static void Coral(Pen pen)
    {
        pen.Rod(7, Rouge, "-40 -12, -76 -22, -84 -48", "-50 -30, -30 -52", "46 -8, 76 -14, 84 -38", "52 -36, 34 -62",
            "0 -44, -24 -68, -26 -86",
            "4 -56, 22 -76, 22 -88");
        pen.Rod(11, Rouge, "0 30, -34 0, -54 -38, -54 -66", "0 24, 40 2, 54 -40, 62 -64");
        pen.Rod(14, Rouge, "0 56, -4 0, 4 -40, -2 -70");
        pen.Polished(Patina, Mirrored("54 46!, 44 78, 34 84!, 40 94!"));
        pen.Motifs("-54 54, 54 54", 22, Patina, 2);
    }

    /// <summary>带钩, upright from -130 to 130.</summary>
    public static void BeltHook(Pen pen)
    {
        pen.Polished(Brass, Mirrored("9 -96!, 11 -40, 30 30, 34 76, 0 112"));
        pen.Polished(Brass, "-9 -90, -10 -112, 10 -122, 30 -108, 32 -74!, 18 -84, 14 -102, 9 -90");
        pen.Bead(22, -102, 3, Ink);
        pen.BothSides(_ => pen.Line(4, Paper, "2 -36, 10 4, 20 22, 14 32", "4 98, 22 80, 24 54, 16 46"));
        pen.Polished(Jade, Oval(0, 62, 13, 18), Oval(0, 18, 7, 10));
    }

    public static void BronzeBird(Pen pen)
    {
        pen.Polished(Patina, Mirrored("34 76!, 52 94!"));
        pen.Rod(5, Brass, "0 36, -6 58, 0 76", "14 34, 14 76");
        // Tail feathers at -88, -68, -48 and -28 degrees turn about (-14, 18), where the body
        // painted later hides their feet.
        foreach (var degrees in Steps(-88, -28, 4))
            pen.Put(_ =>
            {
                pen.Polished(Brass, "0 0!, -10 -44, -8 -72, 6 -84!, 12 -62, 8 -30");
                pen.Bead(2, -62, 5, Patina);
            }, -14, 18, 1, degrees);
        pen.Rod(3, Red, "44 -76, 34 -92, 22 -90", "48 -76, 48 -94");
        pen.Polished(Brass, "-34 18!, 0 -6, 28 -18, 30 -50, 38 -76, 58 -76, 80 -60!, 56 -56, 52 -36, 58 0, 40 32, 4 42");
        pen.Polished(Patina, "38 4, 16 -22, -2 -62!, -10 -40!, -20 -44!, -18 -22!, -30 -22!, -16 10, 16 26");
        pen.Line(2.4f, Crease, "22 8, 2 -14, -10 -40", "14 16, -6 0, -18 -22");
        pen.Bead(51, -66, 3, Ink);
    }

    /// <summary>五铢.</summary>
    public static void Coin(Pen pen)
    {
        pen.Polished(Brass, Oval(0, 0, 88));
        pen.Wire(4, Ochre, Arc(0, 0, 74));
        // The hole is a dark square painted on, not an opening, so what lies beneath a coin does
        // not show through it in Money.
        pen.Solid(Leather.Deep(0.5f), Box(-21, -21, 21, 21));
        pen.Wire(5, Ochre, "36 -26!, 60 -26!, 36 26!, 60 26!, 36 -26!", "-48 -28, -48 28", "-62 -12, -34 -12", "-62 22!, -48 4!, -34 22!");
    }

    public static void Money(Pen pen)
    {
        // Running from right to left puts the leftmost coin on top. x * x / 220 drops the ends of
        // the row: about 17 at x = 62 and 11 at x = -50.
        foreach (var x in Steps(62, -50, 11)) pen.Polished(Brass.Deep(0.1f), Oval(x, -34 + x * x / 220, 17, 38));
        pen.Rod(6, Red, "-52 -22, -82 -10, -86 18", "78 -14, 90 4");
        pen.Tassel(-86, 20, 0.8f);
        pen.Put(Coin, 42, 46, 0.5f, 20);
        pen.Put(Coin, -20, 44, 0.56f, -12);
        pen.Glint(-44, 14, 16);
    }

    /// <summary>虎符: the tally that moves troops.</summary>
    public static void Tally(Pen pen)
    {
        using var tilt = pen.Placed(0, 4, 1, -12);
        pen.Rod(10, Brass, "-66 -6, -88 -22, -82 -50, -64 -46");
        pen.Polished(Brass, "-74 -6, -50 -30, 0 -22, 34 -34, 40 -52, 52 -54, 58 -44!, 78 -40, 92 -26, 92 -13!, 70 -6!, " +
            "86 4!, 62 14, 54 28!, 76 34, 76 48!, 30 48!, 18 26, -24 26, -30 32!, -14 38, -16 48!, -66 48!, -72 24");
        foreach (var x in Steps(-54, 30, 6)) pen.Line(7, Soot, new Contour([new(x, -26), new(x + 7, -8), new(x + 1, 12)]));
        pen.Line(5, Soot, "44 -34, 38 -14, 46 6", "56 -34, 76 -30", "-60 20, -44 14, -36 26");
        pen.Fill("60 -27!, 74 -25!, 66 -19", Ink);
        pen.Form("76 -8!, 88 -12!, 84 -1!", Paper, 1);
    }

    /// <summary>节: an envoy's staff with its yak tails.</summary>
    public static void Staff(Pen pen)
    {
        pen.Rod(8, Straw, "-34 96, -26 -50, -8 -88, 22 -88, 32 -70");
        pen.Rod(2, Red, "32 -70, 34 40");
        // From the bottom up, so a tassel covers the top of the one below: they are 46 apart and
        // about 60 long at this scale.
        foreach (var y in Steps(32, -60, 3)) pen.Tassel(34, y, 1.3f);
    }

    public static void Fan(Pen pen)
    {
        using var tilt = pen.Placed(-26, 44, 1, 26);
        // Outer feathers first, the upright one last. The scale 1 - |degrees| / 200 shortens them
        // towards the sides: 0.8 at 40 degrees, 0.93 at 14.
        foreach (var degrees in (float[])[-40, 40, -27, 27, -14, 14, 0])
            pen.Put(_ =>
            {
                pen.Solid(Paper.Pale(0.6f), Mirrored("0 -136!, 17 -104, 14 -50, 3 0!"));
                pen.Fill(Mirrored("0 -135!, 15 -110!, 0 -118!"), Iron);
                pen.Line(2, Crease, "0 -118, 0 0");
            }, 0, 0, 1 - Math.Abs(degrees) / 200, degrees);
        pen.Rod(10, Leather, "0 0, 0 50");
        pen.Polished(Brass, Mirrored("0 -32!, 26 -16, 8 8!"));
        pen.Bead(0, -12, 7, Jade);
    }
}
