namespace Fenggu.Pictures;

/// <summary>Two pictures that are painted over each other, once, and then cost as much as one: "GROUND|COVER".</summary>
public sealed record LayeredPicture(string Ground, string Cover)
{
    const char Over = '|';

    public string Path => Ground + Over + Cover;

    /// <summary>Null for the path of a single picture.</summary>
    public static LayeredPicture? Read(string path) => path.Split(Over, 2) is [var ground, var cover] ? new(ground, cover) : null;
}
