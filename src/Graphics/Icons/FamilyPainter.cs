using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>"Texture/Family/…": a newborn in its swaddling, and the rays behind a happy day.</summary>
sealed class FamilyPainter : IconPainter
{
    const int RayCount = 20;

    public FamilyPainter()
    {
        Add("Family", new() { ["襁褓"] = Newborn });
        Add("Family", new() { ["光芒"] = Rays }, Finish.Plain);
    }

    static void Newborn(Pen pen)
    {
        using var cradled = pen.Placed(0, 0, degrees: -18);
        pen.Solid(Gamboge, Mirrored("0 -97, 34 -86, 54 -52, 57 -4, 50 44, 30 82, 0 95"));
        pen.Solid(Paper, Mirrored("0 -85, 30 -75, 44 -44, 38 -10, 0 12"));
        SleepingFace(pen);
        pen.Solid(Crimson, "-56 -18!, -34 2, 6 16, 56 20!, 48 50, 30 82, 0 95, -30 82, -50 44");
        Contour blanket = "56 -26!, 34 0, -4 18, -54 30!, -48 52, -30 82, 0 95, 30 82, 50 44, 58 0";
        pen.Solid(Red, blanket);
        using var within = pen.Inside(blanket);
        pen.Border("56 -26, 34 0, -4 18, -54 30", -13, Gamboge, 0);
        foreach (var (x, y) in ((float, float)[])[(34, 26), (6, 38), (-26, 48), (24, 56), (-4, 74)])
            pen.Put(Nature.Cloud(Brass), x, y, 0.11f);
        pen.Border("-62 51, 0 64, 62 44", -9, Teal, 1);
        pen.Border("-58 70, 0 84, 58 66", -8, Teal, 1);
    }

    static void SleepingFace(Pen pen)
    {
        pen.Solid(Complexion.Pale(0.25f), Mirrored("0 -72, 22 -66, 33 -44, 30 -20, 15 -4, 0 0"));
        pen.Tresses(BlackHair, 14, 1.5f, "-2 -71, -14 -66, -18 -56", "0 -71, -3 -62, -4 -53", "2 -71, 12 -66, 16 -56");
        pen.BothSides(_ =>
        {
            pen.Glow(20, -20, 12, 8, Rouge.WithAlpha(0.4f));
            pen.Line(2.4f, SkinInk, "6 -33, 14 -28, 23 -33");
            pen.Line(1.4f, SkinInk, "22 -32, 26 -31");
            pen.Line(1.6f, SkinInk.WithAlpha(0.6f), "7 -45, 15 -48, 23 -44");
        });
        pen.Line(1.5f, SkinInk, "-4 -22, 0 -19, 4 -22");
        pen.Fill("-5 -12, 0 -14, 5 -12, 0 -8", Rouge);
    }

    static void Rays(Pen pen)
    {
        for (var ray = 0; ray < RayCount; ray++)
        {
            using var turned = pen.Placed(0, 0, degrees: ray * 360f / RayCount);
            pen.Wash("0 0!, -8 -100!, 8 -100!", Brass.WithAlpha(0.13f), 0.6f);
        }
        pen.Glow(0, 0, 60, 60, Brass.WithAlpha(0.55f));
    }
}
