namespace Fenggu.Tools;

/// <summary>The robot in the real program: `clicks PLAY` times the clicks of one play, `memory [--hurried]` weighs an hour of them.</summary>
sealed class RobotGuest : IGuest
{
    public int Play(IGameWindow window, string[] words)
    {
        var arguments = new Arguments(words);
        var isWhole = arguments.Plain switch
        {
            ["clicks", var name] => new ClickTimer(window).Time(DrawnPlay.All.Single(play => play.Name == name)),
            ["memory"] => new MemoryWatch(window, arguments.Has("hurried")).PlayAnHour(),
            _ => throw new UsageException($"a guest cannot {string.Join(' ', words)}"),
        };
        return isWhole ? 0 : 1;
    }
}
