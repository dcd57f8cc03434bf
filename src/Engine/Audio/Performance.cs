namespace Fenggu.Engine;

/// <summary>
/// A score being played, synthesised as it is read. An endless one starts over while the last notes still ring, so it has no
/// seam, and every round is touched a little differently.
/// </summary>
public sealed class Performance(Score score, bool endless)
{
    sealed record Sound(float[] Samples, long Start, float Left, float Right);

    readonly List<Sound> ringing = [];
    readonly Reverb reverb = new(score.Room);
    readonly Random touch = new(1);
    long position;
    int next;

    /// <summary>The whole of a short score, until it has died away.</summary>
    public static float[] RenderOnce(Score score)
    {
        var performance = new Performance(score, endless: false);
        var (samples, block) = (new List<float>(), new float[2048]);
        do
        {
            performance.Read(block);
            samples.AddRange(block);
        }
        while (performance.next < score.Notes.Count || performance.ringing.Count > 0 || block.Max(Math.Abs) > 0.0005f);
        return [.. samples];
    }

    /// <summary>Fills the buffer with the next stereo pairs.</summary>
    public void Read(Span<float> stereo)
    {
        stereo.Clear();
        var end = position + stereo.Length / 2;
        for (; (endless || next < score.Notes.Count) && StartOf(next) < end; next++) Begin(next);
        foreach (var sound in ringing) Mix(sound, stereo, end);
        ringing.RemoveAll(sound => sound.Start + sound.Samples.Length <= end);
        reverb.Apply(stereo);
        foreach (ref var sample in stereo) sample = MathF.Tanh(sample);
        position = end;
    }

    long StartOf(int number) => (long)((number / score.Notes.Count * score.Seconds + score.Notes[number % score.Notes.Count].Start) * Audio.Rate);

    void Begin(int number)
    {
        var (round, note) = (number / score.Notes.Count, score.Notes[number % score.Notes.Count]);
        var instrument = note.Voice.Instruments[round % note.Voice.Instruments.Count];
        var late = endless ? touch.Next(Audio.Rate / 90) : 0;
        var angle = (note.Voice.Pan + 1) * MathF.PI / 4;
        foreach (var (delay, stroke) in Playing.Strokes(note, instrument.Sustains))
        {
            var gain = note.Voice.Volume * stroke.Force * stroke.Force * (0.88f + 0.2f * touch.NextSingle());
            var start = StartOf(number) + late + (long)(delay * Audio.Rate);
            ringing.Add(new Sound(instrument.Play(stroke, touch), start, gain * MathF.Cos(angle), gain * MathF.Sin(angle)));
        }
    }

    void Mix(Sound sound, Span<float> stereo, long end)
    {
        var last = Math.Min(end, sound.Start + sound.Samples.Length);
        for (var at = Math.Max(position, sound.Start); at < last; at++)
        {
            var (sample, pair) = (sound.Samples[at - sound.Start], (int)(at - position) * 2);
            stereo[pair] += sample * sound.Left;
            stereo[pair + 1] += sample * sound.Right;
        }
    }
}
