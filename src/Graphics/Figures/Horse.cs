/*
 * Draws a horse from fixed body outlines and from legs worked out from the angles of a Gait. Paint
 * builds the joints with Fore and Hind, shifts the whole horse so that its lowest hoof meets the
 * ground, then layers hooves, legs, tail, body, tack and rider. Nod bends neck, head and rein
 * alike, so that they stay joined. Bust skips legs, pitch and nod, though its mane still follows
 * the wind.
 */
using Matrix3x2 = System.Numerics.Matrix3x2;
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>A horse that faces right, on jointed legs. The ground is at 0 and its back about 115 above.</summary>
sealed class Horse(Coat coat, Gait gait)
{
    public static readonly Vector2 Seat = new(0, -124);

    /// <summary>
    /// Middle is the pivot of the pitch and NeckRoot that of the nod. Shoulder and Hip start the
    /// leg chains, and Flesh compares against Hip to recognise a hind leg, so the two must differ.
    /// </summary>
    static readonly Vector2 Middle = new(0, -95), NeckRoot = new(38, -104), Shoulder = new(41, -98), Hip = new(-48, -100);

    static readonly Contour Barrel =
        "-48 -122, -12 -114, 20 -121, 48 -114, 62 -96, 56 -76, 34 -66, 0 -63, -26 -69, -48 -68, -67 -82, -72 -106";

    static readonly Contour NeckAndHead = "14 -116, 34 -142, 56 -163, 78 -168, 92 -159, 102 -142, 114 -124, 113 -115, 104 -112, 97 -119, " +
        "88 -127, 78 -130, 72 -138!, 67 -122, 61 -94, 36 -90";

    /// <summary>Of the saddle cloth; without one the horse goes bare.</summary>
    public Color? Trappings { get; init; }

    /// <summary>
    /// Colour of the horse's armour; null leaves it out. Its edging takes the colour of Trappings,
    /// or red without them.
    /// </summary>
    public Color? Barding { get; init; }

    public void Paint(Pen pen) => Paint(pen, _ => { });

    /// <param name="rider">Drawn with its origin on the saddle.</param>
    public void Paint(Pen pen, Motif rider)
    {
        // The order is fixed by the indexes below: 0 and 1 are the far legs, painted darker and
        // behind the body, while 2 and 3 are the near fore and near hind.
        Vector2[][] legs = [Fore(gait.FarFore), Hind(gait.FarHind), Fore(gait.NearFore), Hind(gait.NearHind)];
        var pitch = Matrix3x2.CreateRotation(float.DegreesToRadians(gait.Pitch), Middle);
        // Y grows downward, so the largest y is the lowest point. It is measured after the pitch,
        // which moves the hooves too; the 8 leaves room for the hoof below the last joint.
        var lowest = legs.Max(leg => Vector2.Transform(leg[^1], pitch).Y) + 8;
        // M31 and M32 make this turn pivot on Middle instead of the origin. Subtracting lowest and
        // Lift puts the lowest hoof Lift above ground: with Lift 7 its base is at y = -7. The
        // placement lasts to the end of the method, so the rider moves with the horse.
        using var stance = pen.Placed(pitch.M31, pitch.M32 - lowest - gait.Lift, 1, gait.Pitch);
        foreach (var leg in legs) Hoof(pen, leg);
        pen.Solid(coat.Hide.Deep(0.28f), Flesh(legs[0]));
        pen.Solid(coat.Hide.Deep(0.28f), Flesh(legs[1]));
        Tail(pen);
        pen.Solid(coat.Hide, Barrel, Nodded(NeckAndHead), Flesh(legs[2]), Flesh(legs[3]));
        foreach (var leg in legs) Stocking(pen, leg);
        Muscles(pen, legs[2], legs[3]);
        if (Barding is { } metal) Bard(pen, metal);
        // The neck outline above was already bent by Nodded. Warping the features through the same
        // Nod keeps eyes, mane and bridle on it.
        using (pen.Warped(Nod)) Head(pen);
        if (Trappings is { } cloth) Saddle(pen, cloth);
        pen.Put(rider, Seat.X, Seat.Y);
    }

    /// <summary>Head and neck alone, in the square of an icon.</summary>
    public void Bust(Pen pen)
    {
        // Scales about the origin, then shifts: the top of the head at (92, -159) lands near (58,
        // -48).
        using var place = pen.Placed(-112, 246, 1.85f);
        pen.Solid(coat.Hide, NeckAndHead);
        Head(pen);
        pen.Rod(6, Trappings ?? Red, "17 -116, 34 -96, 60 -94");
        pen.Studs("24 -106, 36 -95, 54 -93", 3, 3.4f, Brass);
    }

    /// <summary>
    /// A gait has three angles for a foreleg but the chain has four bones, so the topmost is
    /// derived from the forearm: 78 degrees gives 78 * 0.4 - 6 = 25.2. Like Hind, this yields five
    /// joints, which Flesh, Hoof and Stocking index.
    /// </summary>
    static Vector2[] Fore(float[] angles) => Joints(Shoulder, [27, 32, 23, 9], [angles[0] * 0.4f - 6, .. angles]);

    static Vector2[] Hind(float[] angles) => Joints(Hip, [29, 35, 27, 9], angles);

    static Contour Flesh(Vector2[] leg)
    {
        // Two points are added between joints to shape the muscle and the thin cannon. That makes
        // seven, matched by position with the seven widths below; change both together.
        Vector2[] joints =
            [leg[0], leg[1], Vector2.Lerp(leg[1], leg[2], 0.7f), leg[2], Vector2.Lerp(leg[2], leg[3], 0.45f), leg[3], leg[4]];
        return leg[0] == Hip ? Limb(joints, 22, 20, 7.4f, 6.8f, 3.8f, 5.2f, 4.4f) : Limb(joints, 16, 11, 5.8f, 6, 3.6f, 5, 4.4f);
    }

    static void Hoof(Pen pen, Vector2[] leg)
    {
        // The angle is 0 for a pastern pointing straight down and negative when it points forward.
        // One 22 degrees forward gives -22 + 22 = 0, a level hoof.
        var along = leg[4] - leg[3];
        using (pen.Placed(leg[4].X, leg[4].Y, 1, float.RadiansToDegrees(MathF.Atan2(-along.X, along.Y)) + 22))
            pen.Solid(DarkIron, "-5 -2!, 4 -3!, 10 7!, -5 7!");
    }

    /// <summary>
    /// Covers the lower leg again with the hair colour, fading in from clear at leg[2] to 0.6 at
    /// leg[3].
    /// </summary>
    void Stocking(Pen pen, Vector2[] leg) =>
        pen.Fill(Limb([leg[2], Vector2.Lerp(leg[2], leg[3], 0.45f), leg[3], leg[4]], 5, 3.8f, 5.2f, 4.4f),
            leg[2], leg[3], coat.Hair.WithAlpha(0), coat.Hair.WithAlpha(0.6f));

    Vector2 Nod(Vector2 point) => Vector2.Transform(point, Matrix3x2.CreateRotation(float.DegreesToRadians(gait.Nod), NeckRoot));

    Contour Nodded(Contour contour) => Polygon(Array.ConvertAll(contour.Trace(closed: true), Nod));

    void Muscles(Pen pen, Vector2[] fore, Vector2[] hind)
    {
        // The lower ends hang on the second joint of each leg, so the shading moves with the gait.
        Contour shoulder = new([new(30, -112), new(24, -92), fore[1] + new Vector2(-10, 2)]);
        Contour haunch = new([new(-32, -110), new(-25, -92), hind[1] + new Vector2(16, 2)]);
        pen.Glow(-52, -106, 20, 14, coat.Hide.Pale(0.6f).WithAlpha(0.6f));
        pen.Glow(42, -100, 14, 16, coat.Hide.Pale(0.6f).WithAlpha(0.5f));
        pen.Soft(7, coat.Hide.Deep(0.7f).WithAlpha(0.4f), shoulder, haunch, "-28 -74, 0 -68, 26 -70");
        pen.Line(2, Crease, shoulder, haunch, "50 -112, 55 -98, 52 -84");
        if (!coat.IsDappled) return;
        for (var i = 0; i < 14; i++) pen.Glow(-48 + pen.Chance.Within(16), -98 + pen.Chance.Within(16), 4, 3.4f, Iron.WithAlpha(0.4f));
    }

    void Tail(Pen pen)
    {
        // Turns about the root of the tail: a Wind of 0.4 swings it 20.8 degrees backwards. It is
        // drawn before the body, which hides the root.
        using var place = pen.Placed(-66, -112, 1, gait.Wind * 52);
        pen.Solid(coat.Hair, "4 -2!, -10 -7, -23 6, -26 34, -34 60!, -24 54!, -24 74!, -14 58!, -8 66!, -8 36, -9 12, 2 7!");
        pen.Line(1.6f, coat.Hair.Pale(0.35f), "-6 -2, -18 10, -20 36, -24 56", "-12 12, -14 36, -14 56");
    }

    void Head(Pen pen)
    {
        // The far ear comes before the mane and the near ear after it, so the mane passes between
        // them.
        pen.Solid(coat.Hide.Deep(0.25f), "80 -165!, 88 -182!, 88 -162!");
        Mane(pen);
        pen.Solid(coat.Hide, "73 -161!, 72 -172, 77 -184!, 82 -172, 82 -162!");
        pen.Solid(coat.Hair, "80 -169!, 92 -165, 97 -151!, 90 -156!, 82 -160");
        pen.Glow(107, -120, 8, 9, coat.Hide.Deep(0.8f).WithAlpha(0.6f));
        pen.Soft(5, coat.Hide.Deep(0.7f).WithAlpha(0.4f), "70 -146, 62 -126, 54 -110");
        pen.Line(3.6f, Paper, "95 -152, 102 -139, 109 -129");
        pen.Line(1.8f, Crease, "73 -148, 75 -136, 84 -131, 91 -135", "108 -114, 103 -118, 100 -123");
        pen.Fill("85 -150!, 90 -151, 93 -145!, 88 -145", Ink);
        pen.Fill(Oval(88.6f, -149, 0.9f), Color.White);
        pen.Fill(Oval(109, -123, 1.8f, 2.6f), Ink);
        if (Trappings == null) return;
        pen.Wire(2.4f, Crimson, "78 -161, 84 -142, 98 -124", "105 -135, 95 -123", "79 -158, 93 -156");
        pen.Studs("80 -157, 84 -142, 98 -124", 3, 2.4f, Brass);
    }

    void Mane(Pen pen)
    {
        var crest = ((Contour)"76 -168, 56 -164, 35 -144, 20 -124").Spaced(6);
        // Lerp doesn't clamp, so a Wind above 1 streams further: 1.1 gives about (-28.8, -4.2).
        var blown = Vector2.Lerp(new(-9, 20), new(-27, -2), gait.Wind);
        Vector2[] Lock(Vector2 root) => [root, root + blown * 0.5f + new Vector2(-2, -5), root + blown];
        pen.Solid(coat.Hair, [Limb(crest, 4, 5, 6, 6, 5, 3), .. crest.Select(root => Limb(Lock(root), 5, 5, 0.4f))]);
        pen.Line(1.6f, coat.Hair.Pale(0.35f), [.. crest.Select(root => new Contour(Lock(root)))]);
    }

    void Bard(Pen pen, Color metal)
    {
        // Two panels leave x from -14 to 18 open; the saddle cloth, drawn later, bridges the gap.
        pen.Plates("-72 -108, -50 -123, -14 -115", "-72 -76, -44 -72, -14 -70", 4, 6, metal);
        pen.Plates("18 -120, 42 -124, 66 -120", "18 -68, 44 -66, 64 -76", 4, 5, metal);
        pen.Rod(3, Trappings ?? Red, "-72 -76, -44 -72, -14 -70", "18 -68, 44 -66, 64 -76");
    }

    void Saddle(Pen pen, Color cloth)
    {
        pen.Wire(3.4f, Crimson, "18 -110, 40 -96, 62 -94", "-22 -108, -48 -102, -71 -102", "8 -84, 9 -63");
        pen.Tassel(58, -93, 0.42f, gait.Wind * 30);
        pen.Studs("-34 -104, -62 -101", 3, 2.8f, Brass);
        pen.Solid(Brass, "-25 -117!, 22 -120!, 22 -84, 14 -77, -20 -77, -27 -85");
        pen.Form("-21 -117!, 18 -120!, 18 -87, 12 -81, -17 -81, -23 -87", cloth, 0);
        pen.Solid(Leather, "-24 -130!, -12 -122, 10 -123, 20 -134!, 21 -116, 0 -108, -22 -114");
        // The saddle is drawn outside the warp, so the bit end of the rein has to go through Nod
        // itself to meet the bridle at (98, -124).
        pen.Wire(1.8f, Leather.Deep(0.4f), new Contour([Nod(new(98, -124)), new(58, -120), new(22, -134)]));
    }
}
