namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The nose, with its root at the origin.</summary>
sealed class Noses(Pen pen, Look look)
{
    /// <summary>The line from the root round the tip, the near wing, the nostril, and where the light falls on the tip.</summary>
    sealed record Drawing(Contour Ridge, Contour Wing, Contour Nostril, Vector2 Tip);

    static readonly Dictionary<Nose, Drawing> Drawings = new()
    {
        [Nose.直鼻] = new("3 -9, 5 4, 11 22, 18 42!, 14 48, 6 51", "-11 36, -17 42, -17 48, -11 50", "-10 49, -5 47.6, 2 51", new(9, 41)),
        [Nose.悬胆鼻] = new("4 -4, 4 8, 8 22, 16 35, 18 45, 13 52, 4 54", "-12 35, -20 41, -21 49, -14 52", "-13 51, -7 49, 1 53", new(7, 42)),
        [Nose.鹰鼻] = new("3 -8, 5 1, 15 14, 21 32, 21 48, 14 57!, 5 52", "-9 33, -17 38, -18 45, -12 48", "-12 47, -5 47, 4 53",
            new(13, 44)),
        [Nose.狮鼻] = new("3 6, 5 18, 13 28, 20 37, 19 46, 8 51", "-13 29, -25 36, -27 46, -18 51", "-18 49, -11 44.6, -2 49", new(6, 36)),
        [Nose.翘鼻] = new("3 8, 5 20, 11 30, 17 36, 14 43, 6 46", "-9 33, -15 38, -15 43, -10 46", "-9 45, -4 42.4, 2 45", new(8, 35)),
        [Nose.蒜鼻] = new("4 12, 6 25, 15 32, 21 42, 16 52, 3 55", "-10 34, -21 38, -24 48, -15 53", "-15 52, -9 50, -1 54", new(7, 41)),
        [Nose.秀鼻] = new("5 12, 8 26, 14 42, 11 48, 5 50", "-9 39, -13 43, -13 47, -9 49", "-8 48.4, -4 47.6, 1 50", new(6, 41)),
    };

    readonly Drawing drawing = Drawings[look.Nose];

    /// <summary>How much lower than an average one the nose ends.</summary>
    public static float Overhang(Look look) => (look.NoseLength - 1) * 30 + (Drawings[look.Nose].Tip.Y - 41) * 0.5f;

    public void Paint()
    {
        var length = look.NoseLength * (look.IsSoft ? 0.86f : 1) * (1 - look.Mien.Pitch * 0.008f);
        using var place = pen.At(41, 0, 0, look.NoseWidth * (look.IsSoft ? 0.76f : 1), length);
        var depth = look.IsSoft ? 0.6f : 1;
        var tip = drawing.Tip;
        Model(depth, tip);
        pen.Line(look.IsSoft ? 1.5f : 2, look.SkinLine(look.IsSoft ? 0.75f : 0.92f), drawing.Ridge);
        pen.Line(1.7f * MathF.Sqrt(depth), look.SkinLine(0.85f * depth), drawing.Wing);
        pen.Line((look.Nose == Nose.狮鼻 ? 4.6f : 3) * MathF.Sqrt(depth), look.SkinLine(0.9f), drawing.Nostril);
        if (look.Nose is Nose.狮鼻 or Nose.蒜鼻) pen.Line(1.5f, look.SkinLine(0.7f * depth), $"21 {tip.Y}, 26 {tip.Y + 6}, 20 {tip.Y + 13}");
    }

    void Model(float depth, Vector2 tip)
    {
        pen.Soft(6, look.Shadow(0.55f * depth), drawing.Ridge.Moved(3, 2));
        pen.Soft(10, look.Shadow(0.24f * depth), $"-11 -8, -9 14, -10 32, -14 {tip.Y + 8}");
        pen.Glow(-1, tip.Y + 11, 21, 8, look.Shadow(0.7f * depth));
        pen.Glow(tip.X, tip.Y + 1, 13, 10, Rouge.WithAlpha(look.Has(Mark.红鼻) ? 0.9f : 0.14f));
        pen.Soft(4, look.Skin.Pale(0.7f).WithAlpha(0.7f), $"-2 -6, {tip.X - 6} 16, {tip.X - 1} {tip.Y - 8}, {tip.X} {tip.Y + 2}");
        pen.Glow(tip.X, tip.Y - 2, 5, 4, look.Skin.Pale(0.9f).WithAlpha(0.7f));
    }
}
