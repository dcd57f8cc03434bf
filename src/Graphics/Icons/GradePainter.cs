using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The nine grades: the face of an officer's seal on its ribbon, finer from rank to rank.</summary>
sealed class GradePainter : IconPainter
{
    const string Numerals = "九八七六五四三二一";

    // 铜印黄绶, 银印青绶, 金印紫绶.
    static readonly (Color Metal, Color Ribbon)[] Classes = [(Bronze.Mix(Red, 0.2f), Gamboge), (Steel, Blue), (Brass, Violet)];

    public GradePainter() =>
        Add(PictureFolder.Grades, Numerals.Index().ToDictionary(grade => $"{grade.Item}品", grade => Badge(grade.Index)));

    static Motif Badge(int step) => pen =>
    {
        var (metal, ribbon) = Classes[step / 3];
        pen.BothSides(_ =>
        {
            pen.Solid(ribbon, "20 -60!, 62 -72, 94 -46, 82 10, 96 84!, 76 72!, 60 92!, 56 20, 64 -36");
            pen.Line(3, Paper, "60 -58, 79 -40, 69 14, 76 70");
        });
        pen.Polished(metal, Mirrored("0 -96, 20 -88, 26 -72, 40 -56!"));
        pen.Put(_ => pen.Beast(metal), 0, -74, 0.44f);
        pen.Polished(metal, Box(-62, -56, 62, 68));
        pen.Form(Box(-51, -45, 51, 57), Red);
        pen.Write($"{Numerals[step]}", 0, 6, 88, Paper);
        for (var pip = 0; pip <= step % 3; pip++) pen.Bead((pip - step % 3 / 2f) * 26, 78, 10, Jade);
    };
}
