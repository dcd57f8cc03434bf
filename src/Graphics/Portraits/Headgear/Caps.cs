namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The lacquered caps of office.</summary>
sealed class Caps(Pen pen, Look look)
{
    Color Cloth => look.Scarf ?? Lacquer;

    /// <summary>进贤冠: a sloping bridge with one to three ribs over a cap with two ears at the back.</summary>
    public void Official()
    {
        pen.Form("-40 -100!, -46 -160, -38 -178!, -14 -140, 0 -100!", Lacquer.Deep(0.3f));
        Dome(Lacquer);
        pen.Form("-62 -128!, -56 -152!, 14 -200!, 20 -106!", Lacquer.Deep(0.35f));
        pen.Form("14 -200!, 60 -194!, 58 -146, 60 -96!, 18 -100!, 17 -150", Lacquer.Pale(0.08f));
        var ribs = 1 + look.Motif % 3;
        for (var i = 1; i <= ribs; i++)
            pen.Wire(1.6f, Gold, Contour.Blend("14 -199, 17 -150, 18 -100", "60 -194, 58 -146, 60 -96", i / (ribs + 1f)));
        pen.Wire(1.2f, Lacquer.Pale(0.35f), "-56 -152, 14 -200!, 60 -194");
        pen.Form("-102 -44!, -106 -110, -96 -168!, -70 -128, -52 -72!", Lacquer);
        Band(Lacquer);
        Strap();
    }

    /// <summary>平巾帻: low in front, rising behind.</summary>
    public void Flat()
    {
        pen.Form("-100 -50!, -100 -112, -80 -158, -44 -166, -14 -146, 0 -110!", Cloth.Deep(0.2f));
        Dome(Cloth);
        pen.Fold(Cloth, 12, "-64 -80, -56 -108, -30 -128", "-16 -86, -10 -112, 4 -128");
        pen.Cord(4, Gold, "-122 -112, -78 -118");
        Band(Cloth);
    }

    /// <summary>武弁: a cage of gauze over a red cap.</summary>
    public void Military()
    {
        var cap = look.Scarf ?? (look.Motif % 3 == 0 ? Crimson : look.Robe);
        Dome(cap);
        Band(cap);
        Contour cage = "-104 6!, -108 -80, -92 -158!, -20 -172, 62 -160!, 78 -120, 84 -76!, 30 -88, -40 -76!, -54 -40, -60 -6!";
        pen.Fill(cage, Lacquer.WithAlpha(0.8f));
        using (pen.Inside(cage))
        {
            pen.Comb(Ash.WithAlpha(0.4f), 30, "-100 -175, -116 10", "66 -175, 92 10");
            pen.Comb(Ash.WithAlpha(0.3f), 26, "-112 -160, -20 -174, 90 -160", "-112 10, -20 -4, 90 10");
        }
        pen.Wire(2.4f, Ink, "-60 -6!, -104 6!, -108 -80, -92 -158!, -20 -172, 62 -160!, 78 -120, 84 -76");
        pen.Cord(2, Gold, "84 -76, 30 -88, -40 -76!, -54 -40, -60 -6");
        Badge(42, -116);
        Strap();
    }

    public void Plumes()
    {
        Feather.Paint(pen, "-92 -100, -108 -190, -150 -240, -204 -232", 12, Silk, barred: true);
        Feather.Paint(pen, "20 -110, 14 -200, -26 -252, -80 -256", 11, Silk, barred: true);
    }

    /// <summary>高冠: tall, leaning back, with a badge.</summary>
    public void Tall()
    {
        pen.Form("-100 -48!, -90 -130, -74 -196!, -20 -212, 36 -202!, 58 -140, 76 -70!", Cloth);
        pen.Fold(Cloth, 16, "-24 -208, -14 -150, -10 -84");
        pen.Wire(1.2f, Gold.WithAlpha(0.8f), "-72 -188, -20 -203, 37 -194");
        Badge(32, -118);
        Band(Cloth);
        Strap();
    }

    public void Dome(Color color) => pen.Form("-100 -40!, -96 -88, -62 -122, -8 -134, 44 -120, 72 -92, 80 -62!, 0 -66", color);

    public void Band(Color color, int? motif = null)
    {
        pen.Shade(13, look.Shadow(0.6f), "-44 -44, -10 -53, 40 -57, 80 -50");
        Contour rim = "-101 -22, -64 -39, -14 -53, 40 -57, 80 -51";
        pen.Form(Contour.Between(rim, "-101 -50, -64 -66, -14 -79, 40 -82, 77 -76"), color.Pale(0.04f));
        if (motif is { } kind) pen.Motifs("-90 -28, -64 -40, -14 -54, 40 -58, 73 -53", -23, color, kind);
        pen.Soft(9, color.Pale(0.5f).WithAlpha(0.3f), "-70 -52, -14 -68, 40 -71");
    }

    /// <summary>The cord that passes before the ear and is tied under the chin.</summary>
    public void Strap()
    {
        if (look.HasFullBeard) return;
        using var jaw = pen.Warped(point => Face.JawShape(look, point));
        var drawing = JawDrawing.Of(look);
        var color = look.Motif % 2 == 0 ? Crimson : Lacquer;
        var (alongJaw, knot) = (drawing.Jaw.Replace("!", "").Split(", ")[1..].Reverse(), drawing.ChinY - 3);
        pen.Wire(2.2f, color, $"-56 -42, -58 20, {string.Join(", ", alongJaw)}, 12 {knot}");
        using var tied = pen.At(12, knot);
        pen.Wire(2.2f, color, "0 0, -16 8, -18 20, -6 14, 0 0!, -4 34, 0 66", "0 0, 6 24, 8 52");
    }

    void Badge(float x, float y)
    {
        using var place = pen.At(x, y, -4);
        pen.Metal("0 -24!, 14 -10, 12 18!, -13 18!, -15 -10", Gold, 1.2f);
        pen.Wire(1, Gold.Deep(0.7f), "0 -14, -8 -2, -5 12, 0 2!, 5 12, 8 -2, 0 -14");
        pen.Bead(0, -3, 3, Jade);
    }
}
