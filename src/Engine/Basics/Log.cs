namespace Fenggu.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>The one log. Any thread may write; listeners are called one at a time.</summary>
public static class Log
{
    static readonly Lock Gate = new();

    public static event Action<LogLevel, string>? Written;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    /// <summary>Something is broken. The game plays on; tests, the simulation and the robot fail.</summary>
    public static void Error(string text) => Write(LogLevel.Error, text);

    static void Write(LogLevel level, string text)
    {
        lock (Gate) Written?.Invoke(level, text);
    }
}
