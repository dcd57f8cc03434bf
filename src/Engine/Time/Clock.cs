namespace Fenggu.Engine;

/// <summary>Hands out a stage's time: to nodes that start, step or tick, and to their jobs.</summary>
sealed class Clock(Stage stage)
{
    readonly Queue<Node> starting = [];
    readonly List<Node> ticking = [];
    readonly List<Job> jobs = [];
    long fixedSteps;

    public double Time { get; private set; }

    public bool IsSettled => starting.Count == 0 && !jobs.Exists(job => job.IsUnderWay && !job.IsEndless);

    public bool IsAsleep => starting.Count == 0 && !ticking.Exists(node => node.IsShown) && !jobs.Exists(job => job.IsUnderWay && !job.LetsSleep);

    public void Add(Job job) => jobs.Add(job);

    public void Enter(Node node, bool ticks)
    {
        if (!node.HasStarted) starting.Enqueue(node);
        if (ticks && !ticking.Contains(node)) ticking.Add(node);
    }

    public void Advance(float seconds)
    {
        Time += seconds;
        var due = jobs.ToArray();
        StartNodes();
        for (; (fixedSteps + 1) * (double)Stage.FixedStep <= Time + Job.Slack; fixedSteps++)
            Tick(static (node, _) => node.OnFixedStep(), 0);
        Tick(static (node, time) => node.OnFrame(time), seconds);
        foreach (var job in due) job.Advance(seconds, stage);
        StartNodes();
        jobs.RemoveAll(job => !job.IsRunning);
        ticking.RemoveAll(node => !node.IsShown);
    }

    void StartNodes()
    {
        while (starting.TryDequeue(out var node)) node.StartOnce();
    }

    void Tick(Action<Node, float> call, float seconds)
    {
        foreach (var node in ticking.ToArray())
            if (node is { IsShown: true, HasStarted: true })
                Guard.Run((call, node, seconds), static tick => tick.call(tick.node, tick.seconds));
    }
}
