using System.Collections.Concurrent;
using System.Reflection;

namespace Fenggu.Engine;

public partial class Node
{
    static readonly ConcurrentDictionary<Type, bool> TickingTypes = [];

    private protected Stage? stage;
    bool awake, started;
    Action? cleanUp;

    /// <summary>An inactive node, with all below it, is not drawn, takes no room and no input, and gets no frames.</summary>
    public bool Active
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Parent?.InvalidateLayout();
            UpdateShown();
        }
    } = true;

    /// <summary>On the stage and active, as are all nodes above it.</summary>
    public bool IsShown { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Once, the moment the node is first shown: during `Add`, before the opener's set-up.</summary>
    protected virtual void OnWake() { }

    /// <summary>Once, before its first frame: after the opener's set-up.</summary>
    protected virtual void OnStart() { }

    /// <summary>Each time it comes to be shown, the first time included.</summary>
    protected virtual void OnShown() { }

    protected virtual void OnHidden() { }

    protected internal virtual void OnFrame(float seconds) { }

    /// <summary>Every <see cref="Stage.FixedStep"/> seconds.</summary>
    protected internal virtual void OnFixedStep() { }

    protected virtual void OnDestroy() { }

    /// <summary>Runs an action when the node is destroyed: the place to end a subscription.</summary>
    public void WhenDestroyed(Action action) => cleanUp += action;

    /// <summary>Takes the node out at once, with its children, timers and tweens.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        LeaveParent();
        UpdateShown();
        StopJobs();
        DestroyChildren();
        Guard.Run(this, static node => node.OnDestroy());
        Guard.Run(cleanUp);
        stage = null;
    }

    internal bool HasStarted => started;

    internal void StartOnce()
    {
        if (started || !IsShown) return;
        started = true;
        Guard.Run(this, static node => node.OnStart());
    }

    internal void Join(Stage? newStage)
    {
        SetStage(newStage);
        UpdateShown();
    }

    void SetStage(Stage? newStage)
    {
        if (stage == newStage) return;
        stage = newStage;
        foreach (var job in jobs ?? []) stage?.Clock.Add(job);
        foreach (var child in children) child.SetStage(newStage);
    }

    void UpdateShown()
    {
        var shown = Active && !IsDestroyed && (Parent?.IsShown ?? stage?.Root == this);
        if (shown == IsShown) return;
        IsShown = shown;
        if (shown) Appear();
        else Disappear();
        if (children.Count == 0) return;
        foreach (var child in children.ToArray()) child.UpdateShown();
    }

    void Appear()
    {
        stage!.Clock.Enter(this, TickingTypes.GetOrAdd(GetType(), Ticks));
        if (Modal) stage.Input.ComeUp();
        if (!awake)
        {
            awake = true;
            Guard.Run(this, static node => node.OnWake());
        }
        if (IsShown) Guard.Run(this, static node => node.OnShown());
    }

    void Disappear()
    {
        stage?.Input.Forget(this);
        StopJobs(job => job.EndsWhenHidden);
        Guard.Run(this, static node => node.OnHidden());
    }

    static bool Ticks(Type type) => Overrides(type, nameof(OnFrame)) || Overrides(type, nameof(OnFixedStep));

    static bool Overrides(Type type, string method) =>
        type.GetMember(method, BindingFlags.Instance | BindingFlags.NonPublic).Any(found => found.DeclaringType != typeof(Node));
}
