namespace Fenggu.Pictures;

static class PathReader
{
    /// <summary>What follows the folder; null if the path doesn't lead into it.</summary>
    public static string? After(this string path, string folder) =>
        path.StartsWith(folder, StringComparison.Ordinal) ? path[folder.Length..] : null;
}
