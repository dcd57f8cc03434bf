namespace Fenggu.Game;

/// <summary>A button with a caption, in the game's sizes. It sounds by itself; set `Silent` where the action plays another sound.</summary>
public class GameButton : Button
{
    public GameButton(string caption, Action? clicked = null, Skin? skin = null) : base(caption, clicked)
    {
        Skin = skin ?? Skins.Dark;
        Height = 92;
        MinWidth = 260;
        Padding = (40, 0);
        Label.LetterSpacing = caption.Length <= 2 ? 14 : 2;
    }

    /// <summary>Another name for `Enabled`. The ground of a button that is off is faded already; faded once more, nobody could read it.</summary>
    public bool interactable { get => Enabled; set => Enabled = value; }

    public static GameButton Primary(string caption, Action? clicked) => new(caption, clicked, Skins.Red);

    /// <summary>For rows and cards.</summary>
    public static GameButton Small(string caption, Action? clicked, Skin? skin = null) =>
        new(caption, clicked, skin ?? Skins.Light)
        {
            Height = 68, MinWidth = 84, Padding = (26, 0), Label = { FontSize = Theme.Small, LetterSpacing = 2 },
        };
}
