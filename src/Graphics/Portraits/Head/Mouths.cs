namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The lips, around the middle of the line between them, bent and parted by the sitter's mien.</summary>
sealed class Mouths(Pen pen, Look look)
{
    static readonly Dictionary<Mouth, (Contour Top, Contour Parting, Contour Bottom)> Drawings = new()
    {
        [Mouth.弓唇] = ("-26 0, -14 -3, -4 -6.8, 2 -4.4!, 8 -6.4, 18 0", "-27 -0.6, -16 1, -5 -1, 2 1.2, 8 -1, 19 -0.4",
            "-24 0, -13 6, 0 8.6, 11 6, 17 0"),
        [Mouth.薄唇] = ("-28 0, -14 -2, -3 -3.4, 2 -2.4!, 7 -3.2, 20 0", "-30 0, -14 0, 2 0.5, 21 0", "-25 0, -13 3.6, 0 4.8, 11 3.6, 18 0"),
        [Mouth.厚唇] = ("-27 0, -18 -5.6, -5 -9, 2 -7.6, 9 -8.6, 16 -5, 20 0", "-28 0, -15 0, 2 1, 20 0",
            "-26 0, -18 8, 0 12, 14 8.4, 19 0"),
        [Mouth.方口] = ("-33 1, -24 -3.8, -4 -5.4, 2 -4.4!, 8 -5.2, 18 -3.4, 23 1", "-34 1.6, -25 -0.4, 2 0, 18 -0.4, 24 1.4",
            "-30 1, -21 7!, 0 8, 16 6.6!, 22 1"),
        [Mouth.樱唇] = ("-17 0, -10 -4, -3 -7.6, 2 -5!, 6 -7.2, 13 0", "-21 -0.4, -11 0.6, -4 -0.6, 2 1.2, 7 -0.6, 15 -0.4",
            "-16 0, -10 7, 0 9.8, 9 7, 13 0"),
        [Mouth.覆舟口] = ("-26 3, -15 -3, -3 -5.4, 2 -4.6!, 8 -5, 18 2.6", "-28 4.6, -17 0, 1 -1.4, 12 0, 20 4",
            "-23 2.4, -13 5.4, 0 6.4, 11 5.4, 17 2.4"),
    };

    readonly Mien mien = look.Mien;

    /// <summary>The height of the line between the lips.</summary>
    public static float Height(Look look) =>
        JawDrawing.Of(look).ChinY * 0.3f + (look.IsSoft ? 34.5f : 39) + Noses.Overhang(look) + look.MouthDrop * 2 - Gape(look) * 0.2f;

    public static float Gape(Look look) => look.Has(Mark.露齿) ? 8 : look.Mien.Gape;

    Color Lip => look.IsWoman ? Cinnabar.Mix(Color.Rgb(0xDC7C7A), look.Motif % 5 / 4f).Mix(look.Skin.Deep(0.2f), look.Wrinkles * 0.6f)
        : look.Skin.Mix(Color.Rgb(0xA8463E), 0.42f);

    public void Paint()
    {
        var width = look.MouthWidth * (look.IsSoft ? 0.8f : 1) * (1 + Math.Max(0, mien.Smile) * 0.06f);
        using var place = pen.At(look.IsSoft ? 39 : 41, Height(look), 0, width, look.Lips);
        using var bend = pen.Warped(Bent);
        var (top, parting, bottom) = Drawings[look.Mouth];
        var ends = parting.Spaced(2);
        Contour opened = Dropped(parting, ends), under = Dropped(bottom, ends);
        var depth = under.Spaced(3)[1].Y;
        pen.Glow(0, depth + 5, 19, 6, look.Shadow(look.IsSoft ? 0.3f : 0.6f));
        pen.Soft(3, look.Shadow(0.3f), "2 -22, 2.5 -14, 2 -4");
        pen.Fill(Contour.Between(parting, under), Lip.Pale(0.1f));
        pen.Fill(Contour.Between(parting, top), Lip.Deep(0.14f));
        pen.Glow(-2, depth - 3.6f, 10, 2.4f, Lip.Pale(0.7f).WithAlpha(0.6f));
        Teeth(parting, opened);
        pen.Line(2.2f, Lip.Deep(0.8f), parting);
        foreach (var end in ends) pen.Glow(end.X, end.Y, 4, 3.4f, look.Shadow(0.8f));
        if (look.IsSoft) return;
        pen.Line(1.2f, look.SkinLine(0.5f), $"-11 {depth + 5}, 0 {depth + 3.4f}, 10 {depth + 4}");
        if (mien.Smile + mien.Smirk > 1.2f)
            pen.Line(1.3f, look.SkinLine(0.55f), $"{ends[0].X + 1} -5, {ends[0].X - 3} 1, {ends[0].X - 2} 8");
    }

    Vector2 Bent(Vector2 point)
    {
        var outward = Math.Min(1.2f, point.X < 0 ? -point.X / 27 : point.X / 20);
        var lift = mien.Smile * 3 + mien.Smirk * (point.X < 0 ? 5.5f : -0.6f);
        return point with { Y = point.Y - lift * (outward * outward - 0.2f) };
    }

    Contour Dropped(Contour lip, Vector2[] ends) => new([.. lip.Spaced(12).Select(point =>
    {
        var along = (point.X - ends[0].X) / (ends[1].X - ends[0].X);
        return point with { Y = point.Y + Gape(look) * MathF.Pow(Math.Max(0, 4 * along * (1 - along)), 0.7f) };
    })]);

    void Teeth(Contour parting, Contour opened)
    {
        if (Gape(look) > 0)
        {
            pen.Fill(Contour.Between(parting, opened), Lip.Deep(0.85f));
            var edge = Contour.Blend(parting, opened, Math.Min(0.85f, 5.4f / Gape(look))).Spaced(12)[1..^1];
            pen.Fill(Contour.Between(new(parting.Spaced(12)[1..^1]), new(edge)), Silk.Pale(0.4f));
        }
        if (!look.Has(Mark.龅牙)) return;
        foreach (var x in (ReadOnlySpan<int>)[-6, 2]) pen.Form($"{x} 0!, {x + 8} 0!, {x + 8} 9!, {x + 1} 9!", Silk.Pale(0.5f), 0.8f);
    }
}
