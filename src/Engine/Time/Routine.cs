namespace Fenggu.Engine;

/// <summary>What a routine waits for: `yield return 0.5f`, a job, `Wait.Frame` or `Wait.Until(…)`.</summary>
public readonly struct Wait
{
    internal float Seconds { get; init; }
    internal Job? Job { get; init; }
    internal Func<bool>? Condition { get; init; }

    public static Wait Frame => default;

    public static Wait Until(Func<bool> condition) => new() { Condition = condition };

    public static implicit operator Wait(float seconds) => new() { Seconds = seconds };

    public static implicit operator Wait(Job job) => new() { Job = job };
}

sealed class Routine(IEnumerable<Wait> steps, bool isSequence = false) : Job
{
    readonly IEnumerator<Wait> next = steps.GetEnumerator();
    Wait? waiting;
    float waited;

    public bool IsSequence => isSequence;

    // What it waits for may be the player, so tests don't wait with it.
    internal override bool IsEndless => waiting is { Job.IsRunning: true } || waiting?.Condition?.Invoke() == false;

    internal override bool EndsWhenHidden => !isSequence;

    private protected override bool WaitsWhileHidden => !isSequence;

    public override void Stop()
    {
        base.Stop();
        if (isSequence) waiting?.Job?.Stop();
    }

    private protected override bool Step(float seconds, Stage stage)
    {
        if (waiting == null)
        {
            if (!TakeNext()) return true;
            if (waiting is not { Seconds: > 0 }) return false;
        }
        waited += seconds;
        return IsRunning && IsOver(waiting.Value) && !TakeNext();
    }

    bool IsOver(Wait wait) => waited >= wait.Seconds - Slack && wait.Job?.IsRunning != true && wait.Condition?.Invoke() != false;

    bool TakeNext()
    {
        if (!next.MoveNext()) return false;
        waiting = next.Current;
        waited = 0;
        return true;
    }
}
