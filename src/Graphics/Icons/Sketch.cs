using static Fenggu.Graphics.Pigments;

namespace Fenggu.Graphics.Icons;

/// <summary>The drawing of one thing, from -100 to 100 both ways unless it says otherwise. Two are laid over each other with +.</summary>
delegate void Motif(Pen pen);

/// <summary>The shapes, colours and placing that all icons share.</summary>
static class Sketch
{
    public static readonly Color Steel = Color.Rgb(0xC5CED4), Brass = Color.Rgb(0xE0B44E), Timber = Color.Rgb(0xA9743F),
        Straw = Color.Rgb(0xDDB965), Red = Color.Rgb(0xC8402C), Blue = Color.Rgb(0x4577AE), Green = Color.Rgb(0x5C9A58),
        Patina = Color.Rgb(0x74A892), Stone = Color.Rgb(0xB5AC9A), Tile = Color.Rgb(0x5E808C), Water = Color.Rgb(0x6FB2CC),
        Complexion = Color.Rgb(0xEDC39A), Paper = Color.Rgb(0xF3E9CF), Violet = Color.Rgb(0x8A62AC), Earth = Color.Rgb(0xC49E68),
        Crease = Ink.WithAlpha(0.62f), Shine = Color.White.WithAlpha(0.75f);

    /// <summary>A motif somewhere else, smaller or turned clockwise; a negative scale mirrors it.</summary>
    public static Motif Put(Motif motif, float x, float y, float scale = 1, float degrees = 0) =>
        pen => pen.Put(motif, x, y, scale, degrees);

    public static void Put(this Pen pen, Motif motif, float x, float y, float scale = 1, float degrees = 0)
    {
        using (pen.Placed(x, y, scale, degrees)) motif(pen);
    }

    /// <summary>A long thing, drawn upright from -130 to 130, laid from corner to corner.</summary>
    public static Motif Aslant(Motif motif) => Put(motif, 0, 0, 0.96f, 45);

    public static Motif Crossed(Motif one, Motif other) => Put(one, 0, 0, -0.88f, -42) + Put(other, 0, 0, 0.88f, 42);

    /// <summary>A main thing with a lesser one in front of it.</summary>
    public static Motif Pair(Motif main, Motif lesser) => Put(main, -12, -10, 0.86f) + Put(lesser, 44, 42, 0.54f);

    public static Contour Oval(float x, float y, float width, float? height = null) => Contour.Oval(x, y, width, height ?? width);

    public static Contour Box(float left, float top, float right, float bottom) =>
        Polygon(new(left, top), new(right, top), new(right, bottom), new(left, bottom));

    public static Contour Polygon(params Vector2[] corners) => new(corners) { IsTraced = true };

    public static Contour Segment(float x, float y, float toX, float toY) => new([new(x, y), new(toX, toY)]);

    public static Contour Arc(float x, float y, float radius, float from = 0, float to = 360) =>
        Polygon([.. Steps(from, to, 37).Select(degrees => new Vector2(x, y) + Toward(degrees) * radius)]);

    /// <summary>A shape of which only the right half is written, from top to bottom.</summary>
    public static Contour Mirrored(string half)
    {
        var right = half.Split(',', StringSplitOptions.TrimEntries);
        var left = right.Reverse().Where(point => !point.StartsWith("0 ", StringComparison.Ordinal)).Select(point => "-" + point);
        return string.Join(',', right.Concat(left));
    }

    /// <summary>The flesh around a row of joints, so thick to each side of each.</summary>
    public static Contour Limb(Vector2[] joints, params float[] radii)
    {
        Vector2 Side(int index, int side) => joints[index] + Contour.Across(joints, index) * radii[index] * side;
        var indices = Enumerable.Range(0, joints.Length).ToArray();
        var cap = joints[0] + Vector2.Normalize(joints[0] - joints[1]) * radii[0] * 0.8f;
        Vector2[] outline = [cap, .. indices.Select(i => Side(i, 1)), .. indices.Reverse().Select(i => Side(i, -1))];
        return new(outline, [.. outline.Select((_, i) => i == joints.Length || i == joints.Length + 1)]);
    }

    /// <summary>The joints of bones that hang from a root, each at its angle from straight down; positive is forward.</summary>
    public static Vector2[] Joints(Vector2 root, float[] lengths, float[] degrees) =>
        [root, .. lengths.Select((length, i) => root += Toward(90 - degrees[i]) * length)];

    public static Vector2 Toward(float degrees) => new(float.CosPi(degrees / 180), float.SinPi(degrees / 180));

    public static IEnumerable<float> Steps(float first, float last, int count) =>
        Enumerable.Range(0, count).Select(i => float.Lerp(first, last, i / (count - 1f)));

    public static void BothSides(this Pen pen, Motif right)
    {
        pen.Put(right, 0, 0, -1);
        right(pen);
    }

    /// <summary>A motif repeated around the origin.</summary>
    public static void Around(this Pen pen, int count, Motif motif)
    {
        for (var i = 0; i < count; i++) pen.Put(motif, 0, 0, 1, 360f * i / count);
    }

    public static void Glint(this Pen pen, float x, float y, float size)
    {
        pen.Glow(x, y, size, size, Shine);
        using (pen.Placed(x, y, size / 20)) pen.Fill(Mirrored("0 -20!, 3 -3, 20 0!, 3 3, 0 20!"), Color.White);
    }

    public static void Tassel(this Pen pen, float x, float y, float scale = 1, float degrees = 0)
    {
        using var place = pen.Placed(x, y, scale, degrees);
        pen.Solid(Red, "-5 0!, 5 0!, 12 18, 15 42!, 6 36!, 1 46!, -5 36!, -13 41!, -11 18");
        pen.Line(1.8f, Crease, "-3 8, -6 22, -5 36", "3 8, 6 22, 6 36");
        pen.Bead(0, 0, 6, Brass);
    }
}
