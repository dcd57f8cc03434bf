namespace Fenggu.Game;

/// <summary>One matter of government: its sign and name, a word on how it stands, and a red dot while it waits for the player.</summary>
public sealed class ZhengTingSubButton : Button
{
    readonly Text state = new("", Theme.Small, Theme.Faded) { Align = Align.Center, Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f };
    readonly AlertDot dot = new() { Active = false };
    readonly Text name;
    readonly Picture icon;

    /// <param name="sign">The ability whose icon it bears.</param>
    public ZhengTingSubButton(string label, string sign, Action action) : base(action)
    {
        AccessibleName = label;
        Skin = Skins.Light with { Disabled = Art.Ground("Light", "disabled") };
        Width = 286;
        Height = 256;
        Padding = (22, 18);
        name = new Text(label, 56, Theme.Oxblood)
        {
            Face = FontFace.Brush, Align = Align.Center, LetterSpacing = 10, LineSpacing = 1.15f,
        };
        icon = new Picture(M_G_Attribute.Require(sign).IconSprite(), 104, 104).Aligned(Align.Center);
        Add(new VBox { Justify = Align.Center, Children = { icon, name, state } }, dot);
    }

    public bool IsDue => dot.Active;

    public bool interactable
    {
        get => Enabled;
        set
        {
            Enabled = value;
            ShowOpen(value);
        }
    }

    /// <summary>A matter that is closed to the player turns grey; the word that says why stays easy to read.</summary>
    public void ShowOpen(bool isOpen)
    {
        icon.Grey = !isOpen;
        name.Color = isOpen ? Theme.Oxblood : Theme.Faded;
        state.Color = isOpen ? Theme.Faded : Theme.Ink;
    }

    public void Show(string standing, bool isDue = false)
    {
        state.Value = standing;
        dot.Active = isDue;
    }
}
