namespace Fenggu.Pictures;

/// <summary>The banner of a side in battle, with room for a surname: "Texture/Ranks/Banner/自军".</summary>
public sealed record BannerPicture(string Side)
{
    const string Folder = "Texture/Ranks/Banner/";

    public string Path => Folder + Side;

    /// <summary>Null for the path of another kind of picture.</summary>
    public static BannerPicture? Read(string path) => path.After(Folder) is { } side ? new(side) : null;
}
