namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The pose: which forearm is raised, its sleeve, and the hand with what it holds.</summary>
sealed class Arms(Pen pen, Look look)
{
    bool HasWideSleeves => look.Dress is Dress.深衣 or Dress.鹤氅 or Dress.襦裙 or Dress.战袍;

    public void PaintInFront()
    {
        switch (look.Prop)
        {
            case Prop.垂手:
                break;
            case Prop.拱手 or Prop.笏板:
                Clasped();
                break;
            case >= Prop.长枪:
                HoldUpright();
                break;
            default:
                HoldBeforeChest();
                break;
        }
    }

    void Clasped()
    {
        if (look.Prop == Prop.笏板)
            using (pen.At(46, 460, 14)) new Props(pen, look).Paint();
        using (pen.At(34, 4, 0, -0.76f, 1)) WideSleeve(-16);
        WideSleeve(30);
    }

    void HoldBeforeChest()
    {
        var isLow = look.Prop == Prop.佩剑;
        if (HasWideSleeves) WideSleeve(-66, isOpen: true);
        else Forearm("-284 460, -226 456, -150 446, -58 440!, -50 496!, -140 540, -230 574, -286 548");
        using var grip = pen.At(8, 460, isLow ? -8 : 10, look.IsSoft ? 1.05f : 1, look.IsSoft ? 0.82f : 1);
        using (pen.At(0, 0, 14)) new Props(pen, look).Paint();
        Fist();
    }

    void HoldUpright()
    {
        pen.Form("176 470, 206 420, 246 388!, 276 440!, 262 520, 230 572, 186 556", look.Robe.Deep(0.1f), 2.2f);
        pen.Fold(look.Robe, 14, "196 470, 216 500, 254 510", "190 520, 210 544, 238 548");
        pen.Form("202 424!, 240 384!, 280 440!, 262 478!, 226 462", look.IsArmoured ? look.Armour : look.Trim);
        using var grip = pen.At(look.IsSoft ? 280 : 272, 398, 0, look.IsSoft ? 1.1f : 1 / look.Build, 1);
        new Weapons(pen, look).Paint();
        using (pen.At(0, 0, 0, look.IsSoft ? 0.82f : 0.95f)) Fingers();
    }

    void WideSleeve(float cuffX, bool isOpen = false)
    {
        var top = $"-236 446, -190 448, {cuffX - 70} 432, {cuffX} 420";
        var cuff = $"{cuffX} 420, {cuffX + 20} 480, {cuffX + 22} 580, {cuffX + 4} 720";
        pen.Shade(-24, Ink.WithAlpha(0.35f), top);
        pen.Shade(-34, Ink.WithAlpha(0.45f), cuff);
        if (isOpen) pen.Form($"{cuffX} 420!, {cuffX + 38} 450, {cuffX + 50} 560, {cuffX + 12} 720!, {cuffX - 10} 560", Silk.Deep(0.3f));
        Robes.Cloth(pen, look, $"-280 450!, {top}!, {cuffX + 20} 480, {cuffX + 22} 580, {cuffX + 4} 720!, -302 720!, -298 570", 438);
        pen.Fold(look.Robe, -22, $"{cuffX - 56} 440, {cuffX - 52} 540, {cuffX - 84} 700", $"{cuffX - 90} 452, {cuffX - 104} 560, -214 680",
            "-186 452, -206 530, -268 610", "-222 450, -246 490, -286 516");
        pen.Fold(look.Robe, 18, "-250 420, -222 444, -170 452");
        pen.Line(3, top, "-280 430, -298 570, -304 720");
        pen.Border(cuff, 36, look.Trim, look.Dress == Dress.布衣 ? null : look.Motif);
    }

    void Forearm(Contour sleeve)
    {
        pen.Shade(30, Ink.WithAlpha(0.5f), "-286 548, -230 574, -140 540, -50 496");
        pen.Form(sleeve, look.Robe, 2.2f);
        pen.Fold(look.Robe, -14, "-226 458, -236 510, -268 550", "-196 456, -198 510, -222 566");
        if (!look.IsArmoured) return;
        pen.Metal("-172 444!, -58 436!, -50 468, -50 500!, -156 552!, -160 496", look.Armour, 2);
        pen.Cord(6, Gold.Mix(look.Armour, 0.3f), "-172 444, -160 496, -156 552", "-66 437, -58 468, -58 503");
        pen.Studs("-146 470, -78 456", 4, 3.4f, Gold);
        pen.Studs("-142 518, -76 488", 4, 3.4f, Gold);
    }

    // The right hand from its back, closed about something upright at the origin.
    void Fist()
    {
        Skin("-40 -24, -26 -46, -6 -56, 12 -55, 17 -46, 4 -38, -10 -20");
        Contour hand = "-62 -12!, -44 -24, -22 -38, -2 -40, 22 -33, 30 -22, 26 -15!, 32 -5, 28 4!, 30 14, 23 22!, 22 32, 10 39, -18 40, -42 36, -56 38!, -56 12";
        Skin(hand);
        pen.Soft(9, look.Shadow(0.3f), "-54 30, -20 34, 18 30");
        pen.Soft(7, look.Skin.Pale(0.6f).WithAlpha(0.6f), "-14 -36, -14 -6, -18 26");
        Contour[] gaps = ["26 -15, 10 -20, -8 -19", "28 4, 10 -1, -8 0", "23 22, 8 18, -10 19"];
        pen.Shade(-7, look.Shadow(0.5f), gaps);
        pen.Line(1.7f, look.SkinLine(), gaps);
    }

    // The left hand from the front: four fingers about a pole at the origin, and the thumb over them.
    void Fingers()
    {
        Skin("-34 -22, -12 -40, 20 -36, 34 -10, 30 30, 4 44, -26 30");
        for (var i = 3; i >= 0; i--)
            using (pen.At(2 - i, -24 + i * 19, 8, 1 - i * 0.06f))
                Skin("-20 -6, 0 -11, 26 -11, 37 -2, 30 9, 2 9, -18 8");
        Skin("-40 4, -40 -22, -26 -42, -2 -46, 12 -38, 6 -28, -16 -26, -22 -6");
    }

    void Skin(Contour area)
    {
        pen.Fill(area, new(-20, -40), new(30, 50), look.Skin.Pale(0.1f), look.Skin.Mix(look.Shadow(1), 0.3f));
        pen.Wire(1.5f, look.SkinLine(), new Contour(area.Trace(closed: true)));
    }
}
