namespace Fenggu.Pictures;

/// <summary>
/// A person on horseback who looks to the right, with the head and the colours of his portrait:
/// "Texture/Champion/Raise/蛇矛/黑/张飞@30".
/// </summary>
/// <param name="Weapon">The picture name of an item, or one of the constants.</param>
public sealed record ChampionPicture(string Weapon, string Coat, Likeness Rider)
{
    public const string Unarmed = "无", OwnWeapon = "-";

    const string Folder = "Texture/Champion/";

    public RidingPose Pose { get; init; }

    public string Path => $"{Folder}{Pose.ToWord()}/{Weapon}/{Coat}/{Rider}";

    /// <summary>Null for the path of another kind of picture.</summary>
    public static ChampionPicture? Read(string path) =>
        path.After(Folder)?.Split('/', 4) is [var word, var weapon, var coat, var rider] && RidingPoses.Read(word) is { } pose
            ? new(weapon, coat, Likeness.Read(rider)) { Pose = pose }
            : null;
}
