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
        if (!look.Has(Mark.披发) && !(look.IsWoman && look.Dress == Dress.襦裙)) return;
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
        const string hairline = "77 -52!, 66 -70, 42 -73, 10 -74, -20 -70, -30 -54, -38 -36, -46 -20, -50 2, -53 22!, -61 4!";
        Contour mass = $"{hairline}, -76 20, -68 62!, -86 36, -99 -14, -96 -62, -68 -104, -16 -122, 36 -114, 68 -88";
        pen.Wash(mass, Color.WithAlpha(0.7f), 3);
        pen.Fill(mass.Moved(-1.5f, -2), Color);
        Contour[] flow = ["76 -50, 62 -88, 10 -118", "40 -68, 26 -98, -10 -120", "-17 -65, -24 -94, -22 -120", "-42 -16, -56 -70, -32 -118", "-72 50, -96 -30, -50 -112"];
        pen.Soft(14, Color.Mix(Pigments.Mist, 0.5f).WithAlpha(0.3f), "-88 -40, -56 -80, -10 -96, 50 -94");
        pen.Comb(Color.WithAlpha(0.8f), 70, flow[..4]);
        pen.Comb(Sheen(Color), 56, flow);
        new Features(pen, look).PaintEar();
        pen.Tresses(Color, 5, 2, "-40 -30, -47 0, -49 34", "-58 -26, -59 4, -54 40");
    }

    void PaintParted()
    {
        Contour mass = "80 -14!, 74 -44, 58 -64, 38 -72!, 10 -66, -20 -48, -40 -22, -52 12!, -64 4, -76 24, -64 62!, -92 40, -108 -10, -102 -64, -70 -108, " +
            "-14 -126, 42 -118, 78 -88, 90 -48";
        pen.Wash(mass, Color.WithAlpha(0.7f), 3);
        pen.Fill(mass.Moved(-0.5f, -2), Color);
        Contour[] near = ["38 -69, 4 -60, -32 -28, -54 18", "28 -96, -24 -86, -70 -40, -84 36", "4 -123, -56 -110, -100 -54, -100 16"];
        pen.Soft(15, Color.Mix(Pigments.Mist, 0.5f).WithAlpha(0.32f), "-84 -30, -56 -72, -10 -96, 66 -88");
        pen.Comb(Sheen(Color), 48, near);
        pen.Comb(Sheen(Color), 14, "39 -72, 64 -58, 80 -18", "10 -122, 66 -98, 88 -44");
        new Features(pen, look).PaintEar();
        pen.Tresses(Color, 7, 2, "20 -66, -18 -46, -42 -14, -52 24", "-10 -70, -50 -40, -72 -8, -82 14");
        if (look.IsChild) pen.Tresses(Color, 12, 3, "20 -96, 0 -70, -4 -36", "40 -96, 60 -70, 66 -38");
        else pen.Tresses(Color, 2, 5, "-40 -24, -47 20, -42 66, -48 116", "-48 -20, -53 20, -47 66, -50 104");
    }
}
