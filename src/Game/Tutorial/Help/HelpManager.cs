namespace Fenggu.Game;

/// <summary>帮助: holds the help window, above every scene, talk and scroll.</summary>
public sealed class HelpManager : Stack
{
    HelpWindow? window;

    public static HelpManager? instance { get => field is { IsDestroyed: false } ? field : null; private set; }

    public static bool IsShowing => instance?.Children.Count > 0;

    public static void ShowHelp(string type)
    {
        if (instance is not { } manager) return;
        if (!IsShowing) manager.window = manager.Add(new HelpWindow());
        manager.window!.init(type);
    }

    public static void Close() => instance?.DestroyChildren();

    protected override void OnWake() => instance = this;
}
