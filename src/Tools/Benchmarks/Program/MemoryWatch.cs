using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>
/// Plays the drawn plays in turn for an hour, with a pause after each act, and writes a line every ten seconds: the megabytes of the
/// process as the system counts them, the most so far, the acts and the plays so far. It collects no garbage.
/// </summary>
/// <param name="isHurried">The hour is that of the game's clock, with ten frames a second and no waiting for them.</param>
sealed class MemoryWatch(IGameWindow window, bool isHurried)
{
    const double Hour = 3600, SecondsAWeighing = 10;
    const float Thinking = 0.5f;

    readonly Stopwatch clock = Stopwatch.StartNew();
    readonly float frame = isHurried ? 0.1f : 1 / 60f;
    double played, weighed;
    int acts, plays;

    double Now => isHurried ? played : clock.Elapsed.TotalSeconds;

    public bool PlayAnHour()
    {
        var isWhole = true;
        while (Now < Hour)
        {
            var play = DrawnPlay.All[plays % DrawnPlay.All.Count];
            var round = plays / DrawnPlay.All.Count;
            plays++;
            isWhole &= (play with { Seed = play.Seed + round * 10 }).Run(Perform, LetPass, () => Now >= Hour);
        }
        return isWhole;
    }

    // While he thinks, pictures arrive. The game's clock stands, for the robot has chosen its act from what it saw.
    void Perform(string what, Action act)
    {
        InFrames(Thinking, _ => { });
        act();
        acts++;
    }

    void LetPass(float seconds) => InFrames(seconds, step => Stage.Current.Advance(step));

    void InFrames(float seconds, Action<float> advance)
    {
        for (; seconds > 0; seconds -= frame)
        {
            var step = Math.Min(seconds, frame);
            var begun = Now;
            advance(step);
            window.Show();
            played += step;
            var pause = !isHurried ? Math.Max(0, begun + step - Now)
                : window.IsPainting ? 0.02
                : 0;
            Thread.Sleep(TimeSpan.FromSeconds(pause));
            if (Now >= weighed + SecondsAWeighing) Weigh();
        }
    }

    void Weigh()
    {
        weighed += SecondsAWeighing;
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"{Now / 60:0.0}\t{process.WorkingSet64 / 1e6:0}\t{process.PeakWorkingSet64 / 1e6:0}\t{acts}\t{plays}");
    }
}
