using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>Writes a line for each click and key of a play: the milliseconds until the frame that answers it is on the screen.</summary>
sealed class ClickTimer(IGameWindow window)
{
    public const string SceneChange = "scene";

    static readonly TimeSpan Looking = TimeSpan.FromSeconds(0.2), Frame = TimeSpan.FromSeconds(1 / 60.0);

    public bool Time(DrawnPlay play) => play.Run(Perform, LetPass);

    void LetPass(float seconds)
    {
        Stage.Current.Advance(seconds);
        window.Show();
    }

    void Perform(string what, Action act)
    {
        Look();
        if (!what.Contains(": click ") && !what.Contains(": press "))
        {
            act();
            return;
        }
        var scene = Stage.Current.Scene;
        var before = ThreadClock.Milliseconds;
        var passed = Timing.Milliseconds(act + window.Show);
        var worked = ThreadClock.Milliseconds - before;
        var changesScene = Stage.Current.Scene != scene || TestStart.instance is { LoadingLayer.Active: true };
        Console.WriteLine($"{passed:0.0}\t{worked:0.0}\t{(changesScene ? SceneChange : "")}\t{what}");
    }

    // A player sees a screen before he clicks on it.
    void Look()
    {
        window.Show();
        window.Show();
        for (var clock = Stopwatch.StartNew(); window.IsPainting && clock.Elapsed < Looking; window.Show()) Thread.Sleep(Frame);
    }
}
