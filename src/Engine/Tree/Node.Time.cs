namespace Fenggu.Engine;

public partial class Node
{
    List<Job>? jobs;

    /// <summary>Calls once, later. Hiding the node cancels it for good.</summary>
    public Job After(float seconds, Action action) => Own(new Routine([seconds])).Then(action);

    /// <summary>Calls again and again while the node is shown.</summary>
    public Job Every(float seconds, Action action) => Own(new Repeater(seconds, action));

    public Job EveryFrame(Action action) => Every(0, action);

    /// <summary>Calls in every frame there is, but lets the window sleep: for keeping up with what others change.</summary>
    public Job Watch(Action action) => Own(new Repeater(0, action) { LetsSleep = true });

    /// <summary>Runs an iterator that yields seconds, jobs or a <see cref="Wait"/>, from the next frame. Hiding the node ends it.</summary>
    public Job RunRoutine(IEnumerable<Wait> steps) => Own(new Routine(steps));

    /// <summary>Starts each job when the one before has ended. Stopping the sequence stops the one that runs.</summary>
    public Job Sequence(params Func<Job>[] steps) => Own(new Routine(steps.Select(step => (Wait)step()), isSequence: true));

    /// <summary>A tween that reports its progress from 0 to 1. Tweens go on while the node is hidden and end with it.</summary>
    public Tween Animate(float seconds, Action<float> apply) => Own(new Tween(seconds, apply));

    public Tween Animate(float from, float to, float seconds, Action<float> set) =>
        Animate(seconds, t => set(t == 1 ? to : float.Lerp(from, to, t)));

    public Tween MoveTo(Vector2 position, float seconds) => Towards(() => Position, position, seconds, value => Position = value);

    public Tween ScaleTo(float scale, float seconds) => Towards(() => ScaleXY, new(scale), seconds, value => ScaleXY = value);

    public Tween FadeTo(float opacity, float seconds) => Towards(() => new(Opacity), new(opacity), seconds, value => Opacity = value.X);

    public Tween RotateTo(float degrees, float seconds) => Towards(() => new(Rotation), new(degrees), seconds, value => Rotation = value.X);

    public Tween ResizeTo(Vector2 size, float seconds) =>
        Towards(() => new(Width ?? Size.X, Height ?? Size.Y), size, seconds, value => (Width, Height) = (value.X, value.Y));

    /// <summary>From where it stands through the way points, taking the same time for each leg.</summary>
    public Tween MoveAlong(IReadOnlyList<Vector2> points, float seconds)
    {
        Vector2[]? path = null;
        return Animate(seconds, t =>
        {
            path ??= [Position, .. points];
            var legs = Math.Clamp(t, 0, 1) * points.Count;
            Position = Vector2.Lerp(path[(int)legs], path[Math.Min((int)legs + 1, points.Count)], legs % 1);
        }).Eased(Ease.Linear);
    }

    /// <summary>Stops its tweens where they are; their `Then` is not called.</summary>
    public void StopTweens() => StopJobs(job => job is Tween or Routine { IsSequence: true });

    /// <summary>Stops its timers, routines and tweens.</summary>
    public void StopJobs() => StopJobs(_ => true);

    internal void Disown(Job job) => jobs?.Remove(job);

    private protected Tween Towards(Func<Vector2> get, Vector2 to, float seconds, Action<Vector2> set)
    {
        Vector2? from = null;
        return Animate(seconds, t =>
        {
            from ??= get();
            set(Vector2.Lerp(from.Value, to, t));
        });
    }

    void StopJobs(Predicate<Job> which) => jobs?.FindAll(which).ForEach(job => job.Stop());

    T Own<T>(T job) where T : Job
    {
        job.Owner = this;
        (jobs ??= []).Add(job);
        if (IsDestroyed) job.Stop();
        else stage?.Clock.Add(job);
        return job;
    }
}
