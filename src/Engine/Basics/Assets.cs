namespace Fenggu.Engine;

/// <summary>The authored files: the `content` folder beside the program, or in a checkout the nearest one above it.</summary>
public static class Assets
{
    public static string Root => field ??= FindRoot();

    public static string PathOf(string name) => Path.Combine(Root, name);

    public static string Text(string name) => File.ReadAllText(PathOf(name));

    /// <summary>The names of the files in and below a folder, in a fixed order.</summary>
    public static IEnumerable<string> List(string folder, string pattern = "*") =>
        Directory.Exists(PathOf(folder))
            ? Directory.EnumerateFiles(PathOf(folder), pattern, SearchOption.AllDirectories)
                .Select(path => Path.GetRelativePath(Root, path).Replace('\\', '/')).Order(StringComparer.Ordinal)
            : [];

    static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "content", "README.md")))
                return Path.Combine(folder.FullName, "content");
        throw new DirectoryNotFoundException("找不到游戏的 content 目录。");
    }
}
