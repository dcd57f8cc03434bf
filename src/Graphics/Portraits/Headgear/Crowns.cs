namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Crowns and coronets that are pinned through the topknot.</summary>
sealed class Crowns(Pen pen, Look look)
{
    readonly Caps caps = new(pen, look);

    /// <summary>冕冠: a board with strings of jade.</summary>
    public void Imperial()
    {
        for (var i = 0; i < 5; i++) Beads(-168 + i * 13, -186 - i * 2.5f, 8);
        pen.Form("-100 -46!, -84 -116, -70 -172!, 46 -164!, 56 -116, 76 -66!", Lacquer);
        pen.Wire(1.6f, Gold, "-40 -168, -46 -80", "0 -166, 2 -84", "28 -164, 44 -84");
        pen.Cord(6, Jade, "-128 -112, -76 -116", "58 -122, 100 -124");
        caps.Band(Crimson, look.Motif);
        pen.Form("-172 -190!, 62 -156!, 158 -170!, 158 -162!, 62 -147!, -172 -182!", Crimson);
        pen.Form("-172 -190!, -84 -204!, 158 -170!, 62 -156!", Lacquer);
        for (var i = 0; i < 8; i++) Beads(66 + i * 13, -148 - i * 2, 9);
        caps.Strap();
    }

    /// <summary>远游冠: ribbed, and rolled backwards at the top.</summary>
    public void Princely()
    {
        caps.Dome(Lacquer);
        pen.Form("-70 -100!, -84 -150, -76 -190, -40 -208, -6 -190, 10 -96!", Lacquer.Deep(0.2f));
        pen.Wire(1.8f, Gold, "-66 -108, -76 -150, -68 -184, -44 -190, -34 -168, -48 -156, -56 -168");
        Contour left = "-48 -207, -16 -196, 0 -150, 2 -84", right = "-4 -214, 34 -200, 58 -150, 68 -80";
        pen.Form(Contour.Between(left, right), Lacquer.Pale(0.06f));
        for (var i = 0; i <= 5; i++) pen.Wire(1.7f, Gold, Contour.Blend(left, right, i / 5f));
        pen.Cord(5, Jade, "-126 -116, -72 -122", "66 -130, 98 -133");
        pen.Metal("38 -132!, 50 -112, 58 -80!, 16 -82!, 24 -112", Gold);
        pen.Bead(37, -101, 6, Cinnabar);
        caps.Band(Lacquer, look.Motif);
        caps.Strap();
    }

    /// <summary>束发冠: a small cap on the topknot alone.</summary>
    public void Coronet()
    {
        Knot();
        var metal = look.IsArmoured ? look.Armour == Silver ? Silver : Gold : look.Has(Mark.锦袍) ? Gold : look.Motif % 2 == 0 ? Jade : Lacquer;
        pen.Cord(4.5f, metal == Lacquer ? Silk : metal, "-86 -130, 52 -142");
        pen.Bead(-88, -130, 5, metal);
        Contour left = "-34 -112, -40 -146, -30 -172", right = "20 -114, 24 -150, 6 -180";
        pen.Metal("-52 -110!, -58 -140, -48 -166, -14 -183, 12 -176, 24 -148, 20 -114!, -14 -109", metal);
        for (var i = 0; i < 4; i++) pen.Wire(1, metal == Lacquer ? Gold : metal.Deep(0.7f), Contour.Blend(left, right, i / 4f));
        pen.Border("-54 -106, -16 -104, 23 -110", -12, metal == Lacquer ? Gold : metal);
        pen.Bead(2, -122, 6, look.Robe == Silk ? Azurite : Cinnabar);
    }

    /// <summary>The three-pronged golden crown of a champion.</summary>
    public void Warlike()
    {
        Knot();
        pen.Metal("-58 -104!, -74 -160!, -42 -144!, -34 -180!, -14 -152!, 6 -196!, 20 -152!, 44 -170!, 36 -108!, -10 -100", Gold);
        pen.Border("-60 -100, -12 -98, 38 -105", -18, Gold.Deep(0.15f), 0);
        pen.Bead(6, -140, 10, Cinnabar);
        pen.Border("-98 -30, -62 -45, -14 -58, 40 -61, 80 -54", -15, Gold, 1);
        pen.Metal("40 -92!, 54 -70!, 40 -50!, 24 -70!", Gold);
        pen.Bead(39, -70, 6, Cinnabar);
    }

    public void PheasantTails()
    {
        Feather.Paint(pen, "-30 -140, -80 -236, -180 -268, -290 -200, -340 -50", 9, Apricot.Deep(0.12f), barred: true);
        Feather.Paint(pen, "10 -140, 44 -234, 124 -270, 204 -226, 226 -120", 8, Apricot.Deep(0.12f), barred: true);
    }

    /// <summary>道冠: a lotus of jade.</summary>
    public void Lotus()
    {
        Knot();
        pen.Cord(4, Ochre, "-92 -128, 58 -138");
        foreach (var degrees in (ReadOnlySpan<int>)[-42, 42, -20, 20, 0])
            using (pen.At(-16 + degrees * 0.3f, -110, degrees))
                pen.Form("-10 0!, -18 -30, 0 -66!, 18 -30, 10 0!", look.Motif % 2 == 0 ? Jade : Gold, 1.3f);
        pen.Border("-46 -106, -16 -103, 16 -108", -10, Gold);
    }

    public void Knot() =>
        Hair.Coil(pen, look.HairColor, "-46 -110, -52 -140, -22 -164, 12 -146, 14 -114", "-50 -112, -46 -146, -14 -164", "0 -108, 16 -126, 12 -150");

    void Beads(float x, float y, int count)
    {
        for (var i = 0; i < count; i++) pen.Bead(x, y + 6 + i * 10, 3.6f, i % 3 == 0 ? Cinnabar : i % 3 == 1 ? Silk : Jade);
    }
}
