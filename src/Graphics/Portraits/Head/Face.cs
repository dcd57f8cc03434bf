namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The outline of the face and the modelling of its skin; the features are laid over it.</summary>
sealed class Face(Pen pen, Look look)
{
    const string Crown = "-62 30!, -74 -40, -40 -100, 30 -106, 68 -78";

    Color Blush => Rouge.WithAlpha(look.IsSoft ? 0.14f + look.Motif % 7 * 0.022f : 0.13f);

    /// <summary>Fits what is drawn for the average man's jaw, a beard, to this one.</summary>
    public static Vector2 OnJaw(Look look, Vector2 point)
    {
        var lower = Math.Clamp((point.Y - 30) / 80, 0, 1);
        var breadth = look.FaceShape switch { FaceShape.尖脸 => -0.1f, FaceShape.蛋脸 => -0.05f, FaceShape.燕颔 => 0.06f, _ => 0 };
        return JawShape(look, point + new Vector2((point.X - 34) * breadth, JawDrawing.Of(look).ChinY - 124) * lower);
    }

    /// <summary>Widens or narrows the lower face.</summary>
    public static Vector2 JawShape(Look look, Vector2 point)
    {
        static float Around(float y, float middle, float reach) => MathF.Exp(-MathF.Pow((y - middle) / reach, 2));
        var spread = look.Jaw * 0.05f * Around(point.Y, 98, 32) + look.Flesh * 0.11f * Around(point.Y, 72, 38)
            + look.Cheekbones * 0.018f * Around(point.Y, 26, 18);
        var side = point.X - 30;
        var drop = (look.Jaw * 2.5f * Math.Min(1, Math.Abs(side) / 70) + Math.Max(0, look.Flesh) * 5) * Around(point.Y, 102, 34);
        return new(30 + side * (1 + spread * (side > 0 && spread > 0 ? 1.1f : 0.85f)), point.Y + drop);
    }

    public void Paint()
    {
        var drawing = JawDrawing.Of(look);
        Contour outline = $"{Crown}, {drawing.Cheek}, {drawing.Jaw}";
        Pen.Scope clip;
        using (pen.Warped(point => JawShape(look, point))) pen.Fill(outline, look.Skin);
        ModelFront(look.IsSoft ? 0.55f : 1);
        using (pen.Warped(point => JawShape(look, point)))
        {
            clip = pen.InsideOutlined(outline);
            ModelSides(look.IsSoft ? 0.5f : 1);
        }
        using (clip)
        {
            ModelFarSide();
            new FaceMarks(pen, look).PaintUnder();
            new Eyes(pen, look).Paint();
            new Brows(pen, look).Paint();
        }
        using (pen.Warped(point => JawShape(look, point)))
        {
            pen.Line(look.IsSoft ? 1.7f : 2.3f, look.SkinLine(), $"68 -78, {drawing.Cheek}, {drawing.Jaw.Split(", ")[0]}");
            pen.Line(look.IsSoft ? 1.4f : 2.1f, look.SkinLine(0.85f), $"{drawing.Chin}, {drawing.Jaw}, -62 30");
        }
        new Noses(pen, look).Paint();
        new Mouths(pen, look).Paint();
        new FaceMarks(pen, look).PaintOver();
    }

    void ModelSides(float depth)
    {
        pen.Wash("66 -90, 70 -40, 73 -18, 68 0, 73 24, 66 52, 62 80, 52 104, 30 116, 0 110, 20 134, 92 120, 92 -90",
            look.Shadow(0.5f * depth), 6);
        pen.Soft(30, look.Shadow(0.3f * depth),
            look.HasFullBeard ? "-56 -70, -54 -10, -48 70" : "-56 -70, -54 -10, -50 46, -26 92, 20 132");
        var boniness = look.FaceShape switch { FaceShape.高颧 => 0.36f, FaceShape.蛋脸 or FaceShape.圆脸 or FaceShape.燕颔 => 0, _ => 0.18f };
        var hollow = Math.Max(0, boniness - look.Flesh * 0.24f + look.Wrinkles * 0.12f);
        if (!look.IsSoft && !look.HasFullBeard && hollow > 0.08f) pen.Soft(15, look.Shadow(hollow), "-52 22, -32 44, -14 60, -10 92");
        if (!look.CoversBrow) pen.Soft(30, look.Shadow(0.4f * depth), "-60 -40, -30 -74, 30 -88, 90 -64");
    }

    void ModelFront(float depth)
    {
        var light = look.Skin.Pale(0.55f);
        pen.Glow(20, -44, 46, 24, light.WithAlpha(0.6f));
        pen.Glow(-10, 28, 40, 32, Blush);
        if (!look.IsSoft) pen.Glow(-6, 21, 30, 14, light.WithAlpha(0.3f));
        pen.Glow(34, JawDrawing.Of(look).ChinY - 17, 17, 10, light.WithAlpha(0.5f));
        pen.Wash("-22 -10, 0 -16, 24 -14, 31 -2, 27 12, 18 6, 0 8, -16 5", look.Shadow(0.4f * depth), 4.5f);
    }

    void ModelFarSide()
    {
        pen.Glow(74, 30, 16, 24, Blush);
        pen.Wash("46 -14, 62 -16, 80 -12, 78 6, 58 10, 46 8", look.Shadow(look.IsSoft ? 0.26f : 0.48f), 4);
    }
}
