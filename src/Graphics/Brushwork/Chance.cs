namespace Fenggu.Graphics;

/// <summary>Chance that follows from a text, so that a key always gives the same picture.</summary>
sealed class Chance(string seed)
{
    ulong state = seed.Aggregate(14695981039346656037UL, (hash, letter) => (hash ^ letter) * 1099511628211UL);

    public float Range(float least, float most)
    {
        state += 0x9E3779B97F4A7C15;
        var mixed = state;
        mixed = (mixed ^ mixed >> 30) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ mixed >> 27) * 0x94D049BB133111EB;
        return least + (most - least) * (mixed >> 40) / (1 << 24);
    }

    public float Within(float reach) => Range(-reach, reach);

    public bool OneIn(int cases) => Range(0, cases) < 1;

    public T Pick<T>(params ReadOnlySpan<T> choices) => choices[Math.Min((int)Range(0, choices.Length), choices.Length - 1)];
}
