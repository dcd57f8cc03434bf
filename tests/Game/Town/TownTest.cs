namespace Fenggu.Game.Tests;

/// <summary>A life in the game scene, with the player before a town person.</summary>
public abstract class TownTest : GameTest
{
    protected TownTest() => Headless.StartWithStage(seed: 1);

    protected Driver User { get; } = new();

    protected static M_S_City City => Option.GetCurrentCity()!;

    protected static IEnumerable<string> Messages => GameResult.Lines.Select(line => line.Text);

    protected static void Address(string trade, int gold, Action? before = null) => TownSamples.Address(trade, gold, before);

    protected void Click(params string[] captions)
    {
        foreach (var caption in captions)
        {
            User.Click(caption);
            User.Settle();
        }
    }
}
