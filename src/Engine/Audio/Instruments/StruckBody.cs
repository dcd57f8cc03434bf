namespace Fenggu.Engine;

/// <summary>A bell, gong, drum or blade: a few modes that each die at their own pace, and the noise of the blow.</summary>
/// <param name="modes">Frequency as a multiple of the note's, weight, and the share of the ring time that it lasts.</param>
/// <param name="fall">By what share the pitch stands too high at first, as a tight skin's or a gong's does.</param>
sealed class StruckBody(float ring, (float Ratio, float Weight, float Life)[] modes, float knock, float fall = 0) : Instrument
{
    protected override float Seconds(Stroke stroke) => stroke.Length < 0.1f ? Math.Min(ring, 0.5f) : ring;

    protected override void Sound(Stroke stroke, Span<float> samples, Random noise)
    {
        foreach (var (ratio, weight, life) in modes)
            if (stroke.Frequency * ratio < Audio.Rate * 0.4f)
                Ring(samples, stroke.Frequency * ratio, weight * (0.8f + 0.2f * Hiss(noise)), ring * life);
        var blow = new BandPass();
        var level = knock * stroke.Force;
        for (var i = 0; i < Math.Min(samples.Length, Audio.Rate / 8); i++, level *= 0.9982f)
            samples[i] += level * blow.Filter(Hiss(noise), Math.Clamp(stroke.Frequency * 6, 600, 5000), 1);
    }

    void Ring(Span<float> samples, float frequency, float weight, float seconds)
    {
        var x = weight;
        var y = 0f;
        var sin = 0f;
        var cos = 0f;
        var keep = MathF.Pow(0.001f, 1 / (seconds * Audio.Rate));
        for (var i = 0; i < Math.Min(samples.Length, seconds * Audio.Rate); i++)
        {
            if (i % Grain == 0) (sin, cos) = MathF.SinCos(MathF.Tau * frequency * (1 + fall * MathF.Exp(-TimeOf(i) * 14 / ring)) / Audio.Rate);
            (x, y) = (keep * (x * cos - y * sin), keep * (x * sin + y * cos));
            samples[i] += y;
        }
    }
}
