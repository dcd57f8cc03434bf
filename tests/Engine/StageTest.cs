namespace Fenggu.Engine.Tests;

/// <summary>A fresh stage and a player. A test fails on a logged error that it doesn't take.</summary>
public abstract class StageTest : IDisposable
{
    readonly List<string> errors = [];

    protected StageTest() => Log.Written += Note;

    protected Stage Stage { get; } = Stage.Reset();

    protected Driver Player { get; } = new();

    /// <summary>What happened, in order.</summary>
    protected List<string> Story { get; } = [];

    public void Dispose()
    {
        Log.Written -= Note;
        Assert.Empty(errors);
    }

    protected T Show<T>(T node) where T : Node => Stage.Layer(0).Add(node);

    protected Action Tell(string what) => () => Story.Add(what);

    protected void AssertStory(string expected) => Assert.Equal(expected, string.Join(' ', Story));

    protected void TakeError(string part)
    {
        Assert.Contains(part, Assert.Single(errors));
        errors.Clear();
    }

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }
}
