namespace Fenggu.Game;

/// <summary>What the opener of a window or page answers while its class doesn't exist. It swallows the set-up call.</summary>
public sealed class UnbuiltScreen
{
    const string Remark = " isn't built yet.";

    UnbuiltScreen() { }

    /// <summary>With the class's name; the screen test listens.</summary>
    public static event Action<string>? Opened;

    public static UnbuiltScreen Report(string name)
    {
        Log.Warning(name + Remark);
        GameResult.NotYet();
        Opened?.Invoke(name);
        return new();
    }

    public static bool IsReport(string warning) => warning.EndsWith(Remark, StringComparison.Ordinal);

    public void init(params object?[] arguments) { }

    public void Init(params object?[] arguments) { }
}
