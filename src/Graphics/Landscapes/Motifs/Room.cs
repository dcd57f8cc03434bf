using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>One-point perspective. A place is (to the right, up, away); at a distance of 1 a unit is a unit of the picture.</summary>
sealed class Room(Brush brush, float horizon, float eye)
{
    public Vector2 At(float x, float y, float z) => new(LandscapePainter.Width / 2 + x / z, horizon + (eye - y) / z);

    /// <summary>Paints what stands at a place, in its own units, until the result is disposed.</summary>
    public SKAutoCanvasRestore Standing(float x, float y, float z) => brush.At(At(x, y, z), 1 / z);

    public Vector2[] Level(float left, float right, float y, float near, float far) =>
        [At(left, y, far), At(right, y, far), At(right, y, near), At(left, y, near)];

    public Vector2[] Front(float left, float right, float bottom, float top, float z) =>
        [At(left, top, z), At(right, top, z), At(right, bottom, z), At(left, bottom, z)];

    public Vector2[] Side(float x, float bottom, float top, float near, float far) =>
        [At(x, top, far), At(x, top, near), At(x, bottom, near), At(x, bottom, far)];

    /// <summary>A block seen from above: a step, a mat, the top of a table.</summary>
    public void Slab(float left, float right, float bottom, float top, float near, float far, Color color)
    {
        var ink = Pigments.Ink.WithAlpha(0.7f);
        if (left > 0 || right < 0) brush.Inked(Side(left > 0 ? left : right, bottom, top, near, far), color.Deep(0.45f), ink, 1.4f);
        brush.Inked(Level(left, right, top, near, far), color, ink, 1.4f);
        brush.Inked(Front(left, right, bottom, top, near), color.Deep(0.3f), ink, 1.4f);
    }

    public void Floor(float far, float board, Color back, Color front)
    {
        var area = Band(At(0, 0, far).Y, LandscapePainter.Height + 8);
        brush.Wash(Corners(area), area.Top, area.Bottom, [back, front]);
        brush.Mottle(Corners(area), new(170, 22), front.Deep(0.6f).WithAlpha(0.14f));
        var joints = (int)(LandscapePainter.Width * far / board);
        var chance = new Chance("boards");
        foreach (var x in Many(joints, i => (i - joints / 2) * board))
            brush.Fill(Level(x, x + board, 0, 0.8f, far), front.Deep(0.6f).WithAlpha(chance.Range(0, 0.13f)));
        brush.Lines(Many(joints, i => (i - joints / 2) * board).Select(x => new[] { At(x, 0, far), At(x, 0, 0.8f) }), 1.5f,
            front.Deep(0.7f).WithAlpha(0.45f));
    }
}
