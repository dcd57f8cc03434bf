namespace Fenggu.Game;

/// <summary>A round button with a sign on it.</summary>
public sealed class IconButton : Button
{
    /// <param name="name">What tests and the robot call it.</param>
    public IconButton(string name, string icon, Action? clicked, float size = 84, float turn = 0) : base(clicked)
    {
        AccessibleName = name;
        Skin = Skins.Round;
        Width = size;
        Height = size;
        Add(new Picture(icon, size * 0.48f, size * 0.48f) { Tint = Theme.Gold, Rotation = turn, Anchor = Anchor.Center });
    }

    public static IconButton Left(string name, Action? clicked, float size = 84) => new(name, Art.Arrow, clicked, size, turn: -90);

    public static IconButton Right(string name, Action? clicked, float size = 84) => new(name, Art.Arrow, clicked, size, turn: 90);
}
