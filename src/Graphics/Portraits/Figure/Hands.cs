namespace Fenggu.Graphics.Portraits;

/// <summary>What a hand does. One that is closed has its origin in what it holds, an open one at the wrist.</summary>
enum Gesture { Hidden, Grip, Clutch, Pinch, Loose, Cupping, Offering, Pointing }

/// <summary>Hands, drawn with the fingers to the right and the thumb above.</summary>
sealed class Hands(Pen pen, Look look)
{
    public static Vector2 WristOf(Gesture gesture) => gesture switch
    {
        Gesture.Grip => new(-76, 8),
        Gesture.Clutch => new(-46, 44),
        Gesture.Pinch => new(-78, 22),
        _ => Vector2.Zero,
    };

    public void Paint(Gesture gesture)
    {
        Action? paint = gesture switch
        {
            Gesture.Grip => Grip,
            Gesture.Clutch => Clutch,
            Gesture.Pinch => Pinch,
            Gesture.Loose => Loose,
            Gesture.Cupping => Cupping,
            Gesture.Offering => Offering,
            Gesture.Pointing => Pointing,
            _ => null,
        };
        paint?.Invoke();
    }

    // A fist from its back.
    void Grip()
    {
        Finger("-56 -12, -34 -40, -8 -53, 18 -52", 27, hasNail: true);
        Finger("-22 31, 2 34, 14 41", 21);
        Finger("-16 11, 12 12, 24 23", 24);
        Finger("-12 -10, 17 -11, 30 2", 25);
        Finger("-14 -30, 16 -33, 30 -21", 25);
        Back("-100 -20, -74 -20, -46 -32, -14 -42", "-100 36, -76 36, -50 44, -20 41", "-6 -32, -4 -8, -8 14, -14 32");
        Knuckles("-14 -31, -10 -10, -13 11, -19 30");
    }

    // A fist from the side of the fingertips.
    void Clutch()
    {
        Back("-86 44, -62 20, -50 -10, -30 -40", "-44 84, -18 58, 10 46, 26 26", "30 -6, 22 -36");
        Finger("22 33, 8 38, -8 37", 19, hasNail: true, isWhole: true);
        Finger("29 13, 8 18, -16 18", 22, hasNail: true, isWhole: true);
        Finger("33 -9, 10 -4, -20 -3", 23, hasNail: true, isWhole: true);
        Finger("29 -31, 10 -27, -16 -25", 23, hasNail: true, isWhole: true);
        Finger("-44 8, -40 -24, -22 -44, 6 -48", 26, hasNail: true);
    }

    // Held between thumb and forefinger, while the others fall away.
    void Pinch()
    {
        Finger("-56 2, -32 -26, -10 -40, 8 -44", 19, hasNail: true);
        Finger("-34 32, -10 42, 10 50, 24 52", 16, hasNail: true);
        Finger("-26 18, 2 20, 18 26, 26 36", 19, hasNail: true);
        Finger("-20 2, 8 -1, 25 6, 32 18", 20, hasNail: true);
        Finger("-22 -14, 6 -21, 24 -17, 33 -5", 20, hasNail: true);
        Back("-102 6, -76 -2, -48 -14, -20 -23", "-96 56, -72 46, -50 42, -32 41", "-14 -12, -16 10, -24 30");
    }

    // At ease, from its back.
    void Loose()
    {
        Finger("22 -12, 48 -36, 72 -46, 92 -46", 23, hasNail: true);
        Finger("54 28, 82 42, 102 54", 18, hasNail: true);
        Finger("62 13, 98 24, 126 42", 20, hasNail: true);
        Finger("66 -4, 106 2, 138 20", 21, hasNail: true);
        Finger("64 -20, 104 -22, 136 -10", 21, hasNail: true);
        Back("-24 -27, 2 -26, 34 -30, 66 -31", "-24 27, 2 27, 28 35, 56 37", "74 -20, 75 -2, 70 14, 62 28");
        Knuckles("66 -20, 68 -4, 64 12, 56 27");
    }

    // The palm turned up.
    void Offering()
    {
        Finger("62 -14, 96 -24, 118 -42", 18);
        Finger("64 -4, 106 -10, 134 -30", 20);
        Finger("64 8, 108 6, 140 -12", 20);
        Finger("60 20, 98 22, 126 12", 18);
        Back("-24 -26, 2 -25, 34 -26, 64 -23", "-24 27, 2 27, 30 33, 62 29", "72 -14, 74 4, 70 20");
        Finger("14 -6, 36 -30, 52 -52, 58 -70", 24, hasNail: true);
        pen.Line(1.4f, look.SkinLine(0.55f), "16 14, 38 6, 54 -16", "60 22, 66 4, 64 -14");
    }

    // Laid over something round: a fist, a pommel, an arm.
    void Cupping()
    {
        Finger("20 -14, 44 -34, 70 -42, 88 -40", 23, hasNail: true);
        Finger("54 27, 80 33, 94 46", 19);
        Finger("60 11, 94 16, 112 36", 21);
        Finger("64 -6, 102 -2, 123 21", 22);
        Finger("62 -22, 102 -21, 127 1", 22);
        Back("-24 -27, 2 -26, 34 -31, 64 -33", "-24 27, 2 27, 28 35, 56 37", "72 -22, 73 -4, 68 12, 61 28");
        Knuckles("64 -21, 66 -5, 62 11, 55 27");
    }

    void Pointing()
    {
        Finger("54 30, 80 33, 84 46, 66 50", 18);
        Finger("60 14, 92 15, 98 30, 80 35", 20);
        Finger("64 -3, 100 -3, 108 13, 92 19", 21);
        Finger("60 -21, 104 -25, 146 -23", 21, hasNail: true);
        Back("-24 -27, 2 -26, 32 -30, 64 -32", "-24 27, 2 27, 26 38, 56 40", "72 -20, 72 4, 64 28");
        Finger("14 -8, 42 -8, 66 -2, 86 6", 24, hasNail: true);
    }

    // Its far edge, the knuckles, has no line: there the fingers grow out of it.
    void Back(string upper, string lower, string knuckles)
    {
        pen.Fill($"{upper}!, {knuckles}, {string.Join(", ", lower.Split(", ").Reverse())}!", look.Skin);
        pen.Shade(-24, look.Shadow(0.5f), lower);
        pen.Wire(1.6f, look.SkinLine(), upper, lower);
    }

    void Knuckles(Contour row)
    {
        if (!pen.IsFine || look.IsSoft) return;
        foreach (var (x, y) in row.Spaced(4).Select(knuckle => (knuckle.X, knuckle.Y)))
        {
            pen.Line(1.3f, look.SkinLine(0.5f), $"{x} {y - 6}, {x + 4} {y}, {x} {y + 6}");
            pen.Line(3.4f, look.Shadow(0.22f), $"{x - 6} {y + 6}, {x - 22} {y * 0.8f + 6}, {x - 42} {y * 0.5f + 5}");
        }
    }

    // Its root is left open, unless it is seen whole.
    void Finger(Contour bone, float width, bool hasNail = false, bool isWhole = false)
    {
        const int joints = 7;
        var spine = bone.Spaced(joints);
        var end = spine[^1];
        var onward = Vector2.Normalize(end - spine[^2]);
        var taper = look.IsSoft ? 0.36f : 0.2f;
        Vector2[] Side(float side) =>
            [.. spine.Select((point, i) => point + Contour.Across(spine, i) * side * width / 2 * (1 - taper * i / (joints - 1)))];
        var one = Side(1);
        var other = Side(-1);
        Vector2[] root = isWhole ? [spine[0] + Vector2.Normalize(spine[0] - spine[1]) * width * 0.4f, one[0]] : [];
        Contour outline = new([.. one, end + onward * width * 0.42f, .. other.Reverse(), .. root]);
        pen.Fill(outline, look.Skin);
        pen.Line(width * 0.36f, look.Shadow(0.36f), new Contour(spine).Moved(0, width * 0.26f));
        pen.Wire(1.5f, look.SkinLine(), outline);
        if (!pen.IsFine) return;
        if (!look.IsSoft) pen.Line(1.2f, look.SkinLine(0.45f), new Contour([one[3], spine[3] + onward * 2, (spine[3] + other[3]) / 2]));
        if (hasNail) pen.Line(width * 0.46f, look.Skin.Pale(0.4f), new Contour([end - onward * 8, end, end + onward * 6]));
    }
}
