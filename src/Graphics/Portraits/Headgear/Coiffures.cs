namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The knots of women and children, and the ornaments pinned in them.</summary>
sealed class Coiffures(Pen pen, Look look)
{
    Color Petals => look.Robe.Luminance > 0.8f ? Silk.Pale(0.5f) : look.Robe.Mix(Rouge, 0.5f).Pale(0.3f);

    public void HighKnot()
    {
        Coil("-76 -96, -104 -140, -88 -178, -48 -176, -20 -110", "-70 -96, -100 -140, -84 -180", "-24 -110, -36 -150, -56 -180");
        Coil("-56 -108, -66 -170, -44 -222, 0 -232, 32 -196, 34 -150, 26 -108", "-54 -108, -64 -176, -30 -230",
            "-10 -108, -16 -170, -4 -232", "28 -108, 36 -170, 12 -228");
    }

    public void FallingKnot()
    {
        Coil("-60 -104, -56 -150, -10 -164, 30 -142, 34 -108", "-60 -110, -40 -156, 10 -160", "-10 -104, 20 -116, 34 -134");
        Coil("-30 -130, -90 -152, -146 -116, -164 -50, -136 -6, -96 -24", "-34 -136, -110 -146, -162 -80, -146 -10",
            "-40 -100, -80 -90, -104 -60, -104 -20");
    }

    public void Loops()
    {
        foreach (var (x, degrees, width) in (ReadOnlySpan<(int, int, float)>)[(8, 22, 0.85f), (-44, -24, 1)])
        {
            using var place = pen.At(x, -112, degrees, width, 1);
            Contour outer = "-14 4, -40 -46, -34 -96, 0 -114, 34 -96, 40 -46, 14 4",
                inner = "-2 -14, -16 -48, -14 -78, 0 -88, 14 -78, 16 -48, 2 -14";
            Coil(Contour.Between(outer, inner), outer, inner);
        }
    }

    public void Serpent()
    {
        Contour outer = "-50 -136, -84 -170, -88 -216, -48 -246, 0 -232, 18 -186, 4 -136";
        Contour inner = "-28 -150, -56 -178, -60 -206, -42 -219, -20 -210, -13 -184, -26 -150";
        Coil(Contour.Between(outer, inner), outer, inner);
        Coil("-74 -104, -80 -136, -40 -162, 14 -158, 38 -130, 30 -104", "-76 -110, -50 -156, 20 -158", "-30 -104, 10 -112, 36 -128");
    }

    public void LowKnot() => Coil("-70 -110, -112 -118, -146 -80, -144 -26, -104 -2, -70 -30", "-76 -116, -136 -100, -142 -24",
        "-70 -80, -96 -60, -96 -6");

    public void Tail()
    {
        pen.Tresses(look.HairColor, 22, 9, "-30 -140, -80 -196, -156 -140, -170 0, -200 170",
            "-36 -120, -72 -140, -108 -90, -112 40, -130 210");
        pen.Form("-50 -136!, -110 -130, -150 -70, -206 -40!, -160 -34, -118 -96", look.Scarf ?? look.Robe);
    }

    public void Clasp()
    {
        using (pen.At(-34, -122, -24))
        {
            pen.Metal("-24 6!, -26 -30!, -10 -22!, 2 -44!, 12 -22!, 26 -30!, 24 6!, 0 10", look.Armour == Silver ? Silver : Gold);
            pen.Bead(2, -10, 6, Cinnabar);
        }
        if (look.Motif % 2 == 0) return;
        pen.Cord(6, look.Scarf ?? look.Robe, "-100 -34, -50 -48, 0 -56, 44 -56, 84 -48");
        pen.Bead(39, -56, 6, Jade);
    }

    public void Pearls()
    {
        Dangle(-112, -160);
        pen.Studs("-62 -140, -24 -132, 16 -138", 9, 3.4f, Silk);
        Flower(28, -112, 0.8f);
    }

    public void Diadem()
    {
        if (!look.Has(Mark.锦袍) && look.Motif % 2 == 0)
        {
            for (var i = 0; i < 3; i++)
                pen.Cord(3, Jade, $"{-128 + i * 6} {-112 - i * 24}, -56 {-108 - i * 9}",
                    $"{92 - i * 8} {-120 - i * 22}, 34 {-114 - i * 9}");
            Flower(-6, -118, 1.2f);
            return;
        }
        Pins();
        for (var i = -2; i <= 2; i++)
            using (pen.At(6 + i * 6, -108, i * 27 + 6, 1 - Math.Abs(i) * 0.12f))
            {
                pen.Metal("0 0!, -9 -28, 0 -52!, 9 -28", Gold, 1);
                pen.Bead(0, -32, 3.4f, i % 2 == 0 ? Cinnabar : Jade);
            }
        pen.Studs("-52 -100, -10 -104, 52 -102", 13, 3.4f, Silk);
        pen.Bead(6, -110, 7, Cinnabar);
    }

    public void Peony()
    {
        Dangle(-150, -96);
        pen.Cord(3, Gold, "20 -128, 84 -150");
        pen.Bead(86, -151, 5, Jade);
        Flower(-70, -96, 1.5f);
        Flower(-92, -58, 0.8f);
    }

    public void Blossoms()
    {
        Dangle(-122, -112);
        pen.Studs("-60 -108, -16 -118, 36 -112", 12, 3.6f, Gold);
        Flower(-62, -100, 0.85f);
        Flower(-84, -76, 0.6f);
        Flower(44, -108, 0.6f);
    }

    public void Pins()
    {
        if (look.Dress != Dress.襦裙)
        {
            pen.Cord(4, Ochre, "-156 -104, -92 -78");
            return;
        }
        if (look.Robe.Luminance < 0.8f) Dangle(-142, -124);
        pen.Cord(3, Jade, "-156 -88, -96 -74");
        Flower(-84, -72, 0.7f);
    }

    /// <summary>总角 and 双丫: a child's two tufts.</summary>
    public void Tufts()
    {
        foreach (var (x, y, degrees) in (ReadOnlySpan<(int, int, int)>)[(50, -106, 32), (-70, -102, -38)])
        {
            using var place = pen.At(x, y, degrees);
            Coil("-20 2, -28 -26, 0 -48, 28 -26, 20 2", "-22 0, -26 -28, 0 -48", "16 2, 26 -16, 20 -40");
            pen.Cord(5, look.IsWoman ? Cinnabar : look.Robe, "-22 -2, 0 2, 22 -2");
            if (look.IsWoman) Flower(-14, 2, 0.6f);
        }
    }

    public void Flower(float x, float y, float size)
    {
        foreach (var (ring, tone) in (ReadOnlySpan<(float, Color)>)[(1, Petals), (0.6f, Petals.Pale(0.3f))])
            for (var degrees = 0; degrees < 360; degrees += 72)
            {
                using var place = pen.At(x, y, degrees + ring * 90, size * ring);
                const string petal = "0 0!, -12 -13, -8 -23, 0 -22, 8 -23, 12 -13, 0 0!";
                pen.Fill(petal, new(0, 0), new(0, -22), tone.Mix(Crimson, 0.55f), tone.Pale(0.35f));
                pen.Wire(0.8f, tone.Deep(0.55f), petal);
            }
        pen.Bead(x, y, 3.4f * size, Gamboge);
    }

    // 步摇: a pin whose strings of beads sway with each step.
    void Dangle(float x, float y)
    {
        pen.Cord(3, Gold, $"{x} {y}, {x + 66} {y + 22}");
        for (var i = 0; i < 3; i++)
        {
            var end = y + 56 + i % 2 * 20;
            pen.Studs($"{x - 7 + i * 7} {y + 10}, {x - 9 + i * 8} {end}", 6, 2, Gold);
            pen.Bead(x - 9 + i * 8, end + 6, 4, i == 1 ? Cinnabar : Silk);
        }
        using var place = pen.At(x, y);
        pen.Metal("16 6!, 4 -12, -6 -20!, -6 -8!, -22 -10!, -12 2, -16 10!", Gold, 1);
    }

    void Coil(Contour area, params Contour[] flow) => Hair.Coil(pen, look.HairColor, area, flow);
}
