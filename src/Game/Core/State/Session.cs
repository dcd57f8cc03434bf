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

    /// <summary>Begins a session with the given seed: at the start of the program, of a test, of a simulation.</summary>
    public static void Begin(ulong seed) => Current = new Session(seed);

    /// <summary>Drops all state of the life left behind. The new seed follows from the old one.</summary>
    public static void Renew() => Begin(Dice.Next());

    /// <summary>The session's one object of a class, made on first use: `static State S => Session.State&lt;State&gt;()`.</summary>
    public static T State<T>() where T : class, new()
    {
        var session = Current;
        var slot = Slot<T>.Index;
        if (slot >= session.states.Length) Array.Resize(ref session.states, slots);
        if (session.states[slot] is T known) return known;
        var fresh = new T();
        session.states[slot] = fresh;
        return fresh;
    }

    static class Slot<T>
    {
        public static readonly int Index = Interlocked.Increment(ref slots) - 1;
    }
}
