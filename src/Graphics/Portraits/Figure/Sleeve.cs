namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>A forearm in its sleeve, from any elbow to any wrist. It is drawn reaching to the right, and mirrored for the left.</summary>
sealed class Sleeve(Pen pen, Look look, Vector2 elbow, Vector2 wrist, float girth)
{
    const float Crook = -214, Hem = 720;

    float Side => wrist.X < elbow.X ? -1 : 1;

    bool IsBeforeTrunk => Math.Abs(wrist.X) < Math.Abs(elbow.X) - 90;

    // Where the wide sleeve's drawing ends.
    float Mouth => Crook + Math.Max(72, Math.Abs(wrist.X - elbow.X) - 26);

    /// <summary>The inside of a wide sleeve, which lies behind the hand.</summary>
    public void PaintLining()
    {
        var x = Mouth;
        using (Hanging()) pen.Form($"{x} 398!, {x + 32} 424, {x + 48} 520, {x + 24} 630, {x - 22} {Hem}!, {x - 20} 560", Silk.Deep(0.3f));
    }

    public void PaintWide()
    {
        using (Hanging()) Drape(pen, look, Mouth, IsBeforeTrunk);
    }

    /// <summary>A wide sleeve as it hangs from the near forearm, with its mouth at <paramref name="x"/>.</summary>
    public static void Drape(Pen pen, Look look, float x, bool castsShadow = true)
    {
        float Along(float part) => float.Lerp(Crook, x, part);
        var top = $"{Crook} 480!, {Along(0.12f)} 452, {Along(0.3f)} 444!, {Along(0.42f)} 424, " +
            $"{Along(0.62f)} 418!, {Along(0.8f)} 402, {x} 398!";
        var cuff = $"{x} 398, {x + 20} 460, {x + 16} 560, {x - 14} 650, {x - 22} {Hem}";
        var shadow = castsShadow ? 1 : 0;
        pen.Shade(-26, Ink.WithAlpha(0.35f * shadow), top);
        pen.Shade(-40, Ink.WithAlpha(0.45f * shadow), cuff);
        pen.FillOutlined($"{top}, {cuff}!, -262 {Hem}!, -250 580", look.Robe);
        pen.Fold(look.Robe, -26, $"{Along(0.62f)} 418, {Along(0.66f)} 520, {Along(0.42f)} 640, {Along(0.2f)} 716",
            $"{Along(0.3f)} 444, {Along(0.28f)} 530, -226 650", $"{Along(0.46f)} 470, {Along(0.44f)} 550, {Along(0.2f)} 640",
            $"-212 476, -250 580, -262 {Hem}");
        pen.Line(3, top);
        pen.Border(cuff, 40, look.Trim, look.Embroidery);
    }

    public void PaintTight()
    {
        var reach = wrist - elbow;
        var length = reach.Length() / girth;
        using var bone = pen.At(elbow.X, elbow.Y, float.RadiansToDegrees(MathF.Atan2(reach.Y * Side, reach.X * Side)), Side * girth);
        var upper = $"18 -48, {length * 0.5f} -46, {length} -31";
        var lower = $"-40 -34, -54 4, -36 42, 6 56, {length * 0.5f} 49, {length} 31";
        if (IsBeforeTrunk) pen.Shade(22, Ink.WithAlpha(0.45f), $"{length * 0.55f} 46, {length * 0.8f} 38, {length} 30");
        pen.Fill($"{lower}!, {length} -31!, {length * 0.5f} -46, 18 -48", look.Robe);
        pen.Shade(-34, look.Robe.Deep(0.8f).WithAlpha(0.45f), lower);
        pen.Fold(look.Robe, -13, "20 -48, 2 -14, -26 14", "38 -46, 30 0, 8 40");
        pen.Line(3.2f, upper, lower);
        if (look.IsArmoured) Bracer(Math.Max(22, length - 118), length);
        else pen.Border($"{length} -33, {length + 5} 0, {length} 33", 24, look.Trim);
    }

    void Bracer(float from, float to)
    {
        var edging = look.IsPlain ? Leather.Deep(0.3f) : Gold.Mix(look.Armour, 0.3f);
        pen.Metal($"{from} -49!, {to} -33!, {to + 5} 0, {to} 33!, {from} 52!, {from + 9} 0", look.IsPlain ? Leather : look.Armour, 2);
        pen.Cord(6, edging, $"{from} -49, {from + 9} 0, {from} 52", $"{to - 4} -33, {to + 1} 0, {to - 4} 33");
        pen.Studs($"{from + 24} -22, {to - 18} -15", 3, 3.4f, edging);
        pen.Studs($"{from + 24} 24, {to - 18} 16", 3, 3.4f, edging);
    }

    // The cloth follows the forearm along its top, and falls from there to the same hem.
    Pen.Scope Hanging() => pen.Warped(point =>
    {
        var along = Math.Clamp((point.X - Crook) / (Mouth - Crook), 0, 1);
        var drawn = float.Lerp(480, 398, along);
        var wanted = float.Lerp(elbow.Y, wrist.Y - 44 * girth, along);
        return new(wrist.X + (point.X - Mouth - 8) * Side, float.Lerp(wanted, 660, (point.Y - drawn) / (Hem - drawn)));
    });
}
