namespace Fenggu.Graphics;

/// <summary>How a mountain is shaped and coloured.</summary>
/// <param name="Roundness">0 for a horn, 1 for a dome, more for a pillar of limestone.</param>
sealed record MountainStyle(Color Summit, Color Slope, Color Foot, float Roundness = 0.4f)
{
    public float Cragginess { get; init; } = 1;

    public Color Ink { get; init; } = Palette.Ink;

    /// <summary>The width of the outline; texture strokes and dots follow it.</summary>
    public float Line { get; init; } = 1.55f;

    /// <summary>苔点: the dots of far trees along the crests; none for bare rock.</summary>
    public Color? Moss { get; init; } = Palette.Pine;

    public Color Shade { get; init; } = Color.Rgb(0x17333F).WithAlpha(0.3f);
}

/// <summary>A blue-green mountain: a main crag with spurs stepping down before it, each fading into mist at its foot.</summary>
sealed class Mountain(Brush brush, MountainStyle style, Chance chance)
{
    public void Paint(Vector2 foot, float width, float height, int spurs = 4)
    {
        var side = chance.Pick(-1, 1);
        if (spurs > 2) Crag(foot + new Vector2(side * width * 0.2f, -height * 0.08f), width * 0.6f, height * chance.Range(0.55f, 0.75f));
        Crag(foot, width * 0.86f, height);
        for (var spur = 1; spur <= spurs; spur++)
        {
            // Spurs come in pairs down one side, so that they read as a ridge that turns.
            if (spur % 2 == 1) side = -side;
            var down = spur / (spurs + 0.5f);
            var aside = side * width * (spur % 2 == 1 ? chance.Range(0.06f, 0.14f) : chance.Range(0.22f, 0.32f));
            var tall = height * (0.8f - 0.6f * down) * chance.Range(0.85f, 1.05f);
            Crag(foot + new Vector2(aside, height * 0.1f * down), width * chance.Range(0.46f, 0.62f), tall, down);
        }
    }

    /// <summary>One fold of rock, which alone makes a hill or a boulder.</summary>
    /// <param name="lowness">From 0 to 1: lower folds are less blue.</param>
    public void Crag(Vector2 foot, float width, float height, float lowness = 0)
    {
        var steps = Math.Clamp((int)(height / style.Line / 2.8f), 8, 56);
        var summit = foot + new Vector2(chance.Within(0.14f) * width, -height);
        Vector2[] left = Flank(summit, foot with { X = foot.X - width / 2 }, steps);
        Vector2[] right = Flank(summit, foot with { X = foot.X + width / 2 }, steps);
        var top = style.Summit.Mix(style.Slope, lowness * 0.8f + chance.Range(0, 0.2f));
        Color[] colors = [top, top.Mix(style.Slope, 0.85f), style.Slope.Mix(style.Foot, 0.8f).WithAlpha(0.97f), style.Foot.WithAlpha(0)];
        brush.Wash([.. left.Reverse(), .. right], summit.Y, foot.Y, colors, [0.08f, 0.4f, 0.72f, 1]);

        var spine = Fold(left, right, chance.Range(0.48f, 0.64f), 0, steps);
        brush.Wash([.. spine.Reverse(), .. right], summit.Y, foot.Y - height * 0.1f, [style.Shade, style.Shade.WithAlpha(0)]);
        if (steps > 12) Ledges(left, right);
        Texture(left, right, (int)(MathF.Sqrt(width * height) / style.Line / 3.8f));
        brush.Strokes([left[..(steps * 7 / 8)], right[..(steps * 7 / 8)]], style.Line, style.Ink.WithAlpha(style.Ink.A * 0.8f));
        if (style.Moss is { } moss) Dot(chance.Pick(left, right), moss);
    }

    Vector2[] Flank(Vector2 summit, Vector2 foot, int steps)
    {
        var reach = foot - summit;
        var shelves = Shelves(steps);
        var roundness = style.Roundness + chance.Within(0.25f);
        return Brush.Trace(steps, part =>
        {
            var down = MathF.Pow(part, 1.35f);
            var horn = 0.78f * MathF.Pow(down, 0.85f) + 0.22f * down * down * down;
            var dome = 0.7f * MathF.Pow(down, 0.5f) + 0.3f * MathF.Pow(down, 4);
            var shelf = shelves[(int)(part * (steps - 1) + 0.5f)] * style.Cragginess * MathF.Min(1, part * 1.9f);
            return summit + reach * new Vector2(float.Lerp(horn, dome, roundness) + shelf, down);
        });
    }

    /// <summary>How far a flank stands out at each step: rock juts out at once, then falls steeply back to the slope.</summary>
    float[] Shelves(int steps)
    {
        var shelves = new float[steps];
        for (var start = 0; start < steps;)
        {
            var run = (int)chance.Range(4, 6 + steps / 4f);
            var jut = chance.Range(0.25f, 0.62f) * MathF.Min(0.3f, (float)run / steps);
            for (var i = 0; i < run && start < steps; i++)
                shelves[start++] = jut * (i == 0 ? 0.15f : 0.5f - (i - 1f) / (run - 1)) + chance.Within(0.13f) / steps;
        }
        return shelves;
    }

    /// <summary>A line down the face, a part of the way from the left flank to the right. It has some of their roughness.</summary>
    Vector2[] Fold(Vector2[] left, Vector2[] right, float across, int from, int to)
    {
        var seed = chance.Range(0, 900);
        Vector2 At(int i) => Vector2.Lerp(left[i], right[i], across + 0.08f * Noise.At(seed + 5f * i / left.Length));
        var fold = new Vector2[to - from];
        var first = At(from);
        var last = At(to - 1);
        for (var i = 0; i < fold.Length; i++)
            fold[i] = Vector2.Lerp(At(from + i), Vector2.Lerp(first, last, i / (fold.Length - 1f)), 0.35f);
        return fold;
    }

    /// <summary>Inner outlines that echo the lit flank, each with light along its edge.</summary>
    void Ledges(Vector2[] left, Vector2[] right)
    {
        int Step(float least) => (int)(left.Length * chance.Range(least, least + 0.2f));
        var folds = Array.ConvertAll([0.16f, 0.36f, 0.78f], across => Fold(left, right, across, Step(0.2f), Step(0.7f)));
        var lit = folds[..2].Select(fold => Array.ConvertAll(fold, point => point + new Vector2(1.6f * style.Line, 0)));
        brush.Strokes(lit, style.Line * 3, style.Slope.Pale(0.45f).WithAlpha(0.3f));
        Hatch(folds, 0.85f, 0.52f);
    }

    // 披麻皴: strokes like loosened hemp that follow the fall of the rock.
    void Texture(Vector2[] left, Vector2[] right, int count)
    {
        var folds = Enumerable.Range(0, count).Select(_ =>
        {
            var from = (int)(left.Length * chance.Range(0.15f, 0.66f));
            var to = Math.Min(left.Length, from + 3 + (int)(left.Length * chance.Range(0.04f, 0.2f)));
            return Fold(left, right, chance.Range(0.12f, 0.9f), from, to);
        });
        Hatch(folds, 0.68f, 0.38f);
    }

    // Every other point of a long fold is enough, and a map holds tens of thousands of them.
    void Hatch(IEnumerable<Vector2[]> folds, float width, float depth) => brush.Strokes(
        folds.Select(fold => fold.Length < 7 ? fold : [.. fold.Where((_, i) => i % 2 == 0)]),
        style.Line * width, style.Ink.WithAlpha(style.Ink.A * depth));

    void Dot(Vector2[] crest, Color moss)
    {
        var spot = (int)(crest.Length * chance.Range(0, 0.4f));
        var dots = Enumerable.Range(0, 3 + crest.Length / 5).Select(_ =>
            crest[spot + (int)chance.Range(0, crest.Length * 0.3f)]
            + new Vector2(chance.Within(1.6f), chance.Range(-0.4f, 2.6f)) * style.Line);
        brush.Dabs(dots, style.Line * 1.05f, style.Line * 0.62f, moss.Deep(0.3f).WithAlpha(0.85f));
    }
}
