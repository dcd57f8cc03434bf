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
        var metal = look.IsArmoured && look.Armour == Silver ? Silver
            : look.IsArmoured || look.Has(Mark.锦袍) ? Gold
            : look.Motif % 2 == 0 ? Jade
            : Lacquer;
        var wire = metal == Lacquer ? Gold : metal;
        Knot();
        pen.Cord(4, metal == Lacquer ? Silk : metal, "-20 -137, 58 -143");
        pen.Form("-52 -114!, -60 -146, -48 -172, -22 -178, -8 -150, -10 -112!", metal.Deep(0.22f), 1.4f);
        pen.Wire(1.2f, metal == Lacquer ? Gold : metal.Pale(0.5f), "-47 -122, -53 -148, -44 -166, -28 -166, -24 -152, -34 -148, -38 -156");
        Contour left = "-42 -177, -22 -174, -11 -148, -12 -112", right = "-10 -184, 12 -176, 23 -148, 22 -116";
        pen.Metal(Contour.Between(left, right), metal, 1.4f);
        for (var i = 1; i < 4; i++) pen.Wire(1, metal == Lacquer ? Gold : metal.Deep(0.7f), Contour.Blend(left, right, i / 4f));
        pen.Border("-55 -111, -16 -108, 25 -113", -10, wire);
        pen.Metal("7 -146!, 17 -126!, 7 -108!, -5 -126!", wire, 1);
        pen.Bead(6.5f, -126, 4.6f, look.Robe.Luminance > 0.8f ? Azurite : Cinnabar);
        pen.Cord(4, metal == Lacquer ? Silk : metal, "-94 -130, -36 -135");
        pen.Bead(-95, -130, 5, wire);
    }

    public void Streamers()
    {
        var silk = look.Scarf ?? look.Trim;
        pen.Form("-48 -124!, -96 -96, -118 -20, -128 60, -160 130!, -142 128!, -116 60, -106 -20, -84 -90", silk, 1.2f);
        pen.Form("-60 -100!, -100 -20, -100 70, -116 160!, -100 160!, -88 70, -84 -20", silk.Deep(0.2f), 1.2f);
    }

    /// <summary>The three-pronged golden crown of a champion.</summary>
    public void Warlike()
    {
        Knot();
        pen.Metal("-54 -106!, -60 -134, -78 -158!, -54 -156, -38 -142!, -26 -164, -6 -178, 2 -200!, 10 -176, " +
            "24 -160, 27 -144!, 38 -158, 52 -160!, " +
            "40 -134, 36 -108!, -10 -102", Gold);
        pen.Wire(1, Gold.Deep(0.7f), "-24 -124, -22 -152, 2 -178!, 18 -152, 20 -126", "-44 -122, -48 -140, -62 -150");
        pen.Border("-60 -100, -12 -98, 38 -105", -18, Gold.Deep(0.15f), 0);
        pen.Bead(0, -142, 9, Cinnabar);
        pen.Bead(2, -204, 9, Cinnabar);
        pen.Border("-98 -30, -62 -45, -14 -58, 40 -61, 80 -54", -15, Gold, 1);
        pen.Metal("40 -92!, 54 -70!, 40 -50!, 24 -70!", Gold);
        pen.Bead(39, -70, 6, Cinnabar);
    }

    public void PheasantTails()
    {
        Feather.Paint(pen, "-30 -140, -80 -222, -170 -246, -260 -190, -300 -50", 9, Apricot.Deep(0.12f), barred: true);
        Feather.Paint(pen, "10 -140, 40 -222, 104 -250, 170 -214, 190 -110", 8, Apricot.Deep(0.12f), barred: true);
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
        Hair.Coil(pen, look.HairColor, "-46 -110, -52 -140, -22 -164, 12 -146, 14 -114", "-50 -112, -46 -146, -14 -164",
            "0 -108, 16 -126, 12 -150");

    void Beads(float x, float y, int count)
    {
        for (var i = 0; i < count; i++) pen.Bead(x, y + 6 + i * 10, 3.6f, i % 3 == 0 ? Cinnabar : i % 3 == 1 ? Silk : Jade);
    }
}
