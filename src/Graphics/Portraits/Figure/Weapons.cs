namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Pole arms, staves and the bow, upright. The hand grips at the origin.</summary>
sealed class Weapons(Pen pen, Look look)
{
    Color Blade => look.IsPlain ? Iron.Pale(0.1f) : Silver.Pale(0.1f);

    /// <param name="slide">How much nearer to its head a pole is gripped.</param>
    public void Paint(float slide = 0)
    {
        if (look.Prop == Prop.长弓)
        {
            Bow();
            return;
        }
        using var grip = pen.At(0, slide);
        if (look.Prop == Prop.木杖) Staff();
        else if (look.Prop == Prop.九节杖) JointedStaff();
        else
        {
            pen.Cord(Thickness, Shaft, $"0 {(slide > 0 ? 440 : 330)}, 0 -422");
            using var head = pen.At(0, -400);
            Head();
        }
    }

    /// <summary>The end of a pole that rests on the ground, which a half-length doesn't show.</summary>
    public void PaintFoot(float x, float from, float to)
    {
        if (look.HoldsPole && look.Prop != Prop.长弓) pen.Cord(Thickness, Shaft, $"{x} {from}, {x} {to}");
    }

    float Thickness => look.Prop >= Prop.偃月刀 ? 21 : 17;

    Color Shaft => look.Prop switch
    {
        Prop.偃月刀 => Malachite.Deep(0.35f),
        Prop.龙胆枪 => Azurite.Deep(0.2f),
        Prop.虎头枪 => Gold.Deep(0.15f),
        Prop.方天戟 => Crimson,
        Prop.蛇矛 => DarkIron,
        Prop.木杖 => Leather,
        Prop.九节杖 => Rattan,
        _ => look.IsPlain ? Rattan.Deep(0.25f) : look.Motif % 2 == 0 ? Wine : Lacquer,
    };

    Action Head => look.Prop switch
    {
        Prop.大刀 => Glaive,
        Prop.画戟 => Halberd,
        Prop.大斧 => Axe,
        Prop.长戟 => DaggerAxe,
        Prop.锄头 => Hoe,
        >= Prop.偃月刀 => new FamousBlades(pen, look).Paint,
        _ => Spear,
    };

    /// <summary>The collar under a blade, with the tassel that hangs from it.</summary>
    public static void Socket(Pen pen, float y, Color metal, Color? tassel)
    {
        using var place = pen.At(0, y);
        if (tassel is { } color) pen.Tresses(color, 14, 7, "-6 -24, -28 10, -34 84", "0 -24, 0 30, 4 104", "6 -24, 30 10, 42 82");
        pen.Metal("-10 -46!, 10 -46!, 14 -20!, -14 -20!", metal);
    }

    void Socket(float y)
    {
        if (look.IsPlain) Socket(pen, y, Iron, null);
        else Socket(pen, y, Bronze, look.Robe.Luminance > 0.8f ? Silk : look.Motif % 5 == 0 ? Soot : Cinnabar);
    }

    void Spear()
    {
        pen.Metal("0 -210!, 14 -130, 23 -76!, 7 -40!, -7 -40!, -23 -76!, -14 -130", Blade);
        pen.Line(1.6f, "0 -204, 0 -40");
        Socket(4);
    }

    void Glaive()
    {
        pen.Metal("-13 10!, -14 -110, -26 -226!, 18 -186!, 36 -110, 32 -40, 18 10!", Blade, 2);
        pen.Line(1.5f, Iron.Deep(0.3f), "-18 -212, 8 -176, 22 -110, 18 -40, 10 6");
        pen.Metal(Contour.Oval(2, 12, 30, 9), look.IsPlain ? Iron : Bronze);
        Socket(64);
    }

    void Halberd()
    {
        pen.Cord(7, Bronze, "0 -92, 42 -92", "0 -52, 42 -52");
        pen.Metal("76 -150!, 44 -116, 34 -72, 44 -28, 76 6!, 60 -36, 56 -72, 60 -108", Blade);
        pen.Metal("0 -236!, 17 -156!, 6 -130!, 6 -24!, -6 -24!, -6 -130!, -17 -156!", Blade);
        Socket(24);
    }

    void DaggerAxe()
    {
        pen.Metal("-2 -200!, 11 -160!, 11 -76!, 58 -78, 88 -92!, 62 -58, 11 -52!, 11 10!, -9 10!, -9 -160!", Blade);
        pen.Cord(3, Hemp, "-10 -36, 12 -32", "-10 -24, 12 -20", "-10 -12, 12 -8");
    }

    void Axe()
    {
        if (!look.IsPlain) pen.Metal("0 -170!, 12 -116!, 8 -30!, -8 -30!, -12 -116!", Blade);
        using var head = pen.At(0, look.IsPlain ? 84 : 0);
        pen.Metal(look.IsPlain ? "-22 -96!, 26 -96, 76 -116!, 86 -70, 78 -26!, 28 -52, -22 -52!"
            : "-46 -72!, -8 -92!, 30 -98, 66 -140!, 88 -70, 70 6!, 32 -40, -8 -50!", Blade, 2);
        pen.Line(1.5f, Iron.Deep(0.3f), "62 -112, 73 -70, 64 -28");
        if (!look.IsPlain) Socket(24);
    }

    void Hoe() => pen.Metal("-16 -14!, 20 -18, 62 -4, 88 34!, 80 96!, 50 40, 18 16, -16 16!", Blade.Deep(0.25f), 2);

    void Staff()
    {
        pen.Cord(Thickness, Shaft, "0 330, -2 100, 2 -100, -8 -260, 8 -380, -4 -450, 16 -496, 48 -484, 44 -452, 26 -456");
        pen.Wire(2, Cinnabar, "6 -390, 34 -366, 42 -336");
        pen.Form("42 -344!, 56 -326, 52 -306!, 72 -280, 44 -252, 14 -280, 33 -306!, 28 -326", Apricot.Deep(0.1f));
        pen.Cord(3, Cinnabar, "32 -306, 53 -306");
    }

    // Nine joints of bamboo, a ring at its head, and charms on yellow paper.
    void JointedStaff()
    {
        pen.Cord(Thickness, Shaft, "0 330, 0 -520");
        for (var joint = 0; joint < 9; joint++) pen.Form(Contour.Oval(0, -510 + joint * 62, 13, 5), Rattan.Deep(0.25f));
        pen.Cord(9, Gold, "0 -520, -40 -548, -36 -600, 0 -626, 36 -600, 40 -548, 0 -520");
        pen.Bead(0, -572, 16, Cinnabar);
        foreach (var turn in (ReadOnlySpan<int>)[-16, 12])
            using (pen.At(-turn * 1.6f, -526, turn))
            {
                pen.Form("-16 0!, 16 0!, 20 90, 16 180!, -18 176!, -14 90", Gamboge.Pale(0.3f));
                pen.Line(3, Cinnabar, "-8 20, 8 24, -6 40, 8 52, -8 66", "2 70, 2 160", "-8 90, 12 92, -8 112, 12 116, -8 138, 10 142");
            }
    }

    void Bow()
    {
        pen.Wire(1.8f, Silk.Deep(0.4f), "-58 -400, -58 330");
        pen.Cord(17, Leather.Deep(0.3f), "-20 -480, -54 -410, -10 -310, 36 -180, 2 -60, 2 60, 36 180, -20 330");
        pen.Cord(18, look.IsPlain ? Hemp : Gold, "-20 -480, -40 -448", "30 -220, 36 -190", "34 -160, 26 -128");
        pen.Cord(20, look.IsPlain ? Hemp : Crimson, "8 -84, 0 -40, 0 40, 8 84");
    }
}
