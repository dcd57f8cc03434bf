namespace Fenggu.Pictures;

/// <summary>The player's whole mansion, with a digit for the level of each yard: "Texture/Mansion/春_1100…".</summary>
public sealed record MansionPicture(string Season, IReadOnlyList<int> Levels)
{
    const string Folder = "Texture/Mansion/";

    public string Path => $"{Folder}{Season}_{string.Concat(Levels)}";

    /// <summary>Null for the path of another kind of picture.</summary>
    public static MansionPicture? Read(string path) =>
        path.After(Folder)?.Split('_') is [var season, var levels] && levels.All(char.IsAsciiDigit)
            ? new(season, [.. levels.Select(digit => digit - '0')])
            : null;
}
