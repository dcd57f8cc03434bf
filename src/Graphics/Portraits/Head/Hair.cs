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
        if (look.HasHelmet) PaintTemple();
        else if (look.IsWoman) PaintParted();
        else PaintCombedUp();
        if (look.Has(Mark.披发) && !look.HasHelmet)
            pen.Tresses(Color, 12, 9, "-90 -40, -104 40, -108 130, -132 250", "-76 -10, -84 60, -74 150, -88 280");
    }

    static Color Sheen(Color color) =>
        color.Luminance > 0.4f ? color.Deep(0.5f).WithAlpha(0.55f) : color.Mix(Pigments.Mist, 0.4f).WithAlpha(0.5f);

    // All that a helmet leaves to be seen.
    void PaintTemple() => pen.Fill("-26 -60!, -37 -32, -46 -12, -50 14!, -70 14!, -70 -60!", Color);

    void PaintCombedUp()
    {
        var high = look.Wrinkles * 9 + look.Motif % 3 * 2;
        Contour hairline = look.Hairline switch
        {
            Hairline.美人尖 => $"77 -54, 70 {-72 - high / 2}, 56 {-78 - high}, 37 {-66 - high}!, 12 {-79 - high}, " +
                $"-14 {-72 - high}, -29 -54, -37 -34, -47 -16, -52 4",
            Hairline.方额 => $"78 -50, 72 {-68 - high}!, 36 {-71 - high}, -24 {-66 - high}!, -29 -46, -27 -32!, -44 -16, -52 4",
            _ => $"77 -54, 69 {-74 - high / 2}, 54 {-83 - high}, 34 {-86 - high}, 10 {-84 - high}, " +
                $"-16 {-74 - high}, -33 -54, -42 -34, -48 -16, -52 4",
        };
        if (!look.CoversBrow) pen.Wash(Contour.Between(hairline.Beside(-1), "72 -60, 60 -92, 0 -104, -60 -70, -60 4"), Color, 2.6f);
        pen.Fill(Contour.Between(hairline.Beside(2),
            "77 -58, 68 -90, 38 -116, -14 -127, -66 -108, -95 -64, -99 -14, -86 36, -60 66!, -60 10"), Color);
        Contour[] flow =
        [
            "75 -58, 60 -94, 6 -123", $"37 {-75 - high}, 22 -104, -10 -124", $"-13 {-69 - high}, -26 -98, -22 -124",
            "-43 -18, -58 -70, -32 -122", "-72 50, -96 -30, -48 -116",
        ];
        if (look.CoversBrow) pen.Comb(Sheen(Color), 14, flow[3..]);
        else
        {
            pen.Soft(15, Color.Mix(Pigments.Mist, 0.5f).WithAlpha(0.32f), "-88 -36, -58 -82, -12 -103, 50 -100");
            pen.Comb(Color.WithAlpha(0.5f), 40, flow[1..4]);
            pen.Comb(Sheen(Color), 50, flow);
        }
        new Ears(pen, look).Paint();
        pen.Tresses(Color, 4, 2, "-42 -34, -48 -4, -52 26", "-58 -30, -59 0, -55 30");
        if (look.IsChild) Fringe();
        else if (look.Has(Mark.刘海)) Forelock();
        if (!look.Has(Mark.鬓发)) return;
        pen.Line(6, Color, "20 -86, -10 -72, -32 -38, -41 10, -36 66");
        pen.Line(4, Color, "44 -88, 70 -76, 82 -44, 85 4, 90 50");
        pen.Line(1.6f, Color, "26 -84, 0 -70, -22 -36, -33 8, -42 40", "10 -84, -20 -64, -38 -20, -42 40, -30 92",
            "46 -88, 74 -76, 88 -40, 90 20");
    }

    void PaintParted()
    {
        (Contour near, Contour far) = (look.Motif % 4) switch
        {
            0 => ("38 -74, 10 -66, -20 -48, -40 -22, -52 12", "38 -74, 58 -64, 74 -44, 80 -14"),
            1 => ("34 -80, 4 -79, -22 -64, -34 -40, -47 -20, -53 10", "34 -80, 58 -78, 74 -60, 80 -30"),
            2 => ("58 -76, 30 -60, -8 -46, -38 -24, -52 14", "58 -76, 70 -62, 78 -42, 80 -16"),
            _ => ("37 -70, 16 -78, -14 -68, -30 -42, -42 -8, -53 22", "37 -70, 54 -77, 73 -58, 80 -22"),
        };
        var parting = near.Trace()[0];
        var full = look.Motif / 4 % 3 * 5;
        Contour back = $"22 -122, -18 -126, -70 -108, {-99 - full} -62, {-102 - full} -6, {-86 - full} 40, -50 70!, -56 20";
        Contour farBack = $"16 -123, 48 -114, {74 + full / 2} -88, {84 + full / 2} -50, 81 -14";
        foreach (var (hairline, outline) in (ReadOnlySpan<(Contour, Contour)>)[(far, farBack), (near, back)])
        {
            pen.Wash(Contour.Between(hairline, Contour.Blend(hairline, outline, 0.2f)), Color, 2.2f);
            pen.Fill(Contour.Between(hairline.Moved(-0.5f, -2), outline), Color);
        }
        pen.Soft(17, Color.Mix(Pigments.Mist, 0.5f).WithAlpha(0.34f), "-88 -24, -58 -76, -10 -100, 70 -90");
        pen.Comb(Sheen(Color), 44, near, "28 -100, -24 -90, -70 -44, -84 36", "14 -122, -56 -110, -98 -54, -98 16");
        pen.Comb(Sheen(Color), 12, far, farBack);
        pen.Line(1.2f, look.Skin.Deep(0.5f).WithAlpha(0.7f), $"{parting.X} {parting.Y}, {parting.X - 5} -96, {parting.X - 16} -114");
        new Ears(pen, look).Paint();
        pen.Fill("-46 -16!, -52 0, -56 20!, -62 6, -73 3, -84 14!, -80 -14!", Color);
        pen.Comb(Sheen(Color), 12, "-36 -38, -48 -12, -56 12", "-60 -44, -76 -20, -86 4");
        PaintLooseLocks();
    }

    void PaintLooseLocks()
    {
        if (look.IsChild) Fringe();
        else if (look.Has(Mark.刘海))
        {
            pen.Tresses(Color, 7, 3, "38 -90, 18 -58, -10 -34, -46 -12", "20 -94, -16 -70, -40 -44, -56 -6");
            pen.Tresses(Color, 4, 3, "36 -90, 56 -58, 78 -22", "50 -92, 76 -62, 85 -14");
        }
        if (look.IsChild || look.Motif % 3 == 0) return;
        pen.Line(5, Color, "-44 -28, -51 16, -46 66, -52 128");
        pen.Line(1.3f, Color, "-38 -34, -46 6, -39 48, -30 72", "80 -40, 84 10, 80 60, 84 100");
    }

    void Forelock()
    {
        pen.Tresses(Color, 8, 5, "54 -92, 34 -62, 8 -34", "30 -100, -4 -72, -26 -34", "0 -100, -32 -62, -46 -4");
        pen.Tresses(Color, 3, 4, "50 -92, 66 -66, 70 -34", "60 -92, 80 -64, 86 -22");
    }

    void Fringe() => pen.Tresses(Color, 10, 2, "8 -98, -2 -74, 8 -44", "30 -100, 34 -70, 35 -32", "48 -96, 62 -74, 56 -46");
}
