namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Nose, mouth and ear.</summary>
sealed class Features(Pen pen, Look look)
{
    /// <summary>The height of the line between the lips.</summary>
    public static float MouthY(Look look) => (look.IsSoft ? 67 : 77) + (look.NoseLength - 1) * 30;

    public void Paint()
    {
        using (pen.At(41, 0, 0, look.NoseWidth * (look.IsSoft ? 0.7f : 1), look.NoseLength * (look.IsSoft ? 0.86f : 1)))
            Nose(look.IsSoft ? 0.6f : 1);
        using (pen.At(look.IsSoft ? 39 : 41, MouthY(look), 0, look.MouthWidth * (look.IsSoft ? 0.74f : 1), 1)) Mouth();
    }

    public void PaintEar()
    {
        using var place = pen.At(-60, 10 * look.EarSize - 8, 0, look.IsSoft ? 0.8f : MathF.Sqrt(look.EarSize),
            look.EarSize * (look.IsSoft ? 0.84f : 1));
        const string rim = "2 2, -6 -10, -17 -12, -24 -1, -22 18, -14 34, -9 47, -1 49, 4 40";
        pen.Fill(rim, look.Skin.Mix(Rouge, 0.1f).Deep(0.04f));
        pen.Glow(-7, 17, 10, 16, look.Shadow(0.85f));
        pen.Soft(3, look.Shadow(0.6f), "-3 0, -12 -5, -18 2, -16 20, -11 30");
        pen.Line(1.8f, look.SkinLine(), rim);
        pen.Line(1.2f, look.SkinLine(0.75f), "-3 6, -9 -4, -16 -5, -19 4, -16 20", "-7 6, -13 13, -11 25, -5 31, -2 27",
            "1 10, -3 17, 0 25");
        if (!look.Has(Mark.耳环)) return;
        if (look.IsWoman && look.Hat != Hat.羽冠)
        {
            pen.Wire(1, Gold.Deep(0.3f), "-4 44, -4 76");
            pen.Bead(-4, 58, 3.4f, Silk);
            pen.Bead(-4, 76, 6, look.Motif % 2 == 0 ? Jade : Cinnabar);
        }
        else pen.Cord(3, Gold, "-4 43, -15 52, -15 68, -3 74, 7 64, 3 50");
    }

    void Nose(float depth)
    {
        var hook = look.NoseHook * 2.2f;
        using var tip = pen.Warped(point =>
            point with { X = point.X * (1 + look.NoseBulb * 0.16f * Math.Clamp((point.Y - 20) / 20, 0, 1)) });
        var ridge = $"4 -6, 4 4, {9 + hook} 19, {15 + hook * 0.5f} 33, 18 {42 + hook * 0.5f}, 14 {49 + hook * 0.5f}, 6 52";
        pen.Wash($"5 0, {10 + hook} 19, 18 40, 14 50, 23 50, 24 38, 15 16", look.Shadow(0.55f * depth), 2.6f);
        pen.Wash("-13 -6, -7 6, -4 24, -4 36, -18 44, -17 30, -14 14", look.Shadow(0.26f * depth), 4);
        pen.Wash("-19 48, -6 46, 6 47, 16 44, 14 55, 4 59, -10 55", look.Shadow(0.6f * depth), 2.4f);
        pen.Glow(7, 42, 13, 10, Rouge.WithAlpha(look.Has(Mark.红鼻) ? 0.9f : 0.14f));
        pen.Soft(4, look.Skin.Pale(0.7f).WithAlpha(0.7f), $"-2 -6, {2 + hook * 0.5f} 16, 7 33, 9 44");
        pen.Glow(8, 39, 5, 4, look.Skin.Pale(0.9f).WithAlpha(0.7f));
        if (look.IsSoft) pen.Line(1.4f, look.SkinLine(0.75f), "7 16, 14 32, 18 42, 14 49, 6 52");
        else pen.Line(1.9f, look.SkinLine(0.92f), ridge);
        pen.Line(1.7f * MathF.Sqrt(depth), look.SkinLine(0.85f * depth), "-13 35, -20 41, -20 48, -13 51");
        pen.Line(3.2f * MathF.Sqrt(depth), look.SkinLine(0.9f), "-12 50, -7 48, -2 49.5, 2 52");
    }

    void Mouth()
    {
        float corner = look.Has(Mark.露齿) ? 7 : -look.Smile * 2.6f, full = look.Lips * (look.IsWoman ? 1.12f : 1);
        var lip = look.IsWoman ? Cinnabar.Mix(Color.Rgb(0xDC7C7A), look.Motif % 5 / 4f).Mix(look.Skin.Deep(0.2f), look.Wrinkles * 0.6f)
            : look.Skin.Mix(Color.Rgb(0xA8463E), 0.42f);
        Contour parting = $"-28 {corner}, -16 {0.4f + corner * 0.15f}, -5 -0.8, 2 0.8, 8 -0.8, 19 {corner}";
        pen.Glow(0, 9 * full + 6, 19, 6, look.Shadow(look.IsSoft ? 0.3f : 0.6f));
        pen.Soft(3, look.Shadow(0.3f), "2 -24, 2.5 -14, 2 -4");
        pen.Fill(Contour.Between(parting, $"-26 {corner}, -14 {6.5f * full}, 0 {9 * full}, 12 {6.5f * full}, 18 {corner}"), lip.Pale(0.1f));
        pen.Fill(Contour.Between(parting,
            $"-27 {corner}, -14 {-3.4f * full}, -4 {-6.5f * full}, 2 {-4.6f * full}!, 8 {-6.3f * full}, 18.5 {corner}"),
            lip.Deep(0.14f));
        pen.Glow(-2, 4.4f * full, 10, 2.6f, lip.Pale(0.7f).WithAlpha(0.6f));
        if (look.Has(Mark.露齿))
        {
            pen.Fill(Contour.Between(parting, $"-28 {corner}, -18 10, 0 9, 13 10, 19 {corner}"), lip.Deep(0.85f));
            pen.Fill(Contour.Between(parting, $"-23 {corner}, -14 5, 0 6, 12 5, 17 {corner}"), Silk);
            pen.Line(6, lip, "-24 12, 0 12, 17 12");
        }
        if (look.Has(Mark.龅牙))
            foreach (var x in (ReadOnlySpan<int>)[-6, 2]) pen.Form($"{x} 0!, {x + 8} 0!, {x + 8} 9!, {x + 1} 9!", Silk.Pale(0.5f), 0.8f);
        pen.Line(2, lip.Deep(0.8f), parting);
        pen.Glow(-28, corner, 4.5f, 3.6f, look.Shadow(0.8f));
        pen.Glow(19, corner, 3, 3, look.Shadow(0.8f));
        if (!look.IsSoft) pen.Line(1.2f, look.SkinLine(0.5f), $"-11 {9 * full + 5}, 0 {9 * full + 3.4f}, 10 {9 * full + 4}");
    }
}
