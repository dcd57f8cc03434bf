namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Helmets: one bowl and neck guard, with different brows and crests.</summary>
sealed class Helmets(Pen pen, Look look)
{
    static readonly Contour Bowl = "-108 -20!, -108 -78, -74 -128, -14 -148, 46 -130, 80 -90, 88 -46!, 30 -54, -40 -44";

    Color Steel => look.Armour;

    Color Fittings => Steel == Silver && look.Motif % 2 == 0 ? Silver.Pale(0.2f) : Steel == Leather ? Bronze : Gold;

    Color Tassel => look.Scarf ?? (look.Motif % 4 == 0 ? look.Robe : Cinnabar);

    public void FarGuard()
    {
        if (look.Hat == Hat.凤翅盔)
            using (pen.At(84, -44, 8, -0.5f, 0.9f)) Wing();
        pen.Form("70 -60!, 90 -44, 98 30, 112 104!, 80 128, 20 130!", Steel.Deep(0.6f));
        pen.Cord(5, Fittings.Deep(0.2f), "88 -46, 97 30, 112 104");
    }

    public void Plain()
    {
        Shell();
        pen.Cord(4, Fittings, "-10 -146, 26 -116, 42 -66");
        pen.Wire(1.3f, Steel.Deep(0.85f), "-18 -146, -30 -110, -32 -62", "-24 -146, -66 -108, -78 -50");
        Brow();
        pen.Metal("42 -108!, 50 -88, 62 -78!, 54 -60, 42 -44!, 28 -60, 18 -80!, 32 -88", Fittings);
        pen.Bead(41, -72, 5, Tassel);
        Crest();
    }

    public void Laced()
    {
        Shell();
        using (pen.Inside(Bowl)) pen.Plates("-70 -146, -14 -152, 40 -146", "-124 -24, -40 -52, 30 -60, 104 -50", 3, 11, Steel);
        Brow();
        pen.Metal("-44 -138!, -30 -156, -14 -161, 4 -156, 16 -140!, -14 -134", Fittings);
        if (look.Motif % 2 == 0) Crest();
        else Feather.Paint(pen, "-14 -156, -22 -210, -56 -258", 15, Tassel);
    }

    public void Winged()
    {
        Shell();
        pen.Cord(4, Fittings, "-10 -146, 26 -116, 42 -66");
        Brow();
        pen.Metal("42 -134!, 52 -104, 70 -106!, 64 -78, 42 -46!, 16 -78, 6 -110!, 28 -104", Fittings);
        pen.Wire(1, Fittings.Deep(0.7f), "42 -122, 42 -92", "18 -98, 30 -80", "62 -96, 53 -80");
        pen.Bead(41, -76, 8, Tassel);
        using (pen.At(-62, -24)) Wing();
        Crest();
    }

    public void Lion()
    {
        pen.Tresses(Silk, 22, 10, "0 -150, -70 -196, -150 -150, -190 -30", "-70 -100, -112 -70, -130 0, -140 90");
        Shell();
        Brow();
        using (pen.At(32, -92, 2, 0.98f, 1.05f)) pen.Beast(Fittings);
        using (pen.At(-66, -20, 0, 0.7f)) Wing();
    }

    public void Horned()
    {
        pen.Metal("60 -84!, 104 -110, 116 -156, 98 -204!, 94 -156, 78 -126, 50 -110!", Fittings);
        Shell();
        Brow();
        pen.Metal("6 -72!, -56 -96, -84 -150, -66 -212!, -56 -156, -32 -120, 14 -102!", Fittings);
        using (pen.At(38, -82, 0, 0.58f, 0.66f)) pen.Beast(Fittings);
    }

    void Shell()
    {
        pen.Shade(24, look.Shadow(0.7f), "-60 -38, -10 -48, 40 -50, 84 -48");
        pen.Shade(-14, look.Shadow(0.6f), "-46 -44, -52 20, -48 84");
        Contour hem = "-146 104, -104 126, -54 112";
        pen.Plates("-108 -30, -76 -40, -44 -46", hem, 7, 6, Steel, look.Dress == Dress.鱼鳞甲);
        pen.Border(hem, 13, look.Robe.Deep(0.15f));
        pen.Cord(6, Fittings, "-44 -46, -50 30, -54 122");
        pen.Metal(Bowl, Steel, 2);
        pen.Glow(-42, -104, 30, 22, Steel.Pale(0.8f).WithAlpha(0.6f));
    }

    void Brow()
    {
        pen.Metal(Contour.Between("-111 -16, -64 -33, -14 -45, 20 -46, 42 -38!, 62 -46, 90 -42",
            "-112 -38, -64 -55, -14 -66, 42 -68, 87 -62"), Fittings);
        pen.Studs("-102 -30, -64 -44, -14 -55, 42 -57, 80 -53", 11, 2.6f, Fittings);
    }

    void Crest()
    {
        pen.Cord(7, Fittings, "-14 -146, -16 -192");
        pen.Metal("-36 -142!, -26 -157, -14 -161, -2 -157, 8 -143!, -14 -138", Fittings);
        if (look.Motif % 3 == 0) pen.Tresses(Tassel, 22, 5, "-18 -192, -48 -190, -68 -160, -76 -116", "-16 -190, -18 -160, -18 -126",
            "-14 -192, 14 -188, 32 -160, 40 -122");
        else pen.Tresses(Tassel, 24, 9, "-16 -190, -34 -230, -84 -238, -136 -190, -170 -80",
            "-16 -186, -44 -200, -84 -182, -116 -130, -130 -50");
        pen.Metal("-17 -238!, -9 -206, -16 -190!, -24 -206", Fittings);
        pen.Bead(-16, -189, 7, Fittings);
    }

    void Wing()
    {
        for (var i = 0; i < 5; i++)
            using (pen.At(0, 0, -i * 17, 1 - i * 0.1f))
                pen.Metal("6 0!, 2 -44, -14 -84, -44 -116!, -30 -74, -24 -36, -10 2!", Fittings, 1.3f);
        pen.Metal(Contour.Oval(0, 0, 17, 18), Fittings);
        pen.Bead(0, 0, 7, Tassel);
    }
}
