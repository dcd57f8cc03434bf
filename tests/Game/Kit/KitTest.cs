namespace Fenggu.Game.Tests;

/// <summary>A little life on a stage with the navigator, the window stack, the conversation panel and the results.</summary>
public abstract class KitTest : LittleLifeTest
{
    protected KitTest()
    {
        Theme.Install();
        SampleScene.Open();
    }

    protected Driver User { get; } = new();

    /// <summary>What the callbacks of a test did, in order.</summary>
    protected List<string> Trace { get; } = [];

    protected Action Note(string what) => () => Trace.Add(what);
}
