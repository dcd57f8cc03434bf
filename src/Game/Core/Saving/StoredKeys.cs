namespace Fenggu.Game;

/// <summary>The names under which the values shared by all lives are stored.</summary>
public static class StoredKeys
{
    /// <summary>The text a key is stored under (FNV-1a of its name). Changing this orphans everything players have stored.</summary>
    public static string NameOf(DBKey key)
    {
        const long offset = 196;
        var hash = 2166136261;
        foreach (var unit in key.ToString()) hash = (hash ^ unit) * 16777619;
        return (Math.Abs((long)(int)hash) + offset).ToString();
    }
}
