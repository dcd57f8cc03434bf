namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The lacquered caps of office.</summary>
sealed class Caps(Pen pen, Look look)
{
    Color Cloth => look.Scarf ?? Gauze;

    // Every man's cap is cut and dyed for him.
    Color Gauze => Lacquer.Mix((look.Motif / 5 % 4) switch { 0 => Wine, 1 => Azurite, 2 => Leather, _ => Lacquer }, 0.3f);

    Color Brow => look.Scarf ?? (look.Motif / 7 % 4) switch { 0 => look.Robe.Deep(0.3f), 1 => look.Trim.Deep(0.15f), _ => Gauze };

    /// <summary>进贤冠: a sloping bridge with one to three ribs over a cap with two ears at the back.</summary>
    public void Official()
    {
        var ears = (look.Motif / 2 % 3) switch { 0 => 0.45f, 1 => 0.8f, _ => 1.2f };
        using (pen.At(0, -100, 0, 1, ears)) pen.Form("-40 0!, -46 -60, -38 -78!, -14 -40, 0 0!", Gauze.Deep(0.3f));
        Dome(Gauze);
        using (Cut()) Bridge();
        using (pen.At(0, -60, 0, 1, Math.Max(ears, 0.6f))) pen.Form("-102 16!, -106 -50, -96 -108!, -70 -68, -52 -12!", Gauze);
        Band(Brow, look.Motif % 5 < 2 ? look.Motif : null);
        Insignia();
        Strap();
    }

    void Bridge()
    {
        pen.Form("-62 -128!, -56 -152!, 14 -200!, 20 -106!", Gauze.Deep(0.35f));
        pen.Form("14 -200!, 60 -194!, 58 -146, 60 -96!, 18 -100!, 17 -150", Gauze.Pale(0.08f));
        var ribs = 1 + look.Motif % 3;
        for (var i = 1; i <= ribs; i++)
            pen.Wire(2.2f, Gold, Contour.Blend("14 -199, 17 -150, 18 -100", "60 -194, 58 -146, 60 -96", i / (ribs + 1f)));
        pen.Wire(1.2f, Gauze.Pale(0.35f), "-56 -152, 14 -200!, 60 -194");
    }

    // What stands above the dome is higher or lower, and leans forwards or back.
    Pen.Scope Cut()
    {
        var (height, rake) = (look.Motif % 4) switch { 0 => (1f, 0f), 1 => (0.62f, 0.3f), 2 => (1f, -0.42f), _ => (0.8f, -0.15f) };
        return pen.Warped(point => point + Math.Max(0, -100 - point.Y) * new Vector2(rake, 1 - height));
    }

    void Insignia()
    {
        switch (look.Motif / 11 % 4)
        {
            case 0: // 簪笔: the clerk's brush behind the ear.
                pen.Cord(4, Rattan.Pale(0.3f), "-50 -44, -112 -122");
                pen.Line(9, Silk, "-108 -116, -118 -130, -128 -148");
                break;
            case 1: // 貂尾: the courtier's sable tail.
                pen.Tresses(Ochre, 12, 4, "-78 -56, -116 -70, -134 -20, -130 40", "-76 -48, -100 -46, -110 -6, -118 50");
                pen.Bead(-74, -52, 8, Gold);
                break;
            case 2:
                pen.Form("28 -80!, 54 -79!, 54 -58!, 28 -59!", Jade.Pale(0.3f), 1.2f);
                break;
        }
    }

    /// <summary>平巾帻: low in front, rising behind.</summary>
    public void Flat()
    {
        pen.Form("-100 -50!, -100 -112, -80 -158, -44 -166, -14 -146, 0 -110!", Cloth.Deep(0.2f));
        Dome(Cloth);
        pen.Fold(Cloth, 12, "-64 -80, -56 -108, -30 -128", "-16 -86, -10 -112, 4 -128");
        pen.Cord(4, look.IsPlain ? Rattan : Gold, "-122 -112, -78 -118");
        Band(Brow);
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
        using (Cut())
        {
            pen.Form("-100 -48!, -90 -130, -74 -196!, -20 -212, 36 -202!, 58 -140, 76 -70!", Cloth);
            pen.Fold(Cloth, 16, "-24 -208, -14 -150, -10 -84");
            pen.Wire(1.2f, Gold.WithAlpha(0.8f), "-72 -188, -20 -203, 37 -194");
        }
        if (look.Motif % 3 != 0) Badge(32, -112);
        Band(Brow);
        Insignia();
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
        var alongJaw = drawing.Jaw.Replace("!", "").Split(", ")[1..].Reverse();
        var knot = drawing.ChinY - 3;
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
