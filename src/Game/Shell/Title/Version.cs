namespace Fenggu.Game;

/// <summary>The version of the game, and the step that brings an older installation's files up to it.</summary>
public static class Version
{
    public const int version = 20;

    const int LastWithoutSlotListFile = 5;

    public static readonly IReadOnlyDictionary<int, string> dic = new Dictionary<int, string>
    {
        [13] = "1.1.2", [14] = "1.1.3", [15] = "1.1.4", [16] = "1.1.5", [17] = "1.1.6", [18] = "1.1.7", [19] = "1.1.8", [20] = "1.1.9",
    };

    public static string VersionCode => dic[version];

    public static void UpdateVersion()
    {
        if (DB.LoadKeyToInt(DBKey.VersionCode) <= LastWithoutSlotListFile) DB.CreateCunDangs2();
        DB.SaveKey(DBKey.VersionCode, version);
    }
}
