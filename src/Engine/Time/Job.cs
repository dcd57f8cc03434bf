namespace Fenggu.Engine;

/// <summary>Something that takes time and belongs to a node: a timer, a routine, a tween.</summary>
public abstract class Job
{
    /// <summary>Frame times don't add up exactly; this much short of its time, a job is due.</summary>
    internal const float Slack = 1e-4f;

    Action? then;

    public bool IsRunning { get; private set; } = true;

    internal Node Owner { get; set; } = null!;

    internal bool LetsSleep { get; init; }

    internal virtual bool IsEndless => false;

    internal virtual bool EndsWhenHidden => false;

    internal bool IsUnderWay => IsRunning && (Owner.IsShown || !WaitsWhileHidden);

    private protected virtual bool WaitsWhileHidden => false;

    /// <summary>Called when the job reaches its end; not when it is stopped.</summary>
    public Job Then(Action action)
    {
        then += action;
        return this;
    }

    public virtual void Stop() => End();

    internal void Advance(float seconds, Stage stage)
    {
        if (!IsUnderWay) return;
        try
        {
            if (Step(seconds, stage)) Finish();
        }
        catch (Exception fault)
        {
            Stop();
            Guard.Note(fault.ToString());
        }
    }

    /// <returns>True at its end.</returns>
    private protected abstract bool Step(float seconds, Stage stage);

    private protected void Finish()
    {
        if (!IsRunning) return;
        End();
        Guard.Run(then);
    }

    void End()
    {
        IsRunning = false;
        Owner.Disown(this);
    }
}

sealed class Repeater(float interval, Action action) : Job
{
    float waited;

    internal override bool IsEndless => true;

    private protected override bool WaitsWhileHidden => true;

    private protected override bool Step(float seconds, Stage stage)
    {
        if (interval <= 0) action();
        else
            for (waited += seconds; waited >= interval - Slack && IsUnderWay; waited -= interval) action();
        return false;
    }
}
