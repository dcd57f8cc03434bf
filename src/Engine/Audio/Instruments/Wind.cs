namespace Fenggu.Engine;

/// <summary>A blown pipe: a tone that gains its upper partials as the breath grows, with the breath itself around it.</summary>
sealed class Wind(float[] partials, float attack, float breath, float vibrato, float edgeShare = 0) : Instrument
{
    const int WaveLength = 1024;
    const float Release = 0.16f;

    /// <summary>The hiss at the edge of the mouth hole, which lies high whatever the note.</summary>
    const float EdgePitch = 6000;

    readonly float[] soft = Wave(partials, 0.45f), loud = Wave(partials, 1);

    public override bool Sustains => true;

    protected override float Seconds(Stroke stroke) => stroke.Length + Release;

    protected override void Sound(Stroke stroke, Span<float> samples, Random noise)
    {
        var phase = 0f;
        var frequency = 0f;
        var level = 0f;
        var aim = 0f;
        var wander = 0f;
        BandPass air = new(), edge = new();
        for (var i = 0; i < samples.Length; i++)
        {
            var time = TimeOf(i);
            if (i % Grain == 0)
            {
                wander += (Hiss(noise) - wander) * 0.02f;
                frequency = stroke.At(time, vibrato) * (1 - 0.014f * (1 - Rise(time, attack)) + 0.006f * wander);
                aim = Breath(stroke, time) * (1 + 0.4f * wander);
            }
            level += (aim - level) * 0.03f;
            phase = (phase + frequency / Audio.Rate) % 1;
            var tone = float.Lerp(Read(soft, phase), Read(loud, phase), Math.Min(1, level * stroke.Force));
            var rush = air.Filter(Hiss(noise), frequency * 2, 0.5f) + edgeShare * edge.Filter(Hiss(noise), EdgePitch, 0.7f);
            samples[i] = level * (tone + breath * (3 - 2 * Rise(time, attack * 2)) * rush);
        }
    }

    float Breath(Stroke stroke, float time)
    {
        var swell = 0.8f + 0.2f * MathF.Sin(MathF.PI * Math.Min(1, time / stroke.Length));
        var flutter = stroke.Ornament.HasFlag(Ornament.Tremolo) ? 0.35f * MathF.Sin(MathF.Tau * 22 * time) : vibrato * MathF.Sin(MathF.Tau * 5.2f * time);
        return Rise(time, Math.Min(attack, stroke.Length)) * (1 - Rise(time - stroke.Length, Release)) * swell * (1 + flutter);
    }

    static float Read(float[] wave, float phase)
    {
        var at = phase * WaveLength;
        return float.Lerp(wave[(int)at], wave[(int)at + 1], at - (int)at);
    }

    static float[] Wave(float[] partials, float falloff) =>
    [
        .. Enumerable.Range(0, WaveLength + 2).Select(i =>
            partials.Select((weight, n) => weight * MathF.Pow(falloff, n) * MathF.Sin(MathF.Tau * (n + 1) * i / WaveLength + n * n)).Sum()),
    ];
}
