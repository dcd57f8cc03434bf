using static Fenggu.Graphics.Landscapes.Shapes;

namespace Fenggu.Graphics.Landscapes;

/// <summary>A mass of rock under a drawn crest, filled fold by fold from the top: each is washed, textured, outlined and dotted.</summary>
sealed class Crag
{
    readonly Brush brush;
    readonly RockStyle style;
    readonly Chance chance;
    readonly Vector2[] crest, body;
    readonly SKRect bounds;

    Crag(Brush brush, Contour outline, RockStyle style)
    {
        this.brush = brush;
        this.style = style;
        crest = outline.Every(6).Roughened(style.Fold * 0.5f, style.Fold * 0.15f).Roughened(style.Line * 5, style.Line * 1.2f);
        chance = ChanceAt(crest[0]);
        bounds = Bounds(crest);
        body = crest.DownTo(bounds.Bottom);
    }

    /// <param name="crest">From the left foot over the summit to the right foot.</param>
    public static void Paint(Brush brush, Contour crest, RockStyle style)
    {
        var crag = new Crag(brush, crest, style);
        if (style.Solid >= 1) crag.Paint();
        else brush.Dissolving(crag.WithTrees, crag.bounds.Top + crag.bounds.Height * style.Solid, crag.Paint);
    }

    SKRect WithTrees => SKRect.Inflate(bounds, 40, 80) with { Bottom = bounds.Bottom };

    void Paint()
    {
        var tops = FoldTops();
        brush.Wash(body, bounds.Top, bounds.Bottom, [style.Summit, style.Slope.Mix(style.Foot, 0.4f), style.Foot]);
        using (brush.Inside(body))
        {
            foreach (var top in tops) Fold(top);
            var flank = crest[Array.IndexOf(crest, crest.MinBy(point => point.Y))..];
            brush.Bleed([.. flank, .. flank.Moved(new(-style.Fold * 0.7f, style.Fold * 0.4f)).Reverse()], style.Fold / 5,
                style.Thinned(0.26f));
            brush.Mottle(body, new(style.Line * 3.4f, style.Line * 3 * style.Steepness), style.Thinned(0.27f), style.Lean);
        }
        brush.Strokes(crest.Broken(chance, 22), style.Line * 1.05f, style.Ink.WithAlpha(0.7f));
        for (var i = 3; i < crest.Length - 3; i += 3)
            if (IsLedge(i) && Noise.At(crest[i].X / 60, crest[i].Y / 60) > 0) Overgrow(crest[i] + new Vector2(0, style.Line), 2);
    }

    bool IsLedge(int index)
    {
        var run = crest[index + 3] - crest[index - 3];
        return run.X > MathF.Abs(run.Y) * 0.7f;
    }

    Vector2[] FoldTops()
    {
        var count = (int)(bounds.Width * bounds.Height / (style.Fold * style.Fold * style.Steepness) * 3.8f);
        Vector2[] coarse = [.. body.Where((_, i) => i % 8 == 0), .. body[^2..], body[0]];
        var onFace = Many(count, () => chance.PointIn(bounds)).Where(top => Contour.Encloses(coarse, top));
        var onCrest = crest.Where((_, i) => i % (int)(style.Fold / 9) == 0).Select(point => point - new Vector2(0, style.Line));
        return [.. onFace.Concat(onCrest).OrderBy(top => top.Y)];
    }

    void Fold(Vector2 top)
    {
        var width = style.Fold * chance.Pick(0.4f, 0.55f, 0.8f, 1.2f, 1.9f);
        var height = width * style.Steepness * chance.Range(0.8f, 1.6f);
        var lean = style.Lean + (bounds.MidX - top.X) / bounds.Width * 0.55f;
        var left = Flank(top, -width, height, lean);
        var right = Flank(top, width, height, lean);
        Vector2[] arch = [.. left.Reverse(), .. right[1..]];
        var foot = MathF.Min(left[^1].Y, right[^1].Y);
        var color = style.At((top.Y - bounds.Top) / bounds.Height + chance.Within(0.14f));

        brush.Bleed(arch.Moved(new(width * 0.11f, -width * 0.07f)), width * 0.11f, style.Ink.WithAlpha(chance.Range(0.15f, 0.5f)));
        Color[] colors = [color.Pale(chance.Range(0.02f, 0.24f)), color.Mix(style.Foot, 0.45f).WithAlpha(0.9f), style.Foot.WithAlpha(0)];
        brush.Wash(arch, top.Y, foot, colors, [0.1f, 0.55f, 1]);
        var facet = Between(left, right, chance.Range(0.55f, 0.75f), 1, left.Length);
        brush.Wash([.. facet.Reverse(), .. right], top.Y, foot, [style.Thinned(0.3f), style.Ink.WithAlpha(0)]);
        Ink(left, right, arch, width);
        if (chance.OneIn(2)) Overgrow(top, chance.OneIn(2) ? 4 : 0);
    }

    void Ink(Vector2[] left, Vector2[] right, Vector2[] arch, float width)
    {
        brush.Strokes(Many((int)(width / style.Line / 2.2f), () => Wrinkle(left, right)), style.Line * 0.55f, style.Thinned(0.34f));
        brush.Stroke(left[1..9].Moved(new Vector2(1.4f, 1) * style.Line), style.Line * 0.8f, style.Foot.Pale(0.45f).WithAlpha(0.5f));
        brush.Strokes(Many((int)(width / style.Line / 3), () => Chip(left, right, width)), style.Line * 1.9f, style.Thinned(0.16f));
        var drawn = arch[(int)(left.Length * chance.Range(0.15f, 0.5f))..^(int)(left.Length * chance.Range(0.15f, 0.4f))];
        brush.Strokes(drawn.Broken(chance), style.Line, style.Ink.WithAlpha(chance.Range(0.35f, 0.8f)));
    }

    /// <summary>One side of a fold: a shoulder, then a fall in uneven steps.</summary>
    Vector2[] Flank(Vector2 top, float width, float height, float lean)
    {
        var knots = new Vector2[7];
        var aside = 0f;
        for (var i = 1; i < knots.Length; i++)
        {
            aside += i == 1 ? chance.Range(0.08f, 0.22f) : chance.OneIn(3) ? chance.Range(0.1f, 0.2f) : chance.Range(0, 0.07f);
            var down = height * MathF.Pow((i - chance.Range(0, 0.7f)) / 6, 1.5f);
            knots[i] = new(aside * width - lean * down, down);
        }
        var line = Many(18, i => top + Vector2.Lerp(knots[i / 3], knots[i / 3 + 1], i % 3 / 3f));
        return line.Append(top + knots[^1]).ToArray().Roughened(style.Line * 7, style.Line * 1.3f);
    }

    // 皴: a texture stroke that follows the fall of the rock, mostly on its shaded side.
    Vector2[] Wrinkle(Vector2[] left, Vector2[] right)
    {
        var from = (int)chance.Range(3, 13);
        return Between(left, right, MathF.Sqrt(chance.Range(0, 1)), from, from + (int)chance.Range(3, 7));
    }

    // 斧劈: a short slanting cut made with the side of the brush.
    Vector2[] Chip(Vector2[] left, Vector2[] right, float width)
    {
        var row = (int)chance.Range(3, 15);
        var from = Vector2.Lerp(left[row], right[row], chance.Range(0.3f, 1));
        var cut = Heading(chance.Range(3.3f, 3.7f)) * width * chance.Range(0.1f, 0.3f);
        return [from, from + cut / 4, from + cut];
    }

    Vector2[] Between(Vector2[] left, Vector2[] right, float across, int from, int to) =>
        Many(to - from, i => Vector2.Lerp(left[from + i], right[from + i], across) + chance.Scatter(style.Line / 3, 0));

    void Overgrow(Vector2 ledge, int trees)
    {
        var moss = Many(7, () => ledge + chance.Cluster(style.Line * 6, style.Line * 2));
        brush.Dots(moss, style.Line * 0.65f, style.Line * 0.45f, style.Ink.WithAlpha(0.6f));
        if (style.Trees == 0) return;
        for (var tree = 0; tree < trees; tree++)
        {
            var aside = chance.Scatter(style.Trees * 0.5f, 2);
            var foot = ledge + aside + new Vector2(0, MathF.Abs(aside.X) * 1.4f);
            brush.FarPine(foot, style.Trees * chance.Range(0.7f, 1.4f), style.Ink.Mix(Palette.Pine, 0.25f));
        }
    }
}
