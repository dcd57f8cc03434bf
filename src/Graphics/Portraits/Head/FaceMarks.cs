namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>What years, temper and war have left on a face, and what is painted on it.</summary>
sealed class FaceMarks(Pen pen, Look look)
{
    public void PaintUnder()
    {
        var age = look.Wrinkles;
        var cheekFold = look.IsSoft ? age * 0.7f : Math.Clamp(age * 0.8f + look.Flesh * 0.15f + look.Mien.Gape * 0.03f, 0, 0.9f);
        Contour nearFold = "20 40, 8 54, 2 70, 3 88", farFold = "62 46, 67 58, 67 76";
        pen.Shade(10, look.Shadow(cheekFold * 0.6f), nearFold);
        pen.Line(1.4f, look.SkinLine(cheekFold * 0.8f), nearFold, farFold);
        pen.Line(1.1f, look.SkinLine(age * 0.55f), "-14 -40, 10 -44, 36 -41, 54 -43, 72 -39", "-8 -51, 14 -54, 38 -51, 66 -52",
            "-26 28, -20 50, -16 76");
        pen.Line(1.4f, look.SkinLine(Math.Clamp(look.Mien.Frown * 0.7f + age * 0.3f - 0.15f, 0, 0.85f)), "31 -30, 34 -20, 32 -10",
            "45 -29, 43 -20, 44 -12");
        if (look.Flesh > 1) pen.Line(1.5f, look.SkinLine(0.6f), "2 100, 18 113, 40 116, 58 106");
        if (look.Has(Mark.纹面)) pen.Line(4, (look.Motif % 2 == 0 ? Silk : Crimson).WithAlpha(0.75f), "4 22, -14 24, -34 18",
            "0 32, -14 34, -32 29", "66 23, 82 19");
    }

    public void PaintOver()
    {
        if (look.Has(Mark.黑痣)) pen.Fill(Contour.Oval(-8, look.IsWoman ? 15 : 52, 1.7f, 1.7f), SkinInk);
        if (look.Has(Mark.花钿)) pen.Line(4, Cinnabar, "38 -32, 38 -47", "36 -32, 30 -41", "40 -32, 45 -41");
        if (look.Has(Mark.伤疤))
        {
            pen.Line(4.5f, look.Skin.Mix(Crimson, 0.45f), "-2 -46, -7 -26, -9 -10", "-11 7, -15 28, -25 56");
            pen.Line(1.2f, look.SkinLine(0.8f), "-11 7, -15 28, -25 56", "-19 18, -7 21", "-23 31, -11 35", "-27 42, -16 47");
        }
        if (!look.Has(Mark.独眼)) return;
        pen.Wire(4, Lacquer, "-60 -44, -10 -36, 52 -10", "72 4, 81 10");
        pen.Form("48 -10, 64 -13, 79 -8, 78 8, 65 16, 51 8", Lacquer);
    }
}
