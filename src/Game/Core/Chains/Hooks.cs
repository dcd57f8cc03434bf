namespace Fenggu.Game;

/// <summary>
/// Where the game would wait for the player, a simulation or a test may answer in his place. A hook is a delegate type:
/// <see cref="StandInHook"/>, <see cref="PlayerSiegeHook"/>, <see cref="PlayerDeathHook"/>. In play nobody answers.
/// </summary>
public static class Hooks
{
    public static THook? Answer<THook>() where THook : Delegate => Of<THook>.Answer;

    /// <summary>Answers in the player's place, until the result is disposed.</summary>
    public static IDisposable Replace<THook>(THook answer) where THook : Delegate
    {
        var before = Of<THook>.Answer;
        Of<THook>.Answer = answer;
        return new Undo(() => Of<THook>.Answer = before);
    }

    static class Of<THook> where THook : Delegate
    {
        public static THook? Answer;
    }

    sealed class Undo(Action undo) : IDisposable
    {
        public void Dispose() => undo();
    }
}
