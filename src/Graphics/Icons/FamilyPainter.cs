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
        pen.Solid(Color.Rgb(0xE2B455), Mirrored("0 -98!, 40 -78, 57 -36, 55 20, 42 70, 0 94"));
        pen.Solid(Paper, Mirrored("0 -84, 32 -71, 45 -38, 34 -4, 0 14"));
        SleepingFace(pen);
        pen.Solid(Red, "-55 -22!, -30 -2, 10 14, 54 28!, 42 70, 0 94, -42 70, -55 20");
        pen.Solid(Red.Pale(0.12f), "55 -22!, 30 -2, -8 18, -51 42!, -42 70, 0 94, 42 70, 55 20");
        pen.Wire(3, Brass, "54 -17, 30 3, -8 23, -49 46");
        pen.Wire(7, Brass, "-46 58, 0 62, 48 52");
        pen.Wire(3.5f, Brass, "4 61, -12 46, -18 56, 4 61", "4 61, 20 44, 27 54, 4 61", "4 61, -4 78", "4 61, 14 77");
    }

    static void SleepingFace(Pen pen)
    {
        pen.Solid(Complexion, Mirrored("0 -71, 24 -63, 34 -40, 28 -14, 0 -2"));
        pen.Solid(Soot, "-12 -69, 0 -73, 12 -69, 8 -60, 0 -54!, -7 -61");
        pen.BothSides(_ =>
        {
            pen.Glow(20, -23, 11, 8, Red.WithAlpha(0.45f));
            pen.Line(2, Soot, "7 -35, 14 -31, 22 -35");
            pen.Line(1.2f, Crease, "8 -45, 15 -47, 22 -44");
        });
        pen.Line(1.4f, Crease, "-3 -25, 0 -23, 3 -25");
        pen.Line(2.6f, Red, "-5 -16, 0 -13, 5 -16");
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
