namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>What is held before the chest. The hand grips at the origin.</summary>
sealed class Props(Pen pen, Look look)
{
    public void Paint()
    {
        Action paint = look.Prop switch
        {
            Prop.羽扇 => FeatherFan,
            Prop.竹简 => look.Stance == Stance.展卷 ? OpenSlips : Slips,
            Prop.笏板 => Tablet,
            Prop.拂尘 => Whisk,
            Prop.团扇 => RoundFan,
            Prop.花枝 => Spray,
            Prop.竹笛 => Flute,
            Prop.酒爵 => Goblet,
            Prop.玉玺 => Seal,
            Prop.瑶琴 => Zither,
            _ => Sword,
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

    void OpenSlips()
    {
        for (var x = -98; x < 98; x += 14)
            using (pen.At(x, -x * x / 900f))
                pen.Flat("0 -112!, 14 -112!, 14 88!, 0 88!", Rattan.Pale(0.3f).Deep((x + 98) / 800f + x % 3 * 0.02f), 1);
        pen.Cord(2.4f, Crimson, "-98 -84, 0 -72, 98 -84", "-98 40, 0 52, 98 40");
    }

    void Goblet()
    {
        pen.Metal("-52 -128!, -24 -84, -14 -30, -16 40, -36 76!, 36 76!, 16 40, 14 -30, 24 -84, 52 -128!", Gold.Mix(Bronze, 0.5f), 2);
        pen.Form(Contour.Oval(0, -128, 52, 11), Wine);
        pen.Wire(1.4f, Gold.Deep(0.7f), "-34 -102!, -20 -74!, -12 -100!, 0 -70!, 12 -100!, 20 -74!, 34 -102");
    }

    // 传国玺: white jade, dragons for a knob, and one corner mended with gold.
    void Seal()
    {
        var jade = Jade.Pale(0.15f);
        pen.Cord(17, jade, "-34 -76, -38 -112, -10 -128, 14 -108, 34 -122, 38 -76", "-14 -76, 0 -104, 20 -136, -4 -146");
        pen.Form("-56 -80!, 56 -80!, 56 0!, -56 0!", jade, 2);
        pen.Wire(1.4f, Jade.Deep(0.4f), "-46 -68!, 46 -68!, 46 -12!, -46 -12!, -46 -68", "-30 -40, -16 -54, 0 -40, 16 -26, 30 -40");
        pen.Metal("26 -80!, 56 -80!, 56 -48!", Gold);
    }

    void Zither()
    {
        pen.Form("-46 -330!, 46 -330!, 50 -270!, 40 -244!, 56 -214!, 48 90!, 38 104!, 38 150!, 46 164!, 38 300!, -38 300!, " +
            "-46 164!, -38 150!, -38 104!, -48 90!, -56 -214!, -40 -244!, -50 -270!", Wine.Deep(0.4f), 2.2f);
        pen.Cord(8, Leather, "-42 -290, 42 -290");
        for (var x = -3; x <= 3; x++) pen.Wire(1.2f, Silk, $"{x * 10} -290, {x * 6} 300");
        pen.Studs("-44 -200, -32 240", 13, 3, Gold);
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

    void Sword()
    {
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
