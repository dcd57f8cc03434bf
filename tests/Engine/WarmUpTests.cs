namespace Fenggu.Engine.Tests;

public sealed class WarmUpTests
{
    static int initialised;

    // The game's static initialisers read tables and the stage, which only the main thread may touch.
    [Fact]
    public async Task Warming_up_runs_no_static_initialiser()
    {
        await WarmUp.InBackground(typeof(WarmUpTests));

        Assert.Equal(0, initialised);
    }

    static class WithField
    {
        static readonly int Number = ++initialised;

        public static int Read() => Number;
    }

    static class WithConstructor
    {
        static WithConstructor() => initialised++;

        public static int Read() => initialised;
    }
}
