namespace Fenggu.Engine;

/// <summary>Plays the real program in the player's place, once its title stands: the program's `--guest ASSEMBLY WORD…` finds it.</summary>
public interface IGuest
{
    /// <returns>The program's exit status.</returns>
    int Play(IGameWindow window, string[] words);
}

/// <summary>The program's window, as a guest has it. The guest moves the time himself.</summary>
public interface IGameWindow
{
    /// <summary>Something in view is still being painted.</summary>
    bool IsPainting { get; }

    /// <summary>Brings the current stage to the screen, if it has changed.</summary>
    void Show();
}
