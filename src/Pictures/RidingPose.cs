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

    /// <summary>In a path a stride is only its digit.</summary>
    static readonly Dictionary<RidingPose, string> Words =
        Enum.GetValues<RidingPose>().ToDictionary(pose => pose, pose => $"{pose}".Replace("Stride", ""));

    static readonly Dictionary<string, RidingPose> ByWord = Words.ToDictionary(entry => entry.Value, entry => entry.Key);

    internal static string ToWord(this RidingPose pose) => Words[pose];

    internal static RidingPose? Read(string word) => ByWord.TryGetValue(word, out var pose) ? pose : null;
}
