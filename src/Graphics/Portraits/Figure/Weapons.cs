namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>What stands upright beside the sitter. The hand grips at the origin.</summary>
sealed class Weapons(Pen pen, Look look)
{
    static readonly Color Blade = Silver.Pale(0.1f);

    public void Paint()
    {
        if (look.Prop == Prop.木杖) Staff();
        else if (look.Prop == Prop.长弓) Bow();
        else
        {
            pen.Cord(16, look.Motif % 2 == 0 ? Wine : Lacquer, "0 330, 0 -420");
            using var head = pen.At(0, -410);
            Action paint = look.Prop switch { Prop.蛇矛 => SerpentSpear, Prop.大刀 => Glaive, Prop.画戟 => Halberd, Prop.大斧 => Axe, _ => Spear };
            paint();
        }
    }

    void Spear()
    {
        pen.Metal("0 -210!, 14 -130, 23 -76!, 7 -40!, -7 -40!, -23 -76!, -14 -130", Blade);
        pen.Line(1.6f, "0 -204, 0 -40");
        Socket();
    }

    void SerpentSpear()
    {
        pen.Metal("-12 -236!, 2 -208!, 16 -234!, 18 -196, 8 -168, 22 -136, 8 -104, 20 -72, 8 -40!, -8 -40!, " +
            "-6 -72, -18 -104, -4 -136, -16 -168, -8 -198", Blade);
        pen.Line(1.4f, "3 -204, -4 -168, 9 -136, -5 -104, 7 -72, 0 -40");
        Socket();
    }

    void Glaive()
    {
        pen.Metal("-14 20!, -16 -70, -38 -96!, -18 -104!, -20 -170, -44 -244!, 14 -196, 48 -120, 48 -40, 22 20!", Blade, 2);
        pen.Line(1.5f, Iron.Deep(0.3f), "-34 -230, 6 -180, 30 -110, 30 -40, 12 16");
        pen.Line(2.4f, Gold.Deep(0.2f), "0 10, 10 -20, -4 -48, 12 -80, 0 -108, 4 -136");
        using (pen.At(0, 76)) Socket();
        using (pen.At(3, 26, 180, 0.52f)) pen.Beast(Gold);
    }

    void Halberd()
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            using (pen.At(0, -20, 0, side))
            {
                pen.Cord(6, Gold, "0 -72, 42 -72", "0 -32, 42 -32");
                pen.Metal("72 -126!, 44 -96, 34 -52, 44 -8, 72 22!, 58 -16, 54 -52, 58 -88", Blade);
            }
        pen.Metal("0 -236!, 17 -146!, 6 -120!, 6 -24!, -6 -24!, -6 -120!, -17 -146!", Blade);
        using (pen.At(0, 20)) Socket();
    }

    void Axe()
    {
        pen.Metal("0 -170!, 12 -116!, 8 -30!, -8 -30!, -12 -116!", Blade);
        pen.Metal("-46 -72!, -8 -92!, 30 -98, 66 -140!, 92 -70, 70 6!, 32 -40, -8 -50!", Blade, 2);
        pen.Line(1.5f, Iron.Deep(0.3f), "58 -124, 76 -70, 61 -8");
        using (pen.At(6, -70, -90, 0.46f)) pen.Beast(Gold);
        using (pen.At(0, 20)) Socket();
    }

    void Socket()
    {
        pen.Tresses(look.Robe.Luminance > 0.8f ? Silk : Cinnabar, 14, 7, "-6 -24, -28 10, -34 84", "0 -24, 0 30, 4 104",
            "6 -24, 30 10, 42 82");
        pen.Metal("-10 -46!, 10 -46!, 14 -20!, -14 -20!", Gold);
    }

    void Staff()
    {
        pen.Cord(15, Leather, "4 330, -2 100, 2 -100, -8 -260, 8 -380, -4 -450, 16 -496, 48 -484, 44 -452, 26 -456");
        pen.Wire(2, Cinnabar, "6 -390, 34 -366, 42 -336");
        pen.Form("42 -344!, 56 -326, 52 -306!, 72 -280, 44 -252, 14 -280, 33 -306!, 28 -326", Apricot.Deep(0.1f));
        pen.Cord(3, Cinnabar, "32 -306, 53 -306");
    }

    void Bow()
    {
        pen.Wire(1.4f, Silk.Deep(0.4f), "-62 -400, -62 330");
        pen.Cord(14, Leather.Deep(0.3f), "-44 -460, -60 -400, -24 -290, 16 -160, 0 -50, 0 50, 16 160, -30 330");
        pen.Cord(16, Gold, "-44 -460, -54 -430");
        pen.Cord(17, Crimson, "3 -76, 0 -40, 0 40, 3 76");
    }
}
