namespace Fenggu.Pictures;

/// <summary>A battlefield in its season: "Texture/BattleGround/spring_01" to "winter_11".</summary>
public sealed record BattleGroundPicture(string Season, int Number)
{
    const string Folder = "Texture/BattleGround/";

    /// <summary>Spelt as in the names of the pictures.</summary>
    static readonly Dictionary<string, string> Prefixes = new()
    {
        ["春"] = "spring_", ["夏"] = "summer_", ["秋"] = "autume_", ["冬"] = "winter_",
    };

    public string Path => Folder + Name;

    public string Name => $"{Prefixes.GetValueOrDefault(Season)}{Number:00}";

    /// <summary>Null for the path of another kind of picture.</summary>
    public static BattleGroundPicture? Read(string path)
    {
        if (path.After(Folder) is not { } name) return null;
        foreach (var (season, prefix) in Prefixes)
            if (int.TryParse(name.After(prefix), out var number)) return new(season, number);
        return null;
    }
}
