namespace Fenggu.Game;

/// <summary>Draws without putting back, and fills itself again when it has run out.</summary>
sealed class Bag<T>(IReadOnlyList<T> contents)
{
    readonly List<T> left = [];

    /// <summary>There is nothing to fill it with.</summary>
    public bool IsEmpty => contents.Count == 0;

    public T Draw()
    {
        if (left.Count == 0) left.AddRange(contents);
        return RandomA.Take(left);
    }
}
