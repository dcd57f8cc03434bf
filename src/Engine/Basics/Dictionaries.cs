namespace Fenggu.Engine;

public static class Dictionaries
{
    /// <summary>The value kept under a key; the first who asks for it has it made. As a ConcurrentDictionary does it.</summary>
    public static TValue GetOrAdd<TKey, TValue>(this Dictionary<TKey, TValue> known, TKey key, Func<TKey, TValue> make) where TKey : notnull
    {
        if (known.TryGetValue(key, out var value)) return value;
        value = make(key);
        known[key] = value;
        return value;
    }
}
