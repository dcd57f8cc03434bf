namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The pose: which forearm is raised, its sleeve, and the hand with what it holds.</summary>
sealed class Arms(Pen pen, Look look)
{
    int? Pattern => look.Dress == Dress.布衣 ? null : look.Motif;

    public void PaintInFront()
    {
        switch (look.Prop)
        {
            case Prop.垂手:
            case Prop.佩剑 when !look.HasWideSleeves:
                RestOnBelt();
                break;
            case Prop.拱手 or Prop.笏板:
                Clasped();
                break;
            case var _ when look.HoldsPole:
                RestOnBelt();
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
            using (pen.At(50, 430, 16)) new Props(pen, look).Paint();
        const string top = "40 400, 84 402, 120 424!, 156 436, 184 470";
        pen.Shade(-24, Ink.WithAlpha(0.35f), top);
        Robes.Cloth(pen, look, "40 400!, 84 402, 120 424!, 156 436, 184 470!, 214 560, 216 720!, 30 720!");
        pen.Fold(look.Robe, 24, "120 424, 134 520, 172 690", "184 468, 212 560, 216 720", "150 450, 170 520, 196 580");
        pen.Line(3, top);
        pen.Border("84 402, 94 480, 96 600, 116 720", 44, look.Trim.Deep(0.15f), Pattern);
        WideSleeve(40);
    }

    void HoldBeforeChest()
    {
        var isLow = look.Prop == Prop.佩剑;
        if (look.HasWideSleeves) WideSleeve(-62, isOpen: true);
        else Forearm();
        using var grip = pen.At(8, look.HasWideSleeves ? 428 : 448, isLow ? -12 : -4, 1.04f, look.IsSoft ? 0.86f : 0.98f);
        using (pen.At(0, 0, isLow ? 6 : 28)) new Props(pen, look).Paint();
        if (look.IsWoman && !look.IsArmoured) SlenderHand();
        else Fist();
    }

    void RestOnBelt()
    {
        if (look.HasWideSleeves)
            using (pen.Warped(point =>
                point with { Y = point.Y + Math.Max(0, point.X + 214) * 0.9f * Math.Clamp((720 - point.Y) / 320, 0, 1) }))
                WideSleeve(-104, isOpen: true);
        else
            using (pen.Warped(point => new(point.X - (point.X + 276) * 0.2f, point.Y + Math.Max(0, point.X + 276) * 0.27f))) Forearm();
        using var wrist = pen.At(-42, 540, 14, 0.95f, look.IsSoft ? 0.82f : 0.95f);
        if (look.Prop == Prop.佩剑)
            using (pen.At(0, 0, -12)) new Props(pen, look).Paint();
        Fist();
    }

    void HoldUpright()
    {
        var hem = look.HasWideSleeves ? "282 560, 262 730!, 176 730!, 166 560" : "266 510, 234 566, 184 560";
        pen.Form($"170 490, 198 430, 246 388!, 280 440!, {hem}", look.Robe.Deep(0.1f), 2.2f);
        pen.Fold(look.Robe, 14, "186 470, 210 504, 254 514", "180 516, 204 542, 236 546");
        pen.Metal("196 432!, 240 384!, 282 438!, 262 492!, 222 474", look.IsArmoured ? look.Armour : look.Trim);
        pen.Cord(5, look.IsArmoured ? Gold.Mix(look.Armour, 0.3f) : Silk, "196 432, 222 474, 262 492");
        using var grip = pen.At(look.IsSoft ? 280 : 272, 398, 0, look.IsSoft ? 1.25f : 1.1f / look.Build, 1.04f);
        new Weapons(pen, look).Paint();
        using (pen.At(0, 0, 0, look.IsSoft ? 0.82f : 0.95f)) Fingers();
    }

    void WideSleeve(float x, bool isOpen = false)
    {
        float Along(float part) => float.Lerp(-214, x, part);
        var top = $"-214 480!, {Along(0.12f)} 452, {Along(0.3f)} 444!, {Along(0.42f)} 424, " +
            $"{Along(0.62f)} 418!, {Along(0.8f)} 402, {x} 398!";
        var cuff = $"{x} 398, {x + 20} 460, {x + 16} 560, {x - 14} 650, {x - 22} 720";
        pen.Shade(-26, Ink.WithAlpha(0.35f), top);
        pen.Shade(-40, Ink.WithAlpha(0.45f), cuff);
        if (isOpen) pen.Form($"{x} 398!, {x + 36} 424, {x + 52} 520, {x + 26} 630, {x - 22} 720!, {x - 20} 560", Silk.Deep(0.25f));
        Robes.Cloth(pen, look, $"{top}, {cuff}!, -262 720!, -250 580");
        pen.Fold(look.Robe, -26, $"{Along(0.62f)} 418, {Along(0.66f)} 520, {Along(0.42f)} 640, {Along(0.2f)} 716",
            $"{Along(0.3f)} 444, {Along(0.28f)} 530, -226 650", $"{Along(0.46f)} 470, {Along(0.44f)} 550, {Along(0.2f)} 640",
            "-212 476, -250 580, -262 720");
        pen.Line(3, top);
        pen.Border(cuff, 40, look.Trim, Pattern);
    }

    void Forearm()
    {
        pen.Shade(30, Ink.WithAlpha(0.5f), "-166 546, -110 524, -50 496");
        Robes.Cloth(pen, look, "-280 440!, -226 456, -150 446, -58 440!, -50 496!, -140 540, -226 562, -282 546, -296 496");
        pen.Line(3, "-250 440, -216 456, -150 446, -58 440", "-280 436, -296 496, -282 546, -226 562, -140 540, -50 496");
        pen.Fold(look.Robe, -14, "-222 456, -234 504, -272 536", "-196 456, -198 506, -222 556");
        if (!look.IsArmoured)
        {
            pen.Border("-54 440, -46 468, -48 498", 26, look.Trim);
            return;
        }
        pen.Metal("-172 444!, -58 436!, -50 468, -50 500!, -156 552!, -160 496", look.Armour, 2);
        pen.Cord(6, Gold.Mix(look.Armour, 0.3f), "-172 444, -160 496, -156 552", "-66 437, -58 468, -58 503");
        pen.Studs("-146 470, -78 456", 4, 3.4f, Gold);
        pen.Studs("-142 518, -76 488", 4, 3.4f, Gold);
    }

    // The right hand from its back, closed about something upright at the origin.
    void Fist()
    {
        Skin("-40 -24, -26 -46, -6 -56, 12 -55, 17 -46, 4 -38, -10 -20");
        Contour hand = "-62 -12!, -44 -24, -22 -38, -2 -40, 22 -33, 30 -22, 26 -15!, 32 -5, 28 4!, 30 14, " +
            "23 22!, 22 32, 10 39, -18 40, -42 36, -56 38!, -56 12";
        Skin(hand);
        pen.Soft(9, look.Shadow(0.3f), "-54 30, -20 34, 18 30");
        pen.Soft(7, look.Skin.Pale(0.6f).WithAlpha(0.6f), "-14 -36, -14 -6, -18 26");
        Contour[] gaps = ["26 -15, 10 -20, -8 -19", "28 4, 10 -1, -8 0", "23 22, 8 18, -10 19"];
        pen.Shade(-7, look.Shadow(0.5f), gaps);
        pen.Line(1.7f, look.SkinLine(), gaps);
    }

    // A lady's hand, which holds with thumb and forefinger and lets the others fall.
    void SlenderHand()
    {
        Skin("-30 -18, -14 -36, 6 -44, 11 -37, -4 -24, -14 -8");
        for (var i = 3; i >= 0; i--)
            using (pen.At(-22 - i * 3, -18 + i * 11, -12 + i * 11, 1 - i * 0.07f))
                Skin("-8 -7, 20 -10, 40 -4, 54 8, 49 13, 35 6, 18 3, -8 8");
        pen.Fill("-66 2!, -44 -12, -22 -26!, -14 -6, -22 18, -40 26, -62 36!", look.Skin);
        pen.Line(1.6f, look.SkinLine(), "-68 3, -44 -12, -20 -27", "-64 37, -42 27, -28 25");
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
        pen.Form(area, 1.5f, look.SkinLine(), look.Skin.Pale(0.1f), look.Skin.Mix(look.Shadow(1), 0.3f));
    }
}
