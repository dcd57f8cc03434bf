namespace Fenggu.Game;

/// <summary>What the opener of a window or page answers while its class doesn't exist. It swallows the set-up call.</summary>
public sealed class UnbuiltScreen
{
    UnbuiltScreen() { }

    /// <summary>With the class's name; the screen test listens.</summary>
    public static event Action<string>? Opened;

    public static UnbuiltScreen Report(string name)
    {
        Log.Warning($"{name} isn't built yet.");
        GameResult.NotYet();
        Opened?.Invoke(name);
        return new();
    }

    public void init(params object?[] arguments) { }

    public void Init(params object?[] arguments) { }
}
