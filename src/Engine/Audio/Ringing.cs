namespace Fenggu.Engine;

/// <summary>What is still to be heard of the notes that have begun, summed up, so that none of them keeps its samples.</summary>
sealed class Ringing
{
    const int FirstRoom = 1 << 19;

    // Stereo pairs in a circle, whose length is a power of two.
    float[] pairs = new float[FirstRoom];
    int now, remaining;

    public bool HasDied => remaining == 0;

    /// <param name="delay">Pairs from now until it begins.</param>
    public void Add(ReadOnlySpan<float> samples, int delay, float left, float right)
    {
        remaining = Math.Max(remaining, delay + samples.Length);
        while (remaining * 2 > pairs.Length) Grow();
        for (var i = 0; i < samples.Length; i++)
        {
            var at = now + (delay + i) * 2;
            pairs[at & (pairs.Length - 1)] += samples[i] * left;
            pairs[at + 1 & (pairs.Length - 1)] += samples[i] * right;
        }
    }

    /// <summary>The next pairs, which are then gone.</summary>
    public void Take(Span<float> stereo)
    {
        foreach (ref var sample in stereo)
        {
            sample = pairs[now];
            pairs[now] = 0;
            now = now + 1 & (pairs.Length - 1);
        }
        remaining = Math.Max(0, remaining - stereo.Length / 2);
    }

    void Grow()
    {
        var room = new float[pairs.Length * 2];
        for (var i = 0; i < pairs.Length; i++) room[i] = pairs[now + i & (pairs.Length - 1)];
        pairs = room;
        now = 0;
    }
}
