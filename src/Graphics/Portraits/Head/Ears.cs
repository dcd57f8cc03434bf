namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The near ear, and what hangs from it.</summary>
sealed class Ears(Pen pen, Look look)
{
    public void Paint()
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
}
