namespace Fenggu.Engine;

/// <summary>Calls into the game so that a fault is logged and the game lives on.</summary>
public static class Guard
{
    static int faults;

    /// <summary>How many calls have thrown since the program started.</summary>
    public static int Faults => faults;

    /// <returns>False when the action threw.</returns>
    public static bool Run(Action? action) => Run(action, static call => call?.Invoke());

    public static bool Run<T>(T argument, Action<T>? action)
    {
        try
        {
            action?.Invoke(argument);
            return true;
        }
        catch (Exception fault)
        {
            Note(fault.ToString());
            return false;
        }
    }

    /// <summary>For who must catch by himself, since he has more to do or to tell.</summary>
    public static void Note(string fault)
    {
        Interlocked.Increment(ref faults);
        Log.Error(fault);
    }
}
