namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The robe that everybody wears, closed left over right (交领右衽), and what civilians wear over it.</summary>
sealed class Robes(Pen pen, Look look)
{
    const string NearArm = "-68 126, -98 158, -150 180, -198 204, -228 248, -244 316!, -262 362, -274 412!";
    const string FarArm = "44 134, 72 162, 124 184, 170 210, 196 258, 208 326!, 226 372, 236 424!";

    /// <summary>Fills a part of the robe. The parts join without a seam; their folds and shadows come after.</summary>
    public static void Cloth(Pen pen, Look look, Contour area)
    {
        var color = look.Robe;
        pen.FillOutlined(area, color);
        if (look.Embroidery == null) return;
        var thread = look.Has(Mark.锦袍) ? Gold.Pale(0.2f).WithAlpha(0.75f) : color.Luminance > 0.75f ? Ash.WithAlpha(0.25f)
            : color.Pale(0.6f).WithAlpha(0.3f);
        pen.Brocade(area, thread, look.IsWoman ? 1 : look.Has(Mark.锦袍) ? 0 : look.Motif / 3 % 2 * 2);
    }

    float SashY => look.Dress == Dress.襦裙 ? 450 : 530;

    public void PaintCloth()
    {
        var robe = look.Robe;
        Contour near = NearArm + (look.HasWideSleeves ? ", -300 470, -310 530!, -306 610, -292 720"
            : ", -290 480!, -170 520!, -166 570!, -190 720");
        Contour far = FarArm + (look.HasWideFarSleeve ? ", 258 480, 266 540!, 262 620, 252 720"
            : ", 238 484!, 152 520!, 154 570!, 176 720");
        Cloth(pen, look, Contour.Between(near, far));
        pen.Shade(70, robe.Deep(0.8f).WithAlpha(0.5f), far);
        pen.Fold(robe, 20, "208 322, 196 390, 160 450", "236 420, 214 470, 170 504");
        pen.Fold(robe, -20, "-244 312, -228 384, -180 446", "-274 408, -250 456, -196 492");
        if (look.HasWideSleeves) pen.Fold(robe, -24, "-310 526, -280 600, -272 710");
        if (look.HasWideFarSleeve) pen.Fold(robe, -24, "216 700, 230 600, 266 536");
        if (!look.IsArmoured) FoldTrunk();
        pen.Line(3.2f, near, far);
    }

    void FoldTrunk()
    {
        var robe = look.Robe;
        pen.Shade(-70, robe.Pale(0.6f).WithAlpha(0.24f), "-110 166, -196 206, -228 256, -246 330");
        pen.Fold(robe, -40, "-176 270, -164 360, -160 470, -156 560");
        pen.Fold(robe, -30, "150 270, 146 370, 150 480, 146 560");
        if (look.Paunch > 0.5f)
        {
            pen.Glow(-4, 440, 130, 100, robe.Pale(0.6f).WithAlpha(0.3f));
            pen.Fold(robe, -26, "-150 400, -90 350, -10 338", "50 338, 110 354, 148 400");
        }
        pen.Fold(robe, 22, "-204 232, -206 300, -180 390", "176 250, 178 320, 158 400", "104 250, 112 330, 92 430, 60 520",
            "60 340, 40 440, 0 520",
            "-128 210, -124 280, -90 340", "-70 590, -84 650, -86 720", "80 590, 94 650, 96 720");
    }

    public void PaintCollar()
    {
        // Only the dead wear the right flap on top, so a sitter who is seen in a mirror is drawn with the flaps exchanged.
        var side = look.IsMirrored ? -1 : 1;
        var waist = SashY / 2 + 130;
        Contour under = look.IsMirrored ? "41 120, 45 166, 26 204, -6 240" : "-63 100, -52 154, -20 192, 26 226";
        Contour over = look.IsMirrored ? $"-63 100, -52 154, -10 204, 52 292, 96 {waist}, 128 {SashY}"
            : $"41 120, 45 166, 20 214, -36 292, -88 {waist}, -140 {SashY}";
        const string nape = "-62 108, -84 122, -110 166", farNape = "90 170, 68 138, 42 120";
        pen.Wire(3.6f, Ink, nape, farNape);

        // A clip is the faster, the more of its edge is upright.
        using var clip = pen.InsideOutlined($"{nape}!, -190 230!, -190 720!, 190 720!, 190 240!, 92 172!, {farNape}!");
        var lining = look.Dress == Dress.布衣 ? Hemp.Pale(0.4f) : Silk.Pale(0.3f);
        var width = look.Dress == Dress.布衣 ? 24 : 36;
        pen.Border(under, 13 * side, lining);
        pen.Border(under.Beside(12 * side), width * side, look.Trim, look.Embroidery);
        pen.Shade(14 * side, Ink.WithAlpha(0.4f), over);
        pen.Border(over, -13 * side, lining);
        pen.Shade(-20 * side, Ink.WithAlpha(0.35f), over.Beside((-12 - width) * side));
        pen.Border(over.Beside(-12 * side), -width * side, look.Trim, look.Embroidery);
        pen.Wire(3.6f, Ink, nape, farNape);
    }

    public void PaintOverdress()
    {
        Sash(SashY);
        switch (look.Dress)
        {
            case Dress.鹤氅:
                Lapels(look.Trim.Deep(0.3f));
                break;
            case Dress.襦裙:
                Stole();
                break;
            case Dress.轻裘:
                var fur = look.Motif % 2 == 0 ? Silk : Hemp.Pale(0.15f);
                pen.Fur("60 150, 104 210, 108 340, 100 520, 108 700", 52, fur);
                pen.Fur("-84 130, -122 200, -108 340, -92 520, -100 700", 62, fur);
                break;
            case Dress.兽皮:
                Pelt();
                break;
        }
    }

    void Sash(float y)
    {
        var color = look.Dress == Dress.襦裙 ? look.Trim : look.Trim.Deep(0.15f);
        using var place = pen.At(0, y);
        pen.Border("-156 -8, -60 6, 50 8, 148 -6", 46, color, look.Embroidery + 1);
        pen.Form("14 34!, -6 110, -18 260!, 14 260!, 20 120, 30 36!", color.Pale(0.1f));
        pen.Form("28 34!, 42 120, 40 260!, 70 260!, 64 110, 42 34!", color);
        pen.Form(Contour.Oval(28, 31, 20, 17), look.Dress == Dress.布衣 ? color : Jade);
    }

    void Lapels(Color color)
    {
        Contour near = "-76 124, -84 200, -72 340, -66 520, -76 720", far = "52 136, 78 210, 90 340, 92 520, 100 720";
        pen.Shade(-26, Ink.WithAlpha(0.45f), near);
        pen.Shade(22, Ink.WithAlpha(0.45f), far);
        using var clip = pen.InsideOutlined("-122 170!, -150 200!, -150 720!, 150 720!, 150 206!, 110 176!, 56 136!, -76 122!");
        pen.Border(near, 40, color, look.Motif + 1);
        pen.Border(far, -32, color, look.Motif + 1);
    }

    // 披帛: a length of gauze over both shoulders.
    void Stole()
    {
        var gauze = (look.Motif % 2 == 0 ? Silk : Apricot.Pale(0.5f)).WithAlpha(0.55f);
        foreach (var (inner, outer) in (ReadOnlySpan<(string, string)>)[
            ("-150 182, -150 280, -124 400, -130 720", "-212 212, -214 300, -176 430, -190 720"),
            ("124 184, 132 280, 122 400, 132 720", "178 214, 186 300, 164 430, 184 720")])
        {
            pen.Fill(Contour.Between(inner, outer), gauze);
            pen.Line(1.5f, look.Trim.Deep(0.4f).WithAlpha(0.7f), inner, outer, Contour.Blend(inner, outer, 0.4f));
        }
    }

    void Pelt()
    {
        Contour pelt = "-96 156!, -160 180, -222 222, -246 290!, -170 380, -80 520!, 130 540!, 40 380, -40 250";
        pen.Form(pelt, Color.Rgb(0xC48E42));
        using (pen.Inside(pelt))
            for (var i = 0; i < 10; i++)
                using (pen.At(-176 + i * 21, 210 + i * 36, -28 + pen.Chance.Within(9)))
                    pen.Line(11, Ink.WithAlpha(0.85f), "-84 6, -50 -6, -22 4, 6 -4", "96 10, 60 18, 30 8, -4 16");
        pen.Fur("-92 156, -40 250, 40 380, 130 540", 26, Silk);
        pen.Cord(2.5f, Leather, "-70 160, -40 240, 20 268, 66 226, 62 164");
        foreach (var place in ((Contour)"-52 222, -20 258, 24 268, 64 232").Spaced(7))
            using (pen.At(place.X, place.Y, (14 - place.X) / 2))
                pen.Form("-7 0!, -6 20, 4 42!, 6 18, 7 0!", Silk, 1.2f);
    }
}
