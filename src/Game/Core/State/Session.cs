namespace Fenggu.Game;

/// <summary>
/// Everything that belongs to the life being played and is not a table row. Clearing, loading and leaving a slot put a new
/// session in place, so nothing leaks from one life into the next.
/// </summary>
public sealed class Session
{
    static int slots;

    readonly Dice dice;
    object?[] states = [];

    Session(ulong seed) => dice = new Dice(seed);

    public static Session Current { get; private set; } = new(0);

    public static Dice Dice => Current.dice;

    internal object? this[int slot]
    {
        get => slot < states.Length ? states[slot] : null;
        set
        {
            if (slot >= states.Length) Array.Resize(ref states, slots);
            states[slot] = value;
        }
    }

    /// <summary>Begins a session with the given seed: at the start of the program, of a test, of a simulation.</summary>
    public static void Begin(ulong seed) => Current = new Session(seed);

    /// <summary>Drops all state of the life left behind. The new seed follows from the old one.</summary>
    public static void Renew() => Begin(Dice.Next());

    /// <summary>
    /// The session's one object of a class, made on first use: `static State S => Session.State&lt;State&gt;()`. For a single value
    /// there is <see cref="PerLife{T}"/>.
    /// </summary>
    public static T State<T>() where T : class, new()
    {
        var session = Current;
        if (session[Slot<T>.Index] is T known) return known;
        var fresh = new T();
        session[Slot<T>.Index] = fresh;
        return fresh;
    }

    internal static int NewSlot() => Interlocked.Increment(ref slots) - 1;

    static class Slot<T>
    {
        public static readonly int Index = NewSlot();
    }
}
