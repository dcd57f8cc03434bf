using System.Buffers;

namespace Fenggu.Engine;

/// <summary>
/// A score being played, synthesised as it is read. An endless one starts over while the last notes still ring, so it has no
/// seam, and every round is touched a little differently.
/// </summary>
public sealed class Performance(Score score, bool endless)
{
    readonly Reverb reverb = new(score.Room);
    readonly Random touch = new(1);
    Ringing? ringing;
    long position;
    int next;

    /// <summary>The whole of a short score, until it has died away.</summary>
    public static float[] RenderOnce(Score score)
    {
        var performance = new Performance(score, endless: false);
        var samples = new List<float>();
        var block = new float[2048];
        do
        {
            performance.Read(block);
            samples.AddRange(block);
        }
        while (performance.next < score.Notes.Count || performance.ringing is { HasDied: false } || block.Max(Math.Abs) > 0.0005f);
        return [.. samples];
    }

    /// <summary>Fills the buffer with the next stereo pairs.</summary>
    public void Read(Span<float> stereo)
    {
        ringing ??= new();
        var end = position + stereo.Length / 2;
        for (; (endless || next < score.Notes.Count) && StartOf(next) < end; next++) Begin(next, ringing);
        ringing.Take(stereo);
        reverb.Apply(stereo);
        foreach (ref var sample in stereo) sample = MathF.Tanh(sample);
        position = end;
    }

    /// <summary>Damps what still rings. It can be read on from here, and until then holds next to no memory.</summary>
    public void Pause() => ringing = null;

    long StartOf(int number) => (long)((number / score.Notes.Count * score.Seconds + score.Notes[number % score.Notes.Count].Start) * Audio.Rate);

    void Begin(int number, Ringing ringing)
    {
        var round = number / score.Notes.Count;
        var note = score.Notes[number % score.Notes.Count];
        var instrument = note.Voice.Instruments[round % note.Voice.Instruments.Count];
        var late = endless ? touch.Next(Audio.Rate / 90) : 0;
        var angle = (note.Voice.Pan + 1) * MathF.PI / 4;
        foreach (var (delay, stroke) in Playing.Strokes(note, instrument.Sustains))
        {
            var gain = note.Voice.Volume * stroke.Force * stroke.Force * (0.88f + 0.2f * touch.NextSingle());
            var start = StartOf(number) + late + (long)(delay * Audio.Rate);
            // As garbage, arrays of this size would keep the collector busy.
            var lent = ArrayPool<float>.Shared.Rent(instrument.LengthOf(stroke));
            var samples = lent.AsSpan(0, instrument.LengthOf(stroke));
            instrument.Play(stroke, samples, touch);
            ringing.Add(samples, (int)(start - position), gain * MathF.Cos(angle), gain * MathF.Sin(angle));
            ArrayPool<float>.Shared.Return(lent);
        }
    }
}
