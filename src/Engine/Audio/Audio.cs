using System.Collections.Concurrent;

namespace Fenggu.Engine;

/// <summary>A sound card: one track of music and a pool of effects. Samples are stereo pairs at <see cref="Audio.Rate"/>.</summary>
public interface IAudioDevice
{
    float MusicGain { set; }

    /// <summary>Replaces the music; null is silence. The device may read the performance on a thread of its own.</summary>
    void PlayMusic(Performance? music);

    /// <summary>Plays on the first free player of the pool; when all are busy the effect is dropped.</summary>
    void PlayEffect(short[] samples, float gain);
}

/// <summary>Music and effects by the name of their score in `content/sound`. Without a device the game plays on in silence.</summary>
public static class Audio
{
    public const int Rate = 44100;

    static readonly ConcurrentDictionary<string, short[]> Effects = [];
    static readonly Dictionary<string, Performance> Pieces = [];

    public static IAudioDevice? Device { get; set; }

    /// <summary>0 to 1, as the ear hears it.</summary>
    public static float MusicVolume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            ApplyMusicGain();
        }
    } = 1;

    public static bool IsMusicMuted
    {
        get;
        set
        {
            field = value;
            ApplyMusicGain();
        }
    }

    public static float EffectVolume { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>Plays a piece over and over: from its start, or from where it last broke off.</summary>
    public static void PlayMusic(string name, bool resume = false)
    {
        ApplyMusicGain();
        if (Device == null) return;
        if (!resume || !Pieces.ContainsKey(name)) Pieces[name] = new Performance(Score.Load($"sound/music/{name}.score"), endless: true);
        Device.PlayMusic(Pieces[name]);
    }

    public static void StopMusic() => Device?.PlayMusic(null);

    public static void PlayEffect(string name) => Device?.PlayEffect(Effect(name), EffectVolume * EffectVolume);

    /// <summary>Synthesises all effects ahead, on any thread, so that the first click doesn't wait for its sound.</summary>
    public static void PrepareEffects()
    {
        foreach (var file in Assets.List("sound/effects", "*.score")) Effect(Path.GetFileNameWithoutExtension(file));
    }

    static void ApplyMusicGain() => Device?.MusicGain = IsMusicMuted ? 0 : MusicVolume * MusicVolume;

    // They are kept for good, so in half the room.
    static short[] Effect(string name) => Effects.GetOrAdd(name, _ =>
        Array.ConvertAll(Performance.RenderOnce(Score.Load($"sound/effects/{name}.score")), sample => (short)(sample * short.MaxValue)));
}
