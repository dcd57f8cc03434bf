namespace Fenggu.Pictures;

/// <summary>What the soldiers of an army are doing.</summary>
public enum RanksPose { Rest, Step, Strike }

/// <summary>Soldiers of one arm who look to the right, as many files as ranks: "Texture/Ranks/步兵/自军/3/Rest".</summary>
public sealed record RanksPicture(string Arm, string Side, int Files, RanksPose Pose)
{
    /// <summary>It carries them on water.</summary>
    public const string Barge = Folder + "Barge";

    const string Folder = "Texture/Ranks/";

    public string Path => $"{Folder}{Arm}/{Side}/{Files}/{Pose}";

    /// <summary>Null for the path of another kind of picture.</summary>
    public static RanksPicture? Read(string path) =>
        path.After(Folder)?.Split('/') is [var arm, var side, var files, var word]
        && int.TryParse(files, out var count) && Enum.TryParse<RanksPose>(word, out var pose)
            ? new(arm, side, count, pose)
            : null;
}
