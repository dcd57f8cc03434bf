namespace Fenggu.Engine;

/// <summary>Moving air, paper or a crowd: noise whose colour glides from the note's pitch to a multiple of it.</summary>
/// <param name="crest">When it is loudest, as a share of its length.</param>
/// <param name="crackle">How unevenly it sounds, 0 to 1.</param>
sealed class Rush(float glide, float width, float crest, float crackle) : Instrument
{
    protected override float Seconds(Stroke stroke) => stroke.Length;

    protected override void Sound(Stroke stroke, Span<float> samples, Random noise)
    {
        var first = new BandPass();
        var second = new BandPass();
        var grain = 1f;
        for (var i = 0; i < samples.Length; i++)
        {
            var share = i / (float)samples.Length;
            if (i % 300 == 0) grain = 1 - crackle * noise.NextSingle();
            var level = Rise(share, crest) * (1 - Rise(share - crest, 1 - crest)) * grain;
            var frequency = stroke.Frequency * float.Lerp(1, glide, share);
            samples[i] = second.Filter(first.Filter(Hiss(noise) * level, frequency, width), frequency, 1);
        }
    }
}
