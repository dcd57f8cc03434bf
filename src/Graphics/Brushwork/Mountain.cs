namespace Fenggu.Graphics;

/// <summary>How a mountain is shaped and coloured.</summary>
/// <param name="Roundness">0 for a horn, 1 for a dome, more for a pillar of limestone.</param>
sealed record MountainStyle(Color Summit, Color Slope, Color Foot, float Roundness = 0.4f)
{
    public MountainStyle(Palette palette) : this(palette.Summit, palette.Slope, palette.Foot) { }

    public float Cragginess { get; init; } = 1;

    public Color Ink { get; init; } = Palette.Ink;

    /// <summary>The width of the outline; texture strokes and dots follow it.</summary>
    public float Line { get; init; } = 1.7f;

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
        if (spurs > 2) Crag(foot + new Vector2(side * width * 0.2f, -height * 0.08f), width * 0.55f, height * chance.Range(0.6f, 0.8f));
        Crag(foot, width * 0.8f, height);
        for (var spur = 1; spur <= spurs; spur++)
        {
            var down = spur / (spurs + 0.6f);
            var aside = (side = -side) * width * chance.Range(0.3f, 1) * (0.12f + 0.24f * down);
            var tall = height * (0.8f - 0.56f * down) * chance.Range(0.85f, 1.1f);
            Crag(foot + new Vector2(aside, height * 0.12f * down), width * chance.Range(0.4f, 0.56f), tall, down);
        }
    }

    /// <summary>One fold of rock, which alone makes a hill or a boulder.</summary>
    /// <param name="lowness">From 0 to 1: lower folds are less blue.</param>
    public void Crag(Vector2 foot, float width, float height, float lowness = 0)
    {
        var steps = Math.Clamp((int)(height / style.Line / 3.4f), 7, 48);
        var summit = foot + new Vector2(chance.Within(0.1f) * width, -height);
        Vector2[] left = Flank(summit, foot with { X = foot.X - width / 2 }, steps);
        Vector2[] right = Flank(summit, foot with { X = foot.X + width / 2 }, steps);
        var top = style.Summit.Mix(style.Slope, lowness * 0.8f + chance.Range(0, 0.2f));
        Color[] colors = [top, top.Mix(style.Slope, 0.85f), style.Slope.Mix(style.Foot, 0.8f).WithAlpha(0.97f), style.Foot.WithAlpha(0)];
        brush.Wash([.. left.Reverse(), .. right], summit.Y, foot.Y, colors, [0.08f, 0.4f, 0.72f, 1]);

        var spine = Fold(left, right, chance.Range(0.48f, 0.64f), 0, steps);
        brush.Wash([.. spine.Reverse(), .. right], summit.Y, foot.Y - height * 0.1f, [style.Shade, style.Shade.WithAlpha(0)]);
        Texture(left, right, (int)(width / style.Line / 7));
        brush.Strokes([left[..(steps * 7 / 8)], right[..(steps * 7 / 8)]], style.Line, style.Ink.WithAlpha(style.Ink.A * 0.8f));
        if (style.Moss is { } moss) Dot(chance.Pick(left, right), moss);
    }

    Vector2[] Flank(Vector2 summit, Vector2 foot, int steps)
    {
        var (seed, reach) = (chance.Range(0, 900), foot - summit);
        var layers = steps > 24 ? 4 : 2;
        return Brush.Trace(steps, part =>
        {
            var down = MathF.Pow(part, 1.45f);
            var horn = 0.72f * MathF.Pow(down, 0.85f) + 0.28f * down * down * down;
            var dome = 0.74f * MathF.Pow(down, 0.45f) + 0.26f * MathF.Pow(down, 5);
            var ledge = Noise.Rough(seed + down * 5.5f, seed, layers) * 0.2f * style.Cragginess * MathF.Min(1, part * 3);
            return summit + reach * new Vector2(float.Lerp(horn, dome, style.Roundness) + ledge, down);
        });
    }

    /// <summary>A line down the face, a part of the way from the left flank to the right.</summary>
    Vector2[] Fold(Vector2[] left, Vector2[] right, float across, int from, int to)
    {
        var seed = chance.Range(0, 900);
        var fold = new Vector2[to - from];
        for (var i = from; i < to; i++)
            fold[i - from] = Vector2.Lerp(left[i], right[i], across + 0.11f * Noise.At(seed + 7f * i / left.Length));
        return fold;
    }

    // 披麻皴: strokes like loosened hemp that follow the fall of the rock.
    void Texture(Vector2[] left, Vector2[] right, int count)
    {
        var folds = Enumerable.Range(0, count).Select(_ =>
        {
            var from = (int)(left.Length * chance.Range(0.15f, 0.55f));
            var to = Math.Min(left.Length, from + 3 + (int)(left.Length * chance.Range(0.08f, 0.26f)));
            return Fold(left, right, chance.Range(0.12f, 0.9f), from, to);
        });
        brush.Strokes(folds, style.Line * 0.55f, style.Ink.WithAlpha(style.Ink.A * 0.36f));
    }

    void Dot(Vector2[] crest, Color moss)
    {
        var spot = (int)(crest.Length * chance.Range(0, 0.4f));
        var dots = Enumerable.Range(0, 3 + crest.Length / 5).Select(_ =>
            crest[spot + (int)chance.Range(0, crest.Length * 0.3f)] + new Vector2(chance.Within(2), chance.Within(1.4f)) * style.Line);
        brush.Dots(dots, style.Line * 0.95f, style.Line * 0.6f, moss.Deep(0.3f).WithAlpha(0.85f));
    }
}
