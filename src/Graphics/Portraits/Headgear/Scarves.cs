namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Headgear of soft cloth.</summary>
sealed class Scarves(Pen pen, Look look)
{
    readonly Caps caps = new(pen, look);

    Color Cloth => look.Scarf ?? (look.Motif % 3 == 0 ? Soot : look.Robe.Deep(0.35f));

    /// <summary>纶巾: high, of silk ribs that roll backwards.</summary>
    public void Ribbed()
    {
        pen.Form("-100 -40!, -104 -110, -96 -164, -62 -192, -20 -180, 0 -70!", Cloth.Deep(0.15f));
        pen.Fold(Cloth, 10, "-84 -60, -90 -130, -72 -170, -48 -164, -50 -140, -66 -142");
        Contour left = "-68 -190, -38 -184, -26 -140, -32 -70", right = "6 -200, 46 -188, 70 -136, 79 -66";
        pen.Form(Contour.Between(left, right), Cloth);
        for (var i = 1; i < 7; i++) pen.Fold(Cloth, 9, Contour.Blend(left, right, i / 7f));
        caps.Band(Cloth.Deep(0.25f));
        pen.Form("30 -80!, 52 -78!, 52 -61!, 30 -62!", Jade, 1.2f);
    }

    public void Ribbons()
    {
        pen.Form("-96 -60!, -122 40, -132 130, -176 230!, -146 236!, -110 140, -100 40, -76 -40!", Cloth);
        pen.Form("60 -60!, 92 40, 96 120, 128 220!, 104 226!, 76 130, 60 40!", Cloth.Deep(0.25f));
    }

    /// <summary>幅巾: a whole width of silk, tied over the topknot and hanging down the back.</summary>
    public void Soft()
    {
        pen.Form("-102 -30!, -104 -90, -82 -132, -70 -166, -30 -180, 14 -166, 36 -132, 68 -102, 81 -56!, 0 -60", Cloth);
        pen.Fold(Cloth, 13, "-80 -130, -30 -122, 36 -132", "-40 -174, -50 -150, -46 -126", "-4 -168, 0 -146, -6 -126",
            "-50 -118, -74 -92, -84 -56",
            "-20 -118, -28 -98, -30 -76", "16 -122, 36 -102, 44 -80");
        caps.Band(Cloth);
    }

    public void Drape()
    {
        pen.Form("-96 -70!, -120 10, -130 100, -160 200!, -50 190!, -40 0!", Cloth.Deep(0.12f));
        pen.Fold(Cloth, 14, "-102 -10, -110 90, -132 190", "-88 40, -92 120, -100 186");
    }

    /// <summary>包巾: wound about the whole head.</summary>
    public void Wrapped()
    {
        pen.Form("-56 -112, -66 -148, -36 -172, 4 -164, 18 -126", Cloth);
        pen.Fold(Cloth, 9, "-44 -164, -46 -144, -36 -124", "-12 -166, -6 -146, -12 -126");
        pen.Form("-103 -24!, -104 -80, -70 -120, -14 -132, 44 -120, 76 -90, 83 -52!, 0 -58", Cloth);
        pen.Fold(Cloth, 13, "-100 -62, -50 -92, 10 -108, 56 -110", "-86 -98, -46 -114, 0 -122", "78 -78, 40 -92, 4 -104");
        pen.Cord(4, look.Trim, "-60 -122, -22 -128, 20 -128");
        Fillet();
    }

    /// <summary>缁撮: a square of cloth tied over the topknot.</summary>
    public void Topknot()
    {
        pen.Form("-44 -118!, -84 -104, -112 -60, -124 -6!, -106 -14!, -98 -62, -72 -98", Cloth);
        pen.Form("-46 -110!, -58 -142, -40 -170, -4 -174, 18 -148, 12 -114!", Cloth);
        pen.Fold(Cloth, 9, "-38 -164, -40 -140, -30 -118", "-8 -168, 0 -144, -6 -120");
        pen.Cord(6, Cloth.Pale(0.25f), "-50 -114, -18 -112, 15 -118");
    }

    /// <summary>抹额: a band about the brow.</summary>
    public void Headband()
    {
        new Crowns(pen, look).Knot();
        pen.Cord(6, Cloth, "-48 -116, -18 -113, 15 -119");
        Fillet();
    }

    public void Ends()
    {
        pen.Form("-96 -44!, -136 -30, -160 16, -190 46!, -150 44, -124 4, -94 -22!", Cloth);
        pen.Form("-96 -36!, -122 20, -120 80, -142 134!, -106 104, -98 40, -84 -16!", Cloth.Deep(0.2f));
    }

    void Fillet()
    {
        caps.Band(Cloth);
        pen.Fold(Cloth, 7, "-96 -36, -40 -56, 20 -64, 78 -70", "-70 -56, -20 -72, 30 -76");
        pen.Form(Contour.Oval(-102, -34, 11, 14), Cloth);
        if (!look.IsArmoured || look.Armour == Leather) return;
        pen.Metal(Contour.Oval(40, -72, 13, 15), Gold);
        pen.Bead(40, -72, 7, look.Motif % 2 == 0 ? Jade : Cinnabar);
    }
}
