namespace Fenggu.Graphics.Portraits;

/// <summary>The hair on the head, combed up to the crown, and what hangs down from it.</summary>
sealed class Hair(Pen pen, Look look)
{
    Color Color => look.HairColor;

    /// <summary>A knot or coil of hair: its outline, and two or more hairs that show how it is wound.</summary>
    public static void Coil(Pen pen, Color color, Contour area, params Contour[] flow)
    {
        pen.Form(area, color, 1.2f);
        using var clip = pen.Inside(area);
        pen.Comb(Sheen(color), 16 * (flow.Length - 1), flow);
    }

    public void PaintBehind()
    {
        if (!look.Has(Mark.披发) && !(look.Dress == Dress.襦裙 && look.Age < 45 && look.Hat != Hat.高髻)) return;
        pen.Fill("-90 -30, -104 60, -112 200!, 66 200!, 72 90, 60 0", Color.Deep(0.3f));
        pen.Tresses(Color, 14, 8, "-88 -60, -108 20, -114 120, -150 250", "-50 -20, -60 100, -70 250");
        pen.Tresses(Color, 8, 7, "40 0, 46 120, 60 240", "74 -50, 84 40, 80 130, 104 240");
    }

    public void Paint()
    {
        if (look.IsSoft) PaintParted();
        else PaintCombedUp();
        if (look.Has(Mark.披发) && !look.HasHelmet)
            pen.Tresses(Color, 12, 9, "-90 -40, -104 40, -108 130, -132 250", "-76 -10, -84 60, -74 150, -88 280");
    }

    static Color Sheen(Color color) => color.Luminance > 0.4f ? color.Deep(0.5f).WithAlpha(0.55f) : color.Mix(Pigments.Mist, 0.4f).WithAlpha(0.5f);

    void PaintCombedUp()
    {
        var high = look.Wrinkles * 9 + look.Motif % 3 * 2;
        Contour hairline = $"77 -54, 69 {-72 - high / 2}, 54 {-80 - high}, 36 {-77 - high}, 12 {-81 - high}, -14 {-72 - high}, -29 -54, -37 -34, -47 -16, -52 4";
        pen.Wash(Contour.Between(hairline.Beside(-1), "72 -60, 60 -92, 0 -104, -60 -70, -60 4"), Color, 2.6f);
        pen.Fill(Contour.Between(hairline.Beside(2), "77 -58, 68 -90, 38 -116, -14 -127, -66 -108, -95 -64, -99 -14, -86 36, -60 66!, -60 10"), Color);
        Contour[] flow =
        [
            "75 -58, 60 -94, 6 -123", $"37 {-75 - high}, 22 -104, -10 -124", $"-13 {-69 - high}, -26 -98, -22 -124",
            "-43 -18, -58 -70, -32 -122", "-72 50, -96 -30, -48 -116",
        ];
        pen.Soft(15, Color.Mix(Pigments.Mist, 0.5f).WithAlpha(0.32f), "-88 -36, -58 -82, -12 -103, 50 -100");
        pen.Comb(Color.WithAlpha(0.5f), 40, flow[1..4]);
        pen.Comb(Sheen(Color), 50, flow);
        new Features(pen, look).PaintEar();
        pen.Tresses(Color, 4, 2, "-42 -34, -48 -4, -52 26", "-58 -30, -59 0, -55 30");
        if (!look.Has(Mark.鬓发)) return;
        pen.Line(6, Color, "20 -86, -10 -72, -32 -38, -41 10, -36 66");
        pen.Line(4, Color, "44 -88, 70 -76, 82 -44, 85 4, 90 50");
        pen.Line(1.6f, Color, "26 -84, 0 -70, -22 -36, -33 8, -42 40", "10 -84, -20 -64, -38 -20, -42 40, -30 92", "46 -88, 74 -76, 88 -40, 90 20");
    }

    void PaintParted()
    {
        Contour mass = "80 -14!, 74 -44, 58 -64, 38 -72!, 10 -66, -20 -48, -40 -22, -52 12!, -64 4, -60 30, -50 60!, -52 74!, -88 42, -108 -10, -102 -64, -70 -108, " +
            "-14 -126, 42 -118, 78 -88, 90 -48";
        pen.Shade(-9, Color.WithAlpha(0.7f), "81 -10, 75 -46, 58 -67, 34 -75", "44 -75, 10 -69, -21 -50, -41 -24, -53 12");
        pen.Fill(mass.Moved(-0.5f, -2), Color);
        Contour[] near = ["38 -69, 4 -60, -32 -28, -54 18", "28 -96, -24 -86, -70 -40, -84 36", "4 -123, -56 -110, -100 -54, -100 16"];
        pen.Soft(15, Color.Mix(Pigments.Mist, 0.5f).WithAlpha(0.32f), "-84 -30, -56 -72, -10 -96, 66 -88");
        pen.Comb(Sheen(Color), 48, near);
        pen.Comb(Sheen(Color), 14, "39 -72, 64 -58, 80 -18", "10 -122, 66 -98, 88 -44");
        new Features(pen, look).PaintEar();
        pen.Tresses(Color, 7, 1, "30 -73, -16 -51, -42 -18, -54 18", "-10 -70, -50 -40, -72 -12, -88 6");
        if (look.Has(Mark.刘海))
        {
            pen.Tresses(Color, 7, 3, "38 -86, 18 -56, -10 -32, -46 -12", "20 -90, -16 -66, -40 -40, -56 -6");
            pen.Tresses(Color, 4, 3, "36 -86, 56 -56, 78 -22", "50 -88, 76 -60, 86 -14");
        }
        if (look.IsChild) pen.Tresses(Color, 12, 3, "20 -96, 0 -70, -4 -36", "40 -96, 60 -70, 66 -38");
        else if (look.Motif % 3 > 0) pen.Tresses(Color, 2, 5, "-44 -24, -49 20, -44 66, -50 126", "-49 -20, -53 20, -47 66, -50 104");
    }
}
