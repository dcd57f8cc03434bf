namespace Fenggu.Graphics.Portraits;

/// <summary>What an expression does to lips, lids, brows and the carriage of the head.</summary>
sealed record Mien
{
    static readonly Dictionary<Expression, Mien> All = new()
    {
        [Expression.平和] = new() { Smile = 0.2f },
        [Expression.肃容] = new() { Smile = -0.7f, Frown = 0.8f, BrowLift = -1.5f, Pitch = -2 },
        [Expression.怒容] = new() { Smile = -1.5f, Frown = 1.5f, BrowLift = -1, Lids = 1.1f, Pitch = -5, Tilt = 2 },
        [Expression.含笑] = new() { Smile = 1.5f, Squint = 0.3f, BrowLift = 1 },
        [Expression.朗笑] = new() { Smile = 2, Gape = 8, Squint = 0.45f, BrowLift = 1.5f, Pitch = 3, Tilt = -3 },
        [Expression.傲然] = new() { Smile = -0.5f, Smirk = 0.35f, Frown = 0.4f, Lids = 0.85f, Pitch = 8, Tilt = -6, Gaze = -0.6f },
        [Expression.狡黠] = new() { Smile = 0.5f, Smirk = 1, Frown = 0.3f, Squint = 0.2f, Pitch = -5, Tilt = 4, Gaze = -1.7f },
        [Expression.温和] = new() { Smile = 0.9f, Frown = -0.25f, BrowLift = 1, Lids = 0.92f, Pitch = -2, Tilt = 4 },
        [Expression.忧容] = new() { Smile = -0.7f, Frown = -1.2f, Lids = 0.8f, Pitch = -5, Tilt = 5, Gaze = 1.2f },
        [Expression.远望] = new() { Frown = 0.35f, Pitch = 4, Tilt = -3, Gaze = 1.9f },
    };

    public static Mien Of(Expression expression) => All[expression];

    /// <summary>The same with more composure.</summary>
    public Mien Tempered(float part) => this with
    {
        Smile = Smile * part,
        Smirk = Smirk * part,
        Gape = Gape * part,
        Frown = Frown * part,
        Squint = Squint * part,
        Lids = float.Lerp(1, Lids, part),
        Pitch = Pitch * part,
        Gaze = Gaze * part,
    };

    public float Smile { get; init; }

    /// <summary>Raises the near corner of the mouth and the near brow alone.</summary>
    public float Smirk { get; init; }
    public float Gape { get; init; }

    /// <summary>Draws the heads of the brows down; below 0 they rise, as in sorrow.</summary>
    public float Frown { get; init; }
    public float BrowLift { get; init; }
    public float Lids { get; init; } = 1;

    /// <summary>How far the cheeks push the lower lids up, from 0 to 1.</summary>
    public float Squint { get; init; }

    /// <summary>How far the chin is raised.</summary>
    public float Pitch { get; init; }
    public float Tilt { get; init; }

    /// <summary>0 is at the viewer, more is to the right. Without it the sitter looks where he always does.</summary>
    public float? Gaze { get; init; }
}
