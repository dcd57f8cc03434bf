namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Each eye is drawn from the inner corner outwards; the near one is mirrored, the far one foreshortened.</summary>
sealed class Eyes(Pen pen, Look look)
{
    const float FarWidth = 0.68f;

    readonly EyeDrawing drawing = EyeDrawing.Of(look.Eye);
    readonly Mien mien = look.Mien;

    public void Paint()
    {
        var size = look.EyeSize * (look.IsSoft ? 1.07f : 1);
        var gaze = mien.Gaze ?? look.Gaze;
        using (pen.At(20.5f - look.EyeSpacing * 3, 1, 0, -size)) PaintOne(17.5f - gaze * 3, 1);
        using (pen.At(49 + look.EyeSpacing, 1, 0, FarWidth * MathF.Sqrt(size), size * 0.96f))
            PaintOne(14 + look.Turn * 0.18f + gaze * 3.4f, 0.78f / FarWidth);
    }

    void PaintOne(float irisX, float irisWidth)
    {
        var slant = (look.IsWoman ? 0.05f : 0.03f) + look.EyeSlant * 0.03f - look.Wrinkles * 0.05f;
        using var shear = pen.Warped(point => new(point.X, point.Y - (point.X - 10) * slant));
        var opening = look.EyeOpening * (look.IsSoft ? 1.08f : 1) * (1 - 0.15f * look.Wrinkles);
        var upper = Lid(drawing.Upper, opening * mien.Lids, mien.Frown * 1.1f);
        var lower = Lid(drawing.Lower, opening * (1 - mien.Squint), 0);
        if (look.IsWoman) pen.Glow(25, -6, 21, 11, Rouge.WithAlpha(look.Eye == Eye.桃花眼 ? 0.5f : 0.26f));
        Ball(upper, lower, irisX, irisWidth);
        pen.Line(look.Eye is Eye.虎目 or Eye.鹰目 or Eye.环眼 ? 1.7f : 1.1f, look.SkinLine(0.8f), lower);
        var tail = drawing.Tail + (look.IsWoman ? new(1, -1) : new Vector2(-1.5f, 0.3f));
        pen.Line(drawing.Lashes, new Contour([tail, .. upper.Spaced(12).Reverse().Select(point => point - new Vector2(0, 0.7f))]));
        if (drawing.Fold is { } fold) pen.Line(1.1f, look.SkinLine(0.7f), Lid(fold, MathF.Sqrt(opening), mien.Frown));
        if (mien.Squint > 0.2f) pen.Line(1.1f, look.SkinLine(0.4f), "5 8, 14 7.4, 25 7.6, 35 8");
        if (!look.IsSoft || look.Wrinkles > 0) Creases();
    }

    // The corners stay where they are while a lid opens, or is pressed down by the brow.
    static Contour Lid(Contour drawn, float opening, float pressure)
    {
        var points = drawn.Spaced(12);
        return new([.. points.Select((point, i) =>
        {
            var along = i / (points.Length - 1f);
            var shut = float.Lerp(points[0].Y, points[^1].Y, along);
            return point with { Y = float.Lerp(shut, point.Y, opening) + pressure * 1.6f * MathF.Sin(MathF.PI * along) * (1 - along) };
        })])
        {
            IsTraced = true,
        };
    }

    void Ball(Contour upper, Contour lower, float x, float width)
    {
        var opening = Contour.Between(upper, lower);
        var radius = drawing.IrisRadius * (look.IsSoft ? 1.06f : 1);
        var y = drawing.IrisY;
        pen.Fill(opening, Silk.Pale(0.4f).Mix(look.Skin, 0.22f));
        using var clip = pen.Inside(opening);
        pen.Fill(Contour.Oval(x, y, radius * width, radius), Ink);
        pen.Fill(Contour.Oval(x, y + 0.4f, (radius - 1.1f) * width, radius - 1.2f), new(0, y - 2), new(0, y + 6), look.Iris.Deep(0.5f),
            look.Iris.Pale(0.12f));
        pen.Fill(Contour.Oval(x, y, radius * 0.45f * width, radius * 0.45f), Color.Rgb(0x0C0808));
        pen.Shade(5, Ink.WithAlpha(0.5f), upper);
        pen.Glow(1, 2, 5, 4, Rouge.WithAlpha(0.6f));
        var glint = radius * 0.2f;
        pen.Fill(Contour.Oval(x + (width > 1 ? -2.6f : 2.2f), Math.Max(y - 1, -2.2f), glint * width, glint), Color.White.WithAlpha(0.9f));
    }

    void Creases()
    {
        pen.Soft(3.5f, look.Shadow((look.Eye == Eye.睡眼 ? 0.45f : 0.16f) + 0.3f * look.Wrinkles), "1 7, 12 11, 24 11, 35 7");
        pen.Line(1, look.SkinLine(0.6f * look.Wrinkles), "3 9, 13 13.5, 25 14.5, 35 10", "38 3, 44 6, 49 11", "40 0, 46 0, 52 2");
    }
}
