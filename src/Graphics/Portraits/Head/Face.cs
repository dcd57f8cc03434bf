namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The outline of the face and the modelling of its skin; the features are laid over it.</summary>
sealed class Face(Pen pen, Look look)
{
    const string Crown = "-62 30!, -74 -40, -40 -100, 30 -106, 68 -78";
    const string ManCheek = "68 -78, 78 -48, 82 -21, 78 -2, 81 22, 78 48, 72 76, 64 100, 55 117, 38 124";
    const string ManJaw = "38 124, 14 121, -18 106, -46 84, -58 58, -62 30";
    const string SoftCheek = "68 -78, 78 -48, 80 -22, 79 -2, 80 20, 76 44, 67 70, 55 93, 46 105, 34 108";
    const string SoftJaw = "34 108, 17 103, -9 89, -34 69, -52 46, -62 26";

    /// <summary>Widens or narrows the lower face. Beards follow it too.</summary>
    public static Vector2 JawShape(Look look, Vector2 point)
    {
        static float Around(float y, float middle, float reach) => MathF.Exp(-MathF.Pow((y - middle) / reach, 2));
        var spread = look.Jaw * 0.085f * Around(point.Y, 98, 32) + look.Flesh * 0.11f * Around(point.Y, 72, 38)
            + look.Cheekbones * 0.018f * Around(point.Y, 26, 18);
        var side = point.X - 30;
        var drop = (look.Jaw * 4 * Math.Min(1, Math.Abs(side) / 70) + Math.Max(0, look.Flesh) * 5) * Around(point.Y, 102, 34);
        return new(30 + side * (1 + spread * (side > 0 && spread > 0 ? 1.45f : 0.85f)), point.Y + drop);
    }

    public void Paint()
    {
        var (cheek, jaw) = look.IsSoft ? (SoftCheek, SoftJaw) : (ManCheek, ManJaw);
        Contour outline = string.Join(", ", $"{Crown}, {cheek}, {jaw}".Split(", ").Distinct().SkipLast(1));
        Pen.Scope clip;
        using (pen.Warped(point => JawShape(look, point)))
        {
            pen.Fill(outline, look.Skin);
            clip = pen.Inside(outline);
            ModelSides(look.IsSoft ? 0.5f : 1);
        }
        using (clip)
        {
            ModelFront(look.IsSoft ? 0.55f : 1);
            new FaceMarks(pen, look).PaintUnder();
            new Eyes(pen, look).Paint();
        }
        using (pen.Warped(point => JawShape(look, point)))
        {
            pen.Line(look.IsSoft ? 1.7f : 2.3f, look.SkinLine(), $"{cheek}, {jaw.Split(", ")[1]}");
            pen.Line(look.IsSoft ? 1.4f : 2.1f, look.SkinLine(0.85f), jaw);
        }
        new Features(pen, look).Paint();
        new FaceMarks(pen, look).PaintOver();
    }

    void ModelSides(float depth)
    {
        pen.Wash("66 -90, 70 -40, 73 -18, 68 0, 73 24, 66 52, 62 80, 52 104, 30 116, 0 110, 20 140, 100 120, 110 -90",
            look.Shadow(0.5f * depth), 6);
        pen.Wash("-44 -50, -36 -20, -40 14, -30 48, -16 78, 2 104, 24 120, -10 124, -70 84, -70 -40", look.Shadow(0.32f * depth), 9);
        var hollow = Math.Max(0, 0.2f - look.Flesh * 0.28f + look.Wrinkles * 0.12f);
        if (!look.IsSoft) pen.Soft(15, look.Shadow(hollow), "-52 22, -32 44, -14 60, -10 92");
        pen.Soft(30, look.Shadow(0.4f * depth), "-60 -40, -30 -74, 30 -88, 90 -64");
    }

    void ModelFront(float depth)
    {
        var light = look.Skin.Pale(0.55f);
        pen.Glow(20, -44, 46, 24, light.WithAlpha(0.6f));
        var blush = Rouge.WithAlpha(look.IsSoft ? 0.14f + look.Motif % 7 * 0.022f : 0.13f);
        pen.Glow(-10, 28, 40, 32, blush);
        pen.Glow(74, 30, 16, 24, blush);
        pen.Glow(-6, 21, 30, 14, light.WithAlpha(look.IsSoft ? 0.1f : 0.3f));
        pen.Glow(34, look.IsSoft ? 92 : 106, 17, 10, light.WithAlpha(0.5f));
        pen.Wash("-22 -10, 0 -16, 24 -14, 31 -2, 27 12, 18 6, 0 8, -16 5", look.Shadow(0.4f * depth), 4.5f);
        pen.Wash("46 -14, 62 -16, 80 -12, 78 6, 58 10, 46 8", look.Shadow(0.48f * depth), 4);
    }
}
