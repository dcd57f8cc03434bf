namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Cuirass, shoulder guards, belt, neckerchief and cloak.</summary>
sealed class Armour(Pen pen, Look look)
{
    Color Steel => look.Armour;

    Color Fittings => look.IsPlain ? Iron
        : Steel == Silver && look.Motif % 2 == 0 ? Silver.Pale(0.2f)
        : Steel == Leather || Steel == Rattan ? Bronze : Gold;

    bool Scales => look.Dress != Dress.札甲;

    public void PaintCloak()
    {
        var color = look.Robe.Luminance > 0.7f ? look.Robe.Deep(0.12f) : look.Robe.Mix(look.Trim, 0.25f).Deep(0.3f);
        Contour near = "-70 130, -180 160, -262 224, -310 380, -334 540, -372 720",
            far = "50 138, 150 166, 226 230, 272 400, 292 560, 318 720";
        pen.FillOutlined(Contour.Between(near, far), color);
        pen.Line(3, near, far);
        pen.Fold(color, -22, "-270 280, -304 480, -330 720", "-262 520, -270 620, -286 720", "-216 540, -222 630, -236 720",
            "236 300, 266 500, 284 720");
    }

    public void Paint()
    {
        pen.Plates("-160 560, 0 580, 152 560", "-178 680, 0 697, 170 680", 3, 14, Steel);
        pen.Plates("-176 196, -84 186, 10 226, 76 190, 156 200", "-156 540, 0 556, 150 540", Scales ? 13 : 9, Scales ? 14 : 17, Steel,
            Scales);
        pen.Shade(40, Ink.WithAlpha(0.5f), "156 220, 156 400, 150 560");
        pen.Shade(-30, Ink.WithAlpha(0.45f), "-174 220, -166 400, -156 560");
        PaintChest();
        using (pen.At(-14, 0, 0, -0.88f, 1)) Shoulder();
        if (look.Dress == Dress.战袍) HalfRobe();
        else Shoulder();
        pen.Border("-162 512, -60 528, 50 530, 154 514", 58, look.Robe.Deep(0.1f));
        pen.Border("-162 526, -60 542, 50 544, 154 528", 30, Leather.Deep(0.4f));
        pen.Studs("-146 544, -60 557, 50 559, 140 545", 9, 7, Fittings);
        if (look.IsPlain) pen.Cord(6, Fittings, "0 538!, 44 538!, 44 580!, 0 580!, 0 538");
        else
            using (pen.At(22, 556, 0, 0.85f)) pen.Beast(Fittings);
        Neckerchief();
    }

    // 明光甲: a polished boss on a framed plate over each side of the chest.
    void BreastPlate(float middle, float width)
    {
        using var place = pen.At(middle, 330, 0, width, 1);
        const string plate = "-66 -84!, 0 -76, 66 -70!, 70 10, 62 92!, 0 98, -62 90!, -70 10";
        pen.Form(plate, Steel, 2);
        pen.Cord(5, Fittings, plate + ", -66 -84");
        pen.Metal("0 -52!, 14 -32!, 38 -32!, 36 -8!, 52 8!, 36 24!, 38 48!, 14 48!, 0 68!, -14 48!, -38 48!, " +
            "-36 24!, -52 8!, -36 -8!, -38 -32!, -14 -32!", Fittings);
        pen.Metal(Contour.Oval(0, 8, 29, 31), Steel.Mix(Silver, 0.4f));
    }

    void PaintChest()
    {
        if (look.Dress == Dress.明光甲)
        {
            pen.Border("-168 426, -60 444, 50 446, 154 428", 18, look.Trim);
            BreastPlate(-62, 1.08f);
            BreastPlate(88, 0.86f);
            pen.Cord(9, look.Trim, "18 230, 21 340, 21 446");
        }
        else if (look.Dress == Dress.鱼鳞甲)
        {
            pen.Cord(7, look.Trim, "-140 250, -70 330, 20 376", "140 250, 94 330, 20 376", "-162 452, -70 426, 20 376",
                "152 452, 94 426, 20 376");
            Mirror(20, 376, 56);
        }
        else
        {
            pen.Border("-170 290, -60 302, 50 304, 156 292", 24, look.Trim, look.Embroidery);
            pen.Border("-108 176, -100 240, -98 304", 26, Leather);
            pen.Border("112 184, 116 240, 114 304", 22, Leather);
            pen.Bead(-111, 296, 10, Fittings);
            pen.Bead(103, 298, 9, Fittings);
        }
    }

    void Mirror(float x, float y, float width)
    {
        pen.Glow(x + 6, y + 10, width + 26, 82, Ink.WithAlpha(0.8f));
        pen.Metal(Contour.Oval(x, y, width, 58), Fittings);
        pen.Metal(Contour.Oval(x, y, width * 0.76f, 44), Steel.Mix(Silver, 0.4f));
        pen.Glow(x - 12, y - 16, width * 0.4f, 20, Color.White.WithAlpha(0.55f));
        foreach (var stud in Contour.Oval(x, y, width * 0.88f, 51).Spaced(10)) pen.Bead(stud.X, stud.Y, 2.6f, Fittings);
    }

    void Shoulder()
    {
        Contour hem = "-294 384, -230 408, -158 392";
        pen.Shade(30, Ink.WithAlpha(0.5f), hem.Moved(0, 16));
        pen.Plates(look.IsPlain ? "-236 240, -198 200, -144 180" : "-248 236, -206 226, -150 226", hem, 6, 7, Steel, Scales);
        pen.Border(hem, 22, look.Trim, look.Embroidery);
        pen.Cord(5, Fittings, "-150 226, -152 310, -160 412");
        if (look.IsPlain) return;
        pen.Metal("-124 176!, -180 180, -232 208, -262 266!, -204 276, -140 258!, -128 220", Steel, 2);
        pen.Cord(6, Fittings, "-262 266, -204 277, -140 258!, -128 220, -124 178");
        if (look.Dress == Dress.札甲) pen.Studs("-244 254, -200 262, -150 248", 6, 3.5f, Fittings);
        else
            using (pen.At(-210, 240, 42, 1.05f, 1.12f)) pen.Beast(Fittings);
    }

    // 文武袖: the robe worn over one shoulder of the armour.
    void HalfRobe()
    {
        Contour edge = "-84 150, -60 260, 20 410, 124 530";
        pen.Shade(-26, Ink.WithAlpha(0.55f), edge);
        Robes.Cloth(pen, look, "-84 150!, -152 182, -204 206, -238 256, -258 340, -282 450!, -166 540!, 124 540!, 20 410, -60 260");
        pen.Fold(look.Robe, 22, "-140 200, -116 320, -30 460, 30 526", "-180 230, -166 360, -160 520", "-150 360, -110 460, -60 524",
            "-222 260, -222 340, -196 430");
        pen.Line(3, "-84 150, -152 182, -204 206, -238 256, -258 340, -284 456");
        pen.Border(edge, 32, look.Trim, look.Motif);
    }

    void Neckerchief()
    {
        var color = look.Dress == Dress.战袍 || look.Motif % 4 == 0 ? look.Trim : look.Robe;
        pen.Shade(24, Ink.WithAlpha(0.55f), "-122 184, -60 232, 20 250, 98 190");
        pen.Form("-66 116!, -44 158, 10 184, 38 166, 43 128!, 76 152, 100 186, 70 226, 20 248, -56 230, -124 180, -100 150", color);
        pen.Fold(color, 12, "-84 146, -48 190, 14 220", "-106 172, -54 212, 10 234", "66 160, 56 196, 26 222");
        if (look.Motif % 3 == 1 && !look.IsPlain)
        {
            pen.Metal(Contour.Oval(21, 230, 19, 19), Fittings);
            pen.Bead(21, 230, 10, look.Motif % 2 == 0 ? Jade : Cinnabar);
            return;
        }
        pen.Form("22 236!, 44 256, 50 286, 66 308!, 36 304!, 28 276, 16 246!", color.Deep(0.15f));
        pen.Form("14 236!, -2 262, -4 296, -18 332!, 16 316!, 20 280, 28 246!", color);
        pen.Fold(color, 7, "18 250, 9 280, 4 316");
        pen.Form("8 224!, 32 222!, 35 238, 29 252!, 10 250!, 5 238", color);
    }
}
