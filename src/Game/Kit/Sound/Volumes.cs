namespace Fenggu.Game;

/// <summary>How loud the player likes music and effects, kept in the key-value store in hundredths.</summary>
public static class Volumes
{
    const float Full = 100;

    public static void Restore()
    {
        Audio.MusicVolume = Stored(DBKey.BGMVolume);
        Audio.EffectVolume = Stored(DBKey.SEVolume);
    }

    public static void Store()
    {
        DB.SaveKey(DBKey.BGMVolume, Mathf.RoundToInt(Audio.MusicVolume * Full));
        DB.SaveKey(DBKey.SEVolume, Mathf.RoundToInt(Audio.EffectVolume * Full));
    }

    static float Stored(DBKey key) => DB.ExistsKey(key) ? DB.LoadKeyToInt(key) / Full : 1;
}
