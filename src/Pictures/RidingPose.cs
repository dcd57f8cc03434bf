namespace Fenggu.Pictures;

/// <summary>
/// What a horse and its rider are doing: they wait, they gallop in four strides, they fight. Bare is the horse that has thrown its
/// rider, and Down is he.
/// </summary>
public enum RidingPose { Rest, Stride0, Stride1, Stride2, Stride3, Raise, Strike, Reel, Rear, Bare, Down }

public static class RidingPoses
{
    public static readonly IReadOnlyList<RidingPose> Gallop =
        [RidingPose.Stride0, RidingPose.Stride1, RidingPose.Stride2, RidingPose.Stride3];

    static readonly Dictionary<string, RidingPose> ByWord = Enum.GetValues<RidingPose>().ToDictionary(ToWord);

    /// <summary>In a path a stride is only its digit.</summary>
    internal static string ToWord(this RidingPose pose) => $"{pose}".Replace("Stride", "");

    internal static RidingPose? Read(string word) => ByWord.TryGetValue(word, out var pose) ? pose : null;
}
