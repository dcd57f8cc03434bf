namespace Fenggu.Pictures;

/// <summary>The stalls of a stable of that level behind a pasture, into which the game puts the foals: "Texture/Paddock/春_2".</summary>
public sealed record PaddockPicture(string Season, int Level)
{
    const string Folder = "Texture/Paddock/";

    public string Path => $"{Folder}{Season}_{Level}";

    /// <summary>Null for the path of another kind of picture.</summary>
    public static PaddockPicture? Read(string path) =>
        path.After(Folder)?.Split('_') is [var season, var level] && int.TryParse(level, out var number) ? new(season, number) : null;
}
