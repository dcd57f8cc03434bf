namespace Fenggu.Game;

/// <summary>The pieces of music: game, battle, duel, debate, title.</summary>
public enum BGM { Main, Battle, DanTiao, SheZhan, Start }

/// <summary>Plays one piece at a time, unless the player has switched music off.</summary>
public static class GameBGM
{
    public static BGM? Current { get; private set; }

    public static void Play(BGM bgm)
    {
        if (bgm == Current || !DB.LoadKeyToBool(DBKey.BGM)) return;
        Current = bgm;
        // Begun anew after every fight, the long piece would never get beyond its first strain.
        Audio.PlayMusic(bgm.ToString(), resume: bgm == BGM.Main);
    }

    public static void Stop()
    {
        Current = null;
        Audio.StopMusic();
    }
}
