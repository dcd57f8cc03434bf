namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>What is held before the chest. The hand grips at the origin.</summary>
sealed class Props(Pen pen, Look look)
{
    public void Paint()
    {
        Action paint = look.Prop switch
        {
            Prop.羽扇 => FeatherFan, Prop.竹简 => Slips, Prop.笏板 => Tablet, Prop.拂尘 => Whisk, Prop.团扇 => RoundFan,
            Prop.花枝 => Spray, Prop.竹笛 => Flute, Prop.铁锤 => Mace, _ => Sword,
        };
        paint();
    }

    void FeatherFan()
    {
        pen.Cord(12, Lacquer, "0 76, 0 -70");
        foreach (var i in (ReadOnlySpan<int>)[-4, 4, -3, 3, -2, 2, -1, 1, 0])
            using (pen.At(0, -62, 14 + i * 9.5f))
                Feather.Paint(pen, $"0 0, {i} -90, {-i * 3} {-206 + i * i * 3.4f}", 19, Silk.Pale(0.5f), tip: Ash);
        pen.Metal(Contour.Oval(2, -74, 21, 18), Gold);
        pen.Bead(2, -74, 8, Jade);
    }

    void Slips()
    {
        for (var i = 0; i < 6; i++)
        {
            float left = -30 * MathF.Cos(i * MathF.PI / 6), right = -30 * MathF.Cos((i + 1) * MathF.PI / 6);
            pen.Form($"{left} -150!, {right} -150!, {right} 96!, {left} 96!", Rattan.Pale(0.25f).Deep(i * 0.06f), 1);
        }
        pen.Form(Contour.Oval(0, -150, 30, 10), Rattan.Deep(0.15f), 1.2f);
        pen.Wire(1, Ink, "-22 -150, 0 -156, 20 -150, 0 -144, -11 -150, 8 -151");
        pen.Cord(2.4f, Crimson, "-30 -108, 0 -102, 30 -108", "-30 64, 0 70, 30 64");
    }

    void Tablet() => pen.Form("-22 0!, -20 -110, -10 -200!, 6 -205, 22 -200!, 18 -110, 24 0!", Silk.Mix(Apricot, 0.25f));

    void Whisk()
    {
        pen.Cord(9, Leather, "0 80, 0 -170");
        pen.Tresses(Silk.Pale(0.4f), 16, 9, "0 -170, 30 -216, 96 -170, 140 -20, 190 130", "0 -166, 26 -184, 64 -140, 96 0, 140 170");
        pen.Cord(13, Gold, "0 -152, 0 -176");
    }

    void RoundFan()
    {
        pen.Cord(6, Leather, "0 90, 0 -70");
        pen.Form(Contour.Oval(6, -158, 96, 96), Silk.Pale(0.4f), 3);
        pen.Line(3.4f, Leather, "-50 -96, -20 -140, 10 -156, 54 -204", "-20 -140, -24 -176, -8 -206");
        var flowers = new Coiffures(pen, look);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-18, -190), (14, -154), (44, -194)]) flowers.Flower(x, y, 0.6f);
        pen.Tresses(Cinnabar, 5, 3, "-2 88, 6 130, 20 180", "3 88, 18 130, 38 176");
    }

    void Spray()
    {
        pen.Line(7, Leather.Deep(0.4f), "-4 80, 0 -50, 24 -120!, 22 -170!, 70 -260", "22 -116, 70 -136!, 112 -190",
            "4 -66, -30 -120!, -34 -164");
        var flowers = new Coiffures(pen, look);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(24, -168), (58, -234), (72, -138), (106, -182), (-32, -146), (14, -100)])
            flowers.Flower(x, y, 0.72f);
    }

    void Flute()
    {
        pen.Cord(13, Jade, "0 130, 0 -220");
        pen.Studs("0 -190, 0 -80", 6, 2.4f, Ink);
        pen.Tresses(Cinnabar, 5, 3, "2 104, 14 150, 30 200", "6 104, 26 150, 48 196");
    }

    void Mace()
    {
        pen.Cord(15, Leather, "0 120, 0 -150");
        pen.Metal("0 -246!, 10 -222!, -10 -222!", Iron);
        pen.Metal(Contour.Oval(0, -178, 50, 52), look.Armour.Mix(Iron, 0.5f), 2);
        pen.Wire(1.6f, Ink, "0 -230, -30 -180, 0 -126", "0 -230, 0 -126", "0 -230, 30 -180, 0 -126");
        pen.Studs("-42 -178, 0 -170, 42 -178", 5, 5, Gold);
    }

    void Sword()
    {
        using var lean = pen.At(0, 0, -26);
        pen.Form("-19 60!, 19 60!, 18 330!, -18 330!", Lacquer);
        pen.Metal("-21 66!, 21 66!, 21 104!, 0 116!, -21 104!", Gold);
        pen.Metal("-21 176!, 21 176!, 21 198!, -21 198!", Gold);
        pen.Cord(18, Wine, "0 50, 0 -84");
        pen.Wire(1.2f, Gold, "-9 -82!, 9 -76!, -9 -70!, 9 -64!, -9 -58!, 9 -52");
        pen.Metal("-42 44!, -16 48, 0 42!, 16 48, 42 44!, 34 64, 0 72!, -34 64", Gold);
        pen.Metal("-12 -82!, -21 -96, 0 -112, 21 -96, 12 -82!", Gold);
        pen.Bead(0, -96, 5, Jade);
        pen.Tresses(Cinnabar, 6, 4, "-16 -98, -36 -84, -62 -30, -96 40", "-16 -94, -30 -76, -50 -24, -76 50");
    }
}
