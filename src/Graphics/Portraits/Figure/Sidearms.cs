namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>What is wielded with one hand, bare and upright. The hand grips at the origin.</summary>
sealed class Sidearms(Pen pen, Look look)
{
    static readonly Color Steel = Silver.Pale(0.15f), Groove = Iron.Deep(0.3f);

    public void Paint()
    {
        Action paint = look.Prop switch
        {
            Prop.铁锤 => look.IsPlain ? Hammer : Mace,
            Prop.铁鞭 => Whip,
            Prop.骨朵 => SpikedClub,
            Prop.环首刀 => RingSabre,
            Prop.古锭刀 => BroadSabre,
            Prop.双戟 => ShortHalberd,
            Prop.令旗 => Pennant,
            _ => Sword,
        };
        paint();
    }

    public void ShortHalberd()
    {
        pen.Cord(18, DarkIron, "0 110, 0 -300");
        pen.Cord(9, Bronze, "0 -330, 44 -330", "0 -270, 44 -270");
        pen.Metal("84 -404!, 48 -364, 34 -300, 48 -236, 84 -196!, 66 -250, 60 -300, 66 -350", Steel, 2);
        pen.Metal("0 -490!, 22 -400!, 9 -372!, 9 -240!, -9 -240!, -9 -372!, -22 -400!", Steel, 2);
        Weapons.Socket(pen, -196, Bronze, null);
    }

    void Hammer()
    {
        pen.Cord(16, Rattan.Deep(0.25f), "0 90, 0 -280");
        pen.Metal("-58 -270!, 60 -274!, 64 -240, 60 -206!, -58 -210!, -62 -240", DarkIron.Pale(0.1f), 2);
    }

    void Mace()
    {
        pen.Cord(18, Leather, "0 110, 0 -260");
        using var head = pen.At(0, -310, 0, look.Build * 1.2f);
        pen.Metal("0 -72!, 11 -46!, -11 -46!", Iron);
        pen.Metal(Contour.Oval(0, 0, 50, 52), look.Armour.Mix(Iron, 0.4f), 2);
        pen.Wire(1.6f, Ink, "0 -52, -30 0, 0 52", "0 -52, 0 52", "0 -52, 30 0, 0 52");
        pen.Studs("-42 0, 0 8, 42 0", 5, 5, Gold);
        pen.Metal("-18 48!, 18 48!, 10 70!, -10 70!", Gold);
    }

    void SpikedClub()
    {
        pen.Cord(18, Leather, "0 110, 0 -240");
        for (var turn = -144; turn <= 144; turn += 36)
            using (pen.At(0, -310, turn)) pen.Metal("-11 -46!, 0 -84!, 11 -46!", Steel);
        pen.Metal(Contour.Oval(0, -310, 52, 62), DarkIron.Pale(0.1f), 2);
        pen.Studs("-32 -332, 0 -326, 32 -332", 3, 7, Steel);
        pen.Studs("-32 -292, 0 -284, 32 -292", 3, 7, Steel);
    }

    void Whip()
    {
        for (var joint = 8; joint >= 0; joint--)
            using (pen.At(0, -70 - joint * 44, 0, 1 - joint * 0.05f, 1))
                pen.Metal("-21 0!, -15 -22, -21 -46!, 21 -46!, 15 -22, 21 0!", DarkIron.Pale(0.2f));
        Hilt(Bronze);
    }

    void RingSabre()
    {
        pen.Metal("-14 -60!, -14 -480!, 20 -420!, 20 -60!", Steel, 2);
        pen.Line(1.6f, Groove, "-10 -466, 9 -416!, 9 -60");
        pen.Cord(20, Leather, "0 70, 0 -62");
        pen.Cord(8, look.IsPlain ? Iron : Gold, "0 70, -24 84, -20 112, 0 120, 20 112, 24 84, 0 70");
        if (!look.IsPlain) pen.Tresses(Cinnabar, 6, 4, "-4 118, -6 160, -14 210", "4 118, 12 160, 14 216");
    }

    void BroadSabre()
    {
        pen.Metal("-16 -66!, -16 -240, -22 -370!, -44 -388!, -26 -402!, -40 -490!, 30 -430, 54 -330, 36 -190, 24 -66!", Steel, 2.2f);
        pen.Line(1.8f, Groove, "-30 -472, 18 -418, 36 -330, 22 -190, 12 -70");
        pen.Studs("0 -130, 2 -250, 2 -370", 7, 4.5f, Gold);
        Hilt(Gold);
    }

    void Sword()
    {
        var (length, half) = look.Prop == Prop.倚天剑 ? (560, 20) : (470, 16);
        pen.Metal($"0 {-length}!, {half - 3} {50 - length}!, {half} -66!, {-half} -66!, {3 - half} {50 - length}!", Steel, 2);
        pen.Line(1.8f, Groove, $"0 {10 - length}, 0 -66");
        Hilt(Gold);
        pen.Tresses(look.Trim, 6, 4, "-4 92, -6 140, -14 200", "4 92, 12 140, 14 206");
    }

    void Pennant()
    {
        pen.Cord(11, Lacquer, "0 90, 0 -400");
        Contour hem = "4 -390, 40 -350, 52 -300, 72 -236!, 40 -206, 4 -160";
        pen.Form("4 -390!, 40 -350, 52 -300, 72 -236!, 40 -206, 4 -160!", Cinnabar);
        pen.Fold(Cinnabar, 12, "8 -330, 24 -280, 54 -238", "8 -250, 22 -222, 40 -208");
        pen.Cord(7, Gamboge, hem);
        pen.Metal("0 -456!, 13 -412!, 0 -392!, -13 -412!", Gold);
    }

    void Hilt(Color metal)
    {
        pen.Cord(20, Wine, "0 70, 0 -60");
        pen.Metal("-44 -84!, -16 -78, 0 -88!, 16 -78, 44 -84!, 34 -62, 0 -56!, -34 -62", metal);
        pen.Metal("-12 66!, -21 80, 0 96, 21 80, 12 66!", metal);
    }
}
