namespace Fenggu.Game;

/// <summary>The buttons at the foot of a window or page. It takes no room while it is empty.</summary>
public sealed class ButtonRow : HBox
{
    public ButtonRow() : base(gap: 48)
    {
        Justify = Align.Center;
        Active = false;
    }

    /// <summary>The first button of a row confirms: it is red and answers to Enter.</summary>
    public GameButton Add(string caption, Action clicked) =>
        Children.Count > 0 ? AddPlain(caption, clicked) : Show(new(caption, clicked, Skins.Red) { Shortcut = Key.Enter });

    public void Add(params (string Caption, Action Clicked)[] buttons)
    {
        foreach (var (caption, clicked) in buttons) Add(caption, clicked);
    }

    /// <summary>A button that Enter never presses, even as the first.</summary>
    public GameButton AddPlain(string caption, Action clicked) => Show(new(caption, clicked));

    GameButton Show(GameButton button)
    {
        Active = true;
        return Add<GameButton>(button);
    }
}
