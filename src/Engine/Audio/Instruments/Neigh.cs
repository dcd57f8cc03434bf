namespace Fenggu.Engine;

/// <summary>A horse's cry: a rough voice that leaps up and sinks in ever wider shakes, through the two resonances of its throat.</summary>
sealed class Neigh : Instrument
{
    protected override float Seconds(Stroke stroke) => stroke.Length;

    protected override void Sound(Stroke stroke, Span<float> samples, Random noise)
    {
        var throat = new BandPass();
        var nose = new BandPass();
        var phase = 0f;
        for (var i = 0; i < samples.Length; i++)
        {
            var share = i / (float)samples.Length;
            var shake = MathF.Sin(MathF.Tau * TimeOf(i) * (13 - 2.5f * share)) * Rise(share - 0.12f, 0.3f);
            var contour = 0.6f + 0.4f * Rise(share, 0.1f) - 0.58f * Rise(share - 0.2f, 0.8f);
            phase = (phase + stroke.Frequency * contour * (1 + 0.11f * shake + 0.05f * Hiss(noise)) / Audio.Rate) % 1;
            var voice = (phase * 2 - 1 + share * Hiss(noise)) * Rise(share, 0.05f) * (1 - 0.7f * share) * (0.7f + 0.3f * shake);
            samples[i] = throat.Filter(voice, 1150, 0.45f) + 0.6f * nose.Filter(voice, 2500, 0.35f);
        }
    }
}
