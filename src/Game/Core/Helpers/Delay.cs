namespace Fenggu.Game;

/// <summary>An action put off, as a routine that a node can run.</summary>
static class Delay
{
    public static IEnumerable<Wait> Routine(Action action, float seconds)
    {
        yield return seconds;
        action();
    }
}
