namespace Fenggu.Game;

/// <summary>A value that belongs to the life being played. Each life begins with none, with 0, or with false.</summary>
public sealed class PerLife<T>
{
    readonly int slot = Session.NewSlot();

    public T? Value
    {
        get => Session.Current[slot] is T value ? value : default;
        set => Session.Current[slot] = value;
    }
}
