namespace Fenggu.Game.Tests;

/// <summary>Hears which of the sounds that it has learned are played, once it is the `Audio.Device`.</summary>
sealed class Ear : IAudioDevice
{
    readonly List<short[]> played = [];
    Dictionary<short[], SE> known = [];

    public float MusicGain { set { } }

    public string Heard => string.Join(' ', played.Select(samples => known.TryGetValue(samples, out var sound) ? $"{sound}" : "other"));

    public void Learn(params SE[] sounds)
    {
        foreach (var sound in sounds) sound.Play();
        known = played.Zip(sounds).ToDictionary();
        played.Clear();
    }

    public void Forget() => played.Clear();

    public void PlayMusic(Performance? music) { }

    public void PlayEffect(short[] samples, float gain) => played.Add(samples);
}
