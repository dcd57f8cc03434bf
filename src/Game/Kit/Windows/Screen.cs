namespace Fenggu.Game;

/// <summary>What windows and pages share: they cover what lies beneath, have a body and buttons, and show fresh values.</summary>
public abstract class Screen : Stack
{
    bool hasStarted;

    private protected Screen()
    {
        Modal = true;
        Help = new HelpButton(this);
    }

    /// <summary>Shown where the class is marked with a <see cref="HelpAttribute"/>.</summary>
    public HelpButton Help { get; }

    public VBox Body { get; } = new(Theme.Gap);

    public ButtonRow Buttons { get; } = new();

    /// <summary>Copies values into the tree. Runs by itself after the opener's set-up and whenever the screen is uncovered.</summary>
    public virtual void Refresh() { }

    protected override void OnStart()
    {
        hasStarted = true;
        Refresh();
    }

    protected override void OnShown()
    {
        if (hasStarted) Refresh();
    }
}
