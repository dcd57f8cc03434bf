namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Straw, fur and feathers: what is worn in the fields and beyond the borders.</summary>
sealed class FrontierHats(Pen pen, Look look)
{
    public void StrawBrim() => pen.Form("-176 -36, -100 -84, 60 -100, 164 -62, 110 -22, -20 -6, -120 -10", Rattan.Deep(0.5f));

    public void Straw()
    {
        pen.Shade(30, look.Shadow(0.7f), "-56 -46, 0 -58, 84 -56");
        Contour cone = "-178 -38!, -90 -104, -14 -168!, 70 -116, 166 -62!, 60 -62, -60 -54";
        pen.Form(cone, Rattan.Pale(0.15f));
        pen.Comb(Rattan.Deep(0.6f), 44, "-14 -168, -90 -104, -178 -38", "-14 -168, -8 -58", "-14 -168, 70 -116, 166 -62");
        pen.Wire(1.4f, Rattan.Deep(0.6f), "-72 -118, -10 -118, 52 -126", "-126 -76, -10 -86, 116 -90");
        pen.Cord(4, Rattan, "-178 -38, -60 -54, 60 -62, 166 -62");
        new Caps(pen, look).Strap();
    }

    public void FurCap()
    {
        var fur = look.Motif % 2 == 0 ? Hemp.Pale(0.3f) : Ochre.Deep(0.15f);
        pen.Form("-98 -60!, -84 -124, -44 -172, -24 -200!, 16 -164, 58 -120, 78 -70!", look.Robe);
        pen.Fold(look.Robe, 14, "-24 -196, -34 -140, -44 -86", "-20 -194, 10 -140, 30 -90");
        pen.Bead(-24, -200, 9, Gold);
        pen.Shade(16, look.Shadow(0.7f), "-46 -40, 0 -50, 82 -46");
        pen.Fur("-100 -30, -112 40, -108 130", 34, fur);
        pen.Fur("-106 -42, -60 -62, 0 -76, 50 -78, 86 -68", 46, fur);
    }

    public void Feathers()
    {
        var count = 3 + look.Motif % 3;
        for (var i = count - 1; i >= 0; i--)
            using (pen.At(26 - i * 15, -96, 6 - i * 17))
                Feather.Paint(pen, "0 0, 6 -80, -22 -166", 15, i % 2 == 0 ? Teal.Pale(0.2f) : look.Motif % 2 == 0 ? Silk : Apricot,
                    barred: i % 2 == 1, tip: Jade);
    }

    public void FeatherBand()
    {
        var cloth = look.Robe.Deep(0.3f);
        if (!look.IsWoman)
        {
            pen.Form("-104 -30!, -116 -76, -84 -118, -16 -134, 52 -124, 88 -94, 82 -56!, 0 -60", cloth);
            pen.Fold(cloth, 12, "-112 -66, -50 -92, 20 -106, 70 -110", "-98 -102, -46 -116, 10 -124");
        }
        new Caps(pen, look).Band(look.Trim, 1);
        pen.Studs("-98 -22, -64 -38, -14 -52, 40 -56, 78 -50", 17, 3.4f, Silver);
        using var place = pen.At(38, -88, 0, look.IsWoman ? 0.7f : 1);
        pen.Metal("0 16!, -34 4, -52 -26, -44 -58!, -36 -28, -16 -12, 14 -12, 30 -28, 34 -56!, 43 -26, 28 4", Silver);
        pen.Metal(Contour.Oval(0, 2, 17, 19), Gold);
        pen.Bead(0, 2, 8, Cinnabar);
    }
}
