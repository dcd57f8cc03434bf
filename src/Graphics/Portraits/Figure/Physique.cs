namespace Fenggu.Graphics.Portraits;

/// <summary>Fits the one drawing of a trunk, made for a man who stands straight, to a sitter's build and stance.</summary>
sealed class Physique(Look look, bool withArms)
{
    const float Hips = 596;

    public Vector2 NearElbow => Shape(new(-240, 484));

    public Vector2 FarElbow => Shape(new(192, 484));

    /// <summary>How much broader than the average man he is at the elbows.</summary>
    public float Breadth => (FarElbow.X - NearElbow.X) / 385;

    /// <summary>The size of forearm and hand.</summary>
    public float Limb => look.IsChild ? 0.68f : look.IsWoman ? 0.76f : MathF.Pow(look.Build, 0.7f) * (look.IsArmoured ? 1 : 0.95f);

    // Women and children get narrow, sloping shoulders and a slender neck.
    public Vector2 Shape(Vector2 point)
    {
        var outward = Math.Clamp((Math.Abs(point.X + 10) - 50) / 170, 0, 1);
        var upper = Math.Clamp((600 - point.Y) / 400, 0, 1);
        var (neck, shoulders, slope, lift) = look.IsChild ? (0.78f, 0.64f, 10, 14f) : look.IsWoman ? (0.72f, 0.74f, 18, 13)
            : (0.98f, 0.89f, 10, 4);
        var belly = look.Paunch * MathF.Exp(-MathF.Pow((point.Y - 520) / 230, 2));
        var chest = look.Brawn * Math.Clamp((540 - point.Y) / 280, -0.1f, 1);
        var girth = 0.4f * belly * (1 - 0.72f * outward) + 0.07f * look.Paunch * (1 - outward) + 0.15f * chest;
        var x = point.X * (float.Lerp(neck, shoulders, outward) * look.Build + girth) - 4;

        // The broadest cloaks are pressed together so that they stay in the picture.
        if (Math.Abs(x) > 280) x = MathF.CopySign(280 + 70 * MathF.Tanh((Math.Abs(x) - 280) / 70), x);
        var y = look.IsChild ? point.Y * 0.76f + 12 : point.Y * 0.9f + 4;
        y += belly * 34 * Math.Max(0, 1 - MathF.Pow((point.X - 10) / 170, 2)) * Math.Clamp((point.Y - 380) / 120, -0.5f, 1);
        if (!withArms) lift += 4 + 18 * outward;
        return new(x, y + (outward * (slope - 18 * look.Brawn) - lift - (look.Build - 1) * 70 - 10 * look.Paunch) * upper);
    }

    /// <summary>The whole figure leans from the hips, forwards in courtesy and backwards in pride.</summary>
    public Vector2 Lean(Vector2 point)
    {
        var lean = !withArms ? 0 : look.Stance switch
        {
            Stance.肩扛 => 0.035f,
            Stance.抱拳 or Stance.展卷 => 0.05f,
            Stance.横持 or Stance.指点 => -0.035f,
            Stance.抱臂 => -0.02f,
            _ => 0,
        };
        return point with { X = point.X + lean * (Hips - point.Y) };
    }
}
