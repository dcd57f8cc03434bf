namespace Fenggu.Game.Tests;

/// <summary>A test on the shipped content, with cleared tables, a seeded session and a fixed date. A logged error fails it.</summary>
public abstract class GameTest : IDisposable
{
    readonly List<string> errors = [];

    protected GameTest()
    {
        Headless.Start(seed: 1);
        Log.Written += Note;
    }

    public virtual void Dispose()
    {
        Log.Written -= Note;
        Assert.True(errors.Count == 0, string.Join("\n", errors));
    }

    /// <summary>The game scene of this life on the stage, at rest.</summary>
    protected static Driver EnterGame()
    {
        SampleGame.Play();
        var player = new Driver();
        player.Settle();
        return player;
    }

    protected static void LoadSave() => Assert.Equal(LoadResult.Loaded, DB.Load(Option.I.f_slotid));

    protected static bool WasTold(string line) => GameResult.Lines.Any(told => told.Text == line);

    /// <summary>The errors logged so far, which then no longer fail the test.</summary>
    protected List<string> TakeErrors()
    {
        var taken = errors.ToList();
        errors.Clear();
        return taken;
    }

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }
}
