namespace Fenggu.Game;

/// <summary>One matter of government: its sign and name, a word on how it stands, and a red dot while it waits for the player.</summary>
public sealed class ZhengTingSubButton : Button
{
    readonly Text state = new("", Theme.Small, Theme.Faded) { Align = Align.Center, Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f };
    readonly AlertDot dot = new() { Active = false };

    /// <param name="sign">The ability whose icon it bears.</param>
    public ZhengTingSubButton(string label, string sign, Action action) : base(action)
    {
        AccessibleName = label;
        Skin = Skins.Light;
        (Width, Height, Padding) = (286, 256, (22, 18));
        var name = new Text(label, 56, Theme.Oxblood)
        {
            Face = FontFace.Brush, Align = Align.Center, LetterSpacing = 10, LineSpacing = 1.15f,
        };
        var icon = new Picture(M_G_Attribute.GetEntity(sign)!.IconSprite(), 104, 104).Aligned(Align.Center);
        Add(new VBox { Justify = Align.Center, Children = { icon, name, state } }, dot);
    }

    public bool IsDue => dot.Active;

    public bool interactable
    {
        get => Enabled;
        set => (Enabled, Opacity) = (value, value ? 1 : 0.6f);
    }

    public void Show(string standing, bool isDue = false)
    {
        state.Value = standing;
        dot.Active = isDue;
    }
}
