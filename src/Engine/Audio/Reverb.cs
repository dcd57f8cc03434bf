namespace Fenggu.Engine;

/// <summary>A wooden hall: for each ear six damped echoes side by side, smeared by two all-pass filters.</summary>
sealed class Reverb(float share)
{
    static readonly int[] EchoLengths = [1687, 1861, 2053, 2251, 2437, 2663], SmearLengths = [347, 113];

    readonly Ear[] ears = [new(0), new(41)];

    public void Apply(Span<float> stereo)
    {
        if (share == 0) return;
        for (var i = 0; i < stereo.Length; i += 2)
        {
            var middle = (stereo[i] + stereo[i + 1]) * 0.08f * share;
            stereo[i] += ears[0].Hear(middle);
            stereo[i + 1] += ears[1].Hear(middle);
        }
    }

    sealed class Ear(int spread)
    {
        readonly Line[] echoes = Array.ConvertAll(EchoLengths, length => new Line(length + spread));
        readonly Line[] smears = Array.ConvertAll(SmearLengths, length => new Line(length + spread));

        public float Hear(float input)
        {
            var sum = 0f;
            foreach (var echo in echoes) sum += echo.Echo(input);
            foreach (var smear in smears) sum = smear.Smear(sum);
            return sum;
        }
    }

    sealed class Line(int length)
    {
        // Keeps a dying echo away from denormal numbers, which are slow.
        const float Floor = 1e-12f;

        readonly float[] past = new float[length];
        float damped;
        int at;

        public float Echo(float input)
        {
            var old = past[at];
            damped += (old - damped) * 0.55f;
            Push(input + damped * 0.85f + Floor);
            return old;
        }

        public float Smear(float input)
        {
            var old = past[at];
            var fed = input + old * 0.6f;
            Push(fed);
            return old - fed * 0.6f;
        }

        void Push(float sample)
        {
            past[at] = sample;
            at = at + 1 == length ? 0 : at + 1;
        }
    }
}
