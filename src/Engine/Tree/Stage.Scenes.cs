namespace Fenggu.Engine;

public sealed partial class Stage
{
    Job? loading;

    public Node? Scene { get; private set; }

    public bool IsLoading => loading is { IsRunning: true };

    /// <summary>Destroys the scene, then builds and shows the next. A load in steps that was under way is dropped.</summary>
    public T Load<T>(Func<T> build) where T : Node
    {
        loading?.Stop();
        Scene?.Destroy();
        var scene = build();
        Scene = scene;
        return Layer(0).Insert(0, scene);
    }

    /// <summary>Does one step a frame, each yielding the progress from 0 to 1, while the old scene stays; then loads the new one.</summary>
    public SceneLoad LoadInSteps(IEnumerable<float> steps, Func<Node> build, bool hold = false)
    {
        loading?.Stop();
        var load = new SceneLoad { Hold = hold };
        loading = Root.RunRoutine(load.Run(steps)).Then(() =>
        {
            Load(build);
            load.IsDone = true;
        });
        return load;
    }
}

/// <summary>A scene on its way. While it is held it waits, ready, to be let in.</summary>
public sealed class SceneLoad
{
    public float Progress { get; private set; }

    public bool Hold { get; set; }

    public bool IsReady { get; private set; }

    public bool IsDone { get; internal set; }

    internal IEnumerable<Wait> Run(IEnumerable<float> steps)
    {
        foreach (var progress in steps)
        {
            Progress = progress;
            yield return Wait.Frame;
        }
        Progress = 1;
        IsReady = true;
        yield return Wait.Until(() => !Hold);
    }
}
