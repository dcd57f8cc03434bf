namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>One feather along its quill: for plumes, headdresses and fans.</summary>
static class Feather
{
    public static void Paint(Pen pen, Contour quill, float width, Color color, bool barred = false, Color? tip = null)
    {
        var spine = quill.Spaced(Math.Max(12, (int)(quill.Length / 11)));
        float Swell(float along) => MathF.Sqrt(Math.Max(0.004f, MathF.Sin(MathF.PI * MathF.Pow(along, barred ? 0.7f : 1.5f))));
        Vector2 Edge(int i, float side) => spine[i] + Contour.Across(spine, i) * side * width * Swell(i / (spine.Length - 1f));
        Contour Side(float side) => new([.. spine.Select((_, i) => Edge(i, side))]);
        pen.Fill(Contour.Between(Side(1), Side(-1)), spine[0], spine[^1], color.Deep(0.2f), color, color, tip ?? color);
        pen.Wire(1, color.Deep(0.8f).WithAlpha(0.8f), Side(1), Side(-1), quill);
        if (!pen.IsFine) return;
        for (var i = 2; i < spine.Length - 1; i++)
        {
            var barb = new Contour([Edge(i, 1), spine[i - 1], Edge(i, -1)], [true, true, true]);
            if (barred) pen.Line(3.6f, Ink.WithAlpha(0.8f), barb);
            else pen.Wire(0.8f, color.Deep(0.6f).WithAlpha(0.4f), barb);
        }
    }
}
