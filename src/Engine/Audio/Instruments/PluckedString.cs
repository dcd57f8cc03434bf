namespace Fenggu.Engine;

/// <summary>A string as a wave that runs round a delay line, losing its brightness a little at every turn.</summary>
/// <param name="ring">Seconds in which a middle string dies away.</param>
/// <param name="brightness">0 for silk under a fingertip, 1 for a hard plectrum.</param>
/// <param name="place">Where it is plucked, as a share of its length.</param>
/// <param name="body">The frequency at which the sound box answers.</param>
sealed class PluckedString(float ring, float brightness, float place, float body) : Instrument
{
    protected override float Seconds(Stroke stroke) => Math.Min(RingOf(stroke), 0.35f + stroke.Length * 2.5f + ring * 0.1f);

    protected override void Sound(Stroke stroke, Span<float> samples, Random noise)
    {
        var first = Audio.Rate / stroke.At(0);
        var pluck = Math.Min((int)first + 3, samples.Length);
        Pluck(samples[..pluck], first, stroke.Force, noise);
        var keep = MathF.Pow(0.004f, 1 / (RingOf(stroke) * stroke.Frequency));
        var dull = (0.26f - 0.18f * brightness) * Math.Min(1, 330 / stroke.Frequency);
        var period = first;
        for (var i = pluck; i < samples.Length; i++)
        {
            if (i % Grain == 0) period = Math.Min(Audio.Rate / stroke.At(TimeOf(i)), i - 2);
            samples[i] = keep * ((1 - 2 * dull) * Past(samples, i, period) + dull * (Past(samples, i, period - 1) + Past(samples, i, period + 1)));
        }
        var box = new BandPass();
        foreach (ref var sample in samples) sample += 0.9f * box.Filter(sample, body, 0.6f);
    }

    float RingOf(Stroke stroke) => ring * MathF.Pow(260 / stroke.Frequency, 0.35f);

    /// <summary>One period of the string's first shape: the harder the stroke, the more of its upper partials.</summary>
    void Pluck(Span<float> samples, float period, float force, Random noise)
    {
        var slope = 1.9f - 0.75f * brightness - 0.35f * force;
        for (var partial = 1; partial < Math.Min(28, period / 3); partial++)
        {
            var weight = MathF.Sin(MathF.PI * partial * place) / MathF.Pow(partial, slope);
            var phase = Hiss(noise) * 0.9f;
            for (var i = 0; i < samples.Length; i++) samples[i] += weight * MathF.Sin(MathF.Tau * partial * i / period + phase);
        }
    }

    static float Past(Span<float> samples, int now, float ago) => float.Lerp(samples[now - (int)ago], samples[now - (int)ago - 1], ago - (int)ago);
}
