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
        Contour hairline = $"79 -50, 66 {-68 - high}, 40 {-69 - high}, 10 {-73 - high}, -18 {-68 - high}, -30 -52, -36 -36, -46 -20, -51 4";
        pen.Shade(-9, Color.WithAlpha(0.85f), hairline.Beside(3));
        pen.Fill(Contour.Between(hairline.Beside(1), "79 -56, 70 -94, 32 -116, -16 -123, -68 -104, -96 -62, -99 -14, -86 36, -60 66!, -60 10"), Color);
        Contour[] flow =
        [
            "75 -52, 60 -90, 10 -118", $"40 {-65 - high}, 26 -98, -10 -120", $"-15 {-64 - high}, -24 -94, -22 -120",
            "-42 -16, -56 -70, -32 -118", "-72 50, -96 -30, -50 -112",
        ];
        pen.Soft(14, Color.Mix(Pigments.Mist, 0.5f).WithAlpha(0.3f), "-88 -40, -56 -80, -10 -98, 50 -96");
        pen.Comb(Color.WithAlpha(0.5f), 50, flow[..4]);
        pen.Comb(Sheen(Color), 50, flow);
        new Features(pen, look).PaintEar();
        pen.Tresses(Color, 5, 2, "-40 -34, -47 -2, -51 30", "-58 -30, -59 2, -55 36");
        if (look.Has(Mark.鬓发)) pen.Tresses(Color, 2, 6, "-4 -78, -32 -50, -40 10, -34 76", "-14 -78, -39 -50, -45 10, -38 60");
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
