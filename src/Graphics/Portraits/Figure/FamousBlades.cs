namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The heads of the pole arms that everybody knows by name. The shaft ends at the origin.</summary>
sealed class FamousBlades(Pen pen, Look look)
{
    static readonly Color Steel = Silver.Pale(0.15f), Groove = Iron.Deep(0.3f);

    public void Paint()
    {
        Action paint = look.Prop switch
        {
            Prop.偃月刀 => CrescentGlaive,
            Prop.方天戟 => SkyHalberd,
            Prop.蛇矛 => SerpentSpear,
            Prop.龙胆枪 => GentianSpear,
            Prop.虎头枪 => TigerSpear,
            Prop.霸王枪 => BroadSpear,
            Prop.三尖刀 => ThreePoints,
            _ => GreatAxe,
        };
        paint();
    }

    // The blade leaps from a dragon's jaws, and a green dragon runs along it.
    void CrescentGlaive()
    {
        pen.Metal("-18 110!, -22 30, -30 -30!, -72 -74!, -30 -70!, -34 -150, -74 -252!, " +
            "10 -206, 70 -116, 86 -10, 62 70, 28 110!", Steel, 2.4f);
        pen.Line(2, Groove, "-58 -234, 4 -186, 52 -110, 66 -10, 46 66, 22 104");
        pen.Line(15, Malachite, "4 100, 24 50, -2 4, 30 -44, 2 -90, 12 -130, -16 -176");
        pen.Line(3, Gold, "4 100, 24 50, -2 4, 30 -44, 2 -90, 12 -130, -16 -176", "20 56, 42 40, 48 20", "26 -40, 44 -62, 40 -82",
            "2 -86, -14 -100, -16 -118");
        pen.Tresses(Cinnabar, 9, 5, "-48 -52, -66 -10, -70 60", "-44 -52, -46 -6, -44 70");
        pen.Bead(-46, -56, 7, Gold);
        pen.Metal("-16 170!, -32 130, -42 84!, -16 104, 4 122!, 26 98, 56 78!, 44 126, 18 170!", Gold, 2);
        pen.Line(2, Gold.Deep(0.7f), "-26 112, -6 134, 4 130, 36 108", "-14 152, 0 158, 18 150");
        pen.Bead(16, 138, 6, Jade);
        pen.Metal("-15 170!, 15 170!, 13 204!, -13 204!", Gold);
    }

    void SkyHalberd()
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            using (pen.At(0, 0, 0, side))
            {
                pen.Cord(10, Gold, "0 -74, 50 -74", "0 -14, 50 -14");
                pen.Cord(4, Gold, "8 -70, 30 -44!, 8 -18");
                pen.Metal("92 -160!, 54 -116, 38 -44, 54 28, 92 72!, 72 14, 66 -44, 72 -102", Steel, 2);
            }
        pen.Metal("0 -262!, 24 -156!, 9 -122!, 9 20!, -9 20!, -9 -122!, -24 -156!", Steel, 2);
        pen.Line(1.8f, Groove, "0 -254, 0 -120");
        pen.Bead(0, -44, 12, Cinnabar);
        Weapons.Socket(pen, 90, Gold, Cinnabar);
        using (pen.At(0, 34, 0, 0.56f)) pen.Beast(Gold);
    }

    void SerpentSpear()
    {
        pen.Metal("-24 -262!, 2 -214!, 30 -258!, 28 -200, 12 -160, 34 -110, 12 -60, 32 -10, 12 44!, -12 44!, " +
            "-6 -10, -28 -60, -6 -110, -26 -160, -16 -204", Steel, 2.2f);
        pen.Line(2, Groove, "4 -208, -7 -160, 14 -110, -8 -60, 13 -10, 0 44");
        Weapons.Socket(pen, 108, DarkIron, Cinnabar);
        using (pen.At(0, 54, 180, 0.5f)) pen.Beast(Bronze);
    }

    void GentianSpear()
    {
        pen.Metal("0 -256!, 16 -150, 26 -70!, 9 -36!, 38 -48!, 12 0!, -12 0!, -38 -48!, -9 -36!, -26 -70!, -16 -150", Steel.Pale(0.3f), 2);
        pen.Line(2.6f, Azurite, "0 -230, 0 -30");
        using (pen.At(0, 50, 0, 1.3f)) Weapons.Socket(pen, 0, Silver, Cinnabar);
        pen.Bead(0, -12, 8, Azurite.Pale(0.2f));
    }

    void TigerSpear()
    {
        pen.Metal("0 -250!, 20 -150!, 20 -30!, -20 -30!, -20 -150!", Steel, 2);
        pen.Line(2.4f, Gold.Deep(0.2f), "0 -236, 0 -30");
        using (pen.At(0, 50, 0, 1.3f)) Weapons.Socket(pen, 0, Gold, Silk);
        using (pen.At(0, -16, 180, 0.74f)) pen.Beast(Gold);
    }

    void BroadSpear()
    {
        pen.Metal("0 -246!, 26 -150, 42 -80, 30 -30, 10 -4!, -10 -4!, -30 -30, -42 -80, -26 -150", Steel.Deep(0.15f), 2.2f);
        pen.Metal("0 -170!, 13 -70, 8 -4!, -8 -4!, -13 -70", Gold);
        using (pen.At(0, 54, 0, 1.3f)) Weapons.Socket(pen, 0, Gold, Crimson);
        pen.Cord(9, Gold, "-44 -16, -26 2, 0 4, 26 2, 44 -16");
    }

    void ThreePoints()
    {
        pen.Metal("0 -250!, 20 -160!, 54 -200!, 40 -110, 26 -40, 30 20!, -30 20!, -26 -40, -40 -110, -54 -200!, -20 -160!", Steel, 2.2f);
        pen.Line(1.8f, Groove, "0 -240, 0 20", "18 -156, 12 -60, 12 20", "-18 -156, -12 -60, -12 20");
        Weapons.Socket(pen, 84, Gold, Cinnabar);
        using (pen.At(0, 28, 180, 0.62f)) pen.Beast(Gold);
    }

    void GreatAxe()
    {
        pen.Metal("0 -220!, 16 -150!, 10 10!, -10 10!, -16 -150!", Steel);
        pen.Metal("-82 -44!, -48 -84, -10 -92!, 20 -110, 38 -190!, 80 -130, 92 -56, 80 20, 38 80!, 20 0, -10 -26!, -48 -48", Steel, 2.4f);
        pen.Line(2, Groove, "38 -166, 64 -120, 74 -56, 64 12, 38 58");
        using (pen.At(10, -58, -90, 0.66f)) pen.Beast(Gold);
        Weapons.Socket(pen, 50, Gold, Silk);
    }
}
