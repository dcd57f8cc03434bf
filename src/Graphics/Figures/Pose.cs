namespace Fenggu.Graphics.Icons;

/// <summary>
/// One moment of a figure's movement. Angles are from straight down, positive forward: thigh and shin, upper arm and forearm.
/// </summary>
sealed record Pose(float[] NearLeg, float[] FarLeg, float[] NearArm, float[] FarArm, Gait Gait)
{
    public static readonly Pose Rest = new([-10, -12], [14, 4], [-8, 50], [14, 50], Gait.Standing);

    public static readonly Pose[] Stride =
    [
        new([28, 16], [-20, -36], [-28, 14], [26, 62], Gait.Gallop[0]) { Lean = 4 },
        new([0, -4], [20, -44], [-6, 36], [4, 40], Gait.Gallop[1]) { Lean = 3 },
        new([-20, -36], [28, 16], [20, 62], [-22, 16], Gait.Gallop[2]) { Lean = 4 },
        new([20, -44], [0, -4], [-2, 40], [0, 36], Gait.Gallop[3]) { Lean = 3 },
    ];

    /// <summary>Drawing back, striking, following through.</summary>
    public static readonly Pose[] Strike =
    [
        new([-16, -26], [26, 8], [-80, -150], [40, 80], Gait.Prancing) { Lean = -7, Blow = 0 },
        new([-30, -44], [46, 4], [70, 96], [10, 70], Gait.Gallop[1]) { Lean = 10, Blow = 1 },
        new([-34, -50], [52, 2], [44, 62], [-20, 40], Gait.Gallop[2]) { Lean = 16, Blow = 2 },
    ];

    public float Lean { get; init; }

    /// <summary>Which moment of a strike it is, if any.</summary>
    public int? Blow { get; init; }
}
