namespace Fenggu.Game;

/// <summary>The pieces of music: game, battle, duel, debate, title.</summary>
public enum BGM { Main, Battle, DanTiao, SheZhan, Start }

/// <summary>Plays one piece at a time, unless the player has switched music off.</summary>
public static class GameBGM
{
    public static BGM? _currentBGM { get; private set; }

    public static void Play(BGM bgm)
    {
        if (bgm == _currentBGM || !DB.LoadKeyToBool(DBKey.BGM)) return;
        _currentBGM = bgm;
        // Begun anew after every fight, the long piece would never get beyond its first strain.
        Audio.PlayMusic(bgm.ToString(), resume: bgm == BGM.Main);
    }

    public static void Stop()
    {
        _currentBGM = null;
        Audio.StopMusic();
    }

    /// <summary>Hushes the music for a film that has sound of its own. It plays on unheard.</summary>
    public static void PlayAds(bool isPlay) => Audio.IsMusicMuted = isPlay;
}
