namespace Fenggu.Pictures;

/// <summary>One yard of the player's mansion close up: "Texture/Yard/春_书斋_2".</summary>
public sealed record CourtyardPicture(string Season, string Yard, int Level)
{
    const string Folder = "Texture/Yard/";

    public string Path => $"{Folder}{Season}_{Yard}_{Level}";

    /// <summary>Null for the path of another kind of picture.</summary>
    public static CourtyardPicture? Read(string path) =>
        path.After(Folder)?.Split('_') is [var season, var yard, var level] && int.TryParse(level, out var number)
            ? new(season, yard, number)
            : null;
}
