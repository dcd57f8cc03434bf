namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Neck and trunk in their dress, down to the hips.</summary>
sealed class Body(Pen pen, Look look)
{
    public void Paint()
    {
        var robes = new Robes(pen, look);
        var armour = new Armour(pen, look);
        if (look.Has(Mark.披风)) armour.PaintCloak();
        robes.PaintCloth();
        PaintNeck();
        if (look.IsArmoured) armour.Paint();
        else
        {
            robes.PaintCollar();
            robes.PaintOverdress();
        }
        if (!look.Has(Mark.铃铛)) return;
        pen.Cord(4, Cinnabar, "-96 176, -56 270, 16 306, 76 262, 86 180");
        pen.Studs("-72 256, -30 304, 20 318, 76 282", 5, 13, Gold);
    }

    public void PaintOnBack()
    {
        if (look.Has(Mark.背戟))
            foreach (var (x, turn) in (ReadOnlySpan<(int, int)>)[(-120, -24), (90, 16)])
                using (pen.At(x, 300, turn, Math.Sign(turn) * 0.8f)) new Sidearms(pen, look).ShortHalberd();
        if (!look.Has(Mark.箭囊)) return;
        for (var arrow = 0; arrow < 5; arrow++)
            using (pen.At(-140, 270, -32 + arrow * 5, 1, 1 - arrow % 2 * 0.1f))
            {
                pen.Cord(5, Rattan, "0 0, 0 -290");
                pen.Form("0 -200!, -13 -224!, -13 -290!, 0 -274!, 13 -290!, 13 -224!", arrow % 2 == 0 ? Silk : Crimson, 1.4f);
            }
        using var quiver = pen.At(-140, 270, -22);
        pen.Form("-40 0!, -46 -150!, 46 -150!, 40 0!", Leather);
        pen.Cord(9, Bronze, "-47 -148, 0 -142, 47 -148");
    }

    void PaintNeck()
    {
        Contour neck = "-62 30!, -61 90, -66 130!, -52 166, -20 200, 18 226!, 46 170, 42 132, 44 70!";
        pen.Fill(neck, look.Skin.Deep(0.03f));
        using (pen.InsideOutlined(neck))
        {
            var chin = (look.IsSoft ? 140 : 156) * look.FaceLength;
            pen.Wash($"-70 40!, -52 96, -12 {chin - 10}, 30 {chin + 8}, 60 {chin + 20}!, 60 40!", look.Shadow(look.IsSoft ? 0.42f : 0.62f),
                6);
            if (!look.IsSoft && !look.HasFullBeard) pen.Soft(8, look.Shadow(0.3f), "-48 100, -22 156, 6 204");
        }
        pen.Line(1.8f, look.SkinLine(), "-62 40, -61 90, -66 134", "43 90, 42 132, 46 170");
    }
}
