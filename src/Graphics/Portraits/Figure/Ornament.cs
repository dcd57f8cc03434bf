namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The patterns that cloth and armour share: borders, brocade, plates and the beast's mask.</summary>
static class Ornament
{
    static readonly Contour Scroll = "-12 7, -5 7, 3 5, 8 -1, 5 -7, -2 -7, -4 -2, 0 1, 2 -2";
    static readonly Contour Lozenge = "-12 0!, 0 -8!, 12 0!, 0 8!, -12 0!, -5 0!, 0 -3!, 5 0!, 0 3!, -5 0!";
    static readonly Contour Fret = "-12 7!, 9 7!, 9 -7!, -7 -7!, -7 2!, 3 2!, 3 -2!";
    static readonly Contour Cloud = "-30 8, -16 6!, -20 -2, -13 -8, -7 -6!, -2 -15, 9 -14, 12 -6!, 21 -5, 22 5, 12 8, 3 4, 3 -3, 8 -2";
    static readonly Contour Blossom = "0 0!, -5 -8, 0 -12, 5 -8, 0 0!, 8 -7, 12 -3, 9 2, 0 0!, 9 6, 7 11, 1 9, " +
        "0 0!, -2 9, -8 10, -9 5, 0 0!, -10 1, -12 -4, -7 -7, 0 0";
    static readonly Contour[] BorderMotifs = [Scroll, Lozenge, Fret], FieldMotifs = [Cloud, Blossom, Lozenge];

    /// <summary>A strip beside a curve, on the side that <see cref="Pen.Shade"/> takes, plain or with one of three motifs.</summary>
    public static void Border(this Pen pen, Contour edge, float width, Color color, int? motif = null)
    {
        pen.Flat(Contour.Between(edge, edge.Beside(width)), color.Deep(0.05f));
        if (motif is { } kind) pen.Motifs(edge, width, color, kind);
    }

    /// <summary>The embroidery of a border alone.</summary>
    public static void Motifs(this Pen pen, Contour edge, float width, Color color, int kind)
    {
        if (!pen.IsFine) return;
        var thread = (color.Luminance > 0.55f ? color.Deep(0.5f) : Gold.Pale(0.15f)).WithAlpha(0.85f);
        pen.Wire(1, thread, edge.Beside(width * 0.13f), edge.Beside(width * 0.87f));
        var middle = edge.Beside(width / 2);
        var places = middle.Spaced(Math.Max(3, (int)(middle.Length / Math.Abs(width) * 1.25f)));
        for (var i = 1; i < places.Length - 1; i++)
        {
            var across = Contour.Across(places, i);
            using (pen.At(places[i].X, places[i].Y, float.RadiansToDegrees(MathF.Atan2(-across.X, across.Y)), Math.Abs(width) / 31))
                pen.Wire(1, thread, BorderMotifs[kind % BorderMotifs.Length]);
        }
    }

    /// <summary>A woven pattern all over an area.</summary>
    public static void Brocade(this Pen pen, Contour area, Color thread, int motif)
    {
        if (!pen.IsFine) return;
        var outline = area.Trace(closed: true);
        for (var row = 0; row < 8; row++)
            for (var x = -300f + row % 2 * 50; x < 300; x += 100)
            {
                var y = 210 + row * 62 + x * x / 3000;
                if (!Contour.Encloses(outline, new(x - 26, y - 12)) || !Contour.Encloses(outline, new(x + 22, y - 12))) continue;
                using (pen.At(x, y, x / 12 + row * 17 % 30 - 15, 1.15f - Math.Abs(x) / 800, 1.1f)) pen.Wire(1, thread, FieldMotifs[motif]);
            }
    }

    /// <summary>札甲: rows of laced plates between two curves that run to the right, or round scales that overlap by half.</summary>
    public static void Plates(this Pen pen, Contour top, Contour bottom, int rows, int columns, Color metal, bool scales = false)
    {
        var area = Contour.Between(top, bottom);
        pen.Glaze(area.Trace(), metal.Deep(0.3f));
        pen.Facets(top.Spaced(columns + 1), bottom.Spaced(columns + 1), metal);
        pen.Outline(area, 2, Ink);
        for (var row = 0; row < rows; row++)
        {
            Contour upper = Contour.Blend(top, bottom, (float)row / rows), lower = Contour.Blend(top, bottom, (row + 1f) / rows);
            Vector2[] above = upper.Spaced(columns * 2 + 1), below = lower.Spaced(columns * 2 + 1);
            foreach (var depth in (ReadOnlySpan<float>)[0.14f, 0.3f, 0.48f, 0.7f])
                pen.Glaze([.. above, .. above.Zip(below, (a, b) => Vector2.Lerp(a, b, depth)).Reverse()],
                    metal.Deep(0.9f).WithAlpha(0.12f));
            pen.PlateRow(above, below, row % 2, metal, scales);
        }
    }

    /// <summary>兽面: a mask about 100 wide around the origin.</summary>
    public static void Beast(this Pen pen, Color metal)
    {
        pen.Metal("0 -44, 16 -48!, 24 -38, 44 -46!, 44 -26, 56 -14!, 48 -2, 54 14!, 42 20, 36 36!, 0 42, " +
            "-36 36!, -42 20, -54 14!, -48 -2, -56 -14!, " +
            "-44 -26, -44 -46!, -24 -38, -16 -48!", metal);
        pen.Fill("-32 20!, 0 20, 32 20!, 24 35, 0 38, -24 35", metal.Deep(0.95f));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var half = pen.At(0, 0, 0, side);
            pen.Glow(22, -8, 24, 15, metal.Deep(0.9f).WithAlpha(0.8f));
            pen.Fill("17 22!, 27 20!, 22 39!", metal.Pale(0.5f));
            pen.Fill("3 22!, 13 22!, 8 29!", metal.Pale(0.5f));
            pen.Fill("9 -8!, 20 -14, 34 -15!, 26 -4", metal.Pale(0.5f));
            pen.Fill(Contour.Oval(20, -10, 4, 4), Ink);
            pen.Form("4 -10!, 12 -24, 28 -28, 42 -34!, 38 -19, 22 -16", metal.Pale(0.25f), 1);
            pen.Form("0 10!, 16 4, 32 6, 42 0!, 38 17, 22 24, 0 20!", metal.Pale(0.12f), 1);
            pen.Wire(1, metal.Deep(0.8f), "2 -28, 6 -38, 14 -38, 13 -32, 9 -33");
        }
        pen.Metal("-5 -14!, 5 -14!, 7 0, 13 8, 0 15, -13 8, -7 0", metal, 1);
    }

    public static void Studs(this Pen pen, Contour along, int count, float radius, Color color)
    {
        foreach (var place in along.Spaced(count)) pen.Bead(place.X, place.Y, radius, color);
    }

    // Each column of plates faces the light at its own angle.
    static void Facets(this Pen pen, Vector2[] top, Vector2[] bottom, Color metal)
    {
        for (var i = 0; i < top.Length - 1; i++)
        {
            var light = MathF.Cos(((i + 0.5f) / (top.Length - 1) - 0.25f) * 4.6f);
            pen.Glaze([top[i], top[i + 1], bottom[i + 1], bottom[i]],
                light > 0 ? metal.Pale(light * light * 0.4f) : metal.Deep(-light * 0.4f));
        }
    }

    static void PlateRow(this Pen pen, Vector2[] upper, Vector2[] lower, int shift, Color metal, bool scales)
    {
        var (shoulder, rounding) = scales ? (0.3f, 0.16f) : (0.8f, 0);
        var plates = new List<Vector2[]>();
        for (var i = shift; i + 2 < upper.Length; i += 2)
        {
            Vector2 up = upper[i] - lower[i], tip = lower[i + 1];
            plates.Add([upper[i], Vector2.Lerp(upper[i], lower[i], shoulder), (lower[i] + tip) / 2 + up * rounding, tip,
                (lower[i + 2] + tip) / 2 + up * rounding, Vector2.Lerp(upper[i + 2], lower[i + 2], shoulder)]);
        }
        pen.Engrave(plates, metal);
    }
}
