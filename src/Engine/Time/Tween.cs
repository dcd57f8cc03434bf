namespace Fenggu.Engine;

public enum Ease { Linear, In, Out, InOut, OutBack }

/// <summary>A value on its way. It slows down towards the end unless eased otherwise.</summary>
public sealed class Tween : Job
{
    readonly float duration;
    readonly Action<float> apply;
    Ease ease = Ease.Out;
    double elapsed;
    bool loops, swings;

    internal Tween(float duration, Action<float> apply)
    {
        this.duration = duration;
        this.apply = apply;
    }

    internal override bool IsEndless => loops;

    private protected override bool WaitsWhileHidden => IsEndless;

    public Tween Eased(Ease curve)
    {
        ease = curve;
        return this;
    }

    public Tween Delayed(float seconds)
    {
        elapsed = -seconds;
        return this;
    }

    /// <summary>Plays for ever; back and forth if it is a yoyo.</summary>
    public Tween Looped(bool yoyo = false)
    {
        loops = true;
        swings = yoyo;
        return this;
    }

    public new Tween Then(Action action) => (Tween)base.Then(action);

    /// <summary>Jumps to the end, as if its time had passed.</summary>
    public void Complete()
    {
        if (!IsRunning) return;
        apply(1);
        Finish();
    }

    private protected override bool Step(float seconds, Stage stage)
    {
        elapsed += seconds;
        if (elapsed < 0) return false;
        if (duration <= 0 || !IsEndless && elapsed >= duration - Slack)
        {
            apply(1);
            return true;
        }
        var played = elapsed / duration;
        var t = (float)(played % 1);
        apply(Curve(swings && (long)played % 2 == 1 ? 1 - t : t));
        return false;
    }

    float Curve(float t) => ease switch
    {
        Ease.In => t * t,
        Ease.Out => t * (2 - t),
        Ease.InOut => t * t * (3 - 2 * t),
        Ease.OutBack => 1 + (t - 1) * (t - 1) * (2.70158f * (t - 1) + 1.70158f),
        _ => t,
    };
}
