namespace Fenggu.Game;

/// <summary>The source of all chance in the rules (SplitMix64): the same seed gives the same rolls on every machine.</summary>
public sealed class Dice(ulong seed)
{
    ulong state = seed;

    public ulong Next()
    {
        state += 0x9E3779B97F4A7C15;
        var z = state;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }

    /// <summary>A whole number from min up to but without max; min when the range is empty.</summary>
    public int Range(int min, int max) => max <= min ? min : (int)(min + (long)Math.BigMul(Next(), (ulong)((long)max - min), out _));

    /// <summary>A real from min to max, both included.</summary>
    public float Range(float min, float max) => min + (max - min) * ((Next() >> 40) / (float)0xFFFFFF);

    /// <summary>One of the items, of which there must be some.</summary>
    public T One<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    /// <summary>One of the items, or the default when there is none.</summary>
    public T? Pick<T>(IReadOnlyList<T> items) => items.Count == 0 ? default : items[Range(0, items.Count)];
}
