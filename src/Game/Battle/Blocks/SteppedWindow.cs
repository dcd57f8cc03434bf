namespace Fenggu.Game;

/// <summary>A window that shows one step at a time, each with its own buttons. Esc goes one step back.</summary>
public abstract class SteppedWindow(float width) : Window(width, Tall)
{
    Action? stepBack;

    protected override void Back() => (stepBack ?? Close)();

    /// <param name="back">None for the first step, from which the way back leads out.</param>
    protected void ShowStep(Node content, Action? back, params (string Caption, Action Clicked)[] buttons)
    {
        stepBack = back;
        Body.DestroyChildren();
        Body.Justify = Align.Center;
        Body.Add(content);
        Buttons.DestroyChildren();
        Buttons.Add(buttons);
        Buttons.AddPlain("返回", Back);
    }
}
