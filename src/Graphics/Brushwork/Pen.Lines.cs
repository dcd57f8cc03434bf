namespace Fenggu.Graphics;

// 勾: the ink lines.
sealed partial class Pen
{
    /// <summary>Brush strokes that swell quickly and run out thin.</summary>
    public void Line(float width, Color color, params ReadOnlySpan<Contour> strokes)
    {
        foreach (var stroke in strokes) Taper(Place(stroke), Math.Max(width, (width + pixel * 0.6f) / 2), color);
    }

    public void Line(float width, params ReadOnlySpan<Contour> strokes) => Line(width, Pigments.Ink, strokes);

    /// <summary>Lines of even width: cords, wires, engraving.</summary>
    public void Wire(float width, Color color, params ReadOnlySpan<Contour> wires)
    {
        Stroke(wires.ToArray().Select(wire => Place(wire)), width, color);
    }

    public void Outline(Contour area, float width, Color color) => Stroke(Place(area, closed: true), width, color);

    /// <summary>An outlined cord or rod.</summary>
    public void Cord(float width, Color color, params ReadOnlySpan<Contour> cords)
    {
        foreach (var cord in cords)
        {
            Wire(width + 2, color.Deep(0.85f), cord);
            Wire(width, color, cord);
            if (width > 3 && IsFine) Wire(width / 4, color.Pale(0.4f), cord.Moved(-width / 6, -width / 6));
        }
    }

    /// <summary>Cuts in metal through straight pieces, with light on their edges.</summary>
    public void Engrave(List<Vector2[]> cuts, Color metal)
    {
        var placed = cuts.ConvertAll(Place);
        var lit = placed.Select(cut => Array.ConvertAll(cut, point => point + new Vector2(1.3f, -1.3f)));
        if (IsFine) Stroke(lit, 0.9f, metal.Pale(0.7f).WithAlpha(0.6f));
        Stroke(placed, 1, metal.Deep(1));
    }

    void Taper(Vector2[] spine, float width, Color color)
    {
        if (color.A < 0.02f || IsHidden(spine)) return;
        var outline = new Vector2[spine.Length * 2];
        for (var i = 0; i < spine.Length; i++)
        {
            var swell = Math.Max(0, MathF.Sin(MathF.PI * MathF.Pow(i / (spine.Length - 1f), 0.75f)));
            var half = Contour.Across(spine, i) * width / 2 * (0.1f + 0.9f * MathF.Pow(swell, 0.7f));
            (outline[i], outline[^(i + 1)]) = (spine[i] + half, spine[i] - half);
        }
        Draw(outline, color);
    }

    void Stroke(Vector2[] points, float width, Color color) => Stroke([points], width, color);

    // Lines of at most one pixel are drawn many times faster than wider ones, so a thin line is made of two of them.
    void Stroke(IEnumerable<Vector2[]> lines, float width, Color color)
    {
        var isThin = width < pixel * 2.3f;
        var aside = new Vector2(0.42f, 0.3f) * (width - pixel * 0.6f);
        foreach (var line in lines)
            if (isThin && width > pixel * 1.3f)
            {
                Add(Array.ConvertAll(line, point => point + aside));
                Add(Array.ConvertAll(line, point => point - aside));
            }
            else Add(line);
        using var path = builder.Detach();
        paint.Color = color.ToSkia();
        paint.IsStroke = true;
        paint.StrokeWidth = isThin ? Math.Min(width, pixel * 0.99f) : width;
        canvas.DrawPath(path, paint);
        paint.IsStroke = false;
    }
}
