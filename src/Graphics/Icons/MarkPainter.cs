using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>"Texture/Mark/…": the finger that points up at what to do next, and 囍 for a wedding.</summary>
sealed class MarkPainter : IconPainter
{
    public MarkPainter() => Add("Mark", new()
    {
        ["Finger"] = Finger,
        ["囍"] = Wedding,
    });

    static void Finger(Pen pen)
    {
        pen.Solid(Complexion, "-26 58!, -42 26, -62 -6, -50 -14, -30 6!, -30 -82, -18 -96, -8 -82, -6 -28!, 6 -36, " +
            "14 -24!, 26 -28, 32 -16!, 44 -18, 48 0, 44 32, 30 58!");
        pen.Line(2.6f, Crease, "-6 -28, -6 -4", "14 -24, 13 -2", "32 -16, 31 2", "-30 6, -24 24", "-26 -74, -19 -70, -12 -74");
        pen.Solid(Blue, "-36 54!, 38 54!, 52 94!, -46 94!");
        pen.Border("-36 54, 38 54", 18, Red, 0);
    }

    static void Wedding(Pen pen)
    {
        pen.Solid(Red, Mirrored("0 -98!, 98 0!, 0 98!"));
        pen.Wire(3, Brass, "0 -86!, 86 0!, 0 86!, -86 0!, 0 -86!");
        pen.BothSides(_ =>
        {
            pen.Wire(5, Brass, "0 -36, 38 -36", "20 -46, 20 -26", "6 -26, 34 -26", "0 10, 40 10", "13 -4, 13 10", "27 -4, 27 10");
            pen.Wire(5, Brass, "8 -17!, 32 -17!, 32 -4!, 8 -4!, 8 -19!", "8 22!, 32 22!, 32 38!, 8 38!, 8 20!");
        });
    }
}
