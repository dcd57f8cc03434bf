namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Neck and trunk in their dress, down to the hips.</summary>
sealed class Body(Pen pen, Look look)
{
    public void Paint()
    {
        var (robes, armour) = (new Robes(pen, look), new Armour(pen, look));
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
