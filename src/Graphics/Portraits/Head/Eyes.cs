namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Eyes and brows. Each is drawn from the inner corner outwards; the near one is mirrored, the far one foreshortened.</summary>
sealed class Eyes(Pen pen, Look look)
{
    const float FarWidth = 0.68f;

    float Opening => look.EyeOpening * (look.IsSoft ? 1.12f : 1) * (1 - 0.2f * look.Wrinkles);

    public void Paint()
    {
        var size = look.EyeSize * (look.IsSoft ? 1.07f : 1);
        using (pen.At(20.5f - look.EyeSpacing * 2.4f, 1, 0, -size)) Eye(16.5f - look.Gaze * 3, 1);
        using (pen.At(49 + look.EyeSpacing, 1, 0, FarWidth * MathF.Sqrt(size), size * 0.96f)) Eye(14 + look.Gaze * 4, 0.78f / FarWidth);
        var browY = -16 - look.BrowHeight * 2.6f;
        using (pen.At(25 - look.EyeSpacing * 2, browY, 0, -look.BrowLength, 1)) Brow();
        using (pen.At(49, browY, 0, 0.56f * look.BrowLength, 1)) Brow();
    }

    void Eye(float irisX, float irisWidth)
    {
        var slant = (look.IsWoman ? 0.1f : 0.06f) + look.EyeSlant * 0.06f - look.Wrinkles * 0.05f;
        using var shear = pen.Warped(point => new(point.X, point.Y - (point.X - 10) * slant));
        float high = -6 * Opening, low = 3.8f * Opening, stern = look.Frown * 1.3f;
        Contour upper = $"0 1.5, 6 {high * 0.6f + stern}, 15 {high + stern * 0.4f}, 26 {high * 0.8f}, 35 0";
        Contour lower = $"0 1.5, 8 {low * 0.7f}, 19 {low}, 29 {low * 0.65f}, 35 0";
        var opening = Contour.Between(upper, lower);
        if (look.IsWoman) pen.Glow(25, -6, 21, 11, Rouge.WithAlpha(0.3f));
        pen.Fill(opening, Silk.Pale(0.4f).Mix(look.Skin, 0.22f));
        using (pen.Inside(opening))
        {
            var radius = look.IsSoft ? 7.4f : 6.7f;
            pen.Fill(Contour.Oval(irisX, -1.4f, radius * irisWidth, radius), Ink);
            pen.Fill(Contour.Oval(irisX, -1, (radius - 1.1f) * irisWidth, radius - 1.2f), new(0, -3), new(0, 5), look.Iris.Deep(0.5f),
                look.Iris.Pale(0.12f));
            pen.Fill(Contour.Oval(irisX, -1.4f, 3 * irisWidth, 3), Color.Rgb(0x0C0808));
            pen.Shade(5, Ink.WithAlpha(0.5f), upper);
            pen.Glow(1, 1.5f, 5, 4, Rouge.WithAlpha(0.6f));
            pen.Fill(Contour.Oval(irisX + (irisWidth > 1 ? -3 : 2.4f), -2.4f, 1.4f * irisWidth, 1.3f), Color.White.WithAlpha(0.9f));
        }
        pen.Line(1.1f, look.SkinLine(0.75f), lower);
        pen.Line(look.IsWoman ? 3.3f : 3,
            $"{(look.IsWoman ? 41 : 39)} {(look.IsWoman ? -1.2f : 0.5f)}, 34 -1.2, 26 {high * 0.8f - 0.6f}, " +
            $"15 {high + stern * 0.4f - 0.6f}, 6 {high * 0.6f + stern - 0.3f}, -1 2.2");
        if (look.HasLidFold)
            pen.Line(1, look.SkinLine(0.65f), $"2 -3, 9 {high * 0.8f - 3.4f + stern}, 19 {high - 4.2f}, 30 {high * 0.7f - 3.8f}, 37 -4");
        if (!look.IsSoft || look.Wrinkles > 0) Creases(low);
    }

    void Creases(float low)
    {
        pen.Soft(3.5f, look.Shadow(0.2f + 0.3f * look.Wrinkles), $"1 6, 12 {low + 6}, 24 {low + 6}, 35 6");
        pen.Line(1, look.SkinLine(0.6f * look.Wrinkles), $"3 8, 13 {low + 9}, 25 {low + 10}, 35 9", "38 3, 44 6, 49 11",
            "40 0, 46 0, 52 2");
    }

    void Brow()
    {
        float rise = 5 + look.BrowSlant * 4.2f, arch = 3.5f + look.BrowArch * 2, head = look.Frown * 4 + Math.Min(0, look.BrowSlant) * 2;
        if (look.IsSoft)
        {
            Contour willow = $"1 -3, 16 {-4.5f - rise * 0.3f - arch * 0.4f}, 35 {-4 - rise * 0.7f - arch * 0.6f}, 55 {-1 - rise}";
            pen.Soft(4.2f * look.BrowWeight, look.BrowColor.WithAlpha(0.4f), willow);
            pen.Line(2.6f * look.BrowWeight, look.BrowColor.WithAlpha(0.8f), willow);
            return;
        }
        float half = 3.3f * look.BrowWeight, tail = 2 - rise + look.Wrinkles * 7;
        Contour spine = $"-1 {head}, 16 {head * 0.4f - rise * 0.35f - arch * 0.6f}, 37 {-rise * 0.8f - arch}, 56 {tail}";
        pen.Soft(half * 1.9f, look.BrowColor.Deep(0.3f).WithAlpha(0.6f), spine);
        pen.Line(half * 1.7f, look.BrowColor.WithAlpha(pen.IsFine ? 0.62f : 0.85f), spine);
        if (!pen.IsFine) return;
        var roots = spine.Spaced(26);
        for (var i = 0; i < roots.Length - 2; i++)
        {
            var (root, lift) = (roots[i], half * (1 - i / 30f));
            var tip = roots[Math.Min(i + 3 + i / 8, roots.Length - 1)];
            Vector2 up = new(0, -lift), bend = (root + tip) / 2 + up * 0.3f;
            var hair = new Contour([root - up, bend, tip + up * pen.Chance.Range(0.7f, 1.6f)]);
            pen.Wire(0.8f, look.BrowColor.Deep(0.2f).WithAlpha(0.75f), hair);
        }
    }
}
