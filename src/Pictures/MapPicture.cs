namespace Fenggu.Pictures;

/// <summary>The world map in its season: "Texture/Map/春".</summary>
public sealed record MapPicture(string Season)
{
    const string Folder = "Texture/Map/";

    /// <summary>The whole realm at a glance, plainer than the seasons.</summary>
    public const string Overview = Folder + "Overview";

    /// <summary>Flat washes and roads, which stand in for the moment that the real map takes.</summary>
    public const string Draft = Folder + "Draft";

    public string Path => Folder + Season;

    /// <summary>Null for the path of another kind of picture.</summary>
    public static MapPicture? Read(string path) => path.After(Folder) is { Length: 1 } season ? new(season) : null;
}
