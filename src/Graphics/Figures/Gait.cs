namespace Fenggu.Graphics.Icons;

/// <summary>
/// One moment of a horse's movement, as the angles of its bones from straight down, positive forward.
/// Forelegs: forearm, cannon, pastern. Hind legs: thigh, gaskin, cannon, pastern.
/// </summary>
sealed record Gait(float[] NearFore, float[] FarFore, float[] NearHind, float[] FarHind)
{
    public static readonly Gait Standing = new([-2, -2, 24], [10, 8, 30], [12, -32, -4, 22], [22, -18, 8, 28]);

    public static readonly Gait Prancing = new([78, -12, -50], [2, 0, 24], [4, -40, -14, 14], [26, -14, 12, 30])
    {
        Pitch = -3, Wind = 0.4f,
    };

    /// <summary>Gathered in the air, driving from behind, stretched out, over the leading foreleg.</summary>
    public static readonly Gait[] Gallop =
    [
        new([-8, -78, -115], [32, -55, -95], [44, -8, 48, 20], [32, -24, 26, 0]) { Lift = 7, Wind = 0.8f, Nod = 3 },
        new([58, -22, -60], [76, 28, 0], [22, -28, 2, 30], [-2, -52, -30, -10]) { Pitch = -7, Wind = 0.7f, Nod = 6 },
        new([66, 62, 55], [32, 32, 50], [-8, -62, -44, -70], [-18, -76, -68, -100]) { Pitch = -1, Lift = 9, Wind = 1, Nod = 7 },
        new([6, 6, 34], [-30, -42, -80], [22, -54, 0, -50], [4, -70, -30, -80]) { Pitch = 5, Wind = 1.1f, Nod = 6 },
    ];

    /// <summary>How far the forehand dips, in degrees.</summary>
    public float Pitch { get; init; }

    /// <summary>The height of the lowest hoof above the ground.</summary>
    public float Lift { get; init; }

    /// <summary>How far the neck is stretched forward, in degrees.</summary>
    public float Nod { get; init; }

    /// <summary>0 lets mane and tail hang, 1 makes them stream.</summary>
    public float Wind { get; init; }
}
