namespace Fenggu.Engine;

/// <summary>One touch of an instrument.</summary>
/// <param name="Length">Seconds for which the note is held; it may ring on.</param>
public readonly record struct Stroke(float Frequency, float Length, float Force, Ornament Ornament)
{
    /// <summary>The frequency at a moment, bent by slide and vibrato.</summary>
    public float At(float time, float ownVibrato = 0)
    {
        var slide = Ornament.HasFlag(Ornament.Slide) ? -2 * (1 - Instrument.Rise(time - 0.06f, 0.16f)) : 0;
        var depth = (Ornament.HasFlag(Ornament.Vibrato) ? 0.28f : ownVibrato) * Instrument.Rise(time - 0.2f, 0.5f);
        return Frequency * MathF.Pow(2, (slide + depth * MathF.Sin(MathF.Tau * 5.2f * time)) / 12);
    }
}

/// <summary>Makes the sound of a stroke.</summary>
public abstract class Instrument
{
    /// <summary>Envelopes and bends are worked out once for so many samples.</summary>
    protected const int Grain = 32;

    /// <summary>Whether it sounds for as long as it is blown, so that a tremolo needs no repeated strokes.</summary>
    public virtual bool Sustains => false;

    /// <summary>The samples that a stroke sounds for.</summary>
    public int LengthOf(Stroke stroke) => (int)(Seconds(stroke) * Audio.Rate);

    /// <summary>Mono samples with a peak of 1 that begin and end in silence.</summary>
    public void Play(Stroke stroke, Span<float> samples, Random noise)
    {
        samples.Clear();
        Sound(stroke, samples, noise);
        var peak = 1e-6f;
        var fade = Math.Min(samples.Length / 3, Audio.Rate / 3);
        foreach (var sample in samples) peak = Math.Max(peak, Math.Abs(sample));
        for (var i = 0; i < samples.Length; i++) samples[i] *= Math.Min(1, i / 24f) * Math.Min(1, (samples.Length - 1f - i) / fade) / peak;
    }

    protected abstract float Seconds(Stroke stroke);

    protected abstract void Sound(Stroke stroke, Span<float> samples, Random noise);

    /// <summary>Smoothly from 0 to 1 over a duration.</summary>
    internal static float Rise(float time, float duration)
    {
        var share = Math.Clamp(time / duration, 0, 1);
        return share * share * (3 - 2 * share);
    }

    protected static float TimeOf(int sample) => sample / (float)Audio.Rate;

    protected static float Hiss(Random noise) => noise.NextSingle() * 2 - 1;

    /// <summary>Lets through what lies near a frequency; the smaller the width, the more it rings.</summary>
    protected struct BandPass
    {
        float low, band;

        public float Filter(float input, float frequency, float width)
        {
            var step = Math.Min(MathF.Tau * frequency / Audio.Rate, 0.95f);
            low += step * band;
            band += step * (input - low - width * band);
            return band * width;
        }
    }
}
